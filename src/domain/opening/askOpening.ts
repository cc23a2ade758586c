import type { Envelope } from '../../api/rows';
import { stringsI18n } from '../../i18n';
import { answerOf } from '../../state/askBank';

/** The bank's yes. Anything else fails with a text that is ready to be shown. */
export async function askOpening<Said extends Envelope>(
  send: () => Promise<{ data: Said }>,
  reason: 'extendedMessage' | 'message' = 'extendedMessage',
) {
  const said = await answerOf(send());
  if (!said) throw stringsI18n.t('main.connectionError');
  if (!said.isSuccessful)
    throw said[reason] || said.extendedMessage || said.message || stringsI18n.t('main.OPFailed');
  return said;
}
