/*
 * Runs `installPackage` on a hand-written installer that records each opening and removal, so a
 * case proves both the right call and the absence of the other.
 */
import { installPackage } from './installer';

const request = {
  address: 'https://bank.test/new.apk',
  fileName: 'KTV2.1.apk',
  title: 'KTV2.1',
  description: '',
  mimeType: 'application/vnd.android.package-archive',
};

// A rejected check counts as false, so the third package is removed too.
test.each([
  ['of our own', async () => true, ['open KTV2.1.apk']],
  ['of anybody else', async () => false, ['remove KTV2.1.apk']],
  ['that nobody can read', () => Promise.reject(new Error('broken')), ['remove KTV2.1.apk']],
])('a package %s', async (_, isOwnPackage, done) => {
  const calls: string[] = [];
  const note = (act: string) => async (path: string) => {
    calls.push(`${act} ${path}`);
  };
  const installer = {
    download: async ({ fileName }: typeof request) => fileName,
    isOwnPackage,
    open: note('open'),
    remove: note('remove'),
  };
  await installPackage(installer, request);
  expect(calls).toEqual(done);
});
