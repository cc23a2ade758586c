/*
 * Drives the date picker through its three wheels, as a screen reader and a finger would, and
 * checks both what they show and what is submitted. The clock is fixed, so that "today" is a known
 * Persian date.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { KTVDatePicker } from './KTVDatePicker';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 0, 26, 12) })); // 1404/11/6
afterEach(() => jest.useRealTimers());

const ROW = 40;
const wheel = (name: string) => screen.getByRole('slider', { name });
/** As a phone's screen reader says it. */
const shown = () => ['سال', 'ماه', 'روز'].map((name) => wheel(name).props.accessibilityValue.text).join(' ');
/**
 * Scrolls a wheel to an entry counted from 0: month entry 6 lies at 240 and is the seventh month.
 */
const turn = (name: string, index: number) =>
  fireEvent.scroll(wheel(name), { nativeEvent: { contentOffset: { x: 0, y: index * ROW } } });

const submit = jest.fn();
const years = { startYear: 1400, endYear: 1410 };
/**
 * `props` come last, so a case can replace the years or the submit handler.
 */
const draw = (props: ComponentProps<typeof KTVDatePicker>) =>
  render(<KTVDatePicker isOpen {...years} onSubmit={submit} {...props} />);

// A given date wins over `isToday`, a year before the range is raised to its first, and years of 0
// give a range starting at 1330.
test.each([
  [{ selectedDate: '1402/7/5' }, '۱۴۰۲ مهر ۵'],
  [{ selectedDate: '۱۴۰۲/۰۷/۰۵', isToday: true }, '۱۴۰۲ مهر ۵'],
  [{ selectedDate: '1399/7/5' }, '۱۴۰۰ مهر ۵'],
  [{ isToday: true }, '۱۴۰۴ بهمن ۶'],
  [{}, '۱۴۰۰ فروردین ۱'],
  [{ startYear: 0, endYear: 0 }, '۱۳۳۰ فروردین ۱'],
])('%j opens at %s', (props, expected) => {
  draw(props);
  expect(shown()).toBe(expected);
});

// Month 7 has 30 days, so day 31 drops to 30. Year 1403 is a leap year and 1404 is not, so day 30
// of month 12 drops to 29.
test.each([
  ['1403/6/31', 'ماه', 6, '1403/07/30'],
  ['1403/12/30', 'سال', 4, '1404/12/29'],
  ['1403/12/29', 'روز', 29, '1403/12/30'],
  ['1403/1/1', 'روز', 0, '1403/01/01'],
])('from %s, the wheel %s turned to entry %i gives %s, as shown', (selectedDate, name, index, expected) => {
  draw({ selectedDate });
  turn(name, index);
  // The wheel counts from 0, so day 30 is entry 29. This makes sure the wheel moved along with the
  // submitted date.
  expect(wheel('روز').props['aria-valuenow']).toBe(Number(expected.slice(-2)) - 1);
  fireEvent.press(screen.getByText('تایید'));
  expect(submit).toHaveBeenLastCalledWith(expected);
});

test('a day that a shorter month has lowered stays lowered', () => {
  draw({ selectedDate: '1403/6/31' });
  turn('ماه', 6);
  turn('ماه', 5);
  expect(shown()).toBe('۱۴۰۳ شهریور ۳۰');
});

test('opens anew at the given date, not where the wheels were left', () => {
  const closed = <KTVDatePicker selectedDate="1402/7/5" {...years} />;
  draw({ selectedDate: '1402/7/5' });
  turn('ماه', 2);
  screen.rerender(closed);
  // Lets whatever is timed on closing finish before the picker opens again.
  jest.runAllTimers();
  screen.rerender(<KTVDatePicker isOpen selectedDate="1402/7/5" {...years} />);
  expect(shown()).toBe('۱۴۰۲ مهر ۵');
});
