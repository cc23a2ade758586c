/*
 * Checks the search for a number across people and the joining of their destination lists. Both
 * tests share three people, two of whom hold the same card, so that the first entry and the last
 * person can be told apart.
 */
import type { DestinationPerson } from '@/api/answers/destinations';
import { flatDestination, getExistingItemInContacts, itemExistsInContacts } from './contacts';

const CARD = '6037991234567890';
const parent = (id: number) => ({ id, name: 'Ali', family: 'Rad', mobileNumber: '0912', email: 'a@b.ir' });
const first = { ...parent(1), cardList: [{ id: 11, number: CARD, name: 'one' }], ibanList: null };
const second = { ...parent(2), cardList: [{ id: 21, number: CARD, name: 'two' }], etcList: [{ id: 3 }] };
// The bank leaves lists out.
const contacts = [first, second, parent(3)] as unknown as DestinationPerson[];

test('finds who has a number already', () => {
  // Both people match: `selectedContact` is the second, while `selectedItem` holds entry 11 of the
  // first, not 21, in an array of one.
  expect(getExistingItemInContacts(contacts, CARD, 'cardList', 'number')).toEqual({
    selectedContact: second,
    selectedItem: [first.cardList[0]],
  });
  expect(itemExistsInContacts(contacts, CARD, 'cardList', 'number')).toBe(true);
  expect(itemExistsInContacts(contacts, CARD, 'loanCardList', 'number')).toBe(false);
  expect(itemExistsInContacts(contacts, '', 'cardList', 'number')).toBe(false);
  expect(itemExistsInContacts(undefined, CARD, 'cardList', 'number')).toBe(false);
});

test('joins the lists of all people', () => {
  const none = { ibanList: [], accountList: [], loanAccountList: [], cardList: [], loanCardList: [] };
  expect(flatDestination(contacts)).toEqual({
    ...none,
    cardList: [
      { ...first.cardList[0], parent: parent(1) },
      { ...second.cardList[0], parent: parent(2) },
    ],
  });
  expect(flatDestination(undefined)).toEqual(none);
  // Taking fields out of a null person throws, and the `catch` in `join` turns that into an empty
  // list.
  expect(flatDestination([null] as never)).toEqual(none);
});
