import { bankApi } from '@/api/bankApi';
import type { Id } from '@/api/rows';
import type { ReceiptKey } from '@/api/rows/cardServices';
import { latestAnswer } from './latestAnswer';

// Lists are asked for by the `owner`, the profile that they belong to.

export const AccountServiceProvider = {
  getUserAccounts: (owner: string) => latestAnswer(`accounts ${owner}`, () => bankApi.getUserAccounts()),
  updateAccountBalanceById: (id: Id) => bankApi.getBalanceAccs(id),
  updateAccountNameById: ({ accountId, newName }: { accountId: Id; newName: string }) =>
    bankApi.changeAccName(accountId, newName),
  /** When the account was opened, and for which loans its balance counts. */
  getAccountInfo: (accountNumber: string) => bankApi.getAccountDetails(accountNumber),
};

export const CardServiceProvider = {
  getUserCards: (owner: string) => latestAnswer(`cards ${owner}`, () => bankApi.getCardsList()),
  updateCardBalanceById: (id: Id) => bankApi.getBalanceCards(id),
  updateCardNameById: ({ cardId, newName }: { cardId: Id; newName: string }) =>
    bankApi.changeCardName(cardId, newName),
  changeCardPIN: bankApi.changeCardPIN,
  fetchChangeCardPINReceipt: ({
    transactionTypeString,
    ...key
  }: ReceiptKey & { transactionTypeString?: string }) =>
    bankApi.getPinChangeReceipt(`${transactionTypeString || 'ChangeCardPIN'}/GetReceiptDetails`, key),
  /** Where the receipt may still be found when the first request fails. */
  fetchChangeCardPinReceipt: (key: ReceiptKey) => bankApi.getPinChangeReceipt('ChangeCardPin', key),
};

export const DashboardServiceProvider = {
  syncUserInfo: () => bankApi.syncRecords(),
};

export const AocLimitsServiceProvider = {
  getAocLimits: (aocNumber: string, serviceType: string, isCard: boolean) =>
    bankApi.getCardAccountLimits(aocNumber, serviceType, isCard),
};
