/*
 * Two browser journeys through the accounts page: one narrows the window and measures the button
 * boxes, the other follows the focus into a page and back out.
 */
import { openAccounts, press } from './browser';

test('the page follows the window to the width of a small phone', async () => {
  const page = await openAccounts('direct', 'en');
  const place = (name: string) => page.getByRole('button', { name, exact: true }).first().boundingBox();
  // The box goes unused: asking for it waits for the button, so that the resize meets a page
  // already drawn.
  await place('Bill');
  await page.setViewportSize({ width: 320, height: 640 });
  // A trial click presses nothing, but waits until the button stands still and can be reached.
  await page.getByRole('button', { name: 'Statement' }).click({ trial: true });

  const [bill, statement, menu] = await Promise.all(['Bill', 'Statement', 'Menu'].map(place));
  expect(statement?.y).toBe(bill?.y);
  // A button without a box gives null or undefined here, which fails the comparison instead of
  // passing unnoticed.
  for (const box of [statement, menu]) expect(box && box.x + box.width).toBeLessThanOrEqual(320);
});

test('the focus goes to the title of a page that opens, and back to what has opened it', async () => {
  const page = await openAccounts('company', 'en');
  await press(page, 'Options');
  await press(page, 'Account Information');
  await page.locator('[role=heading]:focus', { hasText: 'Account Info' }).waitFor();
  await press(page, 'Return');
  await page.locator('button:focus', { hasText: 'Options' }).waitFor();
});
