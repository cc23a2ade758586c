/*
 * Holds the state of the reprint page: the rows loaded so far, the transaction types for the
 * filter, and the text of a failed receipt request. A first page replaces the list, while a later
 * one is appended without the rows whose id is already held.
 */
import type { Receipts, TransactionTypes } from '@/api/answers/reports';
import {
  GET_RECEIPTS_DETAILES_FAILURE,
  GET_RECEIPTS_LOADMORE_SUCCESS,
  GET_RECEIPTS_SUCCESS,
  GET_TRANSACTION_TYPES_SUCCESS,
  REPRINT_HIDE_MODAL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

export type ListedReceipt = Receipts['receipts'][number];

export const CLEAR_RECEIPTS = 'REPRINT/CLEAR_RECEIPTS';

const initialState = {
  list: [] as ListedReceipt[],
  getListError: false as string | false,
  transactionTypes: [] as TransactionTypes['transactionTypes'],
};

export const reprint = sliceReducer(
  initialState,
  {
    // Drops the transaction types and the failure text along with the rows.
    [CLEAR_RECEIPTS]: () => initialState,
    [GET_RECEIPTS_SUCCESS]: 'list',
    // A payment made between two pages pushes a row from the first into the second.
    [GET_RECEIPTS_LOADMORE_SUCCESS]: ({ list }, page: ListedReceipt[]) => ({
      list: [...list, ...page.filter(({ id }) => !list.some((held) => held.id === id))],
    }),
    [GET_RECEIPTS_DETAILES_FAILURE]: 'getListError',
    [GET_TRANSACTION_TYPES_SUCCESS]: 'transactionTypes',
    // False means that there is no failure to show.
    [REPRINT_HIDE_MODAL]: () => ({ getListError: false as const }),
  },
  { lasts: 'profile' },
);
