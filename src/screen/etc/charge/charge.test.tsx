/*
 * Drives the tag charge from its form through the confirmation to the receipt, against the sandbox
 * bank. The helpers fill a form that would pass, so that a test has to change only the value it is
 * about. Results are checked in three places: the page in front, the requests that were sent and
 * the balances in the sandbox books. Every test starts from a fresh login as 'direct', and those
 * on repeats also open the form and its list of repeats first.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { tagAt } from '@/sandbox/books/tollTags';
import { balanceOf } from '@/sandbox/books/transactions';
import { asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';

// Reports a connection that is there and doesn't change, so no test here depends on the network of
// the machine.
jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
const CARD = '9900113109277460';
const OWN_TAG = '1000000000021';
const OTHERS_TAG = '1000000000061';
const CHARGE = 'ETCCharge/ChargeEtc';

/**
 * Takes the last matching call, since a path may have been asked more than once. It gives
 * undefined if there was none.
 */
const bodyOf = (path: string) =>
  fetchMock.mock.calls.findLast(([url]) => String(url).includes(path))?.[1]?.body;
const confirm = () => press(t('main.confirm'));
const typePin = (pin = '12345') => fill(t('TransferScreen.cardPassword'), pin);

/**
 * The amount is typed in Persian digits on purpose: '۶۰۰۰۰' has to reach the bank as '60000'.
 */
async function fillForm({ etcSerial = OTHERS_TAG, amount = '۶۰۰۰۰' } = {}) {
  await openPage('etcCharge', { selectedCard: { number: CARD }, etcSerial });
  await fill(t('TransferScreen.mablagh'), amount);
  await typePin();
}

async function pickTag(link: 'myTags' | 'othersTags', row: RegExp) {
  await press(t(`ETC.${link}`));
  await press(row);
}

async function askForSms() {
  await press(t('main.passwordRequest'));
  await press('پیامک');
}

beforeEach(() => login('direct'));

// The confirmation works on the values it was given, so emptying the form must not touch them. The
// tag gains exactly 60,000, while the chosen card in the store is already back to {}.
test('a charge reaches the tag on the confirmation, although the form is emptied first', async () => {
  const before = balanceOf(bank, OTHERS_TAG);
  await fillForm();
  await confirm();
  fireEvent(screen.getByLabelText(t('ETC.addToRep')), 'valueChange', true);
  await confirm();
  const cardInfo = { pan: CARD, cvv2: '', expirationDate: '0000', pin2: '12345', oTPPassword: '' };
  expect(bodyOf(CHARGE)).toBe(
    JSON.stringify({ etcSerial: OTHERS_TAG, cardInfo, amount: '60000', isRepetitive: true }),
  );
  expect(pageInFront()).toBe('receiptScreen');
  expect(balanceOf(bank, OTHERS_TAG) - before).toBe(60_000n);
  expect(store.getState().etc.selectedSource).toEqual({});
});

test.each([
  ['typed over', () => fill(t('ETC.etcSerial'), OTHERS_TAG)],
  ["picked from other people's", () => pickTag('othersTags', /مریم/)],
])("an own tag's plate goes when the serial is %s", async (_, change) => {
  await fillForm();
  await pickTag('myTags', /۰۲۱$/);
  // Typing the serial that is already there, here with a comma after it, must keep the plate: the
  // confirmation still shows it. Only the later change to another serial may drop it.
  await fill(t('ETC.etcSerial'), `${OWN_TAG},`);
  await confirm();
  expect(screen.getByText(t('ETC.carPlate'))).toBeTruthy();
  await goBack();
  await change();
  await confirm();
  expect(pageInFront()).toBe('etcConfirmScreen');
  expect(screen.queryByText(t('ETC.carPlate'))).toBeNull();
});

