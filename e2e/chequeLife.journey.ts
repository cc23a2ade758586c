/*
 * Follows one digital cheque through its whole life, with drawer, payee and holder on three phones
 * at one bank. The drawer issues it, the payee accepts it and transfers it to the holder, who
 * takes it over; a guarantor then vouches for it, and the holder locks and cashes it. Each step
 * needs the status that the one before has left, so their order is fixed. Balances read at the
 * start and the end show that the amount moved once.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, number, openAccounts, press, screenshot, see } from './browser';

const SERIAL = '250101';
/**
 * The serial makes up the last six of the sixteen digits: 9900000000250101. Some pages are
 * searched by the serial, others need the whole number.
 */
const SAYAD_ID = `9900000000${SERIAL}`;
const AMOUNT = 7_000_000;
/**
 * Digits only, without the two letters of the country that an IBAN begins with.
 */
const IBAN_OF_DIRECT = '370990000000001204418530';
const nationalCodes = { company: '0078145627', direct: '0452198739' };

const allow = { fa: 'اجازه می‌دهم', en: 'Allow' };
const certificate = { fa: 'امضا با گواهی آزمایشی', en: 'Sign with the test certificate' };
const NATURAL_PERSON = /حقیقی|Natural person/;
const NATIONAL_CODE = /^(کد ملی|National code)/;
const RENT = /^(اجاره|Rent)$/;

