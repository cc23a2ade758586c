import { getCardBankName } from '@/bank/bankDirectory';
import { convertNumberToEnglish, holds } from '@/bank/digits';
import { fullName } from '@/domain/people/book/persons';
import type { CounterPerson, CounterPersonItem } from '../people/dashboardPeopleSlice';

/** What a picker hands to its form. */
export type ChosenCard = Required<CounterPersonItem>;

export type SavedDestination = ChosenCard & { owner: CounterPerson };

export const listNameOf = (isLoan: boolean) => (isLoan ? 'loanCardList' : 'cardList');

export const cardNameOf = (number: string, name: string) => `${getCardBankName(number)} - ${name}`;

/** The book's cards of one kind, person by person. A loan card goes by its borrower's name. */
export const savedCardsOf = (peopleList: CounterPerson[], isLoan: boolean): SavedDestination[] =>
  peopleList.flatMap((owner) =>
    owner[listNameOf(isLoan)].map(({ number, name }) => ({
      number,
      name,
      owner,
      cardName: cardNameOf(number, isLoan ? fullName(owner) : name),
    })),
  );

/** A part of the number or of the bank's name finds any card; a borrower is found by a whole detail only. */
export function searchCards(cards: SavedDestination[], typed: string, isLoan: boolean) {
  const term = convertNumberToEnglish(typed);
  const isOwner = (owner: CounterPerson) =>
    isLoan
      ? [owner.name, owner.family, owner.mobileNumber, owner.email].includes(term)
      : fullName(owner).includes(term);
  return cards.filter(
    ({ number, owner }) => holds(number, term) || getCardBankName(number).includes(term) || isOwner(owner),
  );
}
