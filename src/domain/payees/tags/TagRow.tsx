/*
 * Draws one toll tag as a pressable card and leaves the choice itself to `onPress`. An absent or
 * empty `owner` drops both the account icon and the name, so the row then begins with the tag's
 * icon. The serial is turned into Persian digits for display only.
 */
import { StyleSheet } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors } from '@/commons/ui/theme';

type Props = { number: string; owner?: string; onPress: () => void };

/** A toll tag that can be picked: its serial, and whose it is unless it is the customer's own. */
export const TagRow = ({ number, owner, onPress }: Props) => (
  <Pressable onPress={onPress}>
    <Row style={styles.row}>
      {!!owner && (
        <>
          <Picture name="account" size={20} color={colors.orangeTheme} />
          <Text numberOfLines={2} style={styles.owner}>
            {owner}
          </Text>
        </>
      )}
      <Picture name="etc_tag" size={20} color={colors.orangeTheme} />
      <Text weight="Bold" color={colors.blueDark}>
        {toFaDigit(number)}
      </Text>
    </Row>
  </Pressable>
);

/**
 * `owner` takes the free width, which keeps the serial at the far end of the row. The row has a
 * minimum height and not a fixed one, so an owner's name of two lines can make it grow.
 */
const styles = StyleSheet.create({
  row: {
    ...cardShadowStyle,
    minHeight: 56,
    paddingHorizontal: 12,
    gap: 8,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  owner: { flex: 1 },
});
