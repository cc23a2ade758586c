/*
 * Builds the calls for cash without a card, gift cards, the chat with the bank and the filters of
 * the transfer reports. Issuing or cancelling a cash ticket and ordering a gift card are wrapped
 * in `once`; the other calls are not. The groups share no state, and what one answer gives the
 * next call, such as an id, is carried over by the caller.
 */
import type { CardlessConfig, CardlessTickets, MobilePeople, RepeatTickets } from '../answers/cardlessCash';
import type { AdminGroups, ChatMessage, ChatThread, Conversations } from '../answers/chat';
import type {
  GiftCardCvv2,
  GiftCardFee,
  GiftCardOrders,
  GiftCardResult,
  GiftCardSpecification,
} from '../answers/giftCards';
import type { NotificationCount } from '../answers/profile';
import type { Banks, OrderTypes } from '../answers/reports';
import type { Operation } from '../answers/transfers';
import type { CardInfo, GiftCardHandOver, GiftCardOrderRequest, GiftCardPin } from '../requests';
import { get, type Id, LANG, once, post } from '../rows';

type CardlessRequest = {
  mobileNumber: string;
  amount: string;
  /** To be typed at the cash machine. */
  password: string;
  cardInfo: CardInfo;
  isrepetitive: boolean;
};

/**
 * Has no `password`: a ticket is cancelled by its trace number together with the card, the amount
 * and the mobile number.
 */
type CardlessCancellation = {
  cardInfo: CardInfo;
  traceNumber: string;
  amount: string;
  mobileNumber: string;
};

export const otherRows = {
  getCardLessCash: () => get<CardlessTickets>('BatchCardlessCash/GetList', LANG),
  receiptIssuance: once((ticket: CardlessRequest) =>
    post<Operation>('Cardless/receiptIssuance', ticket, LANG),
  ),
  cancelCardless: once((ticket: CardlessCancellation) =>
    post<Operation>('CancelCardless/receiptCancellation', ticket, LANG),
  ),
  getRepetitiveCardLess: () => get<RepeatTickets>('Cardless/GetRepetitive', LANG),
  getCardlessCashConfigs: () => get<CardlessConfig>('Cardless/GetConfigs', LANG),
  getPeopleInformation: () => get<MobilePeople>('MobilePicker/GetMobileNumbers', LANG),

  getGiftSpecification: () => get<GiftCardSpecification>('NewGiftCard/GetSpecifications', LANG),
  getGiftOrders: () => get<GiftCardOrders>('NewGiftCard/GetOrders', LANG),
  getGiftFee: () => get<GiftCardFee>('NewGiftCard/GetFee', LANG),
  giftRequest: once((order: GiftCardOrderRequest) =>
    post<GiftCardResult>('NewGiftCard/GiftCardRequest', order),
  ),
  // The parameter is spelt `Id` with a capital, unlike the `id` of the chat.
  getCvv2: (id: Id) => get<GiftCardCvv2>('NewGiftCard/GetCvv2', ['Id', id]),
  /** Has the code sent that `sendCode` needs. */
  recieveCode: () => post('SendOtpForCustomer/Register', null),
  sendCode: (pin: GiftCardPin) => post('NewGiftCard/GiftCardPin', pin),
  sendToClient: (order: GiftCardHandOver) => post('NewGiftCard/Update', order),

  getConversationsList: () => get<Conversations>('Chat/GetList', LANG),
  // Takes `isFromOldIb` along with the id, so the caller has to keep both from the conversation it
  // opens.
  reveiveMessages: ({ id, isFromOldIb }: { id: Id; isFromOldIb: boolean }) =>
    get<ChatThread>('Chat/Details', ['id', id], ['isFromOldIb', isFromOldIb], LANG),
  // Starts a new conversation, hence the group and the subject. The body is built from the three
  // named fields, so anything else on the argument is not sent.
  sendMessage: ({ AdminGroupId, Subject, Body }: { AdminGroupId: Id; Subject: string; Body: string }) =>
    post('Chat/AddMessage', { AdminGroupId, Subject, Body }, LANG),
  // Goes into an existing conversation, named by `ChatHeadId`, and so needs neither group nor
  // subject.
  sendReplay: ({ ChatHeadId, Body }: { ChatHeadId: Id; Body: string }) =>
    post<ChatMessage>('Chat/AddReply', { ChatHeadId, Body }, LANG),
  // Here the id is part of the path and not of the query. It deletes although it is a GET, so it
  // must not be repeated or fetched ahead like the lists.
  deleteConversation: (id: Id) => get(`Chat/DeleteMessage/${id}`, LANG),
  getAdminGroupList: () => get<AdminGroups>('Chat/AdminGroupList', LANG),
  getNotificationCount: () => get<NotificationCount>('Chat/GetNotificationCount'),

  getBankList: () => get<Banks>('SatnaPayaReport/GetBankList', LANG),
  getSatnaFilters: (isPaya: boolean) =>
    get<OrderTypes>('SatnaPayaReport/GetFilters', ['isPaya', isPaya], LANG),
};
