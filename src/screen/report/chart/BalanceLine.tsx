/*
 * Draws the balance as a line that scrolls sideways beside a fixed axis of amounts. The scroll
 * offset becomes the first day in sight, and from that day follow both the vertical scale and the
 * stretch of points to draw. An SVG carries the line and dots; over it lies a row of equally wide
 * day columns with the dates, which also take the presses. A pressed point is kept in state, and
 * its figures appear in a marker over the chart.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, Polyline } from 'react-native-svg';
import { readMoment } from '@/bank/dates';
import { toFaDigit } from '@/bank/digits';
import { dayText } from '@/bank/periods';
import { isolate } from '@/commons/ui/isolate';
import { Pressable } from '@/commons/ui/Pressable';
import { useStopSecondTap } from '@/commons/ui/secondTap';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { amountText, axisOf, daysInSight, heightOf, type Point } from './charts';
import type { Size } from './Measured';

type Props = Size & {
  /**
   * Each point gets one column in array order, whatever time lies between two dates.
   */
  points: Point[];
  /** A press on a point shows its figures. */
  isTouchable?: boolean;
};

/**
 * The strip kept free below the plot for the dates; it is also their line height.
 */
const DATES = 22;
/**
 * Room above and below the line, so that dots at the extremes aren't cut. It is also half the
 * height of an axis mark, which centres the mark on its value.
 */
const EDGE = 8;
/**
 * An estimate for one character of an axis amount, used in place of measuring the text.
 */
const DIGIT_WIDTH = 5.8;

/** Jalali in both languages. */
const dateOf = ({ date }: Point) => {
  // A date that can't be read leaves the label empty.
  const day = readMoment(date);
  return day ? toFaDigit(dayText(day, 'fa')) : '';
};

