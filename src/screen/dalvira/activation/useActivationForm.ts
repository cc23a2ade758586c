import { useEffect, useEffectEvent, useState } from 'react';
import { convertNumberToEnglish } from '@/bank/digits';
import { validateMobileNumber } from '@/bank/validators';
import type { otpSMSRetriever } from '@/domain/pin/smsCodes';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

type Values = { mobileNumber: string; activationCode: string };

/** A mobile number first, then the code that the bank has sent to it, which `readCode` finds in the SMS. */
export function useActivationForm(readCode: typeof otpSMSRetriever) {
  const { t } = useTranslation();
  const isSendActivation = useAppSelector((state) => state.dalvira2.sendActivation);
  // A field is wrong only once something has been typed into it.
  const [typed, setTyped] = useState<Partial<Values>>({});
  const [codesAwaited, setCodesAwaited] = useState(1);
  const { mobileNumber = '', activationCode = '' } = typed;
  const isNumberRight = validateMobileNumber(mobileNumber);

  const numberError = t(`validations.${mobileNumber ? 'isInvalid' : 'isRequired'}`, {
    field: t('common.mobileNumber'),
  });
  const codeError = t('validations.isRequired', { field: t('dalvira.activationCode') });

  const setValue = (name: keyof Values, text: string) =>
    setTyped((before) => ({ ...before, [name]: convertNumberToEnglish(text).trim() }));
  const takeCode = useEffectEvent((code: string) => setValue('activationCode', code));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each code has an SMS of its own
  useEffect(() => readCode((code) => takeCode(code)), [readCode, codesAwaited]);

  return {
    isSendActivation,
    values: { mobileNumber, activationCode },
    errors: {
      mobileNumber: 'mobileNumber' in typed && !isNumberRight ? numberError : '',
      activationCode: typed.activationCode === '' ? codeError : '',
    },
    isFilled: isSendActivation ? activationCode !== '' : isNumberRight,
    setValue,
    /** The bank is asked for a code, which makes that of an earlier request worthless. */
    awaitCode() {
      setTyped({ mobileNumber });
      setCodesAwaited(codesAwaited + 1);
    },
  };
}
