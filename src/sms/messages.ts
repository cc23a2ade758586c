/** The numbers that stand for the kinds of message on the SMS channel. */
export const smsMessageType = {
  Login: 1,
  InternalTransferMoney: 2,
  GetAccountList: 3,
  ChangeAccountPassword: 4,
  SatnaTransferMoney: 5,
  PayaTransferMoney: 6,
  GetStandingOrderList: 7,
  RegisterStandingOrder: 8,
  CancelStandingOrder: 10,
  GetChequeList: 11,
  ChequeAmountConfirm: 12,
  BlockCheque: 13,
  ChequeHistory: 14,
  ChequeBook: 15,
  CurrentCulturedDate: 16,
  GetUserProfile: 17,
  GetNotificationCount: 18,
  GetProfileUsername: 19,
  InternalBatchTransferMoney: 22,
  BatchSatnaTransferMoney: 25,
  BatchPayaTransferMoney: 26,
  GetCardsList: 30,
  GetCardAccountsList: 34,
  AddAccountToCard: 35,
  ChangeDefaultAccountToCard: 36,
  ReplicaCardRequest: 37,
  BlockCard: 38,
  GiftCard: 39,
  GetBatchCardlessCash: 40,
  CardlessReceiptIssuance: 41,
  CardlessReceiptCancellation: 42,
  CardTransferMoney: 44,
  RemoveAccountFromCard: 45,
  GetBatchLoanStatusList: 60,
  GetAccountStatus: 61,
  GetCardStatus: 62,
  PayLoan: 64,
  GetLoginDuration: 65,
  GetAllPasswordErrors: 67,
  CheckUserPassword: 68,
  GetPasswordErrors: 69,
  ChangePassword: 70,
  GetAccountDetails: 72,
  GetAccountBalance: 73,
  GetAccountInfo: 74,
  ChangeAccountName: 75,
  GetCardInfo: 76,
  GetCardOwner: 77,
  EditCardName: 78,
  GetCardBalance: 79,
  AocPickerGetAccounts: 80,
  TransferMoneyGetDestinationSummary: 81,
  GetAccountOrCardLimits: 82,
  EditDestinationAccount: 84,
  DeleteIBan: 85,
  GetDestinationOwner: 86,
  GetCardDestinations: 88,
  GetAccountTransferMoney: 89,
  GetSatnaTransferMoney: 90,
  GetPayaTransferMoney: 91,
  GetCardTransferMoney: 92,
  GetIBans: 93,
  GetAccountDestination: 94,
  GetAccountStatusBasic: 95,
  GetCardStatusBasic: 96,
  GetChatList: 97,
  ChatAdminGroupList: 98,
  AddMessageChat: 99,
  ChatDetails: 100,
  AddReplyChat: 101,
  DeleteChatMessage: 102,
  ChequeSerieDetail: 103,
  GetChequeStatusList: 104,
  AocPickerGetCards: 105,
  GetMobileInfo: 106,
  AddDestinationAccount: 107,
  DeleteDestinationETC: 108,
  DeleteDestinationAccount: 109,
  DeleteDestinationCard: 110,
  PayLoanCardInstallment: 111,
  GetTopUpValidAmounts: 112,
  GetVoucherMaxCount: 113,
  GetVoucherCard: 114,
  GetVoucherDirect: 115,
  TopUpVoucher: 116,
  PurchaseVoucher: 117,
  GetReceiptDetails: 118,
  GetStatusList: 119,
  GetCardLessConfigs: 120,
  GetMobileNumbers: 121,
  GetRepetitiveCardless: 122,
  DeleteRepeatTransaction: 123,
  PayCardBills: 124,
  GetBills: 125,
  GetVoucherTypesForTopUp: 126,
  GetVoucherTypes: 127,
  GetFilteredStatement: 128,
  BlockChequeReceipt: 129,
  GetAccountInstallmentReceiptDetails: 130,
  GetCardInstallmentReceiptDetails: 131,
  GetTopUpReceiptDetails: 132,
  GetCardBillPaymentReceiptDetails: 133,
  GetSatnaTransferMoneyReceiptDetails: 138,
  GetPayaTransferMoneyReceiptDetails: 139,
  GetCardTransferMoneyReceiptDetails: 140,
  AddDestinationCard: 141,
  AddDestinationIban: 142,
  EditDestinationCard: 143,
  EditDestinationIban: 144,
  GetIbanSummary: 145,
  ViewStandingOrder: 146,
  DeleteOtherLoan: 147,
  GetEventList: 148,
  RemoveBill: 149,
  GetPayAndBillIdFromMobile: 150,
  PayAccountBills: 151,
  GetEtcList: 152,
  GetEtcInfo: 153,
  GetDestEtcInfo: 154,
  GetEtcBalance: 155,
  DeleteEtcRepeatTransaction: 156,
  ChargeEtc: 157,
  GetEtcPicker: 158,
  EditPerson: 160,
  EditDestinationEtc: 162,
  AddDestination: 163,
  DeleteDestination: 164,
  Harim: 165,
  RenewCardRequest: 166,
  Harim2: 167,
  Login2: 168,
  Login2Factor: 169,
  Login2FactorRetry: 170,
} as const;

