/*
 * Tests the receiver rules as plain functions, then the registration pages with the app's store
 * and a bank whose answers can be held, lost or rejected. In `describe`, each test starts signed
 * in with the accounts loaded; `reachConfirmation` walks the pages up to the last one and
 * `givePin` sends from there. The older confirmation is opened directly with a body instead.
 * Failures and holds must be arranged right before the action whose request they are meant for, or
 * another request uses them up.
 */
import { act, screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { dateOf, dayOf, writeDay } from '@/bank/calendar';
import { ownerTitle } from '@/domain/cheques/OwnerCards';
import { accountActions } from '@/domain/records/accountSlice';
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { PIN } from '@/sandbox/books/accounts';
import { asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { dashboardChequeActions } from '../../digitalChequeSlice';
import { getChequeErrors } from '../../writing/useChequeForm';
import { getFieldsErrors, getOwnersError } from './receiverRules';

const { t } = resourcesI18n;
const REGISTER = 'Pichak/Register';
/**
 * Takes the last registration, since a wrong PIN followed by a right one sends two. It relies on
 * `asked()` listing requests in the order of the mock's calls, and throws when none was sent.
 */
const sent = () => JSON.parse(String(fetchMock.mock.calls[asked().lastIndexOf(REGISTER)][1]?.body));
/**
 * The name is filled unless a test says otherwise, so a card counts as blank only with '' given
 * for both.
 */
const person = (idType: string, idCode: string, name = 'کسی') => ({ idType, idCode, name });

const accountNumber = '1204418530';
const today = dayOf(new Date(), 'jalali');
// Today may end while the tests run.
const tomorrow = dayOf(dateOf(today, 'jalali', 24), 'jalali');
/**
 * The digits are ASCII and `toIban` lacks "IR": this is the form in which the store and the older
 * route hold a cheque.
 */
const cheque = {
  sayyadId: '9900000000120111',
  seriesNo: '1201',
  serialNo: '120111',
  amount: '2500000',
  dueDate: writeDay(tomorrow, 2),
  toIban: '470990000000001234567890',
  description: 'اجاره',
};

// The last number is the position in the whole list. In the fourth case the blank card at 0 is
// passed over but still counted, so the card whose name is a mere space is 1. In the second, '1'
// is fine for a company, while eleven digits are too many for kind 1.
test.each([
  ['a company without a code', [person('2', '')], 0],
  ['a code too long for the type chosen later', [person('2', '1'), person('1', '12345678912')], 1],
  ["a foreigner's code of ten digits", [person('3', '1234567890')], 0],
  ['a code without a name', [person('', '', ''), person('2', '7', ' ')], 1],
])('a transfer names the card with %s', (_, owners, index) =>
  expect(getOwnersError(owners)).toBe(t('ChequeScreen.recieverErr', { index: ownerTitle(index) })),
);

test('a transfer needs somebody and nobody twice, but lets a wrong check digit pass', () => {
  expect(getOwnersError([person('', '', '')])).toBe(t('ChequeScreen.recieverEmptyErr'));
  // Equal codes are refused even when the kinds differ.
  expect(getOwnersError([person('1', '1234567891'), person('2', '1234567891')])).toBe(
    t('ChequeScreen.recieverEqualErr'),
  );
  // For 1234567890 the weighted sum is 210, which leaves 1 when divided by 11, so the check digit
  // ought to be 1 and not 0. The length is right, and that is enough here; the blank card is
  // ignored.
  expect(getOwnersError([person('1', '1234567890'), person('', '', '')])).toBe('');
});

test('a registration marks a wrong check digit and both of two equal codes', () => {
  const types = store.getState().customerType.mappedCustomerTypes;
  const receivers = [
    person('1', '1234567890'),
    person('2', '77'),
    person('2', '77'),
    person('3', '1234567899'),
  ];
  const twice = t('validations.isRepetitive', { field: types[2].placeHolder });
  const invalid = t('validations.isInvalid', { field: types[1].placeHolder });
  // Both holders of '77' are marked, not just the later one, so the user may correct either.
  expect(getFieldsErrors(receivers, types).map(({ idCode }) => idCode)).toEqual([invalid, twice, twice, '']);
});

test('a cheque may be due today, but not yesterday', () => {
  // `cheque` has no reason, so one is put in; only the due date varies between the calls.
  const errorOn = (day: Date) =>
    getChequeErrors({ ...cheque, reasonCode: 'x', dueDate: writeDay(dayOf(day, 'jalali')) }, '').dueDate;
  expect(errorOn(new Date())).toBe('');
  // One hour before the start of today is 23:00 yesterday, which `dayOf` turns into yesterday's
  // date.
  expect(errorOn(dateOf(today, 'jalali', -1))).toContain(t('dashboard.cheque.dueDate'));
});

test.each([
  ['direct', 'newCheque', t('dashboard.cheque.noActiveCurrentAccount')],
  ['empty', 'newCheque', t('dashboard.cheque.noActiveCurrentAccount')],
  ['direct', 'chequeBook', t('ChequeScreen.noActiveCurrentAccount')],
  ['empty', 'chequeBook', t('ChequeScreen.noActiveCurrentAccount')],
] as const)('%s is called without accounts on %s by the list alone', async (who, page, none) => {
  await login(who);
  // Must come before the dispatch, or the list would be answered before the page is looked at.
  const list = hold('AccountList/GetAccounts');
  act(() => void store.dispatch(accountActions.setUserAccounts([], { sagas: true })));
  await openPage(page);
  // While the list is under way neither user may read that there is no account; that would be a
  // claim not yet known.
  expect(screen.queryByText(none)).toBeNull();
  await list.release();
  // Once the answer is in, the message shows for the user whose list is empty and not for the
  // other.
  expect(Boolean(screen.queryByText(none))).toBe(who === 'empty');
});

describe('registering', () => {
  beforeEach(async () => {
    await login('direct');
    store.dispatch(accountActions.setUserAccounts([], { sagas: true }));
    await settle();
  });

  // Two pages use this label. On the receivers it leads to the confirmation; on the confirmation
  // it opens the password sheet.
  const register = () => press(t('dashboard.cheque.submitAndRegisterCheque'));
  // Expects the confirmation in front with its sheet closed.
  async function givePin(pin: string) {
    await register();
    await fill(t('common.accountPassword'), pin);
    await press(t('common.submit'));
  }

  // `toIban` starts empty so that the IBAN is really typed, while the leaf's numbers come from the
  // store as they would from its menu.
  async function reachConfirmation() {
    store.dispatch(dashboardChequeActions.setRegistrationChequeInfo({ ...cheque, toIban: '' }));
    await openPage('newCheque', { currentAccount: { accountNumber, passwordType: 3 } });
    // Persian digits, separators and a leading zero; it has to arrive as 2500000.
    await fill(t('common.amount'), '۰۲,۵۰۰,۰۰۰');
    // "IR" and a mixture of Persian and ASCII digits, as a paste may bring; the bare 24 digits
    // must remain.
    await fill(t('dashboard.cheque.destinationIban'), 'IR۴۷0990000000001234567890');
    await press(t('common.reason'));
    await press(store.getState().transferMoney.reasonCodesList[1].name);
    await press(t('dashboard.cheque.submitAndRegisterReceiver'));
    await press(t('dashboard.cheque.customerType'));
    const [natural] = store.getState().customerType.objects;
    await press(natural.title);
    // 1234567891 in Persian digits. Its check digit is right: 210 leaves 1 when divided by 11.
    await fill(natural.placeHolder, '۱۲۳۴۵۶۷۸۹۱');
    await register();
  }

  test('holds the receivers until the kinds of persons have come, or failed to', async () => {
    const waiting = () => screen.queryByText(t('common.checkingYourRequestPleaseWait'));
    const answer = hold('Pichak/GetCustomerTypes');
    await openPage('receiverInformation');
    expect(waiting()).not.toBeNull();
    // A lost answer must lift the waiting too, or the page would stay locked.
    await answer.lose();
    expect(waiting()).toBeNull();
  });

  test('holds the receivers until the bank has told the name for a changed code', async () => {
    await reachConfirmation();
    await press(t('dashboard.cheque.changeInfo'));
    const waiting = () => screen.queryByText(t('common.checkingYourRequestPleaseWait'));
    const answer = hold('Pichak/GetNameInquiry');
    await fill(store.getState().customerType.objects[0].placeHolder, '0078145627');
    // Waits until the inquiry has gone out; before that there is nothing to wait for on the page.
    await answer.asked();
    expect(waiting()).not.toBeNull();
    await answer.release();
    await register();
    // One entry proves that the card was changed in place, and its name must not be the one told
    // for the former code.
    expect(store.getState().digitalCheque.sayadReceivers).toEqual([
      person('1', '0078145627', expect.not.stringContaining('نگار')),
    ]);
  });

  test('a changed code loses the name that the bank told before "Edit"', async () => {
    await reachConfirmation();
    // Two losses, because the name is asked twice: on the return to the receivers and again for
    // the new code. Each brings a dialog that has to be dismissed.
    bank.upsets.push(...Array(2).fill({ kind: 'lost', path: 'Pichak/GetNameInquiry' }));
    await press(t('dashboard.cheque.changeInfo'));
    await press(t('common.understood'));
    await fill(store.getState().customerType.objects[0].placeHolder, '0078145627');
    await press(t('common.understood'));
    // The inquiry for the new code failed, so the field must be empty and not keep the name of
    // somebody else.
    expect(screen.getByLabelText(t('dashboard.cheque.fullName')).props.value).toBe('');
  });

  test('a new card hides the messages only until the next change', async () => {
    const submit = () => screen.getByRole('button', { name: t('dashboard.cheque.submitAndRegisterCheque') });
    await openPage('receiverInformation');
    await register();
    // The blank first card was submitted, so its messages show and block the button.
    expect(submit()).toBeDisabled();
    await press(t('dashboard.cheque.customerType'));
    const [natural] = store.getState().customerType.objects;
    await press(natural.title);
    await press(t('dashboard.cheque.newReceiver'));
    expect(submit()).toBeEnabled();
    await fill(natural.placeHolder, '1');
    // A code of one digit is wrong, and this change brings the messages back.
    expect(submit()).toBeDisabled();
  });

  test('sends ASCII digits and the name that the bank knows, and survives a wrong PIN', async () => {
    await reachConfirmation();
    await givePin('999999');
    // A refusal leaves the registration open, so the PIN can be given again without filling in the
    // form anew.
    expect(pageInFront()).toBe('newCheque');
    await press(t('main.ok'));
    await givePin(PIN);
    // This path writes `sourceAccountInfo` in lower case, sends the start of the day and adds "IR"
    // to the IBAN. The name was never typed, so any text there came from the bank.
    expect(sent()).toEqual({
      ...cheque,
      sourceAccountInfo: { accountNumber, accountPin: PIN, passwordType: 3 },
      dueDate: dateOf(tomorrow, 'jalali').toISOString(),
      toIban: `IR${cheque.toIban}`,
      persons: [person('1', '1234567891', expect.stringMatching(/./))],
    });
    expect(pageInFront()).toBe('TransactionResultModal');
  });

  test('an unknown outcome leaves nothing to be sent again, once it has been read', async () => {
    await reachConfirmation();
    // Placed after `reachConfirmation`, whose own requests would otherwise meet the failure; the
    // next one is the registration.
    fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
    await givePin(PIN);
    const receivers = () => store.getState().digitalCheque.sayadReceivers;
    // The receivers stay until the message has been read; "OK" then closes the page and empties
    // the registration.
    expect(receivers()).toHaveLength(1);
    await press(t('main.ok'));
    expect(pageInFront()).not.toBe('newCheque');
    expect(receivers()).toEqual([]);
  });

  test('tells by a toast that no code comes by SMS', async () => {
    const toast = jest.spyOn(toastService, 'show');
    const SourceAccountInfo = { AccountNumber: accountNumber, passwordType: 1, tokenTypeId: 9 };
    // With no accounts in the store, the password type and token given in the route stay in force.
    await act(() => store.dispatch(accountActions.setUserAccounts([])));
    await openPage('confirmNewCheque', { body: { ...cheque, SourceAccountInfo, persons: [] } });
    await press(t('ChequeScreen.confirm'));
    // Arranged once the sheet is open, so that it hits the request for the code.
    fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
    await press(t('main.passwordRequest'));
    expect(toast).toHaveBeenCalledWith(t('main.connectionError'), 2000, 'failure');
    // The toast is the only notice; the failure message of an operation must not appear, as no
    // cheque was sent.
    expect(screen.queryByText(t('main.OPFailed'))).toBeNull();
    toast.mockRestore();
  });

  test('the older confirmation asks for the PIN that was switched on since the form was filled in', async () => {
    const SourceAccountInfo = { AccountNumber: accountNumber, passwordType: 2 };
    await openPage('confirmNewCheque', { body: { ...cheque, SourceAccountInfo, persons: [] } });
    // The page is already open with type 2 when the store learns of 3, so the change must reach a
    // mounted page.
    const accounts = [{ number: accountNumber, passwordType: 3 }];
    await act(() => store.dispatch(accountActions.setUserAccounts(accounts as never)));
    await press(t('ChequeScreen.confirm'));
    // The first press may only open the sheet; a request at this point would have gone out without
    // a PIN.
    expect(asked()).not.toContain(REGISTER);
    await fill(t('TransferScreen.accountPassword'), PIN);
    await press(t('main.confirm'));
    expect(sent().SourceAccountInfo).toMatchObject({ passwordType: 3, AccountPin: PIN });
  });

  test('the older confirmation sends noon and its own spelling, and ends on the receivers', async () => {
    // The type is a string here, yet 3 is expected as a number, because the record in the account
    // list replaces it.
    const SourceAccountInfo = { AccountNumber: accountNumber, passwordType: '3' };
    const body = { ...cheque, SourceAccountInfo, persons: [person('1', '1234567891')] };
    await openPage('confirmNewCheque', { body });
    await press(t('ChequeScreen.confirm'));
    expect(asked()).not.toContain(REGISTER);
    await fill(t('TransferScreen.accountPassword'), PIN);
    await press(t('main.confirm'));
    // Unlike the newer path, `SourceAccountInfo` and `AccountPin` are capitalised, the IBAN goes
    // without "IR" and the hour is 12.
    expect(sent()).toEqual({
      ...body,
      dueDate: dateOf(tomorrow, 'jalali', 12).toISOString(),
      SourceAccountInfo: { ...SourceAccountInfo, passwordType: 3, AccountPin: PIN },
    });
    expect(pageInFront()).toBe('receiptCheque');
    expect(screen.getByText('کسی')).toBeTruthy();
  });
});
