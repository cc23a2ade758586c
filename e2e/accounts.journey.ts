import { openAccounts, press } from './browser';

test('a customer looks at a balance, renames the account and goes on to a service', async () => {
  const page = await openAccounts('direct');
  await press(page, 'نمایش موجودی');
  await page.getByText('96,450,000').waitFor();

  await press(page, 'گزینه‌ها');
  await press(page, 'تغییر نام حساب');
  await page.getByRole('textbox', { name: 'نام حساب' }).fill('خرج خانه');
  await press(page, 'تایید');
  await page.getByText('(خرج خانه...)').waitFor();

  await press(page, 'پرداخت قبض');
  await press(page, 'بازگشت');
  await page.getByText('(خرج خانه...)').waitFor();
});

test('what is offered is for the account or card in the middle, also after an update', async () => {
  const page = await openAccounts('direct', 'en');
  await page.getByText('Instant payment').waitFor();
  // Beside the middle, a finger meets what chooses the account, not the account's own buttons.
  await page.getByText('Short-term deposit').click({ force: true });
  await page.getByText('Instant payment').waitFor({ state: 'detached' });
  const updated = page.waitForResponse(/AccountList\/GetAccounts/);
  await press(page, 'Update');
  await updated;
  // The first account's button lies there too, at the edge: a press on it would choose that account.
  await page.getByRole('button', { name: 'Options' }).last().click();
  await press(page, 'Account Information');
  await page.getByText('2017703946').locator('visible=true').first().waitFor();
});

test('who has no accounts and cards is told so', async () => {
  const page = await openAccounts('empty');
  await page.getByText('سپرده فعالی وجود ندارد').waitFor();
  await press(page, 'کارت');
  await page.getByText('کارت فعالی وجود ندارد').waitFor();
});
