/*
 * Exercises the branch map for a visitor who hasn't logged in. `openMap` cuts off the tiles, takes
 * over the page's clock and opens the map; the tests then search it, read a card and copy an
 * address, or fill it with 1,250 made-up places to see that they are grouped. Whatever changes the
 * page's network or clock has to be set up before the route opens.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { branchesIn } from '@/sandbox/books/branches';
import { fill, openLogin, openRoute, press, pressEscape, screenshot, see } from './browser';

/** Opens the map without any tile, and lets the time pass after which the bank is asked for its list. */
async function openMap(page: Page) {
  await page.route(/\/\d+\/\d+\/\d+\.png$/, (tile) => tile.abort());
  // Timers started before this would run on real time, and the jump of ten seconds below would not
  // reach them.
  await page.clock.install();
  await openRoute(page, 'branchsScreen');
  await page.locator('.leaflet-marker-icon').first().waitFor();
  await page.clock.fastForward(10_000);
}

test.each([
  ['fa', 'خودپرداز پارک شهر', 'ونک', '۰۲۱-۰۰۰۲۱۰۰۲'],
  ['en', 'City Park ATM', 'Vanak', '021-00021002'],
] as const)('in %s a visitor finds a branch on a map without tiles', async (language, atm, branch, phone) => {
  const { BranchesScreen, main } = { fa, en }[language];
  const page = await openLogin(language);
  // Without these permissions the browser could refuse the copying or the reading back at the end
  // of the test.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openMap(page);
  await see(page, BranchesScreen.noTiles);
  await see(page, atm);
  await screenshot(page, `branch map ${language}`);

  await press(page, atm);
  await page.getByRole('heading', { name: atm }).waitFor();
  await pressEscape(page);
  await page.getByRole('heading', { name: atm }).waitFor({ state: 'detached' });

  await fill(page, main.search, branch);
  const found = page.getByRole('button', { name: /Mollasadra|ملاصدرا/ });
  await found.waitFor();
  await screenshot(page, `branch search ${language}`);
  await found.click();
  await see(page, phone);
  // Counting starts at zero, so this waits for a second selected element on the map.
  await page.locator('.pin-map .selected').nth(1).waitFor();
  await screenshot(page, `branch card ${language}`);
  await press(page, new RegExp(BranchesScreen.copyAddress));
  await see(page, BranchesScreen.copySuccessFul);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(branchesIn(language)[1].address);
});

test('of 1,250 places in one city only a few are drawn at a time, and a crowd opens at a press', async () => {
  const page = await openLogin('en');
  // Spreads the places so that no two coincide: index 1 lies at 35.7236 and 51.3002, index 2 at
  // about 35.6472 and 51.3004.
  const branches = Array.from({ length: 1250 }, (_, index) => ({
    ...branchesIn('en')[0],
    branchName: `<b>${index}`,
    latitude: 35.6 + ((index * 0.618034) % 1) * 0.2,
    longitude: 51.3 + (index / 1250) * 0.25,
  }));
  await page.route(/bank-branches/, (request) => request.fulfill({ json: { branches } }));
  await openMap(page);

  await page.locator('.crowd').nth(20).waitFor();
  // Crowds and single places both count as markers here, so grouping has to bring 1,250 places
  // below 400.
  expect(await page.locator('.leaflet-marker-icon').count()).toBeLessThan(400);
  await screenshot(page, 'branch crowds');
  await page.locator('.crowd').first().press('Enter');
  await see(page, /^(300|500) m$/);
  // The names begin with `<b>`: a `b` element in the map would mean that a name was parsed as HTML
  // instead of shown as text.
  expect(await page.locator('.pin-map b').count()).toBe(0);
});
