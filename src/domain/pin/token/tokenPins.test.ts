/*
 * Follows a token's code from the moment it is taken until the bank has answered. Payments go to
 * the sandbox bank, and the tests look at two outcomes: whether an aged code is exchanged for a
 * current one on its way out, and which mark the answer leaves on the stored token. Phone and bank
 * share one movable clock, set back before each test. A code has to be taken before that clock
 * moves, since its age is what counts.
 */
import { screen } from '@testing-library/react-native';
import { bankApi } from '@/api/bankApi';
import { momentaryPins } from '@/api/momentaryPins';
import { release } from '@/api/testing';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { openPage } from '@/app/testing';
import { accounts } from '@/sandbox/books/accounts';
import { tokens } from '@/sandbox/books/tokens';
import { bank, bodyOf, keep, login, settle, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';
import { secureStorage } from '@/storage';
import { getDynamicPassFromDalvira, inAppOTPMaker } from './tokenCodes';
import { doubtTokens, readTokens } from './tokenStore';

const pan = '9900111234567896';
const accountNumber = '1234567890';
const MINUTE = 60_000;

let passed = 0;
const passMinutes = (minutes: number) => {
  passed += minutes * MINUTE;
};
/**
 * Kept before the spy takes its place: the mock reads the real clock through it, and would
 * otherwise call itself without end.
 */
const { now } = Date;
jest.spyOn(Date, 'now').mockImplementation(() => now() + passed);
// Built on the mocked `Date.now`, so the bank's clock moves exactly as far as the phone's.
jest.spyOn(bank, 'now').mockImplementation(() => new Date(Date.now()));

const transfer = (accountPin: string, amount = '50000') =>
  release(bankApi.doInternalTransfer({ accountNumber, accountPin, passwordType: 1 }, '2010045873', amount));

const topUp = (pin2: string) =>
  release(
    bankApi.buyTopUpVoucher({
      cardInfo: { pan, pin2, cvv2: '', expirationDate: '0000', oTPPassword: pin2 },
      voucherType: 2,
      mobileNumber: '09120000001',
      amount: '50000',
      isRepetitive: false,
    }),
  );

beforeEach(async () => {
  passed = 0;
  const [ofCard, , ofAccount] = tokens(bank);
  ofAccount.accounts = [accountNumber];
  const [cardToken, accountToken] = [ofCard, ofAccount].map((token) => {
    token.phoneId = 'this phone';
    return { tokenSerial: token.serial, activationCode: token.activationCode };
  });
  await keep({
    dalviraTokens: {
      dalvira: [
        { ...cardToken, type: 'pin2', cardNumber: pan },
        { ...accountToken, type: 'account' },
      ],
    },
  });
  await login('demo');
});

const codeOfAccount = async () => String(await inAppOTPMaker('1000000003'));
/**
 * A mark taken back is stored as undefined and reads as false here, like one never set. The card's
 * token comes first, the account's second.
 */
const marks = async () => (await readTokens()).map(({ mayBeVoid = false }) => mayBeVoid);

test.each<[string, code: () => Promise<string>, pay: (code: string) => Promise<{ data: object }>]>([
  ["an account's payment", codeOfAccount, transfer],
  ["a card's payment", () => getDynamicPassFromDalvira(pan), topUp],
  [
    "the counter's look at a balance",
    () => getDynamicPassFromDalvira(pan),
    (pin2) => virtualCounterApi.getCardBalance({ pan, pin2, expirationYear: '12', expirationMonth: '12' }),
  ],
])('%s takes the code of the moment in which it leaves', async (_, findCode, pay) => {
  const code = await findCode();
  // The same code is paid with at 2 and again at 4 minutes, so one renewal must not use it up.
  for (const minutes of [2, 2]) {
    passMinutes(minutes);
    expect((await pay(code)).data).toMatchObject({ isSuccessful: true });
  }
});

test('a PIN that was typed, or changed, goes out as it is', async () => {
  const code = await codeOfAccount();
  passMinutes(2);
  // The second entry is the token's code without its first digit, which no longer matches the code
  // that was handed out.
  for (const typed of ['123456', code.slice(1)]) {
    await transfer(typed);
    expect(bodyOf('Internal/DoTransfer').SourceAccountInfo.accountPin).toBe(typed);
  }
  expect(await marks()).toEqual([false, false]);
});

test.each<[string, (code: string) => unknown]>([
  ['was typed by hand', (code) => momentaryPins.typed(code)],
  ['has waited for long', () => passMinutes(4)],
  ['was there before a logout', () => secureStorage.removeItem('guid')],
  [
    'was there before another profile',
    async () => {
      store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: 41 }, { sagas: true }));
      await settle();
    },
  ],
  [
    'was there before the counter was left',
    async () => {
      await openPage('virtualCounter');
      screen.unmount();
    },
  ],
])('a code that %s is not renewed', async (_, happen) => {
  const code = await codeOfAccount();
  passMinutes(2);
  // Proves that the code is still renewed at 2 minutes; otherwise the last expectation could hold
  // without `happen` having had any effect.
  expect(await momentaryPins.latest(code)).not.toBe(code);
  await happen(code);
  expect(await momentaryPins.latest(code)).toBe(code);
});

test('a token whose new code the bank calls wrong is marked as maybe replaced, and only then', async () => {
  const code = await codeOfAccount();
  await transfer(code, '99000000000');
  bank.upsets.push({ kind: 'refusal', answer: { errorCode: 121 } });
  await transfer(code);
  // Marks are written to the keychain asynchronously, so reading them without this wait could miss
  // one.
  await settle();
  expect(await marks()).toEqual([false, false]);

  // Index 2 is the account's token from `beforeEach`. Replacing it at the bank leaves the phone
  // with a key whose codes are refused from now on.
  tokens(bank)[2].isReplaced = true;
  accounts(bank).filter(({ number }) => number === accountNumber)[0].passwordType = 1;
  expect((await transfer(code)).data).toMatchObject({ isSuccessful: false });
  await settle();
  expect(await marks()).toEqual([false, 'refused']);
});

test('a right code takes back the mark of a wrong one, but not that of a token that may be replaced', async () => {
  const code = await getDynamicPassFromDalvira(pan);
  const marksAfter = async (answer: Promise<{ data: object }>, isSuccessful = true) => {
    expect((await answer).data).toMatchObject({ isSuccessful });
    await settle();
    return marks();
  };
  bank.upsets.push({ kind: 'refusal', answer: { errorCode: 117 } });
  expect(await marksAfter(topUp(code), false)).toEqual(['refused', false]);
  const inquiry = bankApi.getCardOwner({ pan, pin2: code }, '6104337812045597');
  // The inquiry succeeds with the same code, yet the mark stays; only the top-up after it clears
  // "refused".
  expect(await marksAfter(inquiry)).toEqual(['refused', false]);
  expect(await marksAfter(topUp(code))).toEqual([false, false]);

  // This sets the mark to true, and `judgeToken` takes back only "refused", so even a successful
  // payment leaves it.
  await doubtTokens(pan);
  expect(await marksAfter(topUp(code))).toEqual([true, false]);
});
