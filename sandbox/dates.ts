import type { Language } from './subject';

const calendars = Object.fromEntries(
  Object.entries({ fa: 'persian', en: 'gregory' }).map(([lang, calendar]) => [
    lang,
    new Intl.DateTimeFormat('en', {
      calendar,
      timeZone: 'Asia/Tehran',
      hourCycle: 'h23',
      ...{ year: 'numeric', month: '2-digit', day: '2-digit', hour: '2-digit', minute: '2-digit' },
    }),
  ]),
);

/** "1403/02/15 09:30" in Persian, "2024/05/04 09:30" in English; `time` false leaves the clock out. */
export function dateText(date: Date | string, lang: Language, time = true) {
  const parts = Object.fromEntries(
    calendars[lang].formatToParts(new Date(date)).map(({ type, value }) => [type, value]),
  );
  const day = `${parts.year}/${parts.month}/${parts.day}`;
  return time ? `${day} ${parts.hour}:${parts.minute}` : day;
}

/** Tells whether a moment lies between two of the app's date texts; an empty one sets no bound. */
export function periodOf(startText: string, endText: string) {
  // Tehran's time, in spite of its "Z".
  const [start, end] = [startText, endText].map((text) => Date.parse(text.replace(/Z$/, '+03:30')));
  return (at: string) => !(Date.parse(at) < start) && !(Date.parse(at) > end);
}
