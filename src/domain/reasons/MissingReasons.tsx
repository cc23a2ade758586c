/*
 * Shows a spinner while the store says that the reasons are loading, and otherwise a server error
 * whose button asks for them again. It doesn't look at the list itself, so it belongs only where
 * there are no reasons to show.
 */
import { View } from 'react-native';
import { EmptyState } from '@/commons/components/EmptyState';
import { Spinner } from '@/commons/ui/Spinner';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/**
 * The `null` is no list: with `sagas: true` this is a request, and the reasons come later by a
 * plain `setReasonCodeList`.
 */
export const loadReasons = () => transferMoneyActions.setReasonCodeList(null, { sagas: true });

/** In place of the bank's reasons, while they are on their way or when they haven't come. */
export function MissingReasons() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ transferMoney }) => transferMoney.loading.reasons);
  return (
    <View style={{ padding: 24 }}>
      {isLoading ? (
        <Spinner size="small" />
      ) : (
        <EmptyState
          description={t('common.serverError')}
          haveButton
          buttonText={t('common.tryAgain')}
          pressAction={() => dispatch(loadReasons())}
        />
      )}
    </View>
  );
}
