/*
 * Builds the calls for bills, vouchers, top-ups and loans of a customer's accounts and cards.
 * Payments and purchases are wrapped in `once`, while lists, limits and deletions are not. Two
 * entries lean on `transferRows`: the bill receipt calls it when asked, but `deleteVoucherRep`
 * takes its method while this table is being built. `./transfers` must therefore be fully loaded
 * first, and an import from there back to here could leave it undefined at that moment.
 */
import type { BillIsSaved, PhoneBill, SavedBills } from '../answers/bills';
import type { CreditAnswer, LoanStatus, Loans } from '../answers/loans';
import type { Operation } from '../answers/transfers';
import type {
  RepeatPurchases,
  TopUpBounds,
  VoucherCode,
  VoucherMaxCount,
  VoucherOperators,
} from '../answers/vouchers';
import type { BillPayment, CreditCalculateRequest, LoanPayment, VoucherPurchase } from '../requests';
import { get, type Id, LANG, once, post } from '../rows';
import { transferRows } from './transfers';

export const paymentRows = {
  getSavedBillsList: () => get<SavedBills>('Bill/GetBills', LANG),
  // Removes the bill although it is a GET, so it is not a call to repeat like `getSavedBillsList`.
  deleteBill: (id: Id) => get('Bill/RemoveBill', ['id', id]),
  billIsRedundant: (billId: string) => get<BillIsSaved>('Bill/IsBillRedundant', ['billId', billId], LANG),
  getBillIdFromPhone: (mobile: string) =>
    get<PhoneBill>('Bill/GetPayAndBillIdFromMobile', ['mobile', mobile]),
  payBillByAccount: once((payment: BillPayment) => post<Operation>('Bill/PayAccountBills', payment, LANG)),
  payBillByCard: once((payment: BillPayment) => post<Operation>('Bill/PayCardBills', payment, LANG)),
  // The null is the batch id, as a bill receipt is asked for singly. 'custom' makes
  // `getReceiptDetails` use the name after it as the first part of the path: with `byCard` true
  // and `txId` 77 the address begins with `CardBillPayment/GetReceiptDetails` and holds `txId=77`.
  getCardBillReceipt: (byCard: boolean, hasWorkflow: boolean, txId: Id | null, workflowId: Id | null) =>
    transferRows.getReceiptDetails(
      hasWorkflow,
      null,
      txId,
      workflowId,
      'custom',
      byCard ? 'CardBillPayment' : 'AccountBillPayment',
    ),

  getVoucherTypes: () => get<VoucherOperators>('PurchaseVoucher/GetVoucherTypes', LANG),
  getTopupVoucherTypes: () => get<VoucherOperators>('PurchaseVoucher/GetVoucherTypesForTopUp', LANG),
  getVoucherMaxCount: () => get<VoucherMaxCount>('PurchaseVoucher/GetVoucherMaxCount', LANG),
  getTopUpValidAmount: () => get<TopUpBounds>('PurchaseVoucher/GetTopUpValidAmounts', LANG),
  buyPurchaseVoucher: once((purchase: VoucherPurchase) =>
    post<Operation & VoucherCode>('PurchaseVoucher/PurchaseVoucher', purchase, LANG),
  ),
  buyTopUpVoucher: once((purchase: VoucherPurchase) =>
    post<Operation & VoucherCode>('PurchaseVoucher/TopUp', purchase, LANG),
  ),
  getVoucherDirectRep: () => get<RepeatPurchases>('RepeatTransaction/GetVoucherDirect', LANG),
  getVoucherCardRep: () => get<RepeatPurchases>('RepeatTransaction/GetVoucherCard', LANG),
  deleteVoucherRep: transferRows.deleteRepeatetive,

  creditCalculate: (request: CreditCalculateRequest) =>
    post<CreditAnswer>('Facility/CreditCalculate', request, LANG),
  getLoanList: () => get<Loans>('BatchLoanStatus/GetList'),
  /** Takes the loan of somebody else off the customer's list. */
  deleteLoan: (pan: string, isAccount: boolean) =>
    post('BatchLoanStatus/DeleteOtherLoan', { isAccount, pan }, LANG),
  payLoanAccountInstallment: once((payment: LoanPayment) =>
    post<Operation>('AccountInstallment/PayLoan', payment, LANG),
  ),
  payLoanCardInstallment: once((payment: LoanPayment) =>
    post<Operation>('CardInstallment/PayLoan', payment, LANG),
  ),
  // The answer has the type of a loan's status, in spite of the method's name.
  getCardInfo: (cardPan: string) => post<LoanStatus>('CardInfo/GetCardStatus', { cardPan }, LANG),
};
