// Direct top-up, vouchers, paying bills, and the saved mobile numbers.

import { message, model, type Table } from '../form';
import { RepetitiveItemModel } from './accountTransfers';
import {
  AccountInfoTransactionModel,
  CardInfo,
  ReceiptDetailsModel,
  RequestBase,
  ResponseBase,
  TransactionResponse,
} from './frame';
import { receiptQuery, receiptWithExtras } from './sharedRows';

export class TopUpVoucherRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  voucherType: [31, 'number'],
  amount: [32, 'number'],
  mobileNumber: [33, 'numericString'],
  isRepetitive: [34, 'boolean'],
}) {}

const voucherResult = {
  traceNumber: [50, 'numericString'],
  expirationDate: [51, 'numericString'],
  voucherSerial: [52, 'numericString'],
  voucherPIN: [53, 'numericString'],
  voucherChargeMethod: [54, 'numericString'],
} satisfies Table;

export class TopUpVoucherResponse extends message(TransactionResponse, voucherResult) {}

export class RemoveBillRequest extends message(RequestBase, {
  id: [30, 'number'],
}) {}

export class RemoveBillResponse extends ResponseBase {}

export class PurchaseVoucherRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  voucherCount: [31, 'number'],
  voucherType: [32, 'number'],
  voucherAmount: [33, 'number'],
  isRepetitive: [34, 'boolean'],
}) {}

export class PurchaseVoucherResponse extends message(TransactionResponse, voucherResult) {}

export class BillModel extends model({
  id: [70, 'number'],
  billId: [71, 'numericString'],
  payId: [72, 'numericString'],
  mobile: [73, 'numericString'],
  amount: [74, 'number'],
  isRedundant: [75, 'boolean'],
}) {}

export class PayCardBillsRequest extends message(RequestBase, {
  isShown: [30, 'boolean'],
  cardInfo: [31, 'object', CardInfo],
  bills: [32, 'object[]', BillModel],
}) {}

export class PayCardBillsResponse extends TransactionResponse {}

export class PayAccountBillsRequest extends message(RequestBase, {
  isShown: [30, 'boolean'],
  sourceAccountInfo: [31, 'object', AccountInfoTransactionModel],
  bills: [32, 'object[]', BillModel],
}) {}

export class PayAccountBillsResponse extends TransactionResponse {}

export class GetVoucherTypesRequest extends RequestBase {}

export class VoucherModel extends model({
  amount: [70, 'numericString'],
  description: [71, 'numericString'],
}) {}

export class OperatorVoucherModel extends model({
  operatorKey: [50, 'numericString'],
  operatorName: [51, 'numericString'],
  vouchers: [52, 'object[]', VoucherModel],
}) {}

export class GetVoucherTypesResponse extends message(ResponseBase, {
  operatorVouchers: [30, 'object[]', OperatorVoucherModel],
}) {}

export class GetVoucherTypesForTopUpRequest extends RequestBase {}

export class GetVoucherTypesForTopUpResponse extends ResponseBase {}

export class GetVoucherMaxCountRequest extends RequestBase {}

export class GetVoucherMaxCountResponse extends message(ResponseBase, {
  maximumVoucherCount: [30, 'number'],
}) {}

export class GetVoucherDirectRequest extends RequestBase {}

export class GetVoucherDirectResponse extends message(ResponseBase, {
  list: [30, 'object[]', RepetitiveItemModel],
}) {}

export class GetVoucherCardRequest extends RequestBase {}

export class GetVoucherCardResponse extends message(ResponseBase, {
  list: [30, 'object[]', RepetitiveItemModel],
}) {}

export class GetTopUpValidAmountsRequest extends RequestBase {}

export class GetTopUpValidAmountsResponse extends message(ResponseBase, {
  minimumVoucherAmount: [30, 'number'],
  maximumVoucherAmount: [31, 'number'],
  voucherCoefficient: [32, 'number'],
}) {}

export class GetTopUpReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetTopUpReceiptDetailsResponse extends ReceiptDetailsModel {}

export class GetReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetReceiptDetailsResponse extends message(ResponseBase, receiptWithExtras) {}

export class GetPayAndBillIdFromMobileRequest extends message(RequestBase, {
  mobile: [30, 'numericString'],
  lang: [31, 'numericString'],
}) {}

export class GetPayAndBillIdFromMobileResponse extends message(ResponseBase, {
  billId: [30, 'numericString'],
  payId: [31, 'numericString'],
  isPaid: [32, 'boolean'],
}) {}

export class GetMobileNumbersRequest extends RequestBase {}

export class MobileModel extends model({
  value: [70, 'numericString'],
}) {}

export class MobilePerson extends model({
  name: [60, 'numericString'],
  family: [61, 'numericString'],
  id: [62, 'number'],
  items: [63, 'object[]', MobileModel],
}) {}

export class GetMobileNumbersResponse extends message(ResponseBase, {
  people: [30, 'object[]', MobilePerson],
}) {}
