/*
 * Pays for things from the counter with a card: a voucher, a mobile bill, a loan instalment and a
 * toll tag, with a balance enquiry along the way. Each test calls begin, which opens a counter
 * holding one card, presses a tile and returns the page together with helpers bound to it, so the
 * tests share no page. The usual path is to fill in the form, type the PIN, and hand over to pay,
 * which goes through the confirmation to the receipt.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, fill, number, openRoute, press, screenshot, see } from './browser';
import { OTHER_CARD, OWN_CARD, openCounter } from './counter';

const words = {
  fa: { operator: 'رایتل', reference: 'کد رهگیری', serial: 'شماره سریال', paid: 'مبلغ پرداخت شده' },
  en: {
    operator: 'Rightel',
    reference: 'Reference Number',
    serial: 'Voucher Serial',
    paid: 'Installment Card',
  },
};

// Language and card vary together, not in all four combinations: Persian runs with the own card
// and English with the other one.
describe.each([
  ['fa', OWN_CARD],
  ['en', OTHER_CARD],
] as const)('in %s the card %s', (language, card) => {
  const { main, Dashboard, Voucher, Bill, Loan, ETC, TransferScreen } = { fa, en }[language];
  const word = words[language];

  async function begin(tile: string) {
    const page = await openCounter(language, [card]);
    await press(page, tile);
    const look = (name: string) => screenshot(page, `${language} ${name}`);
    // For the own card the comparison is false and nothing is typed. Only for the other card does
    // fill run, and its promise is then awaited by the caller.
    const typeCvv2 = async () => card === OTHER_CARD && fill(page, 'CVV2', '123');
    return {
      page,
      look,
      typeCvv2,
      async typePin() {
        await typeCvv2();
        await fill(page, TransferScreen.cardPassword, '12345');
      },
      /** From the filled form to its receipt. */
      async pay(name: string, confirmation: string) {
        await look(`${name} 1`);
        await press(page, main.confirm);
        await see(page, confirmation);
        await look(`${name} 2`);
        await press(page, main.confirm);
        await see(page, word.reference);
        await look(`${name} 3`);
      },
    };
  }

  test('buys a voucher with a PIN that comes by SMS', async () => {
    const { page, look, typeCvv2, pay } = await begin(Dashboard.voucher);
    await fill(page, Voucher.mobileNumber, '09121234567');
    await look('a top-up');
    await press(page, Voucher.voucher, 'tab');
    // Anchored only at the start, so the field is still found when more text follows its label.
    await press(page, new RegExp(`^${Voucher.operator}`));
    await press(page, new RegExp(`^${word.operator}$`, 'i'));
    await press(page, new RegExp(`^${Voucher.cardType}`));
    await press(page, number('500000'));
    // typePin is not used here, because the PIN is to come by SMS and only the CVV2 may need
    // typing.
    await typeCvv2();
    await press(page, main.passwordRequest);
    // The own card asks how the PIN should be sent. The Persian word is enough, as that card
    // appears only in the Persian run.
    if (card === OWN_CARD) await page.getByText('پیامک', { exact: true }).click();
    await answerPhone(page, language === 'fa' ? 'اجازه می‌دهم' : 'Allow');
    await pay('b voucher', Voucher.chargeAmount);
    await see(page, word.serial);
  });

  test('pays and saves a mobile bill, and tells its balance', async () => {
    const { page, look, typePin } = await begin(Dashboard.billPayment);
    await see(page, Bill.scanBarcode);
    await look('c bill 1');
    await press(page, Bill.mci, 'tab');
    await fill(page, Bill.phone, '09120000001');
    await look('c bill 2');
    await press(page, Bill.confirm);
    await press(page, Bill.saveToList, 'switch');
    await typePin();
    await look('c bill 3');
    // Confirming leads straight to the receipt here, without the confirmation screen that pay
    // waits for.
    await press(page, main.confirm);
    await see(page, word.reference);
    // The bill is listed because the save switch was turned on before paying.
    await openRoute(page, 'dashboardSavedBills');
    await press(page, Bill.mci, 'tab');
    await see(page, number('09120000001'));
    await look('c bill 4');

    await openRoute(page, 'dashboardBalance');
    await typePin();
    await look('d balance');
    await press(page, main.confirm);
    await see(page, word.reference);
  });

  test('pays the instalment of a new loan card', async () => {
    const { page, look, typePin, pay } = await begin(Dashboard.payLoan);
    // With no loan card saved yet, the destination list shows its empty warning, and the card has
    // to be added from there.
    await press(page, new RegExp(`^${Loan.dest}`));
    await see(page, Loan.emptyWarning);
    await look('e loan 0');
    await press(page, /^(افزودن|Add)$/);
    await fill(page, Dashboard.cardNumber, '9900117012345678');
    await press(page, Dashboard.inquiry);
    // The offer to save appears once the inquiry has answered, so waiting for it keeps the confirm
    // press from coming too early.
    await see(page, Dashboard.shouldSave);
    await press(page, main.confirm);
    await see(page, Loan.showLoanStatus);
    await fill(page, TransferScreen.mablagh, '100000');
    await typePin();
    await pay('e loan', Loan.ownerAccountCard);
    await see(page, word.paid);
  });

  test('charges a toll tag', async () => {
    const { page, typePin, pay } = await begin(Dashboard.chargeETC);
    await fill(page, ETC.etcSerial, '1000000000061');
    await fill(page, TransferScreen.mablagh, '50000');
    await typePin();
    await pay('f tag', ETC.etcTagCharge);
    // The receipt is checked for the tag's serial as well, in the form that number gives it.
    await see(page, number('1000000000061'));
  });
});