describe.each(['fa', 'en'] as const)('in %s', (language) => {
  const { common, dashboard, transactionResult } = { fa, en }[language];
  const { cheque } = dashboard;

  async function openCheques(username: string) {
    const page = await openAccounts(username, language);
    await press(page, dashboard.pageTitles.cheque);
    await press(page, cheque.digital, 'tab');
    return page;
  }

  // For operations that first show a notice: it must be acknowledged before the phone offers the
  // certificate.
  async function sign(page: Page) {
    await press(page, common.understood);
    await answerPhone(page, certificate[language]);
  }

  async function closeReceipt(page: Page, name: string) {
    await see(page, transactionResult.transactionReceipt);
    // A receipt counts only if it names this cheque, in either digits and with or without
    // grouping.
    await see(page, number(SAYAD_ID));
    await screenshot(page, `${language} life ${name}`);
    await press(page, common.mainPage);
  }

  // Recipients and guarantors are entered in the same form; only the button that adds the person
  // differs.
  async function addPerson(page: Page, nationalCode: string, button: string) {
    await press(page, cheque.personType);
    await press(page, NATURAL_PERSON);
    await fill(page, NATIONAL_CODE, nationalCode);
    await press(page, button);
  }

  // Narrows the list to the one serial, so that the operations chosen afterwards concern this
  // cheque and no other.
  async function openMyCheques(page: Page) {
    await press(page, cheque.myCheques);
    await press(page, common.understood);
    await fill(page, cheque.sayyadId, SERIAL);
  }

  async function choose(page: Page, operation: RegExp) {
    await press(page, cheque.chequeOperation);
    // The bar of tabs under the sheet has a "Transfer" too.
    await page.getByRole('dialog').getByRole('button', { name: operation }).click();
  }

  /** Waits until the row rests: to reach what still moves, the driver would scroll it to another account. */
  async function turnCarousel(page: Page) {
    await press(page, common.next);
    // This function runs in the browser and can't see the variables of the test, so the label is
    // handed in as an argument.
    await page.waitForFunction((name) => {
      const arrow = [...document.querySelectorAll<HTMLElement>(`[aria-label="${name}"]`)].find(
        ({ offsetWidth }) => offsetWidth,
      );
      const { left = 0 } = arrow?.getBoundingClientRect() ?? {};
      // With a window 390 wide and an arrow of 24, the arrow rests from 780 - 72 - 1 = 707 on. If
      // none is visible, `left` is 0 and the waiting goes on.
      return left >= 2 * innerWidth - 3 * (arrow?.offsetWidth ?? 0) - 1;
    }, common.next);
  }

  /** Reveals the balance of the chosen account; its neighbours' cards are inert. */
  async function balanceOn(page: Page) {
    // The answer is awaited from before the click, so that even a fast one is caught.
    const told = page.waitForResponse(/GetBalance/);
    await page
      .getByRole('button', { name: /نمایش موجودی|Show Balance/ })
      .and(page.locator(':not([inert] *):visible'))
      .click();
    // Turned into a number, so that adding and subtracting the amount below is arithmetic even if
    // the bank sends text.
    return Number((await (await told).json()).balance);
  }

  // Three logins and about a dozen operations take long, so the test has a limit of its own, four
  // minutes.
  test('a cheque is issued, accepted, transferred, guaranteed, locked and cashed, and pays once', async () => {
    const drawer = await openCheques('cheques');
    const payee = await openCheques('company');
    const holder = await openCheques('direct');
    await press(holder, cheque.chequeBook);
    // Has to be read before the cheque is cashed, as the final check compares against it.
    const holderHad = await balanceOn(holder);
    await press(holder, common.goBack);

    await press(drawer, cheque.chequeBook);
    // The book with this cheque belongs to the next account in the row, and the drawer's balance
    // must be read on that one too.
    await turnCarousel(drawer);
    await see(drawer, number('2501'));
    const drawerHad = await balanceOn(drawer);
    await press(drawer, number('2501'));
    await press(drawer, number(SERIAL));
    await press(drawer, cheque.management.register);
    await fill(drawer, common.amount, String(AMOUNT));
    await press(drawer, common.reason);
    await press(drawer, RENT);
    await press(drawer, cheque.dueDate);
    // The date that the picker proposes is accepted as it is. The holder's inquiry later does the
    // same, so both name the same day.
    await press(drawer, common.submit);
    await fill(drawer, cheque.destinationIban, IBAN_OF_DIRECT);
    await fill(drawer, common.description, 'March');
    await press(drawer, common.confirmAndContinue);
    await addPerson(drawer, nationalCodes.company, cheque.registerNewRecipient);
    await press(drawer, common.confirmAndContinue);
    await press(drawer, cheque.management.register);
    await press(drawer, /^(درخواست رمز|Request( Password)?)$/);
    await answerPhone(drawer, allow[language]);
    await screenshot(drawer, `${language} life code`);
    await press(drawer, common.confirmRegister);
    // Issuing takes both proofs: the code from the SMS above and the signature with the
    // certificate.
    await answerPhone(drawer, certificate[language]);
    await closeReceipt(drawer, 'issued');

    // The payee's phone has to be activated for signing before the cheque can be accepted.
    await press(payee, common.activation);
    await sign(payee);
    await openMyCheques(payee);
    await choose(payee, /تایید یا رد چک|Accept or reject/);
    await press(payee, cheque.confirmChequeBook);
    await press(payee, common.yes);
    await closeReceipt(payee, 'accepted');

    await choose(payee, /^(انتقال چک|Transfer)$/);
    await press(payee, common.confirmAndContinue);
    // From here on the cheque is to belong to `direct`, whose IBAN the drawer has entered as its
    // destination.
    await addPerson(payee, nationalCodes.direct, cheque.registerNewRecipient);
    await fill(payee, common.description, 'April');
    await press(payee, cheque.for);
    await press(payee, RENT);
    await press(payee, common.confirmAndContinue);
    await press(payee, common.transfer);
    await closeReceipt(payee, 'transferred');
    await press(payee, common.goBack);

    await openMyCheques(holder);
    await choose(holder, /استعلام وضعیت انتقال|Transfer status/);
    // The transfer is complete only when the new holder agrees to it.
    await press(holder, cheque.acceptTransferCheque);
    await closeReceipt(holder, 'taken over');

    await choose(holder, /استعلام با اقلام چک|Inquiry by its items/);
    await fill(holder, common.amount, String(AMOUNT));
    await press(holder, cheque.dueDate);
    await press(holder, common.submit);
    await press(holder, cheque.personType);
    await press(holder, NATURAL_PERSON);
    // The inquiry asks for the present holder, so it must be given the code of `direct` and no
    // longer that of the company.
    await fill(holder, NATIONAL_CODE, nationalCodes.direct);
    await press(holder, common.inquiry);
    await see(holder, 'آرش کریمی');
    await press(holder, common.goBack);

    await press(drawer, cheque.management.guarantorDetermination);
    await press(drawer, common.confirmAndContinue);
    // The guarantor is the company, which is why the guarantee below is given on the payee's
    // phone.
    await addPerson(drawer, nationalCodes.company, cheque.registerNewGuarantor);
    await press(drawer, common.confirmAndContinue);
    await sign(drawer);
    await closeReceipt(drawer, 'guarantor named');

    await press(payee, cheque.guaranteeService);
    await press(payee, 'ضمانت چک');
    // This page looks the cheque up by its whole number, as the guarantor no longer holds it.
    await fill(payee, cheque.sayyadId, SAYAD_ID);
    await press(payee, common.inquiry);
    await press(payee, cheque.guarantee);
    await sign(payee);
    await closeReceipt(payee, 'guaranteed');

    // Locking comes before cashing: the lock is what the cashing below builds on.
    await choose(holder, /قفل کردن برای نقد شدن|Lock for cashing/);
    await press(holder, common.confirmAndContinue);
    await press(holder, cheque.management.lock);
    await closeReceipt(holder, 'locked');

    // Shared by the successful cashing and the refused one, so that both send the same details.
    async function cash() {
      await press(holder, common.confirmAndContinue);
      await fill(holder, cheque.inquiryResultKeys.toIban, IBAN_OF_DIRECT);
      await press(holder, common.confirmAndContinue);
    }
    await choose(holder, /^(نقد کردن چک|Cash)$/);
    await cash();
    await closeReceipt(holder, 'cashed');
    await press(holder, common.goBack);

    // The menu offers cashing whatever the status: the second time the bank refuses.
    await press(holder, cheque.chequeOperation);
    await press(holder, cheque.chequeCashing);
    await fill(holder, cheque.sayyadId, SAYAD_ID);
    await press(holder, common.inquiry);
    await cash();
    await see(holder, /وضعیت چک اجازه این کار را نمی‌دهد|status doesn't allow this/);
    await press(holder, /^(متوجه شدم|OK)$/);
    await press(holder, common.cancel);
    await press(holder, common.goBack);

    await press(holder, cheque.chequeBook);
    // Exactly 7,000,000 more than at first: if the refused attempt had paid as well, it would be
    // 14,000,000.
    expect(await balanceOn(holder)).toBe(holderHad + AMOUNT);
    await press(drawer, dashboard.pageTitles.cheque);
    await press(drawer, cheque.chequeBook);
    // The page was opened anew and begins at the first account, so the row has to be turned again
    // to compare the same account.
    await turnCarousel(drawer);
    await see(drawer, number('2501'));
    expect(await balanceOn(drawer)).toBe(drawerHad - AMOUNT);
  }, 240_000);
});
