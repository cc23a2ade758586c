import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

export function NoCurrentAccount() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isLoading, failure, load, dialog } = usePageLoad(() => dispatch(getAccountSourceList()), true);
  /** Why there has been no list since the login. */
  const listError = useAppSelector(({ account }) => account.listError);

  return (
    <>
      {failure || listError ? (
        <LoadFailure text={failure || listError} style={{ margin: 10, marginBottom: 0 }} />
      ) : (
        <EmptyComponent text={t('ChequeScreen.noActiveCurrentAccount')} />
      )}
      <ListFooterComponent text={t('ChequeScreen.updateAccountList')} loading={isLoading} onPress={load} />
      {dialog}
    </>
  );
}
