import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReceiptRow } from '@/api/answers/transfers';
import { isolateNumbers } from '@/commons/ui/isolate';
import { PairRow } from '@/commons/ui/PairRow';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { receiptValue } from './receipt/receiptValues';

/** `view` stands in place of a value that is no text, such as a car's plate. */
export type SummaryRow = ReceiptRow & { view?: ReactNode; showsEmpty?: boolean };

/** Unlike a receipt, which is passed on, a summary shows a "CardPan" whole: the customer is to check it. */
function shown(row: ReceiptRow, rial: string) {
  const text = receiptValue(row, row.type !== 'CardPan');
  return text && row.type === 'Amount' ? `${text} ${rial}` : isolateNumbers(text);
}

/** What an operation is about, row by row. Rows without a value are left out, unless they say `showsEmpty`. */
export function Summary({ rows }: { rows: SummaryRow[] }) {
  const { t } = useTranslation();
  const filled = rows.filter((row) => row.view || row.showsEmpty || receiptValue(row));
  if (!filled.length) return null;
  return (
    <View style={styles.card}>
      {filled.map((row, place) => (
        <PairRow
          key={`${row.label} ${row.value}`}
          style={[styles.row, place > 0 && styles.ruled]}
          label={
            <Text size={fonts.smallFont} color={colors.grayZambezi} style={styles.text}>
              {row.label}
            </Text>
          }
        >
          {row.view || (
            <Text
              align="end"
              weight="Bold"
              size={fonts.smallFont}
              color={colors.blueDark}
              style={styles.text}
            >
              {shown(row, t('main.rial'))}
            </Text>
          )}
        </PairRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 14,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  row: { minHeight: 44, paddingVertical: 8 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.grayLightReceipt },
  text: { flexShrink: 1 },
});
