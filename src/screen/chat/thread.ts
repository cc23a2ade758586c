import type { ChatMessage } from '@/api/answers/chat';
import { calendars, readDay } from '@/bank/calendar';
import { asText, type Told } from '@/bank/digits';
import { calendarOf } from '@/bank/periods';
import type { Language } from '@/i18n';

/** `term` is in lower case. */
export const holds = (text: Told, term: string) => asText(text).toLowerCase().includes(term);

export const timeOf = ({ date }: ChatMessage) => asText(date).split(' ')[1]?.slice(0, 5) ?? '';

/** "5 October 23". The bank writes the date in the calendar of the language. */
function dayTitle({ date }: ChatMessage, language: Language) {
  const day = readDay(asText(date).split(' ')[0]);
  if (!day) return '';
  const month = calendars[calendarOf(language)].months[day.month - 1];
  return `${day.day} ${month} ${String(day.year).slice(-2)}`;
}

export type ThreadRow = { message: ChatMessage; day?: string };

/** The messages day by day, the newest first. The latest one of each day but the newest carries its title. */
export function threadRows(chats: ChatMessage[], language: Language): ThreadRow[] {
  const days = new Map<string, ChatMessage[]>();
  for (const message of chats) {
    const title = dayTitle(message, language);
    days.set(title, [...(days.get(title) ?? []), message]);
  }
  return [...days].flatMap(([title, messages], age) =>
    messages.map((message, place) => ({ message, day: age > 0 && place === 0 ? title : undefined })),
  );
}
