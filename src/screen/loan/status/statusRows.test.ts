/*
 * Runs statusRows on savings boxes and loans, with and without arrears, and compares the field
 * names of the rows, in order, with one string.
 */
import { statusRows } from './statusRows';

/**
 * The zeros are there to be left out. A case with wage 20 makes a debt, which also drops defTotal.
 */
const loan = { amount: 900, payLoanCount: 0, wage: 0, defTotal: 500, totalRemain: 7000 };

test.each([
  ['a savings box', { accountType: 1 }, 'totalDueDebt defTotal totalRemain'],
  ['a savings box in arrears', { accountType: '1' as never, wage: 20 }, 'totalDueDebt totalRemain'],
  ['a loan', { accountType: 2 }, 'amount totalDueDebt defTotal totalRemain'],
  ['a loan in arrears', { wage: 20 }, 'amount wage totalDueDebt totalRemain'],
])('%s shows its borrower and the rows that have a value', (_, change, fields) => {
  const labels = statusRows({ ...loan, ...change }).map(({ label }) => label.replace('Loan.', ''));
  expect(labels.join(' ')).toBe(`accountOwnerName ${fields}`);
});
