/*
 * Drives the subscription through its pages, from the counter's home to the receipt, against the
 * sandbox bank. The helpers build on one another: identify fills in the person, toPayment adds the
 * IBAN, and offer types an amount and a PIN. hold keeps one answer back until its release, which
 * lets a test act while a request is under way. The last two groups call isBirthDate and payFee
 * directly, without a page.
 */
import { screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { ownCard, saveCards } from '@/domain/counter/testing';
import { resourcesI18n } from '@/i18n';
import { ibanOf } from '@/sandbox/numbers';
import { asked, bank, fetchMock, hold, store } from '@/screen/testing';
import { payFee } from './payFee';
import { isBirthDate, type Registration } from './registration';

// The tests need only the button below the terms, so the web view draws nothing.
jest.mock('@/platform/WebPage', () => ({ WebPage: () => null }));

const IBAN = ibanOf('1234567890');
/**
 * The request for the owner of an IBAN, which the tests hold back, refuse and count.
 */
const OWNER = 'TransferMoney/Satna/VC_GetIbanSummary';

const { t } = resourcesI18n;
const confirm = () => press(t('main.confirm'));
const typeIban = (text: string) => fill(t('addNewDestinationIbanScreen.iban'), text);
const history = () => store.getState().dashboardReprint.list;

/**
 * Ends on the completion form with only the IBAN left to type. The code is typed in Persian digits
 * and the month as 4; the payment is later expected to carry 1234567891 and 04.
 */
async function identify() {
  await openPage('virtualCounter');
  await press(t('Dashboard.investment'));
  await press(t('Investment.agree'));
  await fill(t('ActivationScreen.nationCode'), '۱۲۳۴۵۶۷۸۹۱');
  await fill('سال', '1369');
  await fill('ماه', '4');
  await fill('روز', '18');
  await confirm();
  await fill(t('ActivationScreen.mobileNumber'), '09120000001');
  await fill(t('Investment.postalCode'), '1234512345');
}

/**
 * Confirms the payment form only. The confirmation page after it needs a confirm of its own.
 */
async function offer(amount: string) {
  await fill(t('TransferScreen.mablagh'), amount);
  await fill(t('TransferScreen.cardPassword'), '12345');
  await confirm();
}

/**
 * Reaches the payment only if the bank answers both the owner and the bounds. After a refusal it
 * stays on the completion form, which the refusal test counts on.
 */
async function toPayment() {
  await identify();
  await typeIban(IBAN);
  await confirm();
}

beforeEach(() => saveCards(store, ownCard));

test('an IBAN that changes while the bounds are read leads nowhere; the receipt lies on the home', async () => {
  await identify();
  await typeIban(IBAN);
  // Holding the bounds opens a gap in which the IBAN changes. Their late answer must not open the
  // payment, so the whole IBAN is typed and confirmed once more.
  const bounds = hold('Sejam/GetConfigs');
  await confirm();
  await typeIban('IR12');
  await bounds.release();
  await typeIban(IBAN);
  await confirm();
  await offer('50000000');
  await confirm();

  // The payment is the last request sent, and its body holds what all the pages gathered.
  expect(JSON.parse(String(fetchMock.mock.calls.at(-1)?.[1]?.body))).toEqual({
    id: 1,
    fatherName: 'محمود',
    name: 'نگار',
    familyName: 'احمدی',
    birthDate: '1369/04/18',
    showableBirthDate: expect.stringMatching(/^(1369\/04\/18|۱۳۶۹\/۰۴\/۱۸)$/),
    nationalCode: '1234567891',
    mobileNo: '09120000001',
    postalCode: '1234512345',
    sheba: IBAN,
    amount: '50000000',
    cardInfo: { pan: ownCard.cardNumber, expirationDate: '1212', cvv2: '', pin2: '12345' },
    appId: 7,
  });
  // One look-up for each time the whole IBAN was typed. The short IR12 asks for none.
  expect(asked().filter((path) => path === OWNER)).toHaveLength(2);
  expect(pageInFront()).toBe('receiptScreen');
  await goBack();
  expect(pageInFront()).toBe('virtualCounter');
});

test('a second subscription is refused, and enters the history too', async () => {
  for (const _ of [1, 2]) {
    await toPayment();
    await offer('1000000');
    await confirm();
  }
  // The history has the newest first, so the refusal of the second subscription heads the list.
  expect(history().map(({ receiptDetails }) => receiptDetails.description)).toEqual([
    'خطا در پذیره نویسی',
    'پذیره نویسی با موفقیت انجام شد',
  ]);
});

// The file's accepted amounts are 1000000 and 50000000. These lie below the first, above the
// second, and one rial off a multiple.
test.each(['900000', '50100000', '1000001'])('%s rials are not let through', async (amount) => {
  await toPayment();
  await offer(amount);
  expect(pageInFront()).toBe('dashbaoardInvestmentPayment');
});

// The two requests between the IBAN and the payment are refused in turn. The pattern takes the
// message in either language.
test.each([OWNER, 'Sejam/GetConfigs'])('a refusal of %s is told, and leads nowhere', async (path) => {
  bank.upsets.push({ kind: 'refusal', path });
  await toPayment();
  expect(screen.getByText(/اکنون انجام نمی‌شود|right now/)).toBeTruthy();
  expect(pageInFront()).toBe('dashbaoardInfoCompletion');
});

// Confirm is pressed too early here. The owner's name takes the mark away without a second press,
// but does not carry the early confirm through: the bounds are not asked for.
test('an IBAN is marked until the bank has named its owner', async () => {
  const mark = () => screen.queryByLabelText('شماره شبا معتبر نمی باشد');
  await identify();
  const owner = hold(OWNER);
  await typeIban(IBAN);
  await confirm();
  expect(mark()).toBeTruthy();
  await owner.release();
  expect(mark()).toBeNull();
  expect(asked()).not.toContain('Sejam/GetConfigs');
});

test('an IBAN that was changed after its look-up is not confirmed', async () => {
  await identify();
  await typeIban(IBAN);
  // One character less, so the owner found for the whole IBAN no longer counts for the text in the
  // field.
  await typeIban(IBAN.slice(0, -1));
  await confirm();
  expect(asked()).not.toContain('Sejam/GetConfigs');
});

// The rows sit at the edges: 1399 is taken and 1400 is not, and months 0 and 13 and day 32 are
// refused. A month or day of one digit is fine.
test.each([
  ['1399/12/31', true],
  ['1290/1/1', true],
  ['1400/1/1', false],
  ['1370/13/1', false],
  ['1370/0/1', false],
  ['1370/1/32', false],
])('%s as a birth date: %s', (date, isRight) => {
  const [birthYear, birthMonth, birthDay] = date.split('/');
  expect(isBirthDate({ birthYear, birthMonth, birthDay })).toBe(isRight);
});

// Both spellings name the same minute, as 20 March 2024 is the first day of 1403. The Gregorian
// one is converted and the Jalali one kept.
test.each(['2024-03-20T00:10:00', '1403/01/01 00:10'])('%s is Jalali in the history', (executionDate) => {
  // An empty registration is enough, as the expected entry draws nothing from it.
  const entry = payFee({} as Registration).entry?.({ isSuccessful: true, executionDate });
  expect(entry).toEqual({ name: 'Investment', dateTime: '1403/01/01 00:10' });
});
