/*
 * Plays restarts of the app on one key-value store: each start builds a new Redux store and
 * persistor, so only the saved entries link one start to the next. Most cases first use the app,
 * then spoil, block or clean up the storage, and compare what a further start restores. Saving
 * runs in the background, so a test must wait for it before it restarts.
 */
import { waitFor } from '@testing-library/react-native';
import { legacy_createStore as createStore } from 'redux';
import { resourcesI18n } from '@/i18n';
import { keyValueStore } from '@/platform/keyValueStore';
import { settings } from '@/platform/settings';
import { ADD_CARD_TO_DASHBOARD, SET_LOCAL } from '@/state/actionTypes';
import { rootActions } from '@/state/root';
import { commonActions } from '@/state/slices/common';
import { cryptoService } from '@/storage/cryptoService';
import { removeUnencrypedPersistData } from '@/storage/storageMigration';
import { appReducer } from './appReducer';
import { createPersistor } from './persistor';

const card = {
  cardNumber: '9900110000000001',
  cardName: 'Main',
  owner: 'A B',
  expMonth: '01',
  expYear: '09',
};

async function startApp() {
  const store = createStore(appReducer);
  const persistor = createPersistor(store);
  await persistor.restored;
  const kept = () => {
    const { loginScreen, dashboard } = store.getState();
    return { locale: loginScreen.locale, cards: dashboard.cardList.map(({ cardNumber }) => cardNumber) };
  };
  return { store, persistor, kept };
}

/** Leaves an English customer with one saved card. */
async function useApp() {
  const app = await startApp();
  // The action below carries no locale, so the language has to be changed before it.
  await resourcesI18n.changeLanguage('en');
  app.store.dispatch({ type: SET_LOCAL });
  app.store.dispatch({ type: ADD_CARD_TO_DASHBOARD, payload: card });
  app.store.dispatch(commonActions.setErrorText('gone at the next start'));
  // The subscriber doesn't wait for its writes. Two keys mean that both kept slices are saved; the
  // error text adds none.
  await waitFor(async () => expect(await keyValueStore.getAllKeys()).toHaveLength(2));
  return app;
}

const used = { locale: 'en', cards: [card.cardNumber] };
const unused = { locale: 'fa', cards: [] };

beforeEach(() => keyValueStore.clear());

test('a restart brings back the language and the saved cards and nothing else', async () => {
  await useApp();
  const { store, kept } = await startApp();
  expect(kept()).toEqual(used);
  expect(store.getState().common.errorText).toBe('');
});

test('what is kept can not be read in the storage', async () => {
  await useApp();
  expect((await keyValueStore.getAllKeys()).sort()).toEqual(['persist:dashboard', 'persist:loginScreen']);
  const entry = (await keyValueStore.getItem('persist:dashboard')) ?? '';
  // The entry is searched as stored and also decoded from hex, so a card number that was merely
  // hex-coded would be found.
  expect(entry + Buffer.from(entry, 'hex')).not.toContain(card.cardNumber);
});

test('a first start stores nothing', async () => {
  expect((await startApp()).kept()).toEqual(unused);
  expect(await keyValueStore.getAllKeys()).toEqual([]);
});

test.each([
  { name: 'no entry of ours', spoil: () => '{"cardList":[]}' },
  {
    name: 'changed since',
    // Changes exactly one digit whatever the last one is: a final 0 becomes 1, any other becomes
    // 0.
    spoil: (entry: string) => entry.replace(/.$/, (last) => (last === '0' ? '1' : '0')),
  },
])('an entry that is $name counts as missing', async ({ spoil }) => {
  await useApp();
  const entry = (await keyValueStore.getItem('persist:dashboard')) ?? '';
  await keyValueStore.setItem('persist:dashboard', spoil(entry));
  // Each slice is read on its own, so the language survives the loss of the cards.
  expect((await startApp()).kept()).toEqual({ locale: 'en', cards: [] });
});

test('a start that can not get at the saved cards does not write over them', async () => {
  await useApp();
  // Taken before the spy is set, so the mock can pass other keys on without calling itself.
  const { getItem } = keyValueStore;
  const reading = jest
    .spyOn(keyValueStore, 'getItem')
    .mockImplementation((key) => (key === 'persist:dashboard' ? Promise.reject(new Error()) : getItem(key)));
  const { store, persistor, kept } = await startApp();
  // Reading works again before the next change, so the write finds the old entry still there and
  // leaves it alone.
  reading.mockRestore();
  expect(kept().cards).toEqual([]);

  store.dispatch({ type: ADD_CARD_TO_DASHBOARD, payload: { ...card, cardNumber: '9900110000000002' } });
  // Writes are chained, so this also waits for the one that the new card set off. The next start
  // then shows only the first card.
  await persistor.writeAll();
  expect((await startApp()).kept()).toEqual(used);
});

test('a logout leaves the language and the saved cards as they are', async () => {
  const { store, kept } = await useApp();
  store.dispatch(rootActions.resetFactory());
  expect(kept()).toEqual(used);
  expect((await startApp()).kept()).toEqual(used);
});

test('the storage clean-up costs no saved card', async () => {
  const { persistor } = await useApp();
  const twin = cryptoService.encryptAes('dashboard', settings.migrationKey);
  await keyValueStore.setItem(`persist:${twin}`, 'an older entry');
  // The twin makes the clean-up remove the plain-named entry that the persistor reads, so the
  // cards must be written again from the running store.
  if (await removeUnencrypedPersistData()) await persistor.writeAll();
  expect((await startApp()).kept()).toEqual(used);
});
