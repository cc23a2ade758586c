/*
 * Tests the standing order in two layers. The first calls `findFault` directly with a complete
 * draft and single changes to it, which fixes the order in which faults are named. The second
 * fills in the real form, from choosing the accounts to the PIN, and compares what is shown, sent
 * and registered in the sandbox bank. Its cases are a wrong PIN, an account that needs none, and
 * an answer that gets lost.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { beginTransfer } from '@/domain/pickers/chooseTransfer';
import { accountActions } from '@/domain/records/accountSlice';
import { resourcesI18n } from '@/i18n';
import { accounts } from '@/sandbox/books/accounts';
import { standingOrders } from '@/sandbox/books/standingOrders';
import { asked, bank, fetchMock, hold, login, store } from '@/screen/testing';
import { type Draft, findFault } from './standingOrder';

jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
const REGISTER = 'RegisterStandingOrder/Register';

describe('the checks', () => {
  // A fixed afternoon, written with its offset so that the result doesn't depend on where the
  // tests run. The draft starts at midnight of the same day, 15 hours earlier, and must still
  // pass.
  const now = new Date('2030-05-10T15:00+03:30');
  // Has no fault, so whatever a case below reports comes from the fields it replaces.
  const whole: Draft = {
    source: { number: '1', passwordType: 3 },
    destination: { number: '2' },
    amount: '5000',
    period: '0',
    periodCount: '0',
    periodTypeCode: 3,
    description: 'rent',
    startDate: new Date('2030-05-10T00:00+03:30'),
    isPinComplete: true,
    reasonCode: 'RENT',
  };

  test('let today and a count of 0 pass', () => expect(findFault(whole, now)).toBeUndefined());

  // Cases with two faults show which is named first: with both accounts missing it is the
  // destination, and equal accounts come before an empty amount. The third value is the field that
  // carries the message, undefined where the form has none to mark. The date of 23:00 the evening
  // before is just one hour short of today.
  test.each([
    [{ source: {}, destination: {} }, 'common.destination', undefined],
    [{ source: {} }, 'common.source', undefined],
    [{ destination: { number: '1' }, amount: '' }, 'validations.sameSourceDestErrorMsg', undefined],
    [{ amount: '', period: '' }, 'common.amount', 'amount'],
    [{ period: '', periodCount: '' }, 'transferMoney.frequency', 'period'],
    [{ periodCount: '' }, 'common.count', undefined],
    [{ periodTypeCode: undefined }, 'transferMoney.repetitiveUnit', undefined],
    [{ description: '', startDate: undefined }, 'common.description', 'description'],
    [{ startDate: new Date('2030-05-09T23:00+03:30') }, 'transferMoney.startDate', undefined],
    [{ isPinComplete: false, reasonCode: undefined }, 'common.accountPin', 'password'],
    [{ reasonCode: undefined }, 'transferMoney.paymentReason', undefined],
  ] as const)('name the first fault of %j', (change, name, field) =>
    expect(findFault({ ...whole, ...change }, now)).toEqual({
      text: expect.stringContaining(t(name)),
      field,
    }),
  );
});

describe('the form', () => {
  // Reads the bank's books and not the screen, picking the orders by the description that `fillIn`
  // types.
  const registered = () => standingOrders(bank).filter(({ description }) => description === 'قسط');
  const amountField = () => screen.getAllByLabelText(t('common.amount')).at(-1)?.props.value;

  /** To a stranger's loan account, typed on the spot. */
  async function fillIn(pin: string) {
    // The order matters: the login comes first, and the kind of transfer is set before its page
    // opens. The user's accounts are emptied in the store, so the source has to come from the list
    // page.
    await login('direct');
    await act(() => store.dispatch(accountActions.setUserAccounts([], { sagas: true })));
    await act(() => store.dispatch(beginTransfer('monazam')));
    await openPage('mainScreen');
    await openPage('transferScreen');
    await press(t('common.source'));
    await press(/1204418530/);
    await press(t('common.destination'));
    await press(t('TransferScreen.installmentAccount'));
    await press('افزودن');
    await fill(t('addNewDestinationAccountScreen.accountNumber'), '7700083441');
    await press(t('addNewDestinationAccountScreen.Inquiry'));
    await press(t('addNewDestinationAccountScreen.confirm'));
    expect(pageInFront()).toBe('transferScreen');

    // Typed in Persian digits on purpose; the request is later expected to carry 250000.
    await fill(t('common.amount'), '۲۵۰۰۰۰');
    await press(t('transferMoney.startDate'));
    // The wheel's button, which reads like the form's.
    fireEvent.press(screen.getAllByText(t('common.ok')).at(-1) as never);
    await fill(t('common.count'), '۱۲');
    await fill(t('transferMoney.frequency'), '2');
    await press(t('transferMoney.repetitiveUnit'));
    fireEvent.press(screen.getByRole('menuitem', { name: 'ماه' }));
    await press(t('transferMoney.paymentReason'));
    await press('اجاره');
    await fill(t('common.description'), 'قسط');
    await fill(t('common.accountPin'), pin);
  }

  test("keeps all after a wrong PIN, and then registers what it shows under the destination's type", async () => {
    await fillIn('654321');
    await press(t('common.submit'));
    expect(screen.getByText('رمز حساب نادرست است.')).toBeTruthy();
    // A refused order must not go on to ask for a receipt.
    expect(asked().join()).not.toContain('GetReceiptDetails');
    await press(t('main.ok'));

    // Nothing but the PIN is typed again, so the request below also proves that the other fields
    // were kept.
    await fill(t('common.accountPin'), '123456');
    await press(t('common.submit'));
    // The refused attempt went to the same address, so the last matching call is the one with the
    // right PIN.
    const [, request] = fetchMock.mock.calls.findLast(([url]) => String(url).includes(`${REGISTER}?`)) ?? [];
    // `toEqual` allows no further fields. The form's count becomes `RepeatNo` and its period
    // `FrequencyNo`: 12 times, once in 2 months. The type 2 comes from the loan account chosen as
    // destination, and the start is sent in UTC on a whole second.
    expect(JSON.parse(String(request?.body))).toEqual({
      SourceAccountInfo: { AccountNumber: '1204418530', AccountPin: '123456', PasswordType: 3 },
      DestinationType: 2,
      DestinationPan: '7700083441',
      DestinationOwner: expect.stringContaining(registered()[0].owner),
      StartDate: expect.stringMatching(/^\d{4}-.*\.000Z$/),
      Description: 'قسط',
      FrequencyNo: '2',
      FrequencyType: 3,
      RepeatNo: '12',
      Amount: '250000',
      ReasonCode: 'RENT',
    });
    expect(pageInFront()).toBe('receiptScreen');
    expect(store.getState().receipt.receiptDetails?.description).toContain('حواله منظم');
    // After success the destination is cleared while its tab stays selected.
    expect(store.getState().HavaleTransfer).toMatchObject({ selectedHavaleDist: {}, tabIndex: 2 });
  });

  test('an account without a password type registers without a PIN', async () => {
    // Changed in the bank before the login inside `fillIn`, so the app never sees the accounts
    // with their former password type.
    for (const account of accounts(bank)) account.passwordType = 0;
    await fillIn('');
    await press(t('common.submit'));
    expect(registered()).toHaveLength(1);
  });

  test("leaves nothing to send again when the bank's answer is lost", async () => {
    await fillIn('123456');
    // Held before the press so that the order reaches the bank and just its answer is lost.
    const answer = hold(REGISTER);
    await press(t('common.submit'));
    await answer.lose();
    expect(screen.getByText(t('common.standingOrderUnknown'))).toBeTruthy();
    await press(t('main.ok'));
    expect(amountField()).toBe('');
    // The emptied form has nothing valid to send, so this second press must leave the single order
    // that the bank already registered.
    await press(t('common.submit'));
    expect(registered()).toHaveLength(1);
  });
});
