/*
 * Keeps the customer's accounts in a shared kind of slice and gives its general actions account
 * names. Through `balanceChange` it also hears of amounts moved by `balanceMoved`.
 */
import { SET_ACCOUNT_BALANCE } from '@/state/actionTypes';
import { recordSlice } from './recordSlice';
import type { AccountDto } from './records';

export const accountSlice = recordSlice(
  { name: 'ACCOUNT', list: 'accounts', idField: 'accountId', balanceChange: SET_ACCOUNT_BALANCE },
  [] as AccountDto[],
);

const { setList, updateName, updateBalance, setLoading } = accountSlice.actions;

export const accountActions = {
  setUserAccounts: setList,
  updateAccountNameById: updateName,
  updateAccountBalanceById: updateBalance,
  setLoading,
};
