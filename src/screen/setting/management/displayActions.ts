import type { DisplayItem } from '../../../api/answers/display';
import { bankApi } from '../../../api/bankApi';
import type { HttpResponse } from '../../../api/http';
import type { Envelope } from '../../../api/rows';
import { selectAccountSource } from '../../../domain/pickers/selections';
import { getAccountList, setAccountsList } from '../../../domain/records/lists/accountsListActions';
import { getCardsList } from '../../../domain/records/lists/cardsListActions';
import { stringsI18n } from '../../../i18n';
import { alertFailure } from '../../../state/askBank';
import type { AppThunk } from '../../../store';

export type Kind = DisplayItem['type'];
export type Lists = Record<Kind, DisplayItem[]>;

export const numberOf = (item: DisplayItem) =>
  (item.type === 'Card' ? item.cardNumber : item.accountNumber) ?? '';

/** Fails with a text for the customer. */
async function accepted<Answer extends Envelope>(request: Promise<HttpResponse<Answer>>) {
  const { data } = await request.catch(() => {
    throw stringsI18n.t('main.connectionError');
  });
  if (!data.isSuccessful) throw data.extendedMessage || stringsI18n.t('main.opFailure');
  return data;
}

/** All cards and accounts in the bank's order, the hidden ones too. */
export async function getCardAccount(): Promise<Lists> {
  const { items } = await accepted(bankApi.getCardAccountDisplay());
  const of = (kind: Kind) => (items ?? []).filter(({ type }) => type === kind);
  return { Card: of('Card'), Account: of('Account') };
}

export const setEnable = (type: Kind, number: string) =>
  accepted(type === 'Card' ? bankApi.showCard(number) : bankApi.showAccount(number));

export const setDisable = (type: Kind, number: string) =>
  accepted(type === 'Card' ? bankApi.hideCard(number) : bankApi.hideAccount(number));

/** Brings every other page's accounts and cards up to date. A failure is told by the alert, which outlasts the page. */
export const reloadLists = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const [accounts] = await Promise.all([dispatch(getAccountList()), dispatch(getCardsList())]);
    const source = accounts.find(({ id }) => id === getState().HesabiTransfer.selectedAccountSource.id);
    if (source) dispatch(selectAccountSource(source));
    dispatch(setAccountsList(accounts));
  } catch {
    dispatch(alertFailure(stringsI18n.t('Management.refreshErr')));
  }
};
