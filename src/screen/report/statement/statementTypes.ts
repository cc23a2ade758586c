/**
 * Decides which columns a statement has, by the service it was asked from. The table is written as
 * compact tuples in the order of Row, and group turns each tuple into an object with named fields
 * once, when the module loads. Services with the same columns share one group, and columnsOf finds
 * the group by service name. No service name stands in two groups; if one did, the first group
 * would win. An id is unique only within its group: 1 to 5 occur both for purchase vouchers and
 * for instant payments.
 */
type Row = [
  id: number,
  key: string,
  title: string,
  type: string | undefined,
  fieldType: 'Numeric' | 'String' | 'Amount' | 'Iban',
  isDefault: boolean,
  isLevelTwo: boolean,
];

/**
 * Tuple positions carry the meaning, so a value in the wrong place of the same type, such as the
 * two booleans at the end, would pass the compiler. Items keep the order of the rows, not of their
 * ids: the first group starts with 76, 73, 77. A row with undefined for its type gets no type
 * property at all, because spreading undefined adds nothing; row 84, BalanceAfterTransaction,
 * comes out with id, key, title, fieldType and the two flags only.
 */
const group = (serviceNames: string[], rows: Row[]) => ({
  serviceNames,
  items: rows.map(([id, key, title, type, fieldType, isDefault, isLevelTwo]) => ({
    id,
    key,
    title,
    ...(type && { type }),
    fieldType,
    isDefault,
    isLevelTwo,
  })),
});

