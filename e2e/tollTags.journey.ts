/*
 * Brings a toll tag's charge up to date, reads its details, passes part of the charge to another
 * tag and blocks it, in both languages. Each action begins with `choose`, which returns to the
 * list and picks the same tag again, so the actions don't depend on where the last one ended.
 * Blocking comes last, after the tag has given its charge.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { fill, openAccounts, openRoute, press, screenshot, see } from './browser';

/**
 * The spreads only group short entries on a line; each language still gets one flat object.
 */
const words = {
  fa: {
    ...{ update: /^به‌روزرسانی$/, charge: '۱,۵۰۰,۰۰۰' },
    ...{ info: 'اطلاعات بر چسب', transfer: 'انتقال شارژ برچسب', block: 'انسداد برچسب' },
    done: /با موفقیت انجام شد/,
  },
  en: {
    ...{ update: /^Update$/, charge: '1,500,000' },
    ...{ info: 'ETC Information', transfer: 'Transfer Charge', block: 'Block Tag' },
    done: /was successful/,
  },
};

test.each(['fa', 'en'] as const)(
  'in %s a tag gives its charge to a friend and is blocked',
  async (language) => {
    const { main, ETC, TransferScreen } = { fa, en }[language];
    const word = words[language];
    const page = await openAccounts('direct', language);
    const shot = (name: string) => screenshot(page, `tags ${language} ${name}`);

    async function choose(entry: string) {
      await openRoute(page, 'etcList');
      // The tag's number has to end the button's name.
      await press(page, /1000000000021$/);
      await press(page, entry);
    }

    await openRoute(page, 'etcList');
    // The button stands at more than one tag, so the first is taken; the charge of 1,500,000 is
    // expected only after it is pressed.
    await page.getByRole('button', { name: word.update }).first().click();
    await see(page, word.charge);
    await shot('1 list');

    await choose(word.info);
    await see(page, ETC.postalCode);
    await shot('2 information');

    await choose(word.transfer);
    await fill(page, ETC.destTag, '1000000000061');
    await fill(page, TransferScreen.mablagh, '200000');
    await shot('3 transfer');
    await press(page, main.confirm);
    // Only the tag's number was typed, so the owner's name on the confirmation shows that the
    // number was looked up. It is written in Persian in both runs.
    await see(page, 'مریم رضایی');
    await shot('4 confirmation');
    await press(page, main.confirm);
    await see(page, word.done);

    await choose(word.block);
    // The consent is ticked before confirming, as the block needs it.
    await press(page, ETC.iAgreeBlockEtc, 'checkbox');
    await shot('5 block');
    await press(page, main.confirm);
    await see(page, word.done);
  },
);
