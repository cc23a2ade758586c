import { useRef, useState } from 'react';
import { convertNumberToEnglish, getNumber } from '../../../bank/digits';
import { validateEmail, validateMobileNumber } from '../../../bank/validators';
import { hasReceipt } from '../../../domain/operation/perform';
import { useSending } from '../../../domain/operation/useSending';
import { useTranslation } from '../../../i18n';
import { toastService } from '../../../platform/toastService';
import { useAppDispatch } from '../../../state/hooks';
import { useAppNavigation } from '../../../state/navigation';
import type { ContactChoice } from './ContactDestinationsListScreen';
import { addContactDestination, getContactDestinationsList } from './contactActions';

const blank = { firstName: '', lastName: '', mobileNumber: '', email: '' };
type Field = keyof typeof blank;

const filters: Partial<Record<Field, (text: string) => string>> = {
  mobileNumber: (text) => getNumber(convertNumberToEnglish(text)),
  email: (text) => text.replace(/\s/g, ''),
};

const faultsOf = ({ firstName, lastName, mobileNumber, email }: typeof blank) =>
  ({
    firstName: !firstName.trim() && 'pleasEnterFirstName',
    lastName: !lastName.trim() && 'pleasEnterLastName',
    mobileNumber: mobileNumber !== '' && !validateMobileNumber(mobileNumber) && 'notValidMobileNumber',
    email: email !== '' && !validateEmail(email) && 'notValidEmail',
  }) as const;

export function useAddContact(onSelect: ContactChoice['onSelect'] | undefined) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [contact, setContact] = useState(blank);
  /** The form at the last press: a field shows its fault until it is changed. */
  const [checked, setChecked] = useState<typeof blank>();
  const isListed = useRef(false);
  const faults = faultsOf(contact);

  const { confirm, isSending, isShut, reopen, dialog } = useSending({
    async send() {
      const outcome = await addContactDestination(contact);
      if (!hasReceipt(outcome)) return outcome;
      toastService.show(t('addContactDestinationList.addSuccessful'), 2000, 'success', 'tick');
      isListed.current = await dispatch(getContactDestinationsList()).then(
        () => true,
        () => false,
      );
      return outcome;
    },
    onReceipt() {
      if (!onSelect || !isListed.current) return navigation.goBack();
      navigation.pop(2);
      onSelect(contact);
    },
    onDismiss: () => reopen(),
  });

  return {
    field: (name: Field) => ({
      placeholder: t(`addContactDestinationList.${name}`),
      input: contact[name],
      errorMessage:
        faults[name] && checked?.[name] === contact[name]
          ? t(`addContactDestinationList.${faults[name]}`)
          : '',
      onChangeText: (text: string) =>
        setContact((before) => ({ ...before, [name]: filters[name]?.(text) ?? text })),
    }),
    isReady: !isShut && Boolean(contact.firstName && contact.lastName),
    isSending,
    submit() {
      setChecked(contact);
      if (!Object.values(faults).some(Boolean)) confirm();
    },
    dialog,
  };
}
