import { dateText } from '../../dates';

/** Somebody who is named on a cheque. `idType`: "1" a person, "2" a company, "3" and "4" foreign ones. */
export type Party = { idType: string; idCode: string; name: string };

type Guarantor = Party & { hasAccepted?: boolean; answeredAt?: string };

/** The central bank's codes, and 0 for a leaf on which nothing is written. */
export const status = {
  blank: 0,
  held: 1,
  cashed: 2,
  voided: 3,
  bounced: 4,
  partlyBounced: 5,
  withGuarantors: 6,
  waiting: 7,
  inTransfer: 8,
};
export const guarantee = { none: 1, running: 2, stopped: 3, given: 4, refused: 5 };
export const block = { none: 0, temporary: 1, permanent: 2, lifted: 3 };

/** One leaf of a book, paper or digital, and all that has become of it. */
export type Leaf = {
  /** The drawer's customer number and account. */
  drawer: number;
  account: string;
  series: string;
  /** No two leaves share one. */
  serial: string;
  /** Empty on a leaf that is older than the registry. */
  sayadId: string;
  isDigital: boolean;

  status: number;
  /** While it is with its guarantors: the status to which it returns. */
  earlierStatus?: number;
  guarantee: number;
  block: number;
  /** The branch at which it is locked for cashing. */
  lockedAt?: string;
  /** What the drawer has told the bank to expect on it. */
  confirmedAmount?: string;

  amount: string;
  /** Eight Jalali digits. */
  dueDate: string;
  issuedAt?: string;
  description: string;
  toIban: string;

  /** To whom it was written. */
  payees: Party[];
  /** Who has yet to accept it. */
  receivers: Party[];
  /** Who has held it, in turn: the last ones still do. */
  chain: Party[][];
  guarantors: Guarantor[];
  history: { at: string; status: string }[];
};

export const holdersOf = (leaf: Leaf) => leaf.chain.at(-1) ?? [];

export const isAmong = (parties: Party[], idCode: string) => parties.some((one) => one.idCode === idCode);

/** yyyymmdd in the Jalali calendar and Tehran's time; with `time`, hour and minute follow. */
export const jalaliDigits = (at: Date | string, time = false) => dateText(at, 'fa', time).replace(/\D/g, '');

export const leafStatuses = {
  CL: { fa: 'باطل شده', en: 'Canceled', line: 'چک باطل شده' },
  DB: { fa: 'مسدود قطعی', en: 'Definitively Blocked', line: 'مسدود قطعی' },
  PR: { fa: 'برگشت شده بخشی', en: 'Partialy Returned', line: 'برگشت خورده' },
  PS: { fa: 'پاس شده', en: 'Passed', line: 'پاس شده' },
  NP: { fa: 'پردازش نشده', en: 'Not Processed', line: 'پردازش نشده' },
  RT: { fa: 'برگشت شده', en: 'Returned', line: 'برگشت خورده' },
  TB: { fa: 'مسدود موقت', en: 'Temporarily Blocked', line: 'مسدود موقت' },
};

type StatusKey = keyof typeof leafStatuses;

const ends: Record<number, StatusKey> = {
  [status.cashed]: 'PS',
  [status.voided]: 'CL',
  [status.bounced]: 'RT',
  [status.partlyBounced]: 'PR',
};

/** How the drawer's own bank sees the leaf. */
export function statusKeyOf(leaf: Leaf): StatusKey {
  if (leaf.block === block.temporary) return 'TB';
  return leaf.block === block.permanent ? 'DB' : (ends[leaf.status] ?? 'NP');
}

/** Adds a line to the history. It is kept in Persian: the app chooses an icon by it. */
export function note(leaf: Leaf, at: string, line?: string) {
  const key = statusKeyOf(leaf);
  const isOnItsWay = key === 'NP' && leaf.status !== status.blank;
  leaf.history.push({ at, status: line ?? (isOnItsWay ? 'چک ثبت شده' : leafStatuses[key].line) });
}