test('a tag that another phone has blocked is no choice after the refused charge', async () => {
  await fillForm({ etcSerial: OWN_TAG });
  await pickTag('myTags', /۰۲۱$/);
  // Changes the sandbox's books directly, so the app isn't told and still holds the tag as
  // chargeable. The refusal has to make the picker load again, or the blocked tag would still be
  // listed.
  tagAt(bank, OWN_TAG).status = 'blocked';
  await confirm();
  await confirm();
  await press(t('main.ok'));
  await goBack();
  await press(t('ETC.myTags'));
  await settle();
  expect(screen.queryByText(/۰۲۱$/)).toBeNull();
});

// Each case spoils one value of a form that otherwise passes with 60000 and a serial of 13 digits;
// '10000000000' has only 11.
test.each([{ amount: '40000' }, { amount: '65000' }, { amount: '5010000' }, { etcSerial: '10000000000' }])(
  "the bank's bounds and the serial's length stop %j",
  async (values) => {
    await fillForm(values);
    await confirm();
    expect(pageInFront()).toBe('etcCharge');
  },
);

test('a PIN that is too long is told, on the form and for a repeat', async () => {
  // Shared by both pages: 13 digits are refused without leaving the page, and a good PIN takes the
  // message away and enables the button again.
  const stays = async (page: string) => {
    await typePin('1234567890123');
    await confirm();
    expect(pageInFront()).toBe(page);
    expect(screen.getByLabelText(t('Validation.cardPin2'))).toBeTruthy();
    await typePin();
    expect(screen.queryByLabelText(t('Validation.cardPin2'))).toBeNull();
    expect(screen.getByRole('button', { name: t('main.confirm') })).toBeEnabled();
  };
  await fillForm();
  await stays('etcCharge');
  await press(t('ETC.repetitive'));
  await press(/^۱۰۰۰/);
  await stays('etcConfirmScreen');
  // Neither page may have sent a charge along the way.
  expect(asked()).not.toContain(CHARGE);
});

// With '1000' as the serial, the press on the SMS choice sends nothing. Once the serial is whole,
// the same press sends it along with card and amount.
test('a dynamic PIN is asked for this tag and amount, once the serial is whole', async () => {
  await fillForm({ etcSerial: '1000' });
  await askForSms();
  expect(asked()).not.toContain('Otp/Harim');
  await fill(t('ETC.etcSerial'), OWN_TAG);
  await askForSms();
  expect(JSON.parse(String(bodyOf('Otp/Harim')))).toEqual({
    cardInfo: { pan: CARD },
    serviceName: 'Etc',
    amount: '60000',
    SerialNumber: OWN_TAG,
    VoucherId: 4,
  });
});

test('the card picker loads the cards only while none are known', async () => {
  // Counts requests rather than looking at the list. The second opening is compared with the
  // first, so the test doesn't depend on how many loads came before.
  const loads = () => asked().filter((path) => path === 'CardList/GetCards').length;
  await openPage('etcSourceCard');
  const first = loads();
  await press(new RegExp(CARD));
  await openPage('etcSourceCard');
  expect(loads()).toBe(first);
});

describe('a repeat', () => {
  const row = /^۱۰۰۰/;
  beforeEach(async () => {
    await openPage('etcCharge');
    await press(t('ETC.repetitive'));
  });

  test('asks for the PIN only', async () => {
    await press(row);
    await confirm();
    expect(asked()).not.toContain(CHARGE);
    await typePin();
    await confirm();
    expect(pageInFront()).toBe('receiptScreen');
  });

  test('keeps its question open until the bank has deleted it', async () => {
    // Holds back the bank's answer, so that the state between the press on yes and the deletion
    // can be looked at.
    const answer = hold('RepeatTransaction/Delete');
    fireEvent(screen.getByLabelText(row), 'longPress');
    await press(t('main.yes'));
    expect(screen.getByText(t('ETC.doYouConfirmToDelete'))).toBeTruthy();
    await answer.release();
    await settle();
    expect(screen.queryByLabelText(row)).toBeNull();
  });
});
