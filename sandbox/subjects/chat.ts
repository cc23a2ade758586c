/*
 * Serves a person's conversations with groups of admins: listing, reading, answering, starting and
 * deleting them. Threads of all persons lie in one list in the bank, and the handlers reach
 * existing ones through `own` or `threadOf`, so another person's thread is refused just like an
 * unknown id. Messages are read through `arrived` and added through `write`, which also gets a
 * stock answer in the asker's language. Opening a thread clears the unread marks that the list and
 * the notification count add up.
 */
import type { AdminGroups, ChatMessage, ChatThread, Conversations } from '@/api/answers/chat';
import type { NotificationCount } from '@/api/answers/profile';
import { newId } from '../books/book';
import { adminGroups, arrived, type Message, type Thread, threads, write } from '../books/conversations';
import { dateText } from '../dates';
import { type CustomerQuestion, type Language, refuse, subject } from '../subject';

const stockAnswer = {
  fa: 'پیام شما رسید. همکاران ما به‌زودی پاسخ می‌دهند.',
  en: 'We have your message. A colleague will answer shortly.',
};

/** Conversations belong to whoever logs in, not to the profile. */
const own = ({ bank, user }: CustomerQuestion) =>
  threads(bank).filter(({ person }) => person === user.person);

const threadOf = (question: CustomerQuestion, field: string) =>
  own(question).find(({ id }) => id === question.sent.number(field)) ??
  refuse('این مکالمه یافت نشد.', 'There is no such conversation.');

/**
 * A group that isn't in the list gives an empty title instead of an error.
 */
const groupTitle = ({ group }: Thread, lang: Language) =>
  adminGroups.find(({ id }) => id === group)?.title[lang] ?? '';

const unread = (messages: Message[]) => messages.filter(({ isUnread }) => isUnread).length;

/**
 * `isUnread` is left out of the answer and `at` is replaced by a date text. The null comes before
 * the spread, so a message's own `adminUserId` overrides it.
 */
const shown = ({ at, isUnread, ...message }: Message, lang: Language): ChatMessage => ({
  adminUserId: null,
  ...message,
  date: dateText(at, lang),
});

/**
 * Trimming serves the test alone: a body of mere spaces is refused, but one that passes keeps its
 * outer spaces.
 */
const bodyOf = ({ sent }: CustomerQuestion) =>
  sent.text('Body').trim() ? sent.text('Body') : refuse('متن پیام خالی است.', 'The message is empty.');

export const chat = subject((on) => {
  on.get<AdminGroups>('Chat/AdminGroupList', ({ lang }) => ({
    list: adminGroups.map(({ id, title }) => ({ id, title: title[lang] })),
  }));

  on.get<NotificationCount>('Chat/GetNotificationCount', (question) => ({
    result: unread(own(question).flatMap((thread) => arrived(question.bank, thread))),
  }));

  // `date` stays the stored `at`, because the descending sort compares it as text. A thread in
  // which nothing has arrived has an empty date and sorts last.
  on.get<Conversations>('Chat/GetList', (question) => ({
    list: own(question)
      .map((thread) => {
        const messages = arrived(question.bank, thread);
        return {
          id: thread.id,
          subject: thread.subject,
          isFromOldIb: thread.isFromOldIb,
          adminGroupTitle: groupTitle(thread, question.lang),
          date: messages.at(-1)?.at ?? '',
          unreadMessageCount: unread(messages),
        };
      })
      .sort((one, other) => other.date.localeCompare(one.date)),
  }));

  on.get<ChatThread>('Chat/Details', (question) => {
    const { bank, lang } = question;
    const thread = threadOf(question, 'id');
    const messages = arrived(bank, thread);
    // The mark is cleared on the message objects themselves. `shown` drops the mark anyway, so
    // doing this before the answer is built changes nothing in it.
    for (const message of messages) message.isUnread = false;
    return {
      chatHeadId: thread.id,
      subject: thread.subject,
      adminGroupTitle: groupTitle(thread, lang),
      chats: messages.map((message) => shown(message, lang)).reverse(),
    };
  });

  on.post<ChatMessage>('Chat/AddReply', (question) => {
    const { bank, lang } = question;
    // The thread is looked up before the body is read, and both before `write` runs, so a refusal
    // adds no message.
    return shown(write(bank, threadOf(question, 'ChatHeadId'), bodyOf(question), stockAnswer[lang]), lang);
  });

  on.post('Chat/AddMessage', (question) => {
    const { bank, lang, sent, user } = question;
    // `bodyOf` refuses within this line, so an empty body is reported ahead of an unknown receiver
    // or a missing subject.
    const [group, subject, body] = [sent.number('AdminGroupId'), sent.text('Subject'), bodyOf(question)];
    if (!adminGroups.some(({ id }) => id === group)) refuse('گیرنده یافت نشد.', 'There is no such receiver.');
    if (!subject) refuse('موضوع را بنویسید.', 'The subject is missing.');
    // Built after all the checks, so a refused request leaves no empty thread behind.
    const thread = { id: newId(bank), person: user.person, group, subject, isFromOldIb: false, messages: [] };
    threads(bank).push(thread);
    write(bank, thread, body, stockAnswer[lang]);
  });

  on.get('Chat/DeleteMessage/:id', (question) => {
    const all = threads(question.bank);
    // `own` filters into a new array but keeps the same objects, so `indexOf` finds the thread in
    // the full list. An unknown id must be refused first: -1 would make `splice` remove the last
    // thread.
    all.splice(all.indexOf(threadOf(question, 'id')), 1);
  });
});
