/*
 * Keeps the customers' message threads with the bank's clerks. `firstThreads` gives two customers
 * two threads each; `write` adds a message together with its stock answer, dated a little ahead.
 * That answer is stored at once, so whoever shows a thread must read it through `arrived`, which
 * holds back what is later than the bank's clock.
 */
import type { Bank } from '../bank';
import type { Text } from '../subject';
import { book, newId } from './book';

export const adminGroups: { id: number; title: Text }[] = [
  { id: 1, title: { fa: 'پشتیبانی همراه بانک', en: 'Mobile bank support' } },
  { id: 2, title: { fa: 'امور کارت', en: 'Cards' } },
  { id: 3, title: { fa: 'تسهیلات', en: 'Loans' } },
];

export type Message = {
  id: number;
  body: string;
  /** A clerk's answer lies here before its time has come. */
  at: string;
  applicationId?: number;
  adminUserId?: number;
  isUnread?: boolean;
};

/** The oldest message comes first. */
export type Thread = {
  id: number;
  person: number;
  group: number;
  subject: string;
  isFromOldIb: boolean;
  messages: Message[];
};

const APP = { applicationId: 7 };
const INTERNET_BANK = { applicationId: 1 };
const CLERK = { adminUserId: 41 };
const UNREAD = { ...CLERK, isUnread: true };
const CLERK_NEEDS = 5000;

type FirstMessage = [hoursAgo: number, by: Partial<Message>, body: string];

/**
 * The first answer, 72.9 hours ago, comes six minutes after the question.
 */
const swallowedCard: FirstMessage[] = [
  [73, INTERNET_BANK, 'سلام. کارت من در خودپرداز مانده است. چه کنم؟'],
  [72.9, CLERK, 'سلام. لطفا نشانی خودپرداز را بفرستید.'],
  [49, APP, 'خودپرداز شعبه مرکزی، کنار در ورودی.'],
  [25, UNREAD, 'کارت شما پیدا شد.'],
  [24.9, UNREAD, 'با کارت ملی به شعبه مرکزی بیایید و آن را تحویل بگیرید.'],
];

const earlyPayment: FirstMessage[] = [
  [960, INTERNET_BANK, 'آیا می‌توانم وام را زودتر تسویه کنم؟'],
  [958, CLERK, 'بله. مبلغ تسویه در وضعیت تسهیلات آمده است.'],
];

function firstThreads(bank: Bank): Thread[] {
  // Makes new messages at each call, so the two customers share none. Ids start at 1 in each
  // thread and repeat from one to the next.
  const written = (rows: FirstMessage[]) =>
    rows.map(([hoursAgo, by, body], place) => ({
      ...by,
      id: place + 1,
      body,
      at: new Date(bank.now().getTime() - hoursAgo * 3600_000).toISOString(),
    }));
  return [1, 2].flatMap((person) => [
    {
      id: person * 100 + 1,
      person,
      group: 2,
      subject: 'کارت در خودپرداز',
      isFromOldIb: false,
      messages: written(swallowedCard),
    },
    {
      id: person * 100 + 2,
      person,
      group: 3,
      subject: 'تسویه وام',
      isFromOldIb: true,
      messages: written(earlyPayment),
    },
  ]);
}

export const threads = book<Thread[]>('threads', firstThreads);

/**
 * Sorting is needed because answers are stored ahead of their time: two messages written 2 seconds
 * apart are stored with the times 0, 5, 2, 7 and come out as 0, 2, 5, 7. `filter` makes a new
 * array, so the thread keeps its own order.
 */
export const arrived = (bank: Bank, { messages }: Thread) =>
  messages
    .filter(({ at }) => new Date(at) <= bank.now())
    .sort((one, other) => one.at.localeCompare(other.at));

/** Adds the customer's message, which a clerk answers a little later. */
export function write(bank: Bank, thread: Thread, body: string, stockAnswer: string): Message {
  const after = (delay: number) => new Date(bank.now().getTime() + delay).toISOString();
  const message = { ...APP, id: newId(bank), body, at: after(0) };
  thread.messages.push(message, { ...UNREAD, id: newId(bank), body: stockAnswer, at: after(CLERK_NEEDS) });
  return message;
}
