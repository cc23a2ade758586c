import { NativeModules } from 'react-native';
import { installPackage } from './installer';

const request = {
  address: 'https://bank.test/new.apk',
  fileName: 'KTV2.1.apk',
  title: 'KTV2.1',
  description: '',
  mimeType: 'application/vnd.android.package-archive',
};

test.each([
  ['our own', true, 'opened', ['open']],
  ["anybody else's", false, 'refused', ['remove']],
])('a package of %s', async (_, isOwn, answer, done) => {
  const calls: string[] = [];
  NativeModules.PackageInstaller = {
    download: async ({ fileName }: typeof request) => fileName,
    isOwnPackage: async () => isOwn,
    open: async () => calls.push('open'),
    remove: async () => calls.push('remove'),
  };
  expect(await installPackage(request)).toBe(answer);
  expect(calls).toEqual(done);
});

test('a build without the installer says so', async () => {
  NativeModules.PackageInstaller = undefined;
  expect(await installPackage(request)).toBe('NOT_AVAILABLE');
});
