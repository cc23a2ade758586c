import type { Bank } from './bank';
import { accounts } from './books/accounts';
import { newId } from './books/book';
import { cards } from './books/cards';
import { people, users } from './books/people';
import { transactions } from './books/transactions';
import { md5, sealed } from './secrets';

/** Adds a customer for measurements, `list500` for example, with that many accounts and cards. */
export function addLongList(bank: Bank, count: number, username = `list${count}`) {
  if (users(bank).some((user) => user.username === username)) return;

  const holder = newId(bank);
  const password = sealed(username, md5('demo1234'));
  people(bank).push({ ...people(bank)[0], id: holder });
  users(bank).push({ ...users(bank)[0], username, password, person: holder, byCode: false });

  const [account] = accounts(bank);
  const [card] = cards(bank);
  for (let added = 0; added < count; added++) {
    const id = newId(bank);
    const number = `600${id}`;
    accounts(bank).push({ ...account, id, holder, number });
    cards(bank).push({ ...card, id, holder, account: number, number: `990011${number}` });
  }
  return holder;
}

/** Adds the customer `statement`, whose one account has had so many deposits today, each with its place in its note. */
export function addLongStatement(bank: Bank, count: number) {
  const owner = addLongList(bank, 1, 'statement');
  const to = accounts(bank).find(({ holder }) => holder === owner)?.number;
  if (!to) return;
  const [deposit] = transactions(bank);
  const at = bank.now().toISOString();
  for (let place = 0; place < count; place++)
    transactions(bank).push({ ...deposit, id: newId(bank), at, to, amount: '10000', note: `row${place}x` });
}
