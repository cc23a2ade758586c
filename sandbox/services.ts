/*
 * Turns the keys that an account or card offers into the named list the app receives, and tells
 * whether an action is open to it. One table holds the names in both languages, and its order also
 * defines which keys belong to accounts and which to cards. An `Offer` feeds both functions, so a
 * service shown as disabled is also refused by the check.
 */
import type { Service } from '@/api/answers/accounts';
import type { Language } from './subject';

/** What accounts and cards offer. The keys are the app's too, misspellings included. */
const names: Record<string, [fa: string, en: string]> = {
  Account_Balance: ['موجودی', 'Balance'],
  Account_Statement: ['صورتحساب', 'Statement'],
  Account_Transfer: ['انتقال وجه', 'Transfer'],
  Self_Account_Transfer: ['انتقال به حساب خود', 'Transfer to own accounts'],
  Account_PayaTransfer: ['انتقال پایا', 'Paya transfer'],
  Account_ShetabTransfer: ['انتقال ساتنا', 'Satna transfer'],
  InstantPayment: ['پرداخت لحظه‌ای', 'Instant payment'],
  pol: ['پل', 'Pol'],
  Account_BillPayment: ['پرداخت قبض', 'Bill payment'],
  Account_Iban: ['شماره شبا', 'IBAN'],
  Account_Installment: ['پرداخت قسط', 'Pay instalment'],
  Account_GetStandingOrder: ['حواله‌های منظم', 'Standing orders'],
  Account_RegisterStandingOrder: ['ثبت حواله منظم', 'New standing order'],
  Account_CancelStandingOrder: ['لغو حواله منظم', 'Cancel standing order'],
  Account_ReportStandingOrder: ['گزارش حواله منظم', 'Standing order report'],
  Account_LoanStatus: ['وضعیت تسهیلات', 'Loan status'],
  LoanCreditCalculate: ['امتیاز تسهیلات', 'Facility score'],
  GetAccountChequeStatus: ['دسته‌چک‌ها', 'Cheque books'],
  ChequeBookRequest: ['درخواست دسته‌چک', 'Request cheque book'],
  Card_Balance: ['موجودی', 'Balance'],
  Card_Statement: ['صورتحساب', 'Statement'],
  Card_Transfer: ['انتقال به کارت اولوانا', 'Transfer to Olvana cards'],
  Card_ShetabTransfer: ['کارت به کارت', 'Card to card'],
  Card_BillPayment: ['پرداخت قبض', 'Bill payment'],
  Card_PurchaseVoucher: ['کارت شارژ', 'Voucher'],
  Card_TopUp: ['شارژ مستقیم', 'Top-up'],
  Card_Block: ['انسداد کارت', 'Block card'],
  Card_Replica: ['کارت المثنی', 'Replace card'],
  Card_IBAN: ['شماره شبا', 'IBAN'],
  ETC: ['عوارض خودرو', 'Toll tag'],
  CardlessCash: ['برداشت بدون کارت', 'Cardless cash'],
  CardlessCash_Cancelation: ['لغو برداشت بدون کارت', 'Cancel cardless cash'],
  NewGiftCard: ['کارت هدیه', 'Gift card'],
  Card_ChangeDefultAccount: ['تغییر حساب پیش‌فرض', 'Change default account'],
  Remove_AccountFrom_Card: ['انفصال حساب', 'Unlink account'],
  Add_AccountTo_Card: ['اتصال حساب', 'Link account'],
  'ListOfCard_ Accounts': ['حساب‌های کارت', 'Linked accounts'],
};

/**
 * Takes a run of the table, both ends included, and relies on objects keeping string keys in the
 * order written. A new service therefore has to stand between the ends of its group. A misspelt
 * `last` gives index -1, hence `slice(…, 0)` and an empty list.
 */
const keysFrom = (first: string, last: string) => {
  const keys = Object.keys(names);
  return keys.slice(keys.indexOf(first), keys.indexOf(last) + 1);
};

export const ACCOUNT_SERVICES = keysFrom('Account_Balance', 'ChequeBookRequest');
export const CARD_SERVICES = keysFrom('Card_Balance', 'ListOfCard_ Accounts');

/**
 * Each key in `offers` needs an entry in `names`, or building the list throws. A key in `disabled`
 * counts only if it is offered too.
 */
export type Offer = { offers: string[]; disabled?: string[] };

/** The list that goes out with an account or a card. */
export const servicesOf = ({ offers, disabled = [] }: Offer, lang: Language): Service[] =>
  offers.map((key) => ({
    key,
    name: names[key][lang === 'fa' ? 0 : 1],
    isEnabled: !disabled.includes(key),
  }));

/**
 * One usable key is enough: with `offers` a and b and `disabled` a, asking for [a, b] gives true
 * and [a] false. No keys give false.
 */
export const isOffered = ({ offers, disabled = [] }: Offer, keys: string[]) =>
  keys.some((key) => offers.includes(key) && !disabled.includes(key));
