/*
 * Tests activation from the request for a code to what the phone stores at the end. Sagas, store
 * and storage run for real against the bank of the tests, which keeps a book of the SMS it sends
 * and can be told to answer late, refuse or lose an answer. The hooks are driven as the screen
 * would drive them, and the tests count requests to prove that no code is checked more often than
 * it should be. The last tables go straight to completeActivation.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resourcesI18n } from '@/i18n';
import { keychain } from '@/platform/keychain';
import { sentSms } from '@/sandbox/books/sms';
import { asked, bank, hold, keep, received, store } from '@/screen/testing';
import { ADD_CARD_TO_DASHBOARD } from '@/state/actionTypes';
import { runTimer } from '@/state/slices/timer';
import { plainStorage, secureStorage } from '@/storage';
import { type CustomerData, registrationActions, smsRequestOf } from './registrationSlice';
import { useActivationCode } from './useActivationCode';
import { useVerifyBySms } from './useVerifyBySms';
import './pushNotification';
import './registrationSagas';

jest.mock('@/platform/device', () => ({
  deviceModel: () => 'Phone',
  getDeviceRecord: async () => ({ brand: 'Olvana' }),
  hasGoogleServices: async () => true,
}));
// The countdown never runs, so no timer outlives a test; what counts is only that it was started.
jest.mock('@/state/slices/timer', () => ({
  ...jest.requireActual('@/state/slices/timer'),
  runTimer: jest.fn(),
}));
jest.mock('@/state/navigation', () => ({
  ...jest.requireActual('@/state/navigation'),
  useAppNavigation: () => ({ replace: jest.fn() }),
}));
jest.mock('@/platform/push', () => ({ push: { getToken: async () => 'push-token' } }));

const registration = () => store.getState().registration;
const alert = () => store.getState().common.errorText;

const iranian: CustomerData = {
  nationalCode: '1234567891',
  customerCode: '',
  mobileNumber: '09120000001',
  email: '',
};

beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  // Asking for another SMS takes the customer from the store: the test of resending expects these
  // very fields in the request.
  store.dispatch(registrationActions.setCustomer(iranian));
  await keep({ requestLimit: 100, rateLimitInterval: 5 });
});

const requestSms = async () => {
  const before = sentSms(bank).length;
  store.dispatch(registrationActions.sendSms(smsRequestOf(iranian, true)));
  // Waiting for one more SMS than before, not for just any, lets this be called twice in a test.
  // The newest stands first in the book.
  await waitFor(() => expect(sentSms(bank)).toHaveLength(before + 1));
  await waitFor(() => expect(store.getState().common.loading).toBe(false));
  return sentSms(bank)[0].text;
};
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const enterCodes = (onActivated: () => void) =>
  renderHook(() => useActivationCode(onActivated), { wrapper }).result;
const settled = () => waitFor(() => expect(registration().loading).toBe(false));
/**
 * Counts the codes sent to the bank for checking, whatever came of them.
 */
const checks = () => asked().filter((path) => path.endsWith('validatesms2')).length;

test('the code from the second SMS activates the phone, with one check for each code', async () => {
  const onActivated = jest.fn();
  const field = enterCodes(onActivated);
  const first = await requestSms();
  expect(registration()).toMatchObject({ step: 'VERIFY_BY_SMS', activationTicket: expect.any(String) });
  expect(runTimer).toHaveBeenCalledTimes(1);
  // The second SMS makes the first code void, which is why the bank refuses that one below.
  const second = await requestSms();

  act(() => field.current.readSms(first));
  await settled();
  expect([checks(), alert()]).toEqual([1, 'The activation code is wrong or too old.']);
  // Read from an SMS, the code is checked without the button being pressed.
  act(() => field.current.readSms(second));
  await waitFor(() => expect(onActivated).toHaveBeenCalledTimes(1));
  expect(checks()).toBe(2);
  expect(second).toContain(field.current.code);

  expect(await plainStorage.getItem('activation')).toBe(true);
  expect(await secureStorage.getItem('activationTicket')).toEqual(expect.any(String));
  expect(await secureStorage.getItem('nationalCode')).toBe(iranian.nationalCode);
  // The phone is registered on the side and may finish after onActivated, so this has to be waited
  // for.
  await waitFor(async () =>
    expect(await secureStorage.getItem('deviceIdentifier')).toEqual(expect.any(String)),
  );
});

