/*
 * Covers two longer counter journeys in both languages: a transfer from another bank's card to a
 * newly added one, and a subscription to a fund from the own card. Both open a counter, fill in
 * the forms, get the PIN through an SMS that the phone must allow to be read, and pass a
 * confirmation before the receipt. They differ in the card given to openCounter, which decides
 * what the forms ask for.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { ibanOf } from '@/sandbox/numbers';
import { answerPhone, fill, press, screenshot, see } from './browser';
import { OTHER_CARD, openCounter } from './counter';

const words = {
  fa: { add: 'افزودن', allow: 'اجازه می‌دهم', sms: 'پیامک', reference: 'کد رهگیری' },
  en: { add: 'Add', allow: 'Allow', sms: 'SMS', reference: 'Reference Number' },
};

describe.each(['fa', 'en'] as const)('in %s a customer at the counter', (language) => {
  const {
    main,
    Dashboard,
    TransferScreen,
    Investment,
    ActivationScreen,
    addNewDestinationIbanScreen,
    Voucher,
  } = {
    fa,
    en,
  }[language];
  const word = words[language];

  test("pays a new card from another bank's, with a PIN from an SMS, and finds it saved", async () => {
    // Replaces the default own card, so the transfer form will want a CVV2 as well as the PIN.
    const page = await openCounter(language, [OTHER_CARD]);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    await press(page, Dashboard.cardTransfer);
    await press(page, TransferScreen.desination);
    await press(page, word.add);
    await fill(page, Dashboard.cardNumber, '9900113109277460');
    await press(page, Dashboard.inquiry);
    await press(page, Dashboard.shouldSave, 'switch');
    await look('a new card');
    await press(page, main.confirm);
    // Opening the destination again shows the card in the saved list, where the delete button
    // proves it was kept. The pattern is anchored at the start only, so text after the label does
    // no harm.
    await press(page, new RegExp(`^${TransferScreen.desination}`));
    await see(page, main.delete);
    await look('b saved cards');
    // Picks the card by its last four digits, 7460 from 9900113109277460, in Latin or Persian
    // digits.
    await press(page, /(7460|۷۴۶۰)/);

    await fill(page, TransferScreen.mablagh, '1500000');
    await fill(page, /CVV2/i, '123');
    await press(page, main.passwordRequest);
    // The PIN is not typed: allowing the phone's request fills it from the message.
    await answerPhone(page, word.allow);
    await look('c transfer');
    await press(page, main.confirm);
    await see(page, Voucher.doYouConfirm);
    await look('d confirmation');
    await press(page, main.confirm);
    await see(page, word.reference);
    await look('e receipt');
  });

  test("subscribes to a fund's units", async () => {
    // No cards are passed, so the counter holds OWN_CARD alone, and the investment tile needs
    // that.
    const page = await openCounter(language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    await press(page, Dashboard.investment);
    // The terms are loaded in an iframe and are Persian in both runs. Waiting for their text keeps
    // the picture from being taken of an empty frame.
    await page.frameLocator('iframe').getByText('«تعهدنامه»').waitFor();
    await look('f terms');
    await press(page, Investment.agree);
    await fill(page, ActivationScreen.nationCode, '1234567891');
    // The birth date fields go by Persian labels in both languages, here for 18/4/1369.
    await fill(page, 'سال', '1369');
    await fill(page, 'ماه', '4');
    await fill(page, 'روز', '18');
    await look('g shareholder');
    await press(page, main.confirm);
    await fill(page, ActivationScreen.mobileNumber, '09120000001');
    await fill(page, Investment.postalCode, '1234512345');
    await fill(page, addNewDestinationIbanScreen.iban, ibanOf('1234567890'));
    // The owner's name followed by a bank shows that the IBAN has been looked up, which has to
    // happen before the form is confirmed.
    await see(page, /نگار احمدی - بانک/);
    await look('h contact');
    await press(page, main.confirm);

    await fill(page, TransferScreen.mablagh, '2000000');
    await press(page, main.passwordRequest);
    // Here the way of sending the PIN must be chosen first, a step the transfer from the other
    // card goes without.
    await page.getByText(word.sms, { exact: true }).click();
    await answerPhone(page, word.allow);
    await look('i amount');
    await press(page, main.confirm);
    await see(page, Investment.correctInfo);
    await look('j confirmation');
    await press(page, main.confirm);
    await see(page, 'پذیره نویسی با موفقیت انجام شد');
    await look('k receipt');
  });
});
