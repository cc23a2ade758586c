/*
 * Exercises the password step, the code step and the resend against a sandbox bank, and checks
 * what each leaves in the store and in the storage. Each test starts from the remains of an
 * earlier login, so that both replacing and leaving alone can be seen. Faults are queued in
 * `bank.upsets` before the request, and `hold` delays an answer so that something can happen
 * meanwhile.
 */
import { resourcesI18n } from '@/i18n';
import { isConnected } from '@/platform/network';
import { toastService } from '@/platform/toastService';
import { latestCode } from '@/sandbox/visitor';
import { addText, getOrders } from '@/screen/giftCard/giftCardActions';
import { asked, bank, hold, keep, received, store } from '@/screen/testing';
import { GET_PROFILES_DETAILS_SUCCESS } from '@/state/actionTypes';
import { profileActions } from '@/state/slices/profile';
import { userActions } from '@/state/slices/user';
import { secureStorage } from '@/storage';
import { login, loginByOtp, readLoginFailure, resendOtpCode } from './loginActions';

// Online by default; a test that needs the opposite overrides a single call.
jest.mock('@/platform/network', () => ({ isConnected: jest.fn(async () => true) }));
jest.mock('@/platform/os', () => ({ os: 'android', usesAndroidRoad: true }));

const toast = jest.spyOn(toastService, 'show');

const former = { userToken: 'former', guid: 'former', cId: 42 };
const kept = async () => ({
  userToken: await secureStorage.getItem('userToken'),
  guid: await secureStorage.getItem('guid'),
  cId: await secureStorage.getItem('cId'),
});

/** What the customer and the page hear of a login that fails. */
const failureOf = (request: Promise<unknown>) =>
  request.then(() => {
    // The second argument of `then` does not catch what the first one throws, so an unexpected
    // success fails the test and is not read as a login failure.
    throw new Error('It went well');
  }, readLoginFailure);

// The texts are compared in English, and the spy outlives each test, so its calls are cleared for
// the counts below.
beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  await keep(former);
  toast.mockClear();
});

test('a login replaces what the last one left on the phone', async () => {
  expect(await store.dispatch(login('direct', 'demo1234'))).toEqual({
    loginStatus: 0,
    goToOTPPasswordPage: false,
  });
  expect(received().body).toEqual({ username: 'direct', password: 'demo1234', deviceId: null });
  const now = await kept();
  expect(now).toEqual({ userToken: expect.any(String), guid: expect.any(String), cId: '' });
  expect([now.userToken, now.guid]).not.toContain('former');
});

test('nothing of a gift card from the counter reaches whoever logs in there, not even a late list', async () => {
  await keep({ nationalCode: '0452198739' });
  // Taken before the orders and the text touch the slice, so equality at the end means that
  // neither has left a trace, even though the list arrives after the login.
  const untouched = store.getState().gift;
  const cards = hold('NewGiftCard/VC_GetOrders');
  store.dispatch(getOrders('VC'));
  store.dispatch(addText('To my love'));
  await cards.asked();
  await store.dispatch(login('direct', 'demo1234'));
  await cards.release();
  expect(store.getState().gift).toEqual(untouched);
});

const noConnection = expect.stringContaining('internet connection');

const wrongPassword = { message: 'Password is incorrect.', errorCode: 521 };
/**
 * -1 is what `readLoginFailure` gives when the failure carries no code of the bank.
 */
const noAnswer = { message: noConnection, errorCode: -1 };

// A 401 does count as an answer, but without a message or a code in its body it reads like none:
// the connection text and -1.
test.each([
  { name: 'refused', password: 'wrong', upsets: [], failure: wrongPassword, notices: 1 },
  { name: 'lost', password: 'demo1234', upsets: ['lost'], failure: noAnswer, notices: 0 },
  { name: 'answered with a 401', password: 'demo1234', upsets: ['401'], failure: noAnswer, notices: 1 },
] as const)('a login that is $name stores nothing', async ({ password, upsets, failure, notices }) => {
  bank.upsets.push(...upsets.map((kind) => ({ kind })));
  expect(await failureOf(store.dispatch(login('direct', password)))).toEqual(failure);
  expect(toast).toHaveBeenCalledTimes(notices);
  expect(await kept()).toEqual(former);
});

test('an Android phone without network sends nothing', async () => {
  jest.mocked(isConnected).mockResolvedValueOnce(false);
  // `login` throws before it calls the bank, with an error that has no `res`; hence the same text
  // and code as for a lost answer.
  expect(await failureOf(store.dispatch(login('direct', 'demo1234')))).toEqual(noAnswer);
  expect(asked()).toEqual([]);
  expect(toast).not.toHaveBeenCalled();
});

