import { useState } from 'react';
import { checkMeli } from '@/bank/nationalCode';
import { validateMobileNumber } from '@/bank/validators';
import type { TextKey } from '@/i18n';
import { usesAndroidRoad } from '@/platform/os';
import { useAppDispatch } from '@/state/hooks';
import { type CustomerData, registrationActions, smsRequestOf } from './registrationSlice';

type Errors = { [Field in keyof CustomerData]?: TextKey };

const noValues: CustomerData = { nationalCode: '', customerCode: '', mobileNumber: '', email: '' };

export const CUSTOMER_CODE_LENGTH = 12;

const EMAIL = /^[a-z\d._%+-]+@[a-z\d.-]+\.[a-z]{2,}$/i;

function validate({ nationalCode, customerCode, mobileNumber, email }: CustomerData, isIranian: boolean) {
  const errors: Errors = {};
  if (isIranian && !checkMeli(nationalCode))
    errors.nationalCode = nationalCode ? 'validations.isInvalid' : 'validations.isRequired';
  if (!isIranian && customerCode.length !== CUSTOMER_CODE_LENGTH)
    errors.customerCode = customerCode ? 'validations.equalIsWrong' : 'validations.isRequired';
  if (!validateMobileNumber(mobileNumber))
    errors.mobileNumber = mobileNumber ? 'validations.isInvalid' : 'validations.isRequired';
  if (email && !EMAIL.test(email)) errors.email = 'validations.isInvalid';
  return errors;
}

/** What the customer enters at first. It outlives the later steps, from which one may come back to it. */
export function useRegistration() {
  const dispatch = useAppDispatch();
  const [values, setValues] = useState(noValues);
  const [isIranian, setIranian] = useState(true);
  const [wasSubmitted, setSubmitted] = useState(false);

  const change = (changes: Partial<CustomerData>) => setValues((former) => ({ ...former, ...changes }));

  const toggleIranian = () => {
    change({ nationalCode: '', customerCode: '' });
    setIranian(!isIranian);
  };

  const submit = () => {
    setSubmitted(true);
    if (Object.keys(validate(values, isIranian)).length > 0) return;
    dispatch(registrationActions.setCustomer(values));
    dispatch(
      usesAndroidRoad
        ? registrationActions.changeStep('SELECT_METHOD')
        : registrationActions.sendSms(smsRequestOf(values)),
    );
  };

  const errors = wasSubmitted ? validate(values, isIranian) : {};
  return { values, errors, isIranian, toggleIranian, change, submit };
}

export type RegistrationProps = ReturnType<typeof useRegistration>;
