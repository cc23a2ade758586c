/*
 * Runs the saga that loads the banks against a real store, with the network state and `fetch`
 * replaced, and looks at what was stored and how often the server was asked. The tests share one
 * store, so the setup before each one logs out to empty it and clears the recorded requests. The
 * last test goes through a dispatched action instead of running the saga itself.
 */
import { waitFor } from '@testing-library/react-native';
import { runSaga } from 'redux-saga';
import { settings } from '@/platform/settings';
import { TokenManager } from '@/storage';
import { createAppStore } from '@/store';
import { rootActions } from '../root';
import { fetchBankBins } from './bankBinSagas';
import { commonActions } from './common';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names start with "mock".
 */
let mockIsOnline: boolean;
jest.mock('@/platform/network', () => ({ isConnected: async () => mockIsOnline }));

const { store } = createAppStore();
const bank = jest.spyOn(globalThis, 'fetch');
const row = (bin: string, key: string) => ({ bin, farsiName: 'بانک', englishName: 'Bank', key });

/**
 * Builds a new response per call, because a body can be read only once.
 */
const answer = (body: unknown) => bank.mockImplementation(async () => new Response(JSON.stringify(body)));

/**
 * Waits for the saga to end. `requests` counts from the start of the test, not of this call.
 */
async function load(payload = {}) {
  await runSaga(store, fetchBankBins, commonActions.getBankBins(payload)).toPromise();
  const { bankBins, loadedBankBinsBy } = store.getState().common;
  return { prefixes: Object.keys(bankBins).length, loadedBankBinsBy, requests: bank.mock.calls.length };
}

const nothing = { prefixes: 0, loadedBankBinsBy: null };

beforeEach(async () => {
  mockIsOnline = true;
  bank.mockClear();
  answer([row('123456', 'first'), row('654321', 'second'), row('123456', 'later')]);
  await TokenManager.setToken('T1');
  store.dispatch(rootActions.resetFactory());
});

test.each([{ host: settings.productionHost }, { host: settings.preproductionHost }])(
  '$host names the banks as the app does: nothing is asked',
  async ({ host }) => {
    const restored = jest.replaceProperty(settings, 'apiHost', host);
    expect(await load()).toEqual({ prefixes: 45, loadedBankBinsBy: 'server', requests: 0 });
    expect(store.getState().common.bankBins[settings.ownCardPrefix].key).toBe('olvana');
    restored.restore();
  },
);

test('another server is asked once between two logouts; of two rows for a prefix the later one counts', async () => {
  // Three rows give two prefixes, since 123456 comes twice.
  expect(await load()).toEqual({ prefixes: 2, loadedBankBinsBy: 'server', requests: 1 });
  expect(bank.mock.calls[0]).toMatchObject([`${settings.apiHost}/api/BankBin`, { method: 'GET' }]);
  expect(store.getState().common.bankBins['123456']).toEqual({
    farsiName: 'بانک',
    englishName: 'Bank',
    key: 'later',
  });
  // Still one request in total: the second load found the mark and returned early.
  expect(await load()).toMatchObject({ requests: 1 });
  store.dispatch(rootActions.resetFactory());
  expect(store.getState().common).toMatchObject({ bankBins: {}, loadedBankBinsBy: null });
  expect(await load({ isInVirtualCounter: true })).toMatchObject({ prefixes: 2, requests: 2 });
  expect(bank.mock.calls[1][0]).toBe(`${settings.apiHost}/api/VC_BankBin`);
});

test('nothing is stored offline or from an answer without rows, and the next request loads again', async () => {
  mockIsOnline = false;
  expect(await load()).toEqual({ ...nothing, requests: 0 });
  mockIsOnline = true;
  // An object instead of an array ends the saga before it sets the mark, which is why the load
  // after it asks again.
  answer({ isSuccessful: false });
  expect(await load()).toEqual({ ...nothing, requests: 1 });
  answer([row('123456', 'first')]);
  expect(await load()).toMatchObject({ prefixes: 1, requests: 2 });
});

test('the store loads the banks when a page asks for them', async () => {
  store.dispatch(commonActions.getBankBins({ isInVirtualCounter: false }));
  // Nothing returns a promise to await here, so the state is polled.
  await waitFor(() => expect(store.getState().common.loadedBankBinsBy).toBe('server'));
});
