/*
 * Gathers a cheque book order from local choices, the branch in the store and the PIN, and passes
 * it to the confirmation page through the store.
 */
import { useEffect, useState } from 'react';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import type { AccountDto } from '@/domain/records/records';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import { useCurrentAccount } from '../books/useCurrentAccount';
import { clearSelectedBranch, selectBranch, setRequestChequeData } from '../chequeSlice';
import type { ChequeBookType } from './TypeSheet';

const forgetRequest: AppThunk<void> = (dispatch) => {
  dispatch(clearSelectedBranch());
  dispatch(setRequestChequeData(null));
};

export function useRequestChequebook(givenAccount: AccountDto | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const ofBooksPage = useAppSelector(({ cheque }) => cheque.selectedAccount);
  const branch = useAppSelector(({ requestChequeBook }) => requestChequeBook.branch);
  const [selectedAccount, chooseAccount] = useState(givenAccount);
  const [chequeBookType, chooseType] = useState<ChequeBookType>();
  // The account chosen here or given by the route wins over the one selected on the books page.
  const { accounts, account } = useCurrentAccount(selectedAccount ?? ofBooksPage);
  const pin = useAccountPin({ account, service: 'ChequeBookRequest', amount: '0' });

  // Leaving the form drops the branch and the order, so the next visit starts without them.
  useEffect(() => () => dispatch(forgetRequest), [dispatch]);

  // Clearing the account leads back to the one from the books page, not to `givenAccount`, which
  // `useState` reads only at first.
  function clearForm() {
    dispatch(forgetRequest);
    pin.clear();
    chooseType(undefined);
    chooseAccount(undefined);
  }

  // Falsy until account, branch code and type are all there; `submit` turns that into null.
  const request = account &&
    branch?.branchCode &&
    chequeBookType && {
      currentAccount: account,
      selectedBranch: branch,
      chequeBookType,
      accountPassword: pin.accountInfo.accountPin,
    };

  return {
    accounts,
    account,
    chooseAccount,
    chequeBookType,
    chooseType,
    branch,
    openBranches: () =>
      navigation.navigate('branchesList', { onSelect: (found) => dispatch(selectBranch(found)) }),
    pin,
    isReady: Boolean(request) && pin.isComplete,
    submit() {
      // Stored before navigating, because the confirmation page reads the order on its first
      // render.
      dispatch(setRequestChequeData(request || null));
      navigation.navigate('chequeBookConfirm', { clearForm });
    },
  };
}
