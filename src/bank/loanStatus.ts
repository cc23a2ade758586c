/*
 * Turns the bank's answer about a loan into the rows of a screen, and adds up what is overdue. The
 * loan's own fields and two computed ones are put into one object, from which small helpers build
 * rows by key. Two layouts share the owner's rows, the total debt and what is paid ahead; the
 * account type decides which of them is returned.
 */
import type { LoanStatus } from '@/api/answers/loans';
import type { TextKey } from '@/i18n';
import { addCommas, convertNumberToCardSeparatorFormat } from './digits';

type Overdue = Partial<Pick<LoanStatus, 'delayRemain' | 'wage' | 'penalty'>>;

/** Overdue instalments with their fee and penalty. */
export const getLoanTotalDueDebt = (loan?: Overdue | null) =>
  (Number(loan?.delayRemain) || 0) + (Number(loan?.wage) || 0) + (Number(loan?.penalty) || 0);

/**
 * The last part of the text keys under loan.loanStatusRows. A row therefore needs a translation of
 * that name, or it doesn't compile.
 */
type RowKey<Key = TextKey> = Key extends `loan.loanStatusRows.${infer Row}` ? Row : never;

type LoanStatusRow = {
  name: TextKey;
  value: string | number;
  suffix?: TextKey;
  nameStyles?: { fontWeight: 'bold' };
  valueStyles?: { fontWeight: 'bold' };
};

/**
 * Returns a copy, with both the name and the value in bold.
 */
const emphasised = (row: LoanStatusRow): LoanStatusRow => ({
  ...row,
  nameStyles: { fontWeight: 'bold' },
  valueStyles: { fontWeight: 'bold' },
});

/** How a loan stands, in the rows that the screen shows. A savings box has an account type of 1. */
export function cleanLoanStatusResponse(loan: LoanStatus) {
  const { accountNumber, ibanNumber, cardNumber, firstName, familyName } = loan;
  const totalDueDebt = getLoanTotalDueDebt(loan);
  const accountOwnerName = [firstName, familyName].filter(Boolean).join(' ');
  // Computed values lie beside the bank's own, so that a row of either kind is found by its key.
  const values = { ...loan, totalDueDebt, accountOwnerName };

  // The value is looked up by the key unless the caller passes one, as is done for amounts with
  // commas.
  const row = (key: RowKey, value = values[key]): LoanStatusRow => ({
    name: `loan.loanStatusRows.${key}`,
    value,
  });
  const number = (key: RowKey): LoanStatusRow => ({ ...row(key), suffix: 'common.number' });
  const amount = (key: RowKey): LoanStatusRow => ({
    ...row(key, addCommas(values[key])),
    suffix: 'common.rial',
  });

  const owner = [row('accountTypeTitle'), row('accountStatusTitle'), row('accountOwnerName')];
  const due = emphasised(amount('totalDueDebt'));
  // Left out as soon as anything is overdue, in both layouts.
  const paidAhead = totalDueDebt > 0 ? [] : [amount('defTotal')];
  const savingsBox = [
    ...owner,
    due,
    ...paidAhead,
    ...(loan.isOtherLoan ? [] : [row('totalRemain', addCommas(loan.totalRemain))]),
  ];
  const instalments = [
    ...owner,
    amount('totalAmount'),
    amount('amount'),
    number('allLoanCount'),
    row('firstLoanDate'),
    number('payLoanCount'),
    amount('delayRemain'),
    amount('wage'),
    amount('penalty'),
    due,
    row('nextLoanDate'),
    ...paidAhead,
    amount('totalRemain'),
    emphasised(amount('settlementRemain')),
  ];
  // Number lets an account type of "1" count like 1; any other value gets the full list of
  // instalments.
  return {
    accountNumber,
    ibanNumber,
    cardNumber: convertNumberToCardSeparatorFormat(cardNumber, '-'),
    rows: Number(loan.accountType) === 1 ? savingsBox : instalments,
  };
}
