/** A date of either calendar; months count from 1. */
export type Day = { year: number; month: number; day: number };

const MILLISECONDS = 86_400_000;
/** The number of the first of January 1970, counted from the first day of the Jalali calendar. */
const DAY_OF_1970 = 492_268;

/** The number of the year's first day. Leap years follow a cycle of 33 years, which holds from 1178 to 1633. */
const newYear = (year: number) => 365 * (year - 1) + Math.floor((8 * year + 21) / 33);

export const isJalaliLeapYear = (year: number) => newYear(year + 1) - newYear(year) === 366;

export const jalaliMonthLength = (year: number, month: number) => {
  if (month <= 6) return 31;
  return month < 12 || isJalaliLeapYear(year) ? 30 : 29;
};

export function toJalali({ year, month, day }: Day): Day {
  const number = Date.UTC(year, month - 1, day) / MILLISECONDS + DAY_OF_1970;
  const jalaliYear = Math.floor((33 * number + 3) / 12_053) + 1;
  const dayOfYear = number - newYear(jalaliYear);
  const [months, rest] = dayOfYear < 186 ? [0, dayOfYear] : [6, dayOfYear - 186];
  const length = months ? 30 : 31;
  return { year: jalaliYear, month: months + Math.floor(rest / length) + 1, day: (rest % length) + 1 };
}

export function toGregorian({ year, month, day }: Day): Day {
  const dayOfYear = 30 * (month - 1) + Math.min(month - 1, 6) + day - 1;
  const date = new Date((newYear(year) + dayOfYear - DAY_OF_1970) * MILLISECONDS);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
}
