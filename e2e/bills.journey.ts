/*
 * Pays and deletes bills through the app's own pages, once in Persian and once in English. Both
 * tests log in with `openAccounts` and jump to the payment page with `openRoute`, passing the card
 * or account to pay from. What is paid or deleted stays so until the test ends, since the bank is
 * reset between tests, and the second test builds on that.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, openAccounts, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: { options: 'گزینه‌ها', allow: 'اجازه می‌دهم' },
  en: { options: 'Options', allow: 'Allow' },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { Bill, main, TransferScreen } = { fa, en }[language];
  const word = words[language];

  test('pays a saved bill with a dynamic PIN, and deletes another', async () => {
    const page = await openAccounts('direct', language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    await openRoute(page, 'billPayment', { item: { number: '9900113109277460' } });
    await press(page, Bill.cityServices, 'tab');
    await press(page, Bill.goToSavedBills);
    await see(page, 'دفتر کار');
    await look('1 saved');
    await page.getByRole('button', { name: word.options }).last().click();
    await page.getByText(Bill.delete, { exact: true }).click();
    await press(page, main.yes);
    // The deleted bill has to leave the document, not just be hidden, before the other saved bill
    // is chosen for payment.
    await page.getByText('خط اصلی').waitFor({ state: 'detached' });

    await press(page, /دفتر کار/);
    await press(page, main.passwordRequest);
    // The test types no PIN itself: once the phone's window is answered, it goes straight on to
    // confirm.
    await answerPhone(page, word.allow);
    await look('2 city');
    await press(page, main.confirm);
    await see(page, Bill.billType);
    await look('3 confirmation');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
    await look('4 receipt');
  });

  test('pays and saves a mobile bill from an account, once', async () => {
    const page = await openAccounts('direct', language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    // Both rounds must ask about the same phone number, as the second one expects to find the
    // first one's payment.
    const inquire = async () => {
      await press(page, Bill.mci, 'tab');
      await fill(page, Bill.phone, '09120000003');
      await look('5 mobile');
      await press(page, Bill.confirm);
    };
    await openRoute(page, 'billPayment', { item: { number: '1204418530', passwordType: 3 } });
    await inquire();
    await press(page, Bill.saveToList, 'switch');
    await fill(page, Bill.optionalName, 'Work');
    await fill(page, Bill.accountPassword, '123456');
    await look('6 mobile confirmation');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);

    await openRoute(page, 'billPayment', { item: { number: '1204418530', passwordType: 3 } });
    await inquire();
    // The inquiry that led to a payment form before must now end in the message that the bill is
    // paid.
    await see(page, Bill.isPaidError);
  });
});
