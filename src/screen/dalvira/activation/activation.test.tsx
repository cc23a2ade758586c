/*
 * Drives the activation pages against the sandbox bank, from the typed mobile number to the stored
 * token. The tests press and type as a customer would, then look at the page in front, the store,
 * the stored tokens and the requests the bank received. `hold` keeps an answer back until it is
 * released, and `bank.upsets` makes a request fail in a chosen way. SMS messages arrive only when
 * a test calls `readSms`, so their order against the answers is under its control.
 */
import { act, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { addToken, readTokens } from '@/domain/pin/token/tokenStore';
import { resourcesI18n } from '@/i18n';
import { SmsConsent } from '@/platform/smsConsent';
import { sentSms } from '@/sandbox/books/sms';
import { tokens } from '@/sandbox/books/tokens';
import { latestCode } from '@/sandbox/visitor';
import { asked, bank, bodyOf, hold, login, logout, settle, store } from '@/screen/testing';
import { dalviraActionCreators } from '../dalvira2Slice';
import { extractAssignTokenSerial } from './DalviraServiceProvider';

// Jest hoists this call above the imports, so the pages get the mocked module too. Everything but
// `getDeviceRecord` stays real.
jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  getDeviceRecord: async () => ({ deviceId: 'this phone' }),
}));

const { t } = resourcesI18n;
const CARD = '9900113109277460';
const MOBILE = '09120000002';

/**
 * Looks the token up at each call, because the bank's list grows while a test runs.
 */
const newest = () => tokens(bank)[tokens(bank).length - 1];

/**
 * Set by the latest call of the listener. Each call makes a new promise, so an SMS reaches only
 * the page that listened last.
 */
let deliver: (receivedSmsMessage: string) => void;
/**
 * The first entry is taken for the newest SMS, so the bank must have sent the wanted one before
 * this is called.
 */
async function readSms() {
  deliver(sentSms(bank)[0].text);
  await settle();
}

beforeEach(async () => {
  jest.spyOn(SmsConsent, 'smsListener').mockImplementation(
    () =>
      new Promise((resolve) => {
        deliver = (receivedSmsMessage) => resolve({ receivedSmsMessage });
      }),
  );
  await login('direct');
});

/**
 * Works in the first stage only: in the second the mobile number is locked and the button bears
 * another text.
 */
async function askForCode(mobile: string) {
  await fill(t('dalvira.mobileNumber'), mobile);
  await press(t('common.passwordRequest'));
}

// Each page is paired with the request whose answer turns it to its second stage.
test.each([
  ['dalviraTokenActivation', 'Otp/SendOtpActivationCode'],
  ['dalviraAccountTokenActivation', 'Customer/AssignToken'],
] as const)('%s begins at its first stage, whatever an earlier request brings', async (page, path) => {
  async function open() {
    // As the list does.
    act(() => void store.dispatch(dalviraActionCreators.sendActivationCode(false)));
    await openPage(page, { source: 'loggedin', cardNumber: CARD });
  }
  await open();
  // The answer is held while the page is left and opened again, so that it arrives at a page which
  // has not asked for it.
  const answer = hold(path);
  await askForCode(MOBILE);
  await answer.asked();
  // Leaving is possible during this request, because `ActivationForm` holds the customer only in
  // the second stage.
  await goBack();
  await open();
  await answer.release();
  expect(screen.queryByLabelText(t('dalvira.activationCode'))).toBeNull();
  // A request of the new page must still work, which shows that only the old answer was dropped.
  await askForCode(MOBILE);
  expect(screen.getByLabelText(t('dalvira.activationCode'))).toBeTruthy();
});

