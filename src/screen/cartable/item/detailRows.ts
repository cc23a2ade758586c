import type { SummaryRow } from '@/domain/operation/Summary';
import { resourcesI18n, type TextKey } from '@/i18n';
import type { CartableItemDetail } from '../helpers';

/** What an item is about, for a `Summary`. Whoever signs sees also which of its fields were left empty. */
export const detailRows = (
  { serviceName, accountNumber, keyValues }: CartableItemDetail,
  accountLabel: TextKey = 'Cartable.sourceAccount',
): SummaryRow[] => [
  { label: resourcesI18n.t('ConfirmScreen.operationType'), value: serviceName },
  { label: resourcesI18n.t(accountLabel), value: accountNumber },
  ...keyValues.map(({ label, value, type }) => ({
    label,
    value,
    type: type === 'Amount' ? ('Amount' as const) : undefined,
    showsEmpty: true,
  })),
];
