/*
 * Tests that the phone gets its identifier from the bank and keeps it, and that nothing is kept
 * when a step on the way fails. The device and push modules are replaced, while the request and
 * the secure storage are the ones of the test setup.
 */
import { runSaga } from 'redux-saga';
import { hasGoogleServices } from '@/platform/device';
import { push } from '@/platform/push';
import { asked, fetchMock, keep, received } from '@/screen/testing';
import { secureStorage } from '@/storage';
import { registerDevice } from './pushNotification';

jest.mock('@/platform/device', () => ({
  getDeviceRecord: async () => ({ brand: 'Olvana' }),
  hasGoogleServices: jest.fn(async () => true),
}));
jest.mock('@/platform/push', () => ({ push: { getToken: jest.fn(async () => 'push-token') } }));

/**
 * There is no store behind the saga, so registerDevice can neither put an action nor select state.
 */
const register = () => runSaga({}, registerDevice).toPromise();

test('the bank gives the phone an identifier', async () => {
  await keep({ mobileNumber: '09120000001' });
  await register();
  expect(asked()).toEqual(['registration/devices']);
  expect(received().path).toBe('registration/devices?lang=fa');
  // The mobile number comes from storage, the brand from the device record, and nothing else may
  // be sent.
  expect(received().body).toEqual({ brand: 'Olvana', mobileNumber: '09120000001', token: 'push-token' });
  expect(await secureStorage.getItem('deviceIdentifier')).toEqual(expect.any(String));
});

// Without services or a token no request goes out at all; in the last case the bank answers with
// success but names no identifier.
test.each([
  ['Google services', () => jest.mocked(hasGoogleServices).mockResolvedValueOnce(false), 0],
  ['a push token', () => jest.mocked(push.getToken).mockResolvedValueOnce(''), 0],
  ['an identifier', () => fetchMock.mockResolvedValueOnce(new Response('{"isSuccessful":true}')), 1],
])('without %s nothing is stored', async (_, lack, requests) => {
  lack();
  await register();
  expect(asked()).toHaveLength(requests);
  expect(await secureStorage.getItem('deviceIdentifier')).toBe('');
});
