import { useCallback, useEffect } from 'react';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { accountActions } from '@/domain/records/accountSlice';
import type { AccountDto } from '@/domain/records/records';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dalviraActionCreators } from '../dalvira2Slice';

export function useSelectAccount(tokenSerial = '') {
  const dispatch = useAppDispatch();
  const { accounts, loading, listError } = useAppSelector((state) => state.account);
  const actionLoading = useAppSelector((state) => state.dalvira2.loading);

  const reload = useCallback(
    () => void dispatch(accountActions.setUserAccounts([], { sagas: true })),
    [dispatch],
  );
  useEffect(reload, [reload]);

  function setKind({ number }: AccountDto, NewUserAccountPasswordType: 'SFT' | 'TMP') {
    if (!tokenSerial || actionLoading) return;
    const tie = { accountNumber: number, tokenSerial, NewUserAccountPasswordType };
    dispatch(dalviraActionCreators.setUserAccountToken({ ...tie, callback: reload }));
  }

  return {
    accounts: accounts.filter((one) => !tokenSerial || !one.tokenSerial || one.tokenSerial === tokenSerial),
    accountsLoading: loading,
    listError,
    reload,
    isTied: (account: AccountDto) =>
      tokenSerial !== '' && account.tokenSerial === tokenSerial && account.tokenTypeId === TOKEN_TYPE.SFT,
    handleAccountPress: (account: AccountDto) => account.tokenSerial || setKind(account, 'SFT'),
    handleTrashPress: (account: AccountDto) => setKind(account, 'TMP'),
  };
}
