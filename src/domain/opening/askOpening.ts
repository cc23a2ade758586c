import type { Envelope } from '../../api/rows';
import { stringsI18n } from '../../i18n';
import { answerOf, wordsOf } from '../../state/askBank';

/** The bank's yes. Anything else fails with a text that is ready to be shown. */
export async function askOpening<Said extends Envelope>(
  send: () => Promise<{ data: Said }>,
  refusalText = wordsOf,
) {
  const said = await answerOf(send());
  if (!said) throw stringsI18n.t('main.connectionError');
  if (!said.isSuccessful) throw refusalText(said) || stringsI18n.t('main.OPFailed');
  return said;
}
