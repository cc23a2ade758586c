/*
 * Sets up a monthly payment to a loan card that the customer has not used before, in both
 * languages. The card is added and looked up in the middle of the form, then the amount, dates and
 * repetition follow, and the test ends at the message of success. It works through the buttons
 * from the accounts page, without jumping to a route.
 */
import { fill, openAccounts, press, screenshot, see } from './browser';

/**
 * These labels are written out here instead of being read from the language files, so a changed
 * text in the app has to be changed here too. `confirm` and `submit` are one word in Persian but
 * two in English, which is why both are listed.
 */
const texts = {
  fa: {
    transfer: /انتقال/,
    tab: 'حواله منظم',
    source: 'مبدا',
    destination: 'مقصد',
    loanCards: 'کارت تسهیلاتی',
    add: 'افزودن',
    cardNumber: 'شماره کارت',
    inquiry: 'استعلام',
    save: 'ذخیره شود؟',
    confirm: 'تایید',
    amount: 'مبلغ',
    startDate: 'تاریخ شروع',
    count: 'تعداد',
    frequency: 'تناوب',
    unit: 'واحد تکرار',
    month: 'ماه',
    reason: 'بابت',
    rent: 'اجاره',
    description: 'شرح',
    pin: 'رمز حساب',
    submit: 'تایید',
    done: 'ثبت حواله منظم با موفقیت انجام شد.',
  },
  en: {
    transfer: /Transfer/,
    tab: 'Standing Order',
    source: 'Source',
    destination: 'Destination',
    loanCards: 'Installment Card',
    add: 'Add',
    cardNumber: 'Card Number',
    inquiry: 'Inquiry',
    save: 'Save?',
    confirm: 'Confirm',
    amount: /Amount/,
    startDate: 'Start date',
    count: 'Count',
    frequency: 'Frequency',
    unit: 'Cycle',
    month: 'Month',
    reason: 'Reason',
    rent: 'Rent',
    description: 'Description',
    pin: 'Account Pin',
    submit: 'Submit',
    done: 'Standing order registration was successful.',
  },
};

test.each(['fa', 'en'] as const)('a customer has a new loan card paid every month (%s)', async (language) => {
  const text = texts[language];
  const page = await openAccounts('direct', language);
  await page.getByRole('button', { name: text.transfer }).last().click();
  await press(page, text.tab, 'tab');

  await press(page, text.source);
  // The account number has to end the button's name, whatever stands before it.
  await press(page, /1204418530$/);
  await press(page, text.destination);
  await press(page, text.loanCards, 'tab');
  await screenshot(page, `${language} loan cards`);
  await press(page, text.add);
  await fill(page, text.cardNumber, '9900117083441513');
  await press(page, text.inquiry);
  // The switch asks for the new card to be kept, and is set before the confirmation that closes
  // this step.
  await press(page, text.save, 'switch');
  await screenshot(page, `${language} new card`);
  await press(page, text.confirm);

  await fill(page, text.amount, '2500000');
  await press(page, text.startDate);
  // In Persian the form's own submit button has the same name as this one, so the search is kept
  // to the dialog. The date it offers is taken as it stands.
  await page.getByRole('dialog').getByRole('button', { name: text.confirm }).click();
  // Count, frequency and unit belong together: 12 payments, one every 1 month, so 12 times
  // 2,500,000 or 30,000,000 in all.
  await fill(page, text.count, '12');
  await fill(page, text.frequency, '1');
  await press(page, new RegExp(text.unit));
  await press(page, text.month, 'menuitem');
  await press(page, text.reason);
  await page.getByText(text.rent, { exact: true }).click();
  await fill(page, text.description, 'Car');
  await fill(page, text.pin, '123456');
  await screenshot(page, `${language} standing order`);
  await press(page, text.submit);
  await see(page, text.done);
});
