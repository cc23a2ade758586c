import { useState } from 'react';
import { convertNumberToEnglish } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { useVerifyByFace } from './useVerifyByFace';

const [MIN_LENGTH, MAX_LENGTH] = [9, 10];

/** The serial of the national card, with which the face is checked once more. */
export function useCheckNationalID() {
  const { t } = useTranslation();
  const { isLoading, identify } = useVerifyByFace();
  const [idCardSerial, setIdCardSerial] = useState('');
  const [wasSubmitted, setSubmitted] = useState(false);

  const isValid = idCardSerial.length >= MIN_LENGTH;
  const error = idCardSerial ? 'validations.isInvalid' : 'validations.isRequired';
  const field = t('virtualCounter.accounts.idCardSerial');

  return {
    idCardSerial,
    isLoading,
    errorMessage: wasSubmitted && !isValid ? t(error, { field }) : '',
    change: (text: string) => {
      if (text.length <= MAX_LENGTH) setIdCardSerial(text);
    },
    submit: () => {
      setSubmitted(true);
      if (isValid) identify(convertNumberToEnglish(idCardSerial).toUpperCase());
    },
  };
}
