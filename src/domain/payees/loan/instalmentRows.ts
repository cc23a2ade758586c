import type { LoanStatus } from '@/api/answers/loans';
import { borrowerOf } from '@/bank/instalments';
import type { SummaryRow } from '@/domain/operation/Summary';
import { resourcesI18n } from '@/i18n';

/** The summary of an instalment. `ends` are the rows that name the source and the loan. */
export function instalmentRows(loan: LoanStatus, amount: string, ends: SummaryRow[]): SummaryRow[] {
  const { t } = resourcesI18n;
  return [
    { label: t('Loan.operationType'), value: t('Loan.payLoan') },
    ...ends,
    { label: t('Loan.ownerAccountCard'), value: borrowerOf(loan) },
    { label: t('Loan.amount'), value: amount, type: 'Amount' },
  ];
}
