import { pathToFileURL } from 'node:url';
import { type Browser, chromium } from 'playwright-core';

export const openBrowser = () =>
  chromium.launch({ executablePath: process.env.CHROMIUM, args: ['--disable-gpu'] });

/**
 * Opens a page of the app's own as Expo's web view does, without a network. What the app hands over is there before
 * the page's scripts run: on Android as text from a native object, on iOS written into a script.
 */
export async function openInWebView(browser: Browser, os: string, file: string, handedOver: string) {
  const page = await browser.newPage();
  await page.route(/^https?:/, (request) => request.abort());
  const text = os === 'android' ? JSON.stringify(handedOver) : `JSON.stringify(${handedOver})`;
  await page.addInitScript(
    `window.ReactNativeWebView = { postMessage() {}, injectedObjectJson: () => ${text} };`,
  );
  await page.goto(pathToFileURL(file).href);
  return page;
}
