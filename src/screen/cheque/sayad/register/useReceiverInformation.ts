/*
 * Runs the page on which the receivers of a new cheque are entered. The cards start from the
 * stored receivers, are edited in local state, and go back to the store only on a valid submit.
 * Errors are worked out on each render, but shown only while `checking` is `'on'`. `loading`
 * covers both the customer types and the name inquiries that the boxes report through `onAsking`.
 */
import { useState } from 'react';
import type { ChequePerson } from '@/api/answers/cheques';
import { digitsIn } from '@/bank/digits';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { mappedNameAndCodeMaxLength } from '@/domain/cheques/idCodes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dashboardChequeActions } from '../../digitalChequeSlice';
import { getCustomerTypes } from '../../getCustomerTypes';
import { getFieldsErrors } from './receiverRules';
import { personOf, useReceiverCards } from './useReceiverCards';

/** Errors show from a submit on, until a card is removed. A new card hides them until the next change. */
export function useReceiverInformation(onSubmit: () => void) {
  const dispatch = useAppDispatch();
  const { objects, mappedCustomerTypes } = useAppSelector(({ customerType }) => customerType);
  const stored = useAppSelector(({ digitalCheque }) => digitalCheque.sayadReceivers);
  const { cards, add, remove, change } = useReceiverCards(stored);
  // After a failed submit it is `'on'`. Adding a card makes it `'paused'`, so the blank card isn't
  // red at once, and the next edit of any card turns it `'on'` again. Removing a card sets
  // `'off'`, which an edit doesn't undo.
  const [checking, setChecking] = useState<'off' | 'paused' | 'on'>('off');
  const isChecked = checking === 'on';
  const [areTypesLoading, setTypesLoading] = useState(true);
  // A count and not a flag, because several cards may be asking at once: with two open, the first
  // answer leaves 1 and the page still loading. Each `true` needs exactly one `false` after it.
  const [openInquiries, setOpenInquiries] = useState(0);
  // Lies parallel to `cards`: the boxes below look up their errors by index.
  const errors = getFieldsErrors(cards, mappedCustomerTypes);
  const isValid = errors.every(({ idCode, name }) => !idCode && !name);

  // Ends the wait on failure too, so the page doesn't stay loading when the types can't be
  // fetched.
  useOnOpen(() => dispatch(getCustomerTypes()).finally(() => setTypesLoading(false)));

  function edit(id: string, fields: Partial<ChequePerson>) {
    // `change` merges into the latest cards, so a name that arrives late doesn't undo an edit made
    // to another field meanwhile.
    change(id, fields);
    if (checking === 'paused') setChecking('on');
  }

  const boxes = cards.map(({ id, idType, idCode, name }, index) => ({
    id,
    receiverNumber: index + 1,
    idType,
    code: idCode,
    name,
    idTypeOptions: objects,
    mappedCustomerTypes,
    mappedNameAndCodeMaxLength,
    codeErrorText: isChecked ? errors[index].idCode : '',
    nameErrorText: isChecked ? errors[index].name : '',
    onCustomerChange: (value: string) => edit(id, { idType: value }),
    onNameChange: (text: string) => edit(id, { name: text }),
    onAsking: (isAsking: boolean) => setOpenInquiries((count) => count + (isAsking ? 1 : -1)),
    onCodeChange: (text: string) => edit(id, { idCode: digitsIn(text) }),
    onClose() {
      // Removing the last card leaves a blank one in its place.
      remove(id);
      setChecking('off');
    },
  }));

  return {
    boxes,
    /** The name that belongs to a changed code is still on its way. */
    loading: areTypesLoading || openInquiries > 0,
    showsErrors: isChecked && !isValid,
    handleAddNewReceiver() {
      add();
      if (isChecked) setChecking('paused');
    },
    submit() {
      // Comes before the check so that a refused submit shows its errors. `isValid` is already
      // known from this render and doesn't depend on `checking`.
      setChecking('on');
      if (!isValid) return;
      // Stored before `onSubmit`, since the confirmation reads the receivers from there.
      // `personOf` drops the card ids and trims the names.
      dispatch(dashboardChequeActions.setSayadReceivers(cards.map(personOf)));
      onSubmit();
    },
  };
}
