/*
 * Compares the calendar arithmetic with the Persian calendar of Intl, day by day and in both
 * directions, and checks some leap years on their own.
 */
import { isJalaliLeapYear, jalaliMonthLength, toGregorian, toJalali } from './jalali';

const persian = new Intl.DateTimeFormat('en-u-ca-persian', { dateStyle: 'short', timeZone: 'UTC' });

// Days are stepped in UTC, where each has the same length. Expectations are made only after a
// mismatch, which spares some ninety thousand of them.
test('agrees with the phone maker’s calendar on every day of 250 years, both ways', () => {
  for (let time = Date.UTC(1850, 0, 1); time < Date.UTC(2100, 0, 1); time += 86_400_000) {
    const date = new Date(time);
    const day = { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
    const jalali = toJalali(day);
    const expected = persian.format(date).split(' ')[0];
    if (`${jalali.month}/${jalali.day}/${jalali.year}` !== expected) expect({ day, jalali }).toBe(expected);
    // This expectation can't pass; it is there to print the date.
    if (jalali.day > jalaliMonthLength(jalali.year, jalali.month)) expect(jalali).toBe('within its month');
    const back = toGregorian(jalali);
    if (back.year !== day.year || back.month !== day.month || back.day !== day.day) expect(back).toEqual(day);
  }
});

// The gap is usually four years, but five from 1403 to 1408.
test('knows leap years', () => {
  expect([1399, 1400, 1403, 1404, 1408].map(isJalaliLeapYear)).toEqual([true, false, true, false, true]);
});
