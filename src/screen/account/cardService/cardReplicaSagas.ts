import { call, put } from 'redux-saga/effects';
import type { RenewalReasons } from '../../../api/answers/cards';
import { bankApi } from '../../../api/bankApi';
import type { HttpResponse } from '../../../api/http';
import type { Answer } from '../../../api/rows';
import { commonActions, showFailure } from '../../../state/slices/common';
import { cardReplicaActions } from './cardReplicaSlice';

export const CardReplicaServiceProvider = {
  getReplicaReasons: () => bankApi.call<Answer<RenewalReasons>>({ method: 'get', url: 'RenewReplicaCard' }),
};

export function* fetchReplicaReasons() {
  yield put(commonActions.setAppLoading(true));
  yield put(cardReplicaActions.setLoading(true));
  try {
    const { data }: HttpResponse<Answer<RenewalReasons>> = yield call(
      CardReplicaServiceProvider.getReplicaReasons,
    );
    if (data?.isSuccessful) yield put(cardReplicaActions.handleReplicaReasons(data.replicaReasons));
    else yield* showFailure(data?.extendedMessage);
  } finally {
    yield put(cardReplicaActions.setLoading(false));
    yield put(commonActions.setAppLoading(false));
  }
}
