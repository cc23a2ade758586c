/*
 * Covers the first part of an account opening: a new applicant's way from the entry to a tracking
 * code, and the return to a request begun earlier. Both tests run in each language and open a page
 * of their own, so neither relies on what the other has done.
 */
import { answerPhone, fill, openLogin, openRoute, press, screenshot, see } from './browser';
import { allowSms, CONFIRM, resumeOpening } from './opening';

describe.each(['fa', 'en'] as const)('in %s', (language) => {
  test('a newcomer proves who he is, and gets a tracking code', async () => {
    const page = await openLogin(language);
    const shot = (name: string) => screenshot(page, `${language}-${name}`);
    await openRoute(page, 'openAccount');
    await see(page, /افتتاح حساب جدید|Request new account/);
    await shot('1-entry');
    await press(page, /افتتاح حساب جدید|Request new account/);
    await press(page, /ثبت اطلاعات اولیه|Retrieve initial information/);
    await fill(page, /^(کد ملی|National code)$/, '0023456787');
    await fill(page, /^(شماره تلفن همراه|Mobile phone number)$/, '09120000022');
    // Object.entries keeps the order in which these keys are written, so the year 1371 goes in
    // first, then month 8, then day 25.
    for (const [part, value] of Object.entries({ سال: '1371', ماه: '8', روز: '25' }))
      await fill(page, part, value);
    await shot('2-details');
    await press(page, CONFIRM);

    await press(page, /احراز هویت با تشخیص چهره|Face recognition authentication/);
    // Asking for all switches does not wait for them to appear. Without this wait the list could
    // come back empty, and the loop would pass without turning on a single one.
    await page.getByRole('switch').first().waitFor();
    for (const preparation of await page.getByRole('switch').all()) await preparation.click();
    await shot('3-face');
    await press(page, /احراز هویت با چهره|Identification with face/);
    await fill(page, /سریال کارت ملی|National code serial/, '1g23456789');
    await shot('4-serial');
    await press(page, /شروع تشخیص چهره|Start face detection/);
    await answerPhone(page, 'success');

    await press(page, 'درخواست کد');
    await allowSms(page);
    await shot('5-mobile');
    await press(page, CONFIRM);
    await see(page, /کد رهگیری فرآیند افتتاح حساب|opening process tracking code/);
  });

  test('an opening is resumed at the step to do', async () => {
    // This resumes tracking code 700005 with the national code 0034567895.
    const page = await resumeOpening(5, language);
    await screenshot(page, `${language}-6-overview`);
    // Just one step may offer a start. The count is taken at once, without waiting, which works
    // because resumeOpening returns only after the overview is there.
    expect(await page.getByText(/^(شروع|Start)$/).count()).toBe(1);
  });
});
