import { plainStorage } from '@/storage';
import { type Language, resourcesI18n } from '.';
import { setLocal, toLanguage } from './displayLanguage';

/**
 * Brings back the language of the last start, before the first page is drawn. Without a stored one,
 * `loginLocale` of the restored login screen decides. The caller records the result in the store.
 */
export async function restoreLanguage(loginLocale: unknown): Promise<Language> {
  const stored: unknown = await plainStorage.getItem('lang').catch(() => null);
  const language = toLanguage(stored === 'fa' || stored === 'en' ? stored : loginLocale);
  // An app that can't load its English texts opens in Persian.
  await (stored === language ? resourcesI18n.changeLanguage(language) : setLocal(language)).catch(() => {});
  return resourcesI18n.language;
}
