/*
 * Walks a new phone through registration, by SMS, by a typed code, by face, and with the bank out
 * of reach at the start. sayWho fills the first form in each test, and a test has succeeded once
 * the login's username field shows. The national codes and mobile numbers differ from test to
 * test, so no test meets the registration of another.
 */
import type { Page } from 'playwright-core';
import { app, fill, openApp, press, smsCode } from './browser';

const words = {
  fa: {
    nationalCode: 'کد ملی',
    mobileNumber: 'شماره تلفن همراه',
    submit: 'تایید',
    help: 'متوجه شدم',
    sms: 'پیامک',
    allow: 'اجازه می‌دهم',
    username: 'نام کاربری',
  },
  en: {
    nationalCode: 'National code',
    mobileNumber: 'Mobile number',
    submit: 'Submit',
    help: 'OK',
    sms: 'SMS',
    allow: 'Allow',
    username: 'Username',
  },
};

/**
 * Ends by closing the help that follows the form, so the caller can choose at once how to prove
 * the number. The words are Persian unless the caller passes others.
 */
async function sayWho(page: Page, nationalCode: string, mobileNumber: string, t = words.fa) {
  await fill(page, t.nationalCode, nationalCode);
  await fill(page, t.mobileNumber, mobileNumber);
  await press(page, t.submit);
  await press(page, t.help);
}

test.each(['fa', 'en'] as const)('a new phone reads its SMS and is active (%s)', async (language) => {
  const t = words[language];
  const page = await openApp();
  let checks = 0;
  page.on('request', (request) => {
    if (request.url().includes('validatesms2')) checks++;
  });
  if (language === 'en') await page.getByText('En', { exact: true }).click();
  await sayWho(page, '1234567891', '09120000001', t);
  await press(page, t.sms);
  await press(page, t.allow);
  await page.getByLabel(t.username, { exact: true }).waitFor();
  // Exactly one check of the code may have gone out; a second would mean that the same SMS was
  // sent in twice.
  expect(checks).toBe(1);

  // After a reload the page has only what it stored, so the username field shows that the
  // activation was kept.
  await page.reload();
  await page.getByLabel(t.username, { exact: true }).waitFor();
});

test('a wrong code activates nothing, and the right one still does', async () => {
  const page = await openApp();
  await sayWho(page, '0452198739', '09120000002');
  await press(page, 'پیامک');
  await press(page, 'انصراف');
  // A wrong code, in Persian digits. The same field then has to take the right one without a new
  // start.
  await fill(page, 'کد فعال‌سازی', '۱۲۳۴۵۶۷۸');
  await page.getByText('کد فعالسازی نادرست است').waitFor();
  await press(page, 'متوجه شدم');

  await fill(page, 'کد فعال‌سازی', await smsCode());
  await page.getByLabel('نام کاربری', { exact: true }).waitFor();
});

test('a face activates the phone, once the serial of the national card is right', async () => {
  const page = await openApp();
  await sayWho(page, '1284930718', '09120000004');
  await press(page, 'تشخیص چهره');
  const film = page.getByRole('button', { name: 'احراز هویت با چهره' });
  await film.waitFor();
  // The film button stays disabled until the last switch is on, so it is checked before each tap:
  // with three switches, three times. all() does not wait for elements, hence the wait for the
  // button above.
  for (const preparation of await page.getByRole('switch').all()) {
    expect(await film.isEnabled()).toBe(false);
    await preparation.click();
  }
  await film.click();
  await press(page, 'متوجه شدم');

  await fill(page, 'سریال کارت ملی', '9g47120358');
  // The first round fails as a spoof and its message is closed; the second sends the same serial
  // again and succeeds.
  for (const result of ['spoof', 'success']) {
    await press(page, 'تایید');
    await press(page, result);
    if (result === 'spoof') await press(page, 'متوجه شدم');
  }
  await page.getByLabel('نام کاربری', { exact: true }).waitFor();
});

test('a phone that starts without the bank is registered as soon as the bank is there', async () => {
  // Starts on a blank page, so the blocked route is in place before the app asks for its
  // configuration.
  const page = await openApp('/about:blank');
  await page.route('**/Config/GetConfigs*', (route) => route.abort());
  await page.goto(app);
  await sayWho(page, '0078145627', '09120000003');
  await page.unroute('**/Config/GetConfigs*');
  // Going offline and back makes the browser report a returned connection. The route is freed
  // first, so that a new request can get through.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await press(page, 'پیامک');
  await press(page, 'اجازه می‌دهم');
  await page.getByLabel('نام کاربری', { exact: true }).waitFor();
});
