/*
 * Starts the state of the cards list with two empty lists and no balances, without handlers of its
 * own.
 */
import type { Balances, Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

type ListedCard = Owned & { number: string };

const initialState = {
  cardsList: [] as ListedCard[],
  cardListFiltered: [] as ListedCard[],
  cardBalances: {} as Balances,
};

export const cardsListScreen = sliceReducer(initialState, {});
