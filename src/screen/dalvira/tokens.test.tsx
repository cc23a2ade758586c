import { act, screen, within } from '@testing-library/react-native';
import { bankApi } from '@/api/bankApi';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { getDynamicPassFromDalvira, inAppOTPMaker } from '@/domain/pin/token/tokenCodes';
import { readTokens, removeToken } from '@/domain/pin/token/tokenStore';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { resourcesI18n } from '@/i18n';
import { moveApp } from '@/platform/appState.testing';
import { biometrics } from '@/platform/biometrics';
import { keychain } from '@/platform/keychain';
import { PIN, payingAccount } from '@/sandbox/books/accounts';
import { isTokenCode, tokens } from '@/sandbox/books/tokens';
import { fields } from '@/sandbox/fields';
import type { CustomerQuestion } from '@/sandbox/subject';
import { asked, bank, fetchMock, hold, keep, login, logout, settle, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';
import { userActions } from '@/state/slices/user';
import { plainStorage, secureStorage } from '@/storage';

jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  getDeviceRecord: async () => ({ deviceId: 'this phone' }),
}));
jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState.testing'));

const cardNumber = '9900111234567896';
const cardToken = {
  activationCode: 'CARD2345CARD2345CARD',
  tokenSerial: '1000000001',
  type: 'pin2',
  cardNumber,
};
const accountToken = { activationCode: 'BANK6789BANK6789BANK', tokenSerial: '1000000002', type: 'account' };
const ACTIVATION = 'TokenAccountActivation/Activation';
/** What `demo`'s registration leaves. */
const demosPhone = { nationalCode: '1234567891' };

const lastBody = () => JSON.parse(String(fetchMock.mock.lastCall?.[1]?.body));
const see = (text: string | RegExp) => expect(screen.getByText(text)).toBeTruthy();

async function fillAccountToken(activationCode = accountToken.activationCode) {
  await keep({ ownerUsername: 'token' });
  await login('token');
  await openPage('dalvira', { source: 'loggedin' });
  await press('Account/Gateway');
  await press('Add');
  await fill('Token Serial', accountToken.tokenSerial);
  await fill('Activation Code', activationCode);
}

beforeEach(() => resourcesI18n.changeLanguage('en'));

