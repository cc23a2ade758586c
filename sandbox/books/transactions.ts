import type { Bank } from '../bank';
import { dateText } from '../dates';
import type { Fields } from '../fields';
import { refuse, type Text } from '../subject';
import { book, newId } from './book';
import { history } from './history';

/**
 * Money that went from one account to another. There is no other record of balances, so the sum over
 * all accounts, those of the house included, is always zero.
 */
export type Transaction = {
  id: number;
  at: string;
  /** Account numbers; a card without an account stands under its own number. */
  from: string;
  to: string;
  /** Whole rials. */
  amount: string;
  /** The service that did it, as its receipts name it. */
  service: string;
  title: Text;
  /** What the customer wrote. */
  note?: string;
  /** The card with which it was paid. */
  card?: string;
  /** The other side, where it banks elsewhere: its card, or its IBAN without "IR". */
  party?: { name: string; number: string };
  /** What was bought, for the statement of vouchers. */
  voucher?: { provider: Text; kind: Text; serial: string; pin: string };
};

/** The oldest first. */
export const transactions = book('transactions', history);

export function balances(bank: Bank) {
  const sums = new Map<string, bigint>();
  const add = (account: string, amount: bigint) => sums.set(account, (sums.get(account) ?? 0n) + amount);
  for (const { from, to, amount } of transactions(bank)) {
    add(from, -BigInt(amount));
    add(to, BigInt(amount));
  }
  return sums;
}

export const balanceOf = (bank: Bank, account: string) => balances(bank).get(account) ?? 0n;

/** What an account may pay in a day. */
export const DAILY = { count: 50, amount: 5_000_000_000n };

export function spentToday(bank: Bank, account: string) {
  const dayOf = (at: Date | string) => dateText(at, 'en', false);
  const today = dayOf(bank.now());
  const spent = transactions(bank).filter(({ from, at }) => from === account && dayOf(at) === today);
  return { count: spent.length, amount: spent.reduce((sum, { amount }) => sum + BigInt(amount), 0n) };
}

export function checkFunds(bank: Bank, account: string, amount: bigint) {
  if (balanceOf(bank, account) < amount) refuse('موجودی کافی نیست.', 'The balance is too low.');
  const spent = spentToday(bank, account);
  if (spent.count >= DAILY.count || spent.amount + amount > DAILY.amount)
    refuse('سقف روزانه این حساب پر شده است.', "This account's daily limit is reached.");
}

export function move(
  bank: Bank,
  { amount, ...transfer }: Omit<Transaction, 'id' | 'at' | 'amount'> & { amount: bigint },
) {
  checkFunds(bank, transfer.from, amount);
  const transaction = { id: newId(bank), at: bank.now().toISOString(), amount: String(amount), ...transfer };
  transactions(bank).push(transaction);
  return transaction;
}

export function amountIn(sent: Fields) {
  const amount = sent.text('amount');
  return /^0*[1-9]\d{0,14}$/.test(amount)
    ? BigInt(amount)
    : refuse('مبلغ نادرست است.', "The amount isn't valid.");
}
