/*
 * Keeps the choice of account for the home page and loads that account's books. The accounts come
 * from the store, the choice is an id held here, and the number of the account found by it is the
 * key of the summary.
 */
import { useEffect, useState } from 'react';
import type { ChequeSerie } from '@/api/answers/cheques';
import { asText } from '@/bank/digits';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { accountActions } from '@/domain/records/accountSlice';
import type { AccountDto } from '@/domain/records/records';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import { dashboardChequeActions } from '../../../digitalChequeSlice';
import { selectCurrentAccounts } from '../../../pieces/currentAccounts';
import { getChequeList } from '../../../reads';

export function useDigitalChequeBook() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const hasAccounts = useAppSelector(({ account }) => account.accounts.length > 0);
  const accountLoading = useAppSelector(({ account }) => account.loading);
  const listError = useAppSelector(({ account }) => account.listError);
  const [isWarningOpen, setWarningOpen] = useState(false);

  // By its id: a revealed balance makes the whole list anew.
  const [chosenId, choose] = useState<AccountDto['id']>();
  const accounts = useAppSelector(selectCurrentAccounts);
  // With no choice yet, or a chosen account that has left the list, findIndex gives -1, which
  // becomes 0 for the first account.
  const selectedAccountIndex = Math.max(
    0,
    accounts.findIndex(({ id }) => id === chosenId),
  );
  const account = accounts.at(selectedAccountIndex);
  const summary = useLoad(getChequeList, account?.number);

  // The leaf pages take the account from the store, so it is copied there whenever its object
  // changes, as when a balance arrives.
  useEffect(
    () => void dispatch(dashboardChequeActions.getCurrentAccountInfo(account ?? null)),
    [account, dispatch],
  );

  const loadAccounts = () => void dispatch(accountActions.setUserAccounts([], { sagas: true }));
  // Accounts already in the store are not read again on opening.
  useOnOpen(() => hasAccounts || loadAccounts());

  return {
    accounts,
    account,
    selectedAccountIndex,
    setSelectedAccountIndex: (index: number) => choose(accounts[index]?.id),
    accountLoading,
    accountsFailure: hasAccounts ? '' : listError,
    loadAccounts,
    summary,
    isWarningOpen,
    // The warning is set at once, but the page withholds it until loading ends.
    handleUpdate() {
      loadAccounts();
      setWarningOpen(true);
    },
    handleCloseWarning: () => setWarningOpen(false),
    handleOpenChequeBook: ({ serie, index }: ChequeSerie) =>
      navigation.navigate('chequeBookSheet', { title: asText(serie), index }),
    handleShowAllChequeBooksRequest: () => navigation.navigate('digitalChequeBookRequests'),
  };
}
