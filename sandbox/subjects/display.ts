/*
 * Lists the customer's cards and accounts as arranged, and changes which are shown and in what
 * order. Hiding and order live in one display book per bank that holds bare ids, with cards and
 * accounts together. Each change therefore first finds the customer's own card or account, then
 * touches only the ids that belong to it.
 */
import type { DisplayItem, DisplayItems } from '@/api/answers/display';
import { accountKinds, accounts, ownAccount } from '../books/accounts';
import { cardKinds, cards, ownCard } from '../books/cards';
import { arranged, display, isShown } from '../books/display';
import { ibanOf } from '../numbers';
import { subject } from '../subject';

/**
 * type is part of the paths and of the field names in requests, so it can't be reworded freely.
 */
const kinds = [
  { type: 'Card', all: cards, own: ownCard, numberField: 'pan' },
  { type: 'Account', all: accounts, own: ownAccount, numberField: 'accountNumber' },
] as const;

/** Hiding and ordering the customer's cards and accounts. */
export const cardAccountDisplay = subject((on) => {
  on.get<DisplayItems>('CardAccountDisplay/List', ({ bank, holder, lang }) => ({
    items: [
      ...arranged(bank, cards(bank), holder).map(
        (card): DisplayItem => ({
          id: card.id,
          type: 'Card',
          cardNumber: card.number,
          accountNumber: null,
          show: isShown(bank, card),
          passwordType: 3,
          iBan: '',
          name: card.name ?? '',
          typeName: cardKinds[card.kind].name[lang],
        }),
      ),
      ...arranged(bank, accounts(bank), holder).map(
        (account): DisplayItem => ({
          id: account.id,
          type: 'Account',
          cardNumber: null,
          accountNumber: account.number,
          show: isShown(bank, account),
          passwordType: account.passwordType,
          iBan: ibanOf(account.number),
          name: account.name,
          typeName: accountKinds[account.kind].name[lang],
        }),
      ),
    ],
  }));

  for (const { type, all, own, numberField } of kinds) {
    for (const wish of ['Enable', 'Disable'])
      on.post(`CardAccountDisplay/${type}${wish}`, (question) => {
        const { id } = own(question, ({ number }) => number === question.sent.text(numberField));
        const book = display(question.bank);
        // The id is taken out in either case and put back only for Disable, so hiding twice leaves
        // one entry and showing twice changes nothing.
        book.hidden = book.hidden.filter((other) => other !== id);
        if (wish === 'Disable') book.hidden.push(id);
      });

    on.post(`${type}List/UpdatePriority`, (question) => {
      const { bank, holder, sent } = question;
      // Reads fields such as sourceUserCardId and destinationUserCardId; both must be the
      // customer's own.
      const [source, destination] = ['source', 'destination'].map(
        (end) => own(question, ({ id }) => id === sent.number(`${end}User${type}Id`)).id,
      );
      const ids = arranged<{ id: number; holder: number }>(bank, all(bank), holder).map(({ id }) => id);
      const moved = ids.filter((id) => id !== source);
      // The moved one takes the place that the destination had before the move. From 1, 2, 3, 4,
      // moving 1 to 3 gives 2, 3, 1, 4, and moving 4 to 2 gives 1, 4, 2, 3.
      moved.splice(ids.indexOf(destination), 0, source);
      // The order is shared with other customers and with the other kind, so their ids stay in
      // their own sequence and this list goes to the end as a whole.
      display(bank).order = [...display(bank).order.filter((id) => !ids.includes(id)), ...moved];
    });
  }
});
