import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createBank } from '../sandbox/bank';
import { BUILD_TIME, expo, root, scratchFolder } from './expo';
import { startPhone } from './standIn/phone';

// Only these tests run what the bundler makes for phones: inlined imports, minified names, the settings.

// Expo exports into the project only.
mkdirSync(join(root, 'dist'), { recursive: true });
const output = scratchFolder(join(root, 'dist'));

beforeAll(
  () =>
    expo(['export', '--platform', 'android', '--platform', 'ios', '--no-bytecode', '--output-dir', output]),
  BUILD_TIME,
);

function bundleFor(os: string) {
  const folder = join(output, '_expo/static/js', os);
  const [file, ...others] = readdirSync(folder);
  expect(others).toEqual([]);
  return readFileSync(join(folder, file), 'utf8');
}

test.each(['android', 'ios'])('the release bundle for %s logs in and shows a balance', async (os) => {
  const phone = startPhone(bundleFor(os), {
    bank: createBank(),
    plain: { lang: '"en"', activation: 'true' },
    secure: { activationTicket: 'a"registered"' },
  });
  try {
    await phone.type('Username', 'direct');
    await phone.type('Password', 'demo1234');
    await phone.press('Login');
    await phone.press('Show Balance');
    await phone.see('96,450,000');
    await phone.press('Cards');
    await phone.see('Debit card');
    expect(phone.complaints).toEqual([]);
  } finally {
    phone.switchOff();
  }
});
