/*
 * Draws one branch as a pressable row, with its texts taken either from the bank's fields or from
 * the two-language fields of the app's table. The caller decides what a press does and may restyle
 * the row.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/** A row of the bank's list, or one of the app's own table, which has its texts in both languages. */
type Place = { branchCode: string | number } & Partial<
  Record<'branchName' | 'address' | `${'BranchName' | 'Address'}${'Fa' | 'En'}`, string>
>;

type Props<Item> = {
  /**
   * Generic, so that `onSelect` hands back the very object it was given, with the caller's full
   * type and not just the fields of `Place`.
   */
  item: Item;
  onSelect?: (item: Item) => void;
  /** Has no line under it. */
  isLast?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A branch in a list: name and code, and the address below. */
export function SearchListItem<Item extends Place>({ item, onSelect, isLast = false, style }: Props<Item>) {
  const { byLanguage } = useTranslation();
  // The bank's text wins, and an empty one counts as missing. A row with `branchName: 'Vanak'`
  // shows that in either language; with `branchName: ''` it falls back to `BranchNameFa` or
  // `BranchNameEn`.
  const name = item.branchName || byLanguage(item.BranchNameFa, item.BranchNameEn);
  const address = item.address || byLanguage(item.AddressFa, item.AddressEn);
  // `style` comes last, so a caller's values override those of the row. Without `onSelect` a press
  // does nothing.
  return (
    <Pressable onPress={() => onSelect?.(item)} style={[styles.item, !isLast && styles.line, style]}>
      <Row style={{ gap: 8 }}>
        <Picture name="location" size={20} color={colors.orangeTheme} />
        <Text weight="Bold" style={{ flex: 1 }}>
          {toFaDigit(name)}
        </Text>
        <Text weight="Bold" color={colors.orangeTheme}>
          {toFaDigit(item.branchCode)}
        </Text>
      </Row>
      <Row style={{ gap: 8 }}>
        <Picture name="AddressIcon" size={20} color={colors.grayDarkIcon} />
        <Text size={fonts.smallFont} color={colors.grayDarker} numberOfLines={2} style={{ flex: 1 }}>
          {toFaDigit(address)}
        </Text>
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 66, padding: 12, gap: 6 },
  line: { borderBottomWidth: 1, borderBottomColor: colors.grayDarkReceipt },
});
