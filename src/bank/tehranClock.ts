// Imports nothing: the sandbox bank, which runs without the app, takes it too.

const HOUR = 3_600_000;
const OFFSET = 3.5 * HOUR;

/** The summer time that Tehran had until 2022: from the first of Farvardin to the 30th of Shahrivar. */
function isSummerTime(moment: number) {
  const year = new Date(moment).getUTCFullYear();
  if (year < 2008 || year > 2022) return false;
  const day = year % 4 ? 21 : 20;
  return moment >= Date.UTC(year, 2, day, 20, 30) && moment < Date.UTC(year, 8, day, 19, 30);
}

/**
 * What the clocks in Tehran show at a moment, as the UTC parts of a date. The bank's days and hours are
 * Tehran's. The phone's own may be another country's, and many phones in Iran still know summer time.
 */
export function tehranClock(moment: Date) {
  const time = moment.getTime();
  return new Date(time + OFFSET + (isSummerTime(time) ? HOUR : 0));
}

/** The moment at which the clocks in Tehran show the UTC parts of a date. */
export function atTehranClock(clock: number) {
  const inSummer = clock - OFFSET - HOUR;
  return new Date(isSummerTime(inSummer) ? inSummer : clock - OFFSET);
}
