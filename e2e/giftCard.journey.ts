/*
 * Takes a gift card through its life in Persian and in English: a customer designs, pays for and
 * shares one, then at the counter a listed card gets a new PIN and is sent on. Both tests share
 * choosePin and share, and take their labels from the chosen language's texts and from the small
 * table of words. The order of steps is that of the screens, since what is pressed next appears
 * through the step before.
 */
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, number, openAccounts, openRoute, press, screenshot, see } from './browser';
import { openCounter } from './counter';

const words = {
  fa: {
    allow: 'اجازه می‌دهم',
    plus: 'افزودن',
    filter: 'فیلتر',
    own: 'تولدت مبارک، سارای عزیز',
    image: 'ارسال تصویر',
  },
  en: {
    allow: 'Allow',
    plus: 'Add',
    filter: 'Filter',
    own: 'Happy birthday, dear Sara!',
    image: 'Send image',
  },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, GiftCard, TransferScreen, Dashboard } = { fa, en }[language];
  const word = words[language];

  // Both journeys come through here, with the page already showing the two PIN fields. The same
  // five digits go into both, and the confirmation is pressed as the last step.
  async function choosePin(page: Page) {
    await fill(page, GiftCard.cardPassword, '24680');
    await fill(page, GiftCard.repeatCardPassword, '24680');
    await screenshot(page, `${language} pin`);
    await press(page, main.confirm);
  }

  /** This browser can't share files, and so downloads the picture. */
  async function share(page: Page, button: string, name: string) {
    // The wait for the download begins together with the press; begun after it, it could miss a
    // download that started at once.
    const [picture] = await Promise.all([page.waitForEvent('download'), press(page, button)]);
    // Without SHOTS the picture isn't kept, and the arrival of the download is the whole check.
    if (process.env.SHOTS) await picture.saveAs(join(process.env.SHOTS, `${language}-${name}.jpg`));
  }

  test('designs a gift card, pays for it and shares it', async () => {
    const page = await openAccounts('direct', language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    // The page under a sheet can hold a button of the same name; the sheet's comes later in the
    // document, hence the last one.
    const inSheet = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
    await openRoute(page, 'giftCardList', { type: 'login' });
    await see(page, GiftCard.emptyList);
    await press(page, word.plus);
    await press(page, GiftCard.all, 'checkbox');
    await look('frames');
    await press(page, GiftCard.cardOccasion);
    await look('occasions');
    await press(page, `${GiftCard.choosingCard} 1`);

    await press(page, GiftCard.addOptionalText);
    await fill(page, GiftCard.optionalText, word.own);
    await look('text');
    await press(page, main.confirm);
    await press(page, word.own);

    await press(page, GiftCard.colorOption);
    await press(page, `${GiftCard.recommendedColor} #EC6B06`);
    // Filling a slider sets its value outright, with no dragging.
    await page.getByRole('slider', { name: GiftCard.hue }).fill('335');
    await look('colour');
    await inSheet(main.confirm);
    await press(page, GiftCard.penOption);
    await look('pens');
    // The two languages try different pens, whose names are in Persian script in both.
    await press(page, language === 'fa' ? 'ایران نستعلیق' : 'میترا', 'radio');
    await press(page, main.confirm);
    await press(page, number('2000000'));
    await choosePin(page);

    // The figure to pay is 5,000 above the chosen 2,000,000, so the bare amount can't satisfy this
    // wait.
    await see(page, number('2005000'));
    await press(page, TransferScreen.confirm);
    await press(page, TransferScreen.source.trim());
    // The card's last four digits may be drawn in Latin or Persian numerals, and the pattern takes
    // either.
    await press(page, /7460|۷۴۶۰/);
    await press(page, main.passwordRequest);
    await press(page, /^(SMS|پیامک)$/, 'menuitem');
    await answerPhone(page, word.allow);
    await look('payment');
    await inSheet(TransferScreen.confirm);

    await see(page, 'CVV2: 123');
    await look('card');
    await share(page, GiftCard.returnToClient, 'shared-new');
    await press(page, main.return);
    await see(page, GiftCard.submit);
  });

  test('at the counter gives a card a new PIN, and sends it', async () => {
    const page = await openCounter(language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    await press(page, Dashboard.giftCard);
    await press(page, /9218/);
    await look('list');
    await press(page, GiftCard.pin2Again);
    await choosePin(page);
    await press(page, main.passwordRequest);
    await answerPhone(page, word.allow);
    // Again the last button of this name, as in the other test's sheets.
    await page.getByRole('button', { name: main.confirm, exact: true }).last().click();
    await see(page, GiftCard.pin2Success);
    await press(page, /^(Return|بازگشت)$/);

    await press(page, GiftCard.sendToReciever);
    await see(page, 'CVV2: 123');
    await press(page, GiftCard.send);
    await look('sending');
    await share(page, word.image, 'shared-listed');
    // After the download the page has to show the text for another try.
    await see(page, GiftCard.retry);
  });
});
