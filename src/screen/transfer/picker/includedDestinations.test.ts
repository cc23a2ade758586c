/*
 * Checks which saved destinations the services of a source open up, by comparing the names of the
 * entries that are left.
 */
import type { DestinationPerson } from '@/api/answers/destinations';
import { getFilteredDestinationsBySource, listDestinations } from './includedDestinations';

/**
 * The number falls back to the name, so only entries whose digits matter spell one out.
 */
const entry = (id: number, name: string, number = name, accountTypeString?: string) => ({
  id,
  name,
  number,
  accountTypeString,
});

/**
 * The id -1 stands for the customer's own entries. 'older' and 'other' share the number 13, of
 * which the later one survives, and 'bonus' is of a type that takes no transfers.
 */
const groups = [
  {
    accountList: [entry(-1, 'source'), entry(-1, 'own'), entry(-1, 'own loan', '77', 'LO')],
    cardList: [entry(-1, 'own card', '99001112'), entry(-1, 'own loan card', '99001170')],
  },
  {
    accountList: [entry(1, 'older', '13'), entry(2, 'other', '13'), entry(3, 'bonus', '50', 'BN')],
    loanAccountList: [entry(4, 'loan')],
    cardList: [entry(5, 'card', '61043378'), entry(6, 'under a loan prefix', '9900117095012345')],
    loanCardList: [entry(7, 'loan card', '99001171')],
    ibanList: [entry(8, 'iban')],
  },
] as DestinationPerson[];

const names = (lists: ReturnType<typeof listDestinations>) =>
  Object.values(lists).flatMap((entries) => entries.map(({ name }) => name));

test.each([
  ['account', ['Self_Account_Transfer'], ['own', 'own loan', 'own loan card']],
  ['account', ['Account_Transfer'], ['other', 'loan', 'loan card']],
  ['account', ['Account_PayaTransfer'], ['iban']],
  ['account', ['Account_PayaTransfer', 'Account_ShetabTransfer'], ['iban']],
  ['account', ['Card_Transfer', 'Account_Balance'], []],
  ['card', ['Card_Transfer'], ['own loan', 'loan', 'own card', 'own loan card', 'loan card']],
  ['card', ['Card_ShetabTransfer'], ['card']],
])('an own %s with %j may pay %j', (type, keys, offered) => {
  // The key equals the number of the entry 'source', which therefore must not be offered to
  // itself.
  const entity = { number: 'source', services: keys.map((key) => ({ key })) };
  expect(names(getFilteredDestinationsBySource(groups, { type, key: 'source', entity }))).toEqual(offered);
});

test('without a source nothing is left out or merged', () => {
  // 5 entries of the first group and 8 of the second, 'source', 'older' and 'bonus' included.
  expect(names(listDestinations(groups))).toHaveLength(13);
});