test('the bank lets nobody in before the code is right', async () => {
  const isIdle = () =>
    expect(store.getState().loginScreen).toMatchObject({
      isOTPLoginLoading: false,
      isOTPResendLoading: false,
    });

  const { goToOTPPasswordPage, ticket } = await store.dispatch(login('demo', 'demo1234'));
  expect(goToOTPPasswordPage).toBe(true);
  // The password step has already stored a token. The wrong code must leave it as it is, and the
  // right one must replace it.
  const { userToken } = await kept();

  await store.dispatch(resendOtpCode('demo', 'demo1234', ticket));
  isIdle();
  const sending = failureOf(store.dispatch(loginByOtp('demo', '000000', ticket)));
  // No wait is needed: `loginByOtp` raises the flag before its first await.
  expect(store.getState().loginScreen.isOTPLoginLoading).toBe(true);
  expect(await sending).toMatchObject({ message: expect.stringContaining('code') });
  isIdle();
  expect(await kept()).toMatchObject({ userToken });

  // Read after the resend, so it is the newest code that counts.
  await store.dispatch(loginByOtp('demo', latestCode(bank), ticket));
  isIdle();
  expect(await kept()).not.toMatchObject({ userToken });
});

test.each([
  ['MobileTwoFactorLogin/Login', () => store.dispatch(loginByOtp('demo', '123456'))],
  ['MobileTwoFactorLogin/Retry', () => store.dispatch(resendOtpCode('demo', 'demo1234'))],
])('a 401 to %s leaves no button waiting', async (path, request) => {
  bank.upsets.push({ kind: '401', path });
  await failureOf(request());
  expect(store.getState().loginScreen).toMatchObject({ isOTPLoginLoading: false, isOTPResendLoading: false });
});

// The customer goes back at two moments: during the token request that comes first, or during the
// login request itself.
test.each(['Login/LoginToken', 'MobileTwoFactorLogin/Login'])(
  'a code that went out without a token lets nobody in who has gone back during %s',
  async (path) => {
    await keep({ userToken: '' });
    // Despite its kind, this answer is a success with a token, which would be stored if the login
    // went on.
    bank.upsets.push({
      kind: 'refusal',
      path: 'MobileTwoFactorLogin/Login',
      answer: { isSuccessful: true, token: 'late' },
    });
    const answer = hold(path);
    // Not awaited, because once the guid has changed `loginByOtp` hangs on a promise that never
    // settles.
    store.dispatch(loginByOtp('demo', '123456'));
    await answer.asked();
    // Plays the way back: it changes the guid, and `loginByOtp` compares the count of such changes
    // before and after its request.
    await secureStorage.removeItem('guid');
    await answer.release();
    expect(asked()).toContain('MobileTwoFactorLogin/Login');
    expect((await kept()).userToken).toBe('');
  },
);

// `finishLogin` compares the stored user name with the new one. Only "direct" after "direct" keeps
// the details; another name or an empty one clears them.
test.each([
  { last: 'direct', remains: { fullName: 'A' } },
  { last: 'demo', remains: {} },
  { last: '', remains: {} },
])('after "$last" the details $remains remain', async ({ last, remains }) => {
  await keep({ username: last });
  store.dispatch({ type: GET_PROFILES_DETAILS_SUCCESS, payload: { fullName: 'A' } });
  await store.dispatch(login('direct', 'demo1234'));
  expect(store.getState().drawerMenu.profileDetails).toEqual(remains);
});

// Either a known customer or a running load makes `finishLogin` reset the store. It then puts back
// the settings and the user name, so the duration of 1 and "direct" survive while the profile
// starts afresh.
test.each([
  ['is known', profileActions.setCurrentProfile({ commercialCustomerId: 42, username: 'company' })],
  ['is still being loaded', profileActions.setLoading(true)],
])('whoever logs in over a live session sees nothing of it when its customer %s', async (_, session) => {
  store.dispatch(session);
  store.dispatch(userActions.setConfigs({ loginDuration: 1 }));
  await store.dispatch(login('direct', 'demo1234'));
  const { profile, user } = store.getState();
  expect(profile.currentCustomer).toEqual({ commercialCustomerId: null });
  expect(profile.loading).toBe(false);
  expect(user).toMatchObject({ configs: { loginDuration: 1 }, username: 'direct' });
});
