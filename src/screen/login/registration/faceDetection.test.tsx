/*
 * Tests identification by face in two halves. The first runs the sagas against the bank of the
 * tests, from the request that brings a ticket to the start of the film or the alert that replaces
 * it. The second plays the film's part: it takes the callbacks that a hook gave to liveness.setUp
 * and calls onLivenessResult with the texts a film may end with. The store is shared, so a test
 * first sets the ticket or the step it depends on.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useFaceDetection } from '@/domain/face/useFaceDetection';
import { resourcesI18n } from '@/i18n';
import { type LivenessSetup, liveness } from '@/platform/liveness';
import { asked, bank, hold, keep, store } from '@/screen/testing';
import { virtualCounterActions } from '@/state/slices/virtualCounter';
import { faceDetectionActions } from './faceDetectionSlice';
import { REQUEST_STEP, registrationActions, smsRequestOf } from './registrationSlice';
import { useVerifyByFace } from './useVerifyByFace';
import './faceDetectionSagas';
import './registrationSagas';

jest.mock('@/platform/device', () => ({ deviceModel: () => 'Phone' }));
// No film is made: start only records the ticket it gets, and setUp keeps the callbacks within
// reach of the tests. It returns a function because its stub has to give the hook one.
jest.mock('@/platform/liveness', () => ({
  liveness: { setUp: jest.fn(() => () => {}), start: jest.fn(), getTicket: jest.fn() },
}));
jest.mock('@/state/slices/timer', () => ({
  ...jest.requireActual('@/state/slices/timer'),
  runTimer: jest.fn(),
}));

jest.mock('@/state/navigation', () => ({
  ...jest.requireActual('@/state/navigation'),
  useAppNavigation: () => ({ replace: jest.fn() }),
}));

const film = jest.mocked(liveness);

beforeEach(() => {
  // This clears the recorded calls but not the stubs, so setUp still returns its function and
  // lastCall can't be left over from an earlier test.
  jest.clearAllMocks();
  return resourcesI18n.changeLanguage('en');
});

const NATIONAL_CODE = '1234567891';
/**
 * For this code the bank of the tests wants the serial of the card; for the other one filming
 * starts without it.
 */
const WITH_SERIAL = '1284930718';

/** Opens a case for somebody who has begun to register, and gives what the customer sees. */
async function identify(nationalCode: string, mobileNumber: string, nationalCardSerial = '') {
  await keep({ requestLimit: 100, rateLimitInterval: 5 });
  // Emptied first, or the wait below would be content with the ticket of an earlier test.
  store.dispatch(virtualCounterActions.setVCServicesTicket(''));
  const customer = { nationalCode, mobileNumber, customerCode: '', email: '' };
  // The false asks for no SMS; the answer then brings the ticket that fetchRegister sends along.
  store.dispatch(registrationActions.sendSms(smsRequestOf(customer, false)));
  await waitFor(() => expect(store.getState().virtualCounter.vcServicesTicket).not.toBe(''));

  const callback = jest.fn();
  store.dispatch(faceDetectionActions.fetchRegister({ nationalCode, nationalCardSerial, callback }));
  await waitFor(() => expect(asked()).toContain('FaceDetection/Register'));
  // The saga clears loading in its finally, after it has shown any failure, so the error text read
  // next already belongs to this case.
  await waitFor(() => expect(store.getState().faceDetection.loading).toBe(false));
  const { errorText } = store.getState().common;
  return { callback, errorText };
}

test("films the face with the ticket of the bank's answer", async () => {
  const { callback } = await identify(NATIONAL_CODE, '09120000001');
  expect(film.start).toHaveBeenCalledWith(store.getState().virtualCounter.vcServicesTicket);
  expect(callback).not.toHaveBeenCalled();
});

