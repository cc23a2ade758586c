/*
 * Draws one pressable card for a list: a code in a tag and a name on the first row, an address
 * with its icon on the second. It keeps no state, and the three texts are converted only as they
 * are drawn, so the owner's data stays as it is.
 */
import { StyleSheet, View } from 'react-native';
import { type Told, toPersian } from '@/bank/digits';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';
import { svgIcons } from './svgIcons';

type Props = {
  code: Told;
  name: Told;
  address: Told;
  /**
   * Called without the press event or the code, so the owner has to bind the branch it means.
   */
  onBranchPress: () => void;
  /**
   * Puts 16 above the card instead of 0; between cards the 8 under each one is the gap. A lone
   * card with both flags gets 16 above and 40 below.
   */
  first?: boolean;
  /** Leaves room for the search field that floats over the end of the list. */
  last?: boolean;
};

/** A branch of the bank, with Persian digits in both languages. */
export const BranchItem = ({ code, name, address, onBranchPress, first = false, last = false }: Props) => (
  <Pressable
    onPress={() => onBranchPress()}
    style={[styles.card, { marginTop: first ? 16 : 0, marginBottom: last ? 40 : 8 }]}
  >
    <View style={styles.row}>
      <View style={styles.tag}>
        <Text size={fonts.smallFont} color={colors.blueDarkText} align="center">
          {toPersian(code)}
        </Text>
      </View>
      <View style={styles.divider} />
      <Text color={colors.extraLight} style={styles.text}>
        {toPersian(name)}
      </Text>
    </View>
    <View style={styles.row}>
      <Text size={fonts.smallFont} color={colors.extraXLight} style={styles.text}>
        {toPersian(address)}
      </Text>
      <svgIcons.AddressIcon width={20} color={colors.extraXLight} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: { padding: 12, gap: 8, borderRadius: 4, backgroundColor: colors.grayLightBrachItem },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  text: { flexShrink: 1, textAlign: 'right' },
  tag: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 4, backgroundColor: colors.lightBlueMalibu },
  divider: { width: 1, height: 16, backgroundColor: colors.grayLightBorder },
});
