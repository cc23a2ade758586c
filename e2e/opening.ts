import type { Page } from 'playwright-core';
import { fill, openLogin, openRoute, press, see } from './browser';

export const CONFIRM = /^(تایید|تأیید|Confirm)$/;

/** Lets the app read the SMS that has just come. */
export const allowSms = (page: Page) =>
  page
    .locator('dialog')
    .getByRole('button', { name: /اجازه می‌دهم|Allow/ })
    .click();

/** From the opening's entry to the overview of an earlier request. */
export async function resumeBy(page: Page, trackingCode: string, nationalCode: string) {
  await press(page, /با کد (پیگیری|رهگیری)|with tracking code/);
  await fill(page, 'کد پیگیری', trackingCode);
  await fill(page, 'کد ملی', nationalCode);
  await press(page, CONFIRM);
  await allowSms(page);
  await see(page, /کد رهگیری فرایند:|Process tracking code:/);
}

/** The overview of the sandbox's opening that was left at this state. */
export async function resumeOpening(state: 3 | 4 | 5 | 7 | 8, language: 'fa' | 'en' = 'fa') {
  const page = await openLogin(language);
  await openRoute(page, 'openAccount');
  await resumeBy(page, `70000${state}`, state === 3 ? '0012345679' : '0034567895');
  return page;
}