describe('adding a token', () => {
  test("a card's, without a login: typed in any digits and letters, it gives codes that the bank takes", async () => {
    await keep({ nationalCode: '1234567891' });
    await openPage('dalvira');
    await press('Add');
    await press('Card');
    await fill('Card', '9900113109277460');
    await press('Confirm');
    see(/کارت متعلق به شما نیست|card isn't yours/);
    await press(/^ok$/i);
    await fill('Card', '۹۹۰۰۱۱۱۲۳۴۵۶۷۸۹۶');
    await press('Confirm');
    expect(lastBody()).toEqual({
      nationalCode: '1234567891',
      customerCode: '',
      cardInfo: { pan: cardNumber },
      appId: 7,
    });

    await fill('Token Serial', '۱۰۰۰۰۰۰۰۰۱');
    await fill('Activation Code', 'card۲۳۴۵card2345card');
    await press('Confirm');
    expect(asked().at(-1)).toBe('TokenCardActivation/VC_Activation');
    expect(lastBody()).toMatchObject({
      phoneId: 'this phone',
      dateAndTime: expect.stringMatching(/^\d\d\/\d\d\/\d{4} \d\d:\d\d$/),
    });
    expect(pageInFront()).toBe('dalvira');
    see('serial: 1000000001');
    expect(await secureStorage.getItem('dalviraTokens')).toEqual({ dalvira: [cardToken] });
    expect(store.getState().dalvira2).toMatchObject({ tokenSerial: '', activationCode: '' });
    expect(isTokenCode(bank, cardNumber, await getDynamicPassFromDalvira(cardNumber))).toBe(true);
  });

  test("an account's: the account names its serial, and pays with its code alone", async () => {
    await fillAccountToken();
    await press('Confirm');
    const [{ number, tokenSerial = '', tokenTypeId }] = (await bankApi.getUserAccounts()).data.accountList;
    expect(tokenTypeId).toBe(7);
    const pay = (accountPin?: string) =>
      payingAccount(
        { bank, holder: 9 } as CustomerQuestion,
        fields({ accountNumber: number, accountPin }),
        ['Account_Balance'],
        1000n,
        { service: 'TransferMoney' },
      );
    expect(() => pay(PIN)).toThrow('PIN is wrong');
    expect(pay(await inAppOTPMaker(tokenSerial)).number).toBe(number);
  });

  test('entries that are too short are not sent', async () => {
    await openPage('dalviraAddToken', { tokenType: 'pin2' });
    await fill('Token Serial', '123456789');
    await press('Confirm');
    see('Please enter your debit card correctly');
    expect(asked()).toEqual([]);
  });

  test.each([
    { answer: { responseDescEn: 'Not today' }, text: 'Not today' },
    { answer: { responseDescEn: '', errorCode: 12 }, text: 'Error Code: 12' },
  ])('a refusal reads "$text" and stores nothing', async ({ answer, text }) => {
    await fillAccountToken();
    bank.upsets.push({ kind: 'refusal', path: ACTIVATION, answer });
    await press('Confirm');
    see(text);
    expect(await readTokens()).toEqual([]);
  });

  test('after a broken connection the same entries can be sent again', async () => {
    await fillAccountToken();
    const answer = hold(ACTIVATION);
    await press('Confirm');
    await answer.lose();
    see(resourcesI18n.t('main.connectionError').trim());
    await press(/^ok$/i);
    await press('Confirm');
    expect(await readTokens()).toEqual([accountToken]);
  });

  test('a write that fails keeps the page and its entries, and the next try is no duplicate', async () => {
    await fillAccountToken();
    jest.spyOn(keychain, 'setItem').mockRejectedValueOnce(new Error('full'));
    await press('Confirm');
    see(resourcesI18n.t('main.opFailure'));
    expect(pageInFront()).toBe('dalviraAddToken');
    await press('Confirm');
    see('Token was successfully added');
    expect(await keychain.getItem('dalviraTokens')).toContain(accountToken.activationCode);
  });

  test.each([
    ['leaves the page', goBack, 'dalvira'],
    ['is logged out', () => act(async () => void logout()), 'dalviraAddToken'],
  ])('it is stored though the customer %s while the bank answers', async (_, leave, page) => {
    await fillAccountToken();
    const answer = hold(ACTIVATION);
    await press('Confirm');
    await leave();
    expect(pageInFront()).toBe(page);
    await answer.release();
    expect(pageInFront()).toBe('dalvira');
    expect(isTokenCode(bank, '1209000017', String(await inAppOTPMaker('1000000002')))).toBe(true);
  });
});

describe('the list', () => {
  test.each([
    'no answer',
    { kind: '500' as const },
    { kind: 'refusal' as const },
    { kind: 'refusal' as const, answer: { isSuccessful: true, list: [] } },
  ])('shows tokens of the earlier format when the tabs end in %j', async (upset) => {
    await keep({ dalviraTokens: { cards: [cardToken], accounts: [accountToken] } });
    if (typeof upset === 'string') hold('Token/TabList');
    else bank.upsets.push({ ...upset, path: 'Token/TabList' });
    await openPage('dalvira');
    see(/9900-11\*\*-\*{4}-7896/);
    await press('Account/Gateway');
    see('Account/Application Token');
    expect(screen.queryByLabelText('Add')).toBeNull();
  });

  test("keeps its tabs where they are when the bank's come, and the further ones behind them", async () => {
    await keep({ dalviraTokens: { dalvira: [cardToken, accountToken] } });
    const list = [3, '1', 4, 5].map((id) => ({ id, nameEn: `Kind ${id}` }));
    bank.upsets.push({ kind: 'refusal', answer: { isSuccessful: true, list } });
    const late = hold('Token/TabList');
    await openPage('dalvira');
    await late.release();
    const tabs = screen.getAllByRole('tab');
    expect(tabs.map((tab) => within(tab).getByText(/./).props.children)).toEqual([
      'Pin2',
      'Account/Gateway',
      'Kind 4',
      'Kind 5',
    ]);
    expect(tabs[0]).toBeSelected();
  });

  test('a token leaves the phone only once the bank has removed it', async () => {
    await keep({ dalviraTokens: { dalvira: [cardToken, accountToken] } });
    tokens(bank)[0].phoneId = 'this phone';
    await openPage('dalvira');
    bank.upsets.push({ kind: 'refusal' });
    await press('Delete');
    await press('Yes');
    see("This can't be done right now.");
    expect(await readTokens()).toHaveLength(2);

    await press(/^ok$/i);
    await press('Delete');
    await press('Yes');
    see('No Tokens Found');
    expect(await readTokens()).toEqual([accountToken]);
    expect(tokens(bank)[0].phoneId).toBeUndefined();
  });

  test('a new serial is offered for the card whose code was opened last', async () => {
    await keep({ dalviraTokens: { dalvira: [cardToken] } });
    await login('direct');
    await openPage('dalvira', { source: 'loggedin' });
    await press('Password');
    await press('Cancel');
    await press('Add');
    await press('Request new serial and activation code');
    expect(screen.getByDisplayValue(/9900-1112-3456-7896/)).toBeTruthy();
  });

  test('a first-PIN token has no code, and without a card is deleted on the phone alone', async () => {
    await keep({ dalviraTokens: { dalvira: [{ ...accountToken, type: 'pin1' }] } });
    bank.upsets.push({ kind: 'refusal', answer: { isSuccessful: true, list: [{ id: 2, nameEn: 'Pin1' }] } });
    await openPage('dalvira');
    await press('Pin1');
    await press('Password');
    see(resourcesI18n.t('main.opFailure'));
    await press('Delete');
    await press('Yes');
    expect(await readTokens()).toEqual([]);
    expect(asked()).toEqual(['Token/TabList']);
  });

  test('closes after too long in the background, also where nobody has logged in', async () => {
    await keep({ loginDuration: 1 });
    await openPage('dalvira');
    act(() => moveApp('background'));
    await screen.findByText(/not a response from the server/);
    await settle();
    expect(pageInFront()).toBe('login');
  });
});

describe('a login', () => {
  const pages = [
    ['dalvira', { source: 'loggedin' }, 'serial: 1000000001'],
    ['dalviraChangePassword', undefined, 'Change Dalvira password'],
  ] as const;
  const isAsked = () => screen.queryByText(/enter the password that was set/) !== null;
  const asksBank = () => asked().includes('Profile/GetUserDetails');

  beforeEach(() => keep({ ...demosPhone, dalviraTokens: { dalvira: [cardToken] } }));

  test.each(pages)(
    "opens %s to the phone's owner, later without the bank too",
    async (page, params, text) => {
      await keep({ dalviraPassword: 'secret' });
      await login('demo');
      await openPage(page, params);
      expect([isAsked(), asksBank()]).toEqual([false, true]);
      await goBack();

      fetchMock.mockClear();
      await openPage(page, params);
      expect([isAsked(), asksBank()]).toEqual([false, false]);
      see(text);
    },
  );

  test.each(pages)("of somebody else opens %s for the tokens' password alone", async (page, params) => {
    await keep({ dalviraPassword: 'secret', ownerUsername: 'demo' });
    await login('direct');
    await openPage(page, params);
    expect(isAsked()).toBe(true);
    expect(screen.queryByText(/serial: |New password/)).toBeNull();
    await fill('Password', 'guess1');
    await press('Confirm');
    expect(isAsked()).toBe(true);
    await fill('Password', 'secret');
    await press('Confirm');
    expect(isAsked()).toBe(false);
  });

  test('whose customer the bank does not name is not taken for the owner', async () => {
    await keep({ dalviraPassword: 'secret' });
    await login('demo');
    bank.upsets.push({ kind: 'lost', path: 'Profile/GetUserDetails' });
    await openPage('dalvira', { source: 'loggedin' });
    expect(isAsked()).toBe(true);
  });

  test("shows a guest's own tokens, and only those", async () => {
    await login('token');
    // The bank hasn't told the profile yet.
    store.dispatch(userActions.login({ username: 'token' }));
    store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: null }));
    await openPage('dalvira', { source: 'loggedin' });
    await press('Account/Gateway');
    await press('Add');
    await fill('Token Serial', accountToken.tokenSerial);
    await fill('Activation Code', accountToken.activationCode);
    await press('Confirm');
    expect(await readTokens()).toEqual([cardToken, { ...accountToken, guest: 'token' }]);
    await goBack();

    await keep({ dalviraPassword: 'secret' });
    const shown = async () => {
      await openPage('dalvira', { source: 'loggedin' });
      const serials = [];
      for (const tab of ['Pin2', 'Account/Gateway']) {
        await press(tab);
        serials.push(...screen.queryAllByText(/^serial: /).map(({ props }) => props.children));
      }
      await goBack();
      return serials;
    };
    expect(await shown()).toEqual(['serial: 1000000002']);
    await login('demo');
    expect(await shown()).toEqual(['serial: 1000000001']);
    // A new password would open the others' tokens at the login page.
    await openPage('dalviraChangePassword');
    expect(isAsked()).toBe(true);
    await goBack();
    await removeToken(cardToken as DalviraTokenRecord);
    expect(await shown()).toEqual([]);
  });

  test('needs no password where none was set', async () => {
    await login('direct');
    await openPage('dalvira', { source: 'loggedin' });
    expect([isAsked(), asksBank()]).toEqual([false, false]);
  });
});

