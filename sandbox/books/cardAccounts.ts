import type { Bank } from '../bank';
import { book } from './book';
import { type Card, cards } from './cards';
import { deed } from './deeds';

/** An account that a card reaches, at its place on the card. */
type CardAccount = { number: string; index: number };

/** The account that a card pays from stands in the card itself, at place 1; these are the others. */
const furtherAccounts = book(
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

type Relinking = { pan: string; change: keyof typeof changes; numbers: string[] };

const changes = {
  add(linked: CardAccount[], numbers: string[]) {
    const last = Math.max(...linked.map(({ index }) => index));
    const added = numbers.filter((wanted) => linked.every(({ number }) => number !== wanted));
    return [...linked, ...added.map((number, place) => ({ number, index: last + place + 1 }))];
  },
  changeDefault(linked: CardAccount[], [chosen]: string[]) {
    const place = linked.find(({ number }) => number === chosen)?.index ?? 1;
    return linked.map(({ number, index }) => ({
      number,
      index: index === place ? 1 : index === 1 ? place : index,
    }));
  },
  remove: (linked: CardAccount[], numbers: string[]) =>
    linked.filter(({ number, index }) => index === 1 || !numbers.includes(number)),
};

/** Changes the accounts of a card; the one at place 1 pays from then on. */
export const relinking = deed('relinking', (bank, { pan, change, numbers }: Relinking) => {
  for (const card of cards(bank).filter(({ number }) => number === pan)) {
    const linked = changes[change](accountsOn(bank, card), numbers);
    card.account = linked.find(({ index }) => index === 1)?.number ?? card.account;
    furtherAccounts(bank)[pan] = linked.filter(({ index }) => index !== 1);
  }
  return undefined;
});
