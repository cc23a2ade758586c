/*
 * Keeps the customer's book of people and the accounts, cards, IBANs and ETC numbers saved under
 * them. destinationsOf gives the list itself, and the handlers change it and its persons in place.
 * The loop over kinds registers the same routes for each kind of number, which differ only in the
 * lists they use and in whether an owner is looked up. Numbers are stored without "IR", so that
 * one form can be compared.
 */
import type {
  DestinationPerson,
  Destinations,
  EditedDestination,
  SavedDestination,
} from '@/api/answers/destinations';
import type { Bank } from '../bank';
import { accountKinds, accounts } from '../books/accounts';
import { newId } from '../books/book';
import { cards } from '../books/cards';
import { destinationsOf, readPerson } from '../books/destinations';
import { namesOf } from '../books/people';
import { accountRecipient, cardRecipient, ibanRecipient, type Recipient } from '../books/recipients';
import { fields } from '../fields';
import { type CustomerQuestion, refuse, subject } from '../subject';

/**
 * A kind without loans keeps everything in its list, even when a request says isLoan. A kind
 * without an owner takes numbers unchecked.
 */
type Kind = {
  list: 'accountList' | 'cardList' | 'ibanList' | 'etcList';
  loans?: 'loanAccountList' | 'loanCardList';
  /** Finds the owner of a number; refuses one that nobody has. */
  owner?: (bank: Bank, number: string) => Recipient;
};

/** By the word that stands in the paths. */
const kinds: Record<string, Kind> = {
  Account: { list: 'accountList', loans: 'loanAccountList', owner: accountRecipient },
  Card: { list: 'cardList', loans: 'loanCardList', owner: cardRecipient },
  Iban: { list: 'ibanList', owner: ibanRecipient },
  ETC: { list: 'etcList' },
};

export const destinations = subject((on) => {
  on.get<Destinations>('Destination/GetDestinations', (question) => {
    const { sent } = question;
    const own = ownNumbers(question, sent.flag('loadMyAccounts'), sent.flag('loadMyCards'));
    const people = [...own, ...destinationsOf(question)];
    // The type is worked out anew for each answer and isn't stored in the book.
    return { destinations: people.map((person) => withAccountTypes(question.bank, person)) };
  });

  on.post('Destination/AddDestination', (question) => {
    destinationsOf(question).push(readPerson(question.bank, question.sent));
  });

  on.post('Destination/EditDestination', (question) => {
    // The person is changed in place and so keeps its position in the list. An unknown id is
    // refused before the new details are read.
    Object.assign(personWith(question, question.sent.number('id')), readPerson(question.bank, question.sent));
  });

  on.get('Destination/DeleteDestination', (question) => {
    const people = destinationsOf(question);
    // personWith refuses an unknown id. Otherwise indexOf could give −1, and splice would remove
    // the last person.
    people.splice(people.indexOf(personWith(question, question.sent.number('id'))), 1);
  });

  for (const [word, kind] of Object.entries(kinds)) {
    // With loans falling back to list, the code below can handle two names for every kind; for
    // IBANs both are the same list.
    const { list, loans = list, owner } = kind;
    const holds = (person: DestinationPerson, id: number) =>
      [...person[list], ...person[loans]].some((one) => one.id === id);
    // Looks through both lists, as the request's id doesn't say which one holds the entry.
    const takeOut = (person: DestinationPerson, id: number) => {
      for (const name of [list, loans]) person[name] = person[name].filter((one) => one.id !== id);
    };

    if (owner)
      on.post<SavedDestination>(`Destination/AddDestination${word}`, (question) => {
        const { name, family } = owner(question.bank, question.sent.text('number'));
        const people = destinationsOf(question);
        // People are matched by the owner's name and family alone, so a second number of the same
        // owner joins the person already there.
        const known = people.find((one) => one.name === name && one.family === family);
        const person = known ?? readPerson(question.bank, fields({ name, family }));
        const saved = add(question, kind, person);
        // A new person enters the book only after add has succeeded, so a refused number leaves no
        // person without destinations.
        if (!known) people.push(person);
        return saved;
      });

    // The people book adds here too: flag 1 adds to a person, flag 2 changes a destination.
    on.post<EditedDestination>(`Destination/EditDestination${word}`, (question) => {
      const { bank, sent } = question;
      const id = sent.number('id');
      // Under this flag the id is a person's; past this line it is a destination's.
      if (sent.text('flag') === '1')
        return { result: add(question, kind, personWith(question, id)).result.id };
      const person = destinationsOf(question).find((one) => holds(one, id)) ?? notFound();
      // Comes before takeOut, so a number that nobody has leaves the old entry as it was.
      owner?.(bank, sent.text('number'));
      takeOut(person, id);
      // The entry keeps its id but moves to the end, and changes lists when isLoan differs: an
      // account marked as a loan goes from accountList to loanAccountList.
      const entry = { id, number: digitsOf(sent.text('number')), name: sent.text('name') };
      person[sent.flag('isLoan') ? loans : list].push(entry);
      return { result: id };
    });

    // The path is misspelt, in the app as well.
    on.post(`Destiantion/Delete/${word}`, (question) => {
      const person = personWith(question, question.sent.number('destinationPersonId'));
      // The field is named after the kind, such as AccountId or IbanId.
      const id = question.sent.number(`${word}Id`);
      // takeOut passes over an unknown id in silence, so the refusal has to come from here.
      if (!holds(person, id)) notFound();
      takeOut(person, id);
    });
  }
});

