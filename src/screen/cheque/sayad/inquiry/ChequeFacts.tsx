/*
 * Draws a card of label and value pairs for one Sayad cheque. The cheque comes in as a prop and is
 * first turned into a fixed list of text keys and ready strings, with codes going through labelOf
 * and its label tables; the list is then mapped to rows. The card keeps no state and fetches
 * nothing, so it follows whatever cheque its parent passes.
 */
import { StyleSheet, View } from 'react-native';
import type { SayadCheque } from '@/api/answers/cheques';
import { inRials } from '@/bank/amounts';
import { displayFormatNumber } from '@/bank/bankDirectory';
import {
  CHEQUE_BLOCK,
  CHEQUE_MEDIA,
  CHEQUE_STATUS,
  CHEQUE_TYPE,
  GUARANTEE_STATUS,
  LOCK,
  labelOf,
} from '@/bank/chequeLabels';
import { getDateFromString } from '@/bank/dates';
import { isolateNumbers } from '@/commons/ui/isolate';
import { PairRow } from '@/commons/ui/PairRow';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { seriesAndSerial } from './sayadOperations';

/** What the registry says of a cheque. A row without a value keeps its place. */
export function ChequeFacts({ cheque }: { cheque: SayadCheque }) {
  const { t } = useTranslation();
  const { seriNo, serialNo, dueDate, iban, bankCode, branchCode, amount } = cheque;
  // The order here is the order on the screen, and the text key also serves as React's key below,
  // so it may stand here only once. Absent parts leave their separator: with no bank code and
  // branch 12 the value is "/12".
  const rows: [TextKey, string][] = [
    ['ChequeScreen.serisSerial', seriesAndSerial(seriNo, serialNo)],
    ['ChequeScreen.dueDate', dueDate ? getDateFromString(dueDate) : '-'],
    ['ChequeScreen.fromIban', iban],
    ['ChequeScreen.bankBranchCode', `${bankCode ?? ''}/${branchCode ?? ''}`],
    ['ChequeScreen.chequeType', labelOf(CHEQUE_TYPE, cheque.chequeType, t)],
    ['ChequeScreen.chequeMedia', labelOf(CHEQUE_MEDIA, cheque.chequeMedia, t)],
    ['ChequeScreen.guaranteeStatus', labelOf(GUARANTEE_STATUS, cheque.guaranteeStatus, t)],
    ['ChequeScreen.blockStatus', labelOf(CHEQUE_BLOCK, cheque.chequeBlock, t)],
    ['ChequeScreen.chequeStatus', labelOf(CHEQUE_STATUS, cheque.chequeStatus, t)],
    ['ChequeScreen.amount', inRials(amount)],
    ['ChequeScreen.locked', labelOf(LOCK, cheque.lock, t)],
  ];
  // Places count from 0, so the second, fourth and later even rows are shaded. ?? '' turns a
  // nullish value into empty text before it is formatted, in spite of the string type.
  return (
    <View style={styles.card}>
      {rows.map(([label, value], place) => (
        <PairRow
          key={label}
          style={[styles.row, place % 2 === 1 && styles.shaded]}
          label={
            <Text size={fonts.smallFont} color={colors.grayZambezi} style={styles.text}>
              {t(label)}
            </Text>
          }
        >
          <Text
            align="end"
            weight="Bold"
            size={fonts.smallFont}
            color={colors.blueDark}
            numberOfLines={5}
            style={styles.text}
          >
            {isolateNumbers(displayFormatNumber(value ?? ''))}
          </Text>
        </PairRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  row: { minHeight: 40, paddingHorizontal: 12, paddingVertical: 8 },
  shaded: { backgroundColor: colors.grayLightReceipt },
  text: { flexShrink: 1 },
});
