/*
 * Checks the arithmetic of the report charts on inputs small enough to work out by hand. One
 * helper turns bare balances into line points; the other sends bare shares through `chartOf`, so
 * the slice tests also cover its filtering, percentages and colours.
 */
import { amountText, arcsOf, axisOf, chartOf, daysInSight, percentText, type Slice } from './charts';

const pointsOf = (...balances: number[]) =>
  balances.map((totalRemain) => ({
    date: '2026-03-21T00:00:00',
    totalRemain,
    totalDeposit: 0,
    totalWithdrawl: 0,
  }));

const slicesOf = (...shares: number[]) =>
  chartOf(
    { depositPieChart: shares.map((groupPercentage) => ({ title: '', groupTotal: 1, groupPercentage })) },
    'depositPieChart',
  ).values as Slice[];

// For the single 500 the axis runs from 500 - 20 = 480 to 520; a fifth of that is 8, so the step
// becomes 10 and gives five marks. A start of 10 - 20 is cut to 0.
test.each([
  ['one point', [500], 480],
  ['equal values', [9e12, 9e12, 9e12], 9e12 - 20],
  ['nothing but zero', [0, 0], 0],
  ['a low balance', [10, 700], 0],
  ['a debt', [-4000, 148_600_000], 0],
])('the axis has room and marks for %s', (_, balances, start) => {
  const points = pointsOf(...balances);
  const { min, max, marks } = axisOf(points, points);
  expect(min).toBe(start);
  expect(max).toBeGreaterThan(Math.max(...balances));
  expect(marks.length).toBeGreaterThanOrEqual(2);
  expect(marks.filter((mark) => mark < min || mark > max || !Number.isInteger(mark))).toEqual([]);
});

// A date takes 52 points: 212 holds four, 700 would hold thirteen but is capped at five.
test.each([
  [30, 700, 5],
  [30, 212, 4],
  [2, 212, 2],
  [30, 0, 1],
])('of %i days, %i points of width show %i', (days, width, shown) => {
  expect(daysInSight(days, width)).toBe(shown);
});

test('a kind without a name has none', () => {
  const depositPieChart = [{ title: null as never, groupTotal: 1, groupPercentage: 0.5 }];
  expect(chartOf({ depositPieChart }, 'depositPieChart').values).toMatchObject([{ title: '', value: 50 }]);
});

test('an answer without a list is an empty chart', () => {
  expect(chartOf({}, 'lineChart').values).toEqual([]);
  expect(chartOf({}, 'withdrawPieChart').values).toEqual([]);
});

// The shares 0 and -1 drop out before colours are dealt, so the ten colours start at the first
// slice kept.
test('groups without a share are left out, and the eleventh takes the first colour again', () => {
  const slices = slicesOf(0, ...Array(11).fill(1 / 11), -1);
  expect(slices).toHaveLength(11);
  expect([slices[0].color, slices[10].color]).toEqual(['#EC6B06', '#EC6B06']);
});

test('slices fill the circle whatever their shares add up to', () => {
  expect(arcsOf(slicesOf(0.25, 0.25)).map(({ end }) => end)).toEqual([180, 360]);
});

test("figures are written in the language's digits, a debt with its sign behind", () => {
  expect(amountText(-1_234_567)).toBe('۱,۲۳۴,۵۶۷-');
  expect(amountText(0)).toBe('۰');
  expect(percentText(slicesOf(1 / 3)[0])).toBe('۳۳.۳۳');
});
