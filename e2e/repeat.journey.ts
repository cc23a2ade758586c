/*
 * Repeats an earlier account transfer and an earlier card transfer from the list of repeatable
 * ones, then deletes the card entry. The test runs once per language, with captions from the app's
 * own text files and a few from the table below. confirm is the shared end of both transfers, from
 * the choice of a reason to the way back from the receipt. The steps run in one session, and later
 * ones rely on the page that earlier ones left.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import newerEn from '@/i18n/texts/second/en.json';
import newerFa from '@/i18n/texts/second/fa.json';
import { answerPhone, fill, openAccounts, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: { rent: 'اجاره', back: 'بازگشت', sms: 'پیامک', allow: 'اجازه می‌دهم', left: '۸۴,۴۵۰,۰۰۰' },
  en: { rent: 'Rent', back: 'Return', sms: 'SMS', allow: 'Allow', left: '84,450,000' },
};

test.each(['fa', 'en'] as const)(
  'in %s a customer repeats two transfers and deletes one',
  async (language) => {
    const { main, TransferScreen: texts, ConfirmScreen } = { fa, en }[language];
    const { common, dashboard, transferMoney } = { fa: newerFa, en: newerEn }[language];
    const word = words[language];
    const page = await openAccounts('direct', language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);

    // Expects a page that asks for a payment reason and leaves the receipt by the back button, so
    // the next step starts from the transfer page.
    async function confirm(name: string) {
      await press(page, transferMoney.paymentReason);
      await press(page, word.rent);
      await look(name);
      await press(page, ConfirmScreen.confirm);
      await see(page, texts.transferReceipt);
      await press(page, word.back);
    }

    await openRoute(page, 'transferScreen');
    await press(page, texts.repetitive, 'tab');
    await press(page, /^مریم رضایی/);
    await fill(page, texts.accountPassword, '123456');
    await confirm('account confirmation');
    await press(page, dashboard.cardAccountManagement.showBalance);
    await see(page, word.left);

    await press(page, texts.beinBanki, 'tab');
    await look('between banks');

    await press(page, texts.cardToCard, 'tab');
    // The space before the amount keeps 1,800,000 from matching, and either script of digits will
    // do. The locator is looked up anew at each use, so it also serves for the deletion below.
    const cardEntry = page.getByRole('button', { name: / (800,000|۸۰۰,۰۰۰)/ });
    await cardEntry.click();
    await fill(page, common.cardInformation.month, '12');
    await fill(page, common.cardInformation.year, '12');
    await fill(page, common.cardInformation.cvv2, '123');
    await press(page, main.passwordRequest);
    await page.getByText(word.sms, { exact: true }).click();
    await answerPhone(page, word.allow);
    await look('card data');
    // Leaves the form of card data for the confirmation page, where confirm takes over.
    await press(page, ConfirmScreen.confirm);
    await confirm('card confirmation');

    // Holding the entry for 800 ms counts as a long press, which asks about deletion instead of
    // opening the transfer. The empty warning afterwards shows that no other entry was left in
    // this tab.
    await cardEntry.click({ delay: 800 });
    await press(page, main.yes);
    await see(page, texts.emptyWarning);
  },
);
