import { put } from 'redux-saga/effects';
import { bankApi } from '../../../api/bankApi';
import { commonActions, showFailure } from '../../../state/slices/common';
import { ask } from '../../../state/workers';
import { cardReplicaActions } from './cardReplicaSlice';

const CardReplicaServiceProvider = {
  getReplicaReasons: () => bankApi.getReplicaReasons(),
};

export function* fetchReplicaReasons() {
  yield put(commonActions.setAppLoading(true));
  yield put(cardReplicaActions.setLoading(true));
  try {
    const { data } = yield* ask(CardReplicaServiceProvider.getReplicaReasons);
    if (data?.isSuccessful) yield put(cardReplicaActions.handleReplicaReasons(data.replicaReasons));
    else yield* showFailure(data?.extendedMessage);
  } finally {
    yield put(cardReplicaActions.setLoading(false));
    yield put(commonActions.setAppLoading(false));
  }
}
