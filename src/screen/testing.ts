import { createBank } from '../../sandbox/bank';
import { visitor } from '../../sandbox/visitor';
import { fetchMock } from '../api/testing';
import { rootActions } from '../state/root';
import { profileActions } from '../state/slices/profile';
import { plainStorage, secureStorage, TokenManager } from '../storage';
import { createAppStore } from '../store';

// For tests of features: the app's own store, and the sandbox bank, which answers whatever the app asks.

export { fetchMock, received } from '../api/testing';
export const bank = createBank();
export const { store } = createAppStore();

export const logout = () => store.dispatch(rootActions.resetFactory());

/** Each test begins with the bank's first day, an empty phone and nobody logged in. */
beforeEach(async () => {
  bank.reset();
  fetchMock.mockReset();
  fetchMock.mockImplementation(async (url, init) => bank.app.request(String(url), init));
  await secureStorage.clearData();
  await plainStorage.clearData();
  logout();
});

/** Puts values into the phone's secure storage. */
export async function keep(values: Record<string, unknown>) {
  for (const [key, value] of Object.entries(values)) await secureStorage.setItem(key, value);
}

/** From now on requests go out for this company, or for the customer's own profile. */
export async function actFor(commercialCustomerId: number | null, username = 'company') {
  store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId, username }));
  await secureStorage.setItem('cId', commercialCustomerId);
}

/** Logs in one of the demo customers who need no code. */
export async function login(username: 'company' | 'direct' | 'empty') {
  const { Token } = await visitor(bank)('Login/MobileLogin2', { username, password: 'demo1234' });
  await TokenManager.setToken(Token);
  await actFor(null, username);
}

/** The paths that the app has asked in this test, without their queries. */
export const asked = () =>
  fetchMock.mock.calls.map(([url]) => String(url).replace('http://bank.test/api/', '').split('?')[0]);
