import { type ReactElement, type ReactNode, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { useTranslation } from '../../i18n';
import { colors } from '../ui/theme';
import { SEARCH_DELAY, useIsSettled } from '../ui/useIsSettled';
import { BackHeader } from './BackHeader';
import { EmptyComponent } from './EmptyComponent';
import { KTVTextInput } from './KTVTextInput';
import { Screen } from './Screen';

type Props<Item> = {
  title: string;
  placeholder?: string;
  onBack: () => void;
  items: Item[];
  /** The items that a term finds; never asked for an empty term. */
  search: (items: Item[], term: string) => Item[];
  renderItem: (item: Item) => ReactElement;
  /** How long typing must pause before the search runs. */
  delay?: number;
  /** With these two, a list without items isn't called empty. */
  isLoading?: boolean;
  failure?: string;
  /** As a function, it depends on what is searched for. */
  footer?: ReactElement | ((term: string) => ReactElement | undefined);
  /** Dialogs. */
  children?: ReactNode;
};

/** A whole page on which one item of a list is found and picked. */
export function SearchPage<Item>({
  title,
  placeholder,
  onBack,
  items,
  search,
  renderItem,
  delay = SEARCH_DELAY,
  isLoading = false,
  failure,
  footer,
  children,
}: Props<Item>) {
  const { t, isRtl } = useTranslation();
  const [typed, setTyped] = useState('');
  const term = typed.trim();
  const isSettled = useIsSettled(term, delay);

  const isWaiting = !isSettled || (isLoading && !items.length);
  const emptyText =
    (!items.length && failure) || t(term ? 'ChequeScreen.emptyFilterWarning' : 'ChequeScreen.emptyWarning');

  return (
    <Screen>
      <BackHeader title={title} onBack={onBack} />
      <KTVTextInput
        icon="search"
        input={typed}
        inputStyle={{ textAlign: isRtl ? 'right' : 'left' }}
        onChangeText={setTyped}
        placeholder={placeholder ?? t('main.search')}
        returnKeyType="search"
        textContentType="none"
        style={styles.search}
      />
      {isWaiting ? (
        <ActivityIndicator
          accessibilityLabel={t('common.loadingData')}
          size="large"
          color={colors.orangeTheme}
          style={styles.spinner}
        />
      ) : (
        <FlatList
          data={term ? search(items, term) : items}
          renderItem={({ item }) => renderItem(item)}
          // Neither codes nor ids tell the bank's rows apart for sure.
          keyExtractor={(_, index) => String(index)}
          ListEmptyComponent={<EmptyComponent text={emptyText} />}
          ListFooterComponent={typeof footer === 'function' ? footer(term) : footer}
          contentContainerStyle={styles.list}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          windowSize={5}
        />
      )}
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { margin: 16, marginBottom: 8 },
  spinner: { marginTop: 40 },
  list: { paddingVertical: 8, paddingHorizontal: 16, gap: 8 },
});