const notFound = () => refuse('این مقصد در دفترچه شما نیست.', "This destination isn't in your book.");

const personWith = (question: CustomerQuestion, id: number) =>
  destinationsOf(question).find((person) => person.id === id) ?? notFound();

function withAccountTypes(bank: Bank, person: DestinationPerson): DestinationPerson {
  const typed = (entries: DestinationPerson['accountList']) =>
    entries.map((entry) => {
      // A number that isn't an account at this bank gets no type.
      const account = accounts(bank).find(({ number }) => number === entry.number);
      return { ...entry, accountTypeString: account && accountKinds[account.kind].typeString };
    });
  return {
    ...person,
    accountList: typed(person.accountList),
    loanAccountList: typed(person.loanAccountList),
  };
}

const digitsOf = (number: string) => number.replace(/^IR/i, '');

/**
 * Duplicates are looked for only in the one list that the entry would join, so another person may
 * have the same number.
 */
function add({ bank, sent }: CustomerQuestion, { list, loans, owner }: Kind, person: DestinationPerson) {
  const number = digitsOf(sent.text('number'));
  owner?.(bank, number);
  const entries = person[loans && sent.flag('isLoan') ? loans : list];
  if (entries.some((entry) => entry.number === number))
    refuse('این مقصد پیش‌تر ذخیره شده است.', 'This destination has been saved already.');
  const result = { id: newId(bank), number, name: sent.text('name') };
  entries.push(result);
  return { result };
}

/** The customer's own accounts and cards, loans among them, as one more person; -1 marks them. */
function ownNumbers({ bank, holder }: CustomerQuestion, withAccounts: boolean, withCards: boolean) {
  // With neither asked for there is no extra person at all, rather than one with empty lists.
  if (!withAccounts && !withCards) return [];
  // The flag stands inside the filter, so the kind that wasn't asked for gives an empty list.
  const own = accounts(bank).filter((account) => withAccounts && account.holder === holder);
  const ownCards = cards(bank).filter((card) => withCards && card.holder === holder);
  const entry = ({ number, name = '' }: { number: string; name?: string }) => ({ id: -1, number, name });
  const { name, family } = namesOf(bank, holder);
  return [
    {
      ...readPerson(bank, fields({ id: -1, name, family })),
      accountList: own.map(entry),
      cardList: ownCards.map(entry),
    },
  ];
}
