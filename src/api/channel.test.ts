import { isConnected } from '@/platform/network';
import * as phone from '@/platform/os';
import { expo } from '../../app.json';
import { versionTag } from './baseUrl';
import { conditionalCall, conditionalCallSmsi } from './channel';

jest.mock('@/platform/os', () => ({ __esModule: true, os: 'android' }));
jest.mock('@/platform/network');

test.each([
  { os: 'android', online: true, calls: 'conditionalCall' },
  { os: 'android', online: false, calls: 'conditionalCallSmsi' },
  { os: 'ios', online: false, calls: 'conditionalCall' },
] as const)('$os, online $online: $calls runs', async ({ os, online, calls }) => {
  jest.replaceProperty(phone, 'os', os);
  jest.mocked(isConnected).mockResolvedValue(online);
  const ran: string[] = [];
  await conditionalCall(() => ran.push('conditionalCall'));
  await conditionalCallSmsi(() => ran.push('conditionalCallSmsi')).catch(() => {});
  expect(ran).toEqual([calls]);
});

test('an Android app says so, and names the version that is released', () =>
  expect(versionTag).toBe(`KTA-${expo.version}`));
