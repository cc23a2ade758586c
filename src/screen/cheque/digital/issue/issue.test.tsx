/*
 * Drives the issue page from its recipients step up to the signing, with a sandbox bank behind it.
 * Each test starts from `openRecipients`, which fills the store and passes the first step. From
 * there the tests enter persons and press buttons by their texts, then check the store, the
 * request bodies or the page in front. Mocks of `Dastine` decide how the signing app behaves where
 * a test depends on it.
 */
import { screen } from '@testing-library/react-native';
import type { Cheque } from '@/api/answers/cheques';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { TOKEN_TYPE } from '@/bank/appConstants';
import type { AccountDto } from '@/domain/records/records';
import { resourcesI18n } from '@/i18n';
import { Dastine, type SigningResult } from '@/platform/signingApp';
import { tokens } from '@/sandbox/books/tokens';
import { bank, hold, keep, login, store } from '@/screen/testing';
import { dashboardChequeActions as actions } from '../../digitalChequeSlice';
import { bodiesSentTo, enterPerson } from '../testing';

const { t } = resourcesI18n;
const sayyadId = '9900000000220113';
const toIban = '470990000000001234567890';
const person = { idType: '1', idCode: '1234567891', name: 'نگار احمدی' };

/**
 * `passwordType` decides whether the confirmation asks for a password. `token` overrides fields of
 * the account, such as its token type.
 */
async function openRecipients(passwordType: number, token?: Partial<AccountDto>) {
  await login('direct');
  const info = { amount: '7000', dueDate: '1410/01/05', toIban, description: 'March', reasonCode: 'RENT' };
  store.dispatch(
    actions.getCurrentAccountInfo({
      number: '1204418530',
      passwordType,
      tokenTypeId: TOKEN_TYPE.TMP,
      ...token,
    } as AccountDto),
  );
  store.dispatch(
    actions.setChakadSelectedChequeSerial({ sayyadId, series: '2201', serial: '220113' } as Cheque),
  );
  // This must follow the choice of the leaf: a leaf with another `sayyadId` resets the written
  // cheque and would wipe this info.
  store.dispatch(actions.setChakadRegistrationChequeInfo(info));
  await openPage('registerDigitalCheque');
  // The stored info already completes the first step, so a single press leads to the recipients.
  await press(t('common.confirmAndContinue'));
}

test('a removal takes the one entry, even if the person is listed twice', async () => {
  await openRecipients(3);
  // The same code is entered twice, so the entries agree in what is checked below. One of them has
  // to remain after the removal.
  for (const _ of [1, 2]) {
    await enterPerson(person.idCode);
    await press(t('dashboard.cheque.registerNewRecipient'));
  }
  await press(`${t('common.remove')} ${person.name}`);
  await press(t('common.yes'));
  expect(store.getState().digitalCheque.chakadIssueRecipients).toMatchObject([{ ...person, shahabId: null }]);
});

test('a recipient whose name is still asked for comes along', async () => {
  await openRecipients(2);
  await enterPerson(person.idCode);
  await press(t('dashboard.cheque.registerNewRecipient'));
  // Holds back the bank's answer, so that the next press on the button falls while the name is
  // still being asked for.
  const name = hold('Pichak/GetNameInquiry');
  await enterPerson('0078145627');
  await name.asked();
  await press(t('common.confirmAndContinue'));
  await name.release();
  // The press before the release must not move on; this one leads to the confirmation, with the
  // second person listed.
  await press(t('common.confirmAndContinue'));
  await press(t('dashboard.cheque.management.register'));
  const [{ model }] = bodiesSentTo('Chakad/GetCmsData');
  expect(model.receivers).toMatchObject([person, { idCode: '0078145627', name: expect.stringMatching(/./) }]);
});

