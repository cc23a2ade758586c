/*
 * Drives the picker as a page does, through its `ref`, then reads the wheels and presses the
 * buttons of the bar. The `ref` and both mocks are shared by the tests, so calls from an earlier
 * test may still be counted in a later one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { JalaliDatePicker, type JalaliDatePickerRef } from './JalaliDatePicker';

const picker = createRef<JalaliDatePickerRef>();
const confirm = jest.fn();
const cancel = jest.fn();
type Props = ComponentProps<typeof JalaliDatePicker>;
const element = (props: Props) => (
  <JalaliDatePicker ref={picker} onConfirm={confirm} onPickerCancel={cancel} {...props} />
);
const open = () => act(() => picker.current?.showPicker());
/**
 * The texts of the wheels in the order year, month, day. It throws when no wheel is drawn.
 */
const shown = () => screen.getAllByRole('slider').map((wheel) => wheel.props['aria-valuetext']);

// The first row takes the 30th of the last month, which exists in 1403 because that is a leap
// year. The second begins on the last day of its range, which still counts as inside, and reads
// "03/09" like "3/9". The third expects midnight where the Jalali rows expect noon.
test.each<[Props, string[], Date]>([
  [
    { type: 'jalali', minDate: '1402/3/5', yearCount: 10, selectedDate: '1403/12/30' },
    ['۱۴۰۳', 'اسفند', '۳۰'],
    new Date('2025-03-20T12:00+03:30'),
  ],
  [
    { minDate: '1402/3/5', maxDate: '1402/3/9', selectedDate: '1402/03/09' },
    ['۱۴۰۲', 'خرداد', '۹'],
    new Date('2023-05-30T12:00+03:30'),
  ],
  [
    { type: 'Gregorian', minDate: '2024/2/1', maxDate: '2024/3/1', selectedDate: '2024/2/29' },
    ['2024', 'February', '29'],
    new Date('2024-02-29T00:00+03:30'),
  ],
])('%j starts at %j and gives %s', (props, start, date) => {
  render(element(props));
  open();
  expect(shown()).toEqual(start);
  fireEvent.press(screen.getByText('انتخاب'));
  expect(confirm).toHaveBeenLastCalledWith(date);
  expect(picker.current?.pickerIsOpen).toBe(false);
});

test('a selected day outside the range leaves the earlier start', () => {
  const range = { minDate: '1402/1/1', maxDate: '1402/12/29' };
  render(element({ ...range, selectedDate: '1402/3/5' }));
  open();
  act(() => picker.current?.hidePicker());
  // The same picker is drawn again, so it still remembers 1402/3/5; 1405 lies past the end of the
  // range and doesn't replace it.
  screen.rerender(element({ ...range, selectedDate: '1405/3/5' }));
  open();
  expect(shown()).toEqual(['۱۴۰۲', 'خرداد', '۵']);
});

test('an earlier start in the other calendar is forgotten', () => {
  render(element({ type: 'Gregorian', minDate: '2026/12/28', yearCount: 10, selectedDate: '2027/1/5' }));
  open();
  act(() => picker.current?.hidePicker());
  // The remembered year 2027 lies far beyond a Jalali range of ten years, so the wheels fall back
  // to `minDate`.
  screen.rerender(element({ minDate: '1405/10/7', yearCount: 10 }));
  open();
  expect(shown()).toEqual(['۱۴۰۵', 'دی', '۷']);
});

test('only a cancel by the customer is reported', () => {
  render(element({ yearCount: 1 }));
  open();
  expect(picker.current?.pickerIsOpen).toBe(true);
  act(() => picker.current?.hidePicker());
  expect([picker.current?.isOpen(), cancel.mock.calls.length]).toEqual([false, 0]);
  open();
  fireEvent.press(screen.getByText('لغو'));
  expect([picker.current?.isOpen(), cancel.mock.calls.length]).toEqual([false, 1]);
});

test('a range without any day confirms nothing', () => {
  // Earlier tests have confirmed days with this mock, and the check below looks at all its calls.
  confirm.mockClear();
  render(element({ minDate: '1402/3/5', maxDate: '1402/3/4' }));
  open();
  fireEvent.press(screen.getByText('انتخاب'));
  expect(confirm).not.toHaveBeenCalled();
});
