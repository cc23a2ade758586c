import { rmSync } from 'node:fs';
import { bin, freePort, installPackages, run, startBank } from './setup.mjs';

installPackages();
const state = '.cache/sandbox-bank.json';
if (process.argv.includes('--reset')) rmSync(state, { force: true });

const bank = await startBank({ PORT: String(await freePort(8787)), STATE_FILE: state });
const port = await freePort(8081);

// The terminal hands Ctrl-C to the app's server too: this process waits for it, then ends the bank.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => process.exit());

setTimeout(() => {
  console.log(`
  Olvana Bank   http://localhost:${port}

  demo          logs in with a code by SMS    (the SMS: http://localhost:${port}/sandbox/sms)
  direct        logs in without a code
  company       has a company profile too
  empty         has no accounts and no cards
  Password of all: demo1234

  First registration: national code 1234567891, mobile number 09120000001
  Start over with empty books: npm start -- --reset
`);
}, 4000);

process.exitCode = await run(bin('expo'), ['start', '--port', String(port)], {
  env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', SANDBOX_BANK: bank.address },
});
process.exit();
