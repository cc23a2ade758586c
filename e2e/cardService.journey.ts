/*
 * Walks a logged-in customer through the services of accounts and cards: changing a PIN and a
 * card's name, linking and unlinking accounts, and blocking and replacing a card. Every test
 * starts from the accounts page that `beforeEach` opens into the shared `page`, which the small
 * helpers read whenever they are called. Changes of linked accounts, the blocking and the
 * replacement end in a receipt, and `leaveReceipt` is the way back from it.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, openAccounts, press, screenshot, see } from './browser';

/**
 * Labels that are written out here instead of being read from the text files. Those with digits
 * are patterns, since the Persian pages write the numbers in Persian digits.
 */
const words = {
  fa: {
    cards: 'کارت',
    options: 'گزینه‌ها',
    back: 'بازگشت',
    add: 'افزودن',
    edit: 'ویرایش',
    sms: 'پیامک',
    allow: 'اجازه می‌دهم',
    information: 'اطلاعات کارت',
    pin: /رمز/,
    block: 'انسداد کارت',
    replace: 'کارت المثنی',
    link: 'اتصال حساب',
    lost: 'مفقود شدن کارت',
    branch: /۱۰۰۱/,
    deposit: /۲۰۱۷۷۰۳۹۴۶/,
  },
  en: {
    cards: 'Cards',
    options: 'Options',
    back: 'Return',
    add: 'Add',
    edit: 'Edit',
    sms: 'SMS',
    allow: 'Allow',
    information: 'Card Information',
    pin: /Pass|Pin/i,
    block: 'Block card',
    replace: 'Replace card',
    link: 'Link account',
    lost: 'Lost card',
    branch: /1001/,
    deposit: /2017703946/,
  },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, CardsListScreen: cards, AccountsListScreen: accounts, TransferScreen } = { fa, en }[language];
  const word = words[language];
  let page: Page;

  const look = (name: string) => screenshot(page, `${language} ${name}`);
  const leaveReceipt = async () => {
    await see(page, TransferScreen.transferReceipt);
    await press(page, main.return);
  };

  beforeEach(async () => {
    // The reset of the bank in `browser.ts` is registered at the top level, so it runs before this
    // login.
    page = await openAccounts('direct', language);
  });

  test("changes an account's PIN and a card's name", async () => {
    await press(page, word.options);
    // The search is kept to the dialog, because the pattern for a PIN is loose enough to match a
    // button elsewhere on the page.
    await page.getByRole('dialog').getByRole('button', { name: word.pin }).click();
    await fill(page, accounts.accountPin, '123456');
    await fill(page, accounts.newPass, '654321');
    await press(page, main.confirm);
    await look('pin');
    // The repetition is asked for only after a first confirmation, so the form is confirmed twice.
    await fill(page, accounts.confirmPass, '654321');
    await press(page, main.confirm);
    await see(page, main.changePassSuccess);

    await press(page, word.cards);
    await press(page, word.options);
    await press(page, word.information);
    await press(page, word.edit);
    await fill(page, cards.cardName, 'Holiday');
    await press(page, main.confirm);
    // The anchors demand an element whose whole text is the new name; a plain string would also be
    // found within a longer text.
    await see(page, /^Holiday$/);
    await look('information');
  });

  test('links an account to a card, makes it the default one and unlinks the other', async () => {
    // Adding, making default and removing all take the same steps: agree, give the card's
    // password, confirm and leave the receipt.
    const allow = async (name: string, agreement: string) => {
      await press(page, agreement, 'checkbox');
      await fill(page, TransferScreen.cardPassword, '12345');
      await look(name);
      await press(page, main.confirm);
      await leaveReceipt();
    };
    await press(page, word.cards);
    await press(page, word.link);
    await press(page, word.add);
    await press(page, word.deposit, 'checkbox');
    await look('addable');
    await press(page, main.confirm);
    await allow('add', cards.iAgreeWithAddThisAccountsToCard);
    await press(page, word.back);
    await press(page, cards.updateConnectedAccount);

    // The new account must be listed before a menu is opened, or the press could hit the list as
    // it was.
    await see(page, word.deposit);
    await press(page, word.options);
    await look('linked');
    await press(page, cards.setAsDefault, 'menuitem');
    await allow('default', cards.iAgreeWithSetThisAccountDefault);
    await press(page, word.options);
    await press(page, cards.removeAccount, 'menuitem');
    await allow('remove', cards.iAgreeWithRemoveThisAccount);
    await see(page, word.deposit);
    // Counting doesn't wait, so the line above first makes sure that the list is on show. The one
    // account left must offer no options.
    expect(await page.getByRole('button', { name: word.options }).locator('visible=true').count()).toBe(0);
  });

  test('blocks a lost card and orders a new one', async () => {
    await press(page, word.cards);
    await press(page, word.block);
    await press(page, cards.iAgreeWithBlockingAboveCard, 'checkbox');
    await look('block');
    await press(page, main.confirm);
    await leaveReceipt();

    await press(page, word.replace);
    await fill(page, cards.mobileNumber, '09120000002');
    await look('empty form');
    await press(page, cards.branch);
    await press(page, word.branch);
    await press(page, cards.requestType);
    await press(page, cards.replica);
    await press(page, cards.reason);
    await look('reasons');
    await press(page, word.lost);
    await press(page, main.passwordRequest);
    await press(page, word.sms, 'menuitem');
    await answerPhone(page, word.allow);
    await look('form');
    await press(page, main.confirm);
    await see(page, cards.operationType);
    await look('summary');
    await press(page, main.confirm);
    // The receipt is awaited here as well, because `leaveReceipt` would be gone from it before a
    // picture could be taken.
    await see(page, TransferScreen.transferReceipt);
    await look('receipt');
    await leaveReceipt();
    // Leaving the receipt leads back to the form, which must be empty so that the same order isn't
    // sent again by a stray press.
    expect(await page.getByLabel(cards.mobileNumber, { exact: true }).inputValue()).toBe('');
  });
});