describe("a card's new token", () => {
  const open = () =>
    openPage('dalviraTokenActivation', { tokenType: 'pin2', source: 'loggedin', cardNumber: CARD });

  async function reachSecondStage() {
    await open();
    // Typed in Persian digits; the requests checked below must carry the same number in ASCII
    // digits.
    await askForCode('۰۹۱۲۰۰۰۰۰۰۲');
    await readSms();
  }

  // The first number has only ten digits, and the second begins with 08 instead of 09.
  test.each(['0912000000', '08120000002'])('is not asked for with %s', async (mobile) => {
    await open();
    await askForCode(mobile);
    expect(asked()).not.toContain('Otp/SendOtpActivationCode');
  });

  test('reaches the add page with its serial, and its code follows by SMS', async () => {
    await reachSecondStage();
    await press(t('dalvira.serialRequest'));
    expect(pageInFront()).toBe('dalviraAddToken');
    // This is the second SMS. It brings the activation code of the registered token while the add
    // page is already in front.
    await readSms();
    const { serial, activationCode } = newest();
    expect(store.getState().dalvira2).toMatchObject({ tokenSerial: serial, activationCode, loading: false });
    // The code is verified in the name of the customer, while the registration below names the
    // card.
    expect(bodyOf('Otp/VerifyOtpActivationCode')).toMatchObject({
      entityNumber: `00059${MOBILE}`,
      entityType: '5910',
    });
    // `toEqual` also fails on a surplus field, so this pins the whole request that voids the
    // card's former token.
    expect(bodyOf('Otp/Register')).toEqual({
      entityNumber: CARD,
      entityType: '5909',
      phoneNumber: MOBILE,
      tokenType: 'SFT',
      cardOldTokenRemove: true,
      customerOldTokenRemove: false,
      checkCIF: true,
    });
  });

  // After a lost answer nobody knows whether the bank voided the former token, so it is marked and
  // the customer goes on to the add page. A refusal leaves both the token and the page as they
  // were.
  test.each([
    { end: 'unknown', upset: 'lost', text: 'dalvira.tokenUnknown', page: 'dalviraAddToken', mayBeVoid: true },
    {
      end: 'refused',
      upset: 'refusal',
      text: undefined,
      page: 'dalviraTokenActivation',
      mayBeVoid: undefined,
    },
  ] as const)('of end "$end" leads to $page', async (expected) => {
    // A token for the same card is already on the phone, so the test can see whether it gets
    // marked.
    const former = { activationCode: 'A', tokenSerial: '1', type: 'pin2', cardNumber: CARD } as const;
    await addToken(former);
    await reachSecondStage();
    bank.upsets.push({
      kind: expected.upset,
      path: 'Otp/Register',
      answer: { extendedMessage: 'Not today' },
    });
    await press(t('dalvira.serialRequest'));
    // Without a text of its own, the case expects the bank's words.
    expect(screen.getByText(expected.text ? t(expected.text) : 'Not today')).toBeOnTheScreen();
    await press(t('main.ok'));
    expect(pageInFront()).toBe(expected.page);
    expect((await readTokens())[0].mayBeVoid).toBe(expected.mayBeVoid);
  });

  test('needs another code once an answer was lost, and reads it from the next SMS', async () => {
    await open();
    // An upset is spent on one request, so pressing the same button again succeeds.
    bank.upsets.push({ kind: 'lost', path: 'Otp/SendOtpActivationCode' });
    await askForCode(MOBILE);
    // The SMS arrives although the answer was lost, but the page is still in its first stage.
    await readSms();
    await press(t('common.passwordRequest'));
    const field = () => screen.getByLabelText(t('dalvira.activationCode')).props.value;
    // The code from the first SMS must not be carried over, since another one was asked for.
    expect(field()).toBe('');
    await readSms();
    expect(field()).toBe(latestCode(bank));

    // A lost answer leaves open whether the code was used up, so the page returns to its first
    // stage and a new code is needed.
    bank.upsets.push({ kind: 'lost', path: 'Otp/VerifyOtpActivationCode' });
    await press(t('dalvira.serialRequest'));
    expect(screen.getByText(t('common.codeMayBeSpent'))).toBeOnTheScreen();
    await press(t('main.ok'));
    await press(t('common.passwordRequest'));
    await readSms();
    await press(t('dalvira.serialRequest'));
    expect(pageInFront()).toBe('dalviraAddToken');
  });

  // By then the token is registered, so a failing receipt must not stop the customer. The add page
  // opens with an empty serial and no error.
  test.each(['refusal', '500'] as const)('is not lost when its receipt ends in %s', async (kind) => {
    await reachSecondStage();
    bank.upsets.push({ kind, path: 'OtpRegister/GetReceiptDetails' });
    await press(t('dalvira.serialRequest'));
    expect(pageInFront()).toBe('dalviraAddToken');
    expect(store.getState().common.showError).toBe(false);
    expect(store.getState().dalvira2.tokenSerial).toBe('');
  });

  test('is not registered with a wrong code', async () => {
    await reachSecondStage();
    // Replaces the right code, which the SMS had filled in.
    await fill(t('dalvira.activationCode'), '000000');
    await press(t('dalvira.serialRequest'));
    expect(asked()).not.toContain('Otp/Register');
    await press(t('main.ok'));
    expect(screen.getByLabelText(t('dalvira.activationCode'))).toBeOnTheScreen();
  });

  // Both the answer and the SMS come after the logout, and neither may put a serial or a code into
  // the store.
  test('leaves no key for the next person', async () => {
    await reachSecondStage();
    const answer = hold('Otp/Register');
    await press(t('dalvira.serialRequest'));
    await answer.asked();
    await act(async () => logout());
    await answer.release();
    await readSms();
    expect(store.getState().dalvira2).toMatchObject({ tokenSerial: '', activationCode: '', loading: false });
  });
});

