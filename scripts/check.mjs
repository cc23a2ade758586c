import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { bin, installPackages, run } from './setup.mjs';

/** Types, linter and unit tests: quick enough to run before every commit. */
export async function check() {
  installPackages();
  const steps = await Promise.all([run(bin('tsc'), ['--noEmit']), run(bin('biome'), ['check'])]);
  return sum(...steps.map(asTest), await runTests(['--silent']));
}

/** Runs the test runner to its end and counts. */
export async function runTests(options, env = process.env) {
  const folder = 'node_modules/.cache';
  const results = `${folder}/tests.json`;
  mkdirSync(folder, { recursive: true });
  rmSync(results, { force: true });
  const code = await run(bin('jest'), [...options, '--json', `--outputFile=${results}`], { env });
  if (!existsSync(results)) return asTest(1);
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
    readFileSync(results, 'utf8'),
  );
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  return { passed: numPassedTests, failed: code && !failed ? 1 : failed };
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

if (process.argv[1]?.endsWith('check.mjs')) finish(await check());
