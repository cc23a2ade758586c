// Dynamic PINs, renewed and replica cards, unlinking an account, and gift cards.

import { message, model } from '../form';
import { CardInfo, RequestBase, TransactionResponse } from './frame';

export class ReplicaCardRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  branchCode: [31, 'numericString'],
  mobileNumber: [32, 'numericString'],
  lang: [33, 'string'],
}) {}

export class ReplicaCardResponse extends TransactionResponse {}

export class RenewCardRequest extends message(RequestBase, {
  branchCode: [31, 'numericString'],
  cardInfo: [30, 'object', CardInfo],
  lang: [33, 'string'],
  mobileNumber: [32, 'numericString'],
}) {}

export class RenewCardResponse extends TransactionResponse {}

export class RemoveAccountFromCardRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  accountIndex: [31, 'number'],
  accountNumber: [32, 'numericString'],
}) {}

export class RemoveAccountFromCardResponse extends TransactionResponse {}

/** Asks for the dynamic second PIN of a card. */
export class HarimRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  serviceName: [31, 'string'],
  amount: [32, 'number'],
}) {}

export class HarimResponse extends TransactionResponse {}

export class AccountInfoForHarim2 extends model({
  userAccountId: [50, 'number', 'optional'],
  accountName: [51, 'numericString', 'optional'],
  accountNumber: [52, 'numericString'],
  accountPin: [53, 'numericString', 'optional'],
  accountGoldenPass: [54, 'numericString', 'optional'],
  accountTokenPassword: [55, 'numericString', 'optional'],
  accountIban: [56, 'numericString', 'optional'],
  isCheckPassword: [57, 'boolean', 'optional'],
  targetCode: [58, 'number', 'optional'],
  accountOrIBan: [59, 'numericString', 'optional'],
  hasOtp: [60, 'boolean', 'optional'],
  passwordType: [61, 'number', 'optional'],
}) {}

/** Asks for the dynamic password of an account. */
export class Harim2Request extends message(RequestBase, {
  accountInfo: [30, 'object', AccountInfoForHarim2],
  serviceName: [31, 'string'],
  amount: [32, 'number'],
  appId: [33, 'number'],
  destination: [34, 'string'],
  mobileNumber: [35, 'numericString'],
  billId: [36, 'string'],
  paymentId: [37, 'numericString'],
  serialNumber: [38, 'numericString'],
  voucherId: [39, 'numericString'],
  phoneNumber: [40, 'numericString', 'optional'],
  email: [41, 'string', 'optional'],
  functionCode: [42, 'numericString', 'optional'],
  targetCode: [43, 'numericString', 'optional'],
  transferType: [44, 'number'],
}) {}

export class Harim2Response extends TransactionResponse {}

/** One line of a gift-card order. */
export class CardInfoList extends model({
  cardAmount: [90, 'number'],
  cardCount: [91, 'number'],
}) {}

export class GiftCardRequest extends message(RequestBase, {
  accountNumber: [30, 'numericString'],
  accountPin: [31, 'numericString'],
  passwordType: [32, 'number'],
  branchCode: [33, 'numericString'],
  mobileNumber: [34, 'numericString'],
  cardInfoList: [35, 'object[]', CardInfoList],
}) {}

export class GiftCardResponse extends TransactionResponse {}
