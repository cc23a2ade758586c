import { type Calendar, calendars, dateOf, dayOf, writeDay } from './calendar';

export const calendarOf = (language: 'fa' | 'en'): Calendar => (language === 'fa' ? 'jalali' : 'gregorian');

const two = (part: number) => String(part).padStart(2, '0');

/** "1403/02/15" in Persian, "2024/05/04" in English; ASCII digits. */
export const dayText = (date: Date, language: 'fa' | 'en') => writeDay(dayOf(date, calendarOf(language)), 2);

export const dayAndTimeText = (date: Date, language: 'fa' | 'en') =>
  `${dayText(date, language)} ${two(date.getHours())}:${two(date.getMinutes())}`;

/** A moment as reports are asked for it: the phone's own clock, with a "Z" that doesn't mean UTC. */
export const requestDate = (date: Date) =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString();

export const readRequestDate = (text: string) => new Date(text.replace('Z', ''));

export const startOfDay = (date: Date) => new Date(new Date(date).setHours(0, 0, 0, 0));
export const endOfDay = (date: Date) => new Date(new Date(date).setHours(23, 59, 59, 999));

export const daysBack = (count: number, now = new Date()) =>
  new Date(new Date(now).setDate(now.getDate() - count));

/** The same day and time so many Gregorian months ago, or the last day of a month that is too short. */
export function monthsBack(count: number, now = new Date()) {
  const first = dateOf({ year: now.getFullYear(), month: now.getMonth() + 1 - count, day: 1 }, 'gregorian');
  const [year, month] = [first.getFullYear(), first.getMonth()];
  const day = Math.min(now.getDate(), calendars.gregorian.monthLength(year, month + 1));
  return new Date(new Date(now).setFullYear(year, month, day));
}

/** Where reports begin unless the customer says otherwise. */
export const twoMonthsBack = (now = new Date()) => monthsBack(2, now);
