/*
 * Draws label and value pairs for the status pages. `StatusLine` translates the label, turns the
 * value into Persian digits and adds a unit where the row has a kind; `StatusBox` stacks such
 * lines in a frame.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { StatusRow } from './statusRows';

/**
 * The keys are the kinds that a row can have. A row without a kind, such as an account number,
 * gets no unit.
 */
const units = { amount: 'main.rial', number: 'main.number' } as const;

/**
 * An empty or missing value isn't left blank: the line shows the error text in red instead.
 */
export function StatusLine({
  label,
  value,
  kind,
  isBold,
  style,
}: StatusRow & { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const font = { size: fonts.smallFont, weight: isBold ? 'Bold' : 'Medium' } as const;
  return (
    <Row style={[styles.line, style]}>
      <Text {...font} color={colors.grayDarker} numberOfLines={2} style={styles.label}>
        {t(label)}
      </Text>
      <DashedSeprator color={colors.gray} style={styles.dashes} />
      <Text {...font} align="end" color={value ? colors.black : colors.redError} style={styles.value}>
        {value ? isolateNumbers(toFaDigit(value, kind === 'amount')) : t('Loan.Error')}
      </Text>
      {kind && (
        <Text size={fonts.smallFont} color={colors.orangeTheme}>
          {t(units[kind])}
        </Text>
      )}
    </Row>
  );
}

/**
 * The label serves as React's key, so no label may occur twice in a box.
 */
export const StatusBox = ({ rows }: { rows: StatusRow[] }) => (
  <View style={styles.box}>
    {rows.map((row) => (
      <StatusLine key={row.label} {...row} />
    ))}
  </View>
);

/**
 * The label takes at most 55% of the line, the dashes fill what is left, and a long value shrinks
 * instead of pushing the unit out.
 */
const styles = StyleSheet.create({
  box: {
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  line: { minHeight: 36, paddingHorizontal: 12, paddingVertical: 4, gap: 6 },
  label: { maxWidth: '55%' },
  dashes: { flex: 1, marginHorizontal: 0, marginBottom: 0 },
  value: { flexShrink: 1 },
});
