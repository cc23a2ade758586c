/*
 * Checks that days, report times and steps back in time follow Tehran's clock. The tests are
 * wrapped in onPhonesEverywhere, and their expected moments are written in UTC, or with the "Z"
 * that reports put on Tehran's time.
 */
import { dateOf, dayOf, writeDay } from './calendar';
import { dayAndTimeText, daysBack, endOfDay, monthsBack, requestDate, startOfDay } from './periods';
import { onPhonesEverywhere } from './zones.testing';

onPhonesEverywhere(() => {
  // Midnight in Tehran is 20:30 UTC of the day before, or 19:30 under summer time. On 1400/01/02
  // the clock went from midnight to one, so that day begins at 01:00.
  test.each([
    ['1405/10/07', { year: 1405, month: 10, day: 7 }, '2026-12-27T20:30:00.000Z'],
    ['a summer day of today', { year: 1406, month: 4, day: 1 }, '2027-06-21T20:30:00.000Z'],
    [
      'a summer day when Tehran had summer time',
      { year: 1400, month: 4, day: 1 },
      '2021-06-21T19:30:00.000Z',
    ],
    ['the day whose first hour was left out', { year: 1400, month: 1, day: 2 }, '2021-03-21T20:30:00.000Z'],
  ])('%s begins when it does in Tehran, and is read back', (_, day, moment) => {
    const date = dateOf(day, 'jalali');
    expect(date.toISOString()).toBe(moment);
    expect(dayOf(date, 'jalali')).toEqual(day);
    // One millisecond earlier must be another day, which proves that the moment is the very first.
    expect(writeDay(dayOf(new Date(date.getTime() - 1), 'jalali'))).not.toBe(writeDay(day));
  });

  // Still the 29th in most of the world.
  const now = new Date('2024-03-29T21:35:09.123Z');

  // Days that a month lacks become its last: 30 March goes back to 29 February, and 31 January,
  // four months back, to 30 September.
  test.each([
    ['now', () => now, '2024-03-30T01:05:09.123Z'],
    ['the beginning of the day', () => startOfDay(now), '2024-03-30T00:00:00.000Z'],
    ['its end', () => endOfDay(now), '2024-03-30T23:59:59.999Z'],
    ['a week ago', () => daysBack(7, now), '2024-03-23T01:05:09.123Z'],
    ['a month ago, which was shorter', () => monthsBack(1, now), '2024-02-29T01:05:09.123Z'],
    [
      'one in the year before',
      () => monthsBack(4, new Date('2024-01-31T00:00+03:30')),
      '2023-09-30T00:00:00.000Z',
    ],
  ])("asks for reports by Tehran's clock: %s", (_, date, text) => expect(requestDate(date())).toBe(text));

  // The language changes only the calendar; the time stays the same.
  test('writes the day and the time in Tehran', () =>
    expect([dayAndTimeText(now, 'fa'), dayAndTimeText(now, 'en')]).toEqual([
      '1403/01/11 01:05',
      '2024/03/30 01:05',
    ]));
});
