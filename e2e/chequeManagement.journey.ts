/*
 * Takes a bank customer through the cheque management screens, once in Persian and once in
 * English, with labels read from the second set of translations so that one set of steps serves
 * both. A page from openAccounts is put into the shared `page` before each test, and look, inquire
 * and send work on whatever it holds. Inside a test the order counts, because later steps build on
 * the state earlier ones left: the cheque that is locked first is the one unlocked next.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, number, openAccounts, openRoute, press, screenshot, see } from './browser';

const sign = { fa: 'امضا با گواهی آزمایشی', en: 'Sign with the test certificate' };

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { common, dashboard } = { fa, en }[language];
  const { cheque } = dashboard;
  let page: Page;

  const look = (name: string) => screenshot(page, `${language} ${name}`);

  // Returns only once the cheque's details are showing, so the caller can press the next button at
  // once.
  async function inquire(route: 'chequeLocking' | 'chequeCashing') {
    await openRoute(page, route);
    await fill(page, cheque.sayyadId, '9900000000210102');
    await press(page, common.inquiry);
    await see(page, cheque.management.chequeInfo);
  }

  // The picture is taken before the press, so it shows the form as it is about to be sent and
  // carries the button's label as its name. The action must end on a screen with the main page
  // button.
  async function send(button: string) {
    await look(button);
    await press(page, button);
    await press(page, common.mainPage);
  }

  beforeEach(async () => {
    page = await openAccounts('direct', language);
  });

  test('locks a cheque, unlocks it and cashes it', async () => {
    await inquire('chequeLocking');
    await press(page, common.confirmAndContinue);
    await press(page, cheque.chequeBounce, 'radio');
    await send(cheque.management.lock);

    // The same cheque is looked up on the same route as above, but being locked it now offers
    // unlocking. This half depends on the lock having gone through.
    await inquire('chequeLocking');
    await look('locked already');
    await press(page, cheque.chequeUnLocking);
    await press(page, common.confirmAndContinue);
    await send(cheque.management.unlock);

    await inquire('chequeCashing');
    await press(page, common.confirmAndContinue);
    // Only the 24 digits of the IBAN are typed, without the leading IR.
    await fill(page, cheque.inquiryResultKeys.toIban, '370990000000001204418530');
    await send(common.confirmAndContinue);
  });

  test('gives a cheque back', async () => {
    await openRoute(page, 'chequeRejectChakad', { sayadId: '9900000000210111' });
    await see(page, number('27500000'));
    await send(cheque.management.rejectCheque);
  });

  test('blocks an own cheque, unblocks it and names its guarantor', async () => {
    const { management } = cheque;
    // Serves blocking and unblocking alike. `button` leads to a notice that is closed with the
    // understood label, so send gets that label and names its picture after it.
    async function sendLetter(button: string) {
      await fill(page, management.courtLetterNumber, '۱۲/الف');
      // No day is chosen here: submitting straight away accepts the date the picker opens with.
      await press(page, management.courtLetterDate);
      await press(page, common.submit);
      await press(page, button);
      await send(common.understood);
    }
    await openRoute(page, 'digitalChequeBook');
    await press(page, /2201|۲۲۰۱/);
    await press(page, /220101|۲۲۰۱۰۱/);
    await see(page, management.guarantorDetermination);

    await openRoute(page, 'chequeBlocking');
    await press(page, management.blockageReson);
    await press(page, /کلاهبرداری|Fraud/);
    await sendLetter(management.blockage);
    await openRoute(page, 'chequeUnBlocking');
    await sendLetter(management.unBlockageCheque);

    await press(page, management.guarantorDetermination);
    await press(page, common.confirmAndContinue);
    await press(page, cheque.personType);
    await press(page, /مشتری حقیقی|Natural person/);
    await fill(page, /^(کد ملی|national (code|id))/i, '0078145627');
    await press(page, cheque.registerNewGuarantor);
    await press(page, common.confirmAndContinue);
    await press(page, common.understood);
    await answerPhone(page, sign[language]);
    await press(page, common.mainPage);
  });
});
