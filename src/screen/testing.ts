import { setTimeout as pause } from 'node:timers/promises';
import { act, waitFor } from '@testing-library/react-native';
import { fetchMock } from '@/api/testing';
import { createBank } from '@/sandbox/bank';
import { latestCode, visitor } from '@/sandbox/visitor';
import { rootActions } from '@/state/root';
import { profileActions } from '@/state/slices/profile';
import { untold } from '@/state/untold';
import { plainStorage, secureStorage, TokenManager } from '@/storage';
import { createAppStore } from '@/store';

// For tests of features: the app's own store, and the sandbox bank, which answers whatever the app asks.

export { fetchMock, received } from '@/api/testing';
export const bank = createBank();
export const { store } = createAppStore();

export const logout = () => store.dispatch(rootActions.resetFactory());

const pathOf = (url: unknown) => String(url).replace('http://bank.test/api/', '').split('?')[0];

/** Requests that tests wait for, and what lets their answers pass. */
let holds: { path: string; gate: Promise<void> }[] = [];
let bankWork: Promise<Response>[] = [];

const askBank: typeof fetch = async (url, init) => {
  const held = holds.find(({ path }) => path === pathOf(url));
  holds = holds.filter((other) => other !== held);
  const answer = Promise.resolve(bank.app.request(String(url), init));
  bankWork.push(answer);
  await Promise.all([answer, held?.gate]);
  return answer;
};

/** Each test begins with the bank's first day, an empty phone and nobody logged in. */
beforeEach(async () => {
  bank.reset();
  fetchMock.mockReset();
  fetchMock.mockImplementation(askBank);
  holds = [];
  bankWork = [];
  await secureStorage.clearData();
  await plainStorage.clearData();
  untold.told();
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

/** Logs in one of the demo customers. */
export async function login(username: 'cheques' | 'company' | 'demo' | 'direct' | 'empty' | 'token') {
  const first = await visitor(bank)('Login/MobileLogin2', { username, password: 'demo1234' });
  const halfWay = visitor(bank, { authorization: first.Token });
  const { Token } = first.GoToOTPPasswordPage
    ? await halfWay('MobileTwoFactorLogin/Login', {
        username,
        password: latestCode(bank),
        ticket: first.Ticket,
      })
    : first;
  await TokenManager.setToken(Token);
  await actFor(null, username);
}

/** The paths that the app has asked in this test, without their queries. */
export const asked = () => fetchMock.mock.calls.map(([url]) => pathOf(url));

async function untilQuiet() {
  do {
    await Promise.allSettled(bankWork.splice(0));
    // No race: storage and bank lie in memory, so all that follows from an answer runs before any timer.
    await pause(0);
  } while (bankWork.length > 0);
}

/** Lets the app do all that it can without a held answer or a timer: to show that something does not happen. */
export const settle = () => act(untilQuiet);

/**
 * Holds back the answer to the next request to `path`. The bank does its work at once, upsets included; the
 * app hears of it when the test says so.
 *
 *     const answer = hold('Account/GetBalance');
 *     press('Show balance');
 *     await answer.asked();
 *     logout();
 *     await answer.release();
 */
export function hold(path: string) {
  let open: () => void;
  let cut: (failure: Error) => void;
  const gate = new Promise<void>((resolve, reject) => {
    open = resolve;
    cut = reject;
  });
  const held = { path, gate };
  holds.push(held);

  const arrived = () =>
    waitFor(() => {
      if (holds.includes(held)) throw new Error(`The app has not asked ${path}, only: ${asked().join(', ')}`);
    });
  const end = async (how: () => void) => {
    await arrived();
    await act(() => {
      how();
      return untilQuiet();
    });
  };
  return {
    /** Waits until the request is at the bank. */
    asked: arrived,
    /** Hands the answer over, and lets the app act on it. */
    release: () => end(open),
    /** Breaks the connection instead. */
    lose: () => end(() => cut(new TypeError('Network request failed'))),
  };
}

/** What the app has sent to this path in this test. */
export const bodiesOf = (path: string) =>
  fetchMock.mock.calls
    .filter((_, index) => asked()[index] === path)
    .map(([, options]) => JSON.parse(String(options?.body)));

/** What it has sent last to a path that ends like this. */
export function bodyOf(path: string) {
  const request = fetchMock.mock.calls.findLast(([url]) => pathOf(url).endsWith(path));
  if (!request) throw new Error(`The app has not asked ${path}, only: ${asked().join(', ')}`);
  return JSON.parse(String(request[1]?.body));
}
