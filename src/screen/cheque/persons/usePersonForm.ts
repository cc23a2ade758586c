import { useState } from 'react';
import { randomString } from '@/bank/encoding';
import { useAppSelector } from '@/state/hooks';
import { getPersonFormError, type PersonValues } from '../chakadFormHelpers';
import type { ListedPerson } from '../digitalChequeSlice';

const nobody: PersonValues = { idType: '', idCode: '', name: '' };

/** The entries of one person. Errors show from the first check on, and then follow each change. */
export function usePersonForm() {
  const types = useAppSelector(({ customerType }) => customerType.mappedCustomerTypes);
  const [values, setValues] = useState(nobody);
  const [isChecked, setChecked] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const errors = getPersonFormError(values, types);

  function validate() {
    setChecked(true);
    return Object.keys(errors).length === 0;
  }

  /** Gives a valid person and empties the form; else it shows what is wrong. */
  function take(): ListedPerson | undefined {
    if (!validate()) return undefined;
    setValues(nobody);
    setChecked(false);
    return { ...values, id: randomString() };
  }

  const isComplete = Object.values(values).every(Boolean);

  /** On going on: a person left in the form is listed, a half-filled one passed over. False for a wrong one. */
  function finish(add: (person: ListedPerson) => void) {
    if (!isComplete) return true;
    const person = take();
    if (person) add(person);
    return Boolean(person);
  }

  return {
    fields: {
      values,
      errors: isChecked ? errors : {},
      onChange: (field: keyof PersonValues, value: string) =>
        setValues((former) => ({ ...former, [field]: value })),
      onAsking: setAsking,
    },
    /** The bank is being asked for the name: whatever takes the person has to wait. */
    isAsking,
    isEmpty: !Object.values(values).some(Boolean),
    isComplete,
    validate,
    take,
    finish,
  };
}

export type PersonForm = ReturnType<typeof usePersonForm>;
