import { put } from 'redux-saga/effects';
import { virtualCounterApi } from '../../../api/virtualCounterApi';
import { resourcesI18n } from '../../../i18n';
import { commonActions, showFailure } from '../../../state/slices/common';
import { virtualCounterActions } from '../../../state/slices/virtualCounter';
import { ask, reportFault } from '../../../state/workers';

export function* loadEcounterPublicServices() {
  const { language } = resourcesI18n;
  yield put(commonActions.setAppLoading(true));
  try {
    const { data } = yield* ask(virtualCounterApi.getEcounterServices);
    if (data.isSuccessful)
      yield put(
        virtualCounterActions.setECounterPublicServices({ language, list: data.publicServices ?? [] }),
      );
    else yield* showFailure(data.message || resourcesI18n.t('common.serverError'));
  } catch (failure) {
    reportFault(failure);
    yield* showFailure(resourcesI18n.t('main.connectionError'));
  }
  yield put(commonActions.setAppLoading(false));
}
