import { mappedNameAndCodeMaxLength } from '@/domain/cheques/idCodes';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

/** What a kind of person, its identifier and its name are called. */
export function usePersonLabels(idType: string | number) {
  const { t } = useTranslation();
  const type = useAppSelector(({ customerType }) => customerType.mappedCustomerTypes[idType]);
  return {
    typeTitle: type?.title ?? '',
    codeLabel: type?.placeHolder || t('common.nationalCode'),
    nameLabel: t(mappedNameAndCodeMaxLength[idType]?.name ?? 'dashboard.cheque.fullName'),
  };
}
