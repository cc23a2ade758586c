import { useState } from 'react';
import { EmptyComponent } from '../../../../commons/ktv/EmptyComponent';
import { ListFooterComponent } from '../../../../commons/ktv/ListFooterComponent';
import { getAccountList, setAccountsList } from '../../../../domain/records/lists/accountsListActions';
import { useTranslation } from '../../../../i18n';
import { useAppDispatch } from '../../../../state/hooks';
import { serverErrorOf } from '../../../../state/operations';
import type { AppThunk } from '../../../../store';
import { LoadFailure } from '../LoadFailure';

const reloadAccounts: AppThunk<Promise<void>> = async (dispatch) => {
  dispatch(setAccountsList(await dispatch(getAccountList())));
};

export function NoCurrentAccount() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [getAccountListLoading, setLoading] = useState(false);
  const [failure, setFailure] = useState('');

  async function reload() {
    setFailure('');
    setLoading(true);
    await dispatch(reloadAccounts).catch((error) =>
      setFailure(serverErrorOf(error) || t('main.connectionError')),
    );
    setLoading(false);
  }

  return (
    <>
      {failure ? (
        <LoadFailure text={failure} />
      ) : (
        <EmptyComponent text={t('ChequeScreen.noActiveCurrentAccount')} />
      )}
      <ListFooterComponent
        text={t('ChequeScreen.updateAccountList')}
        loading={getAccountListLoading}
        onPress={reload}
      />
    </>
  );
}
