import type { Bank } from './bank';
import { accounts } from './books/accounts';
import { newId } from './books/book';
import { cards } from './books/cards';
import { people, users } from './books/people';
import { md5, sealed } from './secrets';

/** Adds a customer for measurements, `list500` for example, with that many accounts and cards. */
export function addLongList(bank: Bank, count: number) {
  const username = `list${count}`;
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
}
