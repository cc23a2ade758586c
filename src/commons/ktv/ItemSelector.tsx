/*
 * Offers records in an action sheet, narrowed by a search if the owner wants one. The records and
 * the visibility belong to the owner; the state kept here is the search term, and the list is
 * filtered from it again on each render. A tap on a record and a closing without a choice both end
 * in `onDismiss`, which tells them apart by its argument.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import {
  FlatList,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/i18n';
import { useKeyboard } from '@/platform/keyboard';
import { os } from '@/platform/os';
import { Row } from '../ui/Row';
import { colors, themeColors } from '../ui/theme';
import { ActionSheet } from './ActionSheet';
import { KTVIcon } from './KTVIcon';
import { KTVTextInput } from './KTVTextInput';
import { KTVTextTilte } from './KTVTextTilte';

type Props<Item> = {
  data: readonly Item[];
  /** Stands in the place of the records while there are none. */
  whenEmpty?: ReactElement;
  /**
   * The index counts among the records found, not in `data`: when a search leaves just the third
   * record, it comes with 0.
   */
  renderItem: (item: Item, index: number) => ReactNode;
  /** Takes the chosen record, or nothing when the list was closed without a choice. The owner hides it. */
  onDismiss: (item?: Item) => void;
  popup: boolean;
  /**
   * An empty text draws no title, and no box for it either.
   */
  header?: string;
  headerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  searchable?: boolean;
  /**
   * Where the term is looked for. With none given, a term that isn't empty finds nothing.
   */
  searchableFields?: readonly (keyof Item)[];
  /** Puts a bar with a cross and a tick under the list. */
  multiSelect?: boolean;
  /**
   * Counts for the list alone; the title, the search field and the bar come on top of it.
   */
  minHeight?: number;
};

/** A text holds the term anywhere; of a list or a record, one value has to be the term. */
const holds = (value: unknown, term: string) =>
  typeof value === 'string'
    ? value.includes(term)
    : typeof value === 'object' && value !== null && Object.values(value).includes(term);

/** Lets the customer choose one of some records. */
export function ItemSelector<Item>({
  data,
  whenEmpty,
  renderItem,
  onDismiss,
  popup,
  header,
  headerStyle,
  contentContainerStyle,
  searchable = false,
  searchableFields = [],
  multiSelect = false,
  minHeight = 0,
}: Props<Item>) {
  const { t, byLanguage } = useTranslation();
  const keyboard = useKeyboard();
  const { height } = useWindowDimensions();
  const [searchTerm, setSearchTerm] = useState('');

  // The term is compared as it was typed, so case matters, and a number never matches because the
  // term is a text. One fitting field is enough, and the order of `data` stays.
  const found = searchTerm
    ? data.filter((item) => searchableFields.some((field) => holds(item[field], searchTerm)))
    : data;
  // Leaves room for the keyboard. In a window 800 high with a keyboard of 300, the list gets at
  // most 422 on iOS and 402 elsewhere; with the keyboard away it is 600.
  const maxHeight = keyboard.shown
    ? height - (keyboard.height + 54 + (os === 'ios' ? 24 : 44))
    : height * 0.75;
  // Drops whatever its caller passes. Given directly as a press handler, `onDismiss` could take
  // the press event for a chosen record.
  const close = () => onDismiss();

  return (
    <ActionSheet visible={popup} onDismiss={close} contentContainerStyle={contentContainerStyle}>
      <View style={styles.panel}>
        {!!header && (
          <View style={[styles.header, headerStyle]}>
            <KTVTextTilte text={header} numberOfLines={2} style={{ color: colors.black }} />
          </View>
        )}
        {searchable && (
          <KTVTextInput
            placeholder={byLanguage('جستوجو', t('common.search'))}
            icon="search"
            input={searchTerm}
            onChangeText={setSearchTerm}
            style={styles.search}
          />
        )}
        <FlatList
          data={found}
          ListEmptyComponent={data.length ? null : whenEmpty}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item, index }) => (
            <Pressable role="button" onPress={() => onDismiss(item)}>
              {renderItem(item, index)}
            </Pressable>
          )}
          style={{ minHeight, maxHeight }}
          contentContainerStyle={{ paddingBottom: 8 }}
        />
        {multiSelect && (
          <Row style={styles.bar}>
            {(['close', 'tick'] as const).map((name) => (
              <View key={name} style={styles.half}>
                <KTVIcon name={name} size={24} color={themeColors.secondaryColor} onPress={close} />
              </View>
            ))}
          </Row>
        )}
      </View>
    </ActionSheet>
  );
}

/**
 * The search field loses its shadow twice over: `elevation` is the one of Android, `shadowOpacity`
 * that of iOS.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: colors.white },
  header: {
    minHeight: 24,
    paddingHorizontal: 12,
    marginVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  search: { elevation: 0, shadowOpacity: 0, borderColor: 'transparent' },
  bar: { height: 54 },
  half: { flex: 1, alignItems: 'center' },
});
