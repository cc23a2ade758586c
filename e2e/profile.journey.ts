/*
 * Checks whose data and rights the app holds as the person behind it changes: after a logout, on
 * acting for a company, and on a forced change of password. The tests open their own page and
 * drive it by the captions a customer sees. In the last one a new password is set and then used
 * for the next login, so its steps cannot be reordered.
 */
import { fill, logIn, openAccounts, openLogin, press, pressEscape } from './browser';

test('after a logout nothing of the customer is asked for or shown', async () => {
  const page = await openAccounts('company');
  await press(page, 'منو');
  await page.getByText('سارا محمدی').waitFor();
  // Requests that the login started have to end before the listener is set, or a late one would
  // count as asked after the logout.
  await page.waitForLoadState('networkidle');

  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  await press(page, 'خروج');
  await page.getByRole('textbox', { name: 'نام کاربری' }).waitFor();
  await page.waitForLoadState('networkidle');
  // These two may be asked with nobody logged in. Another path under /api/ stays in the filtered
  // list and fails the test.
  const ofNobody = ['/api/Config/GetConfigs', '/api/GetChannelsInfo'];
  expect(asked.filter((path) => path.startsWith('/api/') && !ofNobody.includes(path))).toEqual([]);

  await logIn(page, 'direct');
  await press(page, 'منو');
  await page.getByText('آرش کریمی').waitFor();
  expect(await page.getByText('سارا محمدی').count()).toBe(0);
});

test('a customer acts for a company', async () => {
  const page = await openAccounts('company', 'en');
  await press(page, 'Menu');
  const own = page.getByText('Private Profile');
  await own.waitFor();
  await pressEscape(page);
  await own.waitFor({ state: 'hidden' });
  // The accounts have not heard of that press.
  expect(await page.getByText('برای خروج دوباره بازگشت را بزنید').count()).toBe(0);

  // The wait starts before the taps that cause the request, which could otherwise pass unseen; it
  // is awaited after the company is chosen.
  const accounts = page.waitForRequest((request) => request.url().includes('AccountList/GetAccounts'));
  // Some customers tap everything twice.
  await page.getByRole('button', { name: 'Profile', exact: true }).dblclick();
  await page.getByRole('radio', { name: 'شرکت پارس‌نگار' }).click();
  expect(await (await accounts).headerValue('commercialCustomerId')).toBe('41');
  await press(page, 'Menu');
  await page.getByText('Company Profile').waitFor();
});

test('a customer has to change an expired password, and later changes it again', async () => {
  const page = await openLogin('en');
  const change = async (password: string) => {
    await fill(page, 'New password', password);
    await fill(page, 'Confirm password', password);
    await press(page, 'Confirm');
    await page.getByText('Password changed successfully').waitFor();
    await page.getByRole('textbox', { name: 'Username' }).waitFor();
  };
  await logIn(page, 'expired');
  await change('newpass۹۹');

  // The password was set with Persian digits and is typed here with Latin ones, so both spellings
  // have to count as the same password.
  await logIn(page, 'expired', 'newpass99');
  await press(page, 'Menu');
  await press(page, 'Paasword Management');
  await press(page, 'Change mobile bank password');
  await change('newpass100');

  await logIn(page, 'expired', 'newpass100');
  await page.getByRole('button', { name: 'Accounts' }).waitFor();
});
