import { createBank } from '../../../sandbox/bank';
import { visitor } from '../../../sandbox/visitor';
import { profileActions } from '../../state/profile';
import { rootActions } from '../../state/root';
import { secureStorage, TokenManager } from '../../storage';
import { createAppStore } from '../../store';

// For tests: the app's store and the sandbox bank, which answers in the same process.

export const bank = createBank();
export const { store } = createAppStore();
export const fetchMock = jest
  .spyOn(globalThis, 'fetch')
  .mockImplementation(async (url, init) => bank.app.request(String(url), init));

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

export const logout = () => store.dispatch(rootActions.resetFactory());

/** The paths that the app has asked so far. */
export const asked = () =>
  fetchMock.mock.calls.map(([url]) =>
    String(url)
      .replace(/^.*\/api\//, '')
      .replace(/\?.*/, ''),
  );
