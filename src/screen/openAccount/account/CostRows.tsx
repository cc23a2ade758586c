/*
 * Draws a table of labels and values joined by dashes, used both for the fees of an account and
 * for the costs of its payment. The type of a value decides how it is written, and `isTotal` makes
 * a row stand out.
 */
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/** A bigint is an amount of rials. */
type CostRow = { label: string; value: string | bigint; isTotal?: boolean };

/**
 * A caller may write `condition && row`, since false entries are dropped before drawing. The label
 * is also the key of its row, so no two rows of one table may share a label.
 */
export function CostRows({ rows }: { rows: (CostRow | false)[] }) {
  const { t } = useTranslation();
  // 1000n gets the word for rials behind it, while a text such as '5%' only has its digits
  // changed.
  const shown = (value: CostRow['value']) =>
    typeof value === 'bigint' ? `${toFaDigit(String(value), true)} ${t('main.rial')}` : toFaDigit(value);
  return (
    <View style={styles.rows}>
      {rows
        .filter((row) => row !== false)
        .map(({ label, value, isTotal }) => (
          <Row key={label}>
            <Text size={fonts.smallFont} weight={isTotal ? 'Bold' : undefined} color={colors.grayZambezi}>
              {label}
            </Text>
            <DashedSeprator color={colors.gray} style={styles.dashes} />
            <Text
              size={isTotal ? fonts.mediumFont : fonts.smallFont}
              weight="Bold"
              color={isTotal ? colors.orangeTheme : colors.blueDark}
              align="end"
              numberOfLines={4}
              style={{ maxWidth: '60%' }}
            >
              {shown(value)}
            </Text>
          </Row>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { alignSelf: 'stretch', gap: 14 },
  dashes: { flex: 1, height: 1, marginHorizontal: 8, marginBottom: 0 },
});
