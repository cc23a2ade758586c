// The customer's cards: list, details, balance, linked accounts, blocking, and the picker.

import { message, model, type Table } from '../form';
import { CardInfo, RequestBase, ResponseBase, TransactionResponse } from './frame';
import { basicStatus } from './sharedRows';

export class GetCardStatusBasicRequest extends message(RequestBase, {
  cardPan: [30, 'numericString'],
}) {}

export class GetCardStatusBasicResponse extends message(ResponseBase, basicStatus) {}

export class CardCategoryModel extends model({
  key: [80, 'numericString', 'optional'],
  name: [81, 'numericString', 'optional'],
  balance: [82, 'number', 'optional'],
  priority: [83, 'number', 'optional'],
  id: [84, 'number'],
}) {}

export class CardServiceModel extends model({
  key: [150, 'numericString'],
  name: [151, 'numericString'],
  isEnabled: [152, 'boolean'],
}) {}

export class CardModel extends model({
  id: [50, 'number'],
  name: [51, 'numericString', 'optional'],
  number: [52, 'numericString'],
  owner: [53, 'numericString', 'optional'],
  passwordType: [55, 'number'],
  balance: [56, 'number', 'optional'],
  type: [57, 'numericString', 'optional'],
  color: [58, 'numericString', 'optional'],
  defaultAccountNumber: [59, 'numericString'],
  category: [60, 'object', CardCategoryModel, 'optional'],
  services: [61, 'object[]', CardServiceModel, 'optional'],
  defaultServices: [62, 'object[]', CardServiceModel],
}) {}

export class GetCardsListRequest extends message(RequestBase, {
  take: [30, 'number'],
  lang: [32, 'numericString'],
}) {}

export class GetCardsListResponse extends message(ResponseBase, {
  cardList: [30, 'object[]', CardModel],
}) {}

export class GetCardOwnerRequest extends message(RequestBase, {
  userCardId: [30, 'number'],
  lang: [31, 'numericString'],
}) {}

const cardDetails = {
  id: [30, 'number'],
  pan: [31, 'numericString'],
  name: [32, 'numericString'],
  owners: [33, 'numericString'],
  ownerImage: [34, 'numericString'],
  hasOtp: [35, 'boolean'],
  cvv2: [36, 'numericString'],
  expirationYear: [37, 'numericString'],
  expirationMonth: [38, 'numericString'],
} satisfies Table;

export class GetCardOwnerResponse extends message(ResponseBase, cardDetails) {}

export class GetCardInfoRequest extends message(RequestBase, {
  userCardId: [30, 'number'],
  lang: [31, 'numericString'],
}) {}

export class GetCardInfoResponse extends message(ResponseBase, cardDetails) {}

export class GetCardBalanceRequest extends message(RequestBase, {
  userCardId: [30, 'number'],
  lang: [31, 'numericString'],
}) {}

export class GetCardBalanceResponse extends message(ResponseBase, {
  balance: [30, 'number'],
}) {}

export class CardAccountInfo extends model({
  index: [60, 'numericString'],
  accountNumber: [61, 'numericString'],
  accountType: [62, 'numericString', 'optional'],
  accountName: [63, 'numericString', 'optional'],
  typeString: [64, 'numericString'],
}) {}

export class GetCardAccountsListRequest extends message(RequestBase, {
  userCardId: [30, 'number'],
}) {}

export class GetCardAccountsListResponse extends message(ResponseBase, {
  cardId: [30, 'number'],
  cardNumber: [31, 'numericString'],
  defaultAccountNumber: [32, 'numericString'],
  cardAccounts: [33, 'object[]', CardAccountInfo],
}) {}

export class EditCardNameRequest extends message(RequestBase, {
  userCardId: [30, 'number'],
  name: [31, 'numericString'],
}) {}

export class EditCardNameResponse extends ResponseBase {}

export class ChangeDefaultAccountToCardRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  oldAccountNumber: [31, 'numericString'],
  newAccountNumber: [32, 'numericString'],
  lang: [33, 'string'],
}) {}

export class ChangeDefaultAccountToCardResponse extends TransactionResponse {}

export class BlockCardRequest extends message(RequestBase, {
  cardPan: [30, 'numericString'],
}) {}

export class BlockCardResponse extends TransactionResponse {}

export class AocPickerGetCardsRequest extends message(RequestBase, {
  isMine: [30, 'boolean'],
  avoidGetBalance: [31, 'boolean'],
  serviceName: [32, 'numericString'],
  isLoan: [33, 'boolean'],
  showAllTypes: [34, 'boolean'],
  avoidLoadBonRefahi: [35, 'boolean'],
}) {}

export class CardModel2 extends model({
  id: [140, 'number'],
  name: [141, 'string', 'optional'],
  number: [142, 'string'],
  balance: [143, 'number', 'optional'],
  hasOtp: [144, 'boolean', 'optional'],
  hasAccessToGetBalance: [145, 'boolean', 'optional'],
  cardTypeName: [146, 'string', 'optional'],
}) {}

export class CardPerson extends model({
  name: [70, 'numericString'],
  family: [71, 'numericString'],
  id: [72, 'number'],
  items: [73, 'object[]', CardModel2],
}) {}

export class AocPickerGetCardsResponse extends message(ResponseBase, {
  people: [30, 'object[]', CardPerson],
}) {}

export class AddAccountToCardRequest extends message(RequestBase, {
  cardInfo: [30, 'object', CardInfo],
  accountNumberList: [31, 'string[]'],
}) {}

export class AddAccountToCardResponse extends TransactionResponse {}
