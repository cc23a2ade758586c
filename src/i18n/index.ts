/**
 * Every text of the app, in Persian and English.
 *
 * In a component, which is drawn again whenever the language changes:
 *
 *     const { t, byLanguage, isRtl } = useTranslation();
 *     t('LoginScreen.login')      t('validations.minimumCountIsWrong', { field, minimum: 10 })
 *
 * `t` knows the keys of the older and of the newer screens alike, and a misspelt key doesn't compile.
 * A key kept in state or in a table has the type `TextKey`. A key made of a name that comes from outside
 * goes through `isTextKey(key)`, which also tells whether there is such a text.
 *
 * Whatever else differs between the languages: `byLanguage(persian, english)`. `isRtl` is for the layout.
 *
 * Elsewhere (sagas, thunks, services): `resourcesI18n.t(key, values)`, at the moment of use: a text
 * looked up while a module loads would stay Persian for ever.
 *
 * To change the language: `dispatch(languageActions.changeLanguage({ language }, { sagas: true }))`
 * of `state/language`, which also stores it. In tests: `await resourcesI18n.changeLanguage('en')`.
 */
import { useSyncExternalStore } from 'react';
import { os } from '@/platform/os';
import { texts as persian } from './texts/fa';
import { fillIn, findText, type Texts, type Values } from './translator';

export type Language = 'fa' | 'en';

type Keys<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string ? Key : `${Key}.${Keys<Group[Key]>}`;
}[keyof Group & string];

/** The empty key stands for the empty text, for rows without a name. */
export type TextKey = '' | Keys<typeof persian>;

export const isTextKey = (key: string): key is TextKey => findText(persian, key) !== undefined;

const tables: Record<Language, Texts | undefined> = { fa: persian, en: undefined };

/** Persian stands in where the language has no text, and the key itself where neither has one. */
const speak = (language: Language) => ({
  language,
  isRtl: language === 'fa',
  byLanguage: <Choice>(persian: Choice, english: Choice) => (language === 'fa' ? persian : english),
  t: (key: TextKey, values?: Values) =>
    fillIn(findText(tables[language], key) ?? findText(persian, key) ?? key, values),
});

let current = speak('fa');
let latest: Language = 'fa';
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

function show(language: Language) {
  current = speak(language);
  if (os === 'web') {
    // For screen readers. The page's direction stays as it is: Persian screens lay themselves out.
    document.documentElement.lang = language;
    document.title = current.t('common.olvanaBank');
  }
  for (const listener of listeners) listener();
}

/** Completes when the texts are there and shown. Of two changes under way the later one counts. */
async function changeLanguage(language: Language) {
  latest = language;
  if (!tables[language]) tables.en = (await import('./texts/en')).texts;
  if (latest === language) show(language);
}

export const useTranslation = () => useSyncExternalStore(subscribe, () => current);

/** The translator for everything but components. */
export const resourcesI18n = {
  get language() {
    return current.language;
  },
  t: (key: TextKey, values?: Values) => current.t(key, values),
  byLanguage: <Choice>(persian: Choice, english: Choice) => current.byLanguage(persian, english),
  changeLanguage,
};

/** The same translator by its older name, with a language that can be set. */
export const stringsI18n = {
  get locale() {
    return current.language;
  },
  /** Holds at once; until English texts are loaded, Persian ones stand in. */
  set locale(language: Language) {
    show(language);
    changeLanguage(language).catch(() => {});
  },
  t: resourcesI18n.t,
};
