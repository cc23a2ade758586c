import {
  BLOCK_CARD_FAILURE,
  BLOCK_CARD_HIDE_ERROR,
  BLOCK_CARD_LOADING,
  BLOCK_CARD_SUCCESS,
  CARD_SOURCE_HIDE_MODAL,
  CHANGE_CARD_NAME_HIDE_ERROR,
  FILTER_CARDS_LIST,
  GET_CARD_BALANCE,
  GET_CARDS_BALANCE_FAILED,
  GET_CARDS_BALANCE_LOADING,
  GET_CARDS_LIST_FAILED,
  GET_CARDS_LIST_LOADING,
  RENEW_AND_REPLICA_FAILURE,
  RENEW_AND_REPLICA_HIDE_ERROR,
  RENEW_AND_REPLICA_LOADING,
  RENEW_AND_REPLICA_SUCCESS,
  SET_CARD_BALANCE,
  SET_CARDS_LIST,
} from '../../../state/actionTypes';
import { operationFlags } from '../../../state/operations';
import type { Balances } from '../../../state/selectors';
import { cardSlice } from '../cardSlice';
import type { ListedCard } from '../records';
import { type Listing, listSlice } from './listSlice';

const initialState = {
  cardsList: [] as ListedCard[],
  cardListFiltered: [] as ListedCard[],
  cardTypeList: [] as string[],
  cardBalances: {} as Balances,
  getBalanceLoading: '',
  /** Another feature loads the list; `serverError` tells why that failed, or false. */
  getCardListLoading: false,
  serverError: false as string | false,
  changeNameCardShowError: false,
  changeCardNameServerError: undefined as string | undefined,
  blockCardLoading: false,
  blockCardShowError: false,
  blockCardServerError: undefined as string | undefined,
  renewAndReplicaLoading: false,
  renewAndReplicaShowError: false,
  renewAndReplicaServerError: undefined as string | undefined,
};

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
  [GET_CARDS_LIST_FAILED]: (_, failure?: { serverError?: string }) => ({
    getCardListLoading: false,
    serverError: failure?.serverError || 'default',
  }),
  [CARD_SOURCE_HIDE_MODAL]: () => ({ serverError: false as const }),
  ...operationFlags('blockCard', {
    loading: BLOCK_CARD_LOADING,
    success: BLOCK_CARD_SUCCESS,
    failure: BLOCK_CARD_FAILURE,
    hideError: BLOCK_CARD_HIDE_ERROR,
  }),
  ...operationFlags('renewAndReplica', {
    loading: RENEW_AND_REPLICA_LOADING,
    success: RENEW_AND_REPLICA_SUCCESS,
    failure: RENEW_AND_REPLICA_FAILURE,
    hideError: RENEW_AND_REPLICA_HIDE_ERROR,
  }),
  [CHANGE_CARD_NAME_HIDE_ERROR]: () => ({ changeNameCardShowError: false }),
});
