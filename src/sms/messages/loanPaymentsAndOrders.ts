// Standing orders, paying an instalment, and the status and repeat lists of cardless cash.

import { message, model } from '../form';
import { RepetitiveItemModel } from './accountTransfers';
import {
  AccountInfoTransactionModel,
  CardInfo,
  RequestBase,
  ResponseBase,
  TransactionResponse,
} from './frame';
import { standingOrderQuery } from './sharedRows';

export class ViewStandingOrderRequest extends message(RequestBase, standingOrderQuery) {}

export class StandingOrderHistory extends model({
  paymentDate: [60, 'numericString'],
  specifiedPaymentDate: [61, 'numericString'],
  status: [62, 'numericString'],
  isStatusSuccess: [63, 'boolean'],
  trackingCode: [64, 'numericString'],
}) {}

export class ViewStandingOrderResponse extends message(TransactionResponse, {
  destinationAccountOwner: [50, 'numericString'],
  amount: [51, 'number', 'optional'],
  totalAmount: [52, 'number', 'optional'],
  destinationAccountNumber: [53, 'numericString', 'optional'],
  sourceAccountNumber: [54, 'numericString', 'optional'],
  description: [55, 'numericString'],
  standingOrderDuration: [56, 'number', 'optional'],
  frequency: [57, 'numericString'],
  fromDate: [58, 'numericString', 'optional'],
  toDate: [59, 'numericString', 'optional'],
  status: [60, 'numericString', 'optional'],
  history: [61, 'object[]', StandingOrderHistory, 'optional'],
}) {}

export class RegisterStandingOrderRequest extends message(RequestBase, {
  sourceAccountInfo: [30, 'object', AccountInfoTransactionModel],
  destinationType: [31, 'number'],
  destinationPan: [32, 'numericString'],
  destinationOwner: [33, 'numericString'],
  startDate: [34, 'date'],
  description: [35, 'numericString'],
  frequencyNo: [36, 'number'],
  frequencyType: [37, 'number'],
  repeatNo: [38, 'number'],
  amount: [39, 'number'],
}) {}

export class RegisterStandingOrderResponse extends TransactionResponse {}

export class PayLoanRequest extends message(RequestBase, {
  sourceAccountInfo: [30, 'object', AccountInfoTransactionModel],
  destinationCardPan: [31, 'numericString'],
  destinationAccountNumber: [32, 'numericString'],
  isDestinationCard: [33, 'boolean'],
  amount: [34, 'number'],
  installmentAmount: [35, 'number'],
  addToInstallmentList: [36, 'boolean'],
  loanType: [37, 'number'],
  owner: [38, 'numericString'],
}) {}

export class PayLoanResponse extends TransactionResponse {}

export class PayLoanCardInstallmentRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  destinationCardPan: [31, 'numericString'],
  destinationAccountNumber: [32, 'numericString'],
  amount: [33, 'number'],
  installmentAmount: [34, 'number'],
  addToInstallmentList: [35, 'boolean'],
}) {}

export class PayLoanCardInstallmentResponse extends TransactionResponse {}

export class GetStatusListRequest extends RequestBase {}

export class StatusItem extends model({
  title: [50, 'numericString'],
  key: [51, 'number'],
}) {}

export class GetStatusListResponse extends message(ResponseBase, {
  statusList: [30, 'object[]', StatusItem],
}) {}

export class GetStandingOrderListRequest extends message(RequestBase, {
  count: [30, 'number'],
  lang: [31, 'string'],
}) {}

export class StandingOrderDetailsInfoModel extends model({
  accountNumber: [50, 'numericString'],
  standingOrderCode: [51, 'numericString'],
  amount: [52, 'number'],
  destinationAccountBranchCode: [53, 'numericString', 'optional'],
  destinationAccountHeading: [54, 'numericString', 'optional'],
  destinationAccountNo: [55, 'numericString'],
  destinationAccountOwnerName: [56, 'numericString', 'optional'],
  standingOrderDuration: [57, 'numericString', 'optional'],
  timeOfTransfer: [58, 'numericString', 'optional'],
  firstDateOfTransfer: [59, 'numericString'],
  dateOfFirstDateOfTransfer: [60, 'date'],
  frequency: [61, 'numericString', 'optional'],
  destinationType: [62, 'numericString', 'optional'],
  description: [63, 'numericString', 'optional'],
  errorCode: [64, 'numericString'],
  errorDescription: [65, 'numericString', 'optional'],
  hasCancelPermission: [66, 'boolean', 'optional'],
  hasViewHistoryPermission: [67, 'boolean', 'optional'],
}) {}

export class GetStandingOrderListResponse extends message(ResponseBase, {
  infoList: [30, 'object[]', StandingOrderDetailsInfoModel],
  showMore: [31, 'boolean'],
  totalCount: [32, 'number'],
}) {}

export class GetRepetitiveCardlessRequest extends RequestBase {}

export class GetRepetitiveCardlessResponse extends message(ResponseBase, {
  list: [30, 'object[]', RepetitiveItemModel],
}) {}
