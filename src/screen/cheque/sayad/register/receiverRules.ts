import type { ChequePerson } from '@/api/answers/cheques';
import type { CustomerType } from '@/domain/cheques/customerTypeSlice';
import { mappedNameAndCodeMaxLength } from '@/domain/cheques/idCodes';
import { ownerTitle } from '@/domain/cheques/OwnerCards';
import { resourcesI18n } from '@/i18n';
import { getPersonFormError } from '../../chakadFormHelpers';

export const MAX_OWNERS = 10;

const COMPANY = 2;

export const isFilled = ({ idCode, name }: ChequePerson) => idCode !== '' || name.trim() !== '';

/** A wrong check digit passes here: the card marks it, and the registry has the last word. */
function isUnfit(owner: ChequePerson) {
  const { idType, idCode, name } = owner;
  if (isFilled(owner) && !(idCode && name.trim())) return true;
  const fullLength = mappedNameAndCodeMaxLength[idType]?.maxLength;
  if (!fullLength) return false;
  return Number(idType) === COMPANY ? idCode.length > fullLength : idCode.length !== fullLength;
}

/** The first thing that is wrong with the receivers of a transfer; blank cards don't count. */
export function getOwnersError(owners: ChequePerson[]) {
  const { t } = resourcesI18n;
  const unfit = owners.findIndex(isUnfit);
  if (unfit >= 0) return t('ChequeScreen.recieverErr', { index: ownerTitle(unfit) });
  const codes = owners.filter(isFilled).map(({ idCode }) => idCode);
  if (new Set(codes).size < codes.length) return t('ChequeScreen.recieverEqualErr');
  return codes.length ? '' : t('ChequeScreen.recieverEmptyErr');
}

/** For each receiver of a registration, the messages of its code and its name; empty where they are right. */
export function getFieldsErrors(
  receivers: ChequePerson[],
  mappedCustomerTypes: Record<string, CustomerType>,
) {
  const { t } = resourcesI18n;
  return receivers.map((receiver) => {
    const { idType, idCode, name } = receiver;
    const field = mappedCustomerTypes[idType]?.placeHolder || t('dashboard.cheque.nationalCodeCustomerCode');
    const nameLabel = t(mappedNameAndCodeMaxLength[idType]?.name ?? 'dashboard.cheque.fullName');
    const isTwice = receivers.some((other) => other !== receiver && other.idCode === idCode);
    const codeError = idCode
      ? getPersonFormError(receiver, mappedCustomerTypes).idCode
      : t('validations.isRequired', { field });
    return {
      idCode: codeError ?? (isTwice ? t('validations.isRepetitive', { field }) : ''),
      name: name.trim() ? '' : t('validations.isRequired', { field: nameLabel }),
    };
  });
}
