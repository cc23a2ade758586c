/*
 * Shows one of three charts of the same statement, with a row of tabs to choose between them. The
 * choice is the only state: chartOf turns it and the data into a chart, whose type decides between
 * the line and the pie with its legend. The charts here are only for looking at, as they get no
 * handlers; the fullscreen button passes the derived chart on to a page where they can be pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StatementChart } from '@/api/answers/reports';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { BalanceLine } from './BalanceLine';
import { type ChartChoice, chartOf } from './charts';
import { FullscreenButton } from './FullscreenButton';
import { Legend } from './Legend';
import { Measured } from './Measured';
import { Pie } from './Pie';

/**
 * Both the card's background and the colour between the pie's slices, so the two must stay equal
 * for those lines to look like gaps.
 */
const GROUND = '#e3e3e3';

/**
 * Key, text and icon of each tab. With as const they keep their literal types, so that a key is
 * accepted as a ChartChoice.
 */
const choices = [
  ['lineChart', 'Statement.chartRemaining', 'lineChart'],
  ['depositPieChart', 'Statement.chartVariz', 'pieChart'],
  ['withdrawPieChart', 'Statement.chartBardasht', 'pieChart'],
] as const;

/** Heads a total statement: its balance over time, or how its deposits or withdrawals split into groups. */
export function ChartCard({ data }: { data: StatementChart }) {
  const { t, byLanguage } = useTranslation();
  const navigation = useAppNavigation();
  const [choice, setChoice] = useState<ChartChoice>('lineChart');
  // Derived at each render, so new data shows under the tab already chosen.
  const chart = chartOf(data, choice);
  // An empty chart loses its fullscreen button but keeps the tabs, since another choice may still
  // have values.
  const isEmpty = chart.values.length === 0;
  // The pie takes at most 40% of the width, to leave room for the legend: an area of 360 by 180
  // gives a pie of 144.
  return (
    <View style={styles.card}>
      {isEmpty ? (
        <View style={styles.area}>
          <Text align="center">{t('Statement.emptyChart')}</Text>
        </View>
      ) : (
        <Measured style={styles.area}>
          {({ width, height }) =>
            chart.type === 'linear' ? (
              <BalanceLine points={chart.values} width={width} height={height} />
            ) : (
              <Row style={styles.pie}>
                <Pie slices={chart.values} size={Math.min(height, width * 0.4)} ground={GROUND} />
                <View style={{ flex: 1, height }}>
                  <Legend slices={chart.values} />
                </View>
              </Row>
            )
          }
        </Measured>
      )}
      <View role="tablist" style={styles.choices}>
        {choices.map(([key, text, icon]) => {
          const isChosen = key === choice;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isChosen}
              onPress={() => setChoice(key)}
              style={{ flex: 1 }}
            >
              <Row style={[styles.choice, isChosen && { borderColor: colors.orangeTheme }]}>
                <Picture name={icon} size={20} color={isChosen ? colors.orangeTheme : colors.grayDarkIcon} />
                <Text size={fonts.smallFont} weight={isChosen ? 'Bold' : 'Medium'} color={colors.grayDarker}>
                  {t(text)}
                </Text>
              </Row>
            </Pressable>
          );
        })}
      </View>
      {!isEmpty && (
        <FullscreenButton
          label={byLanguage('تمام صفحه', 'Full screen')}
          side="right"
          onPress={() => navigation.navigate('FullscreenChart', { chart })}
        />
      )}
    </View>
  );
}

/**
 * The area needs its own height, because Measured lays its content out absolutely and so gets none
 * from it. The transparent border keeps a tab's content in place when it is chosen.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 9, backgroundColor: GROUND },
  area: { height: 180, marginTop: 16, marginHorizontal: 6, justifyContent: 'center' },
  pie: { flex: 1, gap: 12, paddingHorizontal: 8 },
  choices: { flexDirection: 'row-reverse' },
  choice: { height: 44, gap: 6, justifyContent: 'center', borderBottomWidth: 2, borderColor: 'transparent' },
});
