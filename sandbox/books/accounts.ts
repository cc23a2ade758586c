import type { Bank } from '../bank';
import type { Fields } from '../fields';
import { sealed } from '../secrets';
import { ACCOUNT_SERVICES, isOffered, type Offer } from '../services';
import { type CustomerQuestion, refuse, type Text } from '../subject';
import { book } from './book';
import { type PinUse, takeDynamicPin, WRONG_PIN } from './codes';
import { tokenOf } from './tokens';
import { checkFunds } from './transactions';

export type Account = {
  id: number;
  holder: number;
  number: string;
  name: string;
  kind: keyof typeof accountKinds;
  /** 0 nothing, 1 one-time code, 2 PIN above the service's limit only, 3 PIN always. */
  passwordType: 0 | 1 | 2 | 3;
  pin: string;
  openedAt: string;
  /** Needs a second signature: nothing leaves it at once. */
  isShared?: boolean;
};

type Kind = Offer & { key: string; typeString: string; name: Text };

const without = (...keys: string[]) => ACCOUNT_SERVICES.filter((key) => !keys.includes(key));
const cheques = ['GetAccountChequeStatus', 'ChequeBookRequest'];

/** A loan has no transfer service, not even a disabled one: the app would offer it as a source. */
export const accountKinds = {
  current: {
    key: 'CurrentAccounts',
    typeString: 'G',
    name: { fa: 'حساب جاری', en: 'Current account' },
    offers: without('pol', 'Account_LoanStatus'),
  },
  deposit: {
    key: 'ShortTermDeposits',
    typeString: 'SD',
    name: { fa: 'سپرده کوتاه‌مدت', en: 'Short-term deposit' },
    offers: without('InstantPayment', 'Account_LoanStatus', ...cheques),
    disabled: ['Account_RegisterStandingOrder', 'Account_BillPayment'],
  },
  savings: {
    key: 'SavingsAccounts',
    typeString: 'SA',
    name: { fa: 'قرض‌الحسنه پس‌انداز', en: 'Savings account' },
    offers: without('pol', 'InstantPayment', 'Account_LoanStatus', 'LoanCreditCalculate', ...cheques),
    disabled: ['Account_ShetabTransfer', 'Account_Installment'],
  },
  loan: {
    key: 'LoanAccounts',
    typeString: 'LO',
    name: { fa: 'حساب تسهیلات', en: 'Loan account' },
    offers: ['Account_LoanStatus', 'Account_Statement', 'Account_Balance'],
    disabled: ['Account_Balance'],
  },
  bonus: {
    key: 'BonusAccounts',
    typeString: 'BN',
    name: { fa: 'حساب بن', en: 'Bonus account' },
    offers: ['Account_Statement', 'Account_Balance'],
    disabled: [],
  },
} satisfies Record<string, Kind>;

type Row = [
  id: number,
  holder: number,
  number: string,
  kind: Account['kind'],
  name: string,
  passwordType: Account['passwordType'],
];

/** The PIN of every demo account. */
export const PIN = '123456';

