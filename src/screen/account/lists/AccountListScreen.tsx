/*
 * Describes the accounts list for the shared `ListScreen` and starts the loads that go with it.
 * `accounts` says where the rows come from, how they are loaded and what can be done with them,
 * while the screen component adds the count for the current profile, the reason codes and, a
 * little later, the cards. The loads put their results in the store, from which the list reads its
 * rows.
 */
import { useEffect } from 'react';
import { conditionalCall } from '@/api/channel';
import { filterAccountList, getBalance, setAccountsList } from '@/domain/records/lists/accountsListActions';
import { getCardsList } from '@/domain/records/lists/cardsListActions';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import { type ListedAccount, toListAccount } from '@/domain/records/records';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserAccounts, selectUserFilteredAccounts, selectUUID } from '@/state/selectors';
import { getCartableCount, getReasonCodes } from '@/state/slices/quietLoads';
import { useBackgroundLogout } from '@/state/useBackgroundLogout';
import { reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';
import { accountServices, hiddenAccountServices } from '../serviceTiles';
import { type List, ListScreen } from './ListScreen';

const accounts: List<ListedAccount> = {
  kind: 'account',
  texts: {
    title: 'dashboard.pageTitles.account',
    update: 'AccountsListScreen.updateList',
    empty: 'AccountsListScreen.emptyWarning',
    emptyFilter: 'AccountsListScreen.emptyFilterWarning',
  },
  selectItems: selectUserAccounts,
  selectFiltered: selectUserFilteredAccounts,
  selectBalanceLoading: ({ accountsListScreen }) => accountsListScreen.getBalanceLoading,
  load: (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    // One snapshot serves both checks and the copy. Accounts are copied only while this list is
    // empty, so a reload doesn't replace its rows with copies before the answer is there.
    const state = getState();
    const owner = selectUUID(state);
    // What the accounts tab has loaded shows until the bank has answered.
    if (selectUserAccounts(state).length === 0 && state.account.accounts.length > 0)
      dispatch(setAccountsList(state.account.accounts.map((account) => toListAccount(account, owner))));
    // Awaited, so that the promise of `load` lasts until the bank's call has ended and passes on
    // its failure.
    await dispatch(getAccountSourceList());
  },
  alwaysLoads: true,
  filter: filterAccountList,
  getBalance,
  services: accountServices,
  hiddenServices: [...hiddenAccountServices, 'Account_CancleStandingOrder', 'InstantPayment'],
};

/** The cards are loaded after the accounts. */
const CARDS_DELAY = 1000;

export default function AccountListScreen({ navigation }: PageProps<'AccountsListScreen'>) {
  const dispatch = useAppDispatch();
  const owner = useAppSelector(selectUUID);
  useBackgroundLogout();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each profile has its own count
  useEffect(() => {
    conditionalCall(() => dispatch(getCartableCount()));
  }, [dispatch, owner]);

  // Runs once for each opening of the screen; a change of profile repeats only the count above.
  useEffect(() => {
    conditionalCall(() => dispatch(getReasonCodes()));
    // Nothing awaits this call from the timer, so a rejection has to be caught here.
    const loadCards = () => conditionalCall(() => dispatch(getCardsList()).catch(reportFault));
    const timer = setTimeout(loadCards, CARDS_DELAY);
    // Leaving within the first second cancels the load of the cards; one that has begun runs on.
    return () => clearTimeout(timer);
  }, [dispatch]);

  return <ListScreen list={accounts} navigation={navigation} />;
}
