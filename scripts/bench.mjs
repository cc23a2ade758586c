import { readFileSync } from 'node:fs';
import { chromium as driver } from 'playwright-core';
import { buildWeb, chromium, installPackages, startBank } from './setup.mjs';

installPackages();

const builds = { app: 'dist/web', floor: 'dist/floor' };
if ((await buildWeb(builds.app)) || (await buildWeb(builds.floor, 'bench/floor'))) process.exit(1);

const rounds = 15;
const browser = await driver.launch({ executablePath: await chromium() });

/** The moment at which the login button stands on the page, noted by the page itself. */
const noteButton = () => {
  const look = () => {
    const buttons = [...document.querySelectorAll('[role="button"]')];
    if (buttons.some(({ textContent }) => /^(ورود|login)$/.test(textContent)))
      window.pressable ??= performance.now();
    else requestAnimationFrame(look);
  };
  look();
};

/** A phone of its own, registered at the bank. */
async function newPhone(address) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${address}/sandbox/sms?json`);
  await page.evaluate(readFileSync('e2e/registerPhone.js', 'utf8'));
  return page;
}

async function slowDown(page) {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

async function open(address) {
  const page = await newPhone(address);
  await page.addInitScript(noteButton);
  await slowDown(page);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => window.pressable, null, { polling: 50 })).jsonValue();
  const size = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < window.pressable)
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  await page.close();
  return { time, size };
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

const addresses = {};
for (const [name, folder] of Object.entries(builds))
  addresses[name] = (await startBank({ WEB_ROOT: folder, LONG_LISTS: '5,500' })).address;

const opened = { app: [], floor: [] };
for (let round = 0; round <= rounds; round++)
  for (const name of Object.keys(builds)) {
    const result = await open(addresses[name]);
    if (round > 0) opened[name].push(result);
  }

const times = {};
for (const [name, results] of Object.entries(opened)) {
  times[name] = median(results.map(({ time }) => time));
  const code = median(results.map(({ size }) => size)) / 1024;
  console.log(
    `${name.padEnd(6)} ${times[name].toFixed(0).padStart(5)} ms  ${code.toFixed(0).padStart(5)} KB of code`,
  );
}

/** From the press in the menu to the first row, on the first visit after a login. */
async function openList(username) {
  const page = await newPhone(addresses.app);
  await page.evaluate(() => localStorage.setItem('noSensor', '1'));
  await page.goto(addresses.app);
  await page.getByRole('textbox').first().fill(username);
  await page.locator('input[type=password]').fill('demo1234');
  await page.getByRole('button', { name: 'ورود', exact: true }).click();
  await page.getByRole('button', { name: 'منو', exact: true }).click();
  await page.waitForLoadState('networkidle');
  await slowDown(page);

  const row = page.evaluate(
    () =>
      new Promise((resolve) => {
        const look = (start) => {
          if (document.querySelector('[aria-label^="نوع"]')) resolve(performance.now() - start);
          else requestAnimationFrame(() => look(start));
        };
        addEventListener('click', () => look(performance.now()), { once: true, capture: true });
      }),
  );
  await page.getByRole('button', { name: 'سپرده‌ها در یک نگاه' }).click();
  const time = await row;
  await page.close();
  return time;
}

const lists = { list5: [], list500: [] };
for (let round = 0; round < 9; round++)
  for (const username of Object.keys(lists)) lists[username].push(await openList(username));
const [short, long] = Object.values(lists).map(median);
console.log(`list of 500 ${long.toFixed(0)} ms, list of 5 ${short.toFixed(0)} ms`);
console.log(`list of 500 / list of 5 ${(long / short).toFixed(2)}`);
console.log(`start-up ratio ${(times.app / times.floor).toFixed(2)}`);
process.exit();
