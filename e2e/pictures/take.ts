import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import type Axe from 'axe-core';
import type { Page } from 'playwright-core';
import {
  mainRoutes,
  modalRoutes,
  openAccountRoutes,
  type RouteName,
  tabRoutes,
} from '../../src/state/routes';
import { logIn, openLogin, openRoute, press } from '../browser';
import { OWN_CARD, typeCard } from '../counter';
import { allowSms, resumeBy } from '../opening';
import { params, walks } from './ways';

const { ROUTES, SHOTS } = process.env;
const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
const navigators = ['home', 'mainScreen', 'openAccoutModal'];
const routes = [...new Set([...tabRoutes, ...mainRoutes, ...modalRoutes, ...openAccountRoutes])].filter(
  (route) => (ROUTES ? ROUTES.split(',').includes(route) : !navigators.includes(route)),
);

async function enter(page: Page, username: string) {
  await logIn(page, username);
  if (username === 'demo') {
    await allowSms(page);
    await press(page, /^(تایید|Confirm|Submit|Ok)$/i);
  }
  await page.getByRole('button', { name: /^(سپرده|Accounts)$/ }).waitFor();
}

type Visitor = { sees: RegExp; home: RouteName; arrive: (page: Page) => Promise<void> };

/** A page is shown to the first of these who sees it. */
const visitors: Record<string, Visitor> = {
  applicant: {
    sees: /^openAccount(?!$|TransitionCode)/,
    home: 'openAccountStep',
    async arrive(page) {
      await openRoute(page, 'openAccount');
      await resumeBy(page, '700007', '0034567895');
    },
  },
  guest: {
    sees: /^(dash|addNewDashboardCard|virtualCounter|eCounter|login|register$|openAccount)/,
    home: 'login',
    async arrive(page) {
      await openRoute(page, 'virtualCounter');
      await settle(page);
      await openRoute(page, 'addNewDashboardCard');
      await typeCard(page, OWN_CARD);
    },
  },
  signer: {
    sees: /^(cartable|chequeCartable|chequeSign|workflow|batchDetails)/,
    home: 'accountList',
    async arrive(page) {
      await enter(page, 'company');
      await press(page, /^(پروفایل|Profile)$/);
      await page.getByRole('radio', { name: 'شرکت پارس‌نگار' }).click();
    },
  },
  customer: { sees: /./, home: 'accountList', arrive: (page) => enter(page, 'demo') },
};

let underWay = 0;

/** Waits until the bank has answered and nothing has been asked for a moment, but not for ever. */
async function settle(page: Page) {
  for (let calm = 0, tries = 0; calm < 3 && tries < 60; tries++) {
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await pause(50);
    calm = underWay ? 0 : calm + 1;
  }
  // A dialog gets its role only once it has faded in.
  await page
    .waitForFunction(() => !document.querySelector('[aria-modal]:not([role])'), null, { timeout: 1000 })
    .catch(() => {});
}

/** Runs in the page. Weak contrast is left out: the colours are the bank's own. */
function seriousFaults() {
  return (globalThis as unknown as { axe: typeof Axe }).axe
    .run(document.querySelector('[aria-modal]') ?? document, {
      resultTypes: ['violations'],
      iframes: false,
      rules: { 'color-contrast': { enabled: false } },
    })
    .then(({ violations }) =>
      violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .map(
          ({ id, nodes }) => `${id}: ${nodes[0].html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)}`,
        ),
    );
}

/** Runs in the page. */
const cutTexts = () =>
  Array.from(document.querySelectorAll<HTMLElement>('[dir=auto]:not(input, textarea)'))
    .filter((text) => text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 8)
    .filter((text) => getComputedStyle(text).overflowX !== 'visible')
    .map((text) => text.textContent);

/** Runs in the page. A crash, or a window of the phone that stays, would spoil the pictures that follow. */
const isSpoilt = () => !document.querySelector('button') || Boolean(document.querySelector('dialog'));

const phones = (['fa', 'en'] as const).flatMap((language) =>
  [320, 390].map((width) => ({ language, width })),
);
const visitorOf = (route: RouteName) => Object.values(visitors).find(({ sees }) => sees.test(route));

describe.each(phones)('$language $width', ({ language, width }) => {
  async function begin({ arrive }: Visitor) {
    const page = await openLogin(language);
    await page.setViewportSize({ width, height: width === 320 ? 640 : 844 });
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.evaluate(() => localStorage.setItem('noSensor', '1'));
    // Some sizes are read once, at the start.
    await page.reload();
    await page.evaluate(axe);
    underWay = 0;
    page.on('request', () => underWay++);
    for (const end of ['requestfinished', 'requestfailed'] as const)
      page.on(end as 'requestfailed', () => (underWay = Math.max(0, underWay - 1)));
    await arrive(page);
    await settle(page);
    page.setDefaultTimeout(5000);
    return page;
  }

  async function visit(page: Page, route: RouteName) {
    const [start, ...steps] = walks[route] ?? [route];
    await openRoute(page, start, params[start]);
    await settle(page);
    for (const step of steps) {
      await step(page);
      await settle(page);
    }
    await page.mouse.move(0, 0);
    await page.screenshot({ path: `${SHOTS}/${language}-${width}/${route}.png` });
    for (const text of new Set(await page.evaluate(cutTexts)))
      process.stdout.write(`${language} ${width} ${route}: cut: ${text}\n`);
    // What the checker looks at is the same at both widths.
    return width === 320 ? page.evaluate(seriousFaults) : [];
  }

  test.each(Object.entries(visitors))(
    'the pages of the %s',
    async (_, visitor) => {
      const faults: string[] = [];
      let page: Page | undefined;
      for (const route of routes.filter((route) => visitorOf(route) === visitor)) {
        page ??= await begin(visitor);
        const found = await visit(page, route).catch((error) => [String(error).split('\n')[0]]);
        faults.push(...found.map((fault) => `${route}: ${fault}`));
        await openRoute(page, visitor.home);
        await page.evaluate(() => new Promise(requestAnimationFrame));
        if (await page.evaluate(isSpoilt)) {
          await page.close();
          page = undefined;
        }
      }
      await page?.close();
      expect(faults).toEqual([]);
    },
    900_000,
  );
});
