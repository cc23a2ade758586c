/*
 * Opens the app, waits for the login text and fails if the page threw an uncaught error meanwhile.
 */
import { openApp } from './browser';

test('the login page shows, without an error on the way', async () => {
  const page = await openApp();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.getByText('login').first().waitFor();
  expect(errors).toEqual([]);
});
