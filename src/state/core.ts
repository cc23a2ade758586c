/*
 * Gathers the reducers and the watching sagas that serve the whole app; `satisfies` checks the
 * sagas against `Workers` without widening their type.
 */
import { networkListeners as language, languageReducer } from './language';
import type { Workers } from './register';
import { commonReducer, commonTypes } from './slices/common';
import { dashboard2Reducer } from './slices/dashboard2';
import { lazyWorker, watchLatest } from './workers';

/** The slices and sagas that belong to no single feature. */
export const slices = {
  common: commonReducer,
  dashboard2: dashboard2Reducer,
  language: languageReducer,
};

const fetchBankBins = lazyWorker(() => import('./slices/bankBinSagas'), 'fetchBankBins');

export const workers = {
  *bankBins() {
    // With `app` neither a logout nor a profile switch ends this watcher.
    yield watchLatest(commonTypes.SAGAS_GET_BANK_BINS, fetchBankBins, { lasts: 'app' });
  },
  language,
} satisfies Workers;