/** The balance over time, a few days at once. Only the days around those are drawn, however many there are. */
export function BalanceLine({ points, width, height, isTouchable = false }: Props) {
  const { t } = useTranslation();
  // Counted in whole days, not pixels: with columns of 50, an offset of 120 gives 2. Scrolling
  // within the same day so changes no state.
  const [scrolled, setScrolled] = useState(0);
  const [selected, setSelected] = useState<Point>();
  // It would hide the figures that the first tap has brought.
  useStopSecondTap(selected);

  // Taken from the maximum of all points, not just those in sight, so the axis keeps its width
  // while scrolling. A text of nine characters gives 9 * 5.8 + 8 = 60.2.
  const axisWidth = amountText(Math.ceil(axisOf(points, points).max)).length * DIGIT_WIDTH + EDGE;
  const inSight = daysInSight(points.length, width - axisWidth);
  const column = (width - axisWidth) / inSight;
  // A scroll view can bounce past its ends, so the day is clamped: with 30 points and 7 in sight
  // it stays within 0 and 23. With fewer points than fit it is 0.
  const first = Math.max(0, Math.min(scrolled, points.length - inSight));
  // The scale follows the days in sight and one neighbour on each side, to which the line runs on.
  // For first 10 and 7 in sight these are days 9 to 17. Without the inner Math.max, a start of -1
  // would count from the end of the array.
  const { min, max, marks } = axisOf(points, points.slice(Math.max(0, first - 1), first + inSight + 1));
  const plotHeight = height - DATES;
  // Screen y grows downwards, so max lands at the top. For a height of 180 the plot is 158 high:
  // max gives 8, min 150, the middle 79. It needs max and min to differ.
  const yOf = (value: number) => EDGE + ((max - value) / (max - min)) * (plotHeight - 2 * EDGE);

  // One screenful is drawn on each side of the one in sight, ready for the next scroll: first 10
  // with 7 in sight gives days 3 to 23. x counts from this start, and the container is shifted by
  // start * column to make up for it. The key is the index in all points, so a day keeps its
  // elements as the stretch moves.
  const start = Math.max(0, first - inSight);
  const drawn = points.slice(start, first + 2 * inSight).map((point, index) => ({
    point,
    key: start + index,
    x: (index + 0.5) * column,
    y: yOf(heightOf(point)),
  }));

  // Serves both as the marker's text and as the column's accessibility label, so the figures can
  // be heard without a press.
  const markerOf = (point: Point) =>
    [
      [t('Statement.markerDate'), dateOf(point)],
      [t('Statement.markerTotalDeposit'), amountText(point.totalDeposit)],
      [t('Statement.markerTotalWithdrawl'), amountText(point.totalWithdrawl)],
      [t('Statement.totalRemain'), amountText(point.totalRemain)],
    ]
      .map(([label, value]) => `${label.trim()} ${isolate(value)}`)
      .join('\n');

  return (
    <View style={{ width, height }}>
      {marks.map((mark) => (
        <View key={mark} style={[styles.mark, { top: yOf(mark) - EDGE }]}>
          <Text
            size={fonts.verySmallFont}
            weight="Bold"
            color="#0D47A1"
            style={[styles.value, { width: axisWidth }]}
          >
            {amountText(mark)}
          </Text>
          <View style={styles.gridLine} />
        </View>
      ))}
      <ScrollView
        horizontal
        decelerationRate={0.99}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setScrolled(Math.round(nativeEvent.contentOffset.x / column))}
        style={{ marginLeft: axisWidth }}
        contentContainerStyle={{ width: column * points.length, height }}
      >
        <View style={[styles.days, { left: start * column }]}>
          <Svg width={drawn.length * column} height={plotHeight} style={styles.line}>
            <Polyline
              points={drawn.map(({ x, y }) => `${x},${y}`).join(' ')}
              fill="none"
              stroke={colors.orangeTheme}
              strokeWidth={2}
            />
            {drawn.map(({ point, key, x, y }) => (
              <Circle key={key} cx={x} cy={y} r={point === selected ? 7 : 4} fill={colors.orangeTheme} />
            ))}
          </Svg>
          {drawn.map(({ point, key }) => {
            // The column takes the full height, so a press anywhere above or below a dot selects
            // its day.
            const day = { width: column, height, justifyContent: 'flex-end' } as const;
            return isTouchable ? (
              <Pressable
                key={key}
                accessibilityLabel={markerOf(point)}
                onPress={() => setSelected(point === selected ? undefined : point)}
                style={[day, point === selected && styles.selected]}
              >
                <DateLabel point={point} width={column} />
              </Pressable>
            ) : (
              <View key={key} style={day}>
                <DateLabel point={point} width={column} />
              </View>
            );
          })}
        </View>
      </ScrollView>
      {selected && (
        // In the half of the chart where the point is not.
        <View
          style={[
            styles.marker,
            yOf(heightOf(selected)) < plotHeight / 2 ? { bottom: 2 * DATES } : { top: 0 },
          ]}
        >
          <Text size={fonts.smallFont} color={colors.white} style={{ lineHeight: 22 }}>
            {markerOf(selected)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Narrow columns get a smaller size to fit the date.
 */
const DateLabel = ({ point, width }: { point: Point; width: number }) => (
  <Text size={width < 62 ? 9 : fonts.verySmallFont} align="center" style={styles.date}>
    {dateOf(point)}
  </Text>
);

/**
 * The marker ignores touches, so the columns beneath it can still be pressed.
 */
const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 2 * EDGE,
    flexDirection: 'row',
    alignItems: 'center',
  },
  value: { textAlign: 'right', paddingRight: 4 },
  gridLine: { flex: 1, height: 1, backgroundColor: '#0000001a' },
  days: { position: 'absolute', flexDirection: 'row' },
  line: { position: 'absolute' },
  date: { lineHeight: DATES },
  selected: { backgroundColor: '#EC6B061a' },
  marker: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: colors.grayHeader,
    pointerEvents: 'none',
  },
});
