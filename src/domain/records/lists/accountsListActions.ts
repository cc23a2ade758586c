import { bankApi } from '../../../api/bankApi';
import { GET_ACCOUNTS_LIST_FAILURE } from '../../../state/actionTypes';
import { refusal, serverErrorOf } from '../../../state/operations';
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
export const getAccountList = (): AppThunk<Promise<ListedAccount[]>> => async (dispatch, getState) => {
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

/** Has the bank read the customer's data anew. A list loaded afterwards is as good as it gets, so no failure shows. */
export const syncUserInfo = () =>
  bankApi.syncUserInfo().then(
    () => {},
    () => {},
  );
