/*
 * Walks an account opening from a resumed request to the final receipt, once in Persian and once
 * in English. The steps depend on their order, since each press brings up the screen that the next
 * lines work on. Patterns join the Persian and English wording so that one body serves both runs,
 * while plain Persian strings stand for data that reads the same in either. The checks along the
 * way stop a run at the first screen that fails to come, and the letters in the picture names keep
 * them in the order of the walk.
 */
import type { Page } from 'playwright-core';
import { answerPhone, fill, number, press, screenshot, see } from './browser';
import { OTHER_CARD } from './counter';
import { CONFIRM, resumeOpening } from './opening';

/**
 * The field is given as a pattern because its label changes with the language; the city is one
 * exact text for both runs.
 */
async function pickCity(page: Page, field: RegExp, city: string) {
  await press(page, field);
  await press(page, city);
}

it.each(['fa', 'en'] as const)(
  'opens an account with a card, from the identity form on (%s)',
  async (language) => {
    // State 3 makes the tracking code 700003, and it is the one state that goes with the national
    // code 0012345679.
    const page = await resumeOpening(3, language);
    // The language in front keeps the pictures of the two runs apart, as in "fa a identity" and
    // "en a identity".
    const look = (name: string) => screenshot(page, `${language} ${name}`);

    await press(page, /شروع|Start/);
    await see(page, 'لیلا حیدری');
    await look('a identity');
    await press(page, /اطلاعات تکمیلی|Suplementary info/);
    // The Persian label for the last name also begins with "نام", so the bracket after it is what
    // singles out the first name here.
    await fill(page, /^(نام \(|First name)/, 'Leila');
    await fill(page, /^(نام خانوادگی|Last name)/, 'Heidari');
    // Done by hand rather than with pickCity, because the list has to stay open for the check and
    // the picture before a city is pressed.
    await press(page, /محل تولد|Place of birth/);
    await see(page, 'تبریز');
    await look('b cities');
    await press(page, 'ری، تهران');
    await press(page, /وضعیت تأهل|Marital status/);
    await press(page, /مجرد|Single/, 'menuitem');
    await pickCity(page, /صدور شناسنامه|Area of birth/, 'تهران، تهران');
    await fill(page, /^(سال|Year)$/, '1375');
    await fill(page, /^(ماه|Month)$/, '3');
    await fill(page, /^(روز|Day)$/, '20');
    await press(page, /شعبه|delivery branch/);
    await press(page, number('1001'));
    await look('c supplements');
    await press(page, /سکونت|Residence info/);
    await fill(page, /پیش‌شماره|area code/, '021');
    await fill(page, /^(شماره تلفن|تلفن|Phone number)/, '88004001');
    await pickCity(page, /^(شهر|City of)/, 'تهران، تهران');
    await fill(page, /پستی|Postal code/, '1465873921');
    await fill(page, /آدرس|Address/, 'خیابان گلستان، پلاک ۱۲');
    await look('d residence');
    await press(page, CONFIRM);

    // The central bank refuses the first request; the step can be begun again.
    await press(page, /^(متوجه شدم|OK|Ok)$/);
    await look('e shahab');
    await press(page, /^(بازگشت|Back|Return)$/);
    await press(page, /شروع|Start/);

    await press(page, /^(نوع سپرده|Deposit type)$/);
    await see(page, 'سپرده کوتاه‌مدت ویژه');
    await look('f profiles');
    await press(page, /قرض‌الحسنه/);
    // The same 600000 is looked for on the receipt, which ties the amount typed here to the
    // account that was opened.
    await fill(page, /مبلغ افتتاح|opening amount/, '600000');
    await press(page, /صدور کارت|card issuance/, 'switch');
    await look('g choice');
    await press(page, CONFIRM);
    await see(page, number('120000'));
    await look('h fees');
    // Kept as a function because two sheets are confirmed, the fees and later the card payment,
    // and each click must look up the dialog of its moment. The search stays inside the dialog, so
    // a confirm button on the page beneath cannot be matched as well.
    const confirmSheet = () => page.getByRole('dialog').getByRole('button', { name: CONFIRM }).click();
    await confirmSheet();
    await look('i rules');
    await press(page, /تایید قوانین|Confirm rules/);

    await see(page, number('935000'));
    await look('j costs');
    await press(page, CONFIRM);
    await fill(page, /^(شماره کارت|Card number)$/, OTHER_CARD);
    await fill(page, /^(ماه|Month)$/, '12');
    await fill(page, /^(سال|Year)$/, '12');
    await fill(page, /^cvv2$/i, '123');
    await press(page, /^(درخواست رمز|Request)$/);
    // A plain string holds one wording only, so the answer has to be picked by language here.
    await answerPhone(page, language === 'fa' ? 'اجازه می‌دهم' : 'Allow');
    await look('k card');
    await confirmSheet();

    await see(page, /افتتاح حساب با موفقیت انجام شد|Account opened successfully/);
    await see(page, number('600000'));
    await look('l receipt');
    await press(page, /تایید صدور کارت|Confirm card issuance/);
    // The digits are not known beforehand, so only the shape is checked: any three digits after
    // the label will do.
    await see(page, /CVV2: \d{3}/);
    await look('m card receipt');
    await press(page, /^(بازگشت|Back|Return)$/);
    await press(page, /نمایش رسید/);
    // The card's details must show again when the receipt is reopened, not just right after the
    // card was issued.
    await see(page, /CVV2: \d{3}/);
    await look('n final receipt');
  },
);
