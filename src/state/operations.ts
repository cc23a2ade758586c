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

/** Runs an operation between its loading and its failure action; the failure is the caller's too. */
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

type Phases = { loading: string; success: string; failure: string; hideError: string };

/** How older pages follow an operation: `blockCardLoading`, `blockCardShowError`, `blockCardServerError`. */
export const operationFlags = (name: string, { loading, success, failure, hideError }: Phases) => ({
  [loading]: () => ({ [`${name}Loading`]: true }),
  [success]: () => ({ [`${name}Loading`]: false }),
  [failure]: (_: unknown, { serverError }: { serverError: string }) => ({
    [`${name}Loading`]: false,
    [`${name}ShowError`]: true,
    [`${name}ServerError`]: serverError,
  }),
  [hideError]: () => ({ [`${name}ShowError`]: false }),
});
