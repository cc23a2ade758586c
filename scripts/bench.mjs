// npm run bench                  all five ratios
// npm run bench -- typing list   only these
// npm run bench -- --built       on the builds of the last run
import { list } from '../bench/list.mjs';
import { englishStartUp, startUp } from '../bench/startUp.mjs';
import { statement } from '../bench/statement.mjs';
import { typing } from '../bench/typing.mjs';
import { buildWeb, chromium, installPackages, startBank } from './setup.mjs';

installPackages();

/**
 * Loaded here and not at the top, where the import would run before installPackages could supply
 * the package.
 */
const { chromium: driver } = await import('playwright-core');
const measures = { 'start-up': startUp, 'English start-up': englishStartUp, typing, statement, list };
const projects = { app: '.', floor: 'bench/floor', field: 'bench/field' };

const wishes = process.argv.slice(2);
/**
 * Words that match no measure are ignored, and if none matches, all run. A name with a space must
 * arrive as one quoted argument.
 */
const named = Object.keys(measures).filter((name) => wishes.includes(name));

const addresses = {};
for (const [name, project] of Object.entries(projects)) {
  const folder = `dist/bench/${name}`;
  // buildWeb gives an exit code, so anything but 0 ends the run before a bank starts on that
  // folder.
  if (!wishes.includes('--built') && (await buildWeb(folder, project))) process.exit(1);
  const bank = await startBank({ WEB_ROOT: folder, LONG_LISTS: '5,500', LONG_STATEMENT: '1200' });
  addresses[name] = bank.address;
}

const browser = await driver.launch({ executablePath: await chromium() });
for (const name of named.length ? named : Object.keys(measures)) {
  const { times, note } = await measures[name]({ browser, ...addresses });
  const [own, base] = times;
  // Times of 300 and 200 ms print as ratio 1.50.
  console.log(
    `${name} ratio ${(own / base).toFixed(2)}  (${own.toFixed(0)} ms / ${base.toFixed(0)} ms; ${note})`,
  );
}
await browser.close();
// The banks are child processes that would otherwise keep this one running.
process.exit();
