import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { voucherActions } from '@/domain/pickers/selections';
import { says, switchVoiceOn } from '@/domain/voice/testing';
import { resourcesI18n } from '@/i18n';
import { SmsConsent } from '@/platform/smsConsent';
import { keptCharges } from '@/sandbox/books/charges';
import { balanceOf, transactions } from '@/sandbox/books/transactions';
import { asked, bank, bodyOf, fetchMock, hold, keep, login, logout, settle, store } from '@/screen/testing';

jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
const CARD = '9900113109277460';
const MOBILE = '09121234567';
const TOP_UP = 'PurchaseVoucher/TopUp';
const VOUCHER = 'PurchaseVoucher/PurchaseVoucher';
const cardInfo = { cvv2: '', expirationDate: '0000', pan: CARD, pin2: '12345', oTPPassword: '' };

const balance = () => balanceOf(bank, '1204418530');
const confirm = () => press(t('main.confirm'));
const typePin = (pin = '12345') => fill(t('TransferScreen.cardPassword'), pin);

async function open(params?: object) {
  store.dispatch(voucherActions.selectCard({ id: 211, number: CARD }));
  await openPage('voucher', params);
}

async function chooseOperator(name: string) {
  await press(new RegExp(`^${t('Voucher.operator')}`));
  await press(name);
}

async function fillTopUp(amount = '50000', mobile = MOBILE) {
  await open();
  await fill(t('Voucher.mobileNumber'), mobile);
  await chooseOperator('همراه اول');
  await fill(t('Voucher.mablagh'), amount);
  await typePin();
}

async function fillVoucher() {
  await open({ tabIndex: 'voucher' });
  await keep({ mobileNumber: MOBILE });
  await press(t('Voucher.myPhoneNumber'));
  await chooseOperator('رایتل');
  await press(t('Voucher.cardType'));
  await press(/۵۰۰,۰۰۰/);
  await typePin();
}

async function openKeptVouchers() {
  await open();
  await press(t('Voucher.repetitive'));
  await press(t('Voucher.voucher'));
}

beforeEach(() => login('direct'));

test('a top-up is paid, kept for another time, and leaves an empty form', async () => {
  await fillTopUp('۷۰٬۰۰۰');
  await confirm();
  fireEvent(screen.getByLabelText(t('Voucher.addToRepetitiveTransaction')), 'valueChange', true);
  await confirm();
  expect(bodyOf(TOP_UP)).toEqual({
    cardInfo,
    voucherType: 2,
    isRepetitive: true,
    amount: '70000',
    mobileNumber: MOBILE,
  });
  expect(pageInFront()).toBe('receiptScreen');
  await goBack();
  expect(pageInFront()).toBe('voucher');
  expect(screen.queryAllByDisplayValue(/./)).toEqual([]);
  await press(t('Voucher.repetitive'));
  expect(store.getState().voucherRep.directRepList.map(({ amount }) => amount)).toEqual([50000, 70000]);
});

test.each([
  ['510000', MOBILE, /کوچکتر یا برابر ۵۰۰,۰۰۰/],
  ['15000', MOBILE, /مضربی از ۱۰,۰۰۰/],
  ['50000', '08121234567', /نامعتبر/],
])('a top-up of %s for %s gets neither a PIN nor a confirmation', async (amount, mobile, error) => {
  await fillTopUp(amount, mobile);
  await press(t('main.passwordRequest'));
  await confirm();
  expect(screen.getByLabelText(error)).toBeTruthy();
  expect(asked()).not.toContain('Otp/Harim');
  expect(pageInFront()).toBe('voucher');
});

test("a voucher's code reaches the customer even if the receipt can't be read", async () => {
  await fillVoucher();
  await confirm();
  const receipt = hold('PurchaseVoucher/GetReceiptDetails');
  await confirm();
  await receipt.lose();
  expect(bodyOf(VOUCHER)).toEqual({
    cardInfo,
    voucherType: 5,
    isRepetitive: false,
    voucherAmount: '500000',
    mobileNumber: MOBILE,
  });
  const { receipt: rows, isError } = store.getState().receipt.receiptDetails;
  const sold = transactions(bank).at(-1)?.voucher;
  expect([pageInFront(), isError]).toEqual(['receiptScreen', false]);
  expect(rows).toContainEqual({ label: t('Voucher.voucherPIN'), value: sold?.pin });
  expect(rows).toContainEqual({ label: t('Voucher.voucherSerial'), value: sold?.serial });
});

test('closing the list of operators takes the voucher back', async () => {
  await fillVoucher();
  await chooseOperator('رایتل');
  await confirm();
  expect(pageInFront()).toBe('voucher');
});

test('three kept vouchers are shown, authorised and charged as three times one', async () => {
  const before = balance();
  await openKeptVouchers();
  await press(/^ایرانسل ۳/);
  expect(screen.getByText(/۶۰,۰۰۰/)).toBeTruthy();
  await press(t('main.passwordRequest'));
  expect(bodyOf('Otp/Harim')).toEqual({
    cardInfo: { pan: CARD },
    serviceName: 'PurchaseVoucher',
    amount: '60000',
    VoucherId: 1,
  });

  await typePin('99999');
  await confirm();
  expect(screen.getByText('رمز دوم نادرست است.')).toBeTruthy();
  await press(t('main.ok'));
  await typePin();
  await confirm();
  expect(bodyOf(VOUCHER)).toEqual({
    cardInfo,
    voucherType: 1,
    isRepetitive: false,
    voucherCount: 3,
    voucherAmount: 20000,
  });
  expect(before - balance()).toBe(60_000n);
});

