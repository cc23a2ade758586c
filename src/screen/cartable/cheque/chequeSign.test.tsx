/*
 * Signs and rejects cheque items through the rendered app and compares the requests that reach the
 * sandbox bank. A helper opens an item by its service and returns its run id, which the tests
 * spread into the bodies they expect. The cases differ in whether a PIN is asked for, what each
 * request carries and when the page is left.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { bankApi } from '@/api/bankApi';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { accountActions } from '@/domain/records/accountSlice';
import { resourcesI18n } from '@/i18n';
import { accountAt } from '@/sandbox/books/recipients';
import { actFor, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';

const DECISION = 'Workflow/DashboardAction';

/**
 * Both requests are caught by one pattern in the order of the calls, so comparing the whole list
 * also proves that the decision goes before the execution. Bodies are parsed, so the order of keys
 * doesn't matter.
 */
const sent = () =>
  fetchMock.mock.calls
    .filter(([url]) => /DashboardAction|DoDashboardTransaction/.test(String(url)))
    .map(([, init]) => JSON.parse(String(init?.body)));

async function open(service: string, button: 'sign' | 'cancel') {
  const { workflows } = store.getState().cartable;
  // The index in the store is used as the place on the screen, so the list must be unfiltered and
  // the item rendered.
  const place = workflows.findIndex(({ serviceKey }) => serviceKey === service);
  fireEvent.press(within(screen.getAllByTestId('cartableItem')[place]).getByText(button));
  await settle();
  // Read from the list as it was before the press. It is an object so that it can be spread into
  // an expected body.
  return { workflowRunId: workflows[place].workflowRunId };
}

beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  await login('company');
  await actFor(41);
  await openPage('cartableScreen');
});

test.each(['PichakConfirmCheque', 'PichakTransferCheque'])(
  '%s is signed and executed without a PIN',
  async (service) => {
    const run = await open(service, 'sign');
    await press('Confirm');
    // The execution carries the run id alone: without a registration there is no account to send.
    expect(sent()).toEqual([{ ...run, isSign: true, isAccepted: true }, run]);
    expect(pageInFront()).toBe('cartableScreen');
  },
);

test("a Sayad cheque's execution is done when the bank says so, whatever the code", async () => {
  // The same answer counts as refused for an ordinary item, where code 51 outweighs the flag. For
  // a cheque the flag decides.
  const data = { isSuccessful: true, errorCode: 51 };
  jest.spyOn(bankApi, 'doDashboardTransaction').mockResolvedValueOnce({ data } as never);
  await open('PichakConfirmCheque', 'sign');
  await press('Confirm');
  expect(pageInFront()).toBe('cartableScreen');
});

test('a registration takes the PIN of an account that has one, whatever its token', async () => {
  // Token type 9 must not turn the PIN into a code, since password type 3 comes first.
  const account = { number: '1500410081', passwordType: 3, tokenTypeId: 9 };
  await act(() => store.dispatch(accountActions.setUserAccounts([account] as never)));
  await open('PichakRegisterCheque', 'sign');
  await press('Confirm');
  expect(screen.getByLabelText('Account Pin').props.editable).toBe(true);
});

test('a registration on an account of password type 2 is signed and executed without the sheet', async () => {
  const [accountNumber, passwordType] = ['1500410081', 2];
  // The type is set in the bank's books and, below, in the store, so that the page and the bank
  // agree that no PIN is needed.
  Object.assign(accountAt(bank, accountNumber), { passwordType });
  await act(() =>
    store.dispatch(accountActions.setUserAccounts([{ number: accountNumber, passwordType }] as never)),
  );
  const run = await open('PichakRegisterCheque', 'sign');
  await press('Confirm');
  // The decision leaves the PIN out, while the execution names the account with an empty one.
  expect(sent()).toEqual([
    { ...run, isSign: true, isAccepted: true, passwordType },
    { ...run, accountInfo: { accountNumber, accountPin: '', passwordType } },
  ]);
  expect(pageInFront()).toBe('cartableScreen');
});

test('a rejection waits for its reason', async () => {
  const run = await open('PichakTransferCheque', 'cancel');
  // No reason is given yet, so this press sends nothing. The single body below shows it, and also
  // that no execution follows a rejection.
  await press('Confirm');
  await fill('Reject reason', 'No');
  await press('Confirm');
  expect(sent()).toEqual([{ ...run, isSign: true, isAccepted: false, rejectReason: 'No' }]);
});

test("a registration's sheet stays while the bank works, and both requests carry its PIN", async () => {
  const run = await open('PichakRegisterCheque', 'sign');
  const [accountNumber, accountPin, passwordType] = ['1500410081', '123456', 3];
  await press('Confirm');
  await fill('Account Pin', accountPin);
  // Held only after the PIN is filled in, so the next three presses meet a decision that is still
  // on its way.
  const answer = hold(DECISION);
  await press('Confirm');
  await press('Close');
  // Closing was ignored: the PIN is still in its field. The confirmation after it is ignored too,
  // or the list below would hold a second decision.
  expect(screen.getByDisplayValue(accountPin)).toBeTruthy();
  await press('Confirm');
  await answer.release();
  expect(sent()).toEqual([
    { ...run, isSign: true, isAccepted: true, accountPin, passwordType },
    { ...run, accountInfo: { accountNumber, accountPin, passwordType } },
  ]);
  expect(pageInFront()).toBe('cartableScreen');
});
