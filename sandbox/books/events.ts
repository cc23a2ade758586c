/*
 * Builds a customer's events from two sources: the visits noted here and the receipts of
 * operations. A visit is stored with its kind only, and eventsOf adds the type and texts when it
 * is read. The result has visits first and receipts after them, not sorted by time.
 */
import type { Bank } from '../bank';
import type { Text } from '../subject';
import { book, newId } from './book';
import { outcomeOf, receipts } from './receipts';

export type Event = { id: number; holder: number; at: string; type: number; title: Text; description: Text };

/**
 * The keys are the kinds a visit can have, since Visit takes its type from them.
 */
const visitKinds = {
  login: {
    type: 1001,
    title: { fa: 'ورود', en: 'Login' },
    description: { fa: 'ورود به همراه بانک', en: 'Logged in to the mobile bank.' },
  },
  wrongPassword: {
    type: 1002,
    title: { fa: 'ورود ناموفق', en: 'Failed login' },
    description: { fa: 'تلاش برای ورود با رمز عبور نادرست', en: 'Somebody tried a wrong password.' },
  },
};

type Visit = { id: number; holder: number; at: string; kind: keyof typeof visitKinds };

const DEMO = 1;

/**
 * The times count back from the bank's clock: a wrong password 31 hours ago, then a login an hour
 * later.
 */
const visits = book('visits', (bank): Visit[] =>
  (
    [
      [150, 'login'],
      [31, 'wrongPassword'],
      [30, 'login'],
    ] as const
  ).map(([hoursAgo, kind]) => ({
    id: newId(bank),
    holder: DEMO,
    at: new Date(bank.now().getTime() - hoursAgo * 3600_000).toISOString(),
    kind,
  })),
);

export function noteVisit(bank: Bank, person: number, kind: Visit['kind']) {
  visits(bank).push({ id: newId(bank), holder: person, at: bank.now().toISOString(), kind });
}

/** Every receipt is an event, so no operation has to report itself. */
export const eventsOf = (bank: Bank, holder: number): Event[] =>
  [
    ...visits(bank).map(({ kind, ...visit }) => ({ ...visit, ...visitKinds[kind] })),
    ...receipts(bank).map((receipt) => ({ ...receipt, description: outcomeOf(receipt) })),
  ].filter((event) => event.holder === holder);
