import type { AccountDetails, Accounts } from '../../api/answers/accounts';
import type { Operation, Receipt } from '../../api/answers/transfers';
import { bankApi } from '../../api/bankApi';
import type { CardInfo } from '../../api/requests';
import type { Answer, Envelope, Id } from '../../api/rows';
import { resourcesI18n } from '../../i18n';

const lang = () => `lang=${resourcesI18n.language}`;

export const AccountServiceProvider = {
  getUserAccounts: () =>
    bankApi.call<Answer<Accounts>>({ method: 'get', url: `AccountList/GetAccounts?${lang()}` }),
  updateAccountBalanceById: (id: Id) => bankApi.getBalanceAccs(id),
  updateAccountNameById: ({ accountId, newName }: { accountId: Id; newName: string }) =>
    bankApi.changeAccName(accountId, newName),
  /** When the account was opened, and for which loans its balance counts. */
  getAccountInfo: (AccountNumber: string) =>
    bankApi.call<Answer<AccountDetails>>({
      method: 'post',
      url: `Account/GetInfo?${lang()}`,
      params: { AccountNumber },
    }),
};

type PinChange = {
  cardInfo: CardInfo;
  ticket: string;
  /** Enciphered with the key that `ticket` and the mask make. */
  newPIN: string;
};

type ReceiptKey = {
  isBatch?: boolean;
  shouldBeSuccessful?: boolean;
  hasWorkflow: boolean;
  batchId?: Id | null;
  txId: Id | null;
  workflowId?: Id | null;
};

const getReceipt = (path: string, key: ReceiptKey) => {
  const { isBatch = false, shouldBeSuccessful = false, hasWorkflow, batchId, txId, workflowId } = key;
  const query = [
    `isBatch=${isBatch}`,
    `shouldBeSuccessful=${shouldBeSuccessful}`,
    `hasWorkflow=${hasWorkflow}`,
    `batchId=${batchId ?? null}`,
    `txId=${txId}`,
    `workflowId=${workflowId ?? null}`,
  ];
  return bankApi.call<Answer<Receipt>>({ method: 'get', url: [`${path}?${lang()}`, ...query].join('&') });
};

export const CardServiceProvider = {
  getUserCards: () => bankApi.getCardsList(),
  updateCardBalanceById: (id: Id) => bankApi.getBalanceCards(id),
  updateCardNameById: ({ cardId, newName }: { cardId: Id; newName: string }) =>
    bankApi.changeCardName(cardId, newName),
  changeCardPIN: (change: PinChange) =>
    bankApi.call<Answer<Operation>>({
      method: 'post',
      url: `Card/ChangeCardPIN?${lang()}`,
      params: change,
    }),
  fetchChangeCardPINReceipt: ({
    transactionTypeString,
    ...key
  }: ReceiptKey & { transactionTypeString?: string }) =>
    getReceipt(`${transactionTypeString || 'ChangeCardPIN'}/GetReceiptDetails`, key),
  /** Where the receipt may still be found when the first request fails. */
  fetchChangeCardPinReceipt: (key: ReceiptKey) => getReceipt('ChangeCardPin', key),
};

export const DashboardServiceProvider = {
  syncUserInfo: () => bankApi.call<Envelope>({ method: 'post', url: `SyncUserInfo?${lang()}`, params: {} }),
};

export const AocLimitsServiceProvider = {
  getAocLimits: (aocNumber: string, serviceType: string, isCard: boolean) =>
    bankApi.getCardAccountLimits(aocNumber, serviceType, isCard),
};
