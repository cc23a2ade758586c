import type { Bank } from '../bank';
import { accounts } from './accounts';
import { newId } from './book';
import type { Receipt } from './receipts';
import { type Transaction, transactions } from './transactions';

const DAY = 24 * 3600_000;

/** The services of the history that give a receipt, with their type's number and name. */
const kinds: Record<string, [type: number, fa: string, en: string]> = {
  AccountTransferMoney: [20, 'انتقال وجه حساب به حساب', 'Account transfer'],
  InstantPayment: [20, 'پرداخت لحظه‌ای', 'Instant payment'],
  PayaTransferMoney: [21, 'انتقال وجه پایا', 'Paya transfer'],
  SatnaTransferMoney: [22, 'انتقال وجه ساتنا', 'Satna transfer'],
  AccountInstallment: [23, 'پرداخت قسط', 'Instalment payment'],
  CardTransferMoney: [53, 'انتقال وجه کارت به کارت', 'Card transfer'],
  TopUp: [55, 'خرید شارژ مستقیم', 'Top-up'],
  PurchaseVoucher: [56, 'خرید کارت شارژ', 'Voucher purchase'],
  CardBillPayment: [57, 'پرداخت قبض', 'Bill payment'],
};

function receiptsFor(bank: Bank, { id, at, from, to, amount, service, party }: Transaction): Receipt[] {
  const holder = accounts(bank).find(({ number }) => number === from)?.holder;
  if (holder === undefined || !kinds[service]) return [];
  const [type, fa, en] = kinds[service];
  const destination = party ? `IR${party.number}` : /^\d+$/.test(to) && to;
  const rows: Receipt['rows'] = [
    { label: { fa: 'مبلغ', en: 'Amount' }, value: amount, type: 'Amount' },
    { label: { fa: 'مبدا', en: 'From' }, value: from },
    ...(destination ? [{ label: { fa: 'مقصد', en: 'To' }, value: destination }] : []),
  ];
  return [{ id, holder, service, type, at, title: { fa, en }, rows, isWaiting: false }];
}

/** The receipts of the last two months before the bank's first day. */
export function pastReceipts(bank: Bank): Receipt[] {
  const ageOf = (at: string) => (bank.now().getTime() - Date.parse(at)) / DAY;
  // The book may open in the middle of an operation, which brings its own receipt.
  const past = transactions(bank)
    .filter(({ at }) => ageOf(at) > 1 && ageOf(at) < 63)
    .flatMap((transaction) => receiptsFor(bank, transaction));

  // The last Paya transfer went through at the second try.
  const repeated = past.findLast(({ service }) => service === 'PayaTransferMoney');
  if (!repeated) return past;
  const at = new Date(Date.parse(repeated.at) - 20 * 60_000).toISOString();
  const failure = { fa: 'بانک مقصد پاسخ نداد.', en: "The receiver's bank did not answer." };
  return [...past, { ...repeated, id: newId(bank), at, failure }];
}
