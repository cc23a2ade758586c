/*
 * Follows paper cheques through Sayad, in Persian and in English. In the first test a drawer
 * registers a cheque, a holder accepts it and passes it on, and the drawer looks up what became of
 * it; two pages stay logged in side by side. In the second a company's second signer works through
 * waiting items of the cartable. The helpers take the page as an argument, so the same steps serve
 * either person, and the order of the steps is the life of the cheque.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import newEn from '@/i18n/texts/second/en.json';
import newFa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, logIn, number, openAccounts, openLogin, press, screenshot, see } from './browser';

/**
 * The three belong together: the last six digits of the id are the serial. The drawer finds the
 * cheque by series and serial, the holder by its id.
 */
const [SERIES, SERIAL, SAYAD_ID] = ['1101', '110111', '9900000000110111'];

const words = {
  fa: {
    person: 'مشتری حقیقی',
    code: 'کد ملی',
    reason: 'حقوق و دستمزد',
    allow: 'اجازه می‌دهم',
    filter: 'فیلتر',
  },
  en: { person: 'Natural person', code: 'National code', reason: 'Salary', allow: 'Allow', filter: 'Filter' },
};

describe.each(['fa', 'en'] as const)('in %s', (language) => {
  const { main, ChequeScreen: sayad, Cartable, CardsListScreen, TransferScreen } = { fa, en }[language];
  const { common, dashboard } = { fa: newFa, en: newEn }[language];
  const { cheque } = dashboard;
  const word = words[language];
  const look = (page: Page, name: string) => screenshot(page, `${language} ${name}`);

  // Works from the page that follows a login and returns the same page, so it can wrap
  // openAccounts.
  async function openPaperCheques(page: Page) {
    await press(page, dashboard.pageTitles.cheque);
    await press(page, cheque.paper, 'tab');
    return page;
  }

  // This customer logs in with a code from the phone, which openAccounts is not used for here. The
  // account number has to show before the cheque page is opened.
  async function logInDrawer() {
    const page = await openLogin(language);
    await page.evaluate(() => localStorage.setItem('noSensor', '1'));
    await logIn(page, 'demo');
    await answerPhone(page, word.allow);
    await press(page, /^(تایید|Confirm|Ok|OK|Submit)$/);
    await see(page, number('1234567890'));
    return openPaperCheques(page);
  }

  // Registers the cheque with one receiver and ends on the main page, from where the drawer later
  // opens the cheque book.
  async function register(page: Page) {
    await press(page, cheque.chequeRegisterInSayad);
    await fill(page, cheque.sayyadId, SAYAD_ID);
    await fill(page, cheque.chequeSerie, SERIES);
    await fill(page, cheque.chequeSerial, SERIAL);
    await fill(page, common.amount, '2500000');
    // The date picker is confirmed as it opens, so the due date is the one it offers.
    await press(page, cheque.chequeDueDate);
    await press(page, common.submit);
    await fill(page, cheque.destinationIban, '370990000000001204418530');
    await press(page, common.reason);
    await press(page, word.reason);
    await fill(page, common.description, 'Rent');
    await press(page, cheque.submitAndRegisterReceiver);
    await press(page, cheque.customerType);
    await press(page, word.person);
    await fill(page, word.code, '0452198739');
    // The name follows the typed code, and submitting waits until it is there.
    await see(page, cheque.fullName);
    await press(page, cheque.submitAndRegisterCheque);
    await see(page, cheque.registerChequeConfirmModalTitle);
    // The form and its confirmation use the same caption for their button. Waiting for the title
    // in between makes this second press land in the confirmation.
    await press(page, cheque.submitAndRegisterCheque);
    await fill(page, common.accountPassword, '123456');
    await press(page, common.submit);
    await press(page, common.mainPage);
  }

  // Acceptance and transfer begin with the same form, so only the entry that opens it differs.
  async function inquire(page: Page, entry: string) {
    await press(page, entry);
    await fill(page, sayad.sayadChequeId, SAYAD_ID);
    await look(page, 'id');
    await press(page, sayad.chequeInquery);
  }

  test('a paper cheque goes from hand to hand, and each sees its status', async () => {
    const drawer = await logInDrawer();
    await register(drawer);

    const holder = await openPaperCheques(await openAccounts('direct', language));
    await inquire(holder, cheque.chequeConfirmInSayad);
    // The statuses trace the cheque: 7 while it awaits the holder's acceptance, 1 once accepted, 8
    // after it was passed on.
    await see(holder, sayad.chequeStatus7);
    await look(holder, 'awaited');
    await press(holder, sayad.moreDetails);
    await fill(holder, sayad.explanation, 'Thanks');
    await look(holder, 'explained');
    await press(holder, sayad.ConfirmBtn);
    await press(holder, main.return);

    await inquire(holder, cheque.chequeTransferInSayad);
    await see(holder, sayad.chequeStatus1);
    await press(holder, sayad.transferCheque);
    await press(holder, sayad.clientType);
    await press(holder, word.person, 'menuitem');
    await fill(holder, word.code, '0078145627');
    await fill(holder, sayad.name, 'سارا');
    await fill(holder, sayad.description, 'Goods');
    await press(holder, sayad.confirmAndTransfer);
    await see(holder, sayad.transferConfirmTitle);
    await look(holder, 'transfer');
    await press(holder, sayad.confirm);
    await press(holder, main.return);
    // Asks again under the same entry, since the new status has to come from a fresh inquiry and
    // not from the page just left.
    await inquire(holder, cheque.chequeTransferInSayad);
    await see(holder, sayad.chequeStatus8);

    // The drawer's page was opened before the holder acted, yet it has to show the status that the
    // holder's transfer caused.
    await press(drawer, cheque.chequeBook);
    await press(drawer, number(SERIES));
    await press(drawer, word.filter);
    await fill(drawer, sayad.filterCardDialog.chequeNumber, SERIAL);
    await press(drawer, CardsListScreen.filterCardDialog.applyFilter);
    await press(drawer, common.options);
    await press(drawer, /استعلام|inquiry/i, 'menuitem');
    await see(drawer, sayad.chequeStatus8);
    await look(drawer, 'drawer');
  });

  test('a second signer reads and signs the registration and the acceptance of a cheque', async () => {
    const page = await openAccounts('company', language);
    await press(page, common.profile);
    await press(page, 'شرکت پارس‌نگار', 'radio');
    await see(page, number('1500410073'));
    await press(page, new RegExp(`^${Cartable.cartable}`));
    // Places count from 0, so place 6 is the seventh item of the list.
    const pressOn = (place: number, name: string) =>
      page.getByTestId('cartableItem').nth(place).getByRole('button', { name, exact: true }).click();

    // The later place is signed first: if a signed item leaves the list, the items before it keep
    // their places, and 5 still means the same one.
    await pressOn(6, Cartable.sign);
    await see(page, sayad.chequeInquery);
    await look(page, 'sign acceptance');
    await press(page, sayad.chequeInquery);
    await see(page, sayad.chequeStatus7);
    // The inquiry is only read here; the signer returns from it and then confirms.
    await press(page, sayad.return);
    await press(page, sayad.confirm);
    await see(page, Cartable.successTransaction);

    await pressOn(5, Cartable.showDetail);
    await see(page, sayad.owner2);
    await look(page, 'item');
    await press(page, main.return);
    await pressOn(5, Cartable.sign);
    await press(page, sayad.confirm);
    await fill(page, TransferScreen.accountPassword, '123456');
    await look(page, 'sign registration');
    // Searched inside the dialog only, so a button of the same name in the page behind is not
    // pressed.
    await page.getByRole('dialog').getByRole('button', { name: main.confirm }).click();
    // The second owner's name belongs to the item, so its going shows that the item was closed
    // before the list is checked.
    await page.getByText(sayad.owner2).waitFor({ state: 'hidden' });
    await see(page, Cartable.waitsForMe);
  });
});
