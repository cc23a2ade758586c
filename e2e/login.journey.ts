/*
 * Tries a wrong password, then logs in with a code and turns the fingerprint on, logs out and
 * returns by fingerprint and code.
 */
import { answerPhone, app, logIn, openLogin, press } from './browser';

test('a customer logs in with a code, agrees to the fingerprint, logs out and comes back with it', async () => {
  const page = await openLogin();
  await logIn(page, 'demo', 'demo12345');
  await page.getByText('رمز عبور نادرست است.').waitFor();
  await press(page, 'متوجه شدم');

  await logIn(page, 'demo');
  await answerPhone(page, 'اجازه می‌دهم');
  await press(page, 'تایید');
  await press(page, 'فعال‌سازی');
  await answerPhone(page, 'اثر انگشت شناخته شد');

  await press(page, 'منو');
  await press(page, 'خروج');
  await answerPhone(page, 'اثر انگشت شناخته شد');
  await answerPhone(page, 'اجازه می‌دهم');
  await press(page, 'تایید');
  await page.getByText('1234567890').first().waitFor();

  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  // Covers the user name and the passwords typed here, as they all begin with these letters.
  expect(stored).not.toMatch(/demo/);
  expect(page.url()).toBe(`${app}/`);
});