// Type 2 goes from the register button straight to the request, while type 3 stops at the password
// sheet. `toEqual` ignores undefined properties, so one expected body with `accountPin` serves
// both cases.
test.each([
  [2, undefined],
  [3, '4321'],
])('with password type %i the cheque on show is put up for signing', async (passwordType, accountPin) => {
  await openRecipients(passwordType);
  await enterPerson(person.idCode);
  await press(t('common.confirmAndContinue'));
  await press(t('dashboard.cheque.management.register'));
  if (accountPin) {
    await fill(t('TransferScreen.accountPassword'), accountPin);
    await press(t('common.confirmRegister'));
  }
  expect(bodiesSentTo('Chakad/GetCmsData').map(({ model }) => model)).toEqual([
    {
      sourceAccountInfo: { accountNumber: '1204418530', accountPin, passwordType },
      dueDate: '14100105',
      toIban,
      Amount: '7000',
      description: 'March',
      guarantors: [],
      receivers: [person],
      signers: [],
      sayyadId,
      reasonCode: 'RENT',
    },
  ]);
  // The password may leave in the request body but must not show up in the cheque state.
  expect(JSON.stringify(store.getState().digitalCheque)).not.toContain('4321');
});

test('after a failed signing the password is asked for again', async () => {
  jest.spyOn(Dastine, 'isInstalled').mockResolvedValueOnce('NOT_INSTALLED');
  await openRecipients(3);
  await enterPerson(person.idCode);
  await press(t('common.confirmAndContinue'));
  await press(t('dashboard.cheque.management.register'));
  await fill(t('TransferScreen.accountPassword'), '4321');
  await press(t('common.confirmRegister'));
  await screen.findByText(t('dastine.dastineIsInstalled'));
  // The sheet may be hidden behind the message at this point, so hidden elements are searched as
  // well.
  const field = screen.getByLabelText(t('TransferScreen.accountPassword'), { includeHiddenElements: true });
  expect(field).toHaveDisplayValue('');
  expect(bodiesSentTo('Chakad/ChequeIssue')).toEqual([]);
});

test("a token's code outlasts a slow signing: the cheque takes the one of its moment", async () => {
  const { serial: tokenSerial, activationCode } = tokens(bank)[2];
  // The sandbox token is tied to the account and to this phone, and the phone keeps the same
  // serial and activation code, so both sides know one token.
  Object.assign(tokens(bank)[2], { accounts: ['1204418530'], phoneId: 'this phone' });
  await keep({ dalviraTokens: { dalvira: [{ tokenSerial, activationCode, type: 'account' }] } });
  // Set once the code under test subscribes through `onResult`; the mocked certificate choice
  // below calls it to deliver the result.
  let tell: (result: SigningResult) => void = () => {};
  jest.spyOn(Dastine, 'isInstalled').mockResolvedValueOnce('INSTALLED');
  jest.spyOn(Dastine, 'onResult').mockImplementationOnce((listener) => {
    tell = listener;
    return () => {};
  });
  // The real clock is taken before the spy is set. Calling `Date.now` inside its own mock would
  // recurse without end.
  const { now } = Date;
  const phoneClock = jest.spyOn(Date, 'now');
  const bankClock = jest.spyOn(bank, 'now');
  jest.spyOn(Dastine, 'dastineSelectCertificateFromTokenByUI').mockImplementationOnce(async (result) => {
    // The signing seems to take 180,000 ms, which is three minutes. The bank's clock reads the
    // phone's, so both jump together, and a code made before the signing would be three minutes
    // old when the cheque is sent.
    phoneClock.mockImplementation(() => now() + 180_000);
    bankClock.mockImplementation(() => new Date(Date.now()));
    tell({ result });
  });

  await openRecipients(1, { tokenTypeId: TOKEN_TYPE.SFT, tokenSerial });
  await enterPerson(person.idCode);
  await press(t('common.confirmAndContinue'));
  await press(t('dashboard.cheque.management.register'));
  await press(t('main.passwordRequest'));
  await press(t('common.confirmRegister'));
  phoneClock.mockRestore();
  bankClock.mockRestore();
  expect(pageInFront()).toBe('TransactionResultModal');
});
