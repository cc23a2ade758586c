/*
 * Draws a row of options of equal width, of which the one that equals `value` is highlighted. It
 * keeps no choice itself: a press calls `onChange`, and the highlight moves when the parent passes
 * the new `value`.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';

/**
 * `Key` ties the three together, so `onChange` gives back the type of the options' keys. The keys
 * must differ from each other, and a `value` that matches none leaves all options unchecked.
 */
type Props<Key> = { options: { key: Key; label: string }[]; value: Key; onChange: (key: Key) => void };

/** One choice among a few that stand side by side. */
export const SegmentControl = <Key extends string | number>({ options, value, onChange }: Props<Key>) => (
  <Row role="radiogroup" style={styles.row}>
    {options.map(({ key, label }) => (
      <Pressable
        key={key}
        role="radio"
        aria-checked={key === value}
        onPress={() => onChange(key)}
        style={[styles.option, key === value && { backgroundColor: colors.orangeNewLight }]}
      >
        <Text
          size={fonts.smallFont}
          align="center"
          weight={key === value ? 'Bold' : 'Medium'}
          color={key === value ? colors.orangeTheme : colors.grayDarker}
        >
          {label}
        </Text>
      </Pressable>
    ))}
  </Row>
);

/**
 * The radius of an option is the 4 of the row less its border of 1, so the highlight follows the
 * inner curve.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'stretch', borderWidth: 1, borderRadius: 4, borderColor: colors.gray },
  option: { flex: 1, minHeight: 40, padding: 4, justifyContent: 'center', borderRadius: 3 },
});
