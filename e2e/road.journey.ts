/*
 * Takes one customer through the app in English, from the choice of language to the logout, and
 * checks accessibility at the stops. arrive waits for a text that marks the new page, then adds
 * what faults finds to one list. That list is compared only at the end, so a single run names the
 * faults of the whole road.
 */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { logIn, openLogin, press } from './browser';

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** What an accessibility checker finds serious, apart from the bank's own colours. */
async function faults(page: Page): Promise<string[]> {
  // Running the library's source puts axe on the page's global object. It is done at each check,
  // because a newly loaded page has lost it.
  await page.evaluate(axe);
  return page.evaluate(async () => {
    const { run } = (globalThis as unknown as { axe: typeof import('axe-core') }).axe;
    // While a modal is open only the modal is examined, not the page behind it.
    const { violations } = await run(document.querySelector('[aria-modal]') ?? document);
    // Gives one line per element: a rule broken by two buttons yields two lines, each with the
    // rule's id and the button's HTML.
    return violations
      .filter(({ id, impact }) => id !== 'color-contrast' && (impact === 'serious' || impact === 'critical'))
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  });
}

test('a customer goes the whole road in English', async () => {
  const page = await openLogin();
  await page.evaluate(() => localStorage.setItem('noSensor', '1'));
  const found: string[] = [];
  const arrive = async (text: string) => {
    await page.getByText(text, { exact: true }).locator('visible=true').first().waitFor();
    found.push(...(await faults(page)));
  };

  await press(page, 'تغییر زبان');
  await arrive('Forgot password');
  await logIn(page, 'company');
  await arrive('1209985041');
  await press(page, 'Options');
  await press(page, 'Account Information');
  await arrive('Owners');
  await press(page, 'Return');

  // By the keyboard: it is led into the menu and back to where it was.
  const focus = page.locator(':focus');
  await page.getByRole('button', { name: 'Menu' }).press('Enter');
  await arrive('Private Profile');
  // The focus locator is resolved at each use, so here it is an element of the menu and after
  // Escape the menu button again.
  expect(await focus.innerText()).toContain('Profile');
  await page.keyboard.press('Escape');
  expect(await focus.getAttribute('aria-label')).toBe('Menu');

  await press(page, 'Profile');
  await page.getByRole('radio', { name: 'شرکت پارس‌نگار' }).click();
  await arrive('1500410073');
  await press(page, 'Cards');
  await arrive('9900 1161 8203 9475');
  await press(page, 'Menu');
  await press(page, 'Settings');
  await arrive('Change Language');
  await press(page, 'Return');

  // Only the next API request is answered with 401, as if the session had ended; the login that
  // follows reaches the server again.
  await page.route('**/api/**', (route) => route.fulfill({ status: 401 }), { times: 1 });
  await press(page, 'Update');
  await arrive('Please login in your account');
  await logIn(page, 'direct');
  await arrive('1204418530');
  await press(page, 'Menu');
  await press(page, 'Logout');
  await arrive('Forgot password');
  expect(found).toEqual([]);
});
