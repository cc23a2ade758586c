import type { ReceiptRow } from '@/api/answers/transfers';
import type { VoucherCode } from '@/api/answers/vouchers';
import type { Operator } from '@/bank/operators';
import { resourcesI18n } from '@/i18n';

/** A purchase of mobile credit, as a form or a kept record hands it to its confirmation. */
export type Charge = {
  type: 'topUp' | 'voucher';
  selectedOperator: Operator;
  selectedCard: { number: string };
  /** Kept vouchers have none. */
  mobileNumber?: string;
  /** Of the top-up, or of one voucher: as it was typed, or as the bank has kept it. */
  amount: string | number;
  numberOfVoucher?: number;
};

/** What the card pays. */
export const totalOf = ({ amount, numberOfVoucher }: Charge) =>
  amount ? String(BigInt(amount) * BigInt(numberOfVoucher || 1)) : '';

export const chargeName = ({ type }: Charge) =>
  type === 'topUp' ? 'Voucher.topUpVoucher' : 'Voucher.purchaseVoucher';

export function chargeRows(charge: Charge): ReceiptRow[] {
  const { selectedCard, selectedOperator, mobileNumber, numberOfVoucher = 1 } = charge;
  const rows: ReceiptRow[] = [
    { label: resourcesI18n.t('Voucher.operationType'), value: resourcesI18n.t(chargeName(charge)) },
    { label: resourcesI18n.t('Voucher.sourceCard'), value: selectedCard.number, type: 'CardPan' },
    { label: resourcesI18n.t('Voucher.operator'), value: selectedOperator.name },
    { label: resourcesI18n.t('Voucher.mobileNumber'), value: mobileNumber },
    { label: resourcesI18n.t('Voucher.number'), value: numberOfVoucher > 1 ? String(numberOfVoucher) : '' },
    { label: resourcesI18n.t('Voucher.chargeAmount'), value: totalOf(charge), type: 'Amount' },
  ];
  return rows.filter(({ value }) => value);
}

const codeFields = ['voucherSerial', 'voucherPIN', 'voucherChargeMethod'] as const;

/** What the customer has paid for, as the answer to the purchase tells it. */
export const voucherCodeRows = (answer: VoucherCode): ReceiptRow[] =>
  codeFields
    .filter((field) => answer[field])
    .map((field) => ({ label: resourcesI18n.t(`Voucher.${field}`), value: answer[field] }));
