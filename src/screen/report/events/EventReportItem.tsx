/*
 * Draws one event as a card: the description with an optional "new" badge above, the type and time
 * below. It keeps no state; the list decides by position whether the row is new and passes that
 * in.
 */
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { isolate, isolateNumbers } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { reportCard } from '../list/ReportPage';
import type { ReportedEvent } from './reportSlice';

/**
 * A missing description or time becomes an empty string before it reaches the digit and isolation
 * helpers.
 */
export function EventReportItem({ event, isNew }: { event: ReportedEvent; isNew: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={reportCard}>
      <Row style={styles.top}>
        <Text numberOfLines={3} style={styles.wide}>
          {isolateNumbers(event.description ?? '')}
        </Text>
        {isNew && (
          <View style={styles.badge}>
            <Text size={fonts.verySmallFont} weight="Bold" color={colors.white}>
              {t('Reports.newItem')}
            </Text>
          </View>
        )}
      </Row>
      <Row style={{ gap: 8 }}>
        <Text size={fonts.smallFont} weight="Bold" color={colors.grayHeader} style={styles.wide}>
          {event.transactionType}
        </Text>
        <Text size={fonts.smallFont} color={colors.extraLight}>
          {isolate(toFaDigit(event.dateTime ?? ''))}
        </Text>
      </Row>
    </View>
  );
}

/**
 * `wide` lets the text take what is left of its row, so the badge or the time beside it keeps its
 * own width.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'flex-start', gap: 8 },
  wide: { flex: 1 },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: colors.orangeTheme },
});
