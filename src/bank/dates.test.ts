/*
 * Checks how days are written in both calendars and how moments are read on Tehran's clock, with
 * the runtime's own zone data as the measure for the clock.
 */
import { getDateFromString, getMiladiDate, getShamsiDate, readMoment } from './dates';
import { atTehranClock, tehranClock } from './tehranClock';
import { onPhonesEverywhere } from './zones.testing';

test.each([[{ year: 1402, month: 3, day: 15 }], [{ year: 2023, month: 6, day: 5 }]])(
  'writes the day %j in both calendars',
  (day) => {
    expect([getShamsiDate(day), getMiladiDate(day)]).toEqual(['دوشنبه 15 خرداد 1402', 'Monday 5 June 2023']);
  },
);

test('puts slashes into eight digits only', () => {
  expect(['14020315', '1402/03/15', ''].map(getDateFromString)).toEqual(['1402/03/15', '1402/03/15', '']);
});

test("agrees with the zone data on Tehran's clock, from 2008 on", () => {
  const data = new Intl.DateTimeFormat('sv', {
    timeZone: 'Asia/Tehran',
    dateStyle: 'short',
    timeStyle: 'medium',
  });
  // Tehran's midnight is 19:30 UTC in summer time and 20:30 UTC otherwise, and its clock changes
  // there. Each is tried with the second before it.
  const changes = [19.5, 20.5].flatMap((hour) => [hour * 3_600_000 - 1000, hour * 3_600_000]);
  for (let day = Date.UTC(2008, 0, 1); day < Date.UTC(2035, 0, 1); day += 86_400_000)
    for (const change of changes) {
      const moment = new Date(day + change);
      const clock = tehranClock(moment);
      const text = clock.toISOString().slice(0, 19).replace('T', ' ');
      // `expect` runs only on a mismatch, which spares nearly 40,000 passing assertions and names
      // the moment that failed.
      if (text !== data.format(moment)) expect({ moment, text }).toBe(data.format(moment));
      // As summer time ends, an hour comes twice, and its first time counts.
      const back = atTehranClock(clock.getTime());
      if (![0, 3_600_000].includes(moment.getTime() - back.getTime())) expect(back).toEqual(moment);
    }
});

// A time without a zone is Tehran's: midnight is 20:30 UTC in December, but 19:30 in June 2021,
// under summer time. A date alone has no "T", so it stays midnight UTC.
onPhonesEverywhere(() =>
  test.each([
    ['2026-12-27T20:30:00.000Z', '2026-12-27T20:30:00.000Z'],
    ['2026-12-28T00:00:00+03:30', '2026-12-27T20:30:00.000Z'],
    ['2026-12-28T00:00:00', '2026-12-27T20:30:00.000Z'],
    ['2021-06-22T00:00:00.1234567', '2021-06-21T19:30:00.123Z'],
    ['2026-12-28', '2026-12-28T00:00:00.000Z'],
    ['soon', undefined],
    [null, undefined],
  ])('reads the moment %s', (text, moment) => expect(readMoment(text)?.toISOString()).toBe(moment)),
);
