import { writeDay } from '@/bank/calendar';
import { convertNumberToEnglish } from '@/bank/digits';
import { toJalali } from '@/bank/jalali';
import { dayAndTimeText } from '@/bank/periods';

/**
 * The bank's "year/month/day hour:minute" of either calendar as a Jalali one; the phone's time where it can't
 * be read. The bank's clock is Tehran's, so the text never passes through a `Date`.
 */
export function jalaliMoment(dateTime?: string | null) {
  const parts = /^(\d{4})\/(\d\d?)\/(\d\d?) (\d\d:\d\d)/.exec(convertNumberToEnglish(dateTime));
  if (!parts) return dayAndTimeText(new Date(), 'fa');
  const [year, month, day] = parts.slice(1, 4).map(Number);
  return `${writeDay(year < 2000 ? { year, month, day } : toJalali({ year, month, day }), 2)} ${parts[4]}`;
}
