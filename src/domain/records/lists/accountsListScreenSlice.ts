/*
 * Sets up the older pages' list of accounts. `accountListing` tells the shared list code which
 * field and which action type play each part here, and `listSlice` builds the whole reducer from
 * that map, since no handlers of its own are given.
 */
import {
  FILTER_ACCOUNTS_LIST,
  GET__ACC_BALANCE_FAILED,
  GET__ACC_BALANCE_LOADING,
  GET_ACC_BALANCE,
  SET_ACCOUNT_BALANCE,
  SET_ACCOUNTS_LIST,
} from '@/state/actionTypes';
import type { Balances } from '@/state/selectors';
import { accountSlice } from '../accountSlice';
import type { ListedAccount } from '../records';
import { type Listing, listSlice } from './listSlice';

const initialState = {
  accountsList: [] as ListedAccount[],
  accountListFiltered: [] as ListedAccount[],
  accountTypeList: [] as string[],
  accountBalances: {} as Balances,
  getBalanceLoading: '',
};

/**
 * Every text above `on` except `ownName` and `idField` must match a key of `initialState`. The
 * rename type is the newer slice's own, so one dispatched rename reaches this list as well.
 */
export const accountListing: Listing = {
  list: 'accountsList',
  filtered: 'accountListFiltered',
  types: 'accountTypeList',
  balances: 'accountBalances',
  ownName: 'accountName',
  idField: 'accountId',
  on: {
    set: SET_ACCOUNTS_LIST,
    filter: FILTER_ACCOUNTS_LIST,
    balanceLoading: GET__ACC_BALANCE_LOADING,
    balance: GET_ACC_BALANCE,
    balanceFailed: GET__ACC_BALANCE_FAILED,
    balanceChange: SET_ACCOUNT_BALANCE,
    rename: accountSlice.types.UPDATE_NAME,
  },
};

export const accountsListScreen = listSlice(initialState, accountListing, {});
