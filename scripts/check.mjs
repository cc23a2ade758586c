import { existsSync, readFileSync } from 'node:fs';
import { bin, installPackages, run } from './setup.mjs';

/** Types, linter and unit tests: quick enough to run before every commit. */
export async function check() {
  installPackages();
  const results = 'node_modules/.cache/unit-tests.json';
  const [types, lint, tests] = [
    ...(await Promise.all([run(bin('tsc'), ['--noEmit']), run(bin('biome'), ['check'])])),
    await run(bin('jest'), ['--json', `--outputFile=${results}`]),
  ];
  return countTests(results, tests, [types, lint]);
}

/** Adds up a test run; a failed step beside the tests counts as one failure. */
export function countTests(file, exitCode, steps = []) {
  const broken = steps.filter((code) => code !== 0).length;
  if (!existsSync(file)) return { passed: 0, failed: broken + 1 };
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
    readFileSync(file, 'utf8'),
  );
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  return { passed: numPassedTests, failed: broken + (exitCode !== 0 ? Math.max(failed, 1) : failed) };
}

export const finish = ({ passed, failed }) => {
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
};

if (process.argv[1]?.endsWith('check.mjs')) finish(await check());
