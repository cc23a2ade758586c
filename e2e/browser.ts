import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';
import type { Sms } from '@/sandbox/books/sms';
import type { Upset } from '@/sandbox/upsets';
import type { RouteName } from '@/state/routes';

const { APPS, CHROMIUM, JEST_WORKER_ID, SHOTS } = process.env;
if (!APPS) throw new Error('Journeys are run by `npm test` or `npm run try -- NAME JOURNEY`.');

/** The address of the app, and of a bank that no other journey uses meanwhile. */
export const app = APPS.split(',')[Number(JEST_WORKER_ID) - 1];

type Language = 'fa' | 'en';

let browser: Browser | undefined;
let lastRead: Sms | undefined;
const pageErrors: string[] = [];

/** Each journey begins on the bank's first day. */
beforeEach(() => {
  lastRead = undefined;
  return tellBank('reset');
});

/** An error that the app throws or logs fails the journey. */
afterEach(async () => {
  for (const phone of browser?.contexts() ?? []) {
    // Of a journey that failed, this shows where it stuck.
    for (const page of phone.pages()) await screenshot(page, `end of ${expect.getState().currentTestName}`);
    await phone.close();
  }
  expect(pageErrors.splice(0)).toEqual([]);
});

afterAll(() => browser?.close());

async function tellBank(path: string, body?: object) {
  const answer = await fetch(`${app}/sandbox/${path}`, { method: 'POST', body: JSON.stringify(body) });
  if (!answer.ok) throw new Error(await answer.text());
}

/** Agrees with the bank that one request goes wrong. */
export const upset = (what: Upset) => tellBank('next', what);

/** Waits for an SMS that this journey has not read yet, and gives the text of the latest. */
async function smsText(): Promise<string> {
  for (let tries = 0; tries < 300; tries++) {
    const [latest]: Sms[] = await (await fetch(`${app}/sandbox/sms?json`)).json();
    if (latest && latest.id !== lastRead?.id) {
      lastRead = latest;
      return latest.text;
    }
    await pause(100);
  }
  throw new Error('The bank has sent no new SMS.');
}

/** The code in that SMS: the first number after the word for a code or a PIN. */
export async function smsCode(): Promise<string> {
  const text = await smsText();
  const [, code] = text.match(/(?:کد|رمز|code)[^\d\n]*(\d{4,})/i) ?? [];
  if (!code) throw new Error(`There is no code in "${text}".`);
  return code;
}

/** A customer with a phone of their own: nothing is stored yet, and no other journey is seen. */
async function newPhone(language: Language): Promise<Page> {
  browser ??= await chromium.launch({
    executablePath: CHROMIUM,
    args: [
      // A graphics card played by the processor is slower than none.
      '--disable-gpu',
      // A microphone that beeps, and that nobody has to allow.
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  });
  const localStorage = language === 'en' ? [{ name: 'lang', value: '"en"' }] : [];
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'fa-IR',
    // Wherever the phone is, the bank's days are Tehran's.
    timezoneId: 'Pacific/Auckland',
    storageState: { cookies: [], origins: [{ origin: app, localStorage }] },
  });
  context.on('weberror', (failure) => pageErrors.push(failure.error().stack || String(failure.error())));
  context.on('console', (message) => {
    // The browser notes each failed request, and journeys provoke those.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
      pageErrors.push(message.text());
  });
  return context.newPage();
}

/** A first visit. */
export async function openApp(path = '/', language: Language = 'fa'): Promise<Page> {
  const page = await newPhone(language);
  await page.goto(app + path);
  return page;
}

/** Opens the login page, on a phone that is registered. */
export async function openLogin(language: Language = 'fa'): Promise<Page> {
  const page = await newPhone(language);
  // A page of the same address, without the app.
  await page.goto(`${app}/sandbox/sms?json`);
  await page.evaluate(readFileSync(`${__dirname}/registerPhone.js`, 'utf8'));
  await page.goto(app);
  return page;
}

