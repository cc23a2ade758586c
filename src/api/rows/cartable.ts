import type {
  CartableAction,
  CartableDetail,
  CartablePage,
  CartableStates,
  TokenAnswer,
  WorkflowDetail,
} from '../answers/cartable';
import type { NotificationCount } from '../answers/profile';
import { get, type Id, LANG, mark, once, post } from '../rows';

/** `offset` is the number of items that are there already. */
type PageRequest = { pageSize: number; offset: number };

export type CartableActionRequest = {
  workflowRunId: Id;
  isSign: boolean;
  /** False rejects the item. */
  isAccepted: boolean;
  rejectReason?: string;
  accountPin?: string;
  passwordType?: number;
  /** The digital signature, for the issue of a digital cheque. */
  cms?: string;
};

export type TransactionRequest = {
  workflowRunId: Id;
  accountInfo?: { accountNumber: string; accountPin: string; passwordType?: number };
};

export type TokenRemoval = { tokenSerial: string; activationCode: string };
export type TokenActivation = TokenRemoval & {
  phoneId: string;
  /** The phone's time, Gregorian in both languages: DD/MM/YYYY HH:mm. */
  dateAndTime: string;
};
export type OfCard = { cardInfo: { pan: string } };

/** The phone must hear of it even after a logout, or it loses a token or keeps a dead one. */
export const tokenChange = (path: string, token: TokenRemoval) =>
  mark(post<TokenAnswer>(path, token), { outlivesLogin: true });

export const cartableRows = {
  getCartable: (page: PageRequest) => post<CartablePage>('Dashboard/GetDashboardItems', page, LANG),
  getCartableHistory: (page: PageRequest) =>
    post<CartablePage>('Dashboard/GetDashboardHistoryItems', page, LANG),
  getWorkflowDetail: (workflowRunId: Id) =>
    get<WorkflowDetail>('Dashboard/GetWorkflowDetails', ['workflowRunId', workflowRunId], LANG),
  getDashboardDetail: (workflowRunId: Id, serviceKey: string) =>
    get<CartableDetail>(`${serviceKey}/GetDashboardDetails`, ['workflowRunId', workflowRunId], LANG),
  doDashboardAction: once((request: CartableActionRequest) =>
    post<CartableAction>('Workflow/DashboardAction', request, LANG),
  ),
  doDashboardTransaction: once((serviceKey: string, request: TransactionRequest) =>
    post(`${serviceKey}/DoDashboardTransaction`, request, LANG),
  ),
  doBatchDashboardTransaction: once((request: object) =>
    post('BatchTransferMoney/DoDashboardTransaction', request, LANG),
  ),
  getDashboardCount: () => get<NotificationCount>('Menu/GetNotificationCount'),
  getDashboardStates: () => get<CartableStates>('Dashboard/GetDashboardStates'),
  getDashboardHistoryStates: () => get<CartableStates>('Dashboard/GetDashboardHistoryStates'),

  /** Has the bank send a card's dynamic PIN. */
  harim: (request: object) => post('Otp/Harim', request, LANG),
  /** Has the bank send an account's one-time code. */
  harim_acc: (request: object) => post('Otp/Harim2', request, LANG),

  activateDalviraAccountToken: (token: TokenActivation) =>
    tokenChange('TokenAccountActivation/Activation', token),
  activateDalviraCardToken: (token: OfCard & TokenActivation) =>
    tokenChange('TokenCardActivation/Activation', token),
  deleteDalviraToken: (token: TokenRemoval) => tokenChange('TokenAccountActivation/Remove', token),
  deleteDalviraTokenCard: (token: OfCard & TokenRemoval) => tokenChange('TokenCardActivation/Remove', token),
};
