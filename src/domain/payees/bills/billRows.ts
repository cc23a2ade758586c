import type { ReceiptRow } from '@/api/answers/transfers';
import { calculateAmount, getBillTypeName } from '@/bank/bills';
import { resourcesI18n } from '@/i18n';
import type { BillIds } from './useBillIds';

/** What a confirmation tells of a bill and of the card or account that is to pay it. */
export function billRows({ billId, paymentId }: BillIds, source: string, isCard: boolean): ReceiptRow[] {
  const { t } = resourcesI18n;
  return [
    { label: t('Bill.operation'), value: t(isCard ? 'Bill.cardBill' : 'Bill.accountBill') },
    isCard
      ? { label: t('Bill.sourceCard'), value: source, type: 'CardPan' }
      : { label: t('Bill.sourceAccount'), value: source },
    { label: t('Bill.billId'), value: billId },
    { label: t('Bill.payId'), value: paymentId },
    { label: t('Bill.billType'), value: getBillTypeName(billId) },
    { label: t('Bill.amount'), value: calculateAmount(paymentId), type: 'Amount' },
  ];
}
