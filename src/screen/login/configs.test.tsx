/*
 * Runs the sagas that fetch the bank's settings against the test store and a mocked fetch. A test
 * dispatches an action, waits for the request and for the loading flag to fall, then compares the
 * store with the storage, since the two are filled by separate steps. Where the order of answers
 * matters, `hold` keeps one back until the test releases it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { onConnected } from '@/platform/network';
import { asked, fetchMock, hold, keep, store } from '@/screen/testing';
import { userActions } from '@/state/slices/user';
import { plainStorage, secureStorage } from '@/storage';
import { registrationActions, smsRequestOf } from './registration/registrationSlice';
import { useMissingConfigs } from './registration/useMissingConfigs';
import './configs';
import './registration/registrationSagas';

jest.mock('@/platform/device', () => ({ deviceModel: () => 'Phone' }));
jest.mock('@/state/slices/timer', () => ({
  ...jest.requireActual('@/state/slices/timer'),
  runTimer: jest.fn(),
}));
// The mock records the callback given to `onConnected`, so that a test can fetch it and play the
// return of the network itself.
jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: jest.fn(() => () => {}),
}));

const CONFIGS = 'Config/GetConfigs';

const user = () => store.getState().user;
/**
 * Builds a new Response for each call, because the body of a Response can be read only once.
 */
const answer = (body: object) =>
  fetchMock.mockImplementation(async () => new Response(JSON.stringify({ isSuccessful: true, ...body })));

/**
 * The flag is also false when no load has begun, so the request has to be seen before the flag
 * says anything.
 */
const fetched = async () => {
  await waitFor(() => expect(asked()).toContain(CONFIGS));
  await waitFor(() => expect(user().loading).toBe(false));
};

test("the bank's settings reach the store and whoever reads the storage", async () => {
  store.dispatch(userActions.getProjectConfigs());
  await fetched();
  const { configs } = user();
  expect(configs).toMatchObject({ activationAllowedCount: 10 });
  expect(configs).not.toHaveProperty('isSuccessful');
  // The keys are those of the storage, which differ from the names in the answer:
  // `harimAccountSmsNumber` is kept as `harimAccSmsNo`. The models are kept as JSON text.
  const stored = {
    harimAccSmsNo: configs.harimAccountSmsNumber,
    harimCardSmsNo: configs.harimCardSmsNumber,
    smsServerNo: configs.smsServerNumber,
    rateLimitInterval: 5,
    requestLimit: 10,
    requestLimitExceededMessaged: configs.activationDisallowMessage,
    loginDuration: 180_000,
    registerModels: JSON.stringify(configs.registerModels),
  };
  for (const [key, value] of Object.entries(stored)) expect(await secureStorage.getItem(key)).toEqual(value);
});

// A missing or null duration is stored as 180,000, but 0 stays 0, because the fallback is `??` and
// not `||`. The limit of 3, which no body names, survives.
test.each([
  [{}, 180_000],
  [{ loginDuration: null }, 180_000],
  [{ loginDuration: 0 }, 0],
])('%j keeps what it does not name, but for the time until the logout', async (body, loginDuration) => {
  await keep({ requestLimit: 3, loginDuration: 5 });
  answer({ ...body, giftCardImgBaseAddress: 'https://images.test/' });
  store.dispatch(userActions.getProjectConfigs());
  await fetched();
  expect(await secureStorage.getItem('requestLimit')).toBe(3);
  expect(await secureStorage.getItem('loginDuration')).toBe(loginDuration);
  expect(await plainStorage.getItem('giftCardImgBaseAddress')).toBe('https://images.test/');
});

// `getAppConfig` puts the answer into the store without calling `storeConfigs`, so the storage
// still holds 5 when the store holds 7.
test('the settings after the login change the store alone', async () => {
  await keep({ userToken: 'token', loginDuration: 5 });
  answer({ loginDuration: 7 });
  store.dispatch(userActions.getLoginConfigs());
  await waitFor(() => expect(user().configs).toMatchObject({ loginDuration: 7 }));
  expect(await secureStorage.getItem('loginDuration')).toBe(5);
});

test('an answer that the login page gets late leaves the settings of the customer', async () => {
  const answer = hold(CONFIGS);
  store.dispatch(userActions.getProjectConfigs());
  await answer.asked();
  // Replaces the configs object while the request is out. `loadConfigs` compares that object by
  // identity, so it leaves the store alone but still writes its answer to the storage.
  store.dispatch(userActions.setConfigs({ loginDuration: 7 }));
  await answer.release();
  expect(user()).toMatchObject({ configs: { loginDuration: 7 }, loading: false });
  expect(await secureStorage.getItem('loginDuration')).toBe(180_000);
});

test('a tab that asks for the missing settings stops no answer on its way', async () => {
  await keep({ userToken: 'token' });
  const [first, second] = [hold(CONFIGS), hold(CONFIGS)];
  store.dispatch(userActions.getLoginConfigs());
  await first.asked();
  store.dispatch(userActions.getLoginConfigs());
  await second.asked();
  // Only the first answer is let go. If the second action cancelled the first saga, nothing would
  // reach the store here.
  await first.release();
  expect(user().configs).toMatchObject({ activationAllowedCount: 10 });
});

test('a request that hangs is given up after 90 seconds', async () => {
  jest.useFakeTimers();
  // This promise never settles, so the delay alone can end the race: at 89 seconds the flag is
  // still up, at 90 it falls.
  fetchMock.mockReturnValue(new Promise(() => {}));
  store.dispatch(userActions.getProjectConfigs());
  await jest.advanceTimersByTimeAsync(89_000);
  expect(user().loading).toBe(true);
  await jest.advanceTimersByTimeAsync(1_000);
  jest.useRealTimers();
  expect(user()).toMatchObject({ loading: false, configs: {} });
});

const customer = { nationalCode: '1234567891', customerCode: '', mobileNumber: '09120000001', email: '' };

// The callback is looked up when the event runs, which is after the hook has been rendered.
test.each([
  ['the phone comes online', () => jest.mocked(onConnected).mock.lastCall?.[0]()],
  ['the methods are shown', () => store.dispatch(registrationActions.changeStep('SELECT_METHOD'))],
  ['a request is refused', () => store.dispatch(registrationActions.sendSms(smsRequestOf(customer, true)))],
])('a registration without settings asks for them when %s', async (_, event) => {
  renderHook(useMissingConfigs, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(asked()).toEqual([]);
  await act(async () => event());
  await fetched();
  expect(user().configs).not.toEqual({});

  // The same event with the settings in place must send nothing, so the count stays at one.
  await act(async () => event());
  expect(asked().filter((path) => path === CONFIGS)).toHaveLength(1);
});
