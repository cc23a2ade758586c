import { bankApi } from '@/api/bankApi';
import { answerOrThrow, askBank, failInItsWords, messageOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import { soon } from '@/state/soon';
import type { AppThunk } from '@/store';
import { accountActions } from '../accountSlice';
import { balances } from '../balances';
import { latestAnswer } from '../latestAnswer';
import { type ListedAccount, toListAccount, withKnownBalances } from '../records';
import { accountListing } from './accountsListScreenSlice';
import { listActions } from './listActions';

export const {
  setList: setAccountsList,
  filterList: filterAccountList,
  getBalance,
} = listActions<ListedAccount>(accountListing, balances.account);

/** Loads the accounts for the newer pages, and gives them in the older form for `setAccountsList`. */
export const getAccountList = (): AppThunk<Promise<ListedAccount[]>> => async (dispatch, getState) => {
  const uuid = selectUUID(getState());
  const { accountList } = await answerOrThrow(
    () => latestAnswer(`accounts ${uuid}`, () => bankApi.getAccountsList()).catch(failInItsWords),
    messageOf,
  );
  const accounts = withKnownBalances(accountList ?? [], getState().account.accounts);
  dispatch(accountActions.setUserAccounts(accounts));
  return accounts.map((account) => toListAccount(account, uuid));
};

/** Has the bank read the customer's data anew. A list loaded afterwards is as good as it gets, so no failure shows. */
export const syncUserInfo = () => soon(askBank(bankApi.syncUserInfo));
