/*
 * Checks one-time codes from the hashing up to the functions that PIN fields call. The clock is
 * frozen and storage emptied before each test, so one serial and activation code give one known
 * code, and the stored tokens and channel settings decide which path is taken. Notices are caught
 * by a stubbed toast and compared by their English text.
 */
import { resourcesI18n } from '@/i18n';
import { Dalvira } from '@/platform/dalviraApp';
import { toastService } from '@/platform/toastService';
import { secureStorage } from '@/storage';
import { encryptWithSHA256, generateOTP } from './otpGenerator';
import { getDynamicPassFromDalvira, inAppOTPMaker, otpMaker } from './tokenCodes';

const show = jest.fn();
const getPass = jest.spyOn(Dalvira, 'getPass');
/**
 * The code of the token below at the frozen time, with 8 digits and steps of 30 seconds. It
 * changes if any of these do.
 */
const CODE = '32189035';
const token = { tokenSerial: '1234567890', activationCode: 'ABCD1234' };

beforeEach(async () => {
  // Only the clock needs to stand still. With nextTick and setImmediate left real, asynchronous
  // work that relies on them can still finish.
  jest.useFakeTimers({ now: 1_700_000_000_000, doNotFake: ['nextTick', 'setImmediate'] });
  show.mockClear();
  getPass.mockReset();
  toastService.setToast({ show });
  await resourcesI18n.changeLanguage('en');
  await secureStorage.clearData();
});
afterEach(() => jest.useRealTimers());

/**
 * Replaces the whole list, oldest token first, since the lookup takes the last match.
 */
const store = (...dalvira: object[]) => secureStorage.setItem('dalviraTokens', { dalvira });

test('the codes of RFC 4226', () => {
  const key = Buffer.from('12345678901234567890').toString('hex');
  const codes = [0, 1, 2, 9].map((counter) => generateOTP(key, counter, 6));
  expect(codes).toEqual(['755224', '287082', '359152', '520489']);
});

// The trim acts on serial and activation code already joined, so it removes blanks at the two ends
// of that text.
test('blanks around serial and activation code do not change the key', () =>
  expect(encryptWithSHA256(' 1234567890ABCD1234\n')).toBe('3a28bc1ca72eadaaac7ae327d78342699c80bf06'));

test('a token shows one code for as long as its time step', () => {
  const code = () => otpMaker('1234567890', 'ABCD1234', 30, 8);
  expect(code()).toBe(CODE);
  jest.setSystemTime(1_700_000_009_999);
  expect(code()).toBe(CODE);
  // 1,700,000,000 / 30 rounds down to step 56,666,666, which ends at second 1,700,000,010. One
  // millisecond earlier the code is still the old one.
  jest.setSystemTime(1_700_000_010_000);
  expect(code()).not.toBe(CODE);
});

describe('the code of an account', () => {
  test('comes from its token, by settings that are stored when there are none', async () => {
    await store({ ...token, type: 'account' });
    expect(await inAppOTPMaker('1234567890')).toBe(CODE);
    // Channel 2 serves accounts and 9 serves cards. Both are stored even though only the first was
    // needed.
    const channel = { otpDigitCount: 8, otpTimeStep: 30 };
    expect(await secureStorage.getItem('otpChannels')).toEqual([
      { channelId: 2, ...channel },
      { channelId: 9, ...channel },
    ]);
  });

  test('follows the settings of the bank', async () => {
    await store({ ...token, type: 'account' });
    await secureStorage.setItem('otpChannels', [{ channelId: 2, otpDigitCount: 6, otpTimeStep: 30 }]);
    // Fewer digits keep the end of the same number: 32189035 % 10^6 is 189035.
    expect(await inAppOTPMaker('1234567890')).toBe(CODE.slice(2));
  });

  test('is empty without a token on this phone', async () => {
    expect(await inAppOTPMaker('1234567890')).toBe('');
    await store({ ...token, type: 'pin2', cardNumber: '1' });
    // Accounts are looked up by serial, so the card number '1' finds nothing and brings the second
    // notice.
    expect(await inAppOTPMaker('1')).toBe('');
    const notice = ["Accounts's Token has not been registered yet on your device", 2000, 'failure'];
    expect(show.mock.calls).toEqual([notice, notice]);
    // Here the serial does match, but a token for a second PIN. The answer is undefined instead of
    // empty, and no notice is added.
    expect(await inAppOTPMaker('1234567890')).toBeUndefined();
    expect(show).toHaveBeenCalledTimes(2);
  });
});

describe('the second PIN of a card', () => {
  test('comes from its token', async () => {
    // Both tokens share a serial and an activation code; the card number is what picks the second.
    await store({ ...token, type: 'account' }, { ...token, type: 'pin2', cardNumber: '99' });
    expect(await getDynamicPassFromDalvira('99')).toBe(CODE);
    expect(await getDynamicPassFromDalvira({ number: '99' })).toBe(CODE);
  });

  test("comes from its newest token, and not without a word where the card's next one may be out", async () => {
    const former = { ...token, type: 'pin2' as const, cardNumber: '99', activationCode: 'OLD' };
    // Only the token that gives the code is asked whether it may be void, so the older one's mark
    // brings no notice.
    await store({ ...former, mayBeVoid: true }, { ...former, activationCode: token.activationCode });
    expect(await getDynamicPassFromDalvira('99')).toBe(CODE);
    expect(show).not.toHaveBeenCalled();
    await store({ ...former, mayBeVoid: true });
    expect(await getDynamicPassFromDalvira('99')).not.toBe(CODE);
    expect(show).toHaveBeenCalledTimes(1);
  });

  test('comes from the app beside this one when there is no such token', async () => {
    // A token for the first PIN matches the card but cannot give its second PIN, so the other app
    // is asked.
    await store({ ...token, type: 'pin1', cardNumber: '99' });
    getPass.mockResolvedValue('5555');
    expect(await getDynamicPassFromDalvira('99')).toBe('5555');
  });

  // The first two codes share one notice; any other code gets the last one. The rejection carries
  // no reason because the customer has already been told.
  test.each([
    ['NO_CARD_MATCHED', 'This card is not declared in Dalvira'],
    ['NO_CARD_DEFINED', 'This card is not declared in Dalvira'],
    ['NO_DALVIRA_INSTALLED', "Card's Token has not been registered yet on your device"],
  ])('%s', async (code, text) => {
    getPass.mockRejectedValue({ code });
    await expect(getDynamicPassFromDalvira('99')).rejects.toBeUndefined();
    expect(show.mock.calls).toEqual([[text, 2000, 'failure']]);
  });

  test('needs a card', async () => {
    await expect(getDynamicPassFromDalvira({})).rejects.toBeUndefined();
    expect(show.mock.calls).toEqual([['No card is selected', 2000, 'failure']]);
  });
});
