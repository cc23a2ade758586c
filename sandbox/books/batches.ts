/*
 * Pays the rows of a batch one after another and lays the batch out as tables, once for its
 * signers and once for its receipt. The payment writes each outcome onto the row itself, as an id
 * or a failure, and files a separate receipt for the row. The results table is later built from
 * those same two fields, so it depends on the payment having run first.
 */
import type { Receipt as ReceiptAnswer } from '@/api/answers/transfers';
import type { Bank } from '../bank';
import { type Language, Refusal, type Text } from '../subject';
import { newId } from './book';
import { deed, makePayment } from './deeds';
import { type Receipt, receipts } from './receipts';
import { accountAt } from './recipients';

/** One payment of a batch. Once it has been tried, `id` is that of its own receipt. */
export type BatchRow = { to: string; amount: string; note: string; id?: number; failure?: Text };

const single = {
  service: 'AccountTransferMoney',
  title: { fa: 'انتقال وجه حساب به حساب', en: 'Account transfer' },
};

const column = (fa: string, en: string, type = 'Text') => ({ name: { fa, en }, type });
const payee = [column('مقصد', 'To'), column('مبلغ', 'Amount', 'Amount')];
/**
 * The payee columns come first, so each row of values must begin with the payee and the amount, as
 * both tables below do.
 */
const headersOf = (columns: typeof payee, lang: Language) =>
  [...payee, ...columns].map(({ name, type }) => ({ header: name[lang], type }));

export function keepRowReceipt(bank: Bank, { holder, type }: Receipt, row: BatchRow, at: string) {
  // A paid row already has its payment's id and keeps it; a refused one gets a fresh number here,
  // which also makes it count as tried in `batchResults`.
  row.id ??= newId(bank);
  const rows: Receipt['rows'] = [
    { label: payee[1].name, value: row.amount, type: 'Amount' },
    { label: payee[0].name, value: row.to },
  ];
  receipts(bank).push({
    ...single,
    id: row.id,
    holder,
    type,
    at,
    rows,
    isWaiting: false,
    failure: row.failure,
  });
}

/** Pays the rows that a receipt lists. One that is refused doesn't stop the others. */
export const batchPayment = deed('batchPayment', (bank, { id, from }: { id: number; from: string }) => {
  const receipt = receipts(bank).find((one) => one.id === id);
  if (!receipt?.batch) throw new Error(`There is no batch ${id}.`);
  for (const row of receipt.batch) {
    try {
      const to = accountAt(bank, row.to).number;
      row.id = makePayment(bank, { ...single, from, to, amount: row.amount, note: row.note }).id;
    } catch (refusal) {
      // Only a refusal is an outcome of the row; any other error ends the whole run.
      if (!(refusal instanceof Refusal)) throw refusal;
      row.failure = refusal.reason;
    }
    // This stands after the `try`, so that paid and refused rows alike get a receipt.
    keepRowReceipt(bank, receipt, row, bank.now().toISOString());
  }
  return undefined;
});

/** The batch as its signers see it. */
export const batchToSign = (batch: BatchRow[], lang: Language) => ({
  headers: headersOf([column('ردیف', 'Row'), column('بابت', 'Reason')], lang),
  rows: batch.map(({ to, amount, note }, place) => [to, amount, place + 1, note]),
});

const ends = { paid: { fa: 'موفق', en: 'Successful' }, failed: { fa: 'ناموفق', en: 'Failed' } };

/** The batch as its receipt shows it: the rows that have been tried. */
export function batchResults(batch: BatchRow[], lang: Language): ReceiptAnswer['batchDetails'] {
  const tried = batch.filter(({ id }) => id);
  return {
    headers: headersOf([column('کد پیگیری', 'Tracking code'), column('وضعیت', 'State')], lang),
    rows: tried.map(({ to, amount, id, failure }) => ({
      values: [to, amount, String(id), ends[failure ? 'failed' : 'paid'][lang]],
      isSuccessful: !failure,
    })),
    transactions: tried.map(({ id = null }) => ({
      transactionTypeString: single.service,
      workflowId: null,
      transactionId: id,
      isBatch: false,
      batchId: null,
    })),
  };
}
