/*
 * Registers a paper cheque in Sayad from the first form to the receipt, once in Persian and once
 * in English. The customer enters the cheque, then a receiver, then confirms and gives the account
 * password, with a screenshot at each of the five stages. Captions come from the app's text files,
 * apart from three in the table below.
 */
import newEn from '@/i18n/texts/second/en.json';
import newFa from '@/i18n/texts/second/fa.json';
import { fill, openAccounts, press, screenshot, see } from './browser';

const words = {
  fa: { person: 'مشتری حقیقی', code: 'کد ملی', reason: 'حقوق و دستمزد' },
  en: { person: 'Natural person', code: 'National code', reason: 'Salary' },
};

test.each(['fa', 'en'] as const)('in %s a customer registers a paper cheque in Sayad', async (language) => {
  const { common, dashboard } = { fa: newFa, en: newEn }[language];
  const { cheque } = dashboard;
  const word = words[language];
  const page = await openAccounts('direct', language);
  const look = (name: string) => screenshot(page, `${language} ${name}`);

  await press(page, dashboard.pageTitles.cheque);
  await press(page, cheque.paper, 'tab');
  await press(page, cheque.chequeRegisterInSayad);
  // The id ends in the serial typed two lines further on, so the two have to be changed together.
  await fill(page, cheque.sayyadId, '9900000000120111');
  await fill(page, cheque.chequeSerie, '1201');
  await fill(page, cheque.chequeSerial, '120111');
  await fill(page, common.amount, '2500000');
  await press(page, cheque.chequeDueDate);
  // Accepts the date that the picker offers, without choosing another.
  await press(page, common.submit);
  await fill(page, cheque.destinationIban, '470990000000001234567890');
  await press(page, common.reason);
  await press(page, word.reason);
  await fill(page, common.description, 'Rent');
  await look('1 cheque');
  await press(page, cheque.submitAndRegisterReceiver);

  await press(page, cheque.customerType);
  await press(page, word.person);
  await fill(page, word.code, '1234567891');
  // The field's caption comes with the name that the bank tells.
  await see(page, cheque.fullName);
  await look('2 receivers');
  await press(page, cheque.submitAndRegisterCheque);

  // The button pressed before and after this line has the same caption; the title shows that the
  // confirmation is open.
  await see(page, cheque.registerChequeConfirmModalTitle);
  await look('3 confirmation');
  await press(page, cheque.submitAndRegisterCheque);
  await fill(page, common.accountPassword, '123456');
  await look('4 password');
  await press(page, common.submit);

  await see(page, cheque.receiversDetail);
  await look('5 receipt');
  await press(page, common.mainPage);
  // Back on the main page, the entry for registering has to be there again.
  await see(page, cheque.chequeRegisterInSayad);
});
