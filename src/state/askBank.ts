import type { HttpFailure } from '../api/http';
import type { Envelope } from '../api/rows';
import { resourcesI18n } from '../i18n';
import type { AppThunk, RootState } from '../store';
import { commonActions, showFailure } from './slices/common';
import { ask, isFault, reportFault } from './workers';

// The one way to ask the bank for what changes nothing there. Orders go over the road of `domain/operation`.

type Request<Said> = () => Promise<{ data: Said }>;

/** Why there is no yes, by the refusal or by nothing where no answer came. Unless it tells, it was the connection. */
type Words<Said> = (refusal?: Said) => string | null | undefined;

/** `refusal` is missing where no answer came. */
type Heard<Said> =
  | { said: Said; failure?: undefined; refusal?: undefined }
  | { said?: undefined; failure: string; refusal?: Said };

type Reasons = Pick<Envelope, 'message' | 'extendedMessage'> & { Message?: string | null };

/** The bank's reason for a refusal, if it gave one. The cheque systems' own words are in `extendedMessage`. */
export const wordsOf = (said?: Reasons) => said?.extendedMessage || said?.message;

/** The same where the bank's short words come first. */
export const shortWordsOf = (said?: Reasons) => said?.message || said?.extendedMessage;

/** These two always have a text. */
export const reasonOf = (said?: Reasons) =>
  wordsOf(said) || resourcesI18n.t(said ? 'common.serverError' : 'common.noInternet');
export const shortReasonOf = (said?: Reasons) => said?.message || reasonOf(said);

/** One field alone, as the older pages have it. Some answers write `message` with a capital. */
export const messageOf = (said?: Reasons) => said?.Message || said?.message;
export const extendedMessageOf = (said?: Reasons) => said?.extendedMessage;

/** What to tell of something that was thrown: the text that it is, or else `otherwise`. A program error is reported. */
export function textOf(thrown: unknown, otherwise?: string | null) {
  if (typeof thrown === 'string' && thrown) return thrown;
  reportFault(thrown);
  if (isFault(thrown)) return resourcesI18n.t('main.OPFailed');
  return otherwise || resourcesI18n.t('common.noInternet');
}

/** The bank's yes, or in words why there is none. It never fails. */
export async function askBank<Said extends Envelope>(
  request: Request<Said>,
  words: Words<Said> = reasonOf,
): Promise<Heard<Said>> {
  try {
    const { data } = await request();
    if (data?.isSuccessful) return { said: data };
    const refusal = data ?? undefined;
    return { failure: textOf(words(refusal)), refusal };
  } catch (thrown) {
    return { failure: textOf(thrown, words()) };
  }
}

/** The same for callers with a `catch`: it fails with the text. */
export async function answerOrThrow<Said extends Envelope>(request: Request<Said>, words?: Words<Said>) {
  const { said, failure } = await askBank(request, words);
  if (!said) throw failure;
  return said;
}

/**
 * For workers: the bank's yes, or nothing once the customer has been told why. For what the app asks by itself,
 * only "refusals" are told.
 */
export function* answerOrAlert<Said extends Envelope>(
  request: Request<Said>,
  words?: Words<Said>,
  told: 'all' | 'refusals' = 'all',
) {
  const { said, refusal, failure } = yield* ask(() => askBank(request, words));
  if (!said && (refusal || told === 'all')) yield* showFailure(failure);
  return said;
}

/**
 * Raises `loading`, and then `success` with what `pick` finds in the answer, or `failure` with the text, which it
 * gives too. Nothing found is a failure. It never fails itself. `asker` is the state as the request started, which
 * says whose the answer is.
 */
export const attempt =
  <Said extends Envelope>(
    [loading, success, failure]: readonly [loading: string, success: string, failure: string],
    request: Request<Said>,
    pick: (said: Said, asker: RootState) => unknown,
    words: Words<Said> = messageOf,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    let reason: unknown;
    const asker = getState();
    dispatch({ type: loading });
    try {
      const payload = pick(await answerOrThrow(request, words), asker);
      if (payload !== undefined && payload !== null) {
        dispatch({ type: success, payload });
        return undefined;
      }
    } catch (thrown) {
      reason = thrown;
    }
    const text = textOf(reason);
    dispatch({ type: failure, payload: text });
    return text;
  };

/** For a `catch` on a request that may fail with an error status and the bank's own words beside it. */
export function failInItsWords(failure: unknown): never {
  throw (failure as Partial<HttpFailure>).response?.data?.Message || failure;
}

/** Opens the failure alert over the app. */
export const alertFailure =
  (text: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(commonActions.setErrorText(text));
    dispatch(commonActions.setShowError(true));
  };
