import { execFile } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

export const root = join(__dirname, '..');

/** Time for a build with nothing cached, on a busy machine. */
export const BUILD_TIME = 900_000;

const quiet = {
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Jest has set what `.env` holds. Beside that may lie a release's settings.
  EXPO_NO_DOTENV: '1',
  NODE_NO_WARNINGS: '1',
};

/** Runs Expo's command line and gives what it has printed; rejects with it when it fails. */
export const expo = (args: string[], cwd = root) =>
  promisify(execFile)(process.execPath, [join(root, 'node_modules/expo/bin/cli'), ...args], {
    cwd,
    env: { ...process.env, NODE_ENV: 'production', ...quiet },
  });

/** A folder that lasts as long as the test file runs. */
export function scratchFolder(parent = tmpdir()) {
  const folder = mkdtempSync(join(parent, 'phone-'));
  afterAll(() => rmSync(folder, { recursive: true, force: true }));
  return folder;
}
