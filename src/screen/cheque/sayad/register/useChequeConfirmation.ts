/*
 * Shows the cheque and its receivers for a last look, then sends the registration. Both are read
 * from the `digitalCheque` state, where the earlier pages have put them, while the account comes
 * in as an argument. `handleSubmit` either opens the password sheet, whose `onSubmit` is
 * `register`, or calls `register` at once when no password is asked.
 */
import { useState } from 'react';
import { dateOf, readDay } from '@/bank/calendar';
import { toastFailure } from '@/domain/pin/dynamicPin';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useAppSelector } from '@/state/hooks';
import { type ChequeOperation, submitChequeRegister } from '../../operations';
import type { Drawer } from './useChequeInformation';

export function useChequeConfirmation(account: Drawer, send: (operation: ChequeOperation) => void) {
  const chequeInfo = useAppSelector(({ digitalCheque }) => digitalCheque.chequeInfo);
  const persons = useAppSelector(({ digitalCheque }) => digitalCheque.sayadReceivers);
  const pin = useAccountPin({
    account: useLatestRecord(account),
    service: 'PichakRegisterCheque',
    amount: chequeInfo.amount,
    onFailure: toastFailure,
  });
  const [isAsking, setAsking] = useState(false);

  function register() {
    const { amount = '', description = '', serialNo = '', seriesNo = '', toIban, sayyadId = '' } = chequeInfo;
    const day = readDay(chequeInfo.dueDate);
    // Closes the sheet before the date is looked at, so it goes away even when no day can be read
    // and nothing is sent.
    setAsking(false);
    if (!day) return;
    send(
      submitChequeRegister({
        sourceAccountInfo: pin.accountInfo,
        amount,
        description,
        dueDate: dateOf(day, 'jalali').toISOString(),
        serialNo,
        seriesNo,
        toIban: toIban ? `IR${toIban}` : '',
        sayyadId,
        persons,
      }),
    );
  }

  return {
    chequeInfo,
    persons,
    handleSubmit: pin.isAsked ? () => setAsking(true) : register,
    sheet: { pin, isVisible: isAsking, onClose: () => setAsking(false), onSubmit: register },
  };
}
