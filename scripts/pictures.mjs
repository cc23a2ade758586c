/**
 * Takes a picture of every page, in both languages and at two widths, and prints what is cut and what an
 * accessibility checker finds serious. `e2e/pictures/ways` says how a page gets its data; ROUTE.2.png is its
 * second tab, and stuck/ shows where a way failed.
 *
 *     npm run pictures -- [--built] [ROUTE ...] [-t "en 320"]
 *
 * --built takes the last build. SHOTS names another folder for the pictures; each has a build of its own.
 */
import { basename } from 'node:path';
import { finish, runJourneys } from './check.mjs';
import { buildPlainWeb, installPackages } from './setup.mjs';

const given = process.argv.slice(2).filter((word) => word !== '--built');
const title = given.includes('-t') ? given.splice(given.indexOf('-t'), 2) : [];
process.env.ROUTES = given.join();
process.env.SHOTS ??= '.cache/pictures';

const build = `dist/pictures/${basename(process.env.SHOTS)}`;

installPackages();
if (!process.argv.includes('--built') && (await buildPlainWeb(build))) process.exit(1);
const result = await runJourneys(build, 1, [...title, '--testMatch', '**/pictures/take.ts']);
console.log(`Pictures in ${process.env.SHOTS}`);
finish(result);
