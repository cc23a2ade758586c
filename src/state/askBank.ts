import type { HttpFailure } from '@/api/http';
import type { Envelope } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import type { AppThunk, RootState } from '@/store';
import { commonActions, showFailure } from './slices/common';
import { untold } from './untold';
import { ask, isFault, reportFault } from './workers';

// How features ask the bank. What moves money goes through `domain/operation` instead.

type Request<Said> = () => Promise<{ data: Said }>;

/** Gives the text for a failure. `refusal` is missing where no answer came. No text stands for a lost connection. */
type Words<Said> = (refusal?: Said) => string | null | undefined;

/** The same for requests whose refusal may go untold: with `false` the `failure` is empty. */
type WordsOrSilence<Said> = (refusal?: Said) => ReturnType<Words<Said>> | false;

/** What has come of a request. `refusal` is missing where no answer came. */
type Heard<Said> =
  | { said: Said; failure?: undefined; refusal?: undefined }
  | { said?: undefined; failure: string; refusal?: Said };

type Reasons = Pick<Envelope, 'message' | 'extendedMessage'> & { Message?: string | null };

/** The bank's reason for a refusal, if it gave one. The cheque systems write theirs into `extendedMessage`. */
export const wordsOf = (said?: Reasons) => said?.extendedMessage || said?.message;

/** The same, but `message` comes first. */
export const shortWordsOf = (said?: Reasons) => said?.message || said?.extendedMessage;

/** These two always have a text. */
export const reasonOf = (said?: Reasons) =>
  wordsOf(said) || resourcesI18n.t(said ? 'common.serverError' : 'common.noInternet');
export const shortReasonOf = (said?: Reasons) => messageOf(said) || reasonOf(said);

/** These two read one field alone, as the older pages do. Some answers write `message` with a capital. */
export const messageOf = (said?: Reasons) => said?.Message || said?.message;
export const extendedMessageOf = (said?: Reasons) => said?.extendedMessage;

/** A refusal without a reason goes untold. */
export const extendedMessageOrSilence = (said?: Reasons) => said && (said.extendedMessage || false);

/** The text to show for what was thrown: itself if it is a text, else `otherwise`. Program errors are reported. */
export function textOf(thrown: unknown, otherwise?: string | null) {
  if (typeof thrown === 'string' && thrown) return thrown;
  reportFault(thrown);
  if (isFault(thrown)) return resourcesI18n.t('main.OPFailed');
  return otherwise || resourcesI18n.t('common.noInternet');
}

/** Sends a request. Gives the answer as `said`, or the text to show as `failure`. It never throws. */
export async function askBank<Said extends Envelope>(
  request: Request<Said>,
  words: WordsOrSilence<Said> = reasonOf,
): Promise<Heard<Said>> {
  try {
    const { data } = await request();
    if (data?.isSuccessful) return { said: data };
    const refusal = data ?? undefined;
    const text = words(refusal);
    return { failure: text === false ? '' : textOf(text), refusal };
  } catch (thrown) {
    return { failure: textOf(thrown, words() || undefined) };
  }
}

/** The same for callers with a `catch`: it gives the answer, or throws the text. */
export async function answerOrThrow<Said extends Envelope>(request: Request<Said>, words?: Words<Said>) {
  const { said, failure } = await askBank(request, words);
  if (!said) throw failure;
  return said;
}

/**
 * The same for sagas: it gives the answer, or shows the failure in the alert over the app and gives nothing. With
 * "refusals" a lost connection shows no alert: for what the app asks by itself.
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

let turns = 0;

/** By the action type `loading`, the turn of the latest question that has been answered. */
const answered = new Map<string, number>();

/**
 * The same for the older slices, as a thunk. It dispatches `loading`, and then `success` with what `pick` finds in
 * the answer, or `failure` with the text to show, which it also returns. If `pick` finds nothing, that is a failure.
 * `asker` is the state as the request started: it tells whose the answer is. `latest` finds what `loading` stores
 * anew for each request of its kind: the end of one that was overtaken is dropped. It never throws.
 */
export const attempt =
  <Said extends Envelope>(
    [loading, success, failure]: readonly [loading: string, success: string, failure: string],
    request: Request<Said>,
    pick: (said: Said, asker: RootState) => unknown,
    words: WordsOrSilence<Said> = messageOf,
    latest: (state: RootState) => unknown = () => undefined,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const asker = getState();
    dispatch({ type: loading });
    const own = latest(getState());
    const turn = ++turns;
    const heard = await askBank(request, words);
    if (latest(getState()) !== own) return undefined;
    // The list was asked for once more meanwhile, and the newer one is there already.
    if (turn < (answered.get(loading) ?? 0)) return undefined;
    if (heard.said) answered.set(loading, turn);
    let text = heard.failure ?? textOf(undefined);
    try {
      const payload = heard.said && pick(heard.said, asker);
      if (payload !== undefined && payload !== null) {
        dispatch({ type: success, payload });
        return undefined;
      }
    } catch (thrown) {
      text = textOf(thrown);
    }
    dispatch({ type: failure, payload: text });
    return text;
  };

/** For the `catch` of a request whose HTTP errors may hold a text of the bank's: it throws that text instead. */
export function failInItsWords(failure: unknown): never {
  throw (failure as Partial<HttpFailure>).response?.data?.Message || failure;
}

/** Opens the failure alert over the app, as `showFailure` does. */
export const alertFailure =
  (text: string): AppThunk<void> =>
  (dispatch) => {
    if (untold.notice()) return;
    dispatch(commonActions.setErrorText(text));
    dispatch(commonActions.setShowError(true));
  };
