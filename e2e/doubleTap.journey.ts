/*
 * Plays a customer whose taps on most buttons come in pairs, and checks that a transfer still goes
 * out once and a new conversation can still be written. tapTwice measures a button and clicks the
 * same point twice; the transfer test binds it to its own page and interval, and counts requests
 * as they leave the browser.
 */
import { setTimeout as pause } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import first from '@/i18n/texts/first/fa.json';
import second from '@/i18n/texts/second/fa.json';
import { fill, number, openAccounts, openRoute, press, see } from './browser';

const { Conversations } = first;
const { common, dashboard, transferMoney } = second;

/** The driver looks before it presses; a finger that comes down a second time doesn't. */
async function tapTwice(page: Page, name: string | RegExp, interval: number, where: Page | Locator = page) {
  const button = where.getByRole('button', { name, exact: true }).locator('visible=true').first();
  // A trial click waits until the button is visible, still and enabled, but doesn't press it, so
  // the box measured next is where the button really rests.
  await button.click({ trial: true });
  // Both taps use this one measurement, so the second hits the same point whatever the first has
  // put there: a box at 20, 700 of 350 by 48 is hit twice at 195, 724.
  const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  await tap();
  await pause(interval);
  await tap();
}

describe('who taps everything twice', () => {
  test.each([
    [390, 80],
    [1000, 350],
  ])('sends money once, in a window %s points wide, with %s ms between', async (width, interval) => {
    const page = await openAccounts('direct');
    await page.setViewportSize({ width, height: 844 });
    const tap = (name: string | RegExp, where?: Locator) => tapTwice(page, name, interval, where);
    let orders = 0;
    // Listens from before the first tap; a matching address adds 1, another adds 0.
    page.on('request', (request) => (orders += Number(request.url().includes('/DoTransfer'))));

    await see(page, number('1204418530'));
    await tap(dashboard.account.moneyTransfer);
    await fill(page, common.accountNumber, '2080834417');
    await tap(common.inquiry);
    await see(page, 'زهرا کاظمی - ');
    await tap('ذخیره و ادامه');
    await fill(page, common.amount, '20000');
    await tap(transferMoney.paymentReason);
    await tap('اجاره');
    await fill(page, common.accountPassword, '123456');
    await tap(common.ok);
    await see(page, transferMoney.accountToAccountTransfer);
    expect(orders).toBe(0);
    // The form has a button of the same name, so the search is kept to the sheet.
    await tap(common.ok, page.locator('[aria-modal]'));
    await see(page, 'با موفقیت انجام شد');
    await tap(common.mainPage);
    await see(page, common.source);
    expect(orders).toBe(1);
  });

  test('begins one conversation', async () => {
    const page = await openAccounts('direct');
    await openRoute(page, 'conversations');
    await tapTwice(page, 'افزودن', 150);
    await press(page, new RegExp(`^${Conversations.addMsgReceiver}`));
    await press(page, 'پشتیبانی همراه بانک');
    await fill(page, Conversations.subject, 'سقف انتقال');
    await tapTwice(page, Conversations.addMsg, 150);
    await fill(page, Conversations.yourMsg, 'سقف روزانه چقدر است؟');
    await tapTwice(page, 'ارسال', 150);
    await see(page, 'سقف انتقال');
  });
});
