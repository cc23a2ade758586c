import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { useVerifyByFace } from './useVerifyByFace';

const MIN_LENGTH = 9;
export const MAX_LENGTH = 10;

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
    change: setIdCardSerial,
    submit: () => {
      setSubmitted(true);
      if (isValid) identify(idCardSerial.toUpperCase());
    },
  };
}
