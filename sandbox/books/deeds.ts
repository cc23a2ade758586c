import type { Bank } from '../bank';
import { book } from './book';
import { move, type Transaction } from './transactions';

/** What an operation does to the books, as plain data: it may wait for signatures, even in the state file. */
export type Deed = { name: string; data: unknown };

/** Gives the transaction, where money moves. It may refuse, and has changed nothing then. */
type Way<Data> = (bank: Bank, data: Data) => Transaction | undefined;

const ways = new Map<string, Way<never>>();

/** Names a way to change the books, and gives the maker of its deeds. */
export function deed<Data>(name: string, way: Way<Data>) {
  ways.set(name, way);
  return (data: Data): Deed => ({ name, data });
}

export function carryOut(bank: Bank, { name, data }: Deed) {
  const way = ways.get(name);
  if (!way) throw new Error(`The bank knows no deed "${name}".`);
  return way(bank, data as never);
}

export type Payment = Omit<Transaction, 'id' | 'at'>;

export const makePayment = (bank: Bank, { amount, ...rest }: Payment) =>
  move(bank, { ...rest, amount: BigInt(amount) });

/** Money moves, and nothing else changes. */
export const payment = deed('payment', makePayment);

/** An operation that needs more signatures. It has the id of its receipt. */
export type Waiting = {
  id: number;
  /** The shared account for which the signatures are needed. */
  account: string;
  /** The username of whoever began it. */
  initiator: string;
  deed: Deed;
};

export const waiting = book('waiting', (): Waiting[] => []);