test.each([undefined, null, 0])(
  'a kept voucher with the count %j is one, and is bought as the form buys it',
  async (count) => {
    Object.assign(keptCharges(bank).find(({ holder, mobile }) => holder === 2 && !mobile) ?? {}, { count });
    await openKeptVouchers();
    await press('ایرانسل ۱ عدد ۲۰,۰۰۰ ریال');
    await typePin();
    await confirm();
    expect(bodyOf(VOUCHER)).toEqual({ cardInfo, voucherType: 1, isRepetitive: false, voucherAmount: 20000 });
    expect(pageInFront()).toBe('receiptScreen');
  },
);

test('a long press deletes a kept purchase', async () => {
  await openKeptVouchers();
  fireEvent(screen.getByLabelText(/^ایرانسل ۳/), 'longPress');
  await press(t('main.yes'));
  expect(screen.getByText(t('Voucher.emptyWarning'))).toBeTruthy();
  expect(keptCharges(bank).filter(({ holder }) => holder === 2)).toHaveLength(1);
});

test('without the bank the built-in operators are offered, and the kept list is not called empty', async () => {
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  await openKeptVouchers();
  const { operatorList, topupOperatorList } = store.getState().voucherTopUp;
  expect([operatorList, topupOperatorList].map((list) => list.map(({ name }) => name))).toEqual([
    ['ایرانسل', 'رایتل'],
    ['همراه اول', 'ایرانسل'],
  ]);
  expect(operatorList[1].vouchers?.at(-1)?.description).toBe('کارت شارژ رایتل 500,000 ریال');
  expect(screen.queryByText(t('Voucher.emptyWarning'))).toBeNull();
});

test('the next login finds neither the card nor a load under way', async () => {
  const list = hold('RepeatTransaction/GetVoucherCard');
  await open();
  await act(async () => void logout());
  await list.release();
  expect(store.getState().voucherTopUp.selectedCard).toEqual({ number: '' });
  expect(store.getState().voucherRep).toMatchObject({ cardRepList: [] });
});

test('once all is typed, the microphone asks for the password at the first press', async () => {
  switchVoiceOn();
  await fillTopUp();
  await press('دستیار صوتی');
  await says('ایستا 12345');
  await waitFor(() => expect(pageInFront()).toBe('voucherConfirm'));
});

test('a code by SMS moves the form on if it was asked for by voice, and not if a button was pressed', async () => {
  const readSms = jest.spyOn(SmsConsent, 'smsListener').mockRejectedValueOnce(new Error('declined'));
  switchVoiceOn();
  await fillTopUp();
  await press('دستیار صوتی');
  await says('پیامکی');
  await settle();
  await fill(t('Voucher.mablagh'), '60000');
  readSms.mockResolvedValue({ receivedSmsMessage: 'رمز : 123456' });
  await press(t('main.passwordRequest'));
  await settle();
  expect(screen.getByLabelText(t('TransferScreen.cardPassword')).props.value).toBe('123456');
  expect(pageInFront()).toBe('voucher');

  await press('دستیار صوتی');
  await says('پیامکی');
  await waitFor(() => expect(pageInFront()).toBe('voucherConfirm'));
  readSms.mockRestore();
});

test.each([
  ['topUp', TOP_UP, { amount: '50000' }],
  ['voucher', VOUCHER, { voucherAmount: '50000' }],
])('%s is bought by voice alone, and a tap beside the yes buys no second', async (tabIndex, path, value) => {
  switchVoiceOn();
  await open({ tabIndex });
  await press('دستیار صوتی');
  await says(`${MOBILE} ایرانسل 50000 ریال`);
  await says('ایستا 12345');
  await waitFor(() => expect(pageInFront()).toBe('voucherConfirm'));
  const purchase = hold(path);
  await says('بله');
  await purchase.asked();
  await confirm();
  await purchase.release();
  await settle();
  expect(bodyOf(path)).toMatchObject({ cardInfo, voucherType: 1, mobileNumber: MOBILE, ...value });
  expect(asked().filter((one) => one === path)).toHaveLength(1);
  expect(pageInFront()).toBe('receiptScreen');
});

test('a card that was spoken pays for that charge alone', async () => {
  const [opener, spoken] = ['9900111234567896', '9900112045188336'];
  await login('demo');
  switchVoiceOn();
  store.dispatch(voucherActions.selectCard({ id: 201, number: opener }));
  await openPage('voucher');
  await press('دستیار صوتی');
  await says(`با کارت ${spoken} ${MOBILE} ایرانسل 50000 ریال`);
  await says('ایستا 12345');
  await waitFor(() => expect(pageInFront()).toBe('voucherConfirm'));
  await confirm();
  expect(bodyOf(TOP_UP).cardInfo.pan).toBe(spoken);

  await goBack();
  await fill(t('Voucher.mobileNumber'), MOBILE);
  await chooseOperator('همراه اول');
  await fill(t('Voucher.mablagh'), '50000');
  await typePin();
  await confirm();
  await confirm();
  expect(bodyOf(TOP_UP).cardInfo.pan).toBe(opener);
});
