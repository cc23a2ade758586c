import { dayOf, writeDay } from '@/bank/calendar';

/** Today in the Jalali calendar, in ASCII digits: "1402/3/5" and "1402". */
export function useDate() {
  const today = dayOf(new Date(), 'jalali');
  return { getCurrentDate: writeDay(today), getCurrentYear: String(today.year) };
}
