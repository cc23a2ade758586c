import { rmSync } from 'node:fs';
import { check, countTests, finish } from './check.mjs';
import { bin, buildWeb, chromium, freePort, run, startBank } from './setup.mjs';

const unit = await check();

const built = await buildWeb();
const bank = await startBank({ PORT: String(await freePort(8890)), WEB_ROOT: 'dist/web', STATE_FILE: '' });
const results = 'node_modules/.cache/journeys.json';
rmSync(results, { force: true });
const code = await run(bin('jest'), ['--config', 'e2e/jest.config.js', '--json', `--outputFile=${results}`], {
  env: { ...process.env, CI: '1', APP: bank.address, CHROMIUM: await chromium() },
});
const journeys = countTests(results, code, [built]);

finish({ passed: unit.passed + journeys.passed, failed: unit.failed + journeys.failed });