/**
 * The members shared by the requests below. None of those has a constructor of its own, so an
 * instance is made without arguments and filled afterwards; a member not yet set reads as
 * undefined. As the subclasses add nothing, TypeScript sees them as the same shape and would
 * accept a ChequeBookRequest where a HarimRequest is asked for. What tells them apart is the
 * constructor, at run time.
 */
export class RequestBase {
  /**
   * Not filled in by the subclasses, so creating a BlockCardRequest doesn't by itself bring in the
   * 38 listed for BlockCard above.
   */
  messageType?: number;
  username?: string;
  commercialCustomerId?: number;
  mobileNumber?: string;
  /**
   * Spelled with a capital A, unlike its neighbours. Property names are case-sensitive, so
   * appVersion would be another member.
   */
  AppVersion?: string;
}

/**
 * An empty body still makes a separate constructor, which can serve as a value in a lookup table
 * and in instanceof; a type alias could do neither.
 */
export class LoginRequest extends RequestBase {}
/**
 * Ends in Dto, so code that builds or searches class names by the Request suffix doesn't find it.
 */
export class CallTransferMoneyRequestDto extends RequestBase {}
export class GetAccountListRequest extends RequestBase {}
export class ChangeAccountPasswordRequest extends RequestBase {}
export class SatnaTransferMoneyRequest extends RequestBase {}
/**
 * Also an instance of SatnaTransferMoneyRequest. Code that branches with instanceof has to ask for
 * Paya first, or a message meant as number 6 would be handled as number 5.
 */
export class PayaTransferMoneyRequest extends SatnaTransferMoneyRequest {}
export class GetStandingOrderListRequest extends RequestBase {}
export class RegisterStandingOrderRequest extends RequestBase {}
export class ViewStandingOrderRequest extends RequestBase {}
/**
 * The numbers follow no order that could be computed: registering a standing order is 8,
 * cancelling 10 and viewing 146. Take them from smsMessageType by key rather than by position.
 */
export class CancelStandingOrderRequest extends RequestBase {}
export class GetChequeListRequest extends RequestBase {}
export class ChequeAmountConfirmRequest extends RequestBase {}
export class BlockChequeRequest extends RequestBase {}
export class ChequeHistoryRequest extends RequestBase {}
export class ChequeBookRequest extends RequestBase {}
/**
 * The key above is CurrentCulturedDate, 16, without the Get, so a key can't be had just by cutting
 * Request off the class name.
 */
export class GetCurrentCulturedDateRequest extends RequestBase {}
export class GetUserProfileRequest extends RequestBase {}
export class GetNotificationCountRequest extends RequestBase {}
export class GetProfileUsernameRequest extends RequestBase {}
export class InternalBatchTransferMoneyRequest extends RequestBase {}
export class BatchSatnaTransferMoneyRequest extends RequestBase {}
/**
 * Stands to the batch Satna request as the single Paya request does to the single Satna one:
 * instanceof is true for both classes. The numbers stay apart, 26 here against 25 for the base,
 * and apiMap.test.ts expects 26 for the path TransferMoney/Batch/DoSatnaPayaTransfer.
 */
