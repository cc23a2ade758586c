import type { ReceiptRow } from '@/api/answers/transfers';
import { resourcesI18n } from '@/i18n';

/** What the phone's own receipt says of a receiver's yes (1) or no (0) to a cheque; nothing for other operations. */
export function decisionRows({ requestType }: { requestType?: number }): ReceiptRow[] {
  if (requestType === undefined) return [];
  const { t } = resourcesI18n;
  const value = t(`dashboard.cheque.acceptTransfer.${requestType ? 'accepted' : 'rejected'}`);
  return [{ label: t('dashboard.cheque.confirmRegisteredCheque'), value }];
}
