/*
 * Holds the locale, Persian until SET_LOCAL arrives, which copies `stringsI18n.locale` and reads
 * no payload.
 */
import { type Language, stringsI18n } from '../../i18n';
import { SET_LOCAL } from '../../state/actionTypes';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = { locale: 'fa' as Language };

export const loginScreen = sliceReducer(initialState, {
  [SET_LOCAL]: () => ({ locale: stringsI18n.locale }),
});