export class BatchPayaTransferMoneyRequest extends BatchSatnaTransferMoneyRequest {}
export class GetCardsListRequest extends RequestBase {}
export class GetCardAccountsListRequest extends RequestBase {}
export class AddAccountToCardRequest extends RequestBase {}
export class ChangeDefaultAccountToCardRequest extends RequestBase {}
export class ReplicaCardRequest extends RequestBase {}
/**
 * For this one and ReplicaCardRequest the key above keeps the word Request: RenewCardRequest is
 * 166 and ReplicaCardRequest 37. Cutting the suffix off would give keys that don't exist.
 */
export class RenewCardRequest extends RequestBase {}
export class BlockCardRequest extends RequestBase {}
export class GiftCardRequest extends RequestBase {}
export class GetBatchCardlessCashRequest extends RequestBase {}
export class CardlessReceiptIssuanceRequest extends RequestBase {}
export class CardlessReceiptCancellationRequest extends RequestBase {}
export class CardTransferMoneyRequest extends RequestBase {}
export class RemoveAccountFromCardRequest extends RequestBase {}
export class GetBatchLoanStatusListRequest extends RequestBase {}
export class GetAccountStatusRequest extends RequestBase {}
export class GetCardStatusRequest extends RequestBase {}
export class PayLoanRequest extends RequestBase {}
export class GetLoginDurationRequest extends RequestBase {}
export class GetAllPasswordErrorsRequest extends RequestBase {}
export class CheckUserPasswordRequest extends RequestBase {}
export class GetPasswordErrorsRequest extends RequestBase {}
export class ChangePasswordRequest extends RequestBase {}
export class GetAccountDetailsRequest extends RequestBase {}
export class GetAccountBalanceRequest extends RequestBase {}
export class GetAccountInfoRequest extends RequestBase {}
export class ChangeAccountNameRequest extends RequestBase {}
export class GetCardInfoRequest extends RequestBase {}
export class GetCardOwnerRequest extends RequestBase {}
export class EditCardNameRequest extends RequestBase {}
export class GetCardBalanceRequest extends RequestBase {}
export class AocPickerGetAccountsRequest extends RequestBase {}
export class TransferMoneyGetDestinationSummaryRequest extends RequestBase {}
export class GetAccountOrCardLimitsRequest extends RequestBase {}
/**
 * A shared parent and not a message: smsMessageType has no key for it. It must stay above its
 * subclasses, since extends is evaluated when the module loads and a class used before its
 * declaration throws a ReferenceError. It is the base of the account edit, 84, the card addition,
 * 141, and the card edit, 143.
 */
export class ACIEDestinationModelBase extends RequestBase {}
export class EditDestinationAccountRequest extends ACIEDestinationModelBase {}
export class DeleteIBanRequest extends RequestBase {}
export class GetDestinationOwnerRequest extends RequestBase {}
export class GetCardDestinationsRequest extends RequestBase {}
export class GetAccountTransferMoneyRequest extends RequestBase {}
export class GetSatnaTransferMoneyRequest extends RequestBase {}
export class GetPayaTransferMoneyRequest extends RequestBase {}
export class GetCardTransferMoneyRequest extends RequestBase {}
export class GetIBansRequest extends RequestBase {}
export class GetAccountDestinationRequest extends RequestBase {}
/**
 * No subclass of GetAccountStatusRequest in spite of the name; the two are siblings with separate
 * numbers, 95 and 61.
 */
export class GetAccountStatusBasicRequest extends RequestBase {}
export class GetCardStatusBasicRequest extends RequestBase {}
export class GetChatListRequest extends RequestBase {}
export class ChatAdminGroupListRequest extends RequestBase {}
export class AddMessageChatRequest extends RequestBase {}
export class ChatDetailsRequest extends RequestBase {}
export class AddReplyChatRequest extends RequestBase {}
export class DeleteChatMessageRequest extends RequestBase {}
export class ChequeSerieDetailRequest extends RequestBase {}
export class GetChequeStatusListRequest extends RequestBase {}
export class AocPickerGetCardsRequest extends RequestBase {}
export class GetMobileInfoRequest extends RequestBase {}
/**
 * Extends RequestBase directly, while EditDestinationAccountRequest goes through
 * ACIEDestinationModelBase. A check against that base therefore catches the edit, 84, but not this
 * addition, 107.
 */
