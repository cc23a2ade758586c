/**
 * Everything the bank can be asked is a row: arguments in, request out. Nothing else belongs in
 * `rows/`; session, headers, address and sending are added by `bind`.
 *
 *   getEtcBalance: (serial: string) => get<Balance>('Etc/GetEtcBalance', LANG, ['serial', serial]),
 *   blockCard: once((cardPan: string) => post<Operation>('BlockCard/Block', { cardPan }, LANG)),
 *
 * - The type in angle brackets holds the answer's own fields and comes from `answers/`; without one the
 *   answer is the bare envelope.
 * - The query keeps its order; LANG stands where "lang" stands, and is left out where there is none.
 *   A null is written "null", a missing value is written empty. A parameter that may be absent
 *   altogether: `...(number ? [['number', number] as const] : [])`.
 * - `digits(value)` for fields that go out in ASCII digits.
 * - A row that needs stored values returns a function of the session, as `getAccountsList` does.
 * - `mark(request, { ... })` for the few that are signed or travel by another route.
 * - `once(row)` for what moves money or ends on a receipt: only `perform` of domain/operation can send it.
 * - Every operation takes one more argument than its row, the answer of `isThroughSMS`. Name it in the
 *   row, as `_viaSms?: ViaSms`, only where another argument follows it.
 */
import { convertNumberToEnglish } from '@/bank/digits';
import type { Language } from '@/i18n';

/** What the bank's answers hold beside their own fields. */
export type Envelope = {
  isSuccessful: boolean;
  message?: string | null;
  extendedMessage?: string | null;
  errorCode?: string | number | null;
};

/** Files, bare lists and the answers of a login come without an envelope. */
export type Answer<Fields> = Fields extends string | readonly unknown[] | { IsSuccessful: boolean }
  ? Fields
  : Envelope & Fields;

export type Id = string | number;

/** Requests travel over HTTPS only, so the question for the channel never has an answer. */
// biome-ignore lint/suspicious/noConfusingVoidType: it is what `isThroughSMS` resolves with
export type ViaSms = boolean | undefined | void;

export const LANG = 'lang';
type Value = string | number | boolean | null | undefined;
export type Query = ReadonlyArray<readonly [name: string, value: Value] | typeof LANG>;

export type Marks = {
  /** The values that the bank's signature check covers, in its order. */
  sign?: readonly unknown[];
  /** Added to the client's own headers. */
  headers?: Record<string, string>;
  /**
   * "wrapper" logs out on a 401 and "direct" doesn't; both wait 90 seconds. "download" has neither
   * logout nor time-out, and gives the answer's bytes as Base64 text.
   */
  route?: 'wrapper' | 'direct' | 'download';
  /**
   * Where nobody has logged in yet: a 401 answer fails, in place of leaving the caller waiting, and no failed
   * silent login holds the request back.
   */
  failOn401?: boolean;
  /** The answer comes even after a logout: for what the phone must note whoever is logged in by then. */
  outlivesLogin?: boolean;
};

export type Request<Fields = unknown> = Marks & {
  method: 'get' | 'post';
  path: string;
  query: Query;
  body?: unknown;
  /** Never there: it only carries the answer's type. */
  answer?: Fields;
};

/** What the phone keeps about its customer. A text that was never stored is empty. */
export type Session = {
  lang: Language;
  /** The chosen company; null for the customer's own, personal profile. */
  cId: string | null;
  username: string;
  guid: string;
  mobileNumber: string;
  activationTicket: string;
  nationalCode: string;
  customerCode: string;
};

export const get = <Fields = unknown>(path: string, ...query: Query): Request<Fields> => ({
  method: 'get',
  path,
  query,
});

export const post = <Fields = unknown>(path: string, body: unknown, ...query: Query): Request<Fields> => ({
  method: 'post',
  path,
  query,
  body,
});

export const mark = <Fields>(request: Request<Fields>, marks: Marks): Request<Fields> => ({
  ...request,
  ...marks,
});

export type Once = { isOnce: true };

export const once = <Row extends object>(row: Row): Row & Once =>
  Object.assign(row, { isOnce: true } as const);

export const digits = (value: string | number | null | undefined) =>
  convertNumberToEnglish(String(value ?? ''));
