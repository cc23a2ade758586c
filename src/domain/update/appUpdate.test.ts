/*
 * Checks how the app learns of a new version and how it gets it, as on Android with API level 34.
 * The installer, links and permissions are mocks, and their calls show which way was taken.
 */
import { preLoginApi } from '@/api/preLoginApi';
import { resourcesI18n } from '@/i18n';
import { installPackage, packageInstaller } from '@/platform/installer';
import { openLink } from '@/platform/openLink';
import { askPermissions } from '@/platform/permissions';
import { checkForUpdate, downloadApkAndInstallIt } from './appUpdate';

jest.mock('@/platform/os', () => ({ os: 'android', apiLevel: 34 }));
jest.mock('@/platform/openLink', () => ({ openLink: jest.fn(async () => {}) }));
jest.mock('@/platform/permissions', () => ({ askPermissions: jest.fn(async () => true) }));
jest.mock('@/platform/installer', () => ({
  packageInstaller: jest.fn(() => ({})),
  installPackage: jest.fn(async () => {}),
}));

// Forgets the calls but keeps the implementations given above.
beforeEach(() => jest.clearAllMocks());

test('the answer about a new version, or a text', async () => {
  const ask = jest.spyOn(preLoginApi, 'checkForUpdate');
  const answer = (body: object) => ask.mockResolvedValueOnce({ data: body } as never);
  answer({ isSuccessful: true, message: '', newVersionNo: '2.1' });
  expect(await checkForUpdate()).toEqual({ newVersionNo: '2.1' });
  answer({ isSuccessful: false, message: 'No' });
  // The rejection is the plain text to be shown, not an `Error`, so `toBe` can compare it.
  await expect(checkForUpdate()).rejects.toBe('No');
  ask.mockRejectedValueOnce(new Error('Network Error'));
  await expect(checkForUpdate()).rejects.toBe(resourcesI18n.t('common.noInternet'));
});

// The version becomes part of the file's name, so a slash in it turns into an underscore: `../x`
// gives `KTV.._x.apk`.
test.each([
  ['2.1', 'KTV2.1.apk'],
  ['../x', 'KTV.._x.apk'],
])('downloads version %s', async (version, fileName) => {
  await downloadApkAndInstallIt('https://bank.test/app.apk', version);
  expect(jest.mocked(installPackage).mock.calls).toMatchObject([[{}, { fileName, title: fileName }]]);
  expect(openLink).not.toHaveBeenCalled();
});

test('downloads nothing over an open connection', async () => {
  // With `http` in place of `https` the address is neither installed from nor opened.
  await downloadApkAndInstallIt('http://bank.test/app.apk', '2.1');
  expect(installPackage).not.toHaveBeenCalled();
  expect(openLink).not.toHaveBeenCalled();
});

test('a build that can install nothing opens the address and asks for no access', async () => {
  // No installer for this one call: the address is opened instead, before any permission is asked
  // for.
  jest.mocked(packageInstaller).mockReturnValueOnce(undefined);
  await downloadApkAndInstallIt('https://bank.test/app.apk', '2.1');
  expect(openLink).toHaveBeenCalledWith('https://bank.test/app.apk');
  expect(askPermissions).not.toHaveBeenCalled();
});
