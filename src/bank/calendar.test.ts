/*
 * Checks which days, months and years can be chosen within a range, and how days are read from
 * text. The rows write days as text, which `readDay` turns into records and `writeDay` turns back
 * for the comparison.
 */
import { type Calendar, choicesAt, readDay, writeDay } from './calendar';

const ends = (numbers: number[]) => `${numbers[0]}-${numbers.at(-1)}`;

// The year is brought into the range first, then the month, then the day. For 1400/1/1 in a range
// from 1402/3/5 that gives 1402, then month 3, then day 5. Month lengths count as well: 1403/12
// has 30 days, 1404/12 only 29.
test.each<[Calendar, string, string, string, string, string, string]>([
  // from, to, wanted, what counts, months, days
  ['jalali', '1402/1/1', '1404/12/31', '1403/12/30', '1403/12/30', '1-12', '1-30'],
  ['jalali', '1402/1/1', '1404/12/31', '1404/12/30', '1404/12/29', '1-12', '1-29'],
  ['jalali', '1402/1/1', '1404/12/31', '1403/7/31', '1403/7/30', '1-12', '1-30'],
  ['jalali', '1402/3/5', '1402/3/9', '1402/3/31', '1402/3/9', '3-3', '5-9'],
  ['jalali', '1402/3/5', '1404/2/9', '1400/1/1', '1402/3/5', '3-12', '5-31'],
  ['jalali', '1402/3/5', '1404/2/9', '1404/2/1', '1404/2/1', '1-2', '1-9'],
  ['gregorian', '2023/1/1', '2025/12/31', '2024/2/31', '2024/2/29', '1-12', '1-29'],
  ['gregorian', '2023/1/1', '2025/12/31', '2025/2/31', '2025/2/28', '1-12', '1-28'],
])('%s from %s to %s offers beside %s the day %s', (calendar, from, to, wanted, counts, months, days) => {
  // The day of zeros only satisfies the type, as every text in the rows can be read.
  const day = (text: string) => readDay(text) ?? { year: 0, month: 0, day: 0 };
  const choices = choicesAt({ calendar, from: day(from), to: day(to) }, day(wanted));
  // Narrows the type for the lines below; each range here holds at least one day.
  if (!choices) throw new Error('no choices');
  expect([writeDay(choices.day), ends(choices.months), ends(choices.days)]).toEqual([counts, months, days]);
});

test('a range that ends before it starts offers nothing', () => {
  const from = { year: 1402, month: 3, day: 5 };
  expect(choicesAt({ calendar: 'jalali', from, to: { ...from, day: 4 } }, from)).toBeUndefined();
});

test('reads days in any digits, and nothing else', () => {
  const day = { year: 1402, month: 7, day: 5 };
  // A missing or empty part becomes NaN or 0, both falsy, so "1402" alone gives no day.
  expect(['1402/7/5', '۱۴۰۲/۰۷/۰۵', '', '1402', undefined].map(readDay)).toEqual([
    day,
    day,
    undefined,
    undefined,
    undefined,
  ]);
});
