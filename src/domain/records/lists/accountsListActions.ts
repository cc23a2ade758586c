import { bankApi } from '../../../api/bankApi';
import type { Id } from '../../../api/rows';
import {
  CHANGE_ACC_NAME_HIDE_ERROR,
  CHANGE_ACC_PASSWORD_FAILURE,
  CHANGE_ACC_PASSWORD_HIDE_ERROR,
  CHANGE_ACC_PASSWORD_LOADING,
  CHANGE_ACC_PASSWORD_SUCCESS,
  GET_ACCOUNTS_LIST_FAILURE,
} from '../../../state/actionTypes';
import { attempt, refusal, serverErrorOf } from '../../../state/operations';
import { selectUUID } from '../../../state/selectors';
import type { AppThunk } from '../../../store';
import { accountActions } from '../accountSlice';
import { type ListedAccount, toListAccount, withoutBalance } from '../records';
import { accountListing } from './accountsListScreenSlice';
import { listActions } from './listActions';

export const {
  setList: setAccountsList,
  filterList: filterAccountList,
  getBalance,
} = listActions<ListedAccount>(accountListing, {
  askBalance: bankApi.getBalanceAccs,
  keepBalance: accountActions.updateAccountBalanceById,
});

/** Loads the accounts for the newer pages, and gives them in the older form for `setAccountsList`. */
export const getAccountList =
  (_unused?: unknown): AppThunk<Promise<ListedAccount[]>> =>
  async (dispatch, getState) => {
    const uuid = selectUUID(getState());
    try {
      const response = await bankApi.getAccountsList();
      if (!response.data.isSuccessful) throw refusal('getAccountsList', response);
      const accountList = response.data.accountList ?? [];
      const items = accountList.map((account) => toListAccount(account, uuid));
      dispatch(accountActions.setUserAccounts(accountList.map(withoutBalance)));
      return items;
    } catch (failure) {
      const serverError = serverErrorOf(failure) || 'default';
      dispatch({ type: GET_ACCOUNTS_LIST_FAILURE, payload: { serverError } });
      throw failure;
    }
  };

export const changeAccPassword = (userAccountId: Id, oldPin: string, newPin: string) =>
  attempt(
    { loading: CHANGE_ACC_PASSWORD_LOADING, failure: CHANGE_ACC_PASSWORD_FAILURE },
    async (dispatch) => {
      const response = await bankApi.changeAccPassword(userAccountId, oldPin, newPin);
      if (!response.data.isSuccessful) throw refusal('changeAccPassword', response);
      dispatch({ type: CHANGE_ACC_PASSWORD_SUCCESS });
      return true;
    },
  );

export const hideChangeAccPassError = () => ({ type: CHANGE_ACC_PASSWORD_HIDE_ERROR });
export const hideChangeAccNameError = () => ({ type: CHANGE_ACC_NAME_HIDE_ERROR });

/** Has the bank read the customer's data anew. A list loaded afterwards is as good as it gets, so no failure shows. */
export const syncUserInfo = () =>
  bankApi.syncUserInfo().then(
    () => {},
    () => {},
  );
