import { inTurns, median, newPhone, press, slowDown } from './phone.mjs';

/** The moment at which the login button stands on the page, noted by the page itself. */
const noteButton = () => {
  const look = () => {
    const buttons = [...document.querySelectorAll('[role="button"]')];
    if (buttons.some(({ textContent }) => /^(ورود|login)$/i.test(textContent)))
      window.pressable ??= performance.now();
    else requestAnimationFrame(look);
  };
  look();
};

const codeBeforeButton = () =>
  performance
    .getEntriesByType('resource')
    .filter(({ name, startTime }) => name.endsWith('.js') && startTime < window.pressable)
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);

/** What the app has stored once a customer has switched it to English. */
async function keptInEnglish(browser, app) {
  const page = await newPhone(browser, app);
  await page.goto(app);
  await press(page, 'تغییر زبان');
  await page.waitForFunction(() => localStorage.lang === '"en"' && localStorage['persist:loginScreen']);
  return page.evaluate(() => ({ ...localStorage })).finally(() => page.close());
}

/** From opening the address to the login button, against a page that is only a button. */
export async function startUp({ browser, app, floor }, kept = {}) {
  const sizes = { [app]: [], [floor]: [] };
  const open = (address) => async () => {
    const page = await newPhone(browser, address);
    await page.evaluate((entries) => Object.assign(localStorage, entries), kept);
    await page.addInitScript(noteButton);
    await slowDown(page);
    await page.goto(address, { waitUntil: 'commit' });
    const time = await page.waitForFunction(() => window.pressable, null, { polling: 50 });
    sizes[address].push(await page.evaluate(codeBeforeButton));
    return time.jsonValue().finally(() => page.close());
  };
  const times = await inTurns(15, open(app), open(floor));
  const code = (address) => `${(median(sizes[address]) / 1024).toFixed(0)} KB`;
  return { times, note: `${code(app)} of code before the login button against ${code(floor)}` };
}

export const englishStartUp = async (places) =>
  startUp(places, await keptInEnglish(places.browser, places.app));
