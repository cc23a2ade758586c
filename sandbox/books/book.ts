import type { Bank } from '../bank';

/** A part of what the bank remembers: filled at first use, kept in the state file from then on. */
export const book =
  <Content>(name: string, firstEntries: (bank: Bank) => Content) =>
  (bank: Bank): Content => {
    bank.state[name] ??= firstEntries(bank);
    return bank.state[name] as Content;
  };

/** The next free number of all the bank's books, so that no two things share one. */
export function newId(bank: Bank) {
  const last = lastId(bank);
  last.id += 1;
  return last.id;
}

const lastId = book('lastId', () => ({ id: 7_401_000 }));
