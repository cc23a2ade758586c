/*
 * Works with digital cheque books in both languages: one test looks at the requests and orders
 * another book, the other opens a book and reads a cheque's record and history. The common start
 * in beforeEach goes to the list of books and puts the page into the shared `page`, which look and
 * back use. Labels come from both sets of translations, the first for the balance and the account
 * password and the second for the rest.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import newEn from '@/i18n/texts/second/en.json';
import newFa from '@/i18n/texts/second/fa.json';
import { fill, openAccounts, press, screenshot, see } from './browser';

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { listItem, TransferScreen } = { fa, en }[language];
  const { common, dashboard, branches } = { fa: newFa, en: newEn }[language];
  const { cheque } = dashboard;
  let page: Page;

  const look = (name: string) => screenshot(page, `${language} ${name}`);
  // More than one back button can be in the page, and a click needs a single match, so the last
  // one is taken.
  const back = () => page.getByRole('button', { name: common.goBack, exact: true }).last().click();

  beforeEach(async () => {
    page = await openAccounts('direct', language);
    await press(page, dashboard.pageTitles.cheque);
    await press(page, cheque.digital, 'tab');
    await see(page, cheque.myCheques);
    await press(page, cheque.chequeBook);
    // The book's number is awaited in Persian digits in both languages, so a test starts only when
    // the list has loaded.
    await see(page, /۲۲۰۱/);
  });

  test('follows the requests for digital books and orders another', async () => {
    await press(page, listItem.showBalance);
    await see(page, listItem.rial);
    await look('01 home');
    await press(page, cheque.requestFollowUp);
    // The heading proves the requests screen has opened before its picture is taken and back is
    // pressed.
    await see(page, common.pageTitles.requests);
    await look('02 requests');
    await back();

    await press(page, common.addRequest);
    await press(page, cheque.chequbookType);
    await look('03 sizes');
    await press(page, /۲۵/);
    await press(page, branches.branch);
    // The branch is awaited before the picture, so the list is not caught while still empty;
    // either kind of digit will do.
    await see(page, /1001|۱۰۰۱/);
    await look('04 branches');
    await press(page, /1001|۱۰۰۱/);
    await fill(page, TransferScreen.accountPassword, '123456');
    await look('05 request');
    await press(page, common.submit);
    // Anchored at the start, so the text must begin with the number of leaves rather than mention
    // it further on.
    await see(page, /^(Leaves|تعداد برگ)/);
  });

  test("opens a digital book and reads a cheque's record and history", async () => {
    await press(page, /۲۲۰۱/);
    await see(page, '۲۲۰۱۰۸');
    await look('06 leaves');
    // The button showing all cheques opens the choice of filter, and passed cheques are picked
    // from it. Leaf 220108 must still be listed afterwards.
    await press(page, common.showAll);
    await press(page, cheque.passedChequesNumber);
    await look('07 all');
    await press(page, /۲۲۰۱۰۸/);
    await see(page, cheque.management.heading);
    await look('08 menu');
    await press(page, cheque.management.inquiry);
    await see(page, cheque.management.chequeInfo);
    await look('09 inquiry');
    // Returns to the cheque's menu, from which the history is opened next.
    await back();
    await press(page, cheque.management.history);
    // The history's status is Persian in the English run too.
    await see(page, 'پاس شده');
    await look('10 history');
  });
});
