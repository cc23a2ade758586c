// The status of loans, the customer's list of them, and the receipts of instalments.

import { message, model } from '../form';
import { ReceiptDetailsModel, RequestBase, ResponseBase } from './frame';
import { loanStatusRows, receiptQuery } from './sharedRows';

export class GetCardStatusRequest extends message(RequestBase, {
  cardPan: [30, 'numericString'],
  lang: [31, 'numericString'],
}) {}

export class LoanStatus extends message(ResponseBase, {
  isOtherLoan: [30, 'boolean', 'optional'],
  totalRemain: [31, 'numericString', 'optional'],
  penalty: [32, 'numericString'],
  accountType: [33, 'number', 'optional'],
  accountTypeTitle: [34, 'numericString', 'optional'],
  accountTypeId: [35, 'number', 'optional'],
  delayRemain: [36, 'numericString'],
  wage: [37, 'numericString', 'optional'],
  allLoanCount: [38, 'numericString', 'optional'],
  payLoanCount: [39, 'numericString', 'optional'],
  firstLoanDate: [40, 'numericString', 'optional'],
  nextLoanDate: [41, 'numericString', 'optional'],
  accountStatusTitle: [42, 'numericString', 'optional'],
  accountStatus: [43, 'number', 'optional'],
  firstName: [44, 'numericString'],
  familyName: [45, 'numericString'],
  accountNumber: [46, 'numericString'],
  cardNumber: [47, 'numericString'],
  amount: [48, 'numericString'],
  totalAmount: [49, 'numericString', 'optional'],
  defTotal: [50, 'numericString', 'optional'],
  settlementRemain: [51, 'numericString', 'optional'],
  ibanNumber: [52, 'numericString'],
  showAccountStatusLink: [53, 'boolean', 'optional'],
}) {}

export class GetCardStatusResponse extends LoanStatus {}

export class GetCardInstallmentReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetCardInstallmentReceiptDetailsResponse extends ReceiptDetailsModel {}

export class GetBatchLoanStatusListRequest extends message(RequestBase, {
  lang: [30, 'numericString'],
}) {}

export class BatchLoanStatusModel extends model({
  ...loanStatusRows,
  typeString: [124, 'string'],
}) {}

export class LoanStatusItemsModel extends message(BatchLoanStatusModel, {
  loanIdType: [40, 'number'],
  loanAocId: [41, 'number'],
  id: [42, 'number'],
  actionCode: [43, 'numericString'],
  errorDescription: [44, 'numericString', 'optional'],
  hasError: [45, 'boolean', 'optional'],
  showLoanStatusLink: [46, 'boolean', 'optional'],
}) {}

export class GetBatchLoanStatusListResponse extends message(ResponseBase, {
  statusList: [30, 'object[]', LoanStatusItemsModel],
}) {}

export class GetAccountStatusRequest extends message(RequestBase, {
  accountNumber: [30, 'numericString'],
  lang: [31, 'numericString'],
}) {}

export class GetAccountStatusResponse extends LoanStatus {}

export class GetAccountInstallmentReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetAccountInstallmentReceiptDetailsResponse extends ReceiptDetailsModel {}

export class DeleteOtherLoanRequest extends message(RequestBase, {
  isAccount: [30, 'boolean'],
  pan: [31, 'numericString'],
}) {}

export class DeleteOtherLoanResponse extends ResponseBase {}
