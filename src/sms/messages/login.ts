// Logging in, the profile, the counters of unread messages, the event report and the bank's date.

import { message, model, type ParamsOf, type Table } from '../form';
import { RequestBase, ResponseBase } from './frame';

const Login2Fields = message(RequestBase, {
  password: [31, 'string'],
  deviceId: [32, 'guid'],
});

export class Login2Request extends Login2Fields {
  /** Has no index, so it is never packed. */
  activationTicket?: string;

  constructor(params: ParamsOf<typeof Login2Fields> & { activationTicket?: string }) {
    super(params);
    if (params.activationTicket !== undefined) this.activationTicket = params.activationTicket;
  }
}

/** Not the rows of `TransactionResponse`: the indices are one lower, and `batchId` is a number. */
const loginResult = {
  loginStatus: [21, 'number'],
  goToWhitePage: [22, 'boolean', 'optional'],
  transactionId: [23, 'number', 'optional'],
  transactionType: [24, 'number', 'optional'],
  transactionTypeString: [25, 'numericString', 'optional'],
  batchId: [26, 'number', 'optional'],
  isBatch: [27, 'boolean', 'optional'],
  executionDate: [28, 'date', 'optional'],
  isCriticalError: [29, 'boolean', 'optional'],
  workflowId: [30, 'number', 'optional'],
  hasWorkflow: [31, 'boolean', 'optional'],
  workflowShouldBeEdited: [32, 'boolean', 'optional'],
  userAccountId: [33, 'number', 'optional'],
  token: [20, 'numericString', 'optional'],
  loginGuid: [34, 'guid'],
} satisfies Table;

export class Login2Response extends message(ResponseBase, {
  ...loginResult,
  ticket: [35, 'hexString'],
  goToOTPPasswordPage: [36, 'boolean'],
}) {}

export class LoginRequest extends message(RequestBase, {
  password: [31, 'hexString'],
  deviceId: [32, 'guid'],
}) {}

export class LoginResponse extends message(ResponseBase, loginResult) {}

export class Login2FactorRetryRequest extends message(RequestBase, {
  password: [31, 'string'],
  deviceId: [32, 'guid'],
  ticket: [33, 'hexString'],
}) {}

export class Login2FactorRetryResponse extends message(ResponseBase, {
  ...loginResult,
  ticket: [35, 'hexString'],
}) {}

export class Login2FactorRequest extends message(RequestBase, {
  password: [31, 'string'],
  deviceId: [32, 'guid'],
  ticket: [33, 'hexString'],
}) {}

export class Login2FactorResponse extends message(ResponseBase, loginResult) {}

export class CurrentUserInfo extends model({
  username: [170, 'numericString', 'optional'],
  lastLoginStatus: [171, 'number', 'optional'],
  showUsername: [172, 'boolean', 'optional'],
  title: [173, 'numericString'],
  commercialCustomerId: [174, 'number'],
}) {}

export class CustomerInfo extends model({
  title: [120, 'numericString'],
  commercialCustomerId: [121, 'number'],
  logoUrl: [122, 'numericString', 'optional'],
  fullName: [123, 'numericString', 'optional'],
}) {}

export class GetUserProfileRequest extends message(RequestBase, {
  lang: [30, 'numericString'],
}) {}

export class GetUserProfileResponse extends message(ResponseBase, {
  customers: [30, 'object[]', CustomerInfo],
  currentCustomer: [31, 'object', CurrentUserInfo],
}) {}

export class GetProfileUsernameRequest extends RequestBase {}

export class GetProfileUsernameResponse extends message(ResponseBase, {
  fullName: [30, 'numericString'],
  username: [31, 'numericString'],
  image: [32, 'numericString'],
}) {}

export class GetPasswordErrorsRequest extends message(RequestBase, {
  password: [31, 'numericString'],
}) {}

export class GetPasswordErrorsResponse extends message(ResponseBase, {
  errorKeys: [30, 'string[]'],
}) {}

export class GetNotificationCountRequest extends RequestBase {}

export class GetNotificationCountResponse extends message(ResponseBase, {
  result: [30, 'number'],
}) {}

export class GetMobileInfoRequest extends message(RequestBase, {
  loadMobileNumbers: [30, 'boolean'],
}) {}

export class GetMobileInfoResponse extends message(ResponseBase, {
  username: [30, 'numericString'],
  mobileNumbers: [31, 'numericString[]'],
  hasOTP: [32, 'boolean'],
}) {}

export class GetLoginDurationRequest extends message(RequestBase, {
  lang: [30, 'numericString'],
  applicationId: [31, 'number'],
}) {}

export class GetLoginDurationResponse extends message(ResponseBase, {
  result: [30, 'number'],
}) {}

export class GetEventRequest extends message(RequestBase, {
  fromDate: [30, 'date'],
  toDate: [31, 'date'],
  transactionType: [32, 'number'],
  ip: [33, 'numericString', 'optional'],
  description: [34, 'numericString'],
  startIndex: [35, 'number'],
  count: [36, 'number'],
  lang: [37, 'numericString'],
}) {}

export class EventModel extends model({
  dateTime: [100, 'numericString'],
  description: [101, 'numericString', 'optional'],
  iP: [102, 'numericString', 'optional'],
  transactionTypeId: [103, 'number'],
  id: [104, 'number'],
  transactionType: [105, 'numericString', 'optional'],
}) {}

export class GetEventResponse extends message(ResponseBase, {
  eventList: [30, 'object[]', EventModel],
  totalCount: [31, 'number', 'optional'],
  archiveNotification: [32, 'numericString', 'optional'],
}) {}

export class GetCurrentCulturedDateRequest extends RequestBase {}

export class GetCurrentCulturedDateResponse extends message(ResponseBase, {
  year: [30, 'number'],
  month: [31, 'number'],
  day: [32, 'number'],
}) {}

export class GetChatNotificationCountRequest extends RequestBase {}

/** Carries nothing, not even the fields of `ResponseBase`. */
export class GetChatNotificationCountResponse extends model({}) {}

export class GetChatListRequest extends RequestBase {}
