/*
 * Decides which orders and payments a filter lets through. Each criterion that is set must hold,
 * and an empty one is passed over. Dates are brought to one written form first, so that they can
 * be compared as text.
 */
import type { StandingOrder, StandingOrderPayment } from '@/api/answers/standingOrders';
import { calendars, dayOf, writeDay } from '@/bank/calendar';
import { readMoment } from '@/bank/dates';
import { type Answered, asText, convertNumberToEnglish, holds } from '@/bank/digits';
import type { Passes } from '@/commons/helpers/useFilter';

// Days are Jalali, written as "1402/03/05"; numbers have ASCII digits.

export const noOrderFilter = { filteredAccount: '', filteredAccountDest: '', filteredDate: '', amount: '' };
export const noPaymentFilter = { filterStatus: '', filteredDate: '', amount: '' };

/**
 * Shared by the filter and the list's cards, so both go by the same date.
 */
export const firstDateOf = ({ dateOfFirstDateOfTransfer }: Answered<StandingOrder>) =>
  readMoment(dateOfFirstDateOfTransfer);

/**
 * Compares whole numbers, not parts: "500000" matches 500000, but "50000" does not. With no order
 * at hand, a set amount matches nothing, as `Number(undefined)` is NaN.
 */
const hasAmount = (order: Answered<StandingOrder> | undefined, amount: string) =>
  !amount || Number(order?.amount) === Number(amount);

export const orderPasses: Passes<StandingOrder, typeof noOrderFilter> = (order, criteria) => {
  const { filteredAccount, filteredAccountDest, filteredDate, amount } = criteria;
  const date = firstDateOf(order);
  // A part of an account number is enough: "4418" finds 1204418530. A date that cannot be read
  // fails any date filter, but passes when none is set.
  return (
    holds(order.accountNumber, filteredAccount) &&
    holds(order.destinationAccountNo, filteredAccountDest) &&
    (!filteredDate || (date && writeDay(dayOf(date, 'jalali'), 2)) === filteredDate) &&
    hasAmount(order, amount)
  );
};

/** The bank writes a payment's date in the calendar of the request's language; its year tells which. */
function dayOfPayment({ paymentDate }: Answered<StandingOrderPayment>) {
  // Accepts one or two digits for month and day, after "/" or "-", and ignores a time that
  // follows.
  const parts = convertNumberToEnglish(asText(paymentDate)).match(/(\d{4})[/-](\d\d?)[/-](\d\d?)/);
  if (!parts) return undefined;
  // The first entry of a match is the whole text, so it is cut off before the parts are turned
  // into numbers.
  const [year, month, day] = parts.slice(1).map(Number);
  // A year below 1700 is taken as Jalali already, so 1403/2/15 just becomes "1403/02/15".
  // 2024/05/04 is converted first and gives the same text.
  return writeDay(
    year < 1700 ? { year, month, day } : calendars.jalali.fromGregorian({ year, month, day }),
    2,
  );
}

/** A payment tells no amount: all have that of their order. */
export const paymentPasses = (
  payment: Answered<StandingOrderPayment>,
  { filterStatus, filteredDate, amount }: typeof noPaymentFilter,
  order?: StandingOrder,
) =>
  (!filterStatus || payment.status === filterStatus) &&
  (!filteredDate || dayOfPayment(payment) === filteredDate) &&
  hasAmount(order, amount);