test('a ninth digit replaces the first, and only the button checks a code again', async () => {
  const field = enterCodes(jest.fn());
  // Pressing with an empty field marks it as incomplete and asks the bank nothing.
  act(() => field.current.handlePress());
  expect([field.current.isIncomplete, checks()]).toEqual([true, 0]);
  // The field reports each change twice.
  for (const text of ['۱۲۳۴۵۶۷۸', '12345678', '123456789', '123456789']) {
    // The Persian and the ASCII digits are one code and give one check. "123456789" becomes
    // "23456789", the second check, and its repetition gives none. Each round waits for the check
    // to end, as changes made during one are ignored.
    act(() => field.current.handleCodeChange(text));
    await settled();
  }
  expect([field.current.code, field.current.isIncomplete, checks()]).toEqual(['23456789', false, 2]);
  // The same code again, but pressed by hand, so this time it does go to the bank.
  act(() => field.current.handlePress());
  await settled();
  expect(checks()).toBe(3);
});

test('a code whose check got no answer may be spent', async () => {
  const sms = await requestSms();
  const code = enterCodes(jest.fn());
  // The bank's answer gets lost on the way, so nobody can tell whether the code was accepted, and
  // the alert has to say so.
  bank.upsets.push({ kind: 'lost', path: 'activation/validatesms2' });
  act(() => code.current.readSms(sms));
  await waitFor(() => expect(alert()).toMatch(/the code may have been used up/));
  await settled();
});

test('a digit too many during the check does not cost the activation', async () => {
  const onActivated = jest.fn();
  const field = enterCodes(onActivated);
  // The empty string is there for the types; the SMS holds eight digits in a row.
  const [code] = (await requestSms()).match(/\d{8}/) ?? [''];
  const answer = hold('activation/validatesms2');
  act(() => field.current.handleCodeChange(code));
  await answer.asked();
  // At any other time the ninth digit would push out the first and start a new check. While one is
  // running, the field keeps the code that the bank is looking at.
  act(() => field.current.handleCodeChange(`${code}1`));
  await answer.release();
  await waitFor(() => expect(onActivated).toHaveBeenCalledTimes(1));
  expect([field.current.code, checks()]).toEqual([code, 1]);
});

// After a slow or lost answer another SMS may be on its way, which would make the old code void,
// so the field stays empty. A refusal sends none, and the code typed before comes back.
test.each([
  { end: 'slow' as const, left: '' },
  { end: 'lost' as const, left: '' },
  { end: 'refusal' as const, left: '12345678' },
])(
  'after a request for another code that ends in $end, "$left" stands in the field',
  async ({ end, left }) => {
    const { result } = renderHook(useVerifyBySms, { wrapper });
    act(() => result.current.handleCodeChange('12345678'));
    await settled();
    bank.upsets.push({ kind: end, path: 'activation/sendsms2', delay: 0 });
    act(() => result.current.sendSms());
    // The field is emptied at once, before the bank answers, and that isn't shown as a fault of
    // the customer.
    expect([result.current.code, result.current.isIncomplete]).toEqual(['', false]);
    await waitFor(() => expect(result.current.isSending).toBe(false));
    // The one check is that of the first typing: putting the code back doesn't send it again.
    expect([result.current.code, checks()]).toEqual([left, 1]);
    // It names the empty code too.
    expect(received().body).toMatchObject({ ...iranian, sendSms: true });
  },
);

test('a late answer leads nobody on who has gone back', async () => {
  const answer = hold('activation/sendsms2');
  store.dispatch(registrationActions.sendSms(smsRequestOf(iranian, true)));
  await answer.asked();
  store.dispatch(registrationActions.changeStep('GET_USER_INFORMATION'));
  // The change of step must free the form immediately, while the answer is still held back.
  expect(store.getState().common.loading).toBe(false);
  await answer.release();
  // Had the saga lived on, the answer would have led to the step where the code is entered.
  expect(registration().step).toBe('GET_USER_INFORMATION');
});

test('without an SMS the way leads to the face', async () => {
  store.dispatch(registrationActions.sendSms(smsRequestOf(iranian, false)));
  await waitFor(() => expect(registration().step).toBe('VERIFY_BY_FACE'));
  // No SMS means no ticket for checking a code; the one for the face is kept in the virtualCounter
  // state instead.
  expect(registration().activationTicket).toBe('');
  expect(store.getState().virtualCounter.vcServicesTicket).toEqual(expect.any(String));
  expect(sentSms(bank)).toEqual([]);
});

