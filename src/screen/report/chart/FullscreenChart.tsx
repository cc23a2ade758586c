/*
 * Shows the chart handed over in the route's params in the largest room there is, and here it can
 * be pressed. Measured passes the size on, again after each turn, to the balance line or to the
 * pie with its figures. The page computes nothing from the statement itself, so it shows the chart
 * as it was when opened.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@/commons/ktv/Screen';
import { useStopSecondTap } from '@/commons/ui/secondTap';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { holdLandscape } from '@/platform/orientation';
import { useSafeAreaInsets } from '@/platform/safeArea';
import type { PageProps } from '@/state/navigation';
import { BalanceLine } from './BalanceLine';
import { amountText, type Chart, percentText, type Slice } from './charts';
import { FullscreenButton } from './FullscreenButton';
import { Legend } from './Legend';
import { Measured, type Size } from './Measured';
import { Pie } from './Pie';

/** The chart of a statement's card, with the phone on its side. */
export default function FullscreenChart({
  navigation,
  route,
}: PageProps<'FullscreenChart', { chart: Chart }>) {
  const { t } = useTranslation();
  // On its side, the phone may have its notch or rounded corners at the left or right.
  const { left, right } = useSafeAreaInsets();
  // Missing params and an empty chart end in the same text, with the button for going back still
  // there.
  const chart = route.params?.chart;
  // The empty list runs it once per visit, not at each render. What it returns goes to React as
  // the effect's cleanup.
  useEffect(holdLandscape, []);
  return (
    <Screen backgroundColor={colors.white} notchBottomColor={colors.white}>
      <View style={[styles.page, { marginLeft: left, marginRight: right }]}>
        {chart?.values.length ? (
          <Measured style={styles.area}>
            {(size) =>
              chart.type === 'linear' ? (
                <BalanceLine points={chart.values} {...size} isTouchable />
              ) : (
                <Shares slices={chart.values} {...size} />
              )
            }
          </Measured>
        ) : (
          <Text align="center">{t('Statement.emptyChart')}</Text>
        )}
        <FullscreenButton label={t('common.goBack')} side="left" onPress={navigation.goBack} />
      </View>
    </Screen>
  );
}

/** Pie and figures side by side; one above the other in a window that can't turn. */
function Shares({ slices, width, height }: Size & { slices: Slice[] }) {
  const { t } = useTranslation();
  // Shared by the pie and the legend, so a press in either marks the slice in both. They compare
  // by identity, so it has to be an object out of slices. A press beside the pie's slices gives
  // undefined, which also closes the panel.
  const [selected, setSelected] = useState<Slice>();
  // It would hide the figures that the first tap has brought.
  useStopSecondTap(selected);
  const isWide = width > height;
  // The pie has to fit its half of the window: 700 by 320 gives min(350, 320) = 320, and 360 by
  // 600 gives min(360, 300) = 300.
  const size = isWide ? Math.min(width / 2, height) : Math.min(width, height / 2);
  return (
    <View style={{ flex: 1, flexDirection: isWide ? 'row' : 'column' }}>
      <View style={styles.pie}>
        <Pie slices={slices} size={size} ground={colors.white} selected={selected} onSelect={setSelected} />
      </View>
      <View style={styles.figures}>
        <Legend slices={slices} selected={selected} onSelect={setSelected} />
        {selected && (
          <View role="status" style={[styles.panel, { borderColor: selected.color }]}>
            <Text>{t('Statement.name') + selected.title}</Text>
            <Text>{t('Statement.totalGroup') + amountText(selected.groupTotal)}</Text>
            <Text>{t('Statement.percent') + percentText(selected)}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The area starts 40 down to clear the button, which ends at 36: 4 from the top, then 24 of
 * picture and 4 of padding on either side.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  area: { flex: 1, margin: 8, marginTop: 40 },
  pie: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  figures: { flex: 1, gap: 8, paddingHorizontal: 16 },
  panel: { gap: 2, padding: 10, borderTopWidth: 4, backgroundColor: colors.grayGradientLight },
});
