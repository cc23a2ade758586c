/*
 * Follows a cheque from the side of people other than its writer: a receiver accepts a transfer
 * and reads the chain of holders, a guarantor signs, and a holder reads the guarantee and asks for
 * another. Unlike a suite with one shared page, the tests here pass the page into each helper,
 * because the guarantee test uses two of them, one for the company that guarantees and one for the
 * holder. Signing runs through answerPhone, with the certificate's label in the language of the
 * run.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, number, openAccounts, openRoute, press, screenshot, see } from './browser';

const sign = { fa: 'امضا با گواهی آزمایشی', en: 'Sign with the test certificate' };

describe.each(['fa', 'en'] as const)('in %s', (language) => {
  const { common, dashboard } = { fa, en }[language];
  const { cheque } = dashboard;
  const look = (page: Page, name: string) => screenshot(page, `${language} ${name}`);

  // Callers give the last six digits and the fixed first ten are put in front, so '210105' is
  // typed as 9900000000210105.
  async function inquire(page: Page, serial: string) {
    await fill(page, cheque.sayyadId, `9900000000${serial}`);
    await press(page, common.inquiry);
  }

  // The notice has to be accepted before the phone is asked to sign, and the main page button is
  // pressed after the signature.
  async function signAndClose(page: Page) {
    await press(page, common.understood);
    await answerPhone(page, sign[language]);
    await press(page, common.mainPage);
  }

  test('a receiver accepts a transfer from the paper section, and inquires about the cheque', async () => {
    const page = await openAccounts('direct', language);
    await press(page, dashboard.pageTitles.cheque);
    await press(page, cheque.paper, 'tab');
    // Picks from the list behind the inquiry service field, so the paper section must be showing.
    // Both uses start there, the second by way of the main page button.
    async function choose(service: string) {
      await press(page, cheque.inquiryService);
      await press(page, service);
    }

    // The service names are given in Persian for both languages, so the English run looks for the
    // same text.
    await choose('استعلام وضعیت انتقال چک');
    await inquire(page, '210105');
    await see(page, cheque.acceptTransferCheque);
    await look(page, 'transfer status');
    await press(page, cheque.acceptTransferCheque);
    await press(page, common.mainPage);

    await choose('استعلام زنجیره انتقالات و ذینفعان');
    await press(page, cheque.inquiryResultKeys.chequeType);
    await look(page, 'chain form');
    await press(page, 'عادی');
    await inquire(page, '210105');
    await see(page, number('0452198739'));
    await look(page, 'chain');
  });

  test('a guarantor signs, and the holder reads it and requests another guarantee', async () => {
    const guarantor = await openAccounts('company', language);
    await press(guarantor, dashboard.pageTitles.cheque);
    await press(guarantor, cheque.digital, 'tab');
    // Digital cheques are activated and signed for on the company's account before its guarantee
    // service is opened.
    await press(guarantor, common.activation);
    await press(guarantor, common.understood);
    await answerPhone(guarantor, sign[language]);
    await press(guarantor, cheque.guaranteeService);
    await press(guarantor, 'ضمانت چک');
    await inquire(guarantor, '210106');
    // Refusing is opened only for its picture and then declined with no, which leaves the cheque
    // open to be guaranteed next.
    await press(guarantor, cheque.guaranteeRefuse);
    await look(guarantor, 'refusal');
    await press(guarantor, common.no);
    await press(guarantor, cheque.guarantee);
    await signAndClose(guarantor);

    const page = await openAccounts('direct', language);
    await openRoute(page, 'digitalChequeGuaranteeService', { service: 2 });
    await inquire(page, '210106');
    // Brings the guarantee date into view so that the picture taken next includes it.
    await page.getByText(cheque.guaranteeDate).scrollIntoViewIfNeeded();
    await look(page, 'guarantee status');

    // The `service` parameter picks the screen: 2 above reads a guarantee's status, while 3 here
    // leads to the request for a new one.
    await openRoute(page, 'digitalChequeGuaranteeService', { service: 3 });
    await inquire(page, '210103');
    await see(page, cheque.dataRegisterCheque);
    await look(page, 'request');
    await press(page, cheque.WarrantyRequest);
    await signAndClose(page);
  });
});
