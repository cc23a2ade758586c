import type { Bank } from '../bank';
import { book } from './book';
import type { Card } from './cards';

/** An account that a card reaches, at its place on the card. */
export type CardAccount = { number: string; index: number };

/** The account that a card pays from stands in the card itself, at place 1; these are the others. */
export const furtherAccounts = book(
  'furtherAccounts',
  (): Record<string, CardAccount[] | undefined> => ({
    '9900111234567896': [{ number: '2010045873', index: 2 }],
    '9900116182039475': [{ number: '1500410081', index: 2 }],
  }),
);

export const accountsOn = (bank: Bank, { number, account }: Card): CardAccount[] => [
  { number: account, index: 1 },
  ...(furtherAccounts(bank)[number] ?? []),
];

/** Gives the card these accounts in place of what it had; the one at place 1 pays from now on. */
export function setAccountsOn(bank: Bank, card: Card, accounts: CardAccount[]) {
  card.account = accounts.find(({ index }) => index === 1)?.number ?? card.account;
  furtherAccounts(bank)[card.number] = accounts.filter(({ index }) => index !== 1);
}
