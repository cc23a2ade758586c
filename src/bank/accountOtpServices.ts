/**
 * Tells which fields an account form must have filled in before it asks for a one-time password,
 * and under which service name and transfer type it asks. A form's name leads through
 * getServiceData to its row in dataByService, and getFieldsHasError then holds the form's values
 * against that row's requiredFields. The rows share four field lists, so a change to one list
 * reaches each form that uses it.
 */
export type OtpField = 'accountNumber' | 'amount' | 'destination' | 'billId' | 'paymentId';

type ServiceOtpData = {
  /** In the order in which missing ones are named. */
  requiredFields: readonly OtpField[];
  /**
   * Null for PolTransferMoney, undefined where a row gives none. JSON.stringify would keep the
   * null and drop the undefined.
   */
  transferType?: number | null;
  /** What the bank calls the operation that the password is for. */
  serviceName: string;
};

const INTERNAL = 1;
const SATNA = 2;
const PAYA = 3;
const LOAN = 4;

/**
 * Each list extends an earlier one, and its order becomes the order of missingFields: account
 * number, amount, then the rest.
 */
const account = ['accountNumber'] as const;
const payment = [...account, 'amount'] as const;
const transfer = [...payment, 'destination'] as const;
const bill = [...payment, 'billId', 'paymentId'] as const;

const row = (requiredFields: readonly OtpField[], serviceName: string, transferType?: number | null) => ({
  requiredFields,
  serviceName,
  transferType,
});

/** What an account's one-time password is asked for with, by the form that needs it. */
export const dataByService = {
  InternalTransferMoney: row(transfer, 'TransferMoney', INTERNAL),
  AccountBatchInternalTransferMoney: row(payment, 'AccountBatchTransferMoney', INTERNAL),
  AccountBatchPayaTransferMoney: row(payment, 'AccountBatchTransferMoney', PAYA),
  AccountBatchSatnaTransferMoney: row(payment, 'AccountBatchTransferMoney', SATNA),
  AccountBatchLoanTransferMoneyToAccount: row(payment, 'AccountBatchTransferMoney', LOAN),
  AccountBatchLoanTransferMoneyToCard: row(payment, 'AccountBatchTransferMoney', LOAN),
  SatnaTransferMoney: row(transfer, 'AccountSatnaOrCardShetabTransfer', SATNA),
  PayaTransferMoney: row(transfer, 'AccountSatnaOrCardShetabTransfer', PAYA),
  PolTransferMoney: row(transfer, 'InstantPayment', null),
  RegisterStandingOrderToCentralizedAccount: row(transfer, 'RegisterStandingOrder', INTERNAL),
  RegisterStandingOrderToLoan: row(transfer, 'RegisterStandingOrder', LOAN),
  CancelStandingOrder: row(payment, 'CancelStandingOrder'),
  AccountInstallmentToAccount: row(transfer, 'AccountInstallment', LOAN),
  AccountInstallmentToCard: row(transfer, 'AccountInstallment', LOAN),
  ChequeBookRequest: row(account, 'ChequeBookRequest'),
  PichakRegisterCheque: row(payment, 'PichakRegisterCheque'),
  ChequeAmountConfirm: row(payment, 'ChequeAmountConfirm'),
  BlockCheque: row(account, 'BlockCheque'),
  MciBillPayment: row(bill, 'BillPayment'),
  CityServicesBillPayment: row(bill, 'BillPayment'),
  NewGiftCard: row(payment, 'NewGiftCard'),
} satisfies Record<string, ServiceOtpData>;

/**
 * A union of the exact form names, because `satisfies` checks the table without widening its keys
 * to string.
 */
type OtpService = keyof typeof dataByService;

/**
 * Object.hasOwn keeps out inherited names: "toString" gives undefined, not a function of
 * Object.prototype.
 */
export const getServiceData = (service?: string): ServiceOtpData | undefined =>
  service && Object.hasOwn(dataByService, service) ? dataByService[service as OtpService] : undefined;

/**
 * `includes` compares without conversion, so 0 and '0' both need a place here. A text such as '00'
 * counts as filled in.
 */
const nothing: unknown[] = [undefined, null, '', 0, '0'];

/** An amount of 0 is as good as none. */
export function getFieldsHasError(
  record: Partial<Record<OtpField, unknown>>,
  { requiredFields }: Pick<ServiceOtpData, 'requiredFields'>,
) {
  // With the `payment` list, { accountNumber: '12', amount: '0' } gives ['amount'], and so
  // hasError is true.
  const missingFields = requiredFields.filter((field) => nothing.includes(record[field]));
  return { hasError: missingFields.length > 0, missingFields };
}
