/*
 * Ties the actions of accounts, cards, limits and the dashboard to the sagas that serve them. Only
 * the watchers and the loading flag of the lists are here; the sagas themselves are imported when
 * an action calls for them. Accounts and cards share `listeners`, which takes a slice and the
 * names of its three sagas.
 */
import { put } from 'redux-saga/effects';
import { textOf } from '@/state/askBank';
import { PROFILE_SWITCHED } from '@/state/lifetime';
import type { Workers } from '@/state/register';
import type { Action } from '@/state/sliceReducer';
import { dashboard2Types } from '@/state/slices/dashboard2';
import { lazyWorker, watchLatest } from '@/state/workers';
import { accountSlice } from './accountSlice';
import { aocLimitsActionTypes } from './aocLimitsSlice';
import { cardSlice } from './cardSlice';

/**
 * Only a type, so it doesn't load the sagas' code; it lets the compiler check the names given to
 * `lazily`.
 */
type Sagas = typeof import('./sagas');

const lazily = (name: keyof Sagas) => lazyWorker(() => import('./sagas'), name);

const listeners = (
  { types, actions }: typeof accountSlice | typeof cardSlice,
  fetchList: keyof Sagas,
  updateName: keyof Sagas,
  startAnew: keyof Sagas,
) => {
  /** The page shows that the list is on its way even while the code that fetches it is. */
  function* load(action: Action) {
    yield put(actions.setLoading(true));
    try {
      yield* lazily(fetchList)(action);
    } catch (failure) {
      // `fetchList` stores the bank's failures itself. This is for what is thrown, as when the
      // sagas' code can't be loaded.
      yield put(actions.setListError(textOf(failure)));
    }
    // Comes after a failure too; without it `startAnew` would go on waiting.
    yield put(actions.setLoading(false));
  }
  return function* networkListeners() {
    yield watchLatest(types.SAGAS_GET_LIST, load);
    yield watchLatest(types.SAGAS_UPDATE_NAME, lazily(updateName));
    yield watchLatest(PROFILE_SWITCHED, lazily(startAnew));
  };
};

/** Accounts and cards are brought up to date side by side. */
const isSyncOf = (kind: 'account' | 'card') => (action: Action) =>
  action.type === dashboard2Types.SAGAS_SYNC_USER_INFO && action.payload === kind;

export const workers = {
  *aocLimits() {
    yield watchLatest(aocLimitsActionTypes.SAGAS_GET_AOC_LIMITS, lazily('getAocLimits'));
  },
  card: listeners(cardSlice, 'fetchCards', 'updateCardNameById', 'fetchNewCardsAfterProfileChanged'),
  account: listeners(
    accountSlice,
    'fetchAccounts',
    'updateAccountNameById',
    'fetchNewAccountsAfterProfileChanged',
  ),
  *dashboard2() {
    yield watchLatest(isSyncOf('account'), lazily('syncUserInfo'));
    yield watchLatest(isSyncOf('card'), lazily('syncUserInfo'));
    yield watchLatest(dashboard2Types.SAGAS_UPDATE_BALANCE, lazily('updateBalance'));
  },
} satisfies Workers;
