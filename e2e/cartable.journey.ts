/*
 * Lets several signers of one company act on the same payments, each on a phone of their own but
 * at one bank. `actForCompany` logs in and switches to the company's profile; from there a payment
 * is begun, signed or rejected in the cartable. Since the bank is reset only between tests, what
 * one signer does is what the next one finds. The amount that is left in the shared account proves
 * at the end that the payment was carried out once.
 */
import type { Page } from 'playwright-core';
import firstEn from '@/i18n/texts/first/en.json';
import firstFa from '@/i18n/texts/first/fa.json';
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, number, openAccounts, press, screenshot, see } from './browser';

const SHARED = '1500410081';
/**
 * What the shared account holds before the first test pays from it.
 */
const BALANCE = 8_420_000_000;

const languages = [
  {
    language: 'fa',
    texts: fa,
    first: firstFa,
    amount: 'مبلغ',
    allow: 'اجازه می‌دهم',
    certificate: 'امضا با گواهی آزمایشی',
  },
  {
    language: 'en',
    texts: en,
    first: firstEn,
    amount: 'Amount',
    allow: 'Allow',
    certificate: 'Sign with the test certificate',
  },
] as const;

// `words` gathers what is left of an entry: the labels that are spelled out above instead of
// coming from the text files.
describe.each(languages)('the cartable in $language', ({ language, texts, first, ...words }) => {
  const { common, dashboard, transferMoney } = texts;
  const { Cartable, ConfirmScreen, TransferScreen, main } = first;
  const look = (page: Page, name: string) => screenshot(page, `${language} ${name}`);
  // Pages below the top one stay in the document, so without the filter a place could mean an item
  // that nobody sees.
  const items = (page: Page) => page.getByTestId('cartableItem').locator('visible=true');
  const pressOnItem = (page: Page, place: number, name: string) =>
    items(page).nth(place).getByRole('button', { name, exact: true }).click();

  async function actForCompany(username: string) {
    const page = await openAccounts(username, language);
    await press(page, common.profile);
    await page.getByRole('radio', { name: 'شرکت پارس‌نگار' }).click();
    // The company's account number shows that the switch of profile has taken effect; before that
    // the next press could still act for the person.
    await see(page, number('1500410073'));
    return page;
  }

  // Only the beginning is compared, because the button's name may go on with a count, as in the `,
  // 14` further down.
  const openCartable = (page: Page) => press(page, new RegExp(`^${Cartable.cartable}`));

  async function openTransferForm(page: Page) {
    await page.getByRole('button', { name: dashboard.pageTitles.moneyTransfer, exact: true }).last().click();
    await page.getByRole('tab').first().click();
    await press(page, common.source);
    await press(page, number(SHARED));
  }

  test('one signer begins a payment, the second signs it, and the money moves once; a rejection moves none', async () => {
    const starter = await actForCompany('partner');
    await openTransferForm(starter);
    await press(starter, common.destination);
    await press(starter, number('1500410073'));
    await fill(starter, words.amount, '1250000');
    await fill(starter, common.accountPassword, '123456');
    await press(starter, common.ok);
    // The first press opens a summary in front of the form, whose own button has the same name;
    // hence the search within the modal layer.
    await starter.locator('[aria-modal]').getByRole('button', { name: common.ok }).click();
    await see(starter, /کارپوشه منتظر|waits in the cartable/);
    await press(starter, common.mainPage);
    await openCartable(starter);
    await see(starter, Cartable.signedByYou);
    await look(starter, 'begun');

    const page = await actForCompany('company');
    await press(page, `${Cartable.cartable}, 14`);
    await see(page, Cartable.waitsForMe);
    await look(page, 'list');
    await pressOnItem(page, 0, Cartable.sign);
    // Places in the list say nothing about which payment was opened. The amount confirms that it
    // is the one begun above.
    await see(page, number('1250000'));
    await fill(page, TransferScreen.accountPassword, '123456');
    await look(page, 'sign');
    // The second click of the pair must not carry out the payment again; the balance at the end
    // would show it.
    await page.getByRole('button', { name: ConfirmScreen.confirm, exact: true }).dblclick();
    await see(page, Cartable.successTransaction);

    await pressOnItem(page, 0, Cartable.cancel);
    // The signed payment has left the first place, and another one, of 25,000,000, is rejected in
    // its stead.
    await see(page, number('25000000'));
    await fill(page, TransferScreen.accountPassword, '123456');
    await fill(page, Cartable.rejectReason, 'Paid already');
    await look(page, 'reject');
    await press(page, ConfirmScreen.confirm);
    await see(page, Cartable.successCancel);

    await press(page, Cartable.history, 'tab');
    await see(page, Cartable.failedTransaction);
    await look(page, 'history');
    await pressOnItem(page, 0, Cartable.showDetail);
    await see(page, 'Paid already');
    await look(page, 'rejected');
    await press(page, main.return);
    // The history puts the later act first: the rejection is at place 0, the signed payment at
    // place 1.
    await pressOnItem(page, 1, Cartable.showWorkFlow);
    // The date isn't known here, so its placeholder is taken out and the rest of the sentence is
    // looked for.
    await see(page, Cartable.confirmedOn.replace('%{date}', ''));
    await look(page, 'workflow');

    const third = await actForCompany('director');
    await openTransferForm(third);
    const line = third.getByText(`${transferMoney.withdrawable}:`).locator('visible=true').locator('..');
    // `count` doesn't wait, so the line has to be there before it is asked whether a button still
    // covers the amount.
    await line.waitFor();
    if (await line.getByRole('button').count()) await line.getByRole('button').click();
    // 8,420,000,000 less 1,250,000 gives 8,418,750,000. A second execution, or the rejected
    // 25,000,000, would leave less.
    await see(third, number(String(BALANCE - 1_250_000)));
  });

  test('a digital cheque is signed in the signing app, and a payment with a code by SMS', async () => {
    const page = await actForCompany('company');
    await openCartable(page);
    await pressOnItem(page, 9, Cartable.sign);
    await press(page, main.passwordRequest);
    await answerPhone(page, words.allow);
    await look(page, 'code');
    await press(page, ConfirmScreen.confirm);
    await see(page, Cartable.successTransaction);

    await pressOnItem(page, 4, Cartable.sign);
    await fill(page, TransferScreen.accountPassword, '123456');
    await press(page, ConfirmScreen.confirm);
    // Listening starts before the signature that sets off the request; started afterwards, it
    // could miss a quick answer.
    const executed = page.waitForResponse(/ChequeIssue\/DoDashboardTransaction/);
    await answerPhone(page, words.certificate);
    expect(await (await executed).json()).toMatchObject({ isSuccessful: true });
  });
});