export class AddDestinationAccountRequest extends RequestBase {}
/**
 * ETC is in capitals here and in the key DeleteDestinationETC, 108, whereas ChargeEtc, 157, has
 * Etc. Keys must match in case.
 */
export class DeleteDestinationETCRequest extends RequestBase {}
export class DeleteDestinationAccountRequest extends RequestBase {}
export class DeleteDestinationCardRequest extends RequestBase {}
export class PayLoanCardInstallmentRequest extends RequestBase {}
export class GetTopUpValidAmountsRequest extends RequestBase {}
export class GetVoucherMaxCountRequest extends RequestBase {}
export class GetVoucherCardRequest extends RequestBase {}
export class GetVoucherDirectRequest extends RequestBase {}
export class TopUpVoucherRequest extends RequestBase {}
export class PurchaseVoucherRequest extends RequestBase {}
export class GetReceiptDetailsRequest extends RequestBase {}
export class GetStatusListRequest extends RequestBase {}
export class GetCardLessConfigsRequest extends RequestBase {}
export class GetMobileNumbersRequest extends RequestBase {}
export class GetRepetitiveCardlessRequest extends RequestBase {}
export class DeleteRepeatTransactionRequest extends RequestBase {}
export class PayCardBillsRequest extends RequestBase {}
/**
 * Kept next to the card variant, though the numbers lie far apart: 151 for account bills and 124
 * for card bills.
 */
export class PayAccountBillsRequest extends RequestBase {}
export class GetBillsRequest extends RequestBase {}
export class GetVoucherTypesForTopUpRequest extends RequestBase {}
export class GetVoucherTypesRequest extends RequestBase {}
export class GetFilteredStatementRequest extends RequestBase {}
export class BlockChequeReceiptRequest extends RequestBase {}
export class GetAccountInstallmentReceiptDetailsRequest extends RequestBase {}
export class GetCardInstallmentReceiptDetailsRequest extends RequestBase {}
export class GetTopUpReceiptDetailsRequest extends RequestBase {}
export class GetCardBillPaymentReceiptDetailsRequest extends RequestBase {}
export class GetSatnaTransferMoneyReceiptDetailsRequest extends RequestBase {}
export class GetPayaTransferMoneyReceiptDetailsRequest extends RequestBase {}
export class GetCardTransferMoneyReceiptDetailsRequest extends RequestBase {}
export class AddDestinationCardRequest extends ACIEDestinationModelBase {}
export class AddDestinationIbanRequest extends RequestBase {}
export class EditDestinationCardRequest extends ACIEDestinationModelBase {}
/**
 * An edit is an instance of the addition as well, so test for the edit, 144, before the addition,
 * 142. Unlike the card pair, the IBAN pair doesn't descend from ACIEDestinationModelBase.
 */
export class EditDestinationIbanRequest extends AddDestinationIbanRequest {}
export class GetIbanSummaryRequest extends RequestBase {}
export class GetPayAndBillIdFromMobileRequest extends RequestBase {}
/**
 * smsMessageType has no GetEvent key; the one closest in name is GetEventList, 148.
 */
export class GetEventRequest extends RequestBase {}
export class ChargeEtcRequest extends RequestBase {}
export class RemoveBillRequest extends RequestBase {}
export class DeleteOtherLoanRequest extends RequestBase {}
export class HarimRequest extends RequestBase {}
/**
 * A sibling of HarimRequest, not an extension of it, so instanceof HarimRequest is false here. The
 * numbers aren't adjacent either: 165 and 167, with RenewCardRequest at 166 between them.
 */
export class Harim2Request extends RequestBase {}
export class Login2Request extends RequestBase {}
export class Login2FactorRequest extends RequestBase {}
/**
 * The three second-login requests are siblings with numbers in a row: 168, 169 and 170. None
 * passes an instanceof check for another.
 */
export class Login2FactorRetryRequest extends RequestBase {}
