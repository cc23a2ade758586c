import type { Envelope } from '../api/rows';
import { resourcesI18n } from '../i18n';
import type { AppThunk } from '../store';
import { commonActions } from './slices/common';

export type Heard<Said> = { said: Said; failure?: undefined } | { said?: undefined; failure: string };

/** Why the bank has refused. The cheque systems' own words are in `extendedMessage`. */
export const reasonOf = ({ extendedMessage, message }: Envelope) =>
  extendedMessage || message || resourcesI18n.t('common.serverError');

/** The same where the bank's short words come first. */
export const shortReasonOf = (said: Envelope) => said.message || reasonOf(said);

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
