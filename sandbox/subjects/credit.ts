/*
 * Offers loans whose size follows from the average balance of an account. GetInfo lists the kinds
 * of loan; CreditCalculate walks through the bank's transactions, weighs each sum by the time it
 * counted within the chosen period, and takes the loan type's percentage of the total.
 */
import type { AccountDetails } from '@/api/answers/accounts';
import type { CreditAnswer } from '@/api/answers/loans';
import { toGregorian } from '@/bank/jalali';
import { askedAccount } from '../books/accounts';
import { transactions } from '../books/transactions';
import { dateText } from '../dates';
import { refuse, subject } from '../subject';

/** `percent` of the average balance is the loan that each month earns. */
const loanTypes = [
  { mcdsLoanTypeId: 1, duration: 12, profit: 0, percent: 12 },
  { mcdsLoanTypeId: 2, duration: 12, profit: 4, percent: 25 },
  { mcdsLoanTypeId: 3, duration: 24, profit: 4, percent: 12 },
];

/**
 * A month is always 30 days here, whatever the calendar says.
 */
const MONTH = 30 * 24 * 3600_000;

/** When a Jalali day, or one that many days later, begins in Tehran. */
function startOf(text: string, daysLater = 0) {
  // "1403/05" has no day and is refused, as is a part that is zero or not a number.
  const [year, month, day] = text.split('/').map(Number);
  if (!year || !month || !day) refuse('تاریخ نادرست است.', 'The date is not valid.');
  const date = toGregorian({ year, month, day });
  // Midnight in Tehran is 20:30 UTC of the day before, hence the −3 hours and −30 minutes.
  // Date.UTC carries a day past the month's end into the next month.
  return Date.UTC(date.year, date.month - 1, date.day + daysLater, -3, -30);
}

export const credit = subject((on) => {
  on.post<AccountDetails>('Account/GetInfo', (question) => {
    const title = question.lang === 'fa' ? 'وام بر پایه میانگین موجودی' : 'Loan by average balance';
    return {
      // Jalali in both languages.
      openingDate: dateText(askedAccount(question).openedAt, 'fa', false),
      types: loanTypes.map(({ percent: _, ...type }) => ({ ...type, title })),
    };
  });

  on.post<CreditAnswer>('Facility/CreditCalculate', (question) => {
    const { bank, sent } = question;
    const { number } = askedAccount(question);
    const { percent } =
      loanTypes.find(({ mcdsLoanTypeId }) => mcdsLoanTypeId === sent.number('requestedLoanTypeId')) ??
      refuse('این نوع تسهیلات ارائه نمی‌شود.', "This kind of loan isn't offered.");
    const start = startOf(sent.text('startDate'));
    // The end day counts in full, so the period runs to the start of the day after, but never
    // beyond now.
    const end = Math.min(startOf(sent.text('endDate'), 1), bank.now().getTime());
    if (end <= start)
      refuse(
        'تاریخ شروع باید پیش از تاریخ پایان و امروز باشد.',
        'The start must lie before the end, and before today.',
      );

    // Each sum counts for as long as it has been in the account, or out of it.
    const rialMonths = transactions(bank).reduce((sum, { at, from, to, amount }) => {
      // A sum older than the start counts for the whole period, one after the end for nothing.
      const months = Math.max(0, end - Math.max(start, Date.parse(at))) / MONTH;
      // Money coming in counts as +1, money going out as −1, and a transaction that doesn't touch
      // the account, or has it on both sides, as 0.
      return sum + (Number(to === number) - Number(from === number)) * Number(amount) * months;
    }, 0);
    // 10,000,000 rials held for 90 days make 30,000,000 rial-months; at 12 percent that gives
    // 3,600,000. The result is rounded down to whole thousands and is never below zero.
    const belongedLoanAmount = Math.max(0, Math.floor((rialMonths * percent) / 100 / 1000) * 1000);
    const calculationStartDate = sent.text('startDate');
    return { result: { averageLoanBalanceDetails: [{ calculationStartDate, belongedLoanAmount }] } };
  });
});
