/*
 * Follows the token from its first setup to its use and removal, in both languages. The first test
 * starts without a login: it sets a password and a fingerprint, adds a card's token, reads a code
 * and then logs in to approve an operation with that token. The order matters, since the later
 * steps use what the earlier ones stored in the browser. The second test opens with a customer of
 * the kind `token`, adds and deletes an account's token and ends by changing the password.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import {
  answerPhone,
  fill,
  logIn,
  openAccounts,
  openLogin,
  openRoute,
  press,
  pressEscape,
  screenshot,
  see,
} from './browser';

const words = {
  fa: {
    add: 'افزودن',
    allow: 'اجازه می‌دهم',
    back: 'بازگشت',
    recognised: 'اثر انگشت شناخته شد',
    cards: 'کارت',
    link: 'اتصال حساب',
    options: 'گزینه‌ها',
    finger: /ورود با/,
  },
  en: {
    add: 'Add',
    allow: 'Allow',
    back: 'Return',
    recognised: 'Recognised',
    cards: 'Cards',
    link: 'Link account',
    options: 'Options',
    finger: /Login By/,
  },
};

// Both tests run once for each language, with texts from that language's file and the few extra
// words listed above.
describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, Dalvira, LoginScreen, changePasswordScreen, CardsListScreen, TransferScreen } = { fa, en }[
    language
  ];
  const word = words[language];

  test("sets up the token, adds a card's, and allows an operation with its code", async () => {
    const page = await openLogin(language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    await press(page, LoginScreen.dalvira);
    await see(page, Dalvira.welcomeText);
    await look('a welcome');
    await press(page, Dalvira.activate);
    await fill(page, Dalvira.newPassword, 'secret1');
    await fill(page, Dalvira.confirmPassword, 'secret1');
    await look('b password');
    await press(page, main.confirm);
    await see(page, changePasswordScreen.NotactiveFingerPrint);
    await look('c offer');
    await press(page, changePasswordScreen.activeFingerPrint);
    // The fingerprint offered after the new password is accepted here, and the same answer opens
    // the token again after the reload.
    await answerPhone(page, word.recognised);

    // The token starts out empty, so whatever is listed later was added by this test.
    await see(page, Dalvira.noTokenFound);
    await look('d empty');
    await press(page, word.add);
    await press(page, Dalvira.card);
    await fill(page, Dalvira.card, '9900111234567896');
    await look('e card');
    await press(page, main.confirm);
    await fill(page, Dalvira.serial, '1000000001');
    await fill(page, Dalvira.activation, 'card2345card2345card');
    await look('f add');
    await press(page, main.confirm);
    await see(page, Dalvira.addTokenSuccessful);
    await look('g list');
    await press(page, word.back);

    // Reloading clears what the page held in memory. The gate and the card's token must therefore
    // come back from what the browser has stored.
    await page.reload();
    await press(page, LoginScreen.dalvira);
    await see(page, word.finger);
    await look('h gate');
    await press(page, word.finger);
    await answerPhone(page, word.recognised);
    await press(page, Dalvira.receivePassword);
    // The code has to be the whole text and exactly eight digits, Latin or Persian: 12345678 fits,
    // 1234567 does not.
    await see(page, /^[\d۰-۹]{8}$/);
    await look('i code');
    await press(page, Dalvira.cancel);
    await press(page, word.back);

    // The flag is set only after the fingerprint steps, which need the sensor, and before the
    // login. From here the phone is answered with its permission and not with a finger.
    await page.evaluate(() => localStorage.setItem('noSensor', '1'));
    await logIn(page, 'demo');
    await answerPhone(page, word.allow);
    await press(page, LoginScreen.confirm);
    await press(page, word.cards);
    await press(page, word.link);
    await press(page, word.options);
    await press(page, CardsListScreen.setAsDefault, 'menuitem');
    await press(page, CardsListScreen.iAgreeWithSetThisAccountDefault, 'checkbox');
    await press(page, main.passwordRequest);
    // The password is asked from the token instead of by SMS. No field is filled before the
    // confirmation, so the token's code has to reach the form by itself.
    await press(page, Dalvira.dalvira, 'menuitem');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
  });

  test("adds and deletes an account's token, and changes the token's password", async () => {
    const page = await openAccounts('token', language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    await press(page, Dalvira.dalvira);
    await press(page, word.add);
    await look('j sheet');
    // The sheet for a card's token is closed unused; the next one is opened from the accounts tab
    // and asks for an account's token.
    await pressEscape(page);
    await press(page, Dalvira.account, 'tab');
    await press(page, word.add);
    await fill(page, Dalvira.serial, '1000000002');
    await fill(page, Dalvira.activation, 'BANK6789BANK6789BANK');
    await look('k account');
    await press(page, main.confirm);
    await press(page, main.delete);
    await look('l delete');
    await press(page, main.yes);
    // With its single token deleted, the list must be back to its empty message.
    await see(page, Dalvira.noTokenFound);

    await openRoute(page, 'dalviraChangePassword');
    // The fields are found by their kind and place, not by a label. Hidden ones are left out, so
    // that password fields of screens underneath are not filled by mistake.
    const fields = page.locator('input[type=password]:visible');
    await fields.first().fill('secret2');
    await look('m change');
    // The first and the last field get the same value, with a screenshot between them while they
    // still differ.
    await fields.last().fill('secret2');
    await press(page, main.confirm);
    await see(page, Dalvira.tokens);
  });
});
