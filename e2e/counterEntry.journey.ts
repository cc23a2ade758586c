/*
 * Sets up the virtual counter from the login screen, with a password and a fingerprint, adds two
 * cards, renames one, and then reloads the page to check what survives behind the password gate.
 * Labels come from both sets of translations, the first for the older counter texts and the second
 * for `common` and `virtualCounter`, while `words` holds the few remaining ones. It is one long
 * test because the part after the reload relies on the password and cards saved before it.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import newerEn from '@/i18n/texts/second/en.json';
import newerFa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, openLogin, openRoute, press, screenshot, see } from './browser';
import { OTHER_CARD, OWN_CARD, typeCard } from './counter';

const words = {
  fa: { options: 'گزینه‌ها', edit: 'ویرایش', recognised: 'اثر انگشت شناخته شد', iban: 'دریافت شبا' },
  en: { options: 'Options', edit: 'edit', recognised: 'Recognised', iban: 'Find an IBAN' },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, Dashboard, LoginScreen, changePasswordScreen } = { fa, en }[language];
  const { common, virtualCounter } = { fa: newerFa, en: newerEn }[language];
  const word = words[language];

  test('sets up the counter, and finds the cards behind its gate after a restart', async () => {
    const page = await openLogin(language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    // The name must match in full, so a longer label that merely contains it is not picked up.
    const tile = (name: string) => page.getByRole('button', { name, exact: true });
    await press(page, LoginScreen.dashboard);
    await see(page, Dashboard.welcomeText);
    await look('a welcome');
    await press(page, Dashboard.activate);
    await press(page, Dashboard.agreeWithSetDashBoardPassword, 'checkbox');
    await fill(page, Dashboard.newPassword, 'secret1');
    await fill(page, Dashboard.confirmPassword, 'secret1');
    await look('b password');
    await press(page, main.confirm);
    await press(page, changePasswordScreen.activeFingerPrint);
    await answerPhone(page, word.recognised);
    await see(page, Dashboard.balance);
    await look('c empty');

    await press(page, common.addCard);
    await see(page, Dashboard.enterManually);
    await look('d editor');
    await typeCard(page, OWN_CARD);
    await see(page, Dashboard.balance);
    await openRoute(page, 'addNewDashboardCard');
    await typeCard(page, OTHER_CARD);
    await see(page, Dashboard.balance);
    // The card just added is OTHER_CARD, and investment is closed to it. The counterpart comes
    // after the reload, where the tile is enabled for the own card.
    expect(await tile(Dashboard.investment).isDisabled()).toBe(true);
    await look('e other card');
    // Playwright refuses to click when a locator matches several elements, so last() settles on
    // the final options button in the page.
    await tile(word.options).last().click();
    await page.getByText(word.edit, { exact: true }).click();
    await fill(page, Dashboard.cardName, 'Travel');
    await look('f edit');
    await press(page, main.edit);
    await see(page, 'Travel');

    // A reload stands for the restart: what lived in memory is gone, while localStorage stays.
    await page.reload();
    // The whole store is turned into one string, so the own card's number or the password would be
    // found under any key if it were kept as plain text.
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/9900111234567896|secret1/);
    await press(page, LoginScreen.dashboard);
    await see(page, main.mobileBank);
    // The gate's field is found by the same label as the new password field during set-up.
    await fill(page, Dashboard.newPassword, 'secret1');
    await look('g gate');
    await press(page, LoginScreen.login);
    await see(page, Dashboard.balance);
    expect(await tile(Dashboard.investment).isEnabled()).toBe(true);
    await see(page, 'Travel');
    await look('h own card');

    await press(page, virtualCounter.publicService);
    await see(page, word.iban);
    await look('i public');
    await press(page, word.iban);
    // The service opens inside an iframe, which locators on the page itself do not look into.
    await page.frameLocator('iframe').getByText(word.iban).waitFor();
    await look('j web');
  });
});
