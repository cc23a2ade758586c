/*
 * A header of two lines beside an icon, with a number above and the cheque's identifier below,
 * both in Persian digits. The caller decides which number stands on top. A missing or empty
 * identifier shows as a dash.
 */
import { StyleSheet, View } from 'react-native';
import { type Told, toPersian } from '@/bank/digits';
import { Picture } from '@/commons/ui/Picture';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/** Says which leaf a page is about. */
export function LeafHeader({ number, sayyadId }: { number: Told; sayyadId?: string }) {
  const { t } = useTranslation();
  return (
    <FixedRow style={styles.header}>
      <View style={styles.lines}>
        <Text weight="Bold" size={fonts.largFont}>
          {toPersian(number)}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {`${t('dashboard.cheque.sayyadId')}: ${toPersian(sayyadId || '-')}`}
        </Text>
      </View>
      <Picture name="DashboardChequeIcon" size={32} color={colors.orangeTheme} />
    </FixedRow>
  );
}

/**
 * The text column takes all the free width and sets its lines to the right, so they end next to
 * the icon.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: 16, gap: 12 },
  lines: { flex: 1, alignItems: 'flex-end' },
});
