import { put } from 'redux-saga/effects';
import { type Language, resourcesI18n } from '@/i18n';
import { setLocal } from '@/i18n/displayLanguage';
import { actionCreator } from './actionCreator';
import { SET_LOCAL } from './actionTypes';
import { createReduxConstant } from './createReduxConstant';
import { sliceReducer } from './sliceReducer';
import { showFailure } from './slices/common';
import { ask, watchLatest } from './workers';

const name = createReduxConstant('LANGUAGE');

const languageTypes = {
  CHANGE_LANGUAGE: name('CHANGE_LANGUAGE'),
  SAGAS_CHANGE_LANGUAGE: name('SAGA_CHANGE_LANGUAGE'),
};

type Payload = { language: Language };

export const languageActions = {
  /** With `{ sagas: true }` the app changes its language; without, only the store's field changes. */
  changeLanguage: actionCreator<Payload>(languageTypes.CHANGE_LANGUAGE, languageTypes.SAGAS_CHANGE_LANGUAGE),
};

/** Has the login's slice take over the current language, which is kept for the next start. */
export const toggleLocal = () => ({ type: SET_LOCAL });

const initialState: Payload = { language: 'fa' };

export const languageReducer = sliceReducer(
  initialState,
  { [languageTypes.CHANGE_LANGUAGE]: (_, { language }: Payload) => ({ language }) },
  { lasts: 'app' },
);

function* changeLanguage({ payload }: ReturnType<typeof languageActions.changeLanguage>) {
  try {
    yield* ask(setLocal, payload.language);
  } catch {
    // Only a browser has to load the texts.
    yield* showFailure(resourcesI18n.t('common.noInternet'));
  }
  yield put(languageActions.changeLanguage({ language: resourcesI18n.language }));
  yield put(toggleLocal());
}

export function* networkListeners() {
  yield watchLatest(languageTypes.SAGAS_CHANGE_LANGUAGE, changeLanguage, { lasts: 'app' });
}
