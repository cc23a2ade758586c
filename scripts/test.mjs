import { asTest, check, finish, runTests, sum } from './check.mjs';
import { buildWeb, chromium, freePort, startBank } from './setup.mjs';

const unit = await check();

const built = asTest(await buildWeb());
const bank = await startBank({ PORT: String(await freePort(8890)), WEB_ROOT: 'dist/web', STATE_FILE: '' });
const journeys = await runTests(['--config', 'e2e/jest.config.js'], {
  ...process.env,
  CI: '1',
  APP: bank.address,
  CHROMIUM: await chromium(),
});

finish(sum(unit, built, journeys));
