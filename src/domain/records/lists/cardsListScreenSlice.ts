/*
 * Sets up the older pages' list of cards. `listSlice` supplies the handling of lists, filters,
 * balances and names through the map in `cardListing`, and this slice adds handlers for the
 * loading and failure of the list itself.
 */
import {
  CARD_SOURCE_HIDE_MODAL,
  FILTER_CARDS_LIST,
  GET_CARD_BALANCE,
  GET_CARDS_BALANCE_FAILED,
  GET_CARDS_BALANCE_LOADING,
  GET_CARDS_LIST_FAILED,
  GET_CARDS_LIST_LOADING,
  SET_CARD_BALANCE,
  SET_CARDS_LIST,
} from '@/state/actionTypes';
import type { Balances } from '@/state/selectors';
import { cardSlice } from '../cardSlice';
import type { ListedCard } from '../records';
import { type Listing, listSlice } from './listSlice';

const initialState = {
  cardsList: [] as ListedCard[],
  cardListFiltered: [] as ListedCard[],
  cardTypeList: [] as string[],
  cardBalances: {} as Balances,
  getBalanceLoading: '',
  /** No page reads these two: each keeps the state of its own load. */
  getCardListLoading: false,
  serverError: false as string | false,
};

/**
 * `onSet` ends the loading mark and clears the last error whenever a list is set. That holds even
 * for a customer without a name, whose items `listSlice` refuses.
 */
export const cardListing: Listing = {
  list: 'cardsList',
  filtered: 'cardListFiltered',
  types: 'cardTypeList',
  balances: 'cardBalances',
  ownName: 'cardName',
  idField: 'cardId',
  onSet: { getCardListLoading: false, serverError: false },
  on: {
    set: SET_CARDS_LIST,
    filter: FILTER_CARDS_LIST,
    balanceLoading: GET_CARDS_BALANCE_LOADING,
    balance: GET_CARD_BALANCE,
    balanceFailed: GET_CARDS_BALANCE_FAILED,
    balanceChange: SET_CARD_BALANCE,
    rename: cardSlice.types.UPDATE_NAME,
  },
};

export const cardsListScreen = listSlice(initialState, cardListing, {
  [GET_CARDS_LIST_LOADING]: () => ({ getCardListLoading: true }),
  // A missing or empty message becomes 'default', so after a failure `serverError` is always
  // truthy and can't be mistaken for "no error".
  [GET_CARDS_LIST_FAILED]: (_, failure?: { serverError?: string }) => ({
    getCardListLoading: false,
    serverError: failure?.serverError || 'default',
  }),
  [CARD_SOURCE_HIDE_MODAL]: () => ({ serverError: false as const }),
});
