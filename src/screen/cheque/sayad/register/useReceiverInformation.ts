import { useEffect, useState } from 'react';
import { getCustomerTypes } from '../../../../domain/cheques/getCustomerTypes';
import { mappedNameAndCodeMaxLength, readIdCode } from '../../../../domain/cheques/idCodes';
import { useAppDispatch, useAppSelector } from '../../../../state/hooks';
import { dashboardChequeActions } from '../../digitalChequeSlice';
import { getFieldsErrors } from './receiverRules';
import { personOf, useReceiverCards } from './useReceiverCards';

/** For a kind of person that only the bank knows. */
const LONGEST_CODE = 20;

/** Errors show from a submit on, until a card is added or removed. */
export function useReceiverInformation(onSubmit: () => void) {
  const dispatch = useAppDispatch();
  const { objects, mappedCustomerTypes } = useAppSelector(({ customerType }) => customerType);
  const stored = useAppSelector(({ digitalCheque }) => digitalCheque.sayadReceivers);
  const { cards, add, remove, change } = useReceiverCards(stored);
  const [isChecked, setChecked] = useState(false);
  const [openInquiries, setOpenInquiries] = useState(0);
  const errors = getFieldsErrors(cards, mappedCustomerTypes);
  const isValid = errors.every(({ idCode, name }) => !idCode && !name);

  useEffect(() => {
    dispatch(getCustomerTypes());
  }, [dispatch]);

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
    onCustomerChange: (value: string) => change(id, { idType: value }),
    onNameChange: (text: string) => change(id, { name: text }),
    onAsking: (isAsking: boolean) => setOpenInquiries((count) => count + (isAsking ? 1 : -1)),
    onCodeChange(text: string) {
      const maxLength = mappedNameAndCodeMaxLength[idType]?.maxLength ?? LONGEST_CODE;
      change(id, { idCode: readIdCode(text, idCode, maxLength) });
    },
    onClose() {
      remove(id);
      setChecked(false);
    },
  }));

  return {
    boxes,
    /** Until the bank has answered, a changed code still stands beside the former one's name. */
    loading: openInquiries > 0,
    showsErrors: isChecked && !isValid,
    handleAddNewReceiver() {
      add();
      setChecked(false);
    },
    submit() {
      setChecked(true);
      if (!isValid) return;
      dispatch(dashboardChequeActions.setSayadReceivers(cards.map(personOf)));
      onSubmit();
    },
  };
}
