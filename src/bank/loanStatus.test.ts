/*
 * Checks which rows a loan or a savings box shows, in what order, with which units and which in
 * bold. One sample loan is changed a little for each case, and its rows are flattened into short
 * texts that can be compared as a list.
 */
import type { LoanStatus } from '@/api/answers/loans';
import { cleanLoanStatusResponse } from './loanStatus';

/**
 * Amounts come as numbers, as text and as null on purpose, which the type doesn't allow; hence the
 * cast.
 */
const loan = {
  accountNumber: '0012345678',
  cardNumber: '9900117012345678',
  ibanNumber: 'IR470990000000001234567890',
  firstName: 'Ali',
  familyName: 'Rad',
  accountTypeTitle: 'Loan',
  accountStatusTitle: 'Open',
  amount: 1500000,
  totalAmount: '150000000',
  allLoanCount: 100,
  payLoanCount: 0,
  firstLoanDate: '1402/01/01',
  nextLoanDate: '1403/01/01',
  delayRemain: 1500000,
  wage: '20000',
  penalty: null,
  defTotal: 5000,
  totalRemain: -1500000,
  settlementRemain: 900,
} as unknown as LoanStatus;

/** One text for each row; bold ones in capitals. */
const rowsOf = (changes: Partial<LoanStatus>) =>
  cleanLoanStatusResponse({ ...loan, ...changes }).rows.map(({ name, value, suffix, ...styles }) => {
    // Takes the last part of each text key. Only undefined is left out, so an empty value stays
    // and shows as two spaces, as in "penalty  rial".
    const text = [name.split('.')[2], value, suffix?.split('.')[1]]
      .filter((part) => part !== undefined)
      .join(' ');
    return 'nameStyles' in styles && 'valueStyles' in styles ? text.toUpperCase() : text;
  });

/**
 * Three ways to owe nothing: zero, an empty text and a text that is no number.
 */
const nothingDue = { delayRemain: 0, wage: '', penalty: 'x' };

test('a savings box shows little, and the least when it is somebody else’s', () => {
  const title = ['accountTypeTitle Loan', 'accountStatusTitle Open', 'accountOwnerName Ali Rad'];
  const due = 'TOTALDUEDEBT 0 RIAL';
  expect(rowsOf({ ...nothingDue, accountType: 1, isOtherLoan: true })).toEqual([
    ...title,
    due,
    'defTotal 5,000 rial',
  ]);
  // The account type counts as text too. The debt is 1,500,000 and 20,000, with null as nothing;
  // being above zero, it hides defTotal.
  expect(rowsOf({ accountType: '1' as never })).toEqual([
    ...title,
    'TOTALDUEDEBT 1,520,000 RIAL',
    'totalRemain -1,500,000',
  ]);
});

// A count of zero must still show, as payLoanCount does.
test('a loan shows everything, and what is paid ahead only while nothing is due', () => {
  expect(rowsOf({ accountType: 0 })).toEqual([
    'accountTypeTitle Loan',
    'accountStatusTitle Open',
    'accountOwnerName Ali Rad',
    'totalAmount 150,000,000 rial',
    'amount 1,500,000 rial',
    'allLoanCount 100 number',
    'firstLoanDate 1402/01/01',
    'payLoanCount 0 number',
    'delayRemain 1,500,000 rial',
    'wage 20,000 rial',
    'penalty  rial',
    'TOTALDUEDEBT 1,520,000 RIAL',
    'nextLoanDate 1403/01/01',
    'totalRemain -1,500,000 rial',
    'SETTLEMENTREMAIN 900 RIAL',
  ]);
  expect(rowsOf({ ...nothingDue, accountType: 2 })).toContain('defTotal 5,000 rial');
});

test('the card is shown in groups', () => {
  expect(cleanLoanStatusResponse(loan)).toMatchObject({
    accountNumber: loan.accountNumber,
    ibanNumber: loan.ibanNumber,
    cardNumber: '9900-1170-1234-5678',
  });
});
