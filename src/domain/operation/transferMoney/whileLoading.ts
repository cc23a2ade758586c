import { put } from 'redux-saga/effects';
import type { Action } from '@/state/sliceReducer';
import { transferMoneyActions } from './transferMoneySlice';

type Flag = Parameters<typeof transferMoneyActions.loading>[1];

/** The flag is on from the wish, even while the saga's code is on its way, until it ends or is cancelled. */
export const whileLoading = (flag: Flag, worker: (action: Action) => Iterable<unknown>) =>
  function* run(action: Action) {
    yield put(transferMoneyActions.loading(true, flag));
    try {
      yield* worker(action);
    } finally {
      yield put(transferMoneyActions.loading(false, flag));
    }
  };