/** The columns of each kind of statement. Exports send them to the bank just as they stand. */
const statementTypes = [
  group(
    [
      'AccountTotalStatement',
      'CardTotalStatement',
      'CardTransferMoneyStatement',
      'AccountTransferMoneyStatement',
      'AccountBillStatement',
      'CardBillStatement',
      'AccountSubcidyStatement',
      'CardSubcidyStatement',
    ],
    [
      [76, 'RowNumber', 'ردیف', 'string', 'Numeric', true, false],
      [73, 'ValueDate', 'تاریخ', 'string', 'String', true, false],
      [77, 'ValueTime', 'ساعت', 'string', 'String', true, false],
      [80, 'RequestNumber', 'شماره پيگيري', 'string', 'Numeric', true, true],
      [78, 'RequestLetterNumber', 'شماره فرم', 'string', 'Numeric', true, false],
      [79, 'ChequeNo', 'شماره چک', 'string', 'Numeric', true, true],
      [74, 'DebitAmount', 'بدهکار', 'amount', 'Amount', true, true],
      [75, 'CreditAmount', 'بستانکار', 'amount', 'Amount', true, true],
      [84, 'BalanceAfterTransaction', 'مانده', undefined, 'Amount', true, false],
      [83, 'PaymentLocation', 'محل پرداخت', 'string', 'String', true, true],
      [82, 'ShortDescription', 'شرح مختصر', 'string', 'String', true, false],
      [85, 'TransactionIdentity', 'شناسه واریز', 'string', 'String', true, true],
      [81, 'LongDescription', 'شرح', 'string', 'String', true, true],
    ],
  ),
  group(
    ['AccountLoanStatement', 'CardLoanStatement'],
    [
      [110, 'LoanRowNumber', 'شمارنده', 'string', 'Numeric', true, false],
      [111, 'EffectiveDate', 'تاریخ و ساعت تراکنش', 'string', 'Numeric', true, false],
      [115, 'DocumentDescription', 'شرح سند', 'string', 'String', true, true],
      [112, 'LoanDebitAmount', 'مبلغ بدهکاري', 'amount', 'Amount', true, true],
      [113, 'LoanCreditAmount', 'مبلغ بستانکار', 'amount', 'Amount', true, true],
      [114, 'PaymentLocationName', 'نام محل پرداخت', 'string', 'String', true, false],
    ],
  ),
  group(
    ['SatnaReport', 'PayaReport'],
    [
      [139, 'rank', 'ردیف', 'string', 'Numeric', true, false],
      [134, 'StatementDate', 'تاریخ واریز', 'string', 'String', true, false],
      [135, 'StatementTime', 'زمان واریز', 'string', 'String', true, false],
      [125, 'PaymentID', 'شناسه پيگيری', 'string', 'Numeric', true, true],
      [126, 'Amount', 'مبلغ', 'amount', 'Amount', true, true],
      [128, 'DebtorIbanNo', 'کد شبا واریز کننده', 'iban', 'Iban', true, true],
      [130, 'CreditorName', 'ذینفع', 'string', 'String', true, false],
      [131, 'CreditorIbanNo', 'کد شبا ذینفع', 'iban', 'Iban', true, true],
      [133, 'SatnaPayaDescription', 'شرح', 'string', 'String', true, true],
      [137, 'StatusDescription', 'وضعيت دستور پرداخت', 'string', 'String', true, true],
      [127, 'DebtorName', 'واریز کننده', 'string', 'String', true, true],
      [129, 'DebtorBank', 'بانک واریز کننده', 'string', 'String', false, false],
      [132, 'CreditorBank', 'بانک ذینفع', 'string', 'String', false, true],
      [136, 'BranchCode', 'کد شعبه', 'string', 'Numeric', false, false],
      [138, 'RejectReason', 'علت برگشت', 'string', 'String', false, false],
    ],
  ),
  group(
    ['PurchaseVoucherStatement'],
    [
      [1, 'ValueDate', 'تاریخ تراکنش', 'string', 'String', true, false],
      [2, 'ValueTimeComplete', 'ساعت تراکنش', 'string', 'String', true, false],
      [3, 'ProviderName', 'سرویس دهنده', 'string', 'String', true, true],
      [4, 'VoucherType', 'نوع شارژ', 'string', 'String', true, true],
      [5, 'ShortDescription', 'شرح', 'string', 'String', true, false],
      [161, 'VoucherSerial', 'سریال شارژ', 'String', 'String', false, false],
      [162, 'VoucherPassword', 'رمز شارژ', 'String', 'String', false, false],
      [163, 'VoucherAmount', 'مبلغ شارژ', 'amount', 'Amount', false, false],
    ],
  ),
  group(
    ['InstantPaymentStatement'],
    [
      [1, 'PolDate', 'تاریخ تراکنش', 'string', 'String', true, false],
      [2, 'PolTime', 'ساعت تراکنش', 'string', 'String', true, false],
      [3, 'RequesterName', 'صاحب حساب مبدا', 'string', 'String', true, true],
      [4, 'DesAccountOwnerName', 'صاحب حساب مقصد', 'string', 'String', true, true],
      [5, 'DesBankCode', 'کد بانک مقصد', 'string', 'String', true, true],
      [6, 'DesBankName', 'نام بانک مقصد', 'string', 'String', true, true],
      [7, 'DestinationAccountIBAN', 'شماره شبا حساب مقصد', 'string', 'String', true, true],
      [8, 'IpMessageId', 'کد پیگیری', 'string', 'String', true, true],
      [9, 'TransactionDescription', 'شرح', 'string', 'String', true, false],
    ],
  ),
];

/**
 * Derived from the table, so a field added in group reaches users of this type without a second
 * declaration. Its type property is optional, since group may leave it out.
 */
export type Column = (typeof statementTypes)[number]['items'][number];

/**
 * An omitted or unknown service key gives an empty array, which callers can test by length. A
 * known key gives the table's own array, not a copy: sorting or changing it in place would alter
 * the columns for later callers too. 'PayaReport', for example, returns the same fifteen items as
 * 'SatnaReport'.
 */
export const columnsOf = (serviceKey = ''): Column[] =>
  statementTypes.find(({ serviceNames }) => serviceNames.includes(serviceKey))?.items ?? [];
