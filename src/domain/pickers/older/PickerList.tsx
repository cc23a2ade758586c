/*
 * Draws the searchable list that the older picker pages share. The typed term lives here and
 * filters `items` at each render, so a search loads nothing. Loading and failure come from the
 * caller: the spinner takes the list's place only while there are no rows, otherwise the rows stay
 * and the bar at the end shows the progress. A failure stands above whatever rows there are.
 */
import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { asText, codeIn, type Told } from '@/bank/digits';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { SearchInput } from '@/commons/ktv/SearchInput';
import { Spinner } from '@/commons/ui/Spinner';
import { cardShadowStyle } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { Loading } from './useListLoads';

export type Search<Item> = {
  /** Where a term is looked for. Without it the list has no search field. */
  searched?: (item: Item) => Told[];
  ignoresCase?: boolean;
  /** The bar that reloads stays during a search. */
  keepsFooter?: boolean;
  /**
   * Without it the bar bears the translated `updateList` text.
   */
  footerText?: string;
};

type Props<Item> = Search<Item> & Loading & { items: Item[]; renderItem: (item: Item) => ReactElement };

/** The body of an older picker: search field, rows, and the bar that reloads them. */
export function PickerList<Item extends { number: string }>({
  items,
  renderItem,
  searched,
  ignoresCase = false,
  keepsFooter = false,
  footerText,
  isLoading,
  failure,
  reload,
}: Props<Item>) {
  const { t } = useTranslation();
  const [term, setTerm] = useState('');

  // The term and the texts both go through this, otherwise they couldn't match. With
  // `ignoresCase`, "ALI" finds "Ali", as both become "ali" first.
  const plain = (text: Told) => codeIn(ignoresCase ? asText(text).toLowerCase() : asText(text));
  // One matching text is enough to keep an item. Without `searched` this would keep nothing, but
  // then there is no field either, so the term stays empty and the filter isn't applied.
  const matches = (item: Item) => searched?.(item).some((text) => plain(text).includes(plain(term)));
  // Tells an empty list from a search without a hit. It is shown without a failure, or when a
  // search hides rows that do exist.
  const emptyText = t(`TransferScreen.${term ? 'emptyFilterWarning' : 'emptyWarning'}`);

  return (
    <>
      {searched && <SearchInput input={term} onChangeText={setTerm} style={styles.search} />}
      {isLoading && !items.length ? (
        <Spinner style={{ marginTop: 40 }} />
      ) : (
        <FlatList
          data={term ? items.filter(matches) : items}
          renderItem={({ item }) => renderItem(item)}
          keyExtractor={({ number }, index) => `${number} ${index}`}
          ListHeaderComponent={failure ? <LoadFailure text={failure} /> : null}
          ListEmptyComponent={failure && !items.length ? null : <EmptyComponent text={emptyText} />}
          ListFooterComponent={
            term && !keepsFooter ? null : (
              <ListFooterComponent
                text={footerText ?? t('TransferScreen.updateList')}
                loading={isLoading}
                onPress={reload}
                style={cardShadowStyle}
              />
            )
          }
          contentContainerStyle={[styles.list, !searched && { paddingTop: 16 }]}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          windowSize={5}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  search: { margin: 16, marginBottom: 8 },
  // Ends above a floating button.
  list: { paddingTop: 8, paddingBottom: 64, paddingHorizontal: 16, gap: 10 },
});
