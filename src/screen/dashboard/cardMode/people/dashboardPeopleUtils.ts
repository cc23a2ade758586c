/*
 * Pure helpers for the number lists of one person in the counter's book. A typed number is checked
 * first, and an entry is then removed from or appended to the list chosen by its kind and, for
 * cards, its loan flag. Both edits return a new person and leave the given one as it was.
 */
import { isCard } from '@/bank/bankDirectory';
import type { Entry } from '@/domain/people/book/kinds';
import { settings } from '@/platform/settings';
import type { CounterPerson } from './dashboardPeopleSlice';

export const counterKinds = ['card', 'etc'] as const;
export type CounterKind = (typeof counterKinds)[number];

export const TAG_DIGITS = 13;

const listOf = (kind: CounterKind, isLoan?: boolean) =>
  kind === 'etc' ? 'etcList' : isLoan ? 'loanCardList' : 'cardList';

/** Sixteen digits are more than a number holds exactly. */
export function isInLoanRange(card: string) {
  // The lower bound is outside the range and the upper one inside: with 100 and 200, 100 fails
  // while 101 and 200 pass.
  const { above, upTo } = settings.counterLoanCardRange;
  return BigInt(card) > BigInt(above) && BigInt(card) <= BigInt(upTo);
}

/**
 * Returns the key of an error text, or undefined for a good number. A tag of 12 digits is refused,
 * one of 13 passes.
 */
export function findNumberFault(kind: CounterKind, number: string, isLoan?: boolean) {
  if (kind === 'etc') return number.length < TAG_DIGITS ? 'PeopleInfo.etcInvalid' : undefined;
  if (isLoan && number.length < 16) return 'PeopleInfo.loanCardNumberInvalid';
  return isCard(number) ? undefined : 'PeopleInfo.cardNumberInvalid';
}

/** The person without any entry of that list that has this number and this name. */
export function removeItemFormPeopleDes(
  person: CounterPerson,
  kind: CounterKind,
  gone: Entry,
): CounterPerson {
  const list = listOf(kind, gone.isLoan);
  const others = person[list].filter(({ number, name }) => number !== gone.number || name !== gone.name);
  return { ...person, [list]: others };
}

/**
 * The loan flag only picks the list and is not stored in the item.
 */
export function appendItem(
  person: CounterPerson,
  kind: CounterKind,
  { isLoan, ...item }: Entry,
): CounterPerson {
  const list = listOf(kind, isLoan);
  return { ...person, [list]: [...person[list], item] };
}
