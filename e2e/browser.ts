import { type Browser, chromium, type Page } from 'playwright-core';

export const app = process.env.APP ?? 'http://localhost:8081';

let browser: Browser | undefined;

/** A customer with a phone of their own: nothing is stored yet, and no other journey is seen. */
async function newPhone(language: 'fa' | 'en'): Promise<Page> {
  browser ??= await chromium.launch({ executablePath: process.env.CHROMIUM });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'fa-IR' });
  if (language === 'en') await context.addInitScript(() => localStorage.setItem('lang', '"en"'));
  return context.newPage();
}

export async function openApp(path = '/', language: 'fa' | 'en' = 'fa'): Promise<Page> {
  const page = await newPhone(language);
  await page.goto(app + path);
  return page;
}

/** Stores what the registration leaves on a phone, just as the app's own storages do. */
async function register() {
  const ready = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const opening = indexedDB.open('keychain', 1);
  opening.onupgradeneeded = () => {
    opening.result.createObjectStore('key');
    opening.result.createObjectStore('values');
  };
  const database = await ready(opening);
  const put = (store: string, name: string, value: unknown) =>
    ready(database.transaction(store, 'readwrite').objectStore(store).put(value, name));

  const name = 'activationTicket';
  const text = (value: string) => new TextEncoder().encode(value);
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const cipher = { name: 'AES-GCM', iv, additionalData: text(name) };
  await put('key', 'key', key);
  await put('values', name, { iv, data: await crypto.subtle.encrypt(cipher, key, text('"registered"')) });
  database.close();
  localStorage.setItem('activation', 'true');
}

/** Opens the login page, on a phone that is registered already. */
export async function openLogin(language: 'fa' | 'en' = 'fa'): Promise<Page> {
  const page = await newPhone(language);
  await page.goto(`${app}/sandbox/sms?json`);
  await page.evaluate(register);
  await page.goto(app);
  return page;
}

afterAll(() => browser?.close());
