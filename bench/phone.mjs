import { readFileSync } from 'node:fs';

export const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/**
 * The median time of each side. They take turns, and turns in going first, so that a busy machine hits them alike.
 * The first round only warms up.
 */
export async function inTurns(rounds, ...sides) {
  const times = sides.map(() => []);
  for (let round = 0; round <= rounds; round++)
    for (const side of round % 2 ? sides.toReversed() : sides) {
      const time = await side();
      if (round > 0) times[sides.indexOf(side)].push(time);
    }
  return times.map(median);
}

/** A phone of its own, registered at the bank. */
export async function newPhone(browser, address) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(() => {
    /** The time at which the browser has drawn its next frame. */
    window.drawn = () =>
      new Promise((resolve) =>
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now());
          port2.postMessage(null);
        }),
      );
  });
  await page.goto(`${address}/sandbox/sms?json`);
  await page.evaluate(readFileSync('e2e/registerPhone.js', 'utf8'));
  return page;
}

/** From here on the page has a quarter of the processor's speed, as a cheap phone has. */
export async function slowDown(page) {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

export const press = (page, name, role = 'button') =>
  page.getByRole(role, { name, exact: true }).last().click();

export async function logIn(browser, address, username) {
  const page = await newPhone(browser, address);
  await page.evaluate(() => localStorage.setItem('noSensor', '1'));
  await page.goto(address);
  await page.getByRole('textbox').first().fill(username);
  await page.locator('input[type=password]').fill('demo1234');
  await press(page, 'ورود');
  await page.getByRole('button', { name: 'منو', exact: true }).waitFor();
  return page;
}
