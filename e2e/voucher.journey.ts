/*
 * Buys phone credit in four ways and in both languages: as a top-up, as a voucher, by voice and
 * again from kept purchases. Before each test the shared `page` is opened anew and brought to the
 * top-up form, where all four begin. The small helpers work on that page, so they can be called
 * only inside a test. The payments end at a receipt, and the voucher test takes the receipt away
 * to see what the customer gets then.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, openAccounts, press, say, screenshot, see, upset } from './browser';

/**
 * `kept` fits the purchase of three vouchers by the start of its name: the operator followed by
 * the number 3.
 */
const words = {
  fa: {
    cards: 'کارت',
    microphone: 'دستیار صوتی',
    tile: 'شارژ مستقیم',
    allow: 'اجازه می‌دهم',
    operator: 'ایرانسل',
    value: /۵۰,۰۰۰/,
    kept: /^ایرانسل ۳/,
  },
  en: {
    cards: 'Cards',
    microphone: 'Voice assistant',
    tile: 'Top-up',
    allow: 'Allow',
    operator: 'Irancell',
    value: /50,000/,
    kept: /^Irancell 3/,
  },
};

describe.each(['fa', 'en'] as const)('in %s a customer', (language) => {
  const { main, Voucher, TransferScreen } = { fa, en }[language];
  const word = words[language];
  // Set before each test; the helpers below read it when they are called, not when they are
  // defined.
  let page: Page;

  const look = (name: string) => screenshot(page, `${language} ${name}`);
  const chooseOperator = async () => {
    await press(page, Voucher.operator);
    await look('operators');
    // The name has to end with the operator, so text before it does no harm.
    await press(page, new RegExp(`${word.operator}$`));
  };
  // Used by the top-up and the repeated vouchers. It expects a form that is filled in far enough
  // for a PIN to be requested.
  const takeSmsPin = async () => {
    await press(page, main.passwordRequest);
    await answerPhone(page, word.allow);
  };

  beforeEach(async () => {
    page = await openAccounts('direct', language);
    await press(page, word.cards);
    await press(page, word.tile);
  });

  test('tops up a number with a PIN from an SMS', async () => {
    await fill(page, Voucher.mobileNumber, '09351234567');
    await chooseOperator();
    await fill(page, Voucher.mablagh, '70000');
    await takeSmsPin();
    await look('top-up');
    await press(page, main.confirm);
    // Keeps the purchase, which is what the end of this test finds under the repeats with its
    // amount of 70,000.
    await press(page, Voucher.addToRepetitiveTransaction, 'switch');
    await look('confirmation');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
    await press(page, main.return);
    await press(page, Voucher.repetitive, 'tab');
    await see(page, /70,000|۷۰,۰۰۰/);
    await look('kept');
  });

  test("gets a voucher's code although the receipt is lost", async () => {
    await press(page, Voucher.voucher, 'tab');
    await fill(page, Voucher.mobileNumber, '09351234567');
    await chooseOperator();
    await press(page, Voucher.cardType);
    await press(page, word.value);
    await fill(page, TransferScreen.cardPassword, '12345');
    await look('voucher');
    await press(page, main.confirm);
    await see(page, Voucher.confirmTransaction);
    // The trouble is set after the first confirmation and before the last, so it meets the receipt
    // of this purchase. The serial must be shown all the same, as the customer has paid for the
    // code.
    await upset({ kind: 'lost', path: 'PurchaseVoucher/GetReceiptDetails' });
    await press(page, main.confirm);
    await see(page, Voucher.voucherSerial);
    await look('own receipt');
  });

  test('tops up by voice', async () => {
    await press(page, word.microphone);
    // The first sentence gives number, operator and amount at once, and the second asks for the
    // PIN by SMS. The spoken words are Persian in both runs, whatever the language of the screens.
    await say(page, '09351234567 ایرانسل 50000 ریال');
    await say(page, 'پیامکی');
    await answerPhone(page, word.allow);
    await see(page, 'آیا تراکنش را تایید می کنید');
    await look('spoken');
    // Nothing is paid until this spoken yes; the assistant first reads the purchase back and asks.
    await say(page, 'بله');
    await see(page, TransferScreen.transferReceipt);
  });

  test('buys three kept vouchers again', async () => {
    await press(page, Voucher.repetitive, 'tab');
    // A voucher tab exists on the page itself and again inside the repeats, so the search is kept
    // to the open panel.
    await page.getByRole('tabpanel').getByRole('tab', { name: Voucher.voucher }).click();
    await press(page, word.kept);
    // The kept entry already holds the number, operator and count, so only a fresh PIN is needed.
    await takeSmsPin();
    await look('repeat');
    await press(page, main.confirm);
    await see(page, TransferScreen.transferReceipt);
    await look('receipt');
  });
});
