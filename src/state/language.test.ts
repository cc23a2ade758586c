/*
 * Sends language changes through a real store and compares the five places that hold the language:
 * two i18n objects, two slices and the storage. The saga works asynchronously, so the tests wait
 * until the places show what is expected. They share one store, so several first bring it to a
 * known language.
 */
import { waitFor } from '@testing-library/react-native';
import { type Language, resourcesI18n, stringsI18n } from '@/i18n';
import { restoreLanguage } from '@/i18n/restoreLanguage';
import { plainStorage } from '@/storage';
import { createAppStore } from '@/store';
import { languageActions } from './language';
import { rootActions } from './root';

const { store } = createAppStore();

/** Codes from outside may be anything. */
const ask = (code: unknown) =>
  store.dispatch(languageActions.changeLanguage({ language: code as Language }, { sagas: true }));

/** The language in each of its places. */
const places = async () => [
  stringsI18n.locale,
  resourcesI18n.language,
  store.getState().language.language,
  store.getState().loginScreen.locale,
  await plainStorage.getItem('lang'),
];
const everywhere = (code: string) =>
  waitFor(async () => expect(await places()).toEqual([code, code, code, code, code]));

test('one request changes the language everywhere', async () => {
  ask('en');
  await everywhere('en');
  ask('de');
  // An unknown code ends in `fa`, not in the `en` that was set before.
  await everywhere('fa');
});

test('of two quick requests the second one holds', async () => {
  ask('en');
  ask('fa');
  await everywhere('fa');
  // The reverse order shows that the later request wins, and not one of the two languages.
  ask('fa');
  ask('en');
  await everywhere('en');
});

test('a storage that fails leaves no half of the app in the old language', async () => {
  ask('fa');
  await everywhere('fa');
  jest.spyOn(plainStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  ask('en');
  // Only the write fails, so the storage alone keeps `fa`.
  await waitFor(async () => expect(await places()).toEqual(['en', 'en', 'en', 'en', 'fa']));
});

test('texts that can not be loaded leave the language as it is, and the customer is told', async () => {
  ask('fa');
  await everywhere('fa');
  jest.spyOn(resourcesI18n, 'changeLanguage').mockRejectedValueOnce(new Error('offline'));
  ask('en');
  await waitFor(() => expect(store.getState().common.showError).toBe(true));
  // After the alert the saga still stores `resourcesI18n.language`, which the failed load has left
  // at `fa`.
  expect(await places()).toEqual(['fa', 'fa', 'fa', 'fa', 'fa']);
});

test('a logout leaves the language on the screen', async () => {
  ask('en');
  await everywhere('en');
  store.dispatch(rootActions.resetFactory());
  expect(await places()).toEqual(['en', 'en', 'en', 'en', 'en']);
});

// A known stored code wins. With null or `de` the login's language is taken, and without one `fa`.
test.each([
  { stored: 'en', login: 'fa', restored: 'en' },
  { stored: 'fa', login: 'en', restored: 'fa' },
  { stored: null, login: 'en', restored: 'en' },
  { stored: 'de', login: 'en', restored: 'en' },
  { stored: 'de', login: undefined, restored: 'fa' },
])(
  'a start with $stored stored and $login at the login opens in $restored',
  async ({ stored, login, restored }) => {
    await plainStorage.setItem('lang', stored);
    expect(await restoreLanguage(login)).toBe(restored);
    // The result is also written back, so a stored `de` doesn't outlive the start.
    expect([stringsI18n.locale, await plainStorage.getItem('lang')]).toEqual([restored, restored]);
  },
);
