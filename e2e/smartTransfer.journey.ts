/*
 * Pays through the smart transfer form in both languages: between two accounts, to an IBAN, to
 * another bank's card and to a loan. A test fills the form and hands over to `pay`, which confirms
 * it, checks the kind of transfer on the sheet and returns to the main page. `chooseSource` serves
 * both the payments and `balanceOf`, which reads a balance off the same form. Several payments
 * follow one another on one page, so each step relies on where the one before it ended.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, number, openAccounts, press, screenshot, see } from './browser';

const languages = [
  { language: 'fa', texts: fa, amount: 'مبلغ', rent: 'اجاره', request: 'درخواست رمز', sms: 'پیامک' },
  { language: 'en', texts: en, amount: 'Amount', rent: 'Rent', request: 'Request', sms: 'SMS' },
] as const;

// `words` gathers what is left of the entry after the named fields: the rent, request and SMS
// labels.
describe.each(languages)('the smart transfer in $language', ({ language, texts, amount, ...words }) => {
  const { common, transferMoney, dashboard } = texts;
  const shot = (page: Page, name: string) => screenshot(page, `${language} ${name}`);

  /** Until its account or card shows, the bottom tab is the only button of that name. */
  async function pressTile(page: Page, record: string) {
    await see(page, number(record));
    await press(page, dashboard.account.moneyTransfer);
  }

  async function chooseReason(page: Page) {
    await press(page, transferMoney.paymentReason);
    await press(page, words.rent);
  }

  // The form must be complete before this is called. `operation` is the name of the transfer that
  // the sheet should show, so a payment sent by the wrong way fails here, before it is confirmed.
  async function pay(page: Page, name: string, operation: string) {
    await shot(page, `${name} form`);
    await press(page, common.ok);
    await see(page, operation);
    await shot(page, `${name} sheet`);
    // The form beneath has a button of the same name, so the search is kept to the open sheet.
    await page.locator('[aria-modal]').getByRole('button', { name: common.ok }).click();
    await see(page, /با موفقیت انجام شد|was successful/);
    await shot(page, `${name} result`);
    // Callers go straight on from here: the balances and the loan payment press the source field
    // next.
    await press(page, common.mainPage);
  }

  async function chooseSource(page: Page, source: string) {
    await press(page, common.source);
    await press(page, number(source));
  }

  /** As the form shows it, which is emptied again. */
  async function balanceOf(page: Page, account: string) {
    await chooseSource(page, account);
    // Hidden copies of the label are passed over, and the step to its parent takes in the amount
    // and the button that stand beside it.
    const line = page.getByText(`${transferMoney.withdrawable}:`).locator('visible=true').locator('..');
    await line.waitFor();
    // The balance may be behind a button. It is pressed only if there is one, and the currency
    // then tells that the amount has arrived.
    if (await line.getByRole('button').count()) await line.getByRole('button').click();
    await line.getByText(common.rial).waitFor();
    // Persian digits lie in a row from 0x6f0, so ۵ (0x6f5) becomes 5. Removing everything but
    // digits then turns "1,250,000" with its label and currency into 1250000. Latin digits pass
    // through unchanged.
    const shown = (await line.innerText()).replace(/[۰-۹]/g, (digit) => String(digit.charCodeAt(0) - 0x6f0));
    await press(page, `${common.remove} ${common.source}`);
    return BigInt(shown.replace(/\D/g, ''));
  }

  test('money goes from one account to another, and both balances show it', async () => {
    const page = await openAccounts('direct', language);
    // The two reads run one after the other, because both fill and empty the same source field.
    const balances = async () => [await balanceOf(page, '1204418530'), await balanceOf(page, '2017703946')];
    // More than one button can carry this name; the last one is the bottom tab.
    const bottomTab = page
      .getByRole('button', { name: dashboard.pageTitles.moneyTransfer, exact: true })
      .last();
    await bottomTab.click();
    await page.getByRole('tab').first().click();
    await shot(page, 'empty');
    // These are the balances before the payment, which the end of the test reckons from.
    const [source, destination] = await balances();

    await press(page, dashboard.pageTitles.account);
    await pressTile(page, '1204418530');
    await press(page, dashboard.smartTransfer.savedAccountDestination);
    await press(page, number('2017703946'));
    const place = () => page.getByRole('button', { name: common.ok }).boundingBox();
    await see(page, transferMoney.paymentReasonInfo);
    // The position of the button is taken before the bank's name and the amount in words appear,
    // to be compared once both are there.
    const before = await place();
    await see(page, ` - ${texts.bankNames.rawNames.olvana}`);
    await fill(page, amount, '1250000');
    // The amount is entered in rials and spelt out in tomans, ten rials each: 1,250,000 rials are
    // 125,000 tomans. The words are Persian in both runs.
    await see(page, 'یکصد و بیست و پنج هزار تومان');
    // The button must not have moved down or up, so the added lines may not push the form about
    // under the customer's finger.
    expect((await place())?.y).toBe(before?.y);

    await fill(page, common.accountPassword, '123456');
    await pay(page, 'account', transferMoney.accountToAccountTransfer);
    const moved = BigInt(1250000);
    // The source loses exactly what the destination gains, with nothing taken for the transfer. As
    // BigInt the sums stay exact at any size.
    expect(await balances()).toEqual([source - moved, destination + moved]);
  });

  test('a large amount to an IBAN goes by Satna', async () => {
    const page = await openAccounts('direct', language);
    await pressTile(page, '1204418530');
    await press(page, transferMoney.iban, 'tab');
    await press(page, dashboard.smartTransfer.savedIbanDestination);
    await press(page, number('5519204471'));
    // The tile has already filled in a source, so the button is found by the start of its name
    // alone and the account is then replaced by another.
    await press(page, new RegExp(`^${common.source}`));
    await press(page, number('2017703946'));
    await fill(page, amount, '160000000');
    await chooseReason(page);
    await fill(page, common.accountPassword, '123456');
    // No way of sending was picked on the form: the amount of 160,000,000 has to lead to Satna by
    // itself. The next test sends 20,000 to the same IBAN and picks its way with a radio button.
    await pay(page, 'satna', transferMoney.satnaTransfer);
  });

  test('an IBAN, a card of another bank and a loan are paid', async () => {
    const page = await openAccounts('direct', language);
    await pressTile(page, '1204418530');
    await press(page, transferMoney.iban, 'tab');
    await press(page, dashboard.smartTransfer.savedIbanDestination);
    await press(page, number('5519204471'));
    await fill(page, amount, '20000');
    await chooseReason(page);
    await fill(page, common.accountPassword, '123456');
    // The rules and the limits are opened over a form that is already filled in. Nothing is
    // entered again afterwards, so the form must keep its values through both visits.
    await press(page, transferMoney.rules);
    await see(page, transferMoney.satnaPayaPolRules);
    await shot(page, 'rules');
    await press(page, common.goBack);
    await press(page, transferMoney.displayAccountLimits);
    await see(page, texts.aocLimits.totalTransactionCountThreshold);
    await shot(page, 'limits');
    await press(page, common.goBack);
    await press(page, transferMoney.pol, 'radio');
    await pay(page, 'iban', transferMoney.polTransfer);

    await press(page, dashboard.pageTitles.card);
    await pressTile(page, '9900113109277460');
    await press(page, number('6104337812045597'));
    await fill(page, amount, '30000');
    await chooseReason(page);
    // The sheet of reasons has to be gone, or it could still lie over the field that is clicked
    // next.
    await page.locator('[aria-modal]').waitFor({ state: 'detached' });
    // This part types on the keyboard instead of filling each field by name, since filling would
    // not show whether the focus moves on by itself.
    await page.getByRole('textbox', { name: common.cardInformation.cvv2 }).click();
    await page.keyboard.type('123');
    // From here the focus follows the typing; there is no 13th month.
    await page.keyboard.press('Enter');
    await page.keyboard.type('131212');
    await press(page, words.request);
    await page.getByText(words.sms, { exact: true }).click();
    await answerPhone(page, language === 'fa' ? 'اجازه می‌دهم' : 'Allow');
    await pay(page, 'card', transferMoney.cardToCardTransfer);

    await chooseSource(page, '1204418530');
    await press(page, common.destination);
    await press(page, number('7700066210'));
    // The loan is opened from the chosen destination and its card number read there, to check that
    // the destination belongs to that loan before it is paid.
    await press(page, `(${transferMoney.displayLoan})`);
    await see(page, number('9900117066210372'));
    await press(page, common.goBack);
    await chooseReason(page);
    await fill(page, common.accountPassword, '123456');
    await pay(page, 'loan', transferMoney.addToLoanList);
  });
});
