/*
 * Issues, repeats, finds and cancels tickets for cash without a card, in both languages.
 * `openTickets` logs in, opens the list and hands each test its page with a function for pictures.
 * The first test saves its ticket among the repeats and then issues it again from there; the
 * second narrows the list to one amount and works on the first ticket it finds.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, openAccounts, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: { allow: 'اجازه می‌دهم', filter: 'فیلتر', plus: 'افزودن', options: /گزینه/, voided: 'باطل شده' },
  en: { allow: 'Allow', filter: 'Filter', plus: 'Add', options: /Options/i, voided: 'Voided' },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, CardLessCash, FilterModal, TransferScreen } = { fa, en }[language];
  const word = words[language];

  async function openTickets() {
    const page = await openAccounts('direct', language);
    await openRoute(page, 'cardLessCash');
    // A voided ticket among the entries shows that the list has arrived, so the tests can act on
    // it at once.
    await see(page, word.voided);
    return { page, look: (name: string) => screenshot(page, `${language} ${name}`) };
  }

  test('issues a ticket with a PIN from an SMS, and again from the repeats', async () => {
    const { page, look } = await openTickets();
    await press(page, word.plus);
    await press(page, new RegExp(CardLessCash.cardNumber));
    await see(page, /7460|۷۴۶۰/);
    await look('cards');
    await press(page, /9900113109277460/);
    await fill(page, CardLessCash.mobileNumber, '09197654321');
    await fill(page, CardLessCash.mablagh, '300000');
    // `fill` asks for the exact label, so spaces at the ends of the translation are cut off first.
    await fill(page, CardLessCash.receiptPassword.trim(), '246813');
    await press(page, main.passwordRequest);
    await press(page, /^(SMS|پیامک)$/, 'menuitem');
    await answerPhone(page, word.allow);
    await look('form');
    await press(page, main.confirm);
    // Without this switch the tab of repeats would not offer the ticket that the second half of
    // the test needs.
    await press(page, CardLessCash.addToRepetitiveTransaction, 'switch');
    await look('confirmation');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
    await press(page, main.return);

    await press(page, CardLessCash.repetitive, 'tab');
    await see(page, /300,000|۳۰۰,۰۰۰/);
    await look('repeats');
    // The entry is found by the start of its mobile number, in either digits. It brings number and
    // amount along, so only the two passwords are typed below.
    await press(page, /^(0919|۰۹۱۹)/);
    await fill(page, CardLessCash.receiptPassword.trim(), '135790');
    await fill(page, TransferScreen.cardPassword, '12345');
    await look('repeat');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
  });

  test('finds a ticket, reads it and cancels it', async () => {
    const { page, look } = await openTickets();
    // Opens the menu of the first ticket in the list, whichever that is. The filter has to be
    // applied before, so that the first is one of 500,000.
    const choose = async (entry: string) => {
      await page.getByRole('button', { name: word.options }).first().click();
      await press(page, entry, 'menuitem');
    };
    await look('tickets');
    await press(page, word.filter);
    await fill(page, CardLessCash.amount, '500000');
    await look('filter');
    await press(page, FilterModal.applyFilter);
    await choose(CardLessCash.receiptInfo);
    await see(page, CardLessCash.remainingAmount);
    await look('detail');
    await press(page, main.return);

    // Reading the details changed nothing, and after the return the menu is opened anew on the
    // first ticket.
    await choose(CardLessCash.cancel);
    await press(page, CardLessCash.IAgreeToCancelThisReceipt, 'checkbox');
    await fill(page, TransferScreen.cardPassword, '12345');
    await look('cancellation');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
    await look('receipt');
  });
});
