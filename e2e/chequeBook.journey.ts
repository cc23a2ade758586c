/*
 * Works with paper cheques in both languages: one test confirms the amount of a cheque, blocks it
 * and reads its history, the other orders a new book. `openBooks` logs in and stores the page that
 * the other helpers use, so it has to come first. `choose` picks an action from a cheque's menu,
 * and `send` confirms, waits for the receipt and returns to where the action began.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import newEn from '@/i18n/texts/second/en.json';
import newFa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, openAccounts, press, screenshot, see } from './browser';

const words = {
  fa: { add: 'افزودن', filter: 'فیلتر', block: 'مسدود کردن', history: 'تاریخچه', allow: 'اجازه می‌دهم' },
  en: { add: 'Add', filter: 'Filter', block: 'Block', history: 'History', allow: 'Allow' },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, listItem, ChequeScreen: cheque, CardsListScreen, TransferScreen } = { fa, en }[language];
  const { common, dashboard } = { fa: newFa, en: newEn }[language];
  const word = words[language];
  let page: Page;

  const look = (name: string) => screenshot(page, `${language} ${name}`);

  async function openBooks(username: string) {
    page = await openAccounts(username, language);
    await press(page, dashboard.pageTitles.cheque);
    await press(page, dashboard.cheque.paper, 'tab');
    await press(page, dashboard.cheque.chequeBook);
  }

  async function choose(action: string) {
    await press(page, common.options);
    await press(page, action, 'menuitem');
  }

  // Expects a page whose next confirmation is the final one. A form with a summary in between
  // needs a press of its own before.
  async function send() {
    await press(page, main.confirm);
    await see(page, cheque.transactionReceipt);
    await look('receipt');
    await press(page, main.return);
  }

  test("confirms a cheque's amount with a code, blocks it and reads its history", async () => {
    // Asks for a code and lets the phone's window pass it on; the test never types one.
    const fetchCode = async () => {
      await press(page, main.passwordRequest);
      await answerPhone(page, word.allow);
    };
    await openBooks('cheques');
    await press(page, new RegExp(cheque.selectAccount));
    await press(page, /1300662116|۱۳۰۰۶۶۲۱۱۶/);
    await press(page, listItem.showBalance);
    await see(page, listItem.rial);
    await see(page, /1501|۱۵۰۱/);
    await look('books');
    await press(page, /1501|۱۵۰۱/);
    await see(page, /150101|۱۵۰۱۰۱/);
    await look('series');
    // `choose` opens the first menu on show. Narrowing the list to 150103 makes that the menu of
    // this cheque for all the steps below.
    await press(page, word.filter);
    await fill(page, cheque.filterCardDialog.chequeNumber, '150103');
    await look('filter');
    await press(page, CardsListScreen.filterCardDialog.applyFilter);

    await choose(cheque.confirmChequeAmount);
    await fill(page, TransferScreen.mablagh, '2500000');
    await fetchCode();
    await look('amount');
    await send();

    await choose(word.block);
    await press(page, cheque.AgreeWithThis, 'checkbox');
    await fetchCode();
    await look('block');
    await send();
    // The receipt alone doesn't prove the blocking: back in the list, the cheque itself must show
    // its new status.
    await see(page, cheque.temporarilyBlocked);

    await choose(word.history);
    await see(page, cheque.newStatus);
    await look('history');
  });

  test('orders a cheque book', async () => {
    await openBooks('direct');
    await press(page, word.add);
    await press(page, cheque.chequeBookType);
    await look('sizes');
    // The space after the number keeps a longer one, such as 250, from matching.
    await press(page, /^(25|۲۵) /);
    await press(page, cheque.branch);
    await press(page, /1001|۱۰۰۱/);
    await fill(page, TransferScreen.accountPassword, '123456');
    await look('request');
    // This confirmation only leads to the summary; the order goes out with the one in `send`.
    await press(page, main.confirm);
    await see(page, cheque.requestChequebookConfirmation);
    await look('summary');
    await send();
    // Back on the form, the password must be gone, or the order could be repeated without typing
    // it.
    expect(await page.getByLabel(TransferScreen.accountPassword, { exact: true }).inputValue()).toBe('');
  });
});
