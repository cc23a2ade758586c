/*
 * Draws one underlined row: a value on the left with its label on the right or, when `centered`,
 * the value alone in the middle.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Props = {
  value: string;
  /**
   * Ignored when `centered` is set.
   */
  label?: string;
  /** The value alone, as a heading. */
  centered?: boolean;
};

/** One thing known about who receives a cheque. */
export const ChequeReceiverRow = ({ value, label, centered = false }: Props) => (
  <View style={styles.row}>
    <Text style={[styles.value, { textAlign: centered ? 'center' : 'left' }]}>{value}</Text>
    {!centered && (
      <Text color={colors.orangeTheme} style={styles.label}>
        {label}
      </Text>
    )}
  </View>
);

/**
 * The value takes the width that the label leaves; a long label may shrink and wrap.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayBorder,
  },
  value: { flex: 1 },
  label: { flexShrink: 1, textAlign: 'right' },
});
