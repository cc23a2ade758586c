/*
 * Charges a toll tag twice in both languages: first with a PIN sent by SMS, then from the list of
 * repeats with a typed PIN. The first payment is kept through a switch on its confirmation, and
 * the second part depends on that, as it looks the payment up by its amount.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, openAccounts, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: { allow: 'اجازه می‌دهم', sms: 'پیامک' },
  en: { allow: 'Allow', sms: 'SMS' },
};

test.each(['fa', 'en'] as const)(
  'in %s a customer charges a toll tag, and again from the repeats',
  async (language) => {
    const { main, ETC, TransferScreen } = { fa, en }[language];
    const word = words[language];
    const page = await openAccounts('direct', language);
    const look = (name: string) => screenshot(page, `${language} tag ${name}`);

    await openRoute(page, 'etcCharge');
    await see(page, ETC.myTags);
    await look('empty');
    await press(page, new RegExp(`^${ETC.card}`));
    await press(page, /9900113109277460/);
    // The tags of others are tried first and then left for the customer's own, so the payment also
    // shows that the choice can be changed.
    await press(page, ETC.othersTags);
    await see(page, /مریم/);
    await look('others');
    await press(page, /مریم/);
    await press(page, ETC.myTags);
    // Part of the tag's name is enough, in Latin or Persian digits.
    await press(page, /021|۰۲۱/);
    await fill(page, TransferScreen.mablagh, '370000');
    await press(page, main.passwordRequest);
    await press(page, word.sms, 'menuitem');
    await answerPhone(page, word.allow);
    await look('form');
    await press(page, main.confirm);
    // This must be switched on before the second confirmation, or the list of repeats would have
    // no entry to press later.
    await press(page, ETC.addToRep, 'switch');
    await see(page, ETC.carPlate);
    await look('confirmation');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
    await press(page, main.return);

    await press(page, ETC.repetitive, 'tab');
    // The amount entered as 370000 is shown with separators, in the digits of either language.
    await see(page, /370,000|۳۷۰,۰۰۰/);
    await look('repeats');
    await press(page, /370,000|۳۷۰,۰۰۰/);
    // The kept entry brings back the tag and the amount, so only the PIN is filled in before
    // confirming.
    await fill(page, TransferScreen.cardPassword, '12345');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
  },
);
