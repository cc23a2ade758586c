/*
 * Writes a digital cheque from a cheque book, and in a second test accepts a received cheque and
 * transfers it to someone else. Both start from openDigitalCheques, which opens the digital
 * section and returns the page with the texts and helpers for the language. The forms run in
 * stages, from details through the person to a summary, and closeReceipt ends them. In the second
 * test the transfer depends on the cheque having been accepted first.
 */
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, openAccounts, press, screenshot, see } from './browser';

/**
 * Persian labels are partly patterns, which match inside a longer label, while the English ones
 * are plain strings.
 */
const words = {
  fa: { sign: 'امضا با گواهی آزمایشی', rent: 'اجاره', person: /حقیقی/, code: /کد ملی/, pin: /رمز/ },
  en: {
    sign: 'Sign with the test certificate',
    rent: 'Rent',
    person: 'Natural person',
    code: 'National code',
    pin: 'Account Pin',
  },
};

async function openDigitalCheques(language: 'fa' | 'en') {
  const { common, dashboard, transactionResult } = { fa, en }[language];
  const { cheque } = dashboard;
  const own = words[language];
  const page = await openAccounts('direct', language);
  await press(page, dashboard.pageTitles.cheque);
  await press(page, cheque.digital, 'tab');
  const look = (name: string) => screenshot(page, `${language} ${name}`);

  async function enterPerson(nationalCode: string) {
    await press(page, cheque.personType);
    await press(page, own.person);
    // The wait is set up before the code is typed and awaited after it. Started later, it could
    // miss an answer that had already come and would then wait until it timed out.
    const named = page.waitForResponse(/GetNameInquiry/);
    await fill(page, own.code, nationalCode);
    await named;
  }

  // Going back from the receipt returns to the screen the next step expects, so the tests carry on
  // without reopening anything.
  async function closeReceipt(name: string) {
    await see(page, transactionResult.transactionReceipt);
    await look(name);
    await press(page, common.goBack);
  }

  return { page, common, cheque, own, look, enterPerson, closeReceipt };
}

describe.each(['fa', 'en'] as const)('in %s', (language) => {
  test('a customer writes and signs a digital cheque', async () => {
    const { page, common, cheque, own, look, enterPerson, closeReceipt } = await openDigitalCheques(language);
    await press(page, cheque.chequeBook);
    await press(page, /2201|۲۲۰۱/);
    // The leaf belongs to the book just opened: 220113 begins with the book's number, 2201.
    await press(page, /220113|۲۲۰۱۱۳/);
    await press(page, cheque.management.register);
    await fill(page, common.amount, '7000000');
    await press(page, common.reason);
    await press(page, own.rent);
    // The date picker is submitted as it opens, without choosing a day.
    await press(page, cheque.dueDate);
    await press(page, common.submit);
    await fill(page, cheque.destinationIban, '470990000000001234567890');
    await fill(page, common.description, own.rent);
    await look('issue 1');
    await press(page, common.confirmAndContinue);
    await enterPerson('1234567891');
    await press(page, cheque.registerNewRecipient);
    await look('issue 2');
    await press(page, common.confirmAndContinue);
    await look('issue 3');
    // The same label is pressed as at the start, but on the summary it leads to the account PIN
    // instead of the form.
    await press(page, cheque.management.register);
    await fill(page, own.pin, '123456');
    await look('issue 4');
    await press(page, common.confirmRegister);
    // The signature on the phone comes after the PIN is confirmed, and the receipt follows from
    // it.
    await answerPhone(page, own.sign);
    await closeReceipt('issue 5');
  });

  test('a customer accepts a cheque from the list and passes it on', async () => {
    const { page, common, cheque, own, look, enterPerson, closeReceipt } = await openDigitalCheques(language);
    await press(page, cheque.myCheques);
    await see(page, cheque.atentionMessage);
    await look('list 1');
    // The list opens behind a notice, which has to be closed before the search field is used.
    await press(page, common.understood);
    await look('list 2');
    // Six Persian digits are enough to find the cheque: they are the end of 9900000000210101,
    // which is typed in full and in Latin digits for the transfer.
    await fill(page, cheque.sayyadId, '۲۱۰۱۰۱');
    await press(page, common.viewInformation);
    await press(page, cheque.chequeOperation);
    await look('list 3');
    await press(page, /تایید یا رد چک|Accept or reject/);
    await press(page, cheque.confirmChequeBook);
    await look('list 4');
    await press(page, common.yes);
    await closeReceipt('list 5');
    // Back on the cheque, the shared receivers are waited for before leaving it for the list of
    // operations.
    await see(page, cheque.sharedReceiver);
    await press(page, common.goBack);

    await press(page, cheque.chequeOperation);
    await look('transfer 1');
    await press(page, cheque.transferCheque);
    await fill(page, cheque.sayyadId, '9900000000210101');
    await press(page, common.inquiry);
    await see(page, cheque.generalStatus);
    await look('transfer 2');
    await press(page, common.confirmAndContinue);
    await enterPerson('0078145627');
    await fill(page, common.description, own.rent);
    await press(page, cheque.for);
    await press(page, own.rent);
    await look('transfer 3');
    await press(page, common.confirmAndContinue);
    await look('transfer 4');
    await press(page, common.transfer);
    await closeReceipt('transfer 5');
    // Once the transfer's receipt is closed, the lock option shows that the list of operations is
    // in view again.
    await see(page, cheque.lockCheque);
  });
});
