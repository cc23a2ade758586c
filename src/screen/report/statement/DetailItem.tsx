/*
 * Draws one row of the statement list as a card of fixed height: title and amount on top, the
 * description in the middle, and the kind and time below. The kind of the row picks the icon,
 * colour and label from one table. Pressing the card hands the whole row back to the parent. The
 * fixed height is what lets the list compute positions from ROW_STEP.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { dayAndTimeText } from '@/bank/periods';
import { isolate, isolateNumbers } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { DEPOSIT, type PreparedRow } from './preProcessData';

/**
 * With the gap this makes a step of 135 + 9 = 144. Text that needs more room must be cut or the
 * height raised here, because the list doesn't measure the rows.
 */
const HEIGHT = 135;
const GAP = 9;

/** From one row to the next: the list places its rows by it, without measuring them. */
export const ROW_STEP = HEIGHT + GAP;

export const looks = {
  deposit: { icon: 'DepositIcon', color: colors.green, label: 'invoice.deposit' },
  withdrawal: { icon: 'WithdrawIcon', color: '#d50000', label: 'invoice.withdraw' },
} as const;

type Props = { row: PreparedRow; onPress: (row: PreparedRow) => void };

/**
 * The memo spares a row from drawing again only while the parent passes the same row object and
 * the same onPress function.
 */
export const DetailItem = memo(function DetailItem({ row, onPress }: Props) {
  const { t, language } = useTranslation();
  // Whatever is not DEPOSIT is shown as a withdrawal.
  const { icon, color, label } = row.type === DEPOSIT ? looks.deposit : looks.withdrawal;
  // Without a parsed date the raw texts are shown after the word ERROR, and an absent part is left
  // out: a row with a date text but no time text gives "ERROR" and the date.
  const when =
    row.date === undefined
      ? ['ERROR', row.statementDate, row.statementTime].filter(Boolean).join(' ')
      : dayAndTimeText(new Date(row.date), language);
  return (
    <Pressable onPress={() => onPress(row)} style={styles.card}>
      <Row style={{ gap: 5 }}>
        <Text weight="Bold" numberOfLines={1} style={{ flex: 1 }}>
          {row.title}
        </Text>
        <Text weight="Bold" color={color}>
          {isolate(toFaDigit(row.amount, true))}
        </Text>
        {!!row.amount && (
          <Text size={fonts.smallFont} color={color}>
            {t('common.rial')}
          </Text>
        )}
      </Row>
      <View style={styles.description}>
        <Text size={fonts.smallFont} color={colors.grayDarker} numberOfLines={3} style={{ lineHeight: 18 }}>
          {isolateNumbers(row.description)}
        </Text>
      </View>
      <Row style={{ gap: 5 }}>
        <Picture name={icon} size={16} color={color} />
        <Text size={fonts.smallFont} color={color} style={{ flex: 1 }}>
          {t(label)}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayDarker}>
          {isolate(toFaDigit(when))}
        </Text>
      </Row>
    </Pressable>
  );
});

/**
 * The description takes the height that the two lines around it leave. Its three lines of 18 need
 * 54.
 */
const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    marginBottom: GAP,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  description: {
    flex: 1,
    marginTop: 6,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.grayLightBorder,
  },
});
