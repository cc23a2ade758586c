import { type Browser, chromium, type Page } from 'playwright-core';

export const app = process.env.APP ?? 'http://localhost:8081';

let browser: Browser | undefined;

/** A customer with a phone of their own: nothing is stored yet, and no other journey is seen. */
export async function openApp(path = '/', language: 'fa' | 'en' = 'fa'): Promise<Page> {
  browser ??= await chromium.launch({ executablePath: process.env.CHROMIUM });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'fa-IR' });
  if (language === 'en') await context.addInitScript(() => localStorage.setItem('lang', '"en"'));
  const page = await context.newPage();
  await page.goto(app + path);
  return page;
}

afterAll(() => browser?.close());
