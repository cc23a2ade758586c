/*
 * Draws one card of the receipt list, with the transaction type and a menu on the upper line and
 * the reference number and time on the lower one. The card keeps no state: the parent passes the
 * entry and says whether its receipt is being fetched. Choosing the menu's single item calls
 * onOpen, and until isOpening falls back the menu is disabled and shows a spinner.
 */
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Menu } from '@/commons/ui/Menu';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { reportCard } from '../list/ReportPage';
import type { ListedReceipt } from './reprintSlice';

type Props = { entry: ListedReceipt; isOpening: boolean; onOpen: () => void };

/**
 * Sets both the size of the button and the menu's top offset, so the two have to change together.
 */
const BUTTON = 40;

export function ReprintItem({ entry, isOpening, onOpen }: Props) {
  const { t } = useTranslation();
  // A missing number becomes an empty string, which filter(Boolean) then drops from the menu's
  // spoken label.
  const reference = toFaDigit(entry.retrievalReferenceNumber ?? '');
  return (
    <View style={reportCard}>
      <Row style={styles.line}>
        <Labelled
          label={t('Reprint.transactionType')}
          value={entry.transactionType}
          size={fonts.mediumFont}
        />
        <Menu
          accessibilityLabel={[t('common.options'), reference].filter(Boolean).join(' ')}
          disabled={isOpening}
          items={[{ title: t('Reprint.getReceipt'), onPress: onOpen }]}
          offset={{ top: BUTTON }}
          style={styles.button}
        >
          {isOpening ? (
            <Spinner size="small" />
          ) : (
            <Picture name="more" size={24} color={colors.orangeTheme} />
          )}
        </Menu>
      </Row>
      <Row style={styles.line}>
        <Labelled label={t('Reprint.referenceNumber')} value={reference} size={fonts.smallFont} />
        <Text size={fonts.smallFont} color={colors.extraLight}>
          {isolate(toFaDigit(entry.dateTime ?? ''))}
        </Text>
      </Row>
    </View>
  );
}

const Labelled = ({ label, value, size }: { label: string; value: string; size: number }) => (
  <Text size={size} color={colors.extraLight} style={{ flex: 1 }}>
    {`${label} : `}
    <Text weight="Bold" color={colors.grayHeader}>
      {value}
    </Text>
  </Text>
);

/**
 * The 24-wide icon leaves (40 - 24) / 2 = 8 on each side of the button, and the margin of -8 takes
 * that back, so the icon lines up with the card's edge.
 */
const styles = StyleSheet.create({
  line: { gap: 8 },
  button: {
    width: BUTTON,
    height: BUTTON,
    marginHorizontal: -8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
