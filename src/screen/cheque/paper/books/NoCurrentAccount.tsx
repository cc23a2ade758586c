import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Spinner } from '@/commons/ui/Spinner';
import { accountActions } from '@/domain/records/accountSlice';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppThunk } from '@/store';

/** The list is there then, even if an earlier request for it never ends. */
const loadAccounts: AppThunk<Promise<void>> = async (dispatch) => {
  await dispatch(getAccountSourceList());
  dispatch(accountActions.setLoading(false));
};

export function NoCurrentAccount() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isLoading, failure, load, dialog } = usePageLoad(() => dispatch(loadAccounts), true);
  /** `listError` tells why there has been no list since the login. */
  const { listError, loading: isAwaited } = useAppSelector(({ account }) => account);

  return (
    <>
      {failure || listError ? (
        <LoadFailure text={failure || listError} style={{ margin: 10, marginBottom: 0 }} />
      ) : isAwaited ? (
        // As high as the text, so that the button beneath stays in its place.
        <Spinner style={{ height: 50, marginTop: 40, marginBottom: 16 }} />
      ) : (
        <EmptyComponent text={t('ChequeScreen.noActiveCurrentAccount')} />
      )}
      <ListFooterComponent text={t('ChequeScreen.updateAccountList')} loading={isLoading} onPress={load} />
      {dialog}
    </>
  );
}
