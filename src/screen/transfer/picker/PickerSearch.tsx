import type { StyleProp, ViewStyle } from 'react-native';
import { convertNumberToEnglish } from '@/bank/digits';
import { fuzzySearch, type SearchField } from '@/commons/helpers/fuzzySearch';
import { SearchInput } from '@/commons/ktv/SearchInput';
import { fonts } from '@/commons/ui/theme';

/** Best match first; without a term, all items as they stand. */
export const findHits = <Item,>(items: Item[], term: string, fields: readonly SearchField<Item>[]) =>
  term.trim() ? fuzzySearch(items, term.trim(), fields, 0.3) : items;

type Props = {
  term: string;
  onChange: (term: string) => void;
  placeholder: string;
  style?: StyleProp<ViewStyle>;
};

export const PickerSearch = ({ term, onChange, placeholder, style }: Props) => (
  <SearchInput
    accessibilityLabel={placeholder}
    input={term}
    onChangeText={(text) => onChange(convertNumberToEnglish(text))}
    placeholder={term ? '' : placeholder}
    // It is long, and has to stay clear of the icon.
    placeholderStyle={{ fontSize: fonts.xSmallFont }}
    style={style}
  />
);
