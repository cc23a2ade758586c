// An account's details and limits, the picker, and the passwords of accounts and of the login.

import { message, model } from '../form';
import { AccountOwnerModel } from './accountTransfers';
import { RequestBase, ResponseBase } from './frame';
import { basicStatus } from './sharedRows';

export class ErrorItemModel extends model({
  key: [70, 'numericString'],
  errorMessage: [71, 'numericString'],
}) {}

export class ErrorMainModel extends model({
  key: [50, 'numericString'],
  errorMessage: [51, 'numericString'],
  subErrors: [52, 'object[]', ErrorItemModel],
}) {}

export class GetAllPasswordErrorsRequest extends RequestBase {}

export class GetAllPasswordErrorsResponse extends message(ResponseBase, {
  errors: [30, 'object[]', ErrorMainModel],
}) {}

export class GetAccountStatusBasicRequest extends message(RequestBase, {
  accountNumber: [30, 'numericString'],
}) {}

export class GetAccountStatusBasicResponse extends message(ResponseBase, basicStatus) {}

export class GetAccountOrCardLimitsRequest extends message(RequestBase, {
  accountOrCardNumber: [30, 'numericString'],
  serviceType: [31, 'numericString'],
  isCard: [32, 'boolean'],
}) {}

export class GetAccountOrCardLimitsResponse extends message(ResponseBase, {
  transactionAmountThreshold: [30, 'number'],
  totalAllowedTransactionCount: [31, 'number'],
  totalTransactionCountThreshold: [32, 'number'],
  transactionTotalRemainedAmount: [33, 'number'],
  groupTransactionAmountThreshold: [34, 'number'],
  groupTransactionTotalRemainedCount: [35, 'number'],
}) {}

export class GetAccountInfoRequest extends message(RequestBase, {
  userAccountId: [30, 'number'],
  lang: [31, 'numericString'],
}) {}

export class GetAccountInfoResponse extends message(ResponseBase, {
  id: [30, 'number'],
  name: [31, 'numericString'],
  number: [32, 'numericString'],
  accountType: [33, 'numericString'],
  ibanNumber: [34, 'numericString'],
  accountOwners: [35, 'object[]', AccountOwnerModel],
}) {}

export class GetAccountDetailsRequest extends message(RequestBase, {
  userAccountId: [30, 'number'],
  lang: [31, 'numericString'],
}) {}

export class GetAccountDetailsResponse extends message(ResponseBase, {
  passwordType: [30, 'number'],
  accountNumber: [31, 'numericString'],
}) {}

export class GetAccountBalanceRequest extends message(RequestBase, {
  userAccountId: [30, 'number'],
  lang: [31, 'numericString'],
}) {}

export class GetAccountBalanceResponse extends message(ResponseBase, {
  balance: [30, 'number'],
}) {}

export class CheckUserPasswordRequest extends message(RequestBase, {
  password: [30, 'numericString'],
}) {}

export class CheckUserPasswordResponse extends message(ResponseBase, {
  shouldLogOut: [30, 'boolean'],
}) {}

export class AccountInfo extends model({
  userAccountId: [50, 'number'],
  accountName: [51, 'numericString'],
  accountNumber: [52, 'numericString'],
  accountPin: [53, 'numericString'],
  accountGoldenPass: [54, 'numericString'],
  accountTokenPassword: [55, 'numericString'],
  accountIban: [56, 'numericString'],
  isCheckPassword: [57, 'boolean'],
  targetCode: [58, 'number'],
  accountOrIBan: [59, 'numericString'],
  hasOtp: [60, 'boolean'],
  passwordType: [61, 'number'],
}) {}

export class ChangePasswordRequest extends message(RequestBase, {
  oldPassword: [30, 'hexString'],
  newPassword: [31, 'numericString'],
  isPassExpired: [32, 'boolean'],
}) {}

export class ChangePasswordResponse extends message(ResponseBase, {
  errorKeys: [30, 'string[]', 'optional'],
  shouldLogOut: [31, 'boolean'],
  errorKeysCode: [32, 'number[]'],
}) {}

export class ChangeAccountPasswordRequest extends message(RequestBase, {
  newPin: [30, 'numericString'],
  oldPin: [31, 'numericString'],
  userAccountId: [32, 'number'],
  application: [33, 'numericString'],
  applicationUsername: [34, 'numericString'],
}) {}

export class ChangeAccountPasswordResponse extends ResponseBase {}

export class ChangeAccountNameRequest extends message(RequestBase, {
  userAccountId: [30, 'number'],
  newName: [31, 'numericString'],
}) {}

export class ChangeAccountNameResponse extends ResponseBase {}

export class AccountModel extends model({
  allSignatoriesSynced: [80, 'boolean', 'optional'],
  id: [81, 'number'],
  name: [82, 'numericString', 'optional'],
  number: [83, 'numericString'],
  balance: [84, 'number', 'optional'],
  hasAccessToGetBalance: [85, 'boolean', 'optional'],
  passwordType: [86, 'number', 'optional'],
  otpName: [87, 'numericString', 'optional'],
  maxAmountPerDay: [88, 'number', 'optional'],
  accountTypeName: [89, 'numericString', 'optional'],
  typeString: [90, 'string'],
}) {}

export class AccountPerson extends model({
  name: [90, 'numericString'],
  family: [91, 'numericString'],
  id: [92, 'number'],
  items: [93, 'object[]', AccountModel],
}) {}

export class AocPickerGetAccountsRequest extends message(RequestBase, {
  isMine: [30, 'boolean'],
  avoidGetBalance: [31, 'boolean'],
  serviceName: [32, 'numericString'],
  isDeposit: [33, 'boolean'],
  isCurrent: [34, 'boolean'],
  isLoan: [35, 'boolean'],
  avoidLoadBonRefahi: [36, 'boolean'],
}) {}

export class AocPickerGetAccountsResponse extends message(ResponseBase, {
  people: [30, 'object[]', AccountPerson],
}) {}
