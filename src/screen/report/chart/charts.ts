import type { StatementChart } from '@/api/answers/reports';
import { asText, toFaDigit } from '@/bank/digits';

export type Point = NonNullable<StatementChart['lineChart']>[number];

/** `value` is its share in percent. */
export type Slice = { title: string; value: number; groupTotal: number; color: string };

export type Chart = { type: 'linear'; values: Point[] } | { type: 'pieChare'; values: Slice[] };

export type ChartChoice = 'lineChart' | 'depositPieChart' | 'withdrawPieChart';

const PALETTE = [
  ...['#EC6B06', '#1A237E', '#b71c1c', '#004D40', '#37474F'],
  ...['#6200EA', '#6D4C41', '#BF360C', '#212121', '#009688'],
];

export function chartOf(data: StatementChart, choice: ChartChoice): Chart {
  if (choice === 'lineChart') {
    const told = (data.lineChart ?? []).filter(({ totalRemain }) => totalRemain != null);
    return { type: 'linear', values: told };
  }
  const values = (data[choice] ?? [])
    .filter(({ groupPercentage }) => groupPercentage > 0)
    .map(({ title, groupPercentage, groupTotal }, index) => ({
      title: asText(title),
      groupTotal,
      value: groupPercentage * 100,
      color: PALETTE[index % PALETTE.length],
    }));
  return { type: 'pieChare', values };
}

/** The sign of a debt stands behind its digits. */
export const amountText = (amount?: number | null) =>
  amount == null ? '' : `${toFaDigit(Math.abs(amount), true)}${amount < 0 ? '-' : ''}`;

export const percentText = ({ value }: Slice) => toFaDigit(String(Number(value.toFixed(2))));

/** A debt is drawn at 0. */
export const heightOf = ({ totalRemain }: Point) => Math.max(Number(totalRemain), 0);

const MOST_DAYS = 5;
const DATE_WIDTH = 52;

/** Five days at once, or as many as have room for their dates. */
export const daysInSight = (days: number, width: number) =>
  Math.max(1, Math.min(days, MOST_DAYS, Math.floor(width / DATE_WIDTH)));

/** Below the lowest balance; and above it, where all are equal. */
const ROOM = 20;

/** The value axis: it begins under the lowest of all balances, ends over the highest in sight, and has round marks. */
export function axisOf(points: Point[], inSight: Point[]) {
  const min = Math.max(0, Math.min(...points.map(heightOf)) - ROOM);
  const highest = Math.max(min, ...inSight.map(heightOf));
  const max = highest + Math.max(ROOM, (highest - min) / 10);
  const rough = (max - min) / 5;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= rough) ?? 10);
  const first = Math.ceil(min / step);
  const marks = Array.from(
    { length: Math.floor(max / step) - first + 1 },
    (_, index) => (first + index) * step,
  );
  return { min, max, marks };
}

/** Where each slice begins and ends, in degrees. Shares that don't add up to 100 still fill the circle. */
export function arcsOf(slices: Slice[]) {
  const whole = slices.reduce((sum, { value }) => sum + value, 0);
  let end = 0;
  return slices.map((slice) => {
    const start = end;
    end += (360 * slice.value) / whole;
    return { slice, start, end };
  });
}
