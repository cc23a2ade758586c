import type { TextKey } from '@/i18n';

// What the bank's two deposit plans give. All amounts are rials.

export type PlanInputs = {
  personality: 'real' | 'legal';
  /** Whether the amount is the deposit or the loan that is wanted. */
  calcType: 'seporde' | 'loan';
  /** Months for which the deposit stays. */
  period: number;
  /** Months in which the loan is paid back. */
  repayment: number;
  amount: number;
};

/** A limit of the plan that the amount has met, and the text that names it. */
export type Alert = { text: TextKey; amount: number };

/** By rate and months of repayment: the loan that one month earns, in percent of the deposit. */
type Coefficients = Record<number, Record<number, number>>;

const MIN_DEPOSIT = 100_000_000;

const isTooSmall = (deposit: number) => deposit > 0 && deposit < MIN_DEPOSIT;

/** The loan that the whole period earns, in thousandths of the deposit: a whole number for every table. */
const yieldOf = (table: Coefficients, rate: number, { period, repayment }: PlanInputs) =>
  (table[rate]?.[repayment] ?? 0) * 10 * period;

const loanFor = (deposit: number, thousandths: number) => (deposit * thousandths) / 1000;

/** Rounds up in whole numbers: with fractions, a quotient that is whole may come out one rial too high. */
const depositFor = (loan: number, thousandths: number) =>
  thousandths && Number((BigInt(loan) * 1000n + BigInt(thousandths - 1)) / BigInt(thousandths));

/** The monthly instalment of an annuity, at a yearly rate in percent. */
function calcInstallment(principal: number, rate: number, months: number) {
  if (!principal || !months) return 0;
  const monthly = rate / 1200;
  const growth = (1 + monthly) ** months;
  return Math.round((principal * monthly * growth) / (growth - 1));
}

const morvakTable: Coefficients = {
  15: { 12: 30, 18: 22, 24: 18, 30: 16, 36: 14, 42: 13, 48: 12, 54: 11, 60: 10 },
  23: { 12: 40, 18: 30, 24: 25, 30: 22, 36: 20, 42: 18, 48: 17, 54: 16, 60: 15 },
};
const MORVAK_MAX_LOAN = 5_000_000_000;
/** Up to here a loan is too small to be worked out. */
const MORVAK_PETTY_LOAN = 10_000_000;

type Morvak = { deposit: number; loan: number; installment: number; alert?: Alert };

export function morvak(inputs: PlanInputs, rate: number): Morvak {
  const { personality, calcType, repayment, amount } = inputs;
  const earns = yieldOf(morvakTable, rate, inputs);
  const cap = personality === 'real' ? MORVAK_MAX_LOAN : Infinity;
  const capped: Alert = { text: 'loan.morvakRealMaxLoanAlert', amount: cap };
  const offer = (deposit: number, loan: number, alert?: Alert) => ({
    deposit,
    loan,
    installment: calcInstallment(loan, rate, repayment),
    alert,
  });

  if (calcType === 'seporde') {
    if (isTooSmall(amount))
      return offer(amount, 0, { text: 'loan.morvakMinDepositAlert', amount: MIN_DEPOSIT });
    const loan = loanFor(amount, earns);
    return loan > cap ? offer(amount, cap, capped) : offer(amount, loan);
  }
  if (amount > cap) return offer(0, 0, capped);
  if (amount <= MORVAK_PETTY_LOAN) return { deposit: 0, loan: amount, installment: 0 };
  return offer(depositFor(amount, earns), amount);
}

const pelisaTable: Coefficients = {
  0: { 12: 12.5, 18: 9, 24: 7.5, 30: 6, 36: 5, 42: 4.5, 48: 4, 54: 3.5, 60: 3 },
  4: { 12: 25, 18: 18, 24: 12, 30: 10, 36: 9, 42: 8, 48: 7, 54: 6, 60: 5 },
};
const PELISA_MAX_LOAN = 3_000_000_000;

type Pelisa = {
  /** Null when the loan needs less than the smallest deposit. */
  deposit: number | null;
  loan: number;
  alert?: Alert;
  /** The alert is about the amount that was typed. */
  hasAmountError?: boolean;
};

export function pelisa(inputs: PlanInputs, feeRate: number): Pelisa {
  const { personality, calcType, amount } = inputs;
  const earns = yieldOf(pelisaTable, feeRate, inputs);
  const cap = personality === 'real' ? PELISA_MAX_LOAN : Infinity;
  const capped = (text: TextKey) => ({ loan: cap, alert: { text, amount: cap } });
  const tooSmall = (text: TextKey) => ({ hasAmountError: true, alert: { text, amount: MIN_DEPOSIT } });

  if (calcType === 'seporde') {
    if (isTooSmall(amount)) return { deposit: amount, loan: 0, ...tooSmall('loan.pelisaMinDepositAlert') };
    const loan = loanFor(amount, earns);
    return { deposit: amount, ...(loan > cap ? capped('loan.pelisaRealMaxLoanAlert') : { loan }) };
  }
  if (amount > cap) return { deposit: depositFor(cap, earns), ...capped('loan.pelisaMaxLoanAlert') };
  const deposit = depositFor(amount, earns);
  return deposit < MIN_DEPOSIT
    ? { deposit: null, loan: amount, ...tooSmall('loan.pelisaMinDepositForPlanAlert') }
    : { deposit, loan: amount };
}
