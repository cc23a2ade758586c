import type { ReceiptRow } from '@/api/answers/transfers';
import { addCardStarSeperator } from '@/bank/digits';
import type { Verdict } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';

export type CounterAnswer = Verdict & { dateTime?: string | null };

/** A row keeps the language of the moment at which it is made. Without a value it is left out of the receipt. */
export const row = (fa: string, en: string, value: ReceiptRow['value'], type?: 'Amount'): ReceiptRow => ({
  label: resourcesI18n.byLanguage(fa, en),
  value: value ? String(value) : '',
  ...(type && { type }),
});

/** Masked in the row itself, since a receipt is shared as it is stored. */
export const cardRow = (fa: string, en: string, pan: string) => row(fa, en, addCardStarSeperator(pan));

export const dateRow = ({ dateTime }: CounterAnswer) => row('تاریخ و ساعت', 'Date and Time', dateTime);

export const referenceRow = ({ transactionId }: CounterAnswer) =>
  row('کد رهگیری', 'Reference Number', transactionId);

export const errorRows = ({ isSuccessful, errorCode, message }: CounterAnswer) =>
  isSuccessful ? [] : [row('کد خطا', 'Error Code', errorCode), row('شرح خطا', 'Error Description', message)];
