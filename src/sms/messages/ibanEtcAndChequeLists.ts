// Saved IBANs, toll tags, and the lists of an account's cheques.

import { message, model } from '../form';
import { RequestBase, ResponseBase } from './frame';

export class GetIBansRequest extends RequestBase {}

export class IbanModel extends model({
  id: [70, 'number'],
  name: [71, 'numericString'],
  number: [72, 'numericString'],
}) {}

export class IbanPerson extends model({
  name: [50, 'numericString'],
  family: [51, 'numericString'],
  id: [52, 'number'],
  items: [53, 'object[]', IbanModel],
}) {}

export class GetIBansResponse extends message(ResponseBase, {
  people: [30, 'object[]', IbanPerson],
}) {}

export class EtcModel extends model({
  id: [130, 'number'],
  name: [131, 'numericString', 'optional'],
  number: [132, 'numericString'],
}) {}

export class EtcPerson extends model({
  name: [210, 'numericString'],
  family: [211, 'numericString'],
  id: [212, 'number'],
  items: [213, 'object[]', EtcModel],
}) {}

export class GetEtcPickerRequest extends RequestBase {}

export class GetEtcPickerResponse extends message(ResponseBase, {
  people: [30, 'object[]', EtcPerson],
}) {}

export class GetEtcListRequest extends RequestBase {}

export class CarRegistrationPlate extends model({
  leftPart: [70, 'number'],
  textPart: [71, 'numericString'],
  middlePart: [72, 'number'],
  rightPart: [73, 'number'],
}) {}

export class EtcListItem extends model({
  etcSerial: [50, 'numericString'],
  status: [51, 'numericString'],
  balance: [52, 'number', 'optional'],
  carType: [53, 'numericString', 'optional'],
  carPlate: [54, 'object', CarRegistrationPlate, 'optional'],
  etcOperations: [55, 'string[]'],
}) {}

export class GetEtcListResponse extends message(ResponseBase, {
  list: [30, 'object[]', EtcListItem],
}) {}

export class GetEtcInfoRequest extends message(RequestBase, {
  serial: [30, 'numericString'],
}) {}

export class EtcInfoModel extends model({
  cityCode: [180, 'number'],
  provinceCode: [181, 'number'],
  firstName: [182, 'numericString', 'optional'],
  lastName: [183, 'numericString', 'optional'],
  serial: [184, 'numericString', 'optional'],
  type: [185, 'numericString'],
  customerType: [186, 'number'],
  mobileNumber: [187, 'numericString'],
  postalCode: [188, 'numericString'],
  address: [189, 'numericString', 'optional'],
  car: [190, 'numericString'],
  owner: [191, 'numericString'],
  nationalCode: [192, 'numericString', 'optional'],
  carPlate: [193, 'object', CarRegistrationPlate, 'optional'],
  status: [194, 'numericString'],
  isMine: [195, 'boolean'],
  hasUser: [196, 'boolean'],
  usernames: [197, 'string[]', 'optional'],
  businessCode: [198, 'numericString'],
}) {}

export class GetEtcInfoResponse extends message(ResponseBase, {
  info: [30, 'object', EtcInfoModel],
}) {}

export class GetEtcBalanceRequest extends message(RequestBase, {
  serial: [30, 'numericString'],
}) {}

export class GetEtcBalanceResponse extends message(ResponseBase, {
  balance: [30, 'number'],
}) {}

export class GetDestEtcInfoRequest extends message(RequestBase, {
  serial: [30, 'numericString'],
}) {}

export class GetDestEtcInfoResponse extends message(ResponseBase, {
  info: [30, 'object', EtcInfoModel],
}) {}

export class GetChequeStatusListRequest extends message(RequestBase, {
  accountNumber: [30, 'numericString'],
  serie: [31, 'numericString'],
  statusKey: [32, 'numericString'],
  serial: [33, 'numericString'],
}) {}

export class ChequeOperationModel extends model({
  title: [70, 'numericString'],
  key: [71, 'numericString'],
}) {}

export class ChequeModel extends model({
  series: [50, 'numericString', 'optional'],
  seriesHeader: [51, 'numericString', 'optional'],
  serial: [52, 'numericString'],
  status: [53, 'numericString', 'optional'],
  statusKey: [54, 'numericString'],
  operations: [55, 'object[]', ChequeOperationModel, 'optional'],
  hasBlockPermission: [56, 'boolean'],
  blockDescription: [57, 'numericString', 'optional'],
  hasConfirmPermission: [58, 'boolean'],
  confirmDescription: [59, 'numericString', 'optional'],
  hasHistoryPermission: [60, 'boolean'],
  historyDescription: [61, 'numericString', 'optional'],
}) {}

export class GetChequeStatusListResponse extends message(ResponseBase, {
  cheques: [30, 'object[]', ChequeModel],
}) {}

export class ChequeSeriesItem extends model({
  serie: [80, 'numericString'],
  count: [81, 'number'],
}) {}

export class GetChequeListRequest extends message(RequestBase, {
  accountNumber: [30, 'numericString'],
  lang: [31, 'string'],
}) {}

export class GetChequeListResponse extends message(ResponseBase, {
  accountNumber: [30, 'numericString'],
  accountName: [31, 'numericString', 'optional'],
  accountType: [32, 'numericString', 'optional'],
  accountIBan: [33, 'numericString', 'optional'],
  passedChequesNumber: [34, 'number'],
  notPassedChequesNumber: [35, 'number'],
  notProcessedChequesNumber: [36, 'number'],
  chequeSeries: [37, 'object[]', ChequeSeriesItem],
  accountLastBalance: [38, 'number'],
}) {}
