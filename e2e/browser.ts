import { readFileSync } from 'node:fs';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';

export const app = process.env.APP ?? 'http://localhost:8081';

type Language = 'fa' | 'en';

let browser: Browser | undefined;

/** A customer with a phone of their own: nothing is stored yet, and no other journey is seen. */
async function newPhone(language: Language): Promise<Page> {
  browser ??= await chromium.launch({ executablePath: process.env.CHROMIUM });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'fa-IR' });
  if (language === 'en') await context.addInitScript(() => localStorage.setItem('lang', '"en"'));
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

/** Presses a button of the page on show; those of other tabs and below it stay open. */
export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').first().click();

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

afterAll(() => browser?.close());
