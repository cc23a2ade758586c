import { useState } from 'react';
import { validateEmail, validateMobileNumber } from '@/bank/validators';
import { useTranslation } from '@/i18n';
import type { Person } from './persons';

const contactOf = (person?: Person) => ({
  firstName: person?.name ?? '',
  lastName: person?.family ?? '',
  mobileNumber: person?.mobileNumber ?? '',
  email: person?.email ?? '',
});

type TypedContact = ReturnType<typeof contactOf>;
type Field = keyof TypedContact;

/** A book names the two names otherwise than the form and the request for a new person do. */
export const personOf = ({ firstName, lastName, ...rest }: TypedContact) => ({
  name: firstName,
  family: lastName,
  ...rest,
});

const filters: Partial<Record<Field, (text: string) => string>> = {
  email: (text) => text.replace(/\s/g, ''),
};

function faultsOf({ firstName, lastName, mobileNumber, email }: TypedContact, others: Person[]) {
  const isTaken = (field: 'mobileNumber' | 'email', text: string) =>
    others.some((one) => one[field] === text);
  return {
    firstName: !firstName.trim() && 'pleasEnterFirstName',
    lastName: !lastName.trim() && 'pleasEnterLastName',
    mobileNumber:
      mobileNumber !== '' &&
      (validateMobileNumber(mobileNumber)
        ? isTaken('mobileNumber', mobileNumber) && 'mobileNumberRepeated'
        : 'notValidMobileNumber'),
    email:
      email !== '' && (validateEmail(email) ? isTaken('email', email) && 'emailRepeated' : 'notValidEmail'),
  } as const;
}

/** The four fields of a person. No mobile number or e-mail of the `others` may be given again. */
export function usePersonFields(person?: Person, others: Person[] = []) {
  const { t } = useTranslation();
  const [contact, setContact] = useState(contactOf(person));
  /** What the last press found: a field shows its fault until it is changed. */
  const [faults, setFaults] = useState<Partial<ReturnType<typeof faultsOf>>>({});

  return {
    contact,
    hasNames: Boolean(contact.firstName && contact.lastName),
    field: (name: Field) => ({
      placeholder: t(`addContactDestinationList.${name}`),
      input: contact[name],
      errorMessage: faults[name] ? t(`addContactDestinationList.${faults[name]}`) : '',
      onChangeText(text: string) {
        setContact((before) => ({ ...before, [name]: filters[name]?.(text) ?? text }));
        setFaults((before) => ({ ...before, [name]: false }));
      },
    }),
    validate() {
      const found = faultsOf(contact, others);
      setFaults(found);
      return !Object.values(found).some(Boolean);
    },
  };
}
