import { deviceLocale } from '@/platform/deviceLocale';
import { os } from '@/platform/os';
import { plainStorage } from '@/storage';
import { type Language, resourcesI18n } from '.';

export const checkRtl = () => resourcesI18n.language === 'fa';

export const toLanguage = (code: unknown): Language => (code === 'en' ? 'en' : 'fa');

/** Shows the app in this language, now and after the next start. */
export async function setLocal(code: unknown) {
  await resourcesI18n.changeLanguage(toLanguage(code));
  // What is shown, not what was asked for: another change may have overtaken this one.
  await plainStorage.setItem('lang', resourcesI18n.language).catch(() => {});
}

/** Whether the phone itself is set to Persian. Only Android lays numbers out differently then. */
export const isLocalFA = () => os === 'android' && deviceLocale().includes('fa');
