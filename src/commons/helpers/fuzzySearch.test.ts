/*
 * Searches a small list of branches and compares the codes in order, so ranking is checked along
 * with the hits.
 */
import { fuzzySearch } from './fuzzySearch';

const branches = [
  { name: 'میدان ونک', code: '1012' },
  { name: 'بازار تهران', code: '2040' },
  { name: 'تهرانپارس', code: '3155' },
  { name: 'Kish', code: '4400' },
];

// The threshold is multiplied by the term's length: for five letters 0.2 allows one error, while
// 0.1 allows half of one, so the same slip fails.
test.each([
  ['a part of a word', 'تهران', 0, ['2040', '3155']],
  ['Persian digits for ASCII ones', '۳۱۵', 0, ['3155']],
  ['another letter case', 'kish', 0, ['4400']],
  ['one wrong letter of five', 'تحران', 0.2, ['2040', '3155']],
  ['a missing and a superfluous letter', 'تهرنپارسس', 0.3, ['3155']],
  ['more errors than allowed', 'تحران', 0.1, []],
  ['no text', '', 0, ['1012', '2040', '3155', '4400']],
])('finds by %s', (_, term, threshold, codes) => {
  const found = fuzzySearch(branches, term, ['name', 'code'], threshold);
  expect(found.map(({ code }) => code)).toEqual(codes);
});

// Two of four letters may differ, so the bazaar passes too and comes earlier in the list; only
// sorting puts the exact hit first.
test('puts the best match first', () => {
  const [best] = fuzzySearch(branches, 'پارس', ['name'], 0.5);
  expect(best.code).toBe('3155');
});

test('follows a path, also through a list and past what is missing', () => {
  const accounts = [
    { id: 1, owners: [{ name: 'Ali' }, { name: 'Sara' }] },
    { id: 2, owners: null },
  ];
  expect(fuzzySearch(accounts, 'sara', ['owners.name'], 0)).toEqual([accounts[0]]);
});
