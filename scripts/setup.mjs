import { execFileSync, fork, spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseEnv } from 'node:util';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

/** This shell's, but for a release's values: with them the sandbox's app would talk to the real bank. */
export const environment = Object.fromEntries(
  Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_')),
);

/** For every tool of ours that runs unattended. */
export const quiet = { ...environment, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Node.js 20.19 or later is needed; this is ${process.versions.node}.`);
  process.exit(1);
}

/** Installs the packages when there are none, or when the lock file has changed since. */
export function installPackages() {
  const mark = 'node_modules/.installed';
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return;
  console.log('Installing packages ...');
  execFileSync('npm', ['ci'], { stdio: 'inherit', shell: process.platform === 'win32' });
  writeFileSync(mark, lock);
}

/** Runs a command to its end and gives its exit code; its output goes to the terminal. */
export const run = (command, args, options = {}) =>
  new Promise((resolve) => {
    const child = spawn(command, args, { stdio: 'inherit', env: quiet, ...options });
    child.on('error', () => resolve(127));
    child.on('exit', (code) => resolve(code ?? 1));
  });

export const bin = (name) => join('node_modules', '.bin', name);

const succeeds = (command, args) => {
  try {
    execFileSync(command, args, { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
};

/** The shell without windows comes first: it needs a fraction of a whole browser's time. */
const browsers = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

const onPath = () =>
  browsers
    .flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)))
    .find((file) => existsSync(file));

/** The browser that the journeys drive: the one named or found here, else Debian's, else the driver's own. */
export async function chromium() {
  const found = process.env.CHROMIUM ?? onPath();
  if (found) return found;
  console.log('Installing Chromium ...');
  if (process.getuid?.() === 0 && succeeds('apt-get', ['--version'])) {
    succeeds('apt-get', ['update']);
    if (succeeds('apt-get', ['install', '-y', '--no-install-recommends', browsers[0]])) return onPath();
  }
  const { chromium: own } = await import('playwright-core');
  if (!existsSync(own.executablePath()))
    await run(process.execPath, ['node_modules/playwright-core/cli.js', 'install', 'chromium']);
  return own.executablePath();
}

/** Of the web app's builds, which are all for the sandbox: Expo itself would read a release's `.env` files too. */
export const buildEnvironment = {
  ...quiet,
  ...parseEnv(readFileSync('.env', 'utf8')),
  EXPO_NO_DOTENV: '1',
  NODE_ENV: 'production',
};

const exportWeb = (folder, { project = '.', options = [], stdio = 'inherit' }) =>
  run(
    join(root, bin('expo')),
    ['export', '--platform', 'web', '--output-dir', join(root, folder), ...options],
    { cwd: project, stdio, env: buildEnvironment },
  );

/** Builds the web app as customers of the sandbox get it. */
export const buildWeb = (folder = 'dist/web', project = '.') => exportWeb(folder, { project });

/** Builds it for a look: in a fraction of the time and memory, with readable names in its errors. */
export const buildPlainWeb = (folder) =>
  exportWeb(folder, {
    options: ['--no-minify', '--max-workers', '2'],
    stdio: ['ignore', 'ignore', 'inherit'],
  });

/** Waits until a server that we started answers. */
export async function untilAnswers(address, server) {
  const answers = () =>
    fetch(address).then(
      (answer) => answer.ok,
      () => false,
    );
  while (!(await answers())) {
    if (server.exitCode !== null) throw new Error(`Nothing answers at ${address}.`);
    await new Promise((next) => setTimeout(next, 100));
  }
}

/** Starts a sandbox bank, which ends with this process: in memory and on a free port, unless `env` says otherwise. */
export function startBank(env = {}) {
  const child = fork('sandbox/server.ts', {
    execArgv: ['--import', 'tsx'],
    env: { ...environment, PORT: '0', STATE_FILE: '', ...env },
  });
  return new Promise((resolve, reject) => {
    child.on('message', (bank) => bank.address && resolve({ child, ...bank }));
    child.on('exit', () => reject(new Error('The sandbox bank did not start.')));
  });
}

/** The first free port from the given one on. */
export async function freePort(from) {
  const { createServer } = await import('node:net');
  for (let port = from; ; port++) {
    const free = await new Promise((resolve) => {
      const server = createServer();
      server.once('error', () => resolve(false));
      server.listen(port, () => server.close(() => resolve(true)));
    });
    if (free) return port;
  }
}
