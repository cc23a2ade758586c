/*
 * Lists a customer's cards, tells a card's balance and renames a card. The list puts each card
 * together with its kind's names, its owner and the services it offers, in the asker's language.
 * The other two requests find the card through ownCard, so they work on the asker's own cards.
 */
import type { Balance } from '@/api/answers/accounts';
import type { Cards } from '@/api/answers/cards';
import { cardKinds, cards, offerOf, ownCard } from '../books/cards';
import { listed } from '../books/display';
import { namesOf } from '../books/people';
import { repeats } from '../books/repeats';
import { balanceOf } from '../books/transactions';
import { servicesOf } from '../services';
import { refuse, subject } from '../subject';

export const card = subject((on) => {
  on.get<Cards>('CardList/GetCards', ({ bank, lang, holder }) => ({
    cardList: listed(bank, cards(bank), holder).map((one) => {
      const { id, number, name, account } = one;
      const { typeString, name: type } = cardKinds[one.kind];
      // A card whose account equals its own number gets no defaultAccountNumber at all, rather
      // than a repeated value.
      return {
        id,
        number,
        name,
        type: type[lang],
        owner: namesOf(bank, holder).fullName,
        passwordType: 3,
        ...(account !== number && { defaultAccountNumber: account }),
        category: { key: typeString, name: type[lang], typeString },
        services: servicesOf(offerOf(one), lang),
      };
    }),
  }));

  on.get<Balance>('CardList/GetCardBalance', (question) => {
    // The id of a repeat entry stands for its card.
    const asked = question.sent.number('userCardId');
    // If repeat entry 70 has panId 12, asking for 70 looks up card 12; an id that matches no entry
    // is used as it is.
    const cardId = repeats(question.bank).find(({ id }) => id === asked)?.panId ?? asked;
    const { kind, account } = ownCard(question, ({ id }) => id === cardId);
    if (kind === 'loan') refuse('کارت تسهیلات موجودی ندارد.', 'A loan card has no balance.');
    // Balances are bigints, which JSON can't carry, so the answer holds a plain number.
    return { balance: Number(balanceOf(question.bank, account)) };
  });

  on.post('CardInfo/EditCardName', (question) => {
    const one = ownCard(question, ({ id }) => id === question.sent.number('userCardId'));
    one.name = question.sent.text('name');
  });
});
