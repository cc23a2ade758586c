/*
 * Keeps for each bank and customer the people to whom money can be sent. The first people are
 * written in the shape the app sends and go through readPerson, so they get ids and lose the IBAN
 * prefix just as a person from a request does. destinationsOf then hands out the stored array
 * itself, which makes it the shared state: what a caller adds or removes there stays in the book.
 */
import type { Destination, DestinationPerson } from '@/api/answers/destinations';
import type { Bank } from '../bank';
import { type Fields, fields } from '../fields';
import { ibanOf } from '../numbers';
import type { CustomerQuestion } from '../subject';
import { book, newId } from './book';

/**
 * Written without ids, and with some lists left out. Customers 1 and 2 both start from these
 * people, but readPerson builds new objects with their own ids for each, so a change to one
 * customer's list doesn't reach the other's.
 */
const firstPeople = [
  {
    ...{ name: 'مریم', family: 'رضایی', mobileNumber: '09120000006', email: 'maryam@example.com' },
    accountList: [{ number: '1300662108', name: 'صاحب‌خانه' }],
    cardList: [{ number: '9900117233905185', name: 'کارت صاحب‌خانه' }],
    loanAccountList: [{ number: '7700066210', name: 'وام مریم' }],
    loanCardList: [{ number: '9900117066210372', name: 'کارت وام مریم' }],
    ibanList: [{ number: ibanOf('1300662108').replace(/^IR/, ''), name: 'شبای مریم' }],
    etcList: [{ number: '1000000000061', name: 'خودروی مریم' }],
  },
  {
    ...{ name: 'حسین', family: 'مرادی', mobileNumber: '09120000007' },
    accountList: [{ number: '5070715590', name: 'بن حسین' }],
    cardList: [{ number: '9900118110422765', name: 'حسین' }],
    loanCardList: [{ number: '9900117071559268', name: 'وام حسین' }],
  },
  {
    ...{ name: 'لیلا', family: 'جعفری', mobileNumber: '09120000011', email: 'leila.jafari@example.com' },
    cardList: [{ number: '6104337812045597', name: 'کارت لیلا' }],
    ibanList: [{ number: '260120000000005519204471', name: 'حساب لیلا' }],
  },
];

const supplier = {
  ...{ name: 'زهرا', family: 'کاظمی', mobileNumber: '09120000008' },
  accountList: [{ number: '2080834417', name: 'تأمین‌کننده کاغذ' }],
};

/** The people to whom customers send money, by customer. */
const allPeople = book(
  'destinations',
  (bank): Record<number, DestinationPerson[]> => ({
    1: firstPeople.map((person) => readPerson(bank, fields(person))),
    2: firstPeople.map((person) => readPerson(bank, fields(person))),
    41: [readPerson(bank, fields(supplier))],
  }),
);

export function destinationsOf({ bank, holder }: Pick<CustomerQuestion, 'bank' | 'holder'>) {
  const all = allPeople(bank);
  // The empty list has to be stored before it is returned, or a first person pushed onto it would
  // be lost.
  all[holder] ??= [];
  return all[holder];
}

/** A person as the app sends it; what has no number yet gets one. */
export function readPerson(bank: Bank, sent: Fields): DestinationPerson {
  // An id that was sent is kept, so an edited entry stays the same entry; a missing or zero id
  // gets a new one. Numbers are kept without the country letters: IR260120000000005519204471
  // becomes 260120000000005519204471.
  const entries = (list: string): Destination[] =>
    sent.list(list).map((entry) => ({
      id: entry.number('id') || newId(bank),
      number: entry.text('number').replace(/^IR/i, ''),
      name: entry.text('name'),
    }));
  return {
    id: sent.number('id') || newId(bank),
    name: sent.text('name'),
    family: sent.text('family'),
    mobileNumber: sent.text('mobileNumber'),
    email: sent.text('email'),
    accountList: entries('accountList'),
    loanAccountList: entries('loanAccountList'),
    cardList: entries('cardList'),
    loanCardList: entries('loanCardList'),
    ibanList: entries('ibanList'),
    etcList: entries('etcList'),
  };
}
