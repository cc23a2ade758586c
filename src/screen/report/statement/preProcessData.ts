/*
 * Adds a summary of one shape to each row of the bank, whichever fields its kind of statement
 * uses. The service key picks the fields in summarise, while the small readers above it turn cells
 * into text, an amount, a date or a direction. A missing cell becomes an empty text on the way.
 */
import type { StatementRow } from '@/api/answers/reports';
import { dateOf } from '@/bank/calendar';
import { convertNumberToEnglish } from '@/bank/digits';
import { calendarOf } from '@/bank/periods';
import { resourcesI18n } from '@/i18n';
import { settings } from '@/platform/settings';

const WITHDRAWAL = 0;
export const DEPOSIT = 1;

/** What the list shows of a row, whatever the kind of statement. */
type Summary = {
  title: string;
  description: string;
  amount: string;
  /** Milliseconds; missing where the bank's text is no date. */
  date?: number;
  type: typeof WITHDRAWAL | typeof DEPOSIT;
};

/**
 * The summary wins where names coincide: the numeric amount of a Paya row is replaced by its text.
 */
export type PreparedRow = StatementRow & Summary;

type Cell = StatementRow[string];

const text = (cell: Cell) => String(cell ?? '');

/** The bank writes dates in the calendar of the request's language. */
function readDate(...cells: Cell[]) {
  // Digits are made English first, as \d matches no Persian ones. Their runs give the parts in
  // order: '1403/02/15' and '09:30:12' give 1403, 2, 15, 9 and 30, and the seconds are left over.
  const numbers = convertNumberToEnglish(cells.map(text).join(' ')).match(/\d+/g) ?? [];
  const [year, month, day, hour = 0, minute = 0] = numbers.map(Number);
  // A comparison with undefined is false, so fewer than three numbers fail here too; 'soon' has
  // none.
  if (!(year > 1000 && month >= 1 && month <= 12 && day >= 1 && day <= 31)) return undefined;
  return dateOf({ year, month, day }, calendarOf(resourcesI18n.language), hour, minute).getTime();
}

/**
 * Compared as text, so 0 and '0' both mean a deposit.
 */
const typeByDebit = (debit: Cell) => (text(debit) === '0' ? DEPOSIT : WITHDRAWAL);
/**
 * A first amount of 0, or one that is missing, gives way to the second: debit 0 and credit 50 give
 * '50'.
 */
const firstAmount = (first: Cell, second: Cell) => text(Number(first) ? first : second);

function isOtherBanks(iban: Cell) {
  // Without letters the IBAN starts with two check digits and then three of the bank: IR820540…
  // gives 054. An empty IBAN gives no code and doesn't count as another bank's.
  const code = text(iban).replace(/\D/g, '').slice(2, 5);
  return !!code && code !== settings.ownIbanCode;
}

function summarise(row: StatementRow, serviceKey: string, isOutgoing: boolean): Summary {
  switch (serviceKey) {
    case 'AccountLoanStatement':
    case 'CardLoanStatement':
      return {
        title: '',
        description: text(row.documentDescription),
        amount:
          serviceKey === 'AccountLoanStatement'
            ? firstAmount(row.loanDebitAmount, row.loanCreditAmount)
            : firstAmount(row.loanCreditAmount, row.loanDebitAmount),
        date: readDate(row.effectiveDate),
        type: typeByDebit(row.loanDebitAmount),
      };
    // The direction is taken from the request, so it is the same for the whole list.
    case 'SatnaReport':
    case 'PayaReport':
      return {
        title: text(row.statusDescription),
        description: text(row.satnaPayaDescription),
        amount: text(row.amount),
        date: readDate(row.statementDate, row.statementTime),
        type: isOutgoing ? WITHDRAWAL : DEPOSIT,
      };
    case 'PurchaseVoucherStatement':
      return {
        title: text(row.voucherType),
        description: text(row.providerName),
        amount: text(row.voucherAmount),
        date: readDate(row.valueDate, row.valueTimeComplete),
        type: WITHDRAWAL,
      };
    case 'InstantPaymentStatement':
      return {
        title: text(row.ipMessageId),
        description: text(row.transactionDescription),
        amount: text(row.amount),
        date: readDate(row.polDate, row.polTime),
        type: isOutgoing || isOtherBanks(row.destinationAccountIBAN) ? WITHDRAWAL : DEPOSIT,
      };
    // A key without a case of its own, such as CardBillStatement, is read by these fields.
    default:
      return {
        title: text(row.shortDescription),
        description: text(row.longDescription),
        amount: firstAmount(row.debitAmount, row.creditAmount),
        date: readDate(row.valueDate, row.valueTime),
        type: typeByDebit(row.debitAmount),
      };
  }
}

/** The bank's own fields stay, for the page of a single row. */
export const preProcessData = (rows: StatementRow[], serviceKey: string, isOutgoing: boolean) =>
  rows.map((row): PreparedRow => ({ ...row, ...summarise(row, serviceKey, isOutgoing) }));
