import { type ReactElement, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Spinner } from '../ui/Spinner';
import { cardShadowStyle } from '../ui/theme';
import { EmptyComponent, LoadFailure } from './EmptyComponent';
import { ListFooterComponent } from './ListFooterComponent';

export type Refreshing = {
  isLoading: boolean;
  /** Why the last load has failed: an empty list then says nothing. */
  failure?: string;
  /** It must not fail. */
  onRefresh: () => Promise<unknown>;
  /** Without it there is no refresh bar. */
  refreshText?: string;
  emptyText: string;
};

type Props<Item> = Refreshing & {
  data: Item[];
  keyOf: (item: Item, place: number) => string;
  renderItem: (item: Item) => ReactElement;
  /** For a list that the bank sends in pages. */
  onEndReached?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A list of the bank's. A pull, or the bar at its end, asks for it again. */
export function RefreshableList<Item>({
  data,
  keyOf,
  renderItem,
  isLoading,
  failure,
  onRefresh,
  refreshText,
  emptyText,
  onEndReached,
  contentStyle,
}: Props<Item>) {
  const [isPulled, setPulled] = useState(false);

  async function pull() {
    setPulled(true);
    await onRefresh();
    setPulled(false);
  }

  return (
    <FlatList
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderItem(item)}
      refreshing={isPulled}
      onRefresh={pull}
      onEndReached={onEndReached}
      onEndReachedThreshold={2}
      ListHeaderComponent={failure ? <LoadFailure text={failure} /> : null}
      ListEmptyComponent={
        isLoading ? <Spinner style={styles.spinner} /> : failure ? null : <EmptyComponent text={emptyText} />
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
      contentContainerStyle={[styles.list, contentStyle]}
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 12 },
  spinner: { marginVertical: 40 },
});
