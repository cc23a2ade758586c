/*
 * Describes the device to the app when it runs in a browser: the values are fixed, except the id
 * from `keptId`.
 */
import type { DeviceRecord } from './device';
import { keptId } from './keptId';

export const getDeviceRecord = async (): Promise<DeviceRecord> => ({
  buildId: 'browser',
  brand: 'browser',
  buildNumber: '1',
  carrier: '',
  lastUpdateTime: 0,
  deviceId: await keptId('browserDeviceId'),
  systemVersion: '1',
  version: '2.0',
});

export const deviceModel = () => 'Browser';

export const hasGoogleServices = async () => true;
