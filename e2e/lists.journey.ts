/*
 * Finds its way through the long lists of accounts and cards: shows balances, filters down to
 * nothing and back, and goes from a card to its blocking service and back.
 */
import { openAccounts, press } from './browser';

test('a customer finds one of many accounts, and what the bank knows of it', async () => {
  const page = await openAccounts('company');
  await press(page, 'منو');
  await press(page, 'سپرده‌ها در یک نگاه');
  await press(page, 'نمایش موجودی');
  await page.getByText('۶۱,۲۰۰,۰۰۰').waitFor();

  await press(page, 'فیلتر');
  await page.getByRole('textbox', { name: 'حساب' }).fill('999');
  await press(page, 'اعمال فیلتر');
  // No account matches 999, so the empty list proves that the filter was applied.
  await page.getByText('نتیجه ای یافت نشد').waitFor();
  // The button's name now carries the number of filters set, here 1.
  await press(page, 'فیلتر 1');
  await press(page, 'پاک کردن فیلتر');

  await press(page, 'سایر');
  await press(page, 'شماره شبا');
  await page.getByText(/^IR/).waitFor();
});

test('a customer goes from the list of cards to a service and back', async () => {
  const page = await openAccounts('direct', 'en');
  await press(page, 'Menu');
  await press(page, 'Display Cards at one glance');
  await press(page, 'More');
  await press(page, 'Block card');
  await press(page, 'Close');
  await press(page, 'Update Cards list');
  await page.getByText('9900-1131-0927-7460').waitFor();
});
