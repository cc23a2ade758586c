// Which statements each kind of account and card has. What a customer is offered is the bank's own answer.

const names = {
  AccountTotalStatement: ['صورت حساب کلی حساب', 'Account Total Statement'],
  AccountLoanStatement: ['صورت حساب حساب تسهیلات', 'Account Loan Statement'],
  AccountBillStatement: ['صورت حساب قبوض پرداخت شده با حساب', 'Account Bill Payment'],
  AccountSubcidyStatement: ['صورت حساب واریز یارانه به حساب', 'Account Subcidy Statement'],
  AccountTransferMoneyStatement: ['صورت حساب انتقال وجه به حساب', 'Account Transfer Money Statement'],
  PayaReport: ['گزارش پایا', 'Paya Report'],
  SatnaReport: ['گزارش ساتنا', 'Satna Report'],
  CardTransferMoneyStatement: ['صورت حساب انتقال وجه به کارت', 'Card Transfer Money Statement'],
  PurchaseVoucherStatement: ['صورت حساب خرید شارژ', 'Purchase Voucher Statement'],
  CardBillStatement: ['صورت حساب قبوض پرداخت شده با کارت', 'Card Bill Statement'],
  CardLoanStatement: ['صورت حساب کارت تسهیلات', 'Card Loan Statement'],
  CardTotalStatement: ['صورت حساب کلی کارت', 'Card Total Statement'],
  CardSubcidyStatement: ['صورت حساب واریز یارانه به کارت', 'Card Subcidy Statement'],
};

/**
 * Ties the lists below to `names`: a key that is misspelt or has no label there fails to compile.
 */
type ServiceKey = keyof typeof names;

/**
 * Relies on the order within each pair in `names`: Persian first, English second.
 */
const named = (serviceKey: ServiceKey) => ({
  NameFA: names[serviceKey][0],
  NameEN: names[serviceKey][1],
  serviceKey,
});

const total: ServiceKey[] = ['AccountTotalStatement'];
const loan: ServiceKey[] = ['AccountLoanStatement'];
/**
 * Rows come out in the order of this list, for each type that uses it.
 */
const all: ServiceKey[] = [
  'AccountBillStatement',
  'AccountSubcidyStatement',
  'AccountTotalStatement',
  'AccountTransferMoneyStatement',
  'PayaReport',
  'SatnaReport',
];

/**
 * Flattened to one row per type and statement: 'BN' gives a single row, 'G' gives six, all with
 * the same `TypeString`. To find what a type has, filter the rows; a search for the first match
 * would miss five of those six.
 */
export const accountStatementTypes = Object.entries({
  BN: total,
  CR: total,
  DE: loan,
  G: all,
  GF: total,
  GS: total,
  L: all,
  LO: loan,
  N: all,
  NO: total,
  RF: total,
  S: all,
}).flatMap(([TypeString, keys]) => keys.map((key) => ({ TypeString, ...named(key) })));

/**
 * Shared by several lists below, so a code added here gains all the statements that use it.
 */
const debit = [11, 12, 13, 14, 15, 16, 17];
const paying = [...debit, 20, 21, 22, 23, 24, 25, 40, 41];

/**
 * Codes are numbers here and become text in the rows, so one with a leading zero would lose it.
 * The total statement covers the `paying` codes and also 26 and 42; the subsidy one leaves out 16.
 */
const cardCodes: [ServiceKey, number[]][] = [
  ['CardTransferMoneyStatement', debit],
  ['PurchaseVoucherStatement', paying],
  ['CardBillStatement', paying],
  ['CardLoanStatement', [70, 80]],
  ['CardTotalStatement', [...debit, 20, 21, 22, 23, 24, 25, 26, 40, 41, 42]],
  ['CardSubcidyStatement', [11, 12, 13, 14, 15, 17]],
];

/** `Code` is the seventh and eighth digit of a card's number. */
export const cardStatementTypes = cardCodes.flatMap(([key, codes]) =>
  codes.map((code) => ({ Code: String(code), ...named(key) })),
);
