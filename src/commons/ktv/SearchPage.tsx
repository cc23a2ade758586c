import { type ReactElement, type ReactNode, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Spinner } from '../ui/Spinner';
import { SEARCH_DELAY, useIsSettled } from '../ui/useIsSettled';
import { BackHeader } from './BackHeader';
import { EmptyComponent, LoadFailure } from './EmptyComponent';
import { FloatIcon } from './FloatIcon';
import { HintBand } from './HintBand';
import { Screen } from './Screen';
import { SearchInput } from './SearchInput';

type ListProps<Item> = {
  placeholder?: string;
  items: Item[];
  /** The items that a term finds; never asked for an empty term. */
  search: (items: Item[], term: string) => Item[];
  /** Blanks at the ends of the term count too. */
  isExact?: boolean;
  renderItem: (item: Item) => ReactElement;
  /** How long typing must pause before the search runs. */
  delay?: number;
  /** With these two, a list without items isn't called empty. */
  isLoading?: boolean;
  /** Why the last load has failed. */
  failure?: string;
  /** As a function, it depends on what is searched for. */
  footer?: ReactElement | ((term: string) => ReactElement | undefined);
  /** What stands in place of the rows when there are none. */
  emptyText?: (term: string) => string;
  /** With it, a plus button floats over the list. */
  onAdd?: () => void;
};

type Props<Item> = ListProps<Item> & {
  title: string;
  onBack: () => void;
  /** Stands above the search field. */
  hint?: string;
  /** Dialogs. */
  children?: ReactNode;
};

/** A whole page on which one item of a list is found and picked. */
export function SearchPage<Item>({ title, onBack, hint, children, ...list }: Props<Item>) {
  return (
    <Screen>
      <BackHeader title={title} onBack={onBack} />
      {hint ? <HintBand text={hint} /> : null}
      <SearchList {...list} />
      {children}
    </Screen>
  );
}

/** A search field over a list; they fill the rest of a page or a tab. */
export function SearchList<Item>({
  placeholder,
  items,
  search,
  isExact = false,
  renderItem,
  delay = SEARCH_DELAY,
  isLoading = false,
  failure,
  footer,
  emptyText,
  onAdd,
}: ListProps<Item>) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState('');
  const term = isExact ? typed : typed.trim();
  const isSettled = useIsSettled(term, delay);

  const isWaiting = !isSettled || (isLoading && !items.length);
  const whyEmpty =
    emptyText?.(term) || t(term ? 'ChequeScreen.emptyFilterWarning' : 'ChequeScreen.emptyWarning');

  return (
    <>
      <SearchInput input={typed} onChangeText={setTyped} placeholder={placeholder} style={styles.search} />
      {isWaiting ? (
        <Spinner style={styles.spinner} />
      ) : (
        <FlatList
          data={term ? search(items, term) : items}
          renderItem={({ item }) => renderItem(item)}
          // Neither codes nor ids tell the bank's rows apart for sure.
          keyExtractor={(_, index) => String(index)}
          ListHeaderComponent={failure ? <LoadFailure text={failure} /> : null}
          ListEmptyComponent={failure && !items.length ? null : <EmptyComponent text={whyEmpty} />}
          ListFooterComponent={typeof footer === 'function' ? footer(term) : footer}
          contentContainerStyle={[styles.list, onAdd && styles.aboveButton]}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          windowSize={5}
        />
      )}
      {onAdd && <FloatIcon icon="plus" position="right" onPress={onAdd} />}
    </>
  );
}

const styles = StyleSheet.create({
  search: { margin: 16, marginBottom: 8 },
  aboveButton: { paddingBottom: 80 },
  spinner: { marginTop: 40 },
  list: { paddingVertical: 8, paddingHorizontal: 16, gap: 8 },
});
