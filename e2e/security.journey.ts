/*
 * Walks through two security tasks in the browser, once in Persian and once in English: getting a
 * token for a card, and changing a card's PIN before switching off an account's password. Both
 * tests log in through openAccounts, jump to a screen by its route name and find buttons and
 * fields by the app's own language files, so a changed text there changes what is looked for. The
 * second test does both its tasks on one page, so a failed PIN change also stops the password
 * switch.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import en2 from '@/i18n/texts/second/en.json';
import fa2 from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, openAccounts, openRoute, press, screenshot, see } from './browser';

/**
 * The Persian pattern takes the card's ending in either kind of digits, so it matches however the
 * screen draws the number.
 */
const words = {
  fa: { allow: 'اجازه می‌دهم', card: /۷۴۶۰|7460/ },
  en: { allow: 'Allow', card: /7460/ },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, Dalvira, TransferScreen, CheckAccountPassword } = { fa, en }[language];
  // `Dalvira` above comes from the first set of texts and `dalvira` here from the second. They are
  // different tables, so a key of one can't be looked up in the other.
  const { common, dalvira, dashboard } = { fa: fa2, en: en2 }[language];
  const word = words[language];

  test("has a card's token issued and takes it onto the phone", async () => {
    const page = await openAccounts('direct', language);
    await openRoute(page, 'dalvira', { source: 'loggedin' });
    await see(page, Dalvira.noTokenFound);
    await openRoute(page, 'dalviraTokenActivation', { tokenType: 'pin2', source: 'loggedin' });
    await press(page, common.cardInformation.cardNumber);
    await see(page, word.card);
    await screenshot(page, `${language} a cards`);
    await press(page, word.card);
    await fill(page, dalvira.mobileNumber, '09120000002');
    await press(page, common.passwordRequest);
    // The password request and the serial request each raise their own question on the phone, so
    // each is answered before the next button is pressed.
    await answerPhone(page, word.allow);
    await screenshot(page, `${language} b code`);
    await press(page, dalvira.serialRequest);
    await answerPhone(page, word.allow);
    await press(page, main.confirm);
    await see(page, Dalvira.addTokenSuccessful);
  });

  test("changes a card's first PIN and switches an account's password off", async () => {
    const page = await openAccounts('direct', language);
    await openRoute(page, 'changeCardPin');
    await press(page, common.source);
    await press(page, word.card);
    await fill(page, common.cardInformation.month, '12');
    await fill(page, common.cardInformation.year, '12');
    await fill(page, common.cardInformation.cvv2, '123');
    await fill(page, dashboard.card.secondPassword, '12345');
    await fill(page, dashboard.card.newCardPassword, '4321');
    await fill(page, dashboard.card.confirmNewCardPassword, '4321');
    await screenshot(page, `${language} c first PIN`);
    await press(page, common.confirm);
    await see(page, TransferScreen.transferReceipt);

    const account = { id: 111, accountNumber: '1204418530', passwordType: 3 };
    await openRoute(page, 'checkAccountPassword', { account });
    await page.getByRole('checkbox').click();
    await fill(page, TransferScreen.accountPassword, '123456');
    await screenshot(page, `${language} d switch`);
    await press(page, main.confirm);
    // Success is read from the screen going away, not from a message: if its header stays on the
    // page, this wait runs out and the test fails.
    await page.getByText(CheckAccountPassword.header).waitFor({ state: 'detached' });
  });
});