describe("the accounts' new token", () => {
  // `code` is a function because the token exists only after `askForCode`; a plain value would be
  // read too early.
  async function activate(code: () => string) {
    await openPage('dalviraAccountTokenActivation', { source: 'loggedin' });
    await askForCode(MOBILE);
    await fill(t('dalvira.activationCode'), code());
    await press(t('dalvira.selectAccount'));
  }

  test('is stored, tied to an account and untied again', async () => {
    // Typed in lower case, yet the stored code must equal the bank's.
    await activate(() => newest().activationCode.toLowerCase());
    expect(await readTokens()).toMatchObject([{ activationCode: newest().activationCode, type: 'account' }]);
    await press(/حساب اصلی - /);
    expect(newest().accounts).toEqual(['1204418530']);
    // The remove button is there only for a tied account, so finding it also proves that the row
    // was updated.
    await press(new RegExp(`^${t('common.remove')} `));
    expect(store.getState().account.accounts[0]).toMatchObject({ tokenTypeId: 9 });
    expect(newest().accounts).toEqual([]);
  });

  // The bank did tie the account, so the list must show it in spite of the error message.
  test('shows as tied though the answer was lost', async () => {
    await activate(() => newest().activationCode);
    bank.upsets.push({ kind: 'lost', path: 'Customer/SetUserAccountToken' });
    await press(/حساب اصلی - /);
    expect(screen.getByText(t('common.serverError'))).toBeTruthy();
    expect(store.getState().account.accounts[0]).toMatchObject({ passwordType: 1, tokenTypeId: 7 });
  });

  test('is stored even if the customer logs out before the answer', async () => {
    // Must be set before `activate`, which sends the request.
    const answer = hold('TokenAccountActivation/Activation');
    await activate(() => newest().activationCode);
    await answer.asked();
    await act(async () => logout());
    await answer.release();
    expect(await readTokens()).toHaveLength(1);
  });

  test('shows why the bank refuses its code', async () => {
    await activate(() => 'WRONG');
    expect(screen.getByText('سریال یا کد فعال‌سازی نادرست است.')).toBeTruthy();
  });
});

// In order: no body, a bare string, a blank place passed over for a later one, a serial inside
// `result`, a `result` inside `result`, and a number, which does not count.
test.each([
  [undefined, ''],
  [' 123 ', '123'],
  [{ tokenSerial: ' ', Serial: '456' }, '456'],
  [{ result: { serial: ' 789 ' } }, '789'],
  [{ result: { result: '12' } }, '12'],
  [{ serial: 5 }, ''],
])('finds the serial in %j', (body, serial) => expect(extractAssignTokenSerial(body)).toBe(serial));
