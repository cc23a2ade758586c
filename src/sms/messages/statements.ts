// Statements, the saved bills, and the receipt of bills paid by card.

import { message, model } from '../form';
import { ReceiptDetailsModel, RequestBase, ResponseBase } from './frame';
import { loanStatusRows, receiptQuery } from './sharedRows';
import { BillModel } from './topUpAndBills';

export class StatementFieldItem extends model({
  key: [50, 'numericString'],
  title: [51, 'numericString'],
  isLevelTwo: [52, 'boolean'],
  isDefault: [53, 'boolean'],
  id: [54, 'number'],
  fieldType: [55, 'numericString'],
}) {}

export class GetFilteredStatementRequest extends message(RequestBase, {
  transactionGroup: [30, 'number[]', 'optional'],
  fromAmount: [31, 'number', 'optional'],
  toAmount: [32, 'number', 'optional'],
  referenceNumber: [33, 'numericString', 'optional'],
  transactionIdentity: [34, 'numericString', 'optional'],
  chequeNo: [35, 'numericString', 'optional'],
  description: [36, 'numericString', 'optional'],
  sortItem: [37, 'numericString', 'optional'],
  orderByAscending: [38, 'boolean'],
  isExport: [39, 'boolean', 'optional'],
  // The columns of an export; nothing to do with the static `fields`.
  fields: [40, 'object[]', StatementFieldItem, 'optional'],
  pageCount: [41, 'number'],
  pan: [42, 'numericString'],
  isAccountInvoice: [43, 'boolean'],
  count: [44, 'number'],
  startDate: [45, 'date'],
  endDate: [46, 'date'],
  transactionType: [47, 'numericString'],
  isInput: [48, 'boolean', 'optional'],
  showDebit: [49, 'boolean'],
  showCredit: [50, 'boolean'],
  stateId: [51, 'number'],
  orderType: [52, 'number'],
  bankId: [53, 'number'],
  clearCache: [54, 'boolean'],
  startIndex: [55, 'number'],
}) {}

export class InvoiceHeader extends model({
  terminalType: [50, 'numericString'],
  terminalId: [51, 'numericString'],
  transactionTypeCode: [52, 'numericString'],
  iD: [53, 'number'],
  openDate: [54, 'numericString'],
  cardNo: [55, 'numericString'],
  openBalance: [56, 'number'],
  organizationCode: [57, 'numericString'],
  organizationName: [58, 'numericString'],
  accountNo: [59, 'numericString'],
  accountStatus: [60, 'numericString'],
  accountOwners: [61, 'numericString'],
  balance: [62, 'number'],
  availableBalance: [63, 'number'],
  blockedAmount: [64, 'number'],
  ibanNumber: [65, 'numericString'],
  nationalCode: [66, 'numericString'],
  fullName: [67, 'numericString'],
  referenceNumber: [68, 'numericString'],
  address: [69, 'numericString'],
  shadowAccountNumber: [70, 'numericString'],
  fromDate: [71, 'numericString'],
  toDate: [72, 'numericString'],
  dueDate: [73, 'numericString'],
  adjustmentStatus: [74, 'numericString'],
  statement: [75, 'number'],
  pastDebts: [76, 'number'],
  pastPenalties: [77, 'number'],
  payableAmounts: [78, 'number'],
  totalRemain: [79, 'numericString'],
  penalty: [80, 'numericString'],
  delayRemain: [81, 'numericString'],
  wage: [82, 'numericString'],
  allLoanCount: [83, 'numericString'],
  payableLoanCount: [84, 'numericString'],
  firstLoanDueDate: [85, 'numericString'],
  nextLoanDueDate: [86, 'numericString'],
  firstName: [87, 'numericString'],
  familyName: [88, 'numericString'],
  accountNumber: [89, 'numericString'],
  cardNumber: [90, 'numericString'],
  accountType: [91, 'numericString'],
  loanAccountStatus: [92, 'numericString'],
  loanPaymentAmount: [93, 'numericString'],
  shortageOfLoan: [94, 'numericString'],
  settlementRemain: [95, 'numericString'],
}) {}

export class LoanStatusModel extends model(loanStatusRows) {}

export class InvoiceItem extends model({
  valueTime: [45, 'numericString'],
  valueTimeComplete: [46, 'numericString'],
  debitAmount: [48, 'number'],
  creditAmount: [49, 'number'],
  balanceAfterTransaction: [50, 'number', 'optional'],
  loanDebitAmount: [61, 'number'],
  loanCreditAmount: [62, 'number'],
  voucherType: [72, 'numericString'],
  voucherAmount: [76, 'number'],
  shortDescription: [80, 'numericString'],
  amount: [89, 'number', 'optional'],
  statementTime: [100, 'numericString'],
  statusDescription: [105, 'numericString'],
}) {}

export class InvoiceItemModel extends message(InvoiceItem, {
  effectiveDate: [150, 'numericString'],
  statementDate: [153, 'numericString'],
  valueDate: [154, 'numericString'],
}) {}

export class GetFilteredStatementResponse extends message(ResponseBase, {
  header: [30, 'object', InvoiceHeader, 'optional'],
  loanStatus: [31, 'object', LoanStatusModel],
  invoiceCount: [32, 'number'],
  invoiceItemsPlain: [34, 'object[]', InvoiceItem],
  invoiceItems: [35, 'object[]', InvoiceItemModel],
}) {}

export class GetBillsRequest extends RequestBase {}

export class GetBillsResponse extends message(ResponseBase, {
  billList: [30, 'object[]', BillModel],
}) {}

export class GetCardBillPaymentReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetCardBillPaymentReceiptDetailsResponse extends ReceiptDetailsModel {}
