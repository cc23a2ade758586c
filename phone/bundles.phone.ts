/*
 * Exports release bundles for both systems once, then runs each on a played phone with a sandbox
 * bank behind it. One test logs in and reads a balance; the other takes what the app hands to its
 * map's web view and opens the exported page with it in a real browser. The export has to finish
 * before any phone starts, as each reads its bundle from the output folder.
 */
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createBank } from '@/sandbox/bank';
import { BUILD_TIME, expo, root, scratchFolder } from './expo';
import { startPhone } from './standIn/phone';
import { openBrowser, openInWebView } from './standIn/webView';

// Only these tests run what the bundler makes for phones: inlined imports, minified names, the settings.

// Expo exports into the project only.
mkdirSync(join(root, 'dist'), { recursive: true });
const output = scratchFolder(join(root, 'dist'));

beforeAll(
  () =>
    expo(['export', '--platform', 'android', '--platform', 'ios', '--no-bytecode', '--output-dir', output]),
  BUILD_TIME,
);

/**
 * The bundle's file name isn't known beforehand, so the folder is listed. It must hold one file: a
 * second would leave open which one to run.
 */
function bundleFor(os: string) {
  const folder = join(output, '_expo/static/js', os);
  const [file, ...others] = readdirSync(folder);
  expect(others).toEqual([]);
  return readFileSync(join(folder, file), 'utf8');
}

describe.each(['android', 'ios'])('the release bundle for %s', (os) => {
  let phone: ReturnType<typeof startPhone>;
  beforeEach(() => {
    // Each test gets a new phone and bank, already activated and in English, so nothing carries
    // over.
    phone = startPhone(bundleFor(os), {
      bank: createBank(),
      plain: { lang: '"en"', activation: 'true' },
      secure: { activationTicket: 'a"registered"' },
    });
  });
  // Switched off first, so that the complaints are compared when the phone has stopped.
  afterEach(() => {
    phone.switchOff();
    expect(phone.complaints).toEqual([]);
  });

  test('logs in and shows a balance', async () => {
    await phone.type('Username', 'direct');
    await phone.type('Password', 'demo1234');
    await phone.press('Login');
    await phone.press('Show Balance');
    await phone.see('96,450,000');
    await phone.press('Cards');
    await phone.see('Debit card');
  });

  test('has a branch map that draws its pins, whatever a branch is called', async () => {
    await phone.press('Branches');
    const { source, injectedJavaScriptObject } = await phone.propsOf('ExpoDomWebView');
    const handedOver = JSON.parse(String(injectedJavaScriptObject));
    const { pins, start } = handedOver.initialProps.props;
    const name = `Vanak "2"\n\`\${document.body.remove()}\``;
    // One pin, moved to where the map starts so that it's in view. Its name holds quotes, a line
    // break, backticks and a template expression, which would break or run if pasted into a script
    // unescaped.
    handedOver.initialProps.props.pins = [{ ...pins[0], ...start, name }];

    const file = join(output, (source as { uri: string }).uri.replace('file:///android_asset/', ''));
    const browser = await openBrowser();
    try {
      const page = await openInWebView(browser, os, file, JSON.stringify(handedOver));
      expect(await page.getByRole('button').getAttribute('aria-label')).toBe(name);
    } finally {
      await browser.close();
    }
  });
});
