/*
 * Starts the sandbox bank and the Expo app as one unit and prints how to log in. A socket in the
 * cache folder, which hands the app's address to whoever connects, tells a second start that the
 * first still runs. That check comes before all else, so neither a reset nor a new bank touches
 * books in use.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { text } from 'node:stream/consumers';
import { bin, environment, freePort, installPackages, startBank, untilAnswers } from './setup.mjs';

// A second bank would overwrite the books of the first: whoever starts one learns here where the first is.
const door = '.cache/start.sock';
/**
 * Reads until the other side closes; a missing or dead socket fails to connect and gives the empty
 * text, which counts as not running.
 */
const running = await text(connect(door)).catch(() => '');
if (running) {
  console.error(`The app runs already from this folder, at ${running}. End it before you start it again.`);
  process.exit(1);
}

installPackages();
const state = '.cache/sandbox-bank.json';
if (process.argv.includes('--reset')) rmSync(state, { force: true });

const bank = await startBank({ STATE_FILE: state });
const port = await freePort(8081);
const address = `http://localhost:${port}`;
mkdirSync('.cache', { recursive: true });
// A socket file left by a killed run would make `listen` fail.
rmSync(door, { force: true });
createServer((visitor) => visitor.end(address))
  // Some shared folders take no sockets.
  .on('error', () => {})
  .listen(door);

const app = spawn(bin('expo'), ['start', '--port', String(port)], {
  stdio: 'inherit',
  env: {
    ...environment,
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    SANDBOX_BANK: bank.address,
    SANDBOX_PATHS: bank.paths,
  },
});
// Whoever ends one of the three ends them all.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => app.kill(signal));
// An app ended by a signal has the code null, which becomes 0.
app.on('exit', (code) => process.exit(code ?? 0));

await untilAnswers(address, app);
console.log(`
  Olvana Bank   ${address}

  demo          logs in with a code by SMS    (the SMS: ${address}/sandbox/sms)
  direct        logs in without a code
  company       has a company profile too
  empty         has no accounts and no cards
  Password of all: demo1234

  First registration: national code 1234567891, mobile number 09120000001
  Start over with fresh books: npm start -- --reset
`);
