import type { Envelope } from '../api/rows';
import { resourcesI18n } from '../i18n';
import type { AppThunk } from '../store';
import { commonActions } from './slices/common';

type Heard<Said> = { said: Said; failure?: undefined } | { said?: undefined; failure: string };

type Words = Pick<Envelope, 'message' | 'extendedMessage'>;

/** The bank's reason for a refusal, if it gave one. The cheque systems' own words are in `extendedMessage`. */
export const wordsOf = (said?: Words) => said?.extendedMessage || said?.message;

/** The same where the bank's short words come first. */
export const shortWordsOf = (said?: Words) => said?.message || said?.extendedMessage;

/** These two always have a text. */
export const reasonOf = (said: Words) => wordsOf(said) || resourcesI18n.t('common.serverError');
export const shortReasonOf = (said: Words) => said.message || reasonOf(said);

/** What the bank has said, a refusal too, or nothing where no answer came. */
export const answerOf = async <Said>(request: Promise<{ data: Said }>) =>
  (await request.catch(() => undefined))?.data;

/** For requests that change nothing: the answer, or in words why there is none. It never fails. */
export async function askBank<Said extends Envelope>(
  ask: () => Promise<{ data: Said }>,
  refusalText: (said: Said) => string = reasonOf,
): Promise<Heard<Said>> {
  const said = await answerOf(ask());
  if (!said) return { failure: resourcesI18n.t('common.noInternet') };
  return said.isSuccessful ? { said } : { failure: refusalText(said) };
}

/** Opens the failure alert over the app. */
export const alertFailure =
  (text: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(commonActions.setErrorText(text));
    dispatch(commonActions.setShowError(true));
  };
