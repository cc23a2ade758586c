/*
 * Shows the menu of reports, each row leading to its own page, with a badge for new events on the
 * last. The badge's number comes from a hook that compares the total of events with the total
 * already seen, each time the menu gains focus. Until both numbers are there the row simply has no
 * badge.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts, themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { countEvents } from './events/eventActions';
import { getEventReportNewItemsCount, loadEventReportSeenTotalCount } from './events/seenCount';

export default function Reports({ navigation }: PageProps<'reports'>) {
  const { t } = useTranslation();
  const eventReportNewItemsCount = useNewEventCount();
  return (
    <Screen>
      <BackHeader title={t('Reports.reports')} onBack={navigation.goBack} />
      <View style={styles.menu}>
        <ReportsItem
          text={t('Reports.statement')}
          icon="statement"
          onPress={() => navigation.navigate('statement')}
        />
        <ReportsItem
          text={t('Reports.reprintReceipt')}
          icon="receipt"
          onPress={() => navigation.navigate('reprint')}
        />
        <ReportsItem
          text={t('Reports.eventsReport')}
          icon="news"
          badgeCount={eventReportNewItemsCount}
          onPress={() => navigation.navigate('eventReportList')}
        />
      </View>
    </Screen>
  );
}

/** Counted anew whenever the menu comes to the front. */
function useNewEventCount() {
  // Starts at 0, which shows no badge. During a later recount the former number stays until the
  // new one is known.
  const [count, setCount] = useState(0);
  // The menu can stay mounted beneath a page opened from it, so an effect run on mount would miss
  // the return. The callback must keep its identity: a new one at each render would run the effect
  // again, and each setCount could then start another count.
  useFocusEffect(
    useCallback(function refreshEventReportBadge() {
      // Belongs to one visit. Leaving clears it, so an answer that comes late can't overwrite the
      // count of a later visit.
      let isWanted = true;
      countEvents().then(async (total) => {
        const seen = await loadEventReportSeenTotalCount();
        if (isWanted) setCount(getEventReportNewItemsCount(total, seen));
      });
      return () => {
        isWanted = false;
      };
    }, []),
  );
  return count;
}

type ItemProps = { text: string; icon: PictureName; badgeCount?: number; onPress: () => void };

/**
 * The badge is tested with > 0 because a bare 0 would itself be rendered, and React Native refuses
 * text outside a Text.
 */
const ReportsItem = ({ text, icon, badgeCount = 0, onPress }: ItemProps) => (
  <Pressable onPress={onPress}>
    <Row style={styles.item}>
      <Picture name={icon} size={24} color={colors.orangeTheme} />
      <Text color={themeColors.disable} style={{ flex: 1 }}>
        {text}
      </Text>
      {badgeCount > 0 && (
        <View style={styles.badge}>
          <Text size={fonts.verySmallFont} weight="Bold" color={colors.white} align="center">
            {toFaDigit(badgeCount)}
          </Text>
        </View>
      )}
    </Row>
  </Pressable>
);

/**
 * The badge is a circle of 22 for a short number and widens into a pill for a longer one, as only
 * its height is fixed.
 */
const styles = StyleSheet.create({
  menu: { gap: 18, marginTop: 26, marginHorizontal: 16 },
  item: { ...cardShadowStyle, height: 50, gap: 16, paddingHorizontal: 16, backgroundColor: colors.white },
  badge: {
    minWidth: 22,
    height: 22,
    paddingHorizontal: 6,
    borderRadius: 11,
    justifyContent: 'center',
    backgroundColor: colors.orangeTheme,
  },
});
