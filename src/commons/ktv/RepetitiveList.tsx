import { type ReactElement, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { useTranslation } from '../../i18n';
import { cardShadowStyle, colors } from '../ui/theme';
import { EmptyComponent } from './EmptyComponent';
import { ListFooterComponent } from './ListFooterComponent';
import { ModalMessage } from './ModalMessage';

type Props<Item> = {
  data: Item[];
  renderItem: (item: Item, askToDelete: () => void) => ReactElement;
  isLoading: boolean;
  /** Whether the bank has sent the list. Until then an empty one says nothing. */
  isLoaded: boolean;
  /** It must not fail. */
  onRefresh: () => Promise<unknown>;
  /** Without it there is no refresh bar. */
  refreshText?: string;
  emptyText: string;
  deleteQuestion: string;
  isDeleting: boolean;
  onDelete: (id: number, closeQuestion: () => void) => void;
};

/** Operations that the customer has kept for another time. */
export function RepetitiveList<Item extends { id: number }>({
  data,
  renderItem,
  isLoading,
  isLoaded,
  onRefresh,
  refreshText,
  emptyText,
  deleteQuestion,
  isDeleting,
  onDelete,
}: Props<Item>) {
  const { t } = useTranslation();
  const [deletingId, setDeletingId] = useState<number>();
  const [isPulled, setPulled] = useState(false);
  const closeQuestion = () => setDeletingId(undefined);

  async function pull() {
    setPulled(true);
    await onRefresh();
    setPulled(false);
  }

  return (
    <>
      <FlatList
        data={data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderItem(item, () => setDeletingId(item.id))}
        refreshing={isPulled}
        onRefresh={pull}
        ListEmptyComponent={
          isLoading ? (
            <ActivityIndicator
              accessibilityLabel={t('common.loadingData')}
              size="large"
              color={colors.orangeTheme}
              style={styles.spinner}
            />
          ) : (
            <EmptyComponent text={isLoaded ? emptyText : t('common.serverError')} />
          )
        }
        ListFooterComponent={
          refreshText ? (
            <ListFooterComponent
              text={refreshText}
              loading={isLoading}
              onPress={onRefresh}
              style={cardShadowStyle}
            />
          ) : null
        }
        contentContainerStyle={styles.list}
      />
      <ModalMessage
        isModalVisible={deletingId !== undefined}
        type="confirm"
        message={deleteQuestion}
        confirmLoading={isDeleting}
        onPressYes={() => deletingId !== undefined && onDelete(deletingId, closeQuestion)}
        onPressNo={closeQuestion}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 12 },
  spinner: { marginVertical: 40 },
});
