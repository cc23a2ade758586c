import { resourcesI18n } from '@/i18n';
import { createReduxConstant } from '@/state/createReduxConstant';
import type { Action } from '@/state/sliceReducer';
import { ask, reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';

export const SAGAS_CMS_SIGN = createReduxConstant('DASHBOARD_CHEQUE')('SAGAS_CMS_SIGN');

/** The signature as Base64 text, or in words why there is none. */
export type Signing = { signature: string; failure?: undefined } | { signature?: undefined; failure: string };

type Wish = { tbsBase64: string; callback: (signing: Signing) => void };

/**
 * Has the customer sign a text in the signing app. It always ends, and without a signature when a newer signing,
 * a logout or a profile switch comes between.
 */
export const signText =
  (tbsBase64: string): AppThunk<Promise<Signing>> =>
  (dispatch) =>
    new Promise((callback) => void dispatch({ type: SAGAS_CMS_SIGN, payload: { tbsBase64, callback } }));

/** A saga, since a logout stops it where it stands; its caller hears of that too. */
export function* handleCmsSign({ payload }: Required<Action<Wish>>) {
  let signing: Signing = { failure: resourcesI18n.t('main.OPFailed') };
  try {
    const { signInDastine } = yield* ask(() => import('./signInDastine'));
    signing = yield* signInDastine(payload.tbsBase64);
  } catch (failure) {
    reportFault(failure);
    if (failure instanceof Error && failure.message) signing = { failure: failure.message };
  } finally {
    payload.callback(signing);
  }
}
