import { useState } from 'react';
import { convertNumberToEnglish } from '@/bank/digits';
import { validateMobileNumber } from '@/bank/validators';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

type Values = { mobileNumber: string; activationCode: string };

/** A mobile number first, then the code that the bank has sent to it. */
export function useActivationForm() {
  const { t } = useTranslation();
  const isSendActivation = useAppSelector((state) => state.dalvira2.sendActivation);
  // A field is wrong only once something has been typed into it.
  const [typed, setTyped] = useState<Partial<Values>>({});
  const { mobileNumber = '', activationCode = '' } = typed;
  const isNumberRight = validateMobileNumber(mobileNumber);

  const numberError = t(`validations.${mobileNumber ? 'isInvalid' : 'isRequired'}`, {
    field: t('common.mobileNumber'),
  });
  const codeError = t('validations.isRequired', { field: t('dalvira.activationCode') });

  return {
    isSendActivation,
    values: { mobileNumber, activationCode },
    errors: {
      mobileNumber: 'mobileNumber' in typed && !isNumberRight ? numberError : '',
      activationCode: typed.activationCode === '' ? codeError : '',
    },
    isFilled: isSendActivation ? activationCode !== '' : isNumberRight,
    setValue: (name: keyof Values, text: string) =>
      setTyped((before) => ({ ...before, [name]: convertNumberToEnglish(text).trim() })),
  };
}
