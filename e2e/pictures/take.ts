import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import type Axe from 'axe-core';
import type { Page } from 'playwright-core';
import { mainRoutes, modalRoutes, openAccountRoutes, type RouteName, tabRoutes } from '@/state/routes';
import { openLogin, openRoute } from '../browser';
import { fillForm } from './samples';
import { open, type PictureName, type Step } from './steps';
import { type Visitor, visitors } from './visitors';
import { ways } from './ways';

const { ROUTES, SHOTS } = process.env;
const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
const navigators = ['home', 'mainScreen', 'openAccoutModal'];
const routeOf = (name: PictureName) => name.split('.')[0] as RouteName;
const pages = [...tabRoutes, ...mainRoutes, ...modalRoutes, ...openAccountRoutes];
const names = [...new Set([...pages, ...(Object.keys(ways) as PictureName[])])].filter((name) =>
  ROUTES ? ROUTES.split(',').includes(routeOf(name)) : !navigators.includes(name),
);

const WITHOUT_TOASTS = '[role=alert][aria-live] { display: none }';

let underWay = 0;

/** Waits until the bank has answered and nothing has been asked for a moment, but not for ever. */
async function settle(page: Page) {
  for (let calm = 0, tries = 0; calm < 2 && tries < 100; tries++) {
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await pause(25);
    calm = underWay ? 0 : calm + 1;
  }
  // A dialog gets its role only once it has faded in; one with a status says "please wait".
  const passing = '[aria-modal]:not([role]), [aria-modal] [role=status]';
  await page.waitForFunction((it) => !document.querySelector(it), passing, { timeout: 3000 }).catch(() => {});
}

async function walk(page: Page, steps: Step[]) {
  for (const step of steps) {
    await step(page);
    await settle(page);
  }
}

/** Shows each tab, and each tab within it, beginning and ending with the one that is open. */
async function onEachTab(page: Page, look: () => Promise<void>, depth = 0) {
  const bar = page.getByRole('tablist').nth(depth);
  const tabs = await bar.getByRole('tab').all();
  if (!tabs.length) return look();
  const selected = await Promise.all(tabs.map((tab) => tab.getAttribute('aria-selected')));
  const [first] = tabs.splice(Math.max(0, selected.indexOf('true')), 1);
  for (const next of [...tabs, first]) {
    await onEachTab(page, look, depth + 1);
    await walk(page, [() => next.click()]);
  }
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

/** Runs in the page. Sheets and labels move by script: waits until nothing changes, for a second at most. */
const standStill = () =>
  new Promise<void>((done) => {
    const end = () => {
      watch.disconnect();
      done();
    };
    let quiet = setTimeout(end, 100);
    const watch = new MutationObserver(() => {
      clearTimeout(quiet);
      quiet = setTimeout(end, 100);
    });
    watch.observe(document.body, { subtree: true, childList: true, attributes: true });
    setTimeout(end, 1000);
  });

/** Runs in the page. */
function scrollToTop() {
  for (const view of Array.from(document.querySelectorAll('div'))) if (view.scrollTop) view.scrollTop = 0;
}

/** Runs in the page. A crash, or a dialog that stays, would spoil the pictures that follow. */
const isSpoilt = () =>
  !document.querySelector('button') || Boolean(document.querySelector('dialog, [aria-modal]'));

const phones = (['fa', 'en'] as const).flatMap((language) =>
  [320, 390].map((width) => ({ language, width })),
);
const visitorOf = (name: PictureName) => Object.values(visitors).find(({ sees }) => sees.test(name));

describe.each(phones)('$language $width', ({ language, width }) => {
  async function begin({ arrival }: Visitor) {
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
    await settle(page);
    await walk(page, arrival);
    page.setDefaultTimeout(5000);
    return page;
  }

  /** Takes the picture, and gives what is wrong with the page. */
  async function take(page: Page, name: string) {
    await walk(page, [fillForm]);
    await page.mouse.move(0, 0);
    // A further state is shown where its way has ended.
    if (!/\.\D/.test(name)) await page.evaluate(scrollToTop);
    await page.evaluate(standStill);
    await page.screenshot({ path: `${SHOTS}/${language}-${width}/${name}.png`, style: WITHOUT_TOASTS });
    for (const text of new Set(await page.evaluate(cutTexts)))
      process.stdout.write(`${language} ${width} ${name}: cut: ${text}\n`);
    // What the checker looks at is the same at both widths.
    return width === 320 ? page.evaluate(seriousFaults) : [];
  }

  async function visit(page: Page, name: PictureName) {
    await walk(page, ways[name] ?? [open(routeOf(name))]);
    if (name !== routeOf(name)) return take(page, name);
    const faults: string[][] = [];
    await onEachTab(page, async () => {
      faults.push(await take(page, faults.length ? `${name}.${faults.length + 1}` : name));
    });
    return faults.flat();
  }

  test.each(Object.entries(visitors))(
    'the pages of the %s',
    async (_, visitor) => {
      const faults: string[] = [];
      let page: Page | undefined;
      for (const name of names.filter((name) => visitorOf(name) === visitor)) {
        page ??= await begin(visitor);
        const found = await visit(page, name).catch(async (error) => {
          await page?.screenshot({ path: `${SHOTS}/stuck/${language}-${width}-${name}.png` });
          return [String(error).split('\n', 3).join(' ')];
        });
        faults.push(...found.map((fault) => `${name}: ${fault}`));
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
