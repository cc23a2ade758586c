/*
 * Builds the lists of people, each with accounts, cards, IBANs, ETCs or mobile numbers, from which
 * the app picks a source or a destination. With isMine, accounts and cards go through own, which
 * gives one person with balances, filtered by the service that is asked for. Otherwise saved puts
 * the customer's items before those of the saved destinations. The flags in the request decide
 * which kinds appear, and people left without items are dropped.
 */
import type { MobilePeople } from '@/api/answers/cardlessCash';
import type { PickerItem, PickerPeople } from '@/api/answers/destinations';
import { accountKinds, accounts } from '../books/accounts';
import { cards, offerOf } from '../books/cards';
import { destinationsOf } from '../books/destinations';
import { listed } from '../books/display';
import { namesOf } from '../books/people';
import { balanceOf } from '../books/transactions';
import { isOffered, type Offer } from '../services';
import { type CustomerQuestion, subject } from '../subject';

type Item = PickerItem;

/** The lists from which sources and destinations are picked: the customer's own, or other people's. */
export const pickers = subject((on) => {
  on.get<PickerPeople>('AocPicker/GetAccounts', (question) => {
    const { bank, sent, lang } = question;
    // Adds the type only when the number belongs to an account of this bank; other items pass
    // unchanged.
    const typed = (item: Item): Item => {
      const account = accounts(bank).find(({ number }) => number === item.number);
      if (!account) return item;
      const { typeString, name } = accountKinds[account.kind];
      return { ...item, typeString, accountTypeName: name[lang] };
    };
    if (sent.flag('isMine'))
      return own(
        question,
        listed(bank, accounts(bank), question.holder)
          .filter((account) => isWanted(question, accountKinds[account.kind]))
          .map(({ id, number, name }) => typed({ id, number, name, ...balance(question, number) })),
      );
    const isLoan = sent.flag('isLoan');
    // Ordinary accounts are left out only when isLoan is the sole flag: no flag gives ordinary
    // ones, isLoan alone gives loans, and isLoan with isDeposit gives both. Deposit and current
    // accounts aren't told apart.
    const isOrdinary = sent.flag('isDeposit') || sent.flag('isCurrent') || !isLoan;
    const ownAccounts = accounts(bank).filter(
      ({ holder, kind }) => holder === question.holder && (kind === 'loan' ? isLoan : isOrdinary),
    );
    // Needs typed to run first, since that fills in the typeString of this bank's accounts. An
    // item without one is shown.
    const isShown = ({ typeString }: Item) => typeString !== 'BN' || !sent.flag('avoidLoadBonRefahi');
    return saved(
      question,
      (person) =>
        [...(isOrdinary ? person.accountList : []), ...(isLoan ? person.loanAccountList : [])]
          .map(typed)
          .filter(isShown),
      ownAccounts.map(({ id, number, name }) => typed({ id, number, name })),
    );
  });

  on.get<PickerPeople>('EtcPicker/GetETCs', (question) => saved(question, ({ etcList }) => etcList));

  on.get<PickerPeople>('AocPicker/GetCards', (question) => {
    const { bank, sent } = question;
    // A card has no balance of its own; the one shown is that of the account behind it.
    if (sent.flag('isMine'))
      return own(
        question,
        listed(bank, cards(bank), question.holder)
          .filter((card) => isWanted(question, offerOf(card)))
          .map(({ id, number, name, account }) => ({ id, number, name, ...balance(question, account) })),
      );
    // Unlike for accounts, the flag chooses one list or the other and never both.
    const isLoan = sent.flag('isLoan');
    return saved(
      question,
      ({ cardList, loanCardList }) => (isLoan ? loanCardList : cardList),
      cards(bank)
        .filter(({ holder, kind }) => holder === question.holder && (kind === 'loan') === isLoan)
        .map(({ id, number, name }) => ({ id, number, name })),
    );
  });

  // No own items are passed here, nor for ETCs, so the customer's own person is empty and drops
  // out.
  on.get<PickerPeople>('IbanPicker/GetIbans', (question) => saved(question, ({ ibanList }) => ibanList));

  // Doesn't go through saved, because these items hold just a value, and the customer isn't put
  // first.
  on.get<MobilePeople>('MobilePicker/GetMobileNumbers', (question) => ({
    people: destinationsOf(question)
      .filter(({ mobileNumber }) => mobileNumber)
      .map(({ id, name, family, mobileNumber }) => ({ id, name, family, items: [{ value: mobileNumber }] })),
  }));
});

/** Statements are asked for under a name that accounts and cards share. */
const isWanted = ({ sent }: CustomerQuestion, offer: Offer) => {
  const service = sent.text('serviceName');
  // Without a serviceName nothing is filtered out. Otherwise the plain name goes along with both
  // prefixed ones, so the same request works for accounts and cards.
  return !service || isOffered(offer, [service, `Account_${service}`, `Card_${service}`]);
};

/**
 * Spread into an item, the empty object leaves the balance out altogether instead of showing 0.
 * Number is needed because balances are bigints, which JSON can't carry.
 */
const balance = ({ bank, sent }: CustomerQuestion, account: string) =>
  sent.flag('avoidGetBalance') ? {} : { balance: Number(balanceOf(bank, account)) };

function own({ bank, holder }: CustomerQuestion, items: Item[]): PickerPeople {
  const { name, family } = namesOf(bank, holder);
  // An empty list gives no person at all, matching what saved does. Here the person has the
  // holder's id, not -1.
  return { people: items.length ? [{ id: holder, name, family, items }] : [] };
}

/** The saved destinations, after the customer's own, whose person has the id -1. */
function saved(
  question: CustomerQuestion,
  itemsOf: (person: ReturnType<typeof destinationsOf>[number]) => Item[],
  ownItems: Item[] = [],
): PickerPeople {
  const { name, family } = namesOf(question.bank, question.holder);
  const others = destinationsOf(question).map((person) => ({
    id: person.id,
    name: person.name,
    family: person.family,
    items: itemsOf(person),
  }));
  // The filter runs last, so it also removes the customer when ownItems is empty.
  return {
    people: [{ id: -1, name, family, items: ownItems }, ...others].filter(({ items }) => items.length),
  };
}
