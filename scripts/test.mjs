import { asTest, check, finish, runJourneys, runTests, sum } from './check.mjs';
import { buildWeb, quiet } from './setup.mjs';

const unit = await check();

const built = asTest(await buildWeb());
const journeys = await runJourneys('dist/web', 4, ['--testPathIgnorePatterns=\\.scratch\\.']);
// Each in a process of its own: Jest would kill workers as large as these while they end, and report a leak.
const phones = await Promise.all(
  ['Android', 'iOS', 'Builds'].map((project) =>
    runTests(
      ['--config', 'phone/jest.config.js', '--runInBand', '--verbose=false', '--selectProjects', project],
      quiet,
    ),
  ),
);

finish(sum(unit, built, journeys, ...phones));
