import { type Calendar, calendars, dayOf, writeDay } from './calendar';
import { atTehranClock, tehranClock } from './tehranClock';

export const calendarOf = (language: 'fa' | 'en'): Calendar => (language === 'fa' ? 'jalali' : 'gregorian');

/** "1403/02/15" in Persian, "2024/05/04" in English; ASCII digits. */
export const dayText = (date: Date, language: 'fa' | 'en') => writeDay(dayOf(date, calendarOf(language)), 2);

/** A moment as reports are asked for it: Tehran's clock, with a "Z" that doesn't mean UTC. */
export const requestDate = (date: Date) => tehranClock(date).toISOString();

export const readRequestDate = (text: string) => atTehranClock(Date.parse(text));

export const dayAndTimeText = (date: Date, language: 'fa' | 'en') =>
  `${dayText(date, language)} ${requestDate(date).slice(11, 16)}`;

/** Turns Tehran's clock, by the setters of UTC. */
function turned(date: Date, turn: (clock: Date) => unknown) {
  const clock = tehranClock(date);
  turn(clock);
  return atTehranClock(clock.getTime());
}

export const startOfDay = (date: Date) => turned(date, (clock) => clock.setUTCHours(0, 0, 0, 0));
export const endOfDay = (date: Date) => turned(date, (clock) => clock.setUTCHours(23, 59, 59, 999));

export const daysBack = (count: number, now = new Date()) =>
  turned(now, (clock) => clock.setUTCDate(clock.getUTCDate() - count));

/** The same day and time so many Gregorian months ago, or the last day of a month that is too short. */
export const monthsBack = (count: number, now = new Date()) =>
  turned(now, (clock) => {
    const day = clock.getUTCDate();
    clock.setUTCMonth(clock.getUTCMonth() - count, 1);
    const length = calendars.gregorian.monthLength(clock.getUTCFullYear(), clock.getUTCMonth() + 1);
    clock.setUTCDate(Math.min(day, length));
  });

/** Where reports begin unless the customer says otherwise. */
export const twoMonthsBack = (now = new Date()) => monthsBack(2, now);
