/*
 * Draws the bordered tiles for cheque books and the horizontal row that holds them. The row knows
 * nothing of what it shows: the caller gives it the items, a function that makes a tile of one,
 * and perhaps a closing element such as the tile for adding. Both kinds of tile share one base
 * style, so they line up in a row.
 */
import type { ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type Told, toPersian } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';

type Props = {
  serie: Told;
  /**
   * The range appears only when both serials are there: 101 and 125 give "(101-125)", while a lone
   * one, an empty string or 0 hides it.
   */
  startSerial?: Told;
  endSerial?: Told;
  /**
   * Called without the press event, so a function with optional parameters can be passed as it is.
   */
  onPress: () => void;
  /**
   * Comes after the tile's own style and so wins over it.
   */
  style?: StyleProp<ViewStyle>;
};

/** The tile of a book, of a leaf, or of a size of book. */
export const ChequeBookBox = ({ serie, startSerial, endSerial, onPress, style }: Props) => (
  <Pressable onPress={() => onPress()} style={[styles.tile, style]}>
    <FixedRow style={{ gap: 6 }}>
      <Text weight="Bold">{toPersian(serie)}</Text>
      <Picture name="DegitalChequeBookIcon" size={20} color={colors.orangeTheme} />
    </FixedRow>
    {!!startSerial && !!endSerial && (
      <Text size={fonts.xSmallFont} color={colors.grayZambezi}>
        {isolate(`(${startSerial}-${endSerial})`)}
      </Text>
    )}
    <Picture name="ChequeBookDetailsIcon" size={20} color={colors.grayDarkIcon} />
  </Pressable>
);

/**
 * Has a picture and no text, so the label is all a screen reader can read out.
 */
export const AddTile = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityLabel={label} onPress={onPress} style={[styles.tile, styles.add]}>
    <Picture name="ChequePlus" size={32} color={colors.orangeTheme} />
  </Pressable>
);

/**
 * `last` follows the final item and shows even when there are no items. Tiles are keyed by their
 * place, so one with state of its own would keep it for the place, not for the item.
 */
type RowProps<Item> = { items: readonly Item[]; tile: (item: Item) => ReactElement; last?: ReactElement };

/** Tiles from right to left, in both languages. */
export const TileRow = <Item,>({ items, tile, last }: RowProps<Item>) => (
  <FlatList
    horizontal
    inverted
    data={items}
    keyExtractor={(_, place) => String(place)}
    renderItem={({ item }) => tile(item)}
    ListFooterComponent={last}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ gap: 10 }}
    style={{ flexGrow: 0 }}
  />
);

/**
 * `add` is applied on top of `tile` and changes nothing but the border.
 */
const styles = StyleSheet.create({
  tile: {
    minWidth: 128,
    height: 88,
    paddingHorizontal: 10,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  add: { borderStyle: 'dashed', borderColor: colors.orageNew },
});
