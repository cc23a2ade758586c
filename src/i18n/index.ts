import firstEn from './texts/first/en.json';
import firstFa from './texts/first/fa.json';
import secondEn from './texts/second/en.json';
import secondFa from './texts/second/fa.json';
import { createTranslate, type Language } from './translator';

const first = createTranslate({ fa: firstFa, en: firstEn }, /%\{([^}]*)\}/g);
const second = createTranslate({ fa: secondFa, en: secondEn }, /\{\{([^}]*)\}\}/g);

/** The texts of the older screens. */
export const stringsI18n = {
  locale: 'fa' as Language,
  t: (key: string, values?: Record<string, unknown>) => first(stringsI18n.locale, key, values),
};

/** The texts of the newer screens. */
export const resourcesI18n = {
  language: 'fa' as Language,
  t: (key: string, values?: Record<string, unknown>) => second(resourcesI18n.language, key, values),
  changeLanguage: async (language: Language) => {
    resourcesI18n.language = language;
  },
};
