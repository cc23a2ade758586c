import type { StandingOrder, StandingOrderPayment } from '@/api/answers/standingOrders';
import { calendars, dayOf, writeDay } from '@/bank/calendar';
import { convertNumberToEnglish } from '@/bank/digits';

// Days are Jalali, written as "1402/03/05"; numbers have ASCII digits.

export const noOrderFilter = { filteredAccount: '', filteredAccountDest: '', filteredDate: '', amount: '' };
export const noPaymentFilter = { filterStatus: '', filteredDate: '', amount: '' };

export function firstDateOf({ dateOfFirstDateOfTransfer }: StandingOrder) {
  const date = new Date(dateOfFirstDateOfTransfer || Number.NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

const hasAmount = (order: StandingOrder | undefined, amount: string) =>
  !amount || Number(order?.amount) === Number(amount);

export function orderPasses(order: StandingOrder, criteria: typeof noOrderFilter) {
  const { filteredAccount, filteredAccountDest, filteredDate, amount } = criteria;
  const date = firstDateOf(order);
  return (
    (order.accountNumber ?? '').includes(filteredAccount) &&
    (order.destinationAccountNo ?? '').includes(filteredAccountDest) &&
    (!filteredDate || (date && writeDay(dayOf(date, 'jalali'), 2)) === filteredDate) &&
    hasAmount(order, amount)
  );
}

/** The bank writes a payment's date in the calendar of the request's language; its year tells which. */
function dayOfPayment({ paymentDate }: StandingOrderPayment) {
  const parts = convertNumberToEnglish(paymentDate).match(/(\d{4})[/-](\d\d?)[/-](\d\d?)/);
  if (!parts) return undefined;
  const [year, month, day] = parts.slice(1).map(Number);
  return writeDay(
    year < 1700 ? { year, month, day } : calendars.jalali.fromGregorian({ year, month, day }),
    2,
  );
}

/** A payment tells no amount: all have that of their order. */
export const paymentPasses = (
  payment: StandingOrderPayment,
  { filterStatus, filteredDate, amount }: typeof noPaymentFilter,
  order?: StandingOrder,
) =>
  (!filterStatus || payment.status === filterStatus) &&
  (!filteredDate || dayOfPayment(payment) === filteredDate) &&
  hasAmount(order, amount);