/** Other tabs and the pages below the top one stay open: this is the match on the page on show. */
const onShow = (matches: Locator) => matches.locator('visible=true').first();

type Name = string | RegExp;

/** Presses a button, or what has the given role. */
export const press = (page: Page, name: Name, role: Parameters<Page['getByRole']>[0] = 'button') =>
  onShow(page.getByRole(role, { name, exact: true })).click();

/** Puts the text into the field with this label, in place of what stands there. */
export const fill = (page: Page, label: Name, text: string) =>
  onShow(page.getByLabel(label, { exact: true }).and(page.locator('input, textarea'))).fill(text);

/** Waits until the page on show has this text, alone or within a longer one. */
export const see = (page: Page, text: Name) => onShow(page.getByText(text)).waitFor();

/** A number as the page may write it: in either digits, in groups or not. */
export const number = (digits: string) =>
  new RegExp([...digits].map((digit) => `[${digit}${'۰۱۲۳۴۵۶۷۸۹'[Number(digit)]}]`).join('[-,\\s]?'));

/** Answers one of the phone's own windows, which stand in front of the app. */
export const answerPhone = (page: Page, answer: string) =>
  page.locator('dialog').getByRole('button', { name: answer }).click();

/** Waits until the voice assistant has listened for a second, and has the bank hear this sentence. */
export async function say(page: Page, text: string) {
  await page.getByRole('timer').filter({ hasNotText: '00:00' }).waitFor();
  await tellBank('say', { text });
  await page.getByRole('dialog').getByRole('button', { name: 'ارسال', exact: true }).click();
}

type Shortcut = { openPage: (route: string, params?: object) => void };

/** Goes straight to a page. Functions can't travel: those among the parameters arrive as ones that do nothing. */
export async function openRoute(page: Page, route: RouteName, params?: Record<string, unknown>) {
  const callbacks = Object.keys(params ?? {}).filter((key) => typeof params?.[key] === 'function');
  await page.waitForFunction(() => 'openPage' in globalThis);
  await page.evaluate(
    ({ route, json, callbacks }) => {
      const params = JSON.parse(json) ?? undefined;
      for (const key of callbacks) params[key] = () => {};
      (globalThis as unknown as Shortcut).openPage(route, params);
    },
    { route, json: JSON.stringify(params ?? null), callbacks },
  );
}

/** Takes a picture once the page stands still, if `SHOTS` names a folder for it. */
export async function screenshot(page: Page, name: string) {
  if (!SHOTS) return;
  const path = join(SHOTS, `${name.replace(/[^\p{L}\d]+/gu, '-')}.png`);
  let former: Buffer | undefined;
  // A spinner never stands still.
  for (let tries = 0; tries < 6; tries++) {
    const picture = await page.screenshot({ path });
    if (former?.equals(picture)) return;
    former = picture;
    await pause(250);
  }
}

/** Fills in the login form by mouse and keyboard, and sends it. */
export async function logIn(page: Page, username: string, password = 'demo1234') {
  const type = async (field: Locator, text: string) => {
    // Takes the place of what stands there.
    await field.click({ clickCount: 3 });
    await page.keyboard.type(text);
  };
  await type(page.getByRole('textbox').first(), username);
  await type(page.locator('input[type=password]'), password);
  await page.getByRole('button', { name: /^(ورود|Login)$/ }).click();
}

/** Opens the accounts of a demo customer who logs in without a code, on a phone without a fingerprint sensor. */
export async function openAccounts(username = 'direct', language: Language = 'fa'): Promise<Page> {
  const page = await openLogin(language);
  await page.evaluate(() => localStorage.setItem('noSensor', '1'));
  await logIn(page, username);
  await page.getByRole('button', { name: /^(سپرده|Accounts)$/ }).waitFor();
  return page;
}

/** Presses Escape. A layer hears it only once it has faded in, and calls itself a dialog from then on. */
export async function pressEscape(page: Page) {
  await page.waitForFunction(() => [...document.querySelectorAll('[aria-modal]')].at(-1)?.role !== null);
  await page.keyboard.press('Escape');
}
