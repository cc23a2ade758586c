/*
 * Turns a loan or savings box into the labelled rows of its status page. Each candidate row is
 * built in display order, with the overdue sum deciding which debt rows exist, and one filter at
 * the end drops those without a value.
 */
import type { LoanStatus } from '@/api/answers/loans';
import { borrowerOf } from '@/bank/instalments';
import { getLoanTotalDueDebt } from '@/bank/loanStatus';
import type { TextKey } from '@/i18n';

export type StatusRow = {
  label: TextKey;
  /** None is shown as an error. */
  value?: string | number | null;
  kind?: 'amount' | 'number';
  isBold?: boolean;
};

const SAVINGS_BOX = 1;

/** What is empty or the number 0 is left out, except the borrower and the sum of what is overdue. */
export function statusRows(loan: Partial<LoanStatus>): StatusRow[] {
  const due = getLoanTotalDueDebt(loan);
  const row = (field: keyof LoanStatus & LabelledField, kind?: StatusRow['kind']): StatusRow => ({
    label: `Loan.${field}`,
    value: loan[field],
    kind,
  });

  // Kept in a variable because the filter below recognises this row by identity; a copy would be
  // lost when the name is missing.
  const borrower: StatusRow = { label: 'Loan.accountOwnerName', value: borrowerOf(loan) };
  const head: StatusRow[] = [
    { label: 'Loan.accountType', value: loan.accountTypeTitle },
    row('accountStatusTitle'),
    borrower,
  ];
  // As text, a sum of 0 becomes '0', which is truthy and so passes the filter.
  const overdue: StatusRow = { label: 'Loan.totalDueDebt', value: String(due), kind: 'amount', isBold: true };
  // With 20 overdue only totalRemain is listed; with 0, defTotal comes before it.
  const debt = [...(due > 0 ? [] : [row('defTotal', 'amount')]), row('totalRemain', 'amount')];

  // Number() lets an account type of '1' count as 1.
  const rows =
    Number(loan.accountType) === SAVINGS_BOX
      ? [...head, overdue, ...debt]
      : [
          ...head,
          row('totalAmount', 'amount'),
          row('amount', 'amount'),
          row('allLoanCount', 'number'),
          row('firstLoanDate'),
          row('payLoanCount', 'number'),
          ...(['delayRemain', 'wage', 'penalty'] as const).map((field) => row(field, 'amount')),
          overdue,
          row('nextLoanDate'),
          ...debt,
          { ...row('settlementRemain', 'amount'), isBold: true },
        ];
  return rows.filter((one) => one.value || one === borrower);
}

/**
 * Distributes over the text keys: 'Loan.amount' gives 'amount', and a key without that prefix
 * gives never. So row() takes only fields that have a label.
 */
type LabelledField<Key = TextKey> = Key extends `Loan.${infer Field}` ? Field : never;
