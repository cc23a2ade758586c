// The account list, transfers from an account with their receipts, and inquiries for a destination's owner.

import { message, model, type Table } from '../form';
import {
  AccountInfoTransactionModel,
  CardInfo,
  ReceiptDetailsModel,
  RequestBase,
  ResponseBase,
  TransactionResponse,
  TransferMoneyResponse,
} from './frame';
import { receiptQuery } from './sharedRows';

export class AccountOwnerModel extends model({
  id: [60, 'number'],
  fullName: [61, 'numericString'],
  image: [62, 'numericString'],
}) {}

export class CategoryModel extends model({
  key: [70, 'numericString', 'optional'],
  name: [71, 'numericString', 'optional'],
  typeString: [73, 'numericString'],
}) {}

export class ServiceModel extends model({
  key: [80, 'numericString'],
  name: [81, 'numericString'],
  isEnabled: [82, 'boolean'],
}) {}

/**
 * Nested models keep to index ranges of their own: 30 to 46 here, 60 to 62 for owners, 70 to 73
 * for the category, 80 to 82 for services. services and defaultService share ServiceModel, so 80
 * to 82 turn up under both 43 and 44. The models stand above because the table reads them while
 * this class is being defined.
 */
export class AccountDto extends model({
  id: [30, 'number'],
  name: [31, 'numericString', 'optional'],
  number: [32, 'numericString'],
  iban: [33, 'numericString', 'optional'],
  isJointAccount: [34, 'boolean'],
  passwordType: [36, 'number'],
  balance: [37, 'number', 'optional'],
  hasAccessToGetBalance: [38, 'boolean'],
  type: [39, 'numericString', 'optional'],
  color: [40, 'numericString', 'optional'],
  owners: [41, 'object[]', AccountOwnerModel, 'optional'],
  category: [42, 'object', CategoryModel],
  services: [43, 'object[]', ServiceModel, 'optional'],
  defaultService: [44, 'object[]', ServiceModel, 'optional'],
  tokenTypeId: [45, 'number'],
  tokenSerial: [46, 'numericString'],
}) {}

/**
 * A record without accountList leaves the member undefined, not an empty list.
 */
export class CallGetAccountsServiceResponseDto extends message(ResponseBase, {
  accountList: [20, 'object[]', AccountDto],
}) {}

export class GetAccountListRequest extends message(RequestBase, {
  take: [20, 'number'],
  lang: [22, 'numericString'],
}) {}

/**
 * Not interchangeable with the Satna table below: here paymentId is a number at 30 and amount is
 * at 32, there paymentId is a numericString at 36 and amount is at 35. The destination's first and
 * last names are optional on the wire here, but not there.
 */
export class CallTransferMoneyRequestDto extends message(RequestBase, {
  paymentId: [30, 'number'],
  destinationAccountNumber: [31, 'numericString'],
  amount: [32, 'number'],
  isRepetitive: [33, 'boolean'],
  destinationOwner: [34, 'numericString'],
  destinationFirstName: [35, 'numericString', 'optional'],
  destinationLastName: [36, 'numericString', 'optional'],
  sourceAccountInfo: [37, 'object', AccountInfoTransactionModel],
  description: [38, 'string'],
  reasonCode: [39, 'string'],
}) {}

export class TransferMoneyGetDestinationSummaryRequest extends message(RequestBase, {
  destinationAccountNumber: [30, 'numericString'],
}) {}

export class TransferMoneyGetDestinationSummaryResponse extends message(ResponseBase, {
  accountOwners: [30, 'numericString'],
  accountNumber: [31, 'numericString'],
  accountFirstNames: [32, 'numericString'],
  accountLastNames: [33, 'numericString'],
}) {}

export class SatnaTransferMoneyRequest extends message(RequestBase, {
  sourceAccountInfo: [30, 'object', AccountInfoTransactionModel],
  destinationIban: [31, 'numericString'],
  destinationFirstName: [32, 'numericString'],
  destinationLastName: [33, 'numericString'],
  destinationBank: [34, 'numericString'],
  amount: [35, 'number'],
  paymentId: [36, 'numericString'],
  description: [37, 'numericString'],
  isRepetitive: [38, 'boolean'],
  isWithoutInquiry: [39, 'boolean'],
  reasonCode: [40, 'string'],
}) {}

