import { bankApi } from '../../api/bankApi';
import { stringsI18n } from '../../i18n';

/** Has the bank read a text aloud; gives AAC sound as Base64 text. Rejects with a text to show. */
export async function convertTextToVoice(text: string): Promise<string> {
  const { data } = await bankApi.convertTextToVoice(text).catch(() => {
    throw stringsI18n.t('main.connectionError');
  });
  if (!data.isSuccessful) throw data.extendedMessage;
  return data.result.data.soundBase64;
}
