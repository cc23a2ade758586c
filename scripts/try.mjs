/*
 * Serves one named web build from a bank of its own, either to run journeys against it or to keep
 * it open for a browser. The name picks the folder under `dist`, so builds with different names
 * stay apart.
 */
import { existsSync } from 'node:fs';
import { finish, runJourneys } from './check.mjs';
import { buildPlainWeb, installPackages, startBank } from './setup.mjs';

const usage = `npm run try -- NAME [--built] [JOURNEY ... [-t TITLE]]

Builds the web app into dist/NAME, with a bank of its own in memory. Runs the journeys and ends; without
any it stays up. --built takes the last build of that name. SHOTS=FOLDER keeps the journeys' screenshots.`;

const given = process.argv.slice(2);
/**
 * `demo --built login -t Title` gives the name `demo` and passes on `login -t Title`.
 */
const [name = '', ...journeys] = given.filter((word) => word !== '--built');
if (!/^\w[\w-]*$/.test(name)) {
  console.error(usage);
  process.exit(1);
}

installPackages();
const folder = `dist/${name}`;
// Without an earlier `index.html`, `--built` builds all the same.
if (!given.includes('--built') || !existsSync(`${folder}/index.html`)) {
  console.log(`Building ${folder} ...`);
  if (await buildPlainWeb(folder)) process.exit(1);
}

if (journeys.length) finish(await runJourneys(folder, 1, journeys));

const { address } = await startBank({ WEB_ROOT: folder });
console.log(`Olvana Bank   ${address}   (until Ctrl-C, or the end of process ${process.pid})`);
