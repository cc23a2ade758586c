import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n';
import type { usePaging } from '../helpers/usePaging';
import { Spinner } from '../ui/Spinner';
import { ListFooterComponent } from './ListFooterComponent';

type Props = Pick<ReturnType<typeof usePaging>, 'loading' | 'hasFailed' | 'loadMore'> &
  Pick<ComponentProps<typeof ListFooterComponent>, 'style'>;

/** Shows that a list which comes in pages isn't complete yet, and asks for a failed page again. */
export function PagingFooter({ loading, hasFailed, loadMore, style }: Props) {
  const { t } = useTranslation();
  if (loading) return <Spinner style={{ margin: 16 }} />;
  return hasFailed ? (
    <ListFooterComponent text={t('TransferScreen.updateList')} onPress={loadMore} style={style} />
  ) : null;
}
