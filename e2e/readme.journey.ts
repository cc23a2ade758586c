import { readFileSync } from 'node:fs';
import { fill, openApp, screenshot, see } from './browser';

/** How the README writes what a newcomer does: **press**, _field_ `what to type`, "what then shows". */
const act = /\*\*(?<button>.+?)\*\*|_(?<field>.+?)_ `(?<text>.+?)`|"(?<shown>.+?)"/g;
/** Buttons that show no text, by the name that a screen reader says. */
const icons: Record<string, string> = { '←': 'Return', '☰': 'Menu' };

test("a newcomer follows the README's first steps to the letter", async () => {
  const steps = readFileSync(`${__dirname}/../README.md`, 'utf8').match(/^\d\. .+$/gm) ?? [];
  expect(steps).toHaveLength(4);
  const page = await openApp();
  // A sheet may repeat a button of the page that it covers.
  const front = page.locator('body:not(:has([aria-modal], dialog)), [aria-modal], dialog');

  for (const [index, { groups }] of [...steps.join().matchAll(act)].entries()) {
    const { button, field, text, shown } = groups ?? {};
    if (shown) await see(page, shown);
    else if (field) await fill(page, field, text);
    else {
      const name = icons[button] ?? button;
      const matches = front
        .getByRole('button', { name, exact: true })
        .or(front.getByText(name, { exact: true }));
      await matches.locator('visible=true').first().click();
    }
    await screenshot(page, `${index} ${button ?? field ?? shown}`);
  }
});
