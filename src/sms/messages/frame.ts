// The bases of all requests and responses, the envelopes, and the models for authorising and for receipts.

import { bareModel, message, model, type Table } from '../form';

export class ResponseBase extends model({
  isSuccessful: [2, 'boolean'],
  message: [3, 'numericString', 'optional'],
  extendedMessage: [4, 'numericString', 'optional'],
  errorCode: [5, 'numericString'],
}) {}

export class RequestBase extends model({
  messageType: [0, 'number'],
  username: [1, 'numericString'],
  commercialCustomerId: [2, 'number'],
  mobileNumber: [3, 'numericString'],
  AppVersion: [4, 'string'],
}) {}

/** The envelope of an outgoing SMS. */
export class Request extends model({
  subRequests: [0, 'object[]', RequestBase, 'asGiven'],
  messageNumber: [1, 'number'],
  date: [2, 'date'],
  mobileNumber: [3, 'numericString'],
  username: [4, 'numericString'],
  respondWithUdh: [5, 'boolean'],
  AppVersion: [6, 'string'],
}) {}

/** The envelope of the bank's answer. */
export class Response extends model({
  messageNumber: [0, 'number'],
  nextMessageNumber: [1, 'number'],
  subResponses: [2, 'object[]', ResponseBase, 'asGiven'],
}) {}

/** Authorises an operation with an account. */
export class AccountInfoTransactionModel extends model({
  accountNumber: [100, 'numericString'],
  accountPin: [101, 'numericString'],
  passwordType: [102, 'number'],
}) {}

const transactionResult = {
  transactionId: [24, 'number'],
  transactionType: [25, 'number'],
  transactionTypeString: [26, 'numericString'],
  batchId: [27, 'numericString'],
  isBatch: [28, 'boolean'],
  executionDate: [29, 'date'],
  isCriticalError: [30, 'boolean'],
  workflowId: [31, 'number'],
  hasWorkflow: [32, 'boolean'],
  workflowShouldBeEdited: [33, 'boolean'],
  userAccountId: [34, 'number'],
} satisfies Table;

/** The result of a money operation. With `hasWorkflow` it still waits for more signatures. */
export class TransactionResponse extends message(ResponseBase, transactionResult) {}

export class TransactionResultModel extends model(transactionResult) {}

export class TransferMoneyResponse extends TransactionResponse {}

/** Authorises an operation with a card. */
export class CardInfo extends model({
  pan: [50, 'numericString'],
  cvv2: [51, 'numericString'],
  expirationDate: [52, 'numericString'],
  pin2: [53, 'numericString'],
  oTPPassword: [54, 'numericString'],
  issuer: [55, 'numericString'],
}) {}

export class ReceiptField extends model({
  label: [50, 'numericString'],
  value: [51, 'numericString'],
  type: [52, 'numericString'],
  key: [53, 'numericString'],
}) {}

export class BatchHeader extends model({
  header: [140, 'numericString'],
  type: [141, 'numericString'],
}) {}

export class BatchRowItem extends model({
  isSuccessful: [150, 'boolean'],
  values: [151, 'string[]'],
}) {}

export class BatchDetails extends model({
  batchMoreDetails: [60, 'numericString'],
  headers: [61, 'object[]', BatchHeader],
  rows: [62, 'object[]', BatchRowItem],
  transactions: [63, 'object[]', TransactionResultModel],
}) {}

export class ReceiptDetailsModel extends message(ResponseBase, {
  description: [70, 'numericString'],
  workflowDescription: [71, 'numericString'],
  keyValues: [72, 'object[]', ReceiptField],
  batchDetails: [74, 'object', BatchDetails],
}) {}

/** The two test classes belong to the channel's format. They alone keep no `params`. */
export class TestClass extends bareModel({
  A: [60, 'number'],
  A1: [20, 'hexString'],
  B: [61, 'numericString'],
  C: [62, 'number'],
}) {}

export class TestClass2 extends bareModel({
  A: [20, 'hexString'],
}) {}
