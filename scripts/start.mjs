import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { bin, freePort, installPackages, startBank, untilAnswers } from './setup.mjs';

installPackages();
const state = '.cache/sandbox-bank.json';
if (process.argv.includes('--reset')) rmSync(state, { force: true });

const bank = await startBank({ STATE_FILE: state });
const port = await freePort(8081);

const app = spawn(bin('expo'), ['start', '--port', String(port)], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', SANDBOX_BANK: bank.address },
});
// Whoever ends one of the three ends them all.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => app.kill(signal));
app.on('exit', (code) => process.exit(code ?? 0));

await untilAnswers(`http://localhost:${port}`, app);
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
