/*
 * Logs in, opens a list page inside the whole app, presses buttons by their labels and checks
 * which page ends up in front. It covers the way from the bar and from the further services
 * through to the registered pages.
 */
import { openPage, pageInFront, press } from '@/app/testing';
import * as network from '@/platform/network';
import { login } from '@/screen/testing';

const lists = { account: 'AccountsListScreen', card: 'CardListScreen' } as const;
const MORE = 'سایر';

beforeEach(async () => {
  jest.spyOn(network, 'isConnected').mockResolvedValue(true);
  await login('direct');
});

// One label means a button of the bar itself; with MORE in front, the second label is an entry
// among the further services.
test.each([
  ['account', ['صورتحساب'], 'statement'],
  ['account', ['انتقال وجه'], 'transferScreen'],
  ['account', ['قبض'], 'billPayment'],
  ['account', [MORE, 'شماره شبا'], 'accountInfo'],
  ['account', [MORE, 'پرداخت قسط'], 'payLoan'],
  ['account', [MORE, 'ثبت حواله منظم'], 'transferScreen'],
  ['account', [MORE, 'حواله‌های منظم'], 'standingOrderList'],
  ['account', [MORE, 'دسته‌چک‌ها'], 'chequeBook'],
  ['account', [MORE, 'درخواست دسته‌چک'], 'requestChequebook'],
  ['card', ['صورتحساب'], 'statement'],
  ['card', ['انتقال وجه'], 'transferScreen'],
  ['card', ['قبض'], 'billPayment'],
  ['card', [MORE, 'کارت شارژ'], 'voucher'],
  ['card', [MORE, 'شارژ مستقیم'], 'voucher'],
  ['card', [MORE, 'عوارض خودرو'], 'etcCharge'],
  ['card', [MORE, 'برداشت بدون کارت'], 'newCardlessCash'],
  ['card', [MORE, 'کارت المثنی'], 'renewAndReplica'],
  ['card', [MORE, 'انسداد کارت'], 'blockCard'],
  ['card', [MORE, 'تغییر حساب پیش‌فرض'], 'accountToCardList'],
] as const)('from the %s list, %j opens %s', async (kind, presses, page) => {
  await openPage('mainScreen');
  await openPage(lists[kind]);
  // Pressed strictly one after another, as the second label is found in what the first press
  // opens.
  for (const name of presses) await press(name);
  expect(pageInFront()).toBe(page);
});
