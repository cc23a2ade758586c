// Paper cheques: series, new books, amount confirmation, history and blocking.

import { message, model } from '../form';
import { AccountInfo } from './accounts';
import {
  AccountInfoTransactionModel,
  ReceiptDetailsModel,
  RequestBase,
  ResponseBase,
  TransactionResponse,
} from './frame';
import { ChequeModel } from './ibanEtcAndChequeLists';
import { receiptQuery } from './sharedRows';

export class ChequeSerieDetailRequest extends message(RequestBase, {
  accountNumber: [30, 'numericString'],
  serie: [31, 'numericString'],
  statusKey: [32, 'numericString'],
  serial: [33, 'numericString'],
  lang: [34, 'string'],
}) {}

export class ChequeSerieDetailResponse extends message(ResponseBase, {
  cheques: [30, 'object[]', ChequeModel],
}) {}

export class ChequeBookRequest extends message(RequestBase, {
  accountNumber: [30, 'numericString'],
  accountPin: [31, 'numericString'],
  passwordType: [32, 'number'],
  chequeBookType: [33, 'number'],
  branchCode: [34, 'numericString'],
}) {}

export class ChequeBookResponse extends TransactionResponse {}

export class ChequeAmountConfirmRequest extends message(RequestBase, {
  series: [30, 'numericString'],
  serial: [31, 'numericString'],
  amount: [32, 'number'],
  sourceAccountInfo: [33, 'object', AccountInfoTransactionModel],
  lang: [34, 'string'],
}) {}

export class ChequeAmountConfirmResponse extends TransactionResponse {}

export class ChequeHistoryRequest extends message(RequestBase, {
  series: [30, 'numericString'],
  serial: [31, 'numericString'],
  accountInfo: [32, 'object', AccountInfo],
  lang: [33, 'string'],
}) {}

export class ChequeHistoryModel extends model({
  chequeSeries: [50, 'numericString', 'optional'],
  chequeSerial: [51, 'numericString', 'optional'],
  oldChequeStatus: [52, 'numericString'],
  newChequeStatus: [53, 'numericString'],
  changeDateTime: [54, 'numericString'],
  organizationUnitCode: [55, 'number'],
  organizationUnitName: [56, 'numericString'],
}) {}

export class ChequeHistoryResponse extends message(ResponseBase, {
  history: [30, 'object[]', ChequeHistoryModel],
}) {}

export class BlockChequeRequest extends message(RequestBase, {
  series: [30, 'numericString'],
  serial: [31, 'numericString'],
  sourceAccountInfo: [32, 'object', AccountInfoTransactionModel],
  lang: [33, 'string'],
}) {}

export class BlockChequeResponse extends TransactionResponse {}

export class BlockChequeReceiptRequest extends message(RequestBase, receiptQuery) {}

export class BlockChequeReceiptResponse extends ReceiptDetailsModel {}
