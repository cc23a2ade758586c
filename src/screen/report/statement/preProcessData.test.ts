/*
 * Checks through preProcessData which fields each kind of statement is summed up from, and how
 * direction and date are found.
 */
import type { StatementRow } from '@/api/answers/reports';
import { preProcessData } from './preProcessData';

/**
 * This is 1403/02/15 at 09:30 in Tehran, the moment that the dated rows below spell in Jalali.
 */
const date = Date.parse('2024-05-04T09:30+03:30');

test.each<[string, StatementRow, object]>([
  [
    'AccountTotalStatement',
    {
      debitAmount: 0,
      creditAmount: 50,
      shortDescription: 'Rent',
      valueDate: '1403/02/15',
      valueTime: '09:30',
    },
    { type: 1, amount: '50', title: 'Rent', date },
  ],
  [
    'CardBillStatement',
    { debitAmount: 70, creditAmount: 0, valueDate: 'soon' },
    { type: 0, amount: '70', date: undefined },
  ],
  [
    'AccountLoanStatement',
    { loanDebitAmount: 0, loanCreditAmount: 9, effectiveDate: '۱۴۰۳/۰۲/۱۵-۰۹:۳۰' },
    { type: 1, amount: '9', date },
  ],
  ['CardLoanStatement', { loanDebitAmount: 4, loanCreditAmount: 0 }, { type: 0, amount: '4' }],
  [
    'PurchaseVoucherStatement',
    { voucherAmount: 5, valueDate: '1403/02/15', valueTimeComplete: '09:30:12' },
    { type: 0, date },
  ],
  ['InstantPaymentStatement', { destinationAccountIBAN: 'IR820540102680020817909002' }, { type: 0 }],
  ['InstantPaymentStatement', { destinationAccountIBAN: 'IR120990000000001234567890' }, { type: 1 }],
  ['InstantPaymentStatement', { destinationAccountIBAN: '' }, { type: 1 }],
])('a row of %s with %j', (serviceKey, row, summary) => {
  // Only the named fields are compared. isOutgoing is false throughout, so a withdrawal here
  // follows from the kind, the debit or the IBAN.
  expect(preProcessData([row], serviceKey, false)[0]).toMatchObject(summary);
});
