/*
 * Checks both plan calculations against tables of worked cases in whole rials. Each row starts
 * from the same basic inputs, changes what it needs, and passes them with a rate to `morvak` or
 * `pelisa`. The amounts that come back, followed by the alert's text key if there is one, must
 * equal the row's list.
 */
import { morvak, type PlanInputs, pelisa } from './plans';

const given = (amount: number, changes: Partial<PlanInputs> = {}): PlanInputs => ({
  ...{ personality: 'real', calcType: 'seporde', period: 6, repayment: 24, amount },
  ...changes,
});
const wanted = (amount: number, changes?: Partial<PlanInputs>) =>
  given(amount, { calcType: 'loan', ...changes });
const year = { period: 12, repayment: 12 };
/**
 * `as const` keeps 'legal' a literal; as a plain string it would not fit the inputs' type.
 */
const legalYear = { ...year, personality: 'legal' } as const;

/** The rate, and then the amounts that come out, with the alert if there is one. */
type Case = [name: string, inputs: PlanInputs, rate: number, outcome: (number | string | null)[]];

test.each<Case>([
  // 18 % for each of 6 months.
  ['the smallest deposit', given(1e8), 15, [1e8, 108e6, 5_236_558]],
  ['a rial less', given(1e8 - 1), 15, [1e8 - 1, 0, 0, 'loan.morvakMinDepositAlert']],
  ['no amount', given(0), 15, [0, 0, 0]],
  // 40 % for each of 12 months would be 9,600 million.
  ["a person's cap", given(2e9, year), 23, [2e9, 5e9, 470_381_607, 'loan.morvakRealMaxLoanAlert']],
  ['a company, which has none', given(2e9, legalYear), 23, [2e9, 96e8, 903_132_685]],
  ['a wanted loan', wanted(108e6), 15, [1e8, 108e6, 5_236_558]],
  ['a petty loan', wanted(1e7), 15, [0, 1e7, 0]],
  // 10,000,001 / 1.08 = 9,259,260.19
  ['a rial more', wanted(1e7 + 1), 15, [9_259_261, 1e7 + 1, 484_867]],
  ['a wanted loan above the cap', wanted(5e9 + 1), 15, [0, 0, 0, 'loan.morvakRealMaxLoanAlert']],
])('Morvak: %s', (_, inputs, rate, outcome) => {
  const { deposit, loan, installment, alert } = morvak(inputs, rate);
  // The key is added only when there is an alert, so a row without one also proves that none was
  // raised. The alert's own amount is not compared.
  expect([deposit, loan, installment, ...(alert ? [alert.text] : [])]).toEqual(outcome);
});

// Where a loan is wanted, the deposit is rounded up: 400,000,000 at 45 % needs 888,888,888.9,
// hence 888,888,889. For 40,000,000 it would be 88,888,889, below the minimum, hence null.
test.each<Case>([
  // 7.5 % for each of 6 months.
  ['a deposit', given(1e9), 0, [1e9, 45e7]],
  ['just the cap', given(1e9, year), 4, [1e9, 3e9]],
  ['a rial more', given(1e9 + 1, year), 4, [1e9 + 1, 3e9, 'loan.pelisaRealMaxLoanAlert']],
  ['too small a deposit', given(1e8 - 1), 0, [1e8 - 1, 0, 'loan.pelisaMinDepositAlert']],
  ['a wanted loan', wanted(4e8), 0, [888_888_889, 4e8]],
  ['one that needs too small a deposit', wanted(4e7), 0, [null, 4e7, 'loan.pelisaMinDepositForPlanAlert']],
  ['one above the cap', wanted(4e9, year), 4, [1e9, 3e9, 'loan.pelisaMaxLoanAlert']],
  ['the same for a company', wanted(4e9, legalYear), 4, [1_333_333_334, 4e9]],
  // 45 % of 104,857,660 is 47,185,947 exactly; fractions make it a rial more.
  ['a deposit that needs no rounding', wanted(47_185_947), 0, [104_857_660, 47_185_947]],
])('Pelisa: %s', (_, inputs, feeRate, outcome) => {
  const { deposit, loan, alert, hasAmountError = false } = pelisa(inputs, feeRate);
  expect([deposit, loan, ...(alert ? [alert.text] : [])]).toEqual(outcome);
  // The flag is expected for exactly the alerts whose key contains "MinDeposit". A new key with
  // that text must set the flag as well.
  expect(hasAmountError).toBe(/MinDeposit/.test(alert?.text ?? ''));
});
