// Card-to-card transfers, repeat lists of transfers, and batches by Satna or Paya.

import { message, model } from '../form';
import { RepetitiveItemModel } from './accountTransfers';
import {
  AccountInfoTransactionModel,
  CardInfo,
  ReceiptDetailsModel,
  RequestBase,
  ResponseBase,
  TransactionResponse,
} from './frame';
import { receiptQuery } from './sharedRows';

export class CardTransferMoneyRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  destinationPan: [31, 'numericString'],
  destinationFirstName: [32, 'numericString'],
  destinationLastName: [33, 'numericString'],
  transferInfo: [34, 'numericString'],
  amount: [35, 'number'],
  isrepetitive: [36, 'boolean'],
  inquiryTransactionId: [37, 'guid'],
  reasonCode: [38, 'string'],
}) {}

export class CardTransferMoneyResponse extends TransactionResponse {}

export class GetCardTransferMoneyReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetCardTransferMoneyReceiptDetailsResponse extends ReceiptDetailsModel {}

export class GetCardTransferMoneyRequest extends RequestBase {}

export class GetCardTransferMoneyResponse extends message(ResponseBase, {
  list: [30, 'object[]', RepetitiveItemModel],
}) {}

export class GetAccountTransferMoneyRequest extends RequestBase {}

export class GetAccountTransferMoneyResponse extends message(ResponseBase, {
  list: [30, 'object[]', RepetitiveItemModel],
}) {}

export class DeleteRepeatTransactionRequest extends message(RequestBase, {
  transactionRepetitiveId: [30, 'number'],
}) {}

export class DeleteRepeatTransactionResponse extends ResponseBase {}

export class BatchSatnaPayaItemModel extends model({
  amount: [110, 'number'],
  description: [111, 'numericString'],
  destinationIban: [112, 'numericString'],
  destinationFirstName: [113, 'numericString'],
  destinationLastName: [114, 'numericString'],
  paymentId: [115, 'numericString'],
}) {}

export class BatchSatnaTransferMoneyRequest extends message(RequestBase, {
  sourceAccountInfo: [30, 'object', AccountInfoTransactionModel],
  items: [31, 'object[]', BatchSatnaPayaItemModel],
  documentDescription: [32, 'numericString'],
  isRepetitive: [33, 'boolean'],
  repeatName: [34, 'numericString'],
  isSatna: [35, 'boolean'],
}) {}

export class BatchSatnaTransferMoneyResponse extends TransactionResponse {}

export class BatchPayaTransferMoneyRequest extends BatchSatnaTransferMoneyRequest {}

export class BatchPayaTransferMoneyResponse extends BatchSatnaTransferMoneyResponse {}
