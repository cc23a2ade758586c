import { app, openApp } from './browser';

test('no browser sends a request again when the connection breaks after the bank has done its work', async () => {
  const page = await openApp('/sandbox/sms?json');
  const path = 'Login/LoginToken';
  await fetch(`${app}/sandbox/next`, { method: 'POST', body: JSON.stringify({ kind: 'lost', path }) });
  const outcome = await page.evaluate(
    (address) =>
      fetch(address, { method: 'POST' })
        .then((answer) => answer.text())
        .catch(() => 'lost'),
    `/api/${path}`,
  );
  expect(outcome).toBe('lost');
});
