import type { DisplayItem } from '@/api/answers/display';
import { bankApi } from '@/api/bankApi';
import type { Envelope } from '@/api/rows';
import { selectAccountSource } from '@/domain/pickers/selections';
import { getAccountList, setAccountsList } from '@/domain/records/lists/accountsListActions';
import { getCardsList } from '@/domain/records/lists/cardsListActions';
import { resourcesI18n } from '@/i18n';
import { alertFailure, answerOrThrow } from '@/state/askBank';
import { reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';

export type Kind = DisplayItem['type'];
export type Lists = Record<Kind, DisplayItem[]>;

export const numberOf = (item: DisplayItem) =>
  (item.type === 'Card' ? item.cardNumber : item.accountNumber) ?? '';

// The three below fail with a text for the customer.

const words = (said?: Envelope) => said && (said.extendedMessage || resourcesI18n.t('main.opFailure'));

/** All cards and accounts in the bank's order, the hidden ones too. */
export async function getCardAccount(): Promise<Lists> {
  const { items } = await answerOrThrow(bankApi.getCardAccountDisplay, words);
  const of = (kind: Kind) => (items ?? []).filter(({ type }) => type === kind);
  return { Card: of('Card'), Account: of('Account') };
}

export const setEnable = (type: Kind, number: string) =>
  answerOrThrow(() => (type === 'Card' ? bankApi.showCard(number) : bankApi.showAccount(number)), words);

export const setDisable = (type: Kind, number: string) =>
  answerOrThrow(() => (type === 'Card' ? bankApi.hideCard(number) : bankApi.hideAccount(number)), words);

/** Brings every other page's accounts and cards up to date. A failure is told by the alert, which outlasts the page. */
export const reloadLists = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const [accounts] = await Promise.all([dispatch(getAccountList()), dispatch(getCardsList())]);
    const source = accounts.find(({ id }) => id === getState().HesabiTransfer.selectedAccountSource.id);
    if (source) dispatch(selectAccountSource(source));
    dispatch(setAccountsList(accounts));
  } catch (failure) {
    reportFault(failure);
    dispatch(alertFailure(resourcesI18n.t('Management.refreshErr')));
  }
};
