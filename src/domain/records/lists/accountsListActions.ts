import { bankApi } from '@/api/bankApi';
import { answerOrThrow, askBank, failInItsWords, messageOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import { accountActions } from '../accountSlice';
import { type ListedAccount, toListAccount, withoutBalance } from '../records';
import { accountListing } from './accountsListScreenSlice';
import { listActions, loadList } from './listActions';

export const {
  setList: setAccountsList,
  filterList: filterAccountList,
  getBalance,
} = listActions<ListedAccount>(accountListing, {
  askBalance: bankApi.getBalanceAccs,
  keepBalance: accountActions.updateAccountBalanceById,
});

/** Loads the accounts for the newer pages, and gives them in the older form for `setAccountsList`. */
export const getAccountList = () =>
  loadList(accountActions, async (dispatch, getState): Promise<ListedAccount[]> => {
    const uuid = selectUUID(getState());
    const { accountList } = await answerOrThrow(
      () => bankApi.getAccountsList().catch(failInItsWords),
      messageOf,
    );
    const accounts = accountList ?? [];
    dispatch(accountActions.setUserAccounts(accounts.map(withoutBalance)));
    return accounts.map((account) => toListAccount(account, uuid));
  });

/** Has the bank read the customer's data anew. A list loaded afterwards is as good as it gets, so no failure shows. */
export const syncUserInfo = () => askBank(bankApi.syncUserInfo);
