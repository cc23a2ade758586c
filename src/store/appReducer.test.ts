/*
 * Checks that creating and restoring the store leaves the other features' code unrun until one of
 * their slices is read, and that later actions keep both the restored and the late slices.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { commonActions } from '@/state/slices/common';
import { encipher } from './stateCipher';

const mockRan = jest.fn();
jest.mock('./features', () => {
  mockRan();
  return jest.requireActual('./features');
});

// As the bundler does it: a module runs when it is first used.
jest.mock('./rootWorker', () => ({ *root() {} }));
jest.mock('./rootReducer', () => ({
  rootReducer: (...args: unknown[]) => jest.requireActual('./rootReducer').rootReducer(...args),
}));

test('the other features run when one of their slices is read, and join what was restored', async () => {
  await keyValueStore.setItem('persist:loginScreen', encipher('{"locale":"en"}'));
  const { store, persistor } = (await import('.')).createAppStore();
  await persistor.restored;
  expect(store.getState().loginScreen.locale).toBe('en');
  expect(mockRan).not.toHaveBeenCalled();

  const { gift } = store.getState();
  expect(gift).toBeDefined();

  store.dispatch(commonActions.setErrorText('late'));
  // The spread copies own keys only, so `gift` appears here because the dispatch made it a real
  // part of the state, no longer one answered by the proxy.
  const state = { ...store.getState() };
  expect(state.gift).toBe(gift);
  expect(state).toMatchObject({ loginScreen: { locale: 'en' }, common: { errorText: 'late' } });
}, 60000);
