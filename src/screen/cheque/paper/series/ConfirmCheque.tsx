/*
 * Collects the amount of a cheque and the account's PIN, then dispatches `chequeConfirm` for the
 * leaf in the route. The amount goes to the PIN hook as well as to the bank, so both work with the
 * same value.
 */
import { useRef, useState } from 'react';
import { AmountField } from '@/commons/ktv/AmountField';
import { Confirmation } from '@/domain/operation/Confirmation';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { showLack } from '@/domain/pin/dynamicPin';
import type { PinLook } from '@/domain/pin/pinLook';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { chequeConfirm, leafRows } from '../paperOperations';
import { accountOf, type GuardedLeaf } from './guardedLeaf';

/** Tells the bank for how much a cheque was written. */
export default function ConfirmCheque({ route }: PageProps<'confirmCheque', GuardedLeaf>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leaf = route.params ?? {};
  const { series = '', serial = '' } = leaf;
  const [amount, setAmount] = useState('');
  // Shared by both fields: the amount field gets it as `next`, the PIN field as its own ref, so
  // that the keyboard can lead from one to the other.
  const pinRef: PinLook['pinRef'] = useRef(null);
  const pin = useAccountPin({
    account: useLatestRecord(accountOf(leaf)),
    service: 'ChequeAmountConfirm',
    amount,
    // Reports whether an amount is there, and tells the customer when it is lacking.
    check() {
      if (!amount) showLack();
      return amount !== '';
    },
  });

  // Ready only with a serial, an amount and a complete PIN; missing route params leave the serial
  // ''.
  return (
    <Confirmation
      title={t('ChequeScreen.confirmChequeAmount')}
      leaveIcon="close"
      rows={leafRows(leaf)}
      isReady={serial !== '' && amount !== '' && pin.isComplete}
      send={() => dispatch(chequeConfirm({ series, serial }, amount, pin.accountInfo))}
      onUnknown={null}
    >
      <AmountField
        value={amount}
        onChange={setAmount}
        returnKeyType={pin.isAsked ? 'next' : 'done'}
        next={pinRef}
      />
      <AccountPinField {...pin.fields} pinRef={pinRef} />
    </Confirmation>
  );
}
