/*
 * Holds what sets the kinds of destination apart: the lists they are filed in, their word in the
 * names of the bank's calls, their lengths and their error texts. The functions read that table to
 * show a person's entries, to take an entry out or put one in on a copy of the person, and to
 * judge a typed number. They change nothing in place, so reducers can take their results.
 */
import type { Destination, DestinationPerson } from '@/api/answers/destinations';
import { isCard, isLoanCard } from '@/bank/bankDirectory';
import type { destinationGroups } from '@/bank/contacts';
import { getNumber } from '@/bank/digits';
import { type Kind, withLoans } from '@/domain/people/book/kinds';
import type { TextKey } from '@/i18n';

type List = (typeof destinationGroups)[number];

type Rules = {
  list: List;
  /**
   * Left out for kinds that file everything in one list; withEntry and withoutEntry then use the
   * plain list instead.
   */
  loans?: List;
  /** The word for it in the bank's requests. */
  word: 'Account' | 'Card' | 'Iban' | 'ETC';
  minDigits: number;
  maxDigits: number;
  invalid: TextKey;
  repeated: TextKey;
};

export const bookKinds: Record<Kind, Rules> = {
  account: {
    list: 'accountList',
    loans: 'loanAccountList',
    word: 'Account',
    minDigits: 10,
    maxDigits: 19,
    invalid: 'PeopleInfo.accountNumberInvalid',
    repeated: 'PeopleInfo.repeatitiveAcountNumber',
  },
  card: {
    list: 'cardList',
    loans: 'loanCardList',
    word: 'Card',
    minDigits: 16,
    maxDigits: 19,
    invalid: 'PeopleInfo.cardNumberInvalid',
    repeated: 'PeopleInfo.repeatitiveCardNumber',
  },
  iban: {
    list: 'ibanList',
    word: 'Iban',
    minDigits: 24,
    maxDigits: 24,
    invalid: 'PeopleInfo.ibanInvalid',
    repeated: 'PeopleInfo.repeatitiveIbanNumber',
  },
  etc: {
    list: 'etcList',
    word: 'ETC',
    minDigits: 12,
    maxDigits: 16,
    invalid: 'PeopleInfo.etcInvalid',
    repeated: 'PeopleInfo.repeatitiveEtcNumber',
  },
};

const loanAccount: Rules = {
  ...bookKinds.account,
  maxDigits: 20,
  invalid: 'PeopleInfo.loanAccountNumberInvalid',
};

/**
 * Only accounts have rules of their own for loans: up to 20 digits instead of 19, and another
 * error text. A loan card keeps the card rules.
 */
export const rulesOf = (kind: Kind, isLoan: boolean) =>
  kind === 'account' && isLoan ? loanAccount : bookKinds[kind];

/** A loan card shows as one in whichever list it stands. */
export function entriesOf(person: DestinationPerson | undefined, kind: Kind) {
  const { list, loans } = bookKinds[kind];
  return withLoans(person?.[list], loans && person?.[loans]).map((entry) =>
    kind === 'card' && isLoanCard(entry.number) ? { ...entry, isLoan: true } : entry,
  );
}

/**
 * Takes the id out of both lists, because a change may turn a plain account into a loan account.
 * Without that, the entry would stay in its old list when withEntry files it in the other.
 */
export function withoutEntry<Person extends DestinationPerson>(
  person: Person,
  kind: Kind,
  id: number,
): Person {
  const { list, loans = list } = bookKinds[kind];
  const others = (name: List) => (person[name] ?? []).filter((entry) => entry.id !== id);
  return { ...person, [list]: others(list), [loans]: others(loans) };
}

/**
 * Appends without looking for the same id, so an entry that is being changed must go through
 * withoutEntry first.
 */
export function withEntry<Person extends DestinationPerson>(
  person: Person,
  kind: Kind,
  entry: Destination,
  isLoan: boolean,
): Person {
  const { list, loans = list } = bookKinds[kind];
  const name = isLoan ? loans : list;
  return { ...person, [name]: [...(person[name] ?? []), entry] };
}

/** As text: an IBAN has more digits than a number holds exactly. */
const wholeNumber = (number: string) => getNumber(number).replace(/^0+/, '');

type Question = {
  kind: Kind;
  number: string;
  isLoan: boolean;
  /** The number before a change. */
  former?: string;
  /** Those that a new destination must not repeat. */
  saved?: Destination[];
};

/**
 * Gives the text key of the first fault, or undefined when the number may be sent. Only the lower
 * limit is measured here; the upper one goes to the form as maxDigits.
 */
export function findNumberFault({ kind, number, isLoan, former, saved = [] }: Question) {
  const { minDigits, invalid, repeated } = rulesOf(kind, isLoan);
  // What the bank has stored may get a new label as it is. Only a tag's serial is always measured.
  if (kind !== 'etc' && number === getNumber(former)) return undefined;
  if (number.length < minDigits || (kind === 'card' && !isCard(number))) return invalid;
  // Leading zeros don't count: a saved 001300662108 and a typed 1300662108 both become 1300662108,
  // so the number is repeated.
  return saved.some((entry) => wholeNumber(entry.number) === wholeNumber(number)) ? repeated : undefined;
}
