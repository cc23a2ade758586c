/*
 * Checks which settings stop a build, what the bundler's cache key depends on, and what Expo reads
 * beside a release's settings file. The cases start from one complete release and change only what
 * they are about, so that no other fault gets in. The last test starts processes of its own,
 * because each needs its own environment.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const { checkSettings, fingerprint } = require('./buildSettings');

/**
 * Has all required settings but none of the optional addresses, so the first test also shows that
 * a release can do without those.
 */
const release = {
  ENVIRONMENT: 'production',
  API_HOST: 'https://bank.test',
  PRODUCTION_HOST: 'https://bank.test',
  PREPRODUCTION_HOST: 'https://pre.bank.test',
  APP_PAGE: 'https://bank.test/app',
  PUBLIC_SITE: 'https://bank.test',
  WEB_COUNTER: 'https://counter.bank.test',
  MAP_TILES: 'https://tiles.bank.test/{z}/{x}/{y}.png',
  SURVEY_URL: 'https://survey.test',
  SERVICE_NUMBER: '021-12345678',
  REDUX_KEY: 'one',
  MIGRATION_KEY: 'two',
  AES_MASK: '0123456789abcdef0123456789ABCDEF',
  GET_PERSONAL_INFO_SECRET: 'four',
  CUSTOMER_CIF: '123456789012',
};

/**
 * Changes win over the release, and an undefined one counts as not set.
 */
const environment = (changes: object = {}) =>
  Object.fromEntries(
    Object.entries({ ...release, ...changes }).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value]),
  );

test('builds a release', () => {
  expect(() => checkSettings(environment())).not.toThrow();
});

// Each text is only a part of the error's message. The sandbox's values come from this process's
// environment, which has to agree with `.env`.
test.each([
  ['API_HOST is not set', { API_HOST: undefined }],
  ['SERVICE_NUMBER is not set', { SERVICE_NUMBER: undefined }],
  ['API_HOST is no https address', { API_HOST: 'http://bank.test' }],
  ['TEST_HOST is no https address', { TEST_HOST: 'test.bank.test' }],
  ["REDUX_KEY is the sandbox's", { REDUX_KEY: process.env.EXPO_PUBLIC_REDUX_KEY }],
  ["PRODUCTION_HOST is the sandbox's", { PRODUCTION_HOST: process.env.EXPO_PUBLIC_PRODUCTION_HOST }],
  ['AES_MASK has the wrong form', { AES_MASK: 'release-key' }],
  ['CUSTOMER_CIF has the wrong form', { CUSTOMER_CIF: '12345678901' }],
])('refuses to build: %s', (fault, changes) => {
  expect(() => checkSettings(environment(changes))).toThrow(fault);
});

const buildSandbox = (host?: string) => () =>
  checkSettings(environment({ ENVIRONMENT: 'sandbox', API_HOST: host }));

test.each([
  undefined,
  '',
  'http://localhost:8080',
  'http://192.168.1.5',
  'http://[::1]',
  'https://bank.test/',
])('builds a sandbox that talks to "%s"', (host) => expect(buildSandbox(host)).not.toThrow());

test.each([
  'https://mobile.olvana.example/',
  'https://preproduction.olvana.example',
  'http://172.32.0.1',
  'http://localhost@bank.example',
  'http://localhost.bank.example',
  'localhost:8080',
])('refuses to build a sandbox that talks to "%s"', (host) =>
  expect(buildSandbox(host)).toThrow('API_HOST is no local or private server'),
);

test("the bundler's cache goes by the settings, and by nothing else in the environment", () => {
  expect(fingerprint(environment({ REDUX_KEY: 'other' }))).not.toBe(fingerprint(environment()));
  expect(fingerprint({ TERM: 'dumb', ...environment() })).toBe(fingerprint(environment()));
});

test('a build for tests takes no settings from the file of a release', () => {
  const folder = mkdtempSync(join(tmpdir(), 'release-'));
  writeFileSync(join(folder, '.env.production.local'), 'EXPO_PUBLIC_API_HOST=https://bank.test');
  /** What Expo finds for a build with this environment, in such a folder. */
  const read = `
    require('@expo/env').load(process.argv[1], { silent: true });
    console.log(process.env.EXPO_PUBLIC_ENVIRONMENT, process.env.EXPO_PUBLIC_API_HOST);`;
  // The given environment replaces the inherited one, so this run's own settings can't leak in.
  // The working directory lets the scripts find the project's packages and `./scripts`.
  const run = (script: string, env: object) =>
    execFileSync(process.execPath, ['-e', script, folder], {
      cwd: join(__dirname, '..'),
      env: { NODE_ENV: 'production', ...env },
      encoding: 'utf8',
    }).trim();
  const tests = run(
    "import('./scripts/setup.mjs').then((setup) => console.log(JSON.stringify(setup.buildEnvironment)))",
    {},
  );
  // The first result proves that Expo does read the file. Without it, the second would also pass
  // if the file were never found.
  expect([run(read, {}), run(read, JSON.parse(tests))]).toEqual([
    'undefined https://bank.test',
    'sandbox undefined',
  ]);
  rmSync(folder, { recursive: true });
});
