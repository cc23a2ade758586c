import { getLocales } from 'expo-localization';

/** The language and country that the phone itself is set to, such as "fa-IR". */
export const deviceLocale = () => getLocales()[0]?.languageTag ?? '';
