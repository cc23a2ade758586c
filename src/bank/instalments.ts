import type { LoanStatus } from '@/api/answers/loans';
import { resourcesI18n } from '@/i18n';
import { inRials, rials } from './amounts';
import type { Told } from './digits';

type Names = { firstName?: Told; familyName?: Told };

export const borrowerOf = ({ firstName, familyName }: Names) =>
  [firstName, familyName].filter(Boolean).join(' ');

/** The borrower as the bank is told of them. */
export const makeFullName = ({ firstName, familyName }: Names) => `${firstName ?? ''}-${familyName ?? ''}`;

type Standing = Partial<Record<'delayRemain' | 'wage' | 'penalty' | 'amount', Told>>;

const dueOf = ({ delayRemain, wage, penalty }: Standing) => rials(delayRemain) + rials(wage) + rials(penalty);

/** What is overdue, else one instalment; empty when there is neither. */
export const offeredAmount = (loan: Standing) => String(dueOf(loan) || rials(loan.amount) || '');

/** Whether the loan asks for this amount: no more than what is overdue, else one instalment. */
export function asksFor(loan: Standing, amount: string) {
  const due = dueOf(loan);
  return due ? rials(amount) <= due : rials(amount) === rials(loan.amount);
}

/** What to tell a customer whose amount isn't what the loan asks for: somebody else may have paid meanwhile. */
export const warnOfAmount = (loan: Standing, amount: string) =>
  asksFor(loan, amount)
    ? undefined
    : resourcesI18n.t('Loan.amountAskedFor', { amount: inRials(offeredAmount(loan) || 0) });

/** What every payment of an instalment says of its loan. The bank gets its own values back as they came. */
export const instalmentFields = (loan: LoanStatus, amount: string) => ({
  destinationCardPan: loan.cardNumber,
  destinationAccountNumber: loan.accountNumber,
  amount,
  installmentAmount: loan.amount,
});
