/*
 * Runs initializeNotifications against a mocked push service and bank, and checks which of the two
 * bank calls it makes. What secureStorage holds beforehand decides the path: a device identifier
 * leads to an update, a mobile number alone to a registration, and neither to no call. The tests
 * share the mocks and the storage, so what an earlier test left has to be cleared or overwritten
 * first.
 */
import { preLoginApi } from '@/api/preLoginApi';
import { push } from '@/platform/push';
import { secureStorage } from '@/storage';
import { initializeNotifications } from './push';

jest.mock('@/platform/localNotification', () => ({ localNotification: {} }));
// There is no hasGoogleServices here, so the tests rely on `os` being 'ios', where
// initializeNotifications skips that check.
jest.mock('@/platform/device', () => ({ getDeviceRecord: async () => ({ brand: 'Olvana' }) }));
jest.mock('@/platform/push', () => ({
  push: {
    getPermission: jest.fn(async () => 1),
    requestPermission: jest.fn(async () => 0),
    getToken: async () => 'push-token',
    onMessage: jest.fn(),
  },
}));
jest.mock('@/api/preLoginApi', () => ({
  preLoginApi: {
    registerDevice: jest.fn(async () => ({ data: { isSuccessful: true, deviceId: 'new-id' } })),
    updateDeviceInfo: jest.fn(async () => ({ data: {} })),
  },
}));

const phone = { brand: 'Olvana', token: 'push-token' };

test.each([
  { knows: 'nothing', stored: {}, keeps: '' },
  {
    knows: 'the mobile number',
    stored: { mobileNumber: '09120000001' },
    registers: { ...phone, mobileNumber: '09120000001' },
    keeps: 'new-id',
  },
  {
    knows: 'the device identifier',
    stored: { deviceIdentifier: 'old-id', mobileNumber: '09120000001' },
    updates: { ...phone, mobileNumber: '09120000001', deviceIdentifier: 'old-id' },
    keeps: 'old-id',
  },
])('a phone that knows $knows', async ({ stored, registers, updates, keeps }) => {
  // Forgets the recorded calls but keeps the implementations given above.
  jest.clearAllMocks();
  await secureStorage.clearData();
  for (const [key, value] of Object.entries(stored)) await secureStorage.setItem(key, value);
  await initializeNotifications();
  // One inner list per call, holding its arguments: [[registers]] is a single call with one
  // argument.
  expect(jest.mocked(preLoginApi.registerDevice).mock.calls).toEqual(registers ? [[registers]] : []);
  expect(jest.mocked(preLoginApi.updateDeviceInfo).mock.calls).toEqual(updates ? [[updates]] : []);
  expect(await secureStorage.getItem('deviceIdentifier')).toBe(keeps);
});

test('asks for permission once it is needed, and registers whatever the answer', async () => {
  // Survives the clearAllMocks below, which drops recorded calls but not a queued answer;
  // resetAllMocks would drop it.
  jest.mocked(push.getPermission).mockResolvedValueOnce(0);
  // Enough to reach updateDeviceInfo, even though requestPermission answers 0.
  await secureStorage.setItem('deviceIdentifier', 'old-id');
  jest.clearAllMocks();
  await initializeNotifications();
  expect(push.requestPermission).toHaveBeenCalledTimes(1);
  expect(preLoginApi.updateDeviceInfo).toHaveBeenCalledTimes(1);
});
