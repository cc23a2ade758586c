import { asText, type Told } from './digits';
import { type Day, toGregorian, toJalali } from './jalali';
import { atTehranClock } from './tehranClock';

export const persianMonths = [
  'فروردین',
  'اردیبهشت',
  'خرداد',
  'تیر',
  'مرداد',
  'شهریور',
  'مهر',
  'آبان',
  'آذر',
  'دی',
  'بهمن',
  'اسفند',
];
export const englishMonths = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

const persianWeekdays = ['یکشنبه', 'دوشنبه', 'سه‌شنبه', 'چهارشنبه', 'پنج‌شنبه', 'جمعه', 'شنبه'];
const englishWeekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** Years below 2000 are Jalali ones. */
const gregorian = (date: Day) => (date.year < 2000 ? toGregorian(date) : date);

const weekday = ({ year, month, day }: Day) => new Date(Date.UTC(year, month - 1, day)).getUTCDay();

/** "دوشنبه 15 خرداد 1402" */
export function getShamsiDate(date: Day) {
  const day = gregorian(date);
  const jalali = toJalali(day);
  return `${persianWeekdays[weekday(day)]} ${jalali.day} ${persianMonths[jalali.month - 1]} ${jalali.year}`;
}

/** "Monday 5 June 2023" */
export function getMiladiDate(date: Day) {
  const { year, month, day } = gregorian(date);
  return `${englishWeekdays[weekday({ year, month, day })]} ${day} ${englishMonths[month - 1]} ${year}`;
}

/** Puts slashes into an eight-digit date; any other text stays as it is. */
export function getDateFromString(date: Told) {
  const text = asText(date);
  return text.length === 8 ? `${text.slice(0, 4)}/${text.slice(4, 6)}/${text.slice(6)}` : text;
}

/** A moment that the bank tells. Without a zone it is Tehran's time; nothing if it can't be read. */
export function readMoment(told: Told) {
  const text = asText(told);
  const isByClock = /T[\d:.]+$/.test(text);
  const time = Date.parse(isByClock ? `${text}Z` : text);
  if (Number.isNaN(time)) return undefined;
  return isByClock ? atTehranClock(time) : new Date(time);
}
