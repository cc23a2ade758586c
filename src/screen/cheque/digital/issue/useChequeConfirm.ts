/*
 * Turns the stored cheque, the leaf and the account into an issue request and runs the password
 * sheet in front of it. `register` opens the sheet if a PIN is asked for and otherwise calls
 * `issue` at once; the sheet's submit calls `issue` too.
 */
import { useState } from 'react';
import { getNumber } from '@/bank/digits';
import { isUnsent } from '@/domain/operation/perform';
import { useAccountPin, withOwnPin } from '@/domain/pin/useAccountPin';
import type { AccountDto } from '@/domain/records/records';
import { useAppSelector } from '@/state/hooks';
import { issueChakad } from '../../operations';
import type { useChequeOperation } from '../../useChequeOperation';

export type Issuing = {
  account: AccountDto;
  /**
   * The key is `sayadId` here, but `issue` sends it as `sayyadId`.
   */
  leaf: { sayadId: string; seriesNo: string; serialNo: string };
  operation: ReturnType<typeof useChequeOperation>;
};

/**
 * Lengths at which the sheet's button opens. '4321' has four characters, enough for a password but
 * one short for a code.
 */
const SHORTEST_CODE = 5;
const SHORTEST_PASSWORD = 3;

export function useChequeConfirm({ account, leaf, operation }: Issuing) {
  const info = useAppSelector(({ digitalCheque }) => digitalCheque.chakadChequeInfo);
  const receivers = useAppSelector(({ digitalCheque }) => digitalCheque.chakadIssueRecipients);
  const { amount = '', toIban = '', description = '', reasonCode = '' } = info;
  // Drops the slashes: '1410/01/05' becomes '14100105', both on show and in the request.
  const dueDate = getNumber(info.dueDate);
  const pin = useAccountPin({ account: withOwnPin(account), service: 'ChequeBookRequest', amount });
  const [passwordModal, setPasswordModal] = useState(false);

  function closePassword() {
    setPasswordModal(false);
    pin.clear();
  }

  function issue() {
    const { accountNumber, passwordType } = pin.accountInfo;
    const request = issueChakad({
      sourceAccountInfo: pin.isAsked ? pin.accountInfo : { accountNumber, passwordType },
      dueDate,
      toIban,
      Amount: amount,
      description,
      guarantors: [],
      receivers,
      signers: [],
      sayyadId: leaf.sayadId,
      reasonCode,
    });
    // The field is emptied only after the request has been built from it. A failed signing
    // therefore finds the sheet still open, with nothing typed in.
    pin.clear();
    void operation.send(async (dispatch) => {
      const outcome = await dispatch(request);
      // After a failed signing the sheet waits for the next try.
      if (!isUnsent(outcome)) setPasswordModal(false);
      return outcome;
    });
  }

  return {
    cheque: { ...leaf, dueDate, toIban: `IR-${toIban}`, amount, description },
    receivers,
    register: () => (pin.isAsked ? setPasswordModal(true) : issue()),
    password: {
      pin,
      isVisible: passwordModal,
      isReady: pin.fields.value.length >= (pin.fields.isCode ? SHORTEST_CODE : SHORTEST_PASSWORD),
      isSending: operation.isSending,
      onClose: closePassword,
      onSubmit: issue,
    },
  };
}
