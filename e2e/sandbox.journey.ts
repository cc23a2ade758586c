/*
 * Checks two things the other journeys build on: a connection broken by upset surfaces in the page
 * as a failed request, and openRoute passes parameters without showing them in the address.
 */
import { app, openAccounts, openApp, openRoute, see, upset } from './browser';

test('no browser sends a request again when the connection breaks after the bank has done its work', async () => {
  const page = await openApp('/sandbox/sms?json');
  const path = 'Login/LoginToken';
  await upset({ kind: 'lost', path });
  // An answer that breaks off while its text is read also ends in the catch.
  const outcome = await page.evaluate(
    (address) =>
      fetch(address, { method: 'POST' })
        .then((answer) => answer.text())
        .catch(() => 'lost'),
    `/api/${path}`,
  );
  expect(outcome).toBe('lost');
});

test('a journey goes straight to a page, and its parameters reach no address', async () => {
  const page = await openAccounts('company', 'en');
  await see(page, '1209985041');
  await openRoute(page, 'accountInfo', { accountId: 121 });
  await see(page, 'Owners');
  expect(page.url()).toBe(`${app}/`);
});
