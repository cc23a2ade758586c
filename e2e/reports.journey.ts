/*
 * Reads a customer's events, reprints a receipt and opens the charts of a statement, in Persian
 * and in English. Both tests start from openDemo, which logs in with a code, and go straight to
 * their page with openRoute. They check captions and take screenshots named after the language and
 * the step. Most captions come from the app's text files, so a changed text there needs no change
 * here.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, logIn, openLogin, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: { back: 'بازگشت', filter: 'فیلتر', options: /^گزینه‌ها/, full: 'تمام صفحه', paid: /با موفقیت انجام شد/ },
  en: { back: 'Return', filter: 'Filter', options: /^Options/, full: 'Full screen', paid: /was successful/ },
};

/** The customer with a past, who logs in with a code. */
async function openDemo(language: 'fa' | 'en') {
  const page = await openLogin(language);
  // Storage belongs to the address of the open page, so this can only be set once the login page
  // is there; it is set before the login starts.
  await page.evaluate(() => localStorage.setItem('noSensor', '1'));
  await logIn(page, 'demo');
  // The phone has to hand over the code before the form can be confirmed.
  await answerPhone(page, language === 'fa' ? 'اجازه می‌دهم' : 'Allow');
  await press(page, /^(تایید|confirm|ok|submit)$/i);
  await page.getByRole('button', { name: /^(سپرده|Accounts)$/ }).waitFor();
  return page;
}

test.each(['fa', 'en'] as const)(
  'in %s a customer reads the events and reprints a receipt',
  async (language) => {
    const { Reports, Reprint, FilterModal } = { fa, en }[language];
    const word = words[language];
    const page = await openDemo(language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);

    await openRoute(page, 'reports');
    // Matches the caption followed by a count in either script, such as the caption with 3 or ۳
    // after it.
    const withBadge = new RegExp(`${Reports.eventsReport} ?[0-9۰-۹]+`);
    await page.getByRole('button', { name: withBadge }).waitFor();
    await look('menu');
    await press(page, withBadge);
    await see(page, Reports.newItem);
    await look('events');
    await press(page, word.filter);
    // A text that no event contains, so the filter has to end in the empty warning.
    await fill(page, Reports.description, 'xyz');
    await look('events filter');
    await press(page, FilterModal.applyFilter);
    await see(page, Reports.emptyWarning);
    await press(page, word.back);
    // The exact name has no number behind it, so this passes only when the badge is gone after the
    // events were opened.
    await page.getByRole('button', { name: Reports.eventsReport, exact: true }).waitFor();

    await press(page, Reports.reprintReceipt);
    await page.getByRole('button', { name: word.options }).first().click();
    await look('reprint');
    await press(page, Reprint.getReceipt, 'menuitem');
    await see(page, word.paid);
    await look('receipt');
  },
);

test.each(['fa', 'en'] as const)("in %s a customer looks at a statement's charts", async (language) => {
  const { Statement: texts } = { fa, en }[language];
  const word = words[language];
  const page = await openDemo(language);
  const look = (name: string) => screenshot(page, `${language} ${name}`);

  await openRoute(page, 'statement');
  await press(page, texts['account/card']);
  await press(page, /1234567890/);
  await press(page, texts.chooseStatementType);
  await press(page, language === 'fa' ? 'صورت حساب کلی حساب' : 'Account Total Statement');
  await press(page, texts.last3Transaction, 'radio');
  await press(page, texts.send);

  await page.getByRole('button', { name: word.full }).waitFor();
  await look('line');
  await press(page, word.full);
  // The texts are trimmed because a space at the edge of a caption would keep a name or pattern
  // from matching.
  await page.getByRole('button', { name: texts.totalRemain.trim() }).first().click();
  await see(page, new RegExp(texts.markerTotalDeposit.trim()));
  await look('full line');
  await press(page, word.back);

  await press(page, texts.chartBardasht, 'tab');
  await look('pie');
  await press(page, word.full);
  await page.getByRole('button', { name: /%/ }).first().waitFor();
  // A slice is hit by its place, 187 pixels from the left and 300 from the top of the last pie in
  // the document. A change in the size or layout of the chart can move the slice away from this
  // point.
  await page
    .getByTestId('pie')
    .last()
    .click({ position: { x: 187, y: 300 } });
  await see(page, new RegExp(texts.totalGroup.trim()));
  await look('full pie');
});
