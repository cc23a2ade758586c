/*
 * Fetches the public services and stores them under their language, with the common loading flag
 * on for as long as the request lasts.
 */
import { put } from 'redux-saga/effects';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { resourcesI18n } from '@/i18n';
import { answerOrAlert, shortReasonOf } from '@/state/askBank';
import { commonActions } from '@/state/slices/common';
import { virtualCounterActions } from '@/state/slices/virtualCounter';

export function* loadEcounterPublicServices() {
  // Read before the request, so that a switch of language during the wait doesn't relabel the
  // list.
  const { language } = resourcesI18n;
  yield put(commonActions.setAppLoading(true));
  const said = yield* answerOrAlert(virtualCounterApi.getEcounterServices, shortReasonOf);
  // Without an answer the stored list stays as it was.
  if (said)
    yield put(virtualCounterActions.setECounterPublicServices({ language, list: said.publicServices ?? [] }));
  yield put(commonActions.setAppLoading(false));
}
