/*
 * Runs the deferred start with push failing in each test, so that every case also shows that one
 * failed task doesn't hold back the others. The table checks when an update is offered, the last
 * test when the kept state is written again.
 */
import { checkForUpdate } from '@/domain/update/appUpdate';
import { settings } from '@/platform/settings';
import { plainStorage } from '@/storage';
import { cryptoService } from '@/storage/cryptoService';
import { runDeferredStartup } from './deferredStart';

jest.mock('./push', () => ({ initializeNotifications: () => Promise.reject(new Error('no push')) }));
jest.mock('@/domain/update/appUpdate', () => ({ checkForUpdate: jest.fn() }));

const writeAll = jest.fn(async () => {});
const offer = jest.fn();
beforeEach(() => jest.clearAllMocks());

test.each([
  [false, false, 0],
  [true, false, 1],
  [false, true, 1],
])('forced %s, available %s', async (currenVersionForceUpdate, canUpgradeCurrenVersion, offers) => {
  const details = { currenVersionForceUpdate, canUpgradeCurrenVersion };
  jest.mocked(checkForUpdate).mockResolvedValue(details as Awaited<ReturnType<typeof checkForUpdate>>);
  await runDeferredStartup({ writeAll }, offer);
  expect(offer).toHaveBeenCalledTimes(offers);
  // Without outdated entries in storage the cleanup has removed nothing, so the kept state is left
  // alone.
  expect(writeAll).not.toHaveBeenCalled();
});

test('writes the kept state anew after removing outdated entries, whatever else fails', async () => {
  jest.mocked(checkForUpdate).mockRejectedValue('no network');
  // The slice is laid down under its plain name and under that name encrypted with the migration
  // key. With these in storage the cleanup reports a removal, which must lead to exactly one
  // `writeAll`.
  const twin = cryptoService.encryptAes('dashboard', settings.migrationKey);
  for (const name of ['dashboard', twin]) await plainStorage.setItem(`persist:${name}`, 'old');
  await runDeferredStartup({ writeAll }, offer);
  expect(writeAll).toHaveBeenCalledTimes(1);
});
