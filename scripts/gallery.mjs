/**
 * Takes pictures of the widget gallery in both languages, with each dialog and sheet opened in turn, and
 * prints what an accessibility checker finds serious.
 *
 *     node scripts/gallery.mjs [folder] [section ...]
 *
 * With APP set to the address of a running app no server is started.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { chromium as browser } from 'playwright-core';
import { bin, chromium, freePort, quiet, untilAnswers } from './setup.mjs';

/**
 * The first word is taken as the folder, so sections can be chosen only after naming one.
 */
const [folder = '.cache/gallery', ...chosen] = process.argv.slice(2);
const sections = chosen.length
  ? chosen
  : readdirSync('src/app/gallery/sections').map((file) => file.replace('.tsx', ''));
/**
 * Kept as source text, because look evaluates it inside the page, where it defines globalThis.axe.
 */
const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');
mkdirSync(folder, { recursive: true });

async function startApp() {
  const port = await freePort(8190);
  const server = spawn(bin('expo'), ['start', '--port', String(port)], { env: quiet, stdio: 'ignore' });
  process.on('exit', () => server.kill());
  const address = `http://localhost:${port}`;
  await untilAnswers(address, server);
  return address;
}

const app = process.env.APP ?? (await startApp());
const window = await browser.launch({ executablePath: await chromium() });
const context = await window.newContext({ deviceScaleFactor: 1.5, reducedMotion: 'reduce' });
const page = await context.newPage();
let faults = 0;
/**
 * Colour pairs gather here across all pictures, so each is printed once. They don't add to faults
 * and so don't change the exit code.
 */
const pale = new Set();

async function look(name) {
  await page.waitForTimeout(600);
  await page.screenshot({ path: `${folder}/${name}.png` });
  await page.evaluate(axe);
  // While a dialog is open only that is checked, so the faults of the page behind it aren't
  // counted again.
  const { violations } = await page.evaluate(() =>
    globalThis.axe.run(document.querySelector('[aria-modal]') ?? document),
  );
  for (const { id, impact, nodes } of violations) {
    if (impact !== 'serious' && impact !== 'critical') continue;
    for (const { html, any } of nodes)
      if (id === 'color-contrast') {
        const { fgColor, bgColor, contrastRatio } = any[0].data;
        pale.add(`${fgColor} on ${bgColor}: ${contrastRatio}`);
      } else {
        faults += 1;
        console.log(`${name}: ${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)}`);
      }
  }
}

/**
 * Loads the section from scratch at phone size, waits for a heading and the fonts, and returns the
 * locator of the buttons that open something.
 */
async function open(section, language) {
  await page.setViewportSize({ width: 430, height: 844 });
  await page.goto(`${app}/gallery?section=${section}&language=${language}`, { timeout: 300_000 });
  await page.getByRole('heading').first().waitFor({ timeout: 120_000 });
  await page.evaluate(() => document.fonts.ready);
  return page.getByTestId('opens');
}

for (const section of sections)
  for (const language of ['fa', 'en'])
    try {
      const openers = await open(section, language);
      const count = await openers.count();
      const height = await page.getByTestId('samples').evaluate((list) => list.offsetTop + list.scrollHeight);
      // The window grows to the height of the samples so that one picture holds them, up to 8000:
      // a list of 9500 is cut there.
      await page.setViewportSize({ width: 430, height: Math.min(height, 8000) });
      await look(`${section}-${language}`);
      for (let index = 0; index < count; index++) {
        // The page is loaded again for each opener, which clears the dialog opened before and
        // brings back the phone's height.
        const opener = (await open(section, language)).nth(index);
        // \W also matches Persian letters, so a Persian label shrinks to hyphens; the index keeps
        // the file names apart.
        const label = (await opener.innerText()).replace(/\W+/g, '-');
        await opener.click();
        await look(`${section}-${language}-${index + 1}-${label}`);
      }
    } catch (error) {
      // An error counts as one fault and skips the remaining dialogs of this section and language,
      // but the loop goes on.
      faults += 1;
      console.log(`${section}-${language}: ${error.message}`);
    }

await window.close();
// Most of these are the bank's own colours.
for (const pair of pale) console.log(`Weak contrast: ${pair}`);
console.log(`${faults} serious faults; pictures in ${folder}`);
// Exiting also fires the handler that stops the server started by startApp.
process.exit(faults ? 1 : 0);
