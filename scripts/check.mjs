import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { bin, chromium, installPackages, root, run, startBank } from './setup.mjs';

/** Types, linter and unit tests: quick enough to run before every commit. With paths, of those alone. */
export async function check(paths = []) {
  installPackages();
  const linted = run(bin('biome'), ['check', '--no-errors-on-unmatched', ...paths]);
  const steps = { 'type check': checkTypes(paths), linter: await linted };
  // A file brings the tests that stand beside it under its name.
  const tests = paths.map((path) => path.replace(/\.tsx?$/, '\\.'));
  const some = paths.length ? ['--maxWorkers=2', '--passWithNoTests', ...tests] : [];
  const tested = await runTests(['--silent', ...some]);
  // What they have found has scrolled away by now.
  for (const [name, code] of Object.entries(steps)) if (code) console.log(`The ${name} failed: see above.`);
  return sum(...Object.values(steps).map(asTest), tested);
}

/** The compiler always reads everything; what it finds outside the paths is left out. */
function checkTypes(paths) {
  const { status, stdout } = spawnSync(bin('tsc'), ['--noEmit', '--pretty', 'false'], {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  if (!stdout) return status ?? 1;
  const errors = stdout.trimEnd().split(/\n(?=\S)/);
  // Bad syntax counts wherever it is: the compiler then checks no types at all.
  const isElsewhere = (error) =>
    /^\S+: error TS(?!1[01]\d\d:)/.test(error) && !paths.some((path) => error.startsWith(path));
  const found = paths.length ? errors.filter((error) => !isElsewhere(error)) : errors;
  for (const error of found) console.log(error);
  return found.length;
}

/** Runs the test runner to its end and counts. */
export async function runTests(options, env = process.env) {
  const folder = mkdtempSync(join(tmpdir(), 'tests-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const results = join(folder, 'results.json');
  const code = await run(bin('jest'), [...options, '--json', `--outputFile=${results}`], { env });
  if (!existsSync(results)) return asTest(1);
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
    readFileSync(results, 'utf8'),
  );
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  return { passed: numPassedTests, failed: code && !failed ? 1 : failed };
}

/** Runs journeys against the web app in `folder`. Each worker has a bank of its own. */
export async function runJourneys(folder, workers, options) {
  const banks = await Promise.all(Array.from({ length: workers }, () => startBank({ WEB_ROOT: folder })));
  return runTests(['--config', 'e2e/jest.config.js', `--maxWorkers=${workers}`, ...options], {
    ...process.env,
    CI: '1',
    APPS: banks.map(({ address }) => address).join(','),
    CHROMIUM: await chromium(),
  });
}

/** A step that is no test run: it counts only when it fails. */
export const asTest = (exitCode) => ({ passed: 0, failed: exitCode ? 1 : 0 });

export const sum = (...runs) => ({
  passed: runs.reduce((all, { passed }) => all + passed, 0),
  failed: runs.reduce((all, { failed }) => all + failed, 0),
});

export function finish({ passed, failed }) {
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

if (process.argv[1]?.endsWith('check.mjs')) {
  const paths = process.argv.slice(2).map((path) => relative(root, path));
  const unknown = paths.filter((path) => !existsSync(join(root, path)));
  for (const path of unknown) console.error(`There is no ${path}.`);
  finish(unknown.length ? asTest(1) : await check(paths.includes('') ? [] : paths));
}
