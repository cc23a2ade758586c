/*
 * Loads the reasons for replacing a card, keeping the app's and the slice's loading flags raised
 * meanwhile.
 */
import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import { askBank } from '@/state/askBank';
import { commonActions } from '@/state/slices/common';
import { ask } from '@/state/workers';
import { cardReplicaActions } from './cardReplicaSlice';

export function* fetchReplicaReasons() {
  yield put(commonActions.setAppLoading(true));
  yield put(cardReplicaActions.setLoading(true));
  const { said } = yield* ask(() => askBank(bankApi.getReplicaReasons));
  // Without an answer the stored reasons stay as they are, and the flags are still lowered below.
  if (said) yield put(cardReplicaActions.handleReplicaReasons(said.replicaReasons));
  yield put(cardReplicaActions.setLoading(false));
  yield put(commonActions.setAppLoading(false));
}