export class SatnaTransferMoneyResponse extends TransferMoneyResponse {}

/**
 * Adds no rows and so inherits the static list unchanged: destinationIban stays 31 and amount 35.
 * A row added to the Satna class reaches Paya too.
 */
export class PayaTransferMoneyRequest extends SatnaTransferMoneyRequest {}

export class PayaTransferMoneyResponse extends TransferMoneyResponse {}

export class BatchInternalItemModel extends model({
  amount: [170, 'number'],
  description: [171, 'numericString'],
  destinationAccountNumber: [172, 'numericString'],
  paymentId: [173, 'numericString'],
}) {}

/**
 * The items lie one level down with indices 170 to 173, clear of the 30 to 34 used here. Records
 * given as items are made into BatchInternalItemModel one by one; a missing list stays missing.
 */
export class InternalBatchTransferMoneyRequest extends message(RequestBase, {
  sourceAccountInfo: [30, 'object', AccountInfoTransactionModel],
  items: [31, 'object[]', BatchInternalItemModel],
  documentDescription: [32, 'numericString'],
  isRepetitive: [33, 'boolean'],
  repeatName: [34, 'numericString'],
}) {}

export class InternalBatchTransferMoneyResponse extends TransactionResponse {}

/** One entry of a list of repeatable operations. */
export class RepetitiveItemModel extends model({
  allSignatoriesSynced: [50, 'boolean'],
  isEnabled: [51, 'boolean'],
  disableDescription: [52, 'numericString'],
}) {}

/**
 * Has no rows of its own, so getFields gives just the list of RequestBase.
 */
export class GetSatnaTransferMoneyRequest extends RequestBase {}

export class GetSatnaTransferMoneyResponse extends message(ResponseBase, {
  list: [30, 'object[]', RepetitiveItemModel],
}) {}

/**
 * A call of message makes a new class, so this one and its Paya counterpart share the rows of
 * receiptQuery but not a constructor.
 */
export class GetSatnaTransferMoneyReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetSatnaTransferMoneyReceiptDetailsResponse extends ReceiptDetailsModel {}

export class GetSatnaIbanSummaryRequest extends message(RequestBase, {
  iban: [30, 'numericString'],
  isSatna: [31, 'boolean'],
}) {}

/**
 * Shared by the Satna summary and the general one, so a changed index moves both. satisfies checks
 * the rows while keeping their exact names and types; a Table annotation would widen them, and the
 * classes built from it would lose typed members such as owner.
 */
const ibanSummary = {
  firstName: [30, 'numericString'],
  lastName: [31, 'numericString'],
  owner: [32, 'numericString'],
  isWithoutInquiry: [33, 'boolean'],
} satisfies Table;

export class GetSatnaIbanSummaryResponse extends message(ResponseBase, ibanSummary) {}

export class GetPayaTransferMoneyRequest extends RequestBase {}

export class GetPayaTransferMoneyResponse extends message(ResponseBase, {
  list: [30, 'object[]', RepetitiveItemModel],
}) {}

export class GetPayaTransferMoneyReceiptDetailsRequest extends message(RequestBase, receiptQuery) {}

export class GetPayaTransferMoneyReceiptDetailsResponse extends ReceiptDetailsModel {}

/**
 * The same rows as GetSatnaIbanSummaryRequest, with lang added at 32.
 */
export class GetIbanSummaryRequest extends message(RequestBase, {
  iban: [30, 'numericString'],
  isSatna: [31, 'boolean'],
  lang: [32, 'numericString'],
}) {}

export class GetIbanSummaryResponse extends message(ResponseBase, ibanSummary) {}

export class GetDestinationOwnerRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  destinationPan: [31, 'numericString'],
}) {}

/**
 * A guid is a plain string to TypeScript, just like a numericString, so the compiler won't notice
 * if the type word of inquiryTransactionId is swapped.
 */
export class GetDestinationOwnerResponse extends message(ResponseBase, {
  firstName: [30, 'numericString'],
  lastName: [31, 'numericString'],
  fullName: [32, 'numericString'],
  transferInfo: [33, 'numericString'],
  inquiryTransactionId: [34, 'guid'],
}) {}
