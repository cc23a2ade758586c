// Cardless-cash tickets, charging a toll tag, and cancelling a standing order.

import { message, model } from '../form';
import { CardInfo, RequestBase, ResponseBase, TransactionResponse } from './frame';
import { receiptQuery, receiptWithExtras, standingOrderQuery } from './sharedRows';

export class GetCardLessConfigsRequest extends RequestBase {}

export class GetCardLessConfigsResponse extends message(ResponseBase, {
  maxAmount: [30, 'numericString'],
  minAmount: [31, 'numericString'],
  amountRatio: [32, 'numericString'],
  maxPasswordLength: [33, 'numericString'],
  minPasswordLength: [34, 'numericString'],
}) {}

export class CardlessTicket extends model({
  actionCode: [50, 'numericString'],
  cardNumber: [51, 'numericString'],
  ticketAmount: [52, 'numericString'],
  remainingAmount: [53, 'numericString'],
  phoneNumber: [54, 'numericString'],
  transactionDate: [55, 'date'],
  showTransactionDate: [56, 'numericString', 'optional'],
  hijriTransactionDate: [57, 'numericString', 'optional'],
  traceNumber: [58, 'numericString'],
  referenceNumber: [59, 'numericString', 'optional'],
  ticketStatus: [60, 'numericString'],
  ticketStatusDesc: [61, 'numericString', 'optional'],
  hijriArchiveDate: [62, 'numericString', 'optional'],
  errorDescription: [63, 'numericString', 'optional'],
  userCardId: [64, 'number'],
  passwordType: [65, 'number'],
}) {}

export class GetBatchCardlessCashRequest extends message(RequestBase, {
  lang: [30, 'string'],
}) {}

export class GetBatchCardlessCashResponse extends message(ResponseBase, {
  cardItems: [30, 'object[]', CardlessTicket],
}) {}

export class ChargeEtcRequest extends message(RequestBase, {
  etcSerial: [30, 'numericString'],
  nationalCode: [31, 'numericString'],
  cardInfo: [32, 'object', CardInfo],
  amount: [33, 'number'],
  isRepetitive: [34, 'boolean'],
}) {}

export class ChargeEtcResponse extends message(TransactionResponse, {
  traceNumber: [70, 'numericString'],
  expirationDate: [71, 'numericString'],
  voucherSerial: [72, 'numericString'],
  voucherPIN: [73, 'numericString'],
  voucherChargeMethod: [74, 'numericString'],
  etcAmount: [75, 'number'],
}) {}

export class CardlessReceiptIssuanceRequest extends message(RequestBase, {
  mobileNumber: [30, 'numericString'],
  amount: [31, 'number'],
  password: [32, 'numericString'],
  cardInfo: [33, 'object', CardInfo],
  isrepetitive: [34, 'boolean'],
}) {}

export class CardlessReceiptIssuanceResponse extends message(TransactionResponse, {
  traceNumber: [60, 'numericString'],
  expirationDate: [61, 'numericString'],
  voucherSerial: [62, 'numericString'],
  voucherPIN: [63, 'numericString'],
  voucherChargeMethod: [64, 'numericString'],
  etcAmount: [65, 'number'],
}) {}

export class CardlessReceiptCancellationRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  traceNumber: [31, 'numericString'],
  amount: [32, 'number'],
  mobileNumber: [33, 'numericString'],
}) {}

export class CardlessReceiptCancellationResponse extends TransactionResponse {}

export class CardlessGetReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class CardlessGetReceiptDetailsResponse extends message(ResponseBase, receiptWithExtras) {}

export class CancelStandingOrderRequest extends message(RequestBase, standingOrderQuery) {}

export class CancelStandingOrderResponse extends TransactionResponse {}
