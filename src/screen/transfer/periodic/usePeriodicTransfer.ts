/*
 * Runs the page of a repeated transfer: it joins the typed form, the chosen source and
 * destination, the reason and the secret into one draft. `submit` checks that draft and opens the
 * confirmation if it has no fault; the sending then ends in a receipt or in an unknown outcome,
 * and both empty the form. The chosen parties live in the store, while the form and its fault live
 * in this hook.
 */
import { useState } from 'react';
import { useSending } from '@/domain/operation/useSending';
import { DESTINATION_TYPE } from '@/domain/pickers/HavaleTransferSlice';
import { selectHavaleDist, selectHavaleSource } from '@/domain/pickers/selections';
import { getTransferTypeHarimAcc } from '@/domain/pin/dynamicPin';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { isOwnDestination } from '@/domain/reasons/ownDestination';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { useReason } from '../form/useReason';
import { type Draft, emptyForm, type Fault, type Form, findFault } from './standingOrder';
import { transferHavale } from './transferHavale';

const SERVICE = 'RegisterStandingOrder';

export function usePeriodicTransfer() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const source = useLatestRecord(useAppSelector((state) => state.HavaleTransfer.selectedHavaleSource));
  const destination = useAppSelector((state) => state.HavaleTransfer.selectedHavaleDist);
  const [form, setForm] = useState(emptyForm);
  // `isTold` ends the message but keeps the fault, so the field stays marked after the customer
  // has closed the message.
  const [fault, setFault] = useState<Fault & { isTold?: boolean }>();

  const why = useReason(useAppSelector((state) => isOwnDestination(state, destination)));
  const pin = useAccountPin({
    account: source,
    service: SERVICE,
    amount: form.amount,
    destination: destination.number,
    transferType: getTransferTypeHarimAcc(SERVICE, false, destination.type === DESTINATION_TYPE.account),
    withoutType: 'optional',
  });
  const draft: Draft = {
    ...form,
    source,
    destination,
    isPinComplete: pin.isComplete,
    reasonCode: why.reason?.code,
  };

  // `sending` is declared below, which works because `clear` is called from its callbacks, when
  // the constant has its value.
  function clear() {
    setForm(emptyForm);
    why.choose(undefined);
    pin.clear();
    sending.reopen();
  }

  const sending = useSending({
    send: () => dispatch(transferHavale(draft, pin.accountInfo.accountPin)),
    onReceipt() {
      clear();
      navigation.navigate('receiptScreen');
    },
    // No receipt comes in this case, and it is the receipt that empties the slice. So source and
    // destination are emptied by hand here.
    onUnknown() {
      clear();
      dispatch(selectHavaleSource({}));
      dispatch(selectHavaleDist({}));
    },
  });

  function submit() {
    // A draft without faults also wipes the former fault. For a password fault the PIN field is
    // told to validate itself, because `errorOf` doesn't cover that field.
    const found = findFault(draft);
    setFault(found);
    if (found?.field === 'password') pin.validate();
    if (!found) void sending.confirm();
  }

  return {
    source,
    destination,
    form,
    // Merges into the latest state, not into the form of this render, so two changes in a row
    // don't undo each other.
    change: (fields: Partial<Form>) => setForm((former) => ({ ...former, ...fields })),
    why,
    pin,
    sending,
    submit,
    /** A mark stays until its field is filled. */
    errorOf: (field: 'amount' | 'period' | 'description') =>
      fault?.field === field && !form[field] ? fault.text : undefined,
    message: fault?.isTold ? undefined : fault?.text,
    dismiss: () => setFault(fault && { ...fault, isTold: true }),
  };
}
