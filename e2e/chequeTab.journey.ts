/*
 * Checks the cheque tab for an account opened as 'empty', in both languages: the paper section
 * first, then the digital one before and after activation, and last its guarantee services.
 * Activation needs the notice accepted and then a signature on the phone.
 */
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { answerPhone, openAccounts, press, screenshot, see } from './browser';

const sign = { fa: 'امضا با گواهی آزمایشی', en: 'Sign with the test certificate' };

test.each(['fa', 'en'] as const)('in %s a customer activates digital cheques', async (language) => {
  const { common, dashboard } = { fa, en }[language];
  const page = await openAccounts('empty', language);
  const look = (name: string) => screenshot(page, `${language} ${name}`);

  await press(page, dashboard.pageTitles.cheque);
  await press(page, dashboard.cheque.paper, 'tab');
  await see(page, dashboard.cheque.chequeRegisterInSayad);
  await look('paper');

  await press(page, dashboard.cheque.digital, 'tab');
  await see(page, dashboard.cheque.activation.textFirst);
  await look('inactive');
  await press(page, common.activation);
  await press(page, common.understood);
  await answerPhone(page, sign[language]);
  await see(page, dashboard.cheque.acivationResponse);
  await look('digital');

  await press(page, dashboard.cheque.guaranteeService);
  // Expected in Persian in the English run too, since this text is not taken from the
  // translations.
  await see(page, 'درخواست توقف ضمانت');
  await look('services');
});
