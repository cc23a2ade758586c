import type { ReceiptRow } from '@/api/answers/transfers';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { addCardStarSeperator, addCommas, getMaskedCard, toFaDigit } from '@/bank/digits';
import type { InfoItem } from '@/commons/chequeKit';

const isCardRow = ({ type }: ReceiptRow) => type === 'cardStar' || type === 'CardPan';

/** The row as it may be passed on. */
export const masked = <Row extends ReceiptRow>(row: Row): Row =>
  isCardRow(row) && !String(row.value).includes('*')
    ? { ...row, value: addCardStarSeperator(row.value) }
    : row;

/** A row's value as the receipt page shows it; empty where there is none. */
export function receiptValue(row: ReceiptRow, masksCards = true) {
  const value = String(row.value ?? '');
  if (row.type === 'Amount') return toFaDigit(value, true);
  if (!isCardRow(row)) return displayFormatNumber(value);
  if (value.includes('*')) return toFaDigit(value);
  return masksCards ? toFaDigit(addCardStarSeperator(value)) : displayFormatNumber(value);
}

/** A row as the result modal shows and shares it. */
export function resultItem(row: ReceiptRow): InfoItem {
  const key = row.label;
  const value = String(row.value ?? '');
  if (row.type === 'Amount') return { key, value: addCommas(value) };
  return { key, value: isCardRow(row) ? getMaskedCard(value.replace(/[\s-]/g, '')) : value };
}
