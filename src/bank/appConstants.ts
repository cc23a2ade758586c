/*
 * Holds fixed lists and codes for PINs, token types, transactions and the services of accounts and
 * cards. Names follow the language in two ways: the PIN methods work theirs out at each read,
 * while the service lists are built once per language when the module loads, so their user has to
 * pick the right one. Both service tables pass through `persian` and `english`, which turn rows
 * into entries of one shape.
 */
import { resourcesI18n } from '@/i18n';

export { SCREEN } from '@/platform/screen';

/** The ways to obtain a card's dynamic PIN; `name` follows the language of the moment. */
export const GET_DYNAMIC_PIN_METHODS = [
  {
    key: 'sms',
    // A getter, because a plain value would be fixed in the language that was set when the module
    // loaded.
    get name() {
      return resourcesI18n.byLanguage('پیامک', 'SMS');
    },
  },
  {
    key: 'dalvira',
    get name() {
      return resourcesI18n.byLanguage('دالویرا', 'Dalvira');
    },
  },
] as const;

/** How an account's one-time password is made: the bank's `tokenTypeId`. */
export const TOKEN_TYPE = {
  TMP: 9,
  SFT: 7,
  USSDOTP: 1,
  SMSOTP: 8,
  DeviceOTP: 3,
} as const;

/** The token type in every signature of a digital cheque. */
export const CHAKAD_TOKEN_TYPE = 1;

/** Persian titles of the transactions that the counter keeps on the phone, by type name. */
export const DashboardServices: Record<string, string> = {
  TopUp: 'خرید شارژ مستقیم',
  CardInstallment: 'پرداخت قسط کارتی',
  CardBillPayment: 'پرداخت قبض کارتی',
  ETCCharge: 'شارژ برچسب الکترونیکی عوارض',
  CardTransferMoney: 'انتقال وجه کارتی',
  PurchaseVoucher: 'خرید کارت شارژ',
  Investment: 'پذیره نویسی',
};

/**
 * Without `en`, the service is left out of the English list.
 */
type ServiceRow = [key: string, fa: string, en?: string];

/** The keys are the bank's own, misspellings included. */
const accountServices: ServiceRow[] = [
  ['Account_PayaTransfer', 'انتقال وجه پایا', 'Account PayaTransfer'],
  ['Account_ShetabTransfer', 'ساتنا', 'Account ShetabTransfer'],
  ['Account_GetStandingOrder', 'مشاهده حواله های منظم', 'Account GetStandingOrder'],
  ['Account_RegisterStandingOrder', ' درخواست حواله منظم', 'Account RegisterStandingOrder'],
  ['Account_CancelStandingOrder', 'لغو درخواست حواله منظم', 'Account CancelStandingOrder'],
  ['Account_ReportStandingOrder', 'گزارش حواله منظم', 'Account ReportStandingOrder'],
  ['Account_Purchase', 'پرداخت حسابی', 'Account Purchase'],
  ['Account_LoanStatus', 'صورت وضعیت حسابی', 'Account LoanStatus'],
  ['Account_BillPayment', 'پرداخت قبض حسابی', 'Account BillPayment'],
  ['Account_Statement', 'صورت حساب حسابی ', 'Account Statement'],
  ['Account_Transfer', 'انتقال وجه حسابی اولوانایی', 'Account Transfer'],
  ['Account_Balance', 'موجودی حسابی', 'Account Balance'],
  ['Account_Iban', 'دریافت شبای حساب', 'Account Iban'],
  ['GetAccountChequeStatus', 'جزئیات چک', 'GetAccountChequeStatus'],
  ['Account_Installment', 'پرداخت اقساط حسابی', 'Account Installment'],
  ['Self_Account_Transfer', 'انتقال وجه حسابی اولوانایی به حساب‌های خود', 'Self Account Transfer'],
];

/**
 * Five of these sixteen rows have no English name, among them Card_Transfer and CardlessCash.
 */
const cardServices: ServiceRow[] = [
  ['Card_BillPayment', 'پرداخت قبض کارتی', 'Card BillPayment'],
  ['Card_PurchaseVoucher', 'خرید شارژ کارتی', 'Card PurchaseVoucher'],
  ['Card_TopUp', 'خرید شارژ مستقیم کارتی', 'Card TopUp'],
  ['Card_Statement', 'صورت حساب کارتی', 'Card Statement'],
  ['Card_Transfer', 'انتقال وجه کارتی اولوانایی'],
  ['Card_ShetabTransfer', 'انتقال وجه کارتی شتابی'],
  ['Card_Balance', 'موجودی کارتی', 'Card Balance'],
  ['Card_Block', 'انسداد کارت', 'Card Block'],
  ['Card_Replica', 'درخواست المثنی', 'Card Replica'],
  ['Card_IBAN', 'دریافت شبای کارت', 'Card IBAN'],
  ['ETC', 'شارژبرچسب الکترونیکی عوارض', 'ETC'],
  ['CardlessCash', 'برداشت بدون کارت'],
  ['CardlessCash_Cancelation', 'لغو برداشت بدون کارت'],
  ['Card_ChangeDefultAccount', 'تغییر حساب پیش فرض متصل به کارت'],
  ['Remove_AccountFrom_Card', 'انفصال حساب از کارت', 'Remove AccountFrom Card'],
  ['Add_AccountTo_Card', 'اتصال حساب به کارت', 'Add AccountTo Card'],
];

/**
 * Makes new objects from the rows, with isEnabled true throughout. The resulting lists are shared
 * by whoever imports them, so copy an entry before changing it.
 */
const persian = (services: ServiceRow[]) => services.map(([key, name]) => ({ key, name, isEnabled: true }));
/**
 * The empty slot skips the Persian name. flatMap drops a row by returning an empty list for it,
 * which also leaves `name` typed as a string: ['CardlessCash', 'برداشت بدون کارت'] yields no
 * entry.
 */
const english = (services: ServiceRow[]) =>
  services.flatMap(([key, , name]) => (name ? [{ key, name, isEnabled: true }] : []));

/** What an account or card offers when the bank's answer can't list it: everything. */
export const ALL_SERVICES_ACTIVATED_FA = persian(accountServices);
/**
 * As long as the Persian list, since each account row has an English name.
 */
export const ALL_SERVICES_ACTIVATED_EN = english(accountServices);
export const ALL_SERVICES_ACTIVATED_CARD_FA = persian(cardServices);
/**
 * Eleven entries against sixteen in Persian, so the two can't be matched by position; use `key`.
 */
export const ALL_SERVICES_ACTIVATED_CARD_EN = english(cardServices);
