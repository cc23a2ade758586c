import type { HttpResponse } from '../api/http';
import type { Envelope } from '../api/rows';
import { stringsI18n } from '../i18n';
import type { AppDispatch, AppThunk } from '../store';

/** What the older thunks fail with when the bank refuses; `request` names what was asked. */
export const refusal = (request: string, res: HttpResponse<Envelope>) => ({
  msg: `${request} request failure`,
  res,
  serverError: res.data.message,
});

/** The bank's reason, if it gave one. */
export const serverErrorOf = (failure: unknown) =>
  (failure as Partial<ReturnType<typeof refusal>> | undefined)?.serverError;

/**
 * Runs a read between its loading and its failure action; the failure is the caller's too. Its text invites
 * another try, so what changes anything at the bank takes `domain/operation`.
 */
export const attempt =
  <Result>(
    { loading, failure }: { loading: string; failure: string },
    run: (dispatch: AppDispatch) => Promise<Result>,
  ): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    dispatch({ type: loading });
    try {
      return await run(dispatch);
    } catch (error) {
      const serverError = serverErrorOf(error) || stringsI18n.t('main.connectionError');
      dispatch({ type: failure, payload: { serverError } });
      throw error;
    }
  };

/** For an attempt whose slice tells of a failure: nobody needs to catch it. */
export const told =
  (thunk: AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(thunk).catch(() => {});
