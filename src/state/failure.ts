import { put } from 'redux-saga/effects';
import { commonActions } from './common';

/** Opens the failure alert over the app. */
export function* showFailure(text?: string | null) {
  yield put(commonActions.setErrorText(text ?? ''));
  yield put(commonActions.setShowError(true));
}
