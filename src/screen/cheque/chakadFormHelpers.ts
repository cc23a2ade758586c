import { asText, type Told } from '@/bank/digits';
import { isShebaValid } from '@/bank/iban';
import { checkMeli } from '@/bank/nationalCode';
import type { CustomerType } from '@/domain/cheques/customerTypeSlice';
import { mappedNameAndCodeMaxLength } from '@/domain/cheques/idCodes';
import { resourcesI18n } from '@/i18n';

export const SAYAD_ID_LENGTH = 16;
export const IBAN_DIGITS = 24;

export type PersonValues = { idType: string; idCode: string; name: string };
type PersonErrors = Partial<PersonValues>;

/** yyyymmdd as yyyy/mm/dd; whatever follows the day is left out. */
export function normalizeDueDate(told: Told) {
  const date = asText(told);
  return date && `${date.slice(0, 4)}/${date.slice(4, 6)}/${date.slice(6, 8)}`;
}

/** The code on a cheque has several lines; one of them is its Sayad id. */
export const findSayadId = (scanned: string) => scanned.split(/\r?\n/).find((line) => /^\d{16}$/.test(line));

/** Takes the digits without "IR". Empty for a right one; a form in which it is optional doesn't ask. */
export function getIbanError(digits: string) {
  const field = resourcesI18n.t('common.iban');
  if (!digits) return resourcesI18n.t('validations.isRequired', { field });
  if (digits.length < IBAN_DIGITS)
    return resourcesI18n.t('validations.equalIsWrong', { field, equal: IBAN_DIGITS });
  return isShebaValid(`IR${digits}`) ? '' : resourcesI18n.t('validations.isInvalid', { field });
}

function getIdCodeError({ idType, idCode }: PersonValues, field: string) {
  if (!idCode) return resourcesI18n.t(idType ? 'validations.isRequired' : 'validations.isInvalid', { field });
  if (Number(idType) === 1)
    return checkMeli(idCode) ? '' : resourcesI18n.t('validations.isInvalid', { field });
  const rule = mappedNameAndCodeMaxLength[idType];
  if (!rule) return '';
  const { minLength: minimum, maxLength: maximum } = rule;
  if (idCode.length > maximum) return resourcesI18n.t('validations.maximumIsWrong', { field, maximum });
  return idCode.length < minimum ? resourcesI18n.t('validations.minimumIsWrong', { field, minimum }) : '';
}

/** A message for each field that is wrong. */
export function getPersonFormError(
  values: PersonValues,
  mappedCustomerTypes: Record<string, CustomerType>,
): PersonErrors {
  const required = (label: 'personType' | 'fullName') =>
    resourcesI18n.t('validations.isRequired', { field: resourcesI18n.t(`dashboard.cheque.${label}`) });
  const idCode = getIdCodeError(
    values,
    mappedCustomerTypes[values.idType]?.placeHolder ||
      resourcesI18n.t('dashboard.cheque.nationalCodeCustomerCode'),
  );
  return {
    ...(!values.idType && { idType: required('personType') }),
    ...(idCode && { idCode }),
    ...(!values.name.trim() && { name: required('fullName') }),
  };
}
