// The book of saved destinations and the people they belong to.

import { message, model } from '../form';
import { RequestBase, ResponseBase } from './frame';

export class DestinationPerson extends model({
  id: [60, 'number'],
  name: [61, 'numericString'],
  family: [62, 'numericString'],
  mobileNumber: [63, 'numericString'],
  email: [64, 'numericString'],
  userId: [65, 'number'],
}) {}

export class DestinationCard extends model({
  id: [70, 'number'],
  number: [71, 'numericString'],
  name: [72, 'numericString'],
  destinationPerson: [73, 'object', DestinationPerson],
  destinationPersonId: [74, 'number'],
  isLoan: [75, 'boolean'],
}) {}

export class CardDestinationModel extends model({
  isLoan: [80, 'boolean'],
  items: [81, 'object[]', DestinationCard],
}) {}

export class GetCardDestinationsRequest extends message(RequestBase, {
  isLoan: [30, 'boolean'],
}) {}

export class GetCardDestinationsResponse extends message(ResponseBase, {
  destinations: [30, 'object[]', CardDestinationModel],
  myDestinations: [31, 'string[]'],
}) {}

export class DestinationAccount extends model({
  id: [40, 'number'],
  number: [41, 'numericString'],
  name: [42, 'numericString'],
  destinationPerson: [43, 'object', DestinationPerson],
  destinationPersonId: [44, 'number'],
  isLoan: [45, 'boolean'],
}) {}

export class AccountDestinationModel extends model({
  isLoan: [70, 'boolean'],
  items: [71, 'object[]', DestinationAccount],
}) {}

export class GetAccountDestinationRequest extends message(RequestBase, {
  isLoan: [30, 'boolean'],
}) {}

export class GetAccountDestinationResponse extends message(ResponseBase, {
  destinations: [30, 'object[]', AccountDestinationModel],
  myDestinations: [31, 'string[]'],
}) {}

export class EditPersonRequest extends message(RequestBase, {
  id: [30, 'number'],
  name: [31, 'numericString'],
  family: [32, 'numericString'],
  mobileNumber: [33, 'numericString'],
  email: [34, 'numericString'],
}) {}

export class EditPersonResponse extends ResponseBase {}

/** A saved account, card, IBAN or toll tag. `flag` 1 adds it to the person `id`; 2 changes the item `id`. */
export class ACIEDestinationModelBase extends message(RequestBase, {
  id: [200, 'numericString', 'optional'],
  nameFamily: [201, 'numericString'],
  number: [202, 'numericString'],
  name: [203, 'numericString'],
  flag: [204, 'number', 'optional'],
}) {}

export class EditEtcRequest extends ACIEDestinationModelBase {}

export class EditEtcResponse extends ResponseBase {}

export class DestinationIBAN extends model({
  id: [50, 'number'],
  number: [51, 'numericString'],
  name: [52, 'numericString'],
  destinationPerson: [53, 'object', DestinationPerson, 'optional'],
  destinationPersonId: [54, 'number'],
}) {}

export class AddDestinationIbanRequest extends message(RequestBase, {
  id: [30, 'numericString'],
  nameFamily: [31, 'numericString', 'optional'],
  number: [32, 'numericString'],
  name: [33, 'numericString'],
  flag: [34, 'number'],
  items: [35, 'object[]', DestinationIBAN, 'optional'],
}) {}

export class EditDestinationIbanRequest extends AddDestinationIbanRequest {}

export class EditDestinationIbanResponse extends ResponseBase {}

export class EditDestinationCardRequest extends message(ACIEDestinationModelBase, {
  isLoan: [30, 'boolean', 'optional'],
  items: [31, 'object[]', DestinationCard, 'optional'],
}) {}

export class EditDestinationCardResponse extends ResponseBase {}

export class EditDestinationAccountRequest extends message(ACIEDestinationModelBase, {
  isLoan: [30, 'boolean', 'optional'],
  items: [31, 'object[]', DestinationAccount, 'optional'],
}) {}

export class EditDestinationAccountResponse extends ResponseBase {}

export class DeleteIBanRequest extends message(RequestBase, {
  destinationPersonId: [30, 'number'],
  ibanId: [31, 'number'],
}) {}

export class DeleteIBanResponse extends ResponseBase {}

export class DeleteEtcRequest extends message(RequestBase, {
  destinationPersonId: [30, 'number'],
  etcId: [31, 'number'],
}) {}

export class DeleteEtcResponse extends ResponseBase {}

export class DeleteDestinationRequest extends message(RequestBase, {
  id: [30, 'number'],
}) {}

export class DeleteDestinationResponse extends ResponseBase {}

export class DeleteDestinationETCRequest extends message(RequestBase, {
  destinationPersonId: [30, 'number'],
  etcId: [31, 'number'],
}) {}

export class DeleteDestinationETCResponse extends ResponseBase {}

export class DeleteDestinationCardRequest extends message(RequestBase, {
  destinationPersonId: [30, 'number'],
  cardId: [31, 'number'],
}) {}

export class DeleteDestinationCardResponse extends ResponseBase {}

export class DeleteDestinationAccountRequest extends message(RequestBase, {
  destinationPersonId: [30, 'number'],
  accountId: [31, 'number'],
}) {}

export class DeleteDestinationAccountResponse extends ResponseBase {}

export class DestinationModel extends model({
  id: [220, 'number'],
  name: [221, 'numericString'],
  number: [222, 'numericString'],
}) {}

export class AddDestinationRequest extends message(RequestBase, {
  id: [30, 'number'],
  name: [31, 'numericString'],
  family: [32, 'numericString'],
  mobileNumber: [33, 'numericString'],
  email: [34, 'numericString'],
  accountList: [35, 'object[]', DestinationModel],
  loanAccountList: [36, 'object[]', DestinationModel],
  cardList: [37, 'object[]', DestinationModel],
  loanCardList: [38, 'object[]', DestinationModel],
  ibanList: [39, 'object[]', DestinationModel],
  etcList: [40, 'object[]', DestinationModel],
}) {}

export class AddDestinationResponse extends ResponseBase {}

export class AddDestinationIbanResult extends model({
  newDestPersonId: [90, 'number'],
  // The id of the new IBAN, in spite of its name.
  newDestEtcId: [91, 'number'],
}) {}

export class AddDestinationIbanResponse extends message(ResponseBase, {
  result: [30, 'object', AddDestinationIbanResult],
}) {}

export class AddDestinationCardRequest extends message(ACIEDestinationModelBase, {
  isLoan: [30, 'boolean'],
  items: [31, 'object[]', DestinationCard, 'optional'],
}) {}

export class AddDestinationCardResult extends model({
  newDestPersonId: [90, 'number'],
  newDestCardId: [91, 'number'],
}) {}

export class AddDestinationCardResponse extends message(ResponseBase, {
  result: [30, 'object', AddDestinationCardResult],
}) {}

export class AddDestinationAccountRequest extends message(RequestBase, {
  isLoan: [30, 'boolean'],
  items: [31, 'object[]', DestinationAccount],
  id: [32, 'numericString'],
  nameFamily: [33, 'numericString'],
  number: [34, 'numericString'],
  name: [35, 'numericString'],
  flag: [36, 'number'],
}) {}

export class AddDestinationAccountResult extends model({
  newDestPersonId: [40, 'number'],
  newDestAccountId: [41, 'number'],
}) {}

export class AddDestinationAccountResponse extends message(ResponseBase, {
  result: [30, 'object', AddDestinationAccountResult],
}) {}
