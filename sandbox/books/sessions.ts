import { randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import { type Question, refuse } from '../subject';
import { book } from './book';
import { type User, users } from './people';

const MINUTE = 60_000;
const IDLE = 15 * MINUTE;
const DAY = 24 * 60 * MINUTE;

type Session = {
  username: string;
  token: string;
  usedAt: number;
  /** The password was right; until the code has come with this ticket, the session opens nothing. */
  ticket?: string;
};

/** By guid: with it the app gets a new token without the password. */
const sessions = book('sessions', (): Record<string, Session> => ({}));

export function openSession(bank: Bank, username: string, isHalfWay: boolean) {
  const usedAt = bank.now().getTime();
  for (const [guid, session] of Object.entries(sessions(bank)))
    if (usedAt - session.usedAt > DAY) delete sessions(bank)[guid];
  const [guid, token] = [randomUUID(), randomUUID()];
  const ticket = isHalfWay ? randomUUID() : undefined;
  sessions(bank)[guid] = { username, token, usedAt, ticket };
  return { guid, token, ticket };
}

/** The session whose token came with the request, unless it has lain idle for too long. */
function sessionOf({ bank, header }: Question) {
  const now = bank.now().getTime();
  const session = Object.values(sessions(bank)).find(({ token }) => token === header('authorization'));
  return session && now - session.usedAt < IDLE ? session : undefined;
}

/** Who has logged in with the request's token; null for a missing, expired or half-way one. */
export function userOf(question: Question): User | null {
  const session = sessionOf(question);
  if (!session || session.ticket) return null;
  session.usedAt = question.bank.now().getTime();
  return users(question.bank).find(({ username }) => username === session.username) ?? null;
}

/** Whether the request comes from somebody whose password was right and whose code is awaited. */
export const awaitsCode = (question: Question, username: string) => {
  const session = sessionOf(question);
  return session?.ticket === question.sent.text('ticket') && session.username === username;
};

export function renewToken(bank: Bank, username: string, guid: string) {
  const session = sessions(bank)[guid];
  if (session?.username !== username || session.ticket) return undefined;
  session.token = randomUUID();
  session.usedAt = bank.now().getTime();
  return session.token;
}

/** For whom the user acts: the company that the request names, else the user's own person. */
export function holderOf({ header }: Question, { person, companies }: User) {
  const company = header('commercialCustomerId');
  if (!company || company === 'null') return person;
  return (
    companies.find((id) => String(id) === company) ??
    refuse('شما به این شرکت دسترسی ندارید.', "You can't act for this company.")
  );
}