export const accounts = book('accounts', (): Account[] =>
  (
    [
      [101, 1, '1234567890', 'current', 'خرج روزانه', 3],
      [102, 1, '2010045873', 'deposit', 'سفر تابستان', 2],
      [103, 1, '3050091264', 'savings', 'صندوق خانواده', 1],
      [104, 1, '7700012345', 'loan', 'وام خانه', 3],
      [105, 1, '7700012352', 'loan', 'وام خودرو', 3],
      [106, 1, '7700012360', 'loan', 'صندوق پس‌انداز', 3],
      [111, 2, '1204418530', 'current', 'حساب اصلی', 3],
      [112, 2, '2017703946', 'deposit', 'پس‌انداز', 2],
      [121, 3, '1209985041', 'current', 'حساب شخصی', 3],
      [131, 41, '1500410073', 'current', 'تنخواه', 3],
      [132, 41, '1500410081', 'current', 'حساب اصلی شرکت', 3],
      [133, 41, '1500410099', 'current', 'حساب پروژه‌ها', 1],
      [141, 42, '2400420019', 'deposit', 'فروش روزانه', 2],
      [151, 6, '1300662108', 'current', 'حساب جاری', 3],
      [156, 6, '1300662116', 'current', 'جاری با رمز یکبار مصرف', 1],
      [157, 6, '1300662124', 'current', 'جاری بدون رمز', 2],
      [158, 6, '1300662132', 'current', 'جاری بدون نوع رمز', 0],
      [152, 7, '3070715592', 'savings', 'پس‌انداز', 3],
      [153, 8, '2080834417', 'deposit', 'سپرده', 3],
      [154, 9, '1209000017', 'current', 'حساب با توکن', 1],
      [159, 7, '5070715590', 'bonus', 'بن کارکنان', 3],
      [161, 6, '7700066210', 'loan', 'وام ازدواج', 3],
      [162, 7, '7700071559', 'loan', 'وام کالا', 3],
      [163, 8, '7700083441', 'loan', 'وام تحصیلی', 3],
      [164, 7, '7700071567', 'loan', 'صندوق پس‌انداز', 3],
    ] as Row[]
  ).map(([id, holder, number, kind, name, passwordType]) => ({
    id,
    holder,
    number,
    kind,
    name,
    passwordType,
    pin: sealed(number, PIN),
    openedAt: `${2010 + (id % 12)}-05-${10 + (id % 15)}T08:30:00.000Z`,
    ...([132, 133].includes(id) && { isShared: true }),
  })),
);

/** Up to this amount an account with password type 2 asks for no PIN. */
export const FREE_OF_PIN = 5_000_000n;

/** Listed in the bank's rarer way: current by its `typeString` alone, and with 9 beside its fixed PIN. */
export const LISTED_OTHERWISE = '1300662108';

/** Where the account's codes come from: 7 is a token on the phone, 9 the bank's SMS, 0 nowhere. */
export function tokenFieldsOf(bank: Bank, { number, passwordType }: Account) {
  const token = tokenOf(bank, number);
  if (token) return { tokenTypeId: 7, tokenSerial: token.serial };
  const isByCode = passwordType === 1 || number === LISTED_OTHERWISE;
  return { tokenTypeId: isByCode ? 9 : 0, tokenSerial: '' };
}

export function ownAccount({ bank, holder }: CustomerQuestion, isIt: (account: Account) => boolean) {
  const account = accounts(bank).find((one) => one.holder === holder && isIt(one));
  return account ?? refuse('این حساب در فهرست حساب‌های شما نیست.', 'This is none of your accounts.');
}

/** The customer's own account that the request names. */
export const askedAccount = (question: CustomerQuestion) =>
  ownAccount(question, ({ number }) => number === question.sent.text('accountNumber'));

/** The customer's own account that shall pay, once funds and PIN or code are right. */
export function payingAccount(
  question: CustomerQuestion,
  info: Fields,
  services: string[],
  amount: bigint,
  use: PinUse,
  freeOfPin = FREE_OF_PIN,
) {
  const { bank } = question;
  const account = ownAccount(question, ({ number }) => number === info.text('accountNumber'));
  if (!isOffered(accountKinds[account.kind], services))
    refuse('این حساب چنین خدمتی ندارد.', "This account doesn't offer this service.");
  checkFunds(bank, account.number, amount);

  const isFree = account.passwordType === 2 && amount <= freeOfPin;
  if (!isFree) checkAccountPin(bank, account, info, { amount, ...use });
  return account;
}

/** Takes the account's PIN, or a code that was asked for this very use. */
export function checkAccountPin(bank: Bank, account: Account, info: Fields, use: PinUse) {
  if (account.passwordType === 0) return;
  const pin = info.text('accountPin');
  const isPin = account.passwordType !== 1 && account.pin === sealed(account.number, pin);
  if (!isPin && !takeDynamicPin(bank, account.number, pin, use))
    refuse('رمز حساب نادرست است.', 'The account PIN is wrong.', WRONG_PIN);
}
