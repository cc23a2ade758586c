import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/i18n';
import type { usePaging } from '../helpers/usePaging';
import { colors } from '../ui/theme';
import { ListFooterComponent } from './ListFooterComponent';

type Props = Pick<ReturnType<typeof usePaging>, 'loading' | 'hasFailed' | 'loadMore'> &
  Pick<ComponentProps<typeof ListFooterComponent>, 'style'>;

/** Shows that a list which comes in pages isn't complete yet, and asks for a failed page again. */
export function PagingFooter({ loading, hasFailed, loadMore, style }: Props) {
  const { t } = useTranslation();
  if (loading) return <ActivityIndicator size="large" color={colors.orangeTheme} style={{ margin: 16 }} />;
  return hasFailed ? (
    <ListFooterComponent text={t('TransferScreen.updateList')} onPress={loadMore} style={style} />
  ) : null;
}
