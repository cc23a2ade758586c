import type { LoanStatus } from '@/api/answers/loans';
import type { Told } from './digits';
import { getLoanTotalDueDebt } from './loanStatus';

type Names = { firstName?: Told; familyName?: Told };

export const borrowerOf = ({ firstName, familyName }: Names) =>
  [firstName, familyName].filter(Boolean).join(' ');

/** The borrower as the bank is told of them. */
export const makeFullName = ({ firstName, familyName }: Names) => `${firstName ?? ''}-${familyName ?? ''}`;

/** What is overdue, else one instalment; empty when there is neither. */
export function offeredAmount(loan: Partial<LoanStatus>) {
  const due = getLoanTotalDueDebt(loan);
  return String((due > 0 ? due : Number(loan.amount)) || '');
}

/** Whether the loan asks for this amount: no more than what is overdue, else one instalment. */
export function asksFor(loan: Partial<LoanStatus>, amount: string) {
  const due = getLoanTotalDueDebt(loan);
  return due > 0 ? Number(amount) <= due : Number(amount) === Number(loan.amount);
}

/** What every payment of an instalment says of its loan. The bank gets its own values back as they came. */
export const instalmentFields = (loan: LoanStatus, amount: string) => ({
  destinationCardPan: loan.cardNumber,
  destinationAccountNumber: loan.accountNumber,
  amount,
  installmentAmount: loan.amount,
});