// The serial page is asked for only when no serial was sent and the bank did answer. So a wrong
// "ABCDEFGHI" gives an alert but no callback, and a broken connection gives neither callback nor
// film.
test.each([
  { name: 'the bank wants the serial', serial: '', asksSerial: true, text: /enter the serial/ },
  { name: 'the serial is wrong', serial: 'ABCDEFGHI', asksSerial: false, text: /serial .* is wrong/ },
  { name: 'the bank refuses', kind: 'refusal', serial: '', asksSerial: true, text: /can't be done/ },
  { name: 'the connection breaks', kind: 'lost', serial: '', asksSerial: false, text: /in the server/ },
] as const)('tells why nothing is filmed when $name', async ({ serial, asksSerial, text, ...upset }) => {
  // The first two cases need no upset: the code WITH_SERIAL alone makes the bank ask for a serial
  // or refuse the wrong one.
  if (upset.kind) bank.upsets.push({ kind: upset.kind, path: 'FaceDetection/Register' });
  const { callback, errorText } = await identify(WITH_SERIAL, '09120000004', serial);
  expect(errorText).toMatch(text);
  expect(callback).toHaveBeenCalledTimes(asksSerial ? 1 : 0);
  expect(film.start).not.toHaveBeenCalled();
});

test('who has gone back is not asked for the serial', async () => {
  const answer = hold('FaceDetection/Register');
  const asking = identify(WITH_SERIAL, '09120000004');
  // The step may change only once the request is under way, otherwise the test wouldn't meet an
  // answer that comes too late.
  await answer.asked();
  store.dispatch(registrationActions.changeStep('GET_USER_INFORMATION'));
  await answer.release();
  // Identify can finish at all because the saga clears loading even when the change of step ends
  // it.
  expect((await asking).callback).not.toHaveBeenCalled();
});

function watch() {
  const heard = { setErr: jest.fn(), setLoading: jest.fn(), onSuccess: jest.fn() };
  renderHook(() => useFaceDetection(NATIONAL_CODE, heard.setErr, heard.setLoading, heard.onSuccess));
  // The hook has registered its callbacks by the time renderHook returns, so the last call is its
  // own.
  const setup = film.setUp.mock.lastCall?.[0] as LivenessSetup;
  return { ...heard, setup };
}

// Capitals and blanks don't matter in " SPO of ", yet the longer "spoof attack" counts as unknown.
// The last value tells whether the bank may have received the film although its answer never came.
test.each([
  ['Internet Error', 'Internet connection error', true],
  ['sendError', 'Error in sending data', true],
  ['send error: failed', 'Identification error', true],
  [' SPO of ', 'Identification error', false],
  ['spoof attack', 'Unknown error', false],
  ['FaceVerification_NotVerify', 'Both Pictures are not belong to one person', false],
  ['some error', 'Code 900, please try again', false],
])('the result "%s" is told as "%s"; an answer may be lost: %s', async (result, text, isLost) => {
  const { setup, setErr, onSuccess } = watch();
  await act(async () => setup.onLivenessResult(result));
  expect(setErr).toHaveBeenCalledWith(text, isLost);
  expect(onSuccess).not.toHaveBeenCalled();
});

// After a plain failure the customer can film again on the same step. When an answer may be lost,
// they go back to REQUEST_STEP.
test.each([
  { result: 'fail', step: 'VERIFY_BY_FACE' },
  { result: 'send error', step: REQUEST_STEP },
])('after "$result" the customer goes on at $step', async ({ result, step }) => {
  store.dispatch(registrationActions.changeStep('VERIFY_BY_FACE'));
  renderHook(useVerifyByFace, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => film.setUp.mock.lastCall?.[0].onLivenessResult(result));
  expect(store.getState().registration.step).toBe(step);
});

test('a success counts only with the ticket that proves it', async () => {
  const { setup, setErr, onSuccess } = watch();
  film.getTicket.mockResolvedValueOnce('ticket');
  await act(async () => setup.onLivenessResult('faceVerification_VerifySuccess'));
  // Comparing the whole list of calls proves both the ticket and that there was just one call.
  expect(onSuccess.mock.calls).toEqual([['ticket']]);
  expect(setErr).not.toHaveBeenCalled();

  // The film reports success again, but its ticket can't be read, so this counts as a lost answer
  // and onSuccess stays at one call.
  film.getTicket.mockRejectedValueOnce(new SyntaxError('not JSON'));
  await act(async () => setup.onLivenessResult('success'));
  expect(setErr).toHaveBeenCalledWith('Unknown error', true);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
