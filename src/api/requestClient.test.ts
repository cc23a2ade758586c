/*
 * Drives `requestClient` against a mocked `fetch` and a fake clock, and checks four effects: what
 * the caller receives, the time-out flag, the toast and the logout signal. `outcome` sends one
 * request and moves the clock 90 seconds on, so even a request without an answer can be judged at
 * once. The flag and the listeners are shared by all tests, hence the reset before each.
 */
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { secureStorage } from '@/storage';
import { appSignal } from './appSignal';
import { type RequestConfig, requestClient } from './requestClient';
import { fetchMock } from './testing';
import { timeoutFlag } from './timeoutFlag';

const URL = 'https://bank.test/api/Event';
const toast = jest.fn();
const signal = jest.fn();

/**
 * Makes a new `Response` for each call, because a body can be read only once.
 */
const answer = (status: number, body: unknown) => async () => new Response(JSON.stringify(body), { status });
/**
 * Never settles, so nothing but the client's own time limit can end such a request.
 */
const silence = () => new Promise<Response>(() => {});

/** What became of a request, as its caller sees it. */
const outcome = async (config?: RequestConfig) => {
  // Stays 'pending' if the promise never settles. The request isn't awaited for that reason: the
  // test would hang on a refused login.
  let seen: unknown = 'pending';
  requestClient.post(URL, { id: 1 }, config).then(
    ({ data }) => {
      seen = data;
    },
    (error) => {
      seen = String(error);
    },
  );
  // Stops one millisecond short of the limit, then takes the last step, so a time-out that comes
  // too early shows up in `before`.
  await jest.advanceTimersByTimeAsync(89_999);
  const before = seen;
  await jest.advanceTimersByTimeAsync(1);
  return { before, seen };
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The expected toast is an English text, so the language must be fixed first.
  await resourcesI18n.changeLanguage('en');
  toastService.setToast({ show: toast });
  appSignal.removeAll();
  appSignal.add(signal);
  timeoutFlag.showtimeoutd = false;
});
afterEach(() => jest.useRealTimers());

test.each([
  { name: 'an answer', bank: answer(200, { isSuccessful: true }), seen: { isSuccessful: true } },
  { name: 'a failing bank', bank: answer(500, {}), seen: 'Error: Request failed with status code 500' },
  {
    name: 'a bank that timed out itself',
    bank: answer(504, 'Gateway timed out'),
    seen: 'Error: Request failed with status code 504',
    flag: true,
  },
  { name: 'a refused login token', bank: answer(401, {}), seen: 'pending', logsOut: true },
  {
    name: 'a refused login token at the login itself',
    bank: answer(401, {}),
    config: { failOn401: true },
    seen: 'Error: Request failed with status code 401',
    logsOut: true,
  },
  {
    name: 'no network',
    // `fetch` reports a lost connection as a `TypeError`; the caller must get a network error
    // instead.
    bank: () => Promise.reject(new TypeError('Failed to fetch')),
    seen: 'Error: Network Error',
  },
  {
    name: 'no answer within 90 seconds, whatever the caller asked',
    bank: silence,
    config: { timeout: 10_000 },
    before: 'pending',
    seen: 'Error: Request timed out',
    flag: true,
  },
])('$name', async ({ bank, config, before, seen, flag = false, logsOut = false }) => {
  fetchMock.mockImplementation(bank);
  // A row without `before` expects the same result at 89,999 ms as at 90,000: the answer came
  // early, or, after a refused token, the caller hears nothing at either time.
  expect(await outcome(config)).toEqual({ before: before ?? seen, seen });
  expect(timeoutFlag.showtimeoutd).toBe(flag);
  expect(toast.mock.calls).toEqual(logsOut ? [['Please login in your account', 2000, 'failure']] : []);
  expect(signal.mock.calls).toEqual(logsOut ? [['LOGOUT']] : []);
});

test('any later answer lowers the time-out flag, a lost connection does not', async () => {
  // The order matters, since the flag carries over from step to step. The lost connection follows
  // a time-out to show that the flag stays up, and the second silence raises it again so that the
  // last answer has something to lower.
  for (const [bank, flag] of [
    [silence, true],
    [() => Promise.reject(new TypeError('Failed to fetch')), true],
    [answer(500, {}), false],
    [silence, true],
    [answer(200, {}), false],
  ] as const) {
    fetchMock.mockImplementation(bank);
    await outcome();
    expect(timeoutFlag.showtimeoutd).toBe(flag);
  }
});

test('sends the body as JSON, with the headers that hold a value, and gives up the connection in time', async () => {
  fetchMock.mockImplementation(silence);
  // The undefined header must vanish, and the number must arrive as text.
  await outcome({ headers: { lang: 'en', timeout: 100000, MobileNumber: '', authorization: undefined } });
  const [url, sent] = fetchMock.mock.calls[0];
  expect(url).toBe(URL);
  expect(sent).toMatchObject({ method: 'POST', body: '{"id":1}' });
  expect(sent?.headers).toEqual({ lang: 'en', timeout: '100000', MobileNumber: '' });
  // `outcome` has run the full 90 seconds, so the time-out must also have aborted the `fetch`
  // itself.
  expect(sent?.signal?.aborted).toBe(true);
});

test.each([
  {
    who: 'a customer who has logged out reaches nobody',
    authorization: 'token',
    status: 401,
    seen: 'pending',
  },
  { who: 'the login page still comes', authorization: undefined, status: 200, seen: {} },
])('when the next customer is in, an answer to $who', async ({ authorization, status, seen }) => {
  fetchMock.mockImplementation(async () => {
    // Changes the stored login while the request is under way, between its sending and its answer.
    // With a token, the late 401 must neither reach the caller nor log out the new customer;
    // without one, the answer is delivered as usual.
    await secureStorage.setItem('guid', 'the next login');
    return new Response('{}', { status });
  });
  expect(await outcome({ headers: { authorization } })).toMatchObject({ seen });
  expect(signal).not.toHaveBeenCalled();
});
