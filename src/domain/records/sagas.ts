import { all, delay, put, take } from 'redux-saga/effects';
import type { Account } from '../../api/answers/accounts';
import type { Card } from '../../api/answers/cards';
import type { HttpResponse } from '../../api/http';
import type { Envelope, Id } from '../../api/rows';
import { resourcesI18n } from '../../i18n';
import type { ActionOptions } from '../../state/actionCreator';
import { wordsOf } from '../../state/askBank';
import type { Action } from '../../state/sliceReducer';
import { commonActions, showFailure } from '../../state/slices/common';
import { dashboard2Actions } from '../../state/slices/dashboard2';
import { ask, read, reportFault } from '../../state/workers';
import { accountSlice } from './accountSlice';
import { aocLimitsActions } from './aocLimitsSlice';
import { balances } from './balances';
import type { Touch } from './balanceTouched';
import { cardSlice } from './cardSlice';
import { withoutBalance } from './records';
import {
  AccountServiceProvider,
  AocLimitsServiceProvider,
  CardServiceProvider,
  DashboardServiceProvider,
} from './services';

type Slice<Item> = {
  types: { LOADING: string };
  actions: {
    setList: (items: (Item & { balance: null })[], options?: ActionOptions) => Action;
    updateName: (id: Id, newName: string) => Action;
    setLoading: (isLoading: boolean) => Action;
    setListError: (text: string) => Action;
  };
};

type Bank<Item, Answer extends Envelope, Renaming> = {
  getList: () => Promise<HttpResponse<Answer>>;
  /** The bank may send null in place of an empty list. */
  listIn: (answer: Answer) => Item[] | null;
  rename: (renaming: Renaming) => Promise<HttpResponse<Envelope>>;
  idIn: (renaming: Renaming) => Id;
};

function workersOf<
  Item extends Account | Card,
  Answer extends Envelope,
  Renaming extends { newName: string },
>({ types, actions }: Slice<Item>, { getList, listIn, rename, idIn }: Bank<Item, Answer, Renaming>) {
  return {
    *fetchList() {
      const { data } = yield* ask(getList);
      if (data?.isSuccessful) {
        yield put(actions.setList((listIn(data) ?? []).map(withoutBalance)));
        return;
      }
      yield* showFailure(data?.extendedMessage);
      const reason = wordsOf(data);
      yield put(actions.setListError(reason || resourcesI18n.t('common.noInternet')));
    },

    *updateName({ payload }: { payload: Renaming }) {
      yield put(actions.setLoading(true));
      try {
        const { data } = yield* ask(rename, payload);
        if (data?.isSuccessful) {
          yield put(actions.updateName(idIn(payload), payload.newName));
          const message = resourcesI18n.t('common.opSuccessful');
          yield put(commonActions.setShowToast({ duration: 1500, showToast: true, message }));
        } else if (data) yield* showFailure(data.extendedMessage);
      } catch (failure) {
        reportFault(failure);
        yield* showFailure(resourcesI18n.t('common.noInternet'));
      }
      yield put(actions.setLoading(false));
    },

    /** Loads the new profile's list under the veil of the whole app. */
    *startAnew() {
      yield put(commonActions.setAppLoading(true));
      yield put(actions.setList([], { sagas: true }));
      while (true) {
        yield take(({ type, payload }: Action) => type === types.LOADING && payload === false);
        yield delay(1000);
        yield put(commonActions.setAppLoading(false));
      }
    },
  };
}

export const {
  fetchList: fetchAccounts,
  updateName: updateAccountNameById,
  startAnew: fetchNewAccountsAfterProfileChanged,
} = workersOf(accountSlice, {
  getList: AccountServiceProvider.getUserAccounts,
  listIn: ({ accountList }) => accountList,
  rename: AccountServiceProvider.updateAccountNameById,
  idIn: ({ accountId }) => accountId,
});

export const {
  fetchList: fetchCards,
  updateName: updateCardNameById,
  startAnew: fetchNewCardsAfterProfileChanged,
} = workersOf(cardSlice, {
  getList: CardServiceProvider.getUserCards,
  listIn: ({ cardList }) => cardList,
  rename: CardServiceProvider.updateCardNameById,
  idIn: ({ cardId }) => cardId,
});

export function* syncUserInfo({ payload: kind }: ReturnType<typeof dashboard2Actions.syncUserInfo>) {
  const { setLoading, setList } = (kind === 'account' ? accountSlice : cardSlice).actions;
  yield put(setLoading(true));
  try {
    const { data } = yield* ask(DashboardServiceProvider.syncUserInfo);
    if (data?.isSuccessful) {
      yield put(setList([], { sagas: true }));
      return;
    }
  } catch (failure) {
    reportFault(failure);
  }
  yield put(accountSlice.actions.setLoading(false));
  yield put(cardSlice.actions.setLoading(false));
}

export function* updateBalance({ payload }: ReturnType<typeof dashboard2Actions.updateBalance>) {
  const { entityId, entityType } = payload;
  const { ask: askBalance, keep } = balances[entityType];
  yield put(dashboard2Actions.setBalanceLoading(true));
  let response: Awaited<ReturnType<typeof askBalance>>;
  try {
    response = yield* ask(askBalance, entityId);
  } finally {
    yield put(dashboard2Actions.setBalanceLoading(false));
  }
  if (response.data?.isSuccessful) yield put(keep(entityId, response.data.balance));
  else yield* showFailure(response.data?.extendedMessage);
}

/** Nobody has asked for it, so a failure is not told: the balance is hidden again. */
function* renewBalance(kind: keyof typeof balances, id: Id) {
  const { ask: askBalance, keep } = balances[kind];
  const answer = yield* ask(() => askBalance(id).catch(() => undefined));
  yield put(keep(id, answer?.data.isSuccessful ? answer.data.balance : null));
}

export function* renewTouchedBalances({ payload: { accountNumber, withItself } }: { payload: Touch }) {
  const { accounts } = yield* read((state) => state.account);
  const { userCards } = yield* read((state) => state.card);
  const behind =
    userCards.find(({ number }) => number === accountNumber)?.defaultAccountNumber ?? accountNumber;
  const touched = [
    ...accounts.map((account) => ({ ...account, kind: 'account' as const, drawsOn: account.number })),
    ...userCards.map((card) => ({ ...card, kind: 'card' as const, drawsOn: card.defaultAccountNumber })),
  ].filter(
    ({ number, drawsOn, balance }) =>
      balance !== null && (number === accountNumber ? withItself : drawsOn === behind),
  );
  yield all(touched.map(({ kind, id }) => renewBalance(kind, id)));
}

export function* getAocLimits({ payload }: ReturnType<typeof aocLimitsActions.getAocLimits>) {
  const { aocNumber, serviceType, isCard } = payload;
  yield put(aocLimitsActions.setAocLimitsLoading(true));
  try {
    const { data } = yield* ask(AocLimitsServiceProvider.getAocLimits, aocNumber, serviceType, isCard);
    if (data?.isSuccessful) yield put(aocLimitsActions.setAocLimits(data));
    else yield* showFailure(data?.extendedMessage);
  } finally {
    yield put(aocLimitsActions.setAocLimitsLoading(false));
  }
}
