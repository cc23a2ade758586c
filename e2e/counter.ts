import type { Page } from 'playwright-core';
import { fill, openLogin, openRoute, press } from './browser';

export const OWN_CARD = '9900111234567896';
export const OTHER_CARD = '6104337812045597';

/** Saves a card from the counter's editor, which must be open. All demo cards expire in 12/12. */
export async function typeCard(page: Page, cardNumber: string) {
  await press(page, /^(ورود دستی شماره کارت|Enter Manually)$/);
  await fill(page, /^(شماره کارت|Card Number)$/, cardNumber);
  await fill(page, /^(ماه|Month)$/, '12');
  await fill(page, /^(سال|Year)$/, '12');
  await press(page, /^(تایید|تأیید|Confirm)$/);
}

/** The counter's home, without a gate, with these cards; the last one is in view. */
export async function openCounter(language: 'fa' | 'en' = 'fa', cards = [OWN_CARD]): Promise<Page> {
  const page = await openLogin(language);
  const balanceTile = page.getByRole('button', { name: /^(موجودی|Balance)$/ });
  await openRoute(page, 'virtualCounter');
  await balanceTile.waitFor();
  for (const card of cards) {
    await openRoute(page, 'addNewDashboardCard');
    await typeCard(page, card);
    await balanceTile.waitFor();
  }
  return page;
}