describe("the token's password", () => {
  test('is chosen once, of 6 to 12 characters, and opens the gate exactly as typed', async () => {
    await openPage('dalviraPassword');
    const choose = async (password: string, again: string) => {
      await fill('Password', password);
      await fill('Confirm Password', again);
      await press('Confirm');
    };
    await choose('abc12', 'abc12');
    await choose('abc123', 'abc124');
    expect(await secureStorage.getItem('dalviraPassword')).toBe('');
    await choose('abc123', 'abc123');

    await openPage('dalviraLogin');
    await fill('Password', 'abc۱۲۳');
    await press('Login');
    expect(pageInFront()).toBe('dalviraLogin');
    await fill('Password', 'abc123');
    await press('Login');
    expect(pageInFront()).toBe('dalvira');
    expect(await plainStorage.getItem('isNotFirstTimeOpenDalvira')).toBe(true);
  });

  test('gives way to a finger only once the phone has recognised it', async () => {
    const error = 'Error in fingerprint detection';
    jest
      .spyOn(biometrics, 'ask')
      .mockRejectedValueOnce(new Error('no prompt'))
      .mockResolvedValueOnce(false)
      .mockResolvedValueOnce(true);
    await openPage('dalviraFingerprint', { type: 'active' });
    await press('Activate');
    expect(screen.queryByText(error)).toBeNull();
    await press('Activate');
    see(error);
    expect(await plainStorage.getItem('dalviraFingerPrintLogin')).toBeNull();
    await press('Activate');
    expect(await plainStorage.getItem('dalviraFingerPrintLogin')).toBe('true');
    expect(pageInFront()).toBe('dalvira');
  });

  test('stays as it was when the phone refuses the new one', async () => {
    await keep({ dalviraPassword: 'former', ...demosPhone });
    await login('demo');
    await openPage('dalviraChangePassword');
    await fill('New password', 'latter');
    await fill('Confirm password', 'latter');
    jest.spyOn(keychain, 'setItem').mockRejectedValueOnce(new Error('full'));
    await press('Confirm');
    expect(await secureStorage.getItem('dalviraPassword')).toBe('former');
    expect(await plainStorage.getItem('isNotFirstTimeOpenDalvira')).toBeNull();
    await press('Confirm');
    see('Password changed successfully');
    expect(await secureStorage.getItem('dalviraPassword')).toBe('latter');
  });
});
