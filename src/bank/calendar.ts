import { englishMonths, persianMonths } from './dates';
import { convertNumberToEnglish } from './digits';
import { type Day, jalaliMonthLength, toGregorian, toJalali } from './jalali';
import { atTehranClock, tehranClock } from './tehranClock';

const same = (day: Day) => day;

export const calendars = {
  jalali: {
    months: persianMonths,
    monthLength: jalaliMonthLength,
    fromGregorian: toJalali,
    toGregorian,
  },
  gregorian: {
    months: englishMonths,
    monthLength: (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate(),
    fromGregorian: same,
    toGregorian: same,
  },
};
export type Calendar = keyof typeof calendars;

/** The day that a moment falls on in Tehran. */
export function dayOf(date: Date, calendar: Calendar): Day {
  const clock = tehranClock(date);
  return calendars[calendar].fromGregorian({
    year: clock.getUTCFullYear(),
    month: clock.getUTCMonth() + 1,
    day: clock.getUTCDate(),
  });
}

/** The moment at which an hour of the day begins in Tehran. */
export function dateOf(day: Day, calendar: Calendar, hour = 0, minute = 0) {
  const gregorian = calendars[calendar].toGregorian(day);
  return atTehranClock(Date.UTC(gregorian.year, gregorian.month - 1, gregorian.day, hour, minute));
}

/** "1402/3/5", or "1402/03/05" with two digits for month and day. */
export const writeDay = ({ year, month, day }: Day, digits = 1) =>
  [year, month, day].map((part) => String(part).padStart(digits, '0')).join('/');

/** Reads what `writeDay` writes, in any digits. */
export function readDay(text?: string): Day | undefined {
  const [year, month, day] = convertNumberToEnglish(text).split('/').map(Number);
  return year && month && day ? { year, month, day } : undefined;
}

/** Both ends belong to it. As the end of any month, day 31 will do. */
export type DayRange = { calendar: Calendar; from: Day; to: Day };

const order = ({ year, month, day }: Day) => (year * 100 + month) * 100 + day;
export const isWithin = ({ from, to }: DayRange, day: Day) =>
  order(from) <= order(day) && order(day) <= order(to);

const within = (value: number, first: number, last: number) => Math.min(Math.max(value, first), last);
const span = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, at) => first + at);

/**
 * The day of the range that is nearest to the wanted one, among the years, months and days that can be
 * chosen beside it. Nothing when the range holds no day.
 */
export function choicesAt({ calendar, from, to }: DayRange, wanted: Day) {
  if (order(from) > order(to)) return undefined;
  const year = within(wanted.year, from.year, to.year);
  const firstMonth = year === from.year ? from.month : 1;
  const lastMonth = year === to.year ? to.month : 12;
  const month = within(wanted.month, firstMonth, lastMonth);
  const firstDay = year === from.year && month === from.month ? from.day : 1;
  const length = calendars[calendar].monthLength(year, month);
  const lastDay = year === to.year && month === to.month ? Math.min(to.day, length) : length;
  return {
    day: { year, month, day: within(wanted.day, firstDay, lastDay) },
    years: span(from.year, to.year),
    months: span(firstMonth, lastMonth),
    days: span(firstDay, lastDay),
  };
}
