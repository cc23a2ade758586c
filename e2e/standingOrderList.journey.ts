/*
 * Finds a standing order with a filter, reads its details and history, cancels it and goes on to
 * make a new one, in both languages. Everything happens on one page and in a fixed order: `choose`
 * opens the order's menu from the list, so each visit has to return there first, and the
 * cancellation comes last because it takes the order away.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import newerEn from '@/i18n/texts/second/en.json';
import newerFa from '@/i18n/texts/second/fa.json';
import { fill, openAccounts, openRoute, press, screenshot, see } from './browser';

/**
 * `paid` is tied to the start of the text, so that a count such as 12 is not taken for 2.
 */
const words = {
  fa: {
    entry: /حواله/,
    back: 'بازگشت',
    filter: 'فیلتر',
    add: 'افزودن',
    paid: /^۲ حواله/,
    done: /با موفقیت انجام شد/,
  },
  en: {
    entry: /Standing/i,
    back: 'Return',
    filter: 'Filter',
    add: 'Add',
    paid: /^2 Standing Order/,
    done: /was successful/,
  },
};

test.each(['fa', 'en'] as const)('in %s a standing order is found, read and cancelled', async (language) => {
  const { main, StandingOrder, CardLessCash, FilterModal, TransferScreen } = { fa, en }[language];
  const { common } = { fa: newerFa, en: newerEn }[language];
  const word = words[language];
  const page = await openAccounts('direct', language);
  const shot = (name: string) => screenshot(page, `orders ${language} ${name}`);

  // This needs the list on the screen with the order in it; the entry is then picked from the
  // order's options menu.
  async function choose(entry: string) {
    await press(page, common.options);
    await shot('3 menu');
    await press(page, entry, 'menuitem');
  }

  await openRoute(page, 'otherServices');
  await press(page, word.entry);
  await see(page, /9900117012345678|۹۹۰۰۱۱۷۰۱۲۳۴۵۶۷۸/);
  await shot('1 list');
  await press(page, word.filter);
  await fill(page, CardLessCash.amount, '2000000');
  await press(page, StandingOrder.standingOrderDate);
  // The date picker is opened and left without a choice, so only the amount of 2,000,000 narrows
  // the list, and the filter must still be usable after that.
  await press(page, common.cancel);
  await shot('2 filter');
  await press(page, FilterModal.applyFilter);

  await choose(StandingOrder.standingOrderDetails);
  await see(page, word.paid);
  await shot('4 details');
  await press(page, word.back);
  await choose(StandingOrder.standingOrderHistory);
  await see(page, StandingOrder.failed);
  await shot('5 history');
  await press(page, word.back);

  await choose(StandingOrder.cancelStandingOrder);
  await press(page, StandingOrder.iAgree, 'checkbox');
  await shot('6 cancellation');
  await press(page, main.confirm);
  await see(page, word.done);
  await press(page, word.back);
  // The list has to be empty now, which shows that the order itself is gone and not just that a
  // message appeared.
  await see(page, StandingOrder.emptyWarning);

  await press(page, word.add);
  // The tab exists whether or not it is chosen, so the wait asks for the selected one.
  await page.getByRole('tab', { name: TransferScreen.monazam, selected: true }).waitFor();
});
