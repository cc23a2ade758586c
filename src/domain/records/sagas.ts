/*
 * Puts to the bank what the pages ask about accounts, cards, balances and limits, and keeps the
 * answers in the store. `workersOf` makes the same three sagas for accounts and for cards; only
 * the slice and the bank's calls differ. A list is asked for by an action with `sagas: true`,
 * which the watchers answer by running `fetchList`. The loading flag around that run is raised and
 * lowered by the watchers, while renaming and limits see to their own.
 */
import { delay, put, take } from 'redux-saga/effects';
import type { Account } from '@/api/answers/accounts';
import type { Card } from '@/api/answers/cards';
import type { HttpResponse } from '@/api/http';
import type { Envelope, Id } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import type { ActionOptions } from '@/state/actionCreator';
import { answerOrAlert, askBank, reasonOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import type { Action } from '@/state/sliceReducer';
import { commonActions, showFailure } from '@/state/slices/common';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { soon } from '@/state/soon';
import { ask, read } from '@/state/workers';
import type { RootState } from '@/store';
import { accountSlice } from './accountSlice';
import { aocLimitsActions } from './aocLimitsSlice';
import { balances } from './balances';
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
    /**
     * With `{ sagas: true }` it asks for a load instead of storing the given items.
     */
    setList: (items: (Item & { balance: null })[], options?: ActionOptions) => Action;
    updateName: (id: Id, newName: string) => Action;
    setLoading: (isLoading: boolean) => Action;
    setListError: (text: string) => Action;
  };
};

type Bank<Item, Answer extends Envelope, Renaming> = {
  getList: (owner: string) => Promise<HttpResponse<Answer>>;
  /** The bank may send null in place of an empty list. */
  listIn: (answer: Answer) => Item[] | null;
  rename: (renaming: Renaming) => Promise<HttpResponse<Envelope>>;
  /**
   * Accounts have it as `accountId`, cards as `cardId`; the payload itself goes to `rename` whole.
   */
  idIn: (renaming: Renaming) => Id;
  /** What there is of it so far. */
  kept: (state: RootState) => unknown[];
};

function workersOf<
  Item extends Account | Card,
  Answer extends Envelope,
  Renaming extends { newName: string },
>({ types, actions }: Slice<Item>, { getList, listIn, rename, idIn, kept }: Bank<Item, Answer, Renaming>) {
  return {
    // Leaves the loading flag alone: whoever runs it must lower the flag afterwards, since
    // `startAnew` waits for that.
    *fetchList() {
      const owner = yield* read(selectUUID);
      const { said, refusal, failure } = yield* ask(() => askBank(() => getList(owner)));
      // A null list is stored as an empty one. Without an answer nothing is stored, so the former
      // list stays beside the error.
      if (said) yield put(actions.setList((listIn(said) ?? []).map(withoutBalance)));
      if (failure) yield put(actions.setListError(failure));
      // Where there is no list, the page says why in its place.
      if (refusal && (yield* read(kept)).length > 0) yield* showFailure(failure);
    },

    *updateName({ payload }: { payload: Renaming }) {
      yield put(actions.setLoading(true));
      // The new name is stored only once the bank has agreed. After a refusal the old one stays,
      // and `answerOrAlert` has already told why.
      if (yield* answerOrAlert(() => rename(payload))) {
        yield put(actions.updateName(idIn(payload), payload.newName));
        const message = resourcesI18n.t('common.opSuccessful');
        yield put(commonActions.setShowToast({ duration: 1500, showToast: true, message }));
      }
      // Outside the condition, so that a refused renaming lowers the flag as well.
      yield put(actions.setLoading(false));
    },

    /** Loads the new profile's list under the veil of the whole app. */
    *startAnew() {
      yield put(commonActions.setAppLoading(true));
      // The load runs in a saga of its own, so its end is known here only by the lowered flag.
      yield put(actions.setList([], { sagas: true }));
      while (true) {
        // Goes by the flag and not by the list, as a refused load must lift the veil too. The loop
        // doesn't end by itself: a later lowering, such as a renaming's, clears `appLoading`
        // again.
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
  kept: ({ account }) => account.accounts,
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
  kept: ({ card }) => card.userCards,
});

export function* syncUserInfo({ payload: kind }: ReturnType<typeof dashboard2Actions.syncUserInfo>) {
  const { setLoading, setList } = (kind === 'account' ? accountSlice : cardSlice).actions;
  // Raised before the sync, which may take a while. Nothing here lowers it: the load that the last
  // step asks for does so at its end.
  yield put(setLoading(true));
  // However it ends: the list as the bank has it is better than none.
  yield* ask(() => soon(askBank(DashboardServiceProvider.syncUserInfo)));
  yield put(setList([], { sagas: true }));
}

/** Nobody has asked for it, so a failure is not told. */
export function* updateBalance({ payload }: ReturnType<typeof dashboard2Actions.updateBalance>) {
  const { entityId, entityType } = payload;
  const { ask: askBalance, keep } = balances[entityType];
  yield put(dashboard2Actions.setBalanceLoading(true));
  // `said` is empty after a refusal, even one that carries a balance of 0, so the known balance
  // stays. `useBalance`, where somebody has asked, puts null in its place.
  const { said } = yield* ask(() => askBank(() => askBalance(entityId)));
  yield put(dashboard2Actions.setBalanceLoading(false));
  if (said) yield put(keep(entityId, said.balance));
}

export function* getAocLimits({ payload }: ReturnType<typeof aocLimitsActions.getAocLimits>) {
  const { aocNumber, serviceType, isCard } = payload;
  yield put(aocLimitsActions.setAocLimitsLoading(true));
  const said = yield* answerOrAlert(
    () => AocLimitsServiceProvider.getAocLimits(aocNumber, serviceType, isCard),
    reasonOf,
    'refusals',
  );
  // The slice is already empty while the limits load, so after a failure none are shown rather
  // than those of the account before.
  if (said) yield put(aocLimitsActions.setAocLimits(said));
  yield put(aocLimitsActions.setAocLimitsLoading(false));
}
