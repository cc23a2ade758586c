import { resourcesI18n } from '@/i18n';
import { fieldLengthLimits } from './validationRules';

const names = {
  cvv2: 'common.cvv2',
  accountPin: 'common.accountPassword',
  accountOtp: 'common.otp',
  cardPin: 'common.secondPass',
  cardOtp: 'common.otp',
  etc: 'common.serial',
} as const;

/** What to say about a secret that is missing or too short; else empty. The fields see to the greatest length. */
export function getErrorByType(value: string | null | undefined, kind: keyof typeof names): string {
  const field = resourcesI18n.t(names[kind]);
  const minimum = fieldLengthLimits[kind].min;
  if (!value) return resourcesI18n.t('validations.isRequired', { field });
  return value.length < minimum ? resourcesI18n.t('validations.minimumCountIsWrong', { field, minimum }) : '';
}

export const getCvv2Error = (value: string | null | undefined) => getErrorByType(value, 'cvv2');
