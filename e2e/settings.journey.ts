/*
 * Checks the settings, the order and hiding of accounts, the profile, other services and help, in
 * both languages. The tests share the variable `page`, which `look` reads at the moment it is
 * called, so a test has to open its page before it takes a screenshot. Three tests start from a
 * logged-in customer and the last from the login page. The language change is the one place where
 * the texts looked for switch from one table to the other halfway.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { openAccounts, openLogin, openRoute, press, screenshot, see } from './browser';

const tables = { fa, en };
const words = {
  fa: {
    back: 'بازگشت',
    bank: 'مرکز تماس',
    first: /۱۲۰۴۴۱۸۵۳۰/,
    second: /۲۰۱۷۷۰۳۹۴۶/,
    service: 'شماره شبا',
  },
  en: {
    back: 'Return',
    bank: 'Call centre',
    first: /1204418530/,
    second: /2017703946/,
    service: 'IBAN',
  },
};

// Each run pairs the language it starts in with the one it changes to, so the change is tried both
// ways.
describe.each([
  ['fa', 'en'],
  ['en', 'fa'],
] as const)('in %s a customer', (language, other) => {
  const { Settings, Management, OtherServices, HelpScreen, drawerMenu } = tables[language];
  const word = words[language];
  let page: Page;
  const look = (name: string) => screenshot(page, `${language} ${name}`);

  test('reads about the bank and changes the language of the open tabs', async () => {
    page = await openAccounts('direct', language);
    await see(page, word.service);
    await openRoute(page, 'settings');
    // As a pattern, the label may be just a part of the button's name, so more text beside it does
    // no harm.
    await press(page, new RegExp(Settings.appVersion));
    await see(page, Settings.youAreUsingLastVersion);
    await look('settings');
    await press(page, Settings.aboutUs);
    await see(page, word.bank);
    await look('about');
    await press(page, word.back);

    await press(page, new RegExp(Settings.changeLanguage));
    // The name of the new language is still read in the old one: the run that starts in Persian
    // presses `Settings.english` from the Persian table.
    await press(page, other === 'fa' ? Settings.persian : Settings.english, 'checkbox');
    await look('language');
    await press(page, Settings.confirm);
    // From here on the words come from the other table. Going back then shows that the tabs which
    // were open before the change have taken it over too.
    await see(page, tables[other].Settings.management);
    await press(page, words[other].back);
    await see(page, words[other].service);
    await look('tabs after the change');
    // The row of accounts was drawn anew under the settings, and must still stand at the chosen one.
    await page.waitForFunction(
      (number) => Number(number?.getBoundingClientRect().right) < window.innerWidth,
      await page.getByText(words.en.first).first().elementHandle(),
    );
  });

  test('drags an account to the top and hides another', async () => {
    page = await openAccounts('direct', language);
    await openRoute(page, 'management');
    await see(page, /9900|۹۹۰۰/);
    await look('cards');
    await press(page, Management.account);
    // A locator is looked up anew at each use, so `rows.first()` means one row before the drop and
    // another after it.
    const rows = page.getByTestId('dragList').getByRole('button');
    await rows.nth(1).hover();
    await page.mouse.down();
    // The row has to be lifted before the mouse moves, or the movement would not count as dragging
    // it.
    await page.getByTestId('lifted').waitFor();
    const top = await rows.first().boundingBox();
    // The pointer stops 30 pixels below the upper edge of the first row: with that edge at 100 it
    // goes to 130. The four steps send moves on the way instead of a single jump.
    await page.mouse.move(200, (top?.y ?? 0) + 30, { steps: 4 });
    await look('drag');
    await page.mouse.up();
    // The drop has worked once the second account stands in the first row.
    await rows.first().getByText(word.second).waitFor();

    await rows.getByText(word.first).click();
    // The label in the language file holds a gap for the kind of record, which is filled in here
    // to get the text on the screen.
    await press(page, Management.display.replace('%{type}', Management.account), 'switch');
    await look('sheet');
    await press(page, tables[language].OpenAccount.confirm);
    await press(page, word.back);
    // The accounts must be drawn before the next line, because waiting for a text to be detached
    // succeeds at once on a page that doesn't have it yet.
    await see(page, word.service);
    await page.getByText('حساب اصلی').waitFor({ state: 'detached' });
  });

  test('finds the profile and the other services', async () => {
    page = await openAccounts('direct', language);
    await openRoute(page, 'profilePage');
    await see(page, drawerMenu.nationalCode);
    await look('profile');
    await press(page, word.back);
    await openRoute(page, 'otherServices');
    await see(page, OtherServices.phoneBookInfo);
    await look('others');
  });

  test("finds help and the counter's settings without logging in", async () => {
    // No customer is logged in here, so these screens have to work without an account.
    page = await openLogin(language);
    await openRoute(page, 'helpScreen');
    await see(page, HelpScreen.FAQ);
    await look('help');
    await openRoute(page, 'settings', { isDashboardSetting: true });
    await see(page, tables[language].Dashboard.activePassword);
    await look('counter');
    await press(page, Settings.aboutUs);
    await see(page, word.bank);
  });
});
