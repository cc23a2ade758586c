import { useState } from 'react';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { LoadFailure } from '../LoadFailure';

export function NoCurrentAccount() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [getAccountListLoading, setLoading] = useState(false);
  const [failure, setFailure] = useState('');

  async function reload() {
    setFailure('');
    setLoading(true);
    await dispatch(getAccountSourceList()).catch(setFailure);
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
