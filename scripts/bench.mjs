import { chromium as driver } from 'playwright-core';
import { buildWeb, chromium, freePort, installPackages, startBank } from './setup.mjs';

installPackages();

const builds = { app: 'dist/web', floor: 'dist/floor' };
if ((await buildWeb(builds.app)) || (await buildWeb(builds.floor, 'bench/floor'))) process.exit(1);

const rounds = 15;
const browser = await driver.launch({ executablePath: await chromium() });

/** The moment at which the first button stands on the page, noted by the page itself. */
const noteButton = () => {
  const look = () => {
    if (document.querySelector('[role="button"]')) window.pressable ??= performance.now();
    else requestAnimationFrame(look);
  };
  look();
};

async function open(address) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript(noteButton);
  const phone = await context.newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const scripts = [];
  page.on('response', (answer) => {
    if (answer.request().resourceType() === 'script') scripts.push(answer.body().then((body) => body.length));
  });
  await page.goto(address);
  const time = await (await page.waitForFunction(() => window.pressable)).jsonValue();
  const size = (await Promise.all(scripts)).reduce((sum, length) => sum + length, 0);
  await context.close();
  return { time, size };
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

const addresses = {};
for (const [name, folder] of Object.entries(builds))
  addresses[name] = (
    await startBank({ PORT: String(await freePort(8900)), WEB_ROOT: folder, STATE_FILE: '' })
  ).address;

const opened = { app: [], floor: [] };
for (let round = 0; round <= rounds; round++)
  for (const name of Object.keys(builds)) {
    const result = await open(addresses[name]);
    if (round > 0) opened[name].push(result);
  }
await browser.close();

const times = {};
for (const [name, results] of Object.entries(opened)) {
  times[name] = median(results.map(({ time }) => time));
  const code = median(results.map(({ size }) => size)) / 1024;
  console.log(
    `${name.padEnd(6)} ${times[name].toFixed(0).padStart(5)} ms  ${code.toFixed(0).padStart(5)} KB of code`,
  );
}
console.log(`start-up ratio ${(times.app / times.floor).toFixed(2)}`);
process.exit();