test('a refused request leaves the customer where they are, with the reason', async () => {
  store.dispatch(
    registrationActions.sendSms(smsRequestOf({ ...iranian, mobileNumber: '09120000002' }, true)),
  );
  await waitFor(() => expect(alert()).toBe("The mobile number isn't the one the bank knows."));
  expect(registration().step).toBe('GET_USER_INFORMATION');
  await waitFor(() => expect(store.getState().common.loading).toBe(false));
});

const activate = (by: 'sms' | 'face', codes: Partial<CustomerData>, activationTicket?: string) => {
  const callback = jest.fn();
  // The national code is emptied before the given codes are laid over it, so a case with only a
  // customer code names no national code.
  const customer = { ...iranian, nationalCode: '', ...codes };
  store.dispatch(registrationActions.completeActivation({ by, customer, activationTicket, callback }));
  return callback;
};

const [A, B] = ['1234567891', '0452198739'];
const [C, D] = ['700000000005', '700000000006'];

// A stored national code decides first: with A and C stored, A is the same customer but C alone is
// another. Only where no national code is stored does the customer code count. Persian digits
// equal their ASCII ones, and a phone with nothing stored has no former customer to clear away.
test.each([
  { stored: {}, now: { nationalCode: A }, isOther: false },
  { stored: { nationalCode: A }, now: { nationalCode: A }, isOther: false },
  { stored: { nationalCode: '۱۲۳۴۵۶۷۸۹۱' }, now: { nationalCode: A }, isOther: false },
  { stored: { nationalCode: A, customerCode: C }, now: { nationalCode: A }, isOther: false },
  { stored: { nationalCode: A }, now: { nationalCode: B }, isOther: true },
  { stored: { nationalCode: A }, now: { customerCode: C }, isOther: true },
  { stored: { nationalCode: A, customerCode: C }, now: { customerCode: C }, isOther: true },
  { stored: { customerCode: C }, now: { customerCode: C }, isOther: false },
  { stored: { customerCode: C }, now: { customerCode: D }, isOther: true },
  { stored: { customerCode: C }, now: { nationalCode: A }, isOther: true },
])('$now on the phone of $stored: another customer, $isOther', async ({ stored, now, isOther }) => {
  for (const by of ['sms', 'face'] as const) {
    // The round before has stored its own codes, which would make this one start from another
    // customer.
    await secureStorage.clearData();
    await keep({ ...stored, password: 'secret' });
    await plainStorage.setItem('fingerPrintLogin', 'true');
    // The second round adds the same card again, and for the same customer the list still has to
    // hold just one.
    store.dispatch({ type: ADD_CARD_TO_DASHBOARD, payload: { cardNumber: '9900110000000001' } });

    const callback = activate(by, now, 'ticket');
    await waitFor(() => expect(callback).toHaveBeenCalledTimes(1));
    // For another customer the password, the fingerprint login and the cards of the former one
    // must go. A missing entry reads as "" from the secure storage and as null from the plain one.
    expect(await secureStorage.getItem('password')).toBe(isOther ? '' : 'secret');
    expect(await plainStorage.getItem('fingerPrintLogin')).toBe(isOther ? null : 'true');
    expect(store.getState().dashboard.cardList).toHaveLength(isOther ? 0 : 1);
    // Clearing away the former customer must not take the new codes and the ticket with it.
    for (const [key, value] of Object.entries({ ...now, activationTicket: 'ticket' }))
      expect(await secureStorage.getItem(key)).toBe(value);
    expect(await plainStorage.getItem('activation')).toBe(true);
  }
});

test.each([
  { name: 'the bank gives no ticket', by: 'sms', text: 'common.serverError' },
  { name: 'the face brings no ticket', by: 'face', text: 'faceDetection.faceError' },
  { name: 'the phone keeps nothing', by: 'sms', ticket: 'ticket', text: 'common.serverError' },
] as const)('the phone stays as it is when $name', async ({ by, text, ...given }) => {
  // The keychain refuses to write in all three cases, but only the third has a ticket and gets as
  // far as storing it.
  const write = jest.spyOn(keychain, 'setItem').mockRejectedValue(new Error('full'));
  const callback = activate(by, { nationalCode: A }, 'ticket' in given ? given.ticket : undefined);
  // The alert marks the end of the attempt, so the checks below can't pass merely by coming too
  // early.
  await waitFor(() => expect(alert()).toBe(resourcesI18n.t(text)));
  write.mockRestore();
  expect(callback).not.toHaveBeenCalled();
  // The phone must not count as activated when its ticket couldn't be stored.
  expect(await plainStorage.getItem('activation')).toBeNull();
});
