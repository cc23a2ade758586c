/*
 * Holds what the statement form collects and turns it into the body of the first page. emptyForm
 * gives the start values, isComplete tells whether the chosen way of asking has what it needs, and
 * statementRequest builds the body. periodOf does the part that depends on the way of asking, and
 * gives the period together with the type and payload from which the list's title is made.
 */
import type { Banks, OrderTypes } from '@/api/answers/reports';
import { isCard } from '@/bank/bankDirectory';
import { dayOf } from '@/bank/calendar';
import { daysBack, requestDate, startOfDay } from '@/bank/periods';
import type { StatementType } from './statementSlice';

export const PAGE_COUNT = 8;
export const INSTANT = 'InstantPaymentStatement';
export const QUICK = { none: -1, lastThree: 1, today: 2, month: 3 };

export const isTotal = (serviceKey?: string) =>
  serviceKey === 'AccountTotalStatement' || serviceKey === 'CardTotalStatement';
export const isOrderReport = (serviceKey?: string) =>
  serviceKey === 'PayaReport' || serviceKey === 'SatnaReport';

type OrderType = OrderTypes['orderTypes'][number];

export type Form = {
  /** The way of asking. */
  type: 'quick' | 'timeRange' | 'recentTransections' | typeof INSTANT;
  quickType: number;
  startDate: Date;
  /** Until it is picked, the range ends when it is asked for. */
  endDate?: Date;
  count?: number;
  requestNumber: string;
  selectedServiceType?: StatementType;
  selectedHavaleType?: OrderType;
  selectedBankType?: Banks['banks'][number];
  selectedTransactionType?: OrderType['transactionStatuses'][number];
  /** The bank and the state of a Paya or Satna report are on show. */
  isMore: boolean;
};

/**
 * The range starts at the beginning of the day seven days back, so a range is complete without
 * picking anything.
 */
export const emptyForm = (now = new Date()): Form => ({
  type: 'quick',
  quickType: QUICK.none,
  startDate: startOfDay(daysBack(7, now)),
  requestNumber: '',
  isMore: false,
});

/**
 * The object works out the four conditions and the form's type picks one, so a value left over
 * from another way doesn't count. A count of 0 and an empty request number are incomplete.
 */
export const isComplete = (form: Form) =>
  !!form.selectedServiceType?.serviceName &&
  (!isOrderReport(form.selectedServiceType.serviceKey) || !!form.selectedHavaleType) &&
  {
    quick: form.quickType !== QUICK.none,
    timeRange: true,
    recentTransections: !!form.count,
    [INSTANT]: !!form.requestNumber,
  }[form.type];

type Period = { count: number | null; startDate?: string | null; endDate?: string | null };

export type ServerParams = Period & {
  startIndex: number;
  pageCount: number;
  orderByAscending: boolean;
  pan: string;
  isAccountInvoice: boolean;
  transactionType: string;
  showDebit: boolean;
  showCredit: boolean;
  /** True for the first page alone. */
  clearCache: boolean;
  orderType?: OrderType['value'];
  bankId?: number | string | null;
  stateId?: number | null;
  IPMessageId?: string;
};

/** The body of the first page, and what the title of its list is made of. */
export type StatementRequest = {
  serverParams: ServerParams;
  type: '3Gardesh' | 'today' | 'month' | 'timeRange' | 'recentTransections' | '';
  /**
   * The two dates of a range, the count of recent rows, or '' where the title needs neither.
   */
  typePayload: { startDate: string; endDate: string } | number | '';
};

function periodOf(
  form: Form,
  now: Date,
): [Period, StatementRequest['type'], StatementRequest['typePayload']] {
  const latest = (count: number) => ({ count, startDate: null, endDate: null });
  // Starts at the last second of the given day. The pattern replaces the T and the eight
  // characters of the time and leaves the rest: 2024-03-28T14:05:09.123Z becomes
  // 2024-03-28T23:59:59.123Z.
  const sinceEndOf = (day: Date) => ({
    count: null,
    startDate: requestDate(day).replace(/T.{8}/, 'T23:59:59'),
    endDate: requestDate(now),
  });

  // The empty type makes the title fall back to the request number.
  if (form.type === INSTANT) return [{ count: 1 }, '', ''];
  if (form.type === 'recentTransections') return [latest(form.count ?? 0), form.type, form.count ?? 0];
  if (form.type === 'timeRange') {
    // The same texts go into the body and the title's payload, so the title names the range that
    // was sent.
    const range = { startDate: requestDate(form.startDate), endDate: requestDate(form.endDate ?? now) };
    return [{ count: null, ...range }, form.type, range];
  }
  // Any quick type but the first two ends as the month, including QUICK.none, so isComplete has to
  // be asked beforehand.
  if (form.quickType === QUICK.lastThree) return [latest(3), '3Gardesh', ''];
  if (form.quickType === QUICK.today) return [sinceEndOf(daysBack(1, now)), 'today', ''];
  // The bank's months are Jalali ones in both languages.
  return [sinceEndOf(daysBack(dayOf(now, 'jalali').day, now)), 'month', ''];
}

/**
 * Doesn't check the form: without a chosen service the transaction type is simply ''. The clock is
 * read once, and the start and end of a quick period are both reckoned from it.
 */
export function statementRequest(form: Form, pan: string, now = new Date()): StatementRequest {
  const [period, type, typePayload] = periodOf(form, now);
  // The order fields are absent from the body unless an order type is chosen; bank and state are
  // then null until picked. The request number is sent as typed, Persian digits and spaces
  // included.
  const serverParams: ServerParams = {
    startIndex: 0,
    pageCount: PAGE_COUNT,
    orderByAscending: true,
    pan,
    isAccountInvoice: !isCard(pan),
    ...period,
    transactionType: form.selectedServiceType?.serviceKey ?? '',
    showDebit: true,
    showCredit: true,
    clearCache: true,
    ...(form.selectedHavaleType && {
      orderType: form.selectedHavaleType.value,
      bankId: form.selectedBankType?.code ?? null,
      stateId: form.selectedTransactionType?.value ?? null,
    }),
    ...(form.type === INSTANT && { IPMessageId: form.requestNumber }),
  };
  return { serverParams, type, typePayload };
}
