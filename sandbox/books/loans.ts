import type { LoanStatus } from '@/api/answers/loans';
import type { Bank } from '../bank';
import { dateText } from '../dates';
import type { Fields } from '../fields';
import { ibanOf } from '../numbers';
import { type Language, refuse, type Text } from '../subject';
import { book } from './book';
import { cards } from './cards';
import { deed, makePayment, type Payment } from './deeds';
import { namesOf } from './people';
import { accountAt } from './recipients';

/** Its account and its card stand in their own books. Amounts are whole rials. */
export type Loan = {
  account: string;
  /** 1 a savings box, 0 and 2 loans. */
  type: 0 | 1 | 2;
  title: Text;
  total: number;
  instalment: number;
  firstDueAt: number;
  /** What has been paid of the total. */
  repaid: number;
  /** Owed for being late, and paid before anything else. */
  wage: number;
  penalty: number;
  /** Its holder's list knows it by its card. */
  isByCard?: boolean;
  /** A number to pay into, for which no card has been issued: the lists have it, but the loan's status names none. */
  card?: string;
};

const DAY = 24 * 3600_000;
const MONTH = 30 * DAY;

type Row = [
  account: string,
  type: Loan['type'],
  fa: string,
  en: string,
  total: number,
  instalment: number,
  due: number,
  paid: number,
  more?: Partial<Loan>,
];

const firstLoans: Row[] = [
  [
    '7700012345',
    0,
    'وام مسکن',
    'Home loan',
    890_000_000,
    24_800_000,
    5,
    4,
    { wage: 120_000, penalty: 80_000 },
  ],
  ['7700012352', 2, 'وام خودرو', 'Car loan', 288_000_000, 12_000_000, 3, 3, { isByCard: true }],
  [
    '7700012360',
    1,
    'صندوق پس‌انداز',
    'Savings box',
    120_000_000,
    2_000_000,
    14,
    14,
    { card: '9900117012360180' },
  ],
  ['7700066210', 0, 'وام ازدواج', 'Marriage loan', 180_000_000, 3_000_000, 9, 9],
  ['7700071559', 2, 'وام کالا', 'Purchase loan', 54_000_000, 4_500_000, 7, 5, { penalty: 150_000 }],
  [
    '7700071567',
    1,
    'صندوق پس‌انداز',
    'Savings box',
    60_000_000,
    1_000_000,
    6,
    6,
    { card: '9900117071567014' },
  ],
  ['7700083441', 0, 'وام تحصیلی', 'Student loan', 36_000_000, 1_500_000, 22, 22],
];

export const loans = book('loans', (bank): Loan[] =>
  firstLoans.map(([account, type, fa, en, total, instalment, due, paid, more]) => ({
    account,
    type,
    title: { fa, en },
    total,
    instalment,
    firstDueAt: bank.now().getTime() - (due - 1) * MONTH - DAY,
    repaid: paid * instalment,
    wage: 0,
    penalty: 0,
    ...more,
  })),
);

/** A loan of somebody else that stands on a customer's list. */
type Listed = { holder: number; account: string; isByCard: boolean };

export const listedLoans = book('listedLoans', (): Listed[] => [
  { holder: 1, account: '7700066210', isByCard: false },
  { holder: 1, account: '7700071559', isByCard: true },
  { holder: 1, account: '7700071567', isByCard: false },
]);

export const cardOfLoan = (bank: Bank, { account, card = '' }: Loan) =>
  cards(bank).find((issued) => issued.kind === 'loan' && issued.account === account)?.number ?? card;

/** Takes the number of the loan's account or of its card. */
export const loanAt = (bank: Bank, number: string) =>
  loans(bank).find((loan) => number && [loan.account, cardOfLoan(bank, loan)].includes(number)) ??
  refuse('تسهیلاتی با این شماره یافت نشد.', 'No loan has this number.');

const debtOf = ({ total, repaid, wage, penalty }: Loan) => total - repaid + wage + penalty;

/** Anybody may ask; `asker` is left out at the counter. */
export function statusOf(bank: Bank, loan: Loan, lang: Language, asker?: number): LoanStatus {
  const { account, type, title, total, instalment, firstDueAt, repaid, wage, penalty } = loan;
  const { holder } = accountAt(bank, account);
  const { name, family } = namesOf(bank, holder);
  const count = Math.ceil(total / instalment);
  const paidCount = repaid === total ? count : Math.floor(repaid / instalment);
  const dueCount = Math.floor((bank.now().getTime() - firstDueAt) / MONTH) + 1;
  const delayRemain = Math.max(0, Math.min(total, dueCount * instalment) - repaid);
  const dueDate = (number: number) => dateText(new Date(firstDueAt + number * MONTH), lang, false);
  const debt = debtOf(loan);
  const state: Text = !debt
    ? { fa: 'تسویه‌شده', en: 'Settled' }
    : delayRemain
      ? { fa: 'دارای معوقه', en: 'Overdue' }
      : { fa: 'جاری', en: 'Current' };
  return {
    accountNumber: account,
    cardNumber: loan.card ? null : cardOfLoan(bank, loan),
    ibanNumber: ibanOf(account),
    firstName: name,
    familyName: family,
    accountType: type,
    accountTypeId: 70 + type,
    accountTypeTitle: title[lang],
    accountStatusTitle: state[lang],
    amount: Math.min(instalment, total - repaid),
    totalAmount: total,
    allLoanCount: count,
    payLoanCount: paidCount,
    firstLoanDate: dueDate(0),
    nextLoanDate: debt ? dueDate(paidCount) : '',
    delayRemain,
    wage,
    penalty,
    defTotal: debt && !delayRemain ? repaid % instalment : 0,
    totalRemain: debt,
    settlementRemain: debt,
    isOtherLoan: holder !== asker,
  };
}

function checkOwed(loan: Loan, amount: number) {
  if (!debtOf(loan)) refuse('این تسهیلات تسویه شده است.', 'This loan is settled.');
  if (amount > debtOf(loan))
    refuse('مبلغ از مانده تسویه بیشتر است.', 'The amount is more than what settles the loan.');
}

/** The loan that a payment names by account, card or both, if it still owes so much. */
export function payableLoan(bank: Bank, sent: Fields, amount: bigint) {
  const [account, card] = ['destinationAccountNumber', 'destinationCardPan'].map(sent.text);
  const loan = loanAt(bank, account || card);
  if (card && loanAt(bank, card) !== loan)
    refuse('حساب و کارت از یک تسهیلات نیستند.', "The account and the card aren't of the same loan.");
  checkOwed(loan, Number(amount));
  return loan;
}

/** Pays the loan whose account is `to`; with `listed` it also goes on the payer's list, once. */
export const instalment = deed(
  'instalment',
  (bank, { listed, ...payment }: Payment & { listed?: Listed }) => {
    const loan = loanAt(bank, payment.to);
    let left = Number(payment.amount);
    // Others may have paid while this waited for a signature.
    checkOwed(loan, left);
    const transaction = makePayment(bank, payment);
    for (const fee of ['penalty', 'wage'] as const) {
      const share = Math.min(left, loan[fee]);
      loan[fee] -= share;
      left -= share;
    }
    loan.repaid += left;
    const list = listedLoans(bank);
    if (listed && !list.some(({ holder, account }) => holder === listed.holder && account === listed.account))
      list.push(listed);
    return transaction;
  },
);
