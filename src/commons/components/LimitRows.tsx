/*
 * Draws a bordered box with a row for each limit: the label, then the number, or an error text
 * where the number is missing.
 */
import { StyleSheet, View } from 'react-native';
import { toFaDigit, toPersian } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { isolate } from '../ui/isolate';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Limit = {
  /**
   * Also the React key of its row, so labels must differ within one list.
   */
  label: string;
  /** Missing when the bank didn't tell. */
  value?: number;
  /** In rials; a count otherwise. */
  isAmount: boolean;
};

type Props = {
  limits: Limit[];
  /** In English too. */
  persianDigits?: boolean;
};

/** What may be done with an account or a card on one day. */
export function LimitRows({ limits, persianDigits = false }: Props) {
  const { t } = useTranslation();
  // Gets digits that `toFaDigit` has already formatted; `persianDigits` only adds `toPersian` on
  // top of that.
  const shown = (digits: string) => isolate(persianDigits ? toPersian(digits) : digits);
  // The check is for the type and not for truth, so a limit of 0 is shown as a number and only a
  // missing one as an error. The divider is a top border left off at index 0, so n rows have n - 1
  // lines.
  return (
    <View style={styles.box}>
      {limits.map(({ label, value, isAmount }, index) => (
        <Row key={label} style={[styles.row, index > 0 && styles.line]}>
          <Text color={colors.grayDarker} style={{ flex: 1 }}>
            {label}
          </Text>
          {typeof value === 'number' ? (
            <Row style={{ gap: 4 }}>
              <Text weight="Bold">{shown(toFaDigit(value, isAmount))}</Text>
              {isAmount && <Text color={colors.orangeTheme}>{t('common.rial')}</Text>}
            </Row>
          ) : (
            <Text color={colors.red}>{t('main.error')}</Text>
          )}
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  row: { minHeight: 56, paddingVertical: 8, paddingHorizontal: 16, gap: 16 },
  line: { borderTopWidth: 1, borderTopColor: colors.grayLightReceipt },
});
