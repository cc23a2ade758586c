import { asTest, check, finish, runJourneys, runTests, sum } from './check.mjs';
import { buildWeb } from './setup.mjs';

const unit = await check();

const built = asTest(await buildWeb());
const journeys = await runJourneys('dist/web', 4, ['--testPathIgnorePatterns=\\.scratch\\.']);
const phones = await runTests(['--config', 'phone/jest.config.js']);

finish(sum(unit, built, journeys, phones));
