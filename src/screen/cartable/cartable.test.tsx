/*
 * Drives the cartable through the rendered app against the sandbox bank, from the list to the
 * decision, the execution and the receipt. Each test starts on the open list and works by presses;
 * outcomes are read from the screen, the store, the recorded requests and the sandbox's balance.
 * Many tests disturb an answer, with `hold`, `bank.upsets` or a mock that serves once, and this
 * has to be set up before the press that sends the request.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { bankApi } from '@/api/bankApi';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { accountActions } from '@/domain/records/accountSlice';
import { resourcesI18n, type TextKey } from '@/i18n';
import { Dastine, type SigningResult } from '@/platform/signingApp';
import { display } from '@/sandbox/books/display';
import { accountAt } from '@/sandbox/books/recipients';
import { runsOf } from '@/sandbox/books/runs';
import { balanceOf } from '@/sandbox/books/transactions';
import type { CustomerQuestion } from '@/sandbox/subject';
import { latestCode } from '@/sandbox/visitor';
import { actFor, asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { getReceipt } from './receipt/receiptActions';

const DECISION = 'Workflow/DashboardAction';
const EXECUTION = 'AccountTransferMoney/DoDashboardTransaction';
const PAGE = 'Dashboard/GetDashboardItems';
/**
 * A place in the list counted from zero, so the fifth item. It holds only as long as the sandbox
 * keeps its order.
 */
const DIGITAL_CHEQUE = 4;

/**
 * Read from the sandbox's books and not from the screen, so it shows whether money has really
 * moved. It is a bigint, hence the `n` on the amounts below.
 */
const balance = () => balanceOf(bank, '1500410081');
const listed = () => store.getState().cartable.workflows.map(({ workflowRunId }) => workflowRunId);
/**
 * Matches a part of the URL and keeps the order of the calls. A request counts as soon as it is
 * made, even if its answer is held or lost.
 */
const sent = (path: string) =>
  fetchMock.mock.calls.filter(([url]) => String(url).includes(path)).map(([, init]) => String(init?.body));

/**
 * `place` counts from zero among the items on the screen, so a filter shifts it.
 */
async function pressOnItem(place: number, text: string) {
  fireEvent.press(within(screen.getAllByTestId('cartableItem')[place]).getByText(text));
  await settle();
}

/**
 * Takes an item through to the end of its decision. It suits items whose page shows an editable
 * PIN field; the first item is the default.
 */
async function sign(place = 0) {
  await pressOnItem(place, 'sign');
  await fill('Account Pin', '123456');
  await press('Confirm');
}

/**
 * The event is fired by hand, as nothing really scrolls in a test. It stands for reaching the end
 * once.
 */
async function reachEnd() {
  fireEvent(screen.getByTestId('cartableList'), 'endReached');
  await settle();
}

// The language comes first because the tests find buttons and fields by their English texts. The
// list is opened last, when the login and the customer acted for are settled.
beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  await login('company');
  await actFor(41);
  await openPage('cartableScreen');
});

// Id and balance are read before signing, since the item is gone from the list afterwards.
test('an item whose account was not loaded is signed with its PIN and executed, and list and badge follow', async () => {
  const [[workflowRunId], before] = [listed(), balance()];
  await sign();
  const [accountNumber, accountPin, passwordType] = ['1500410081', '123456', 3];
  // Bodies are compared as strings, so the order of their keys counts. The two lists are joined by
  // path, so this doesn't compare which request went out first.
  expect([...sent(DECISION), ...sent(EXECUTION)]).toEqual([
    JSON.stringify({
      workflowRunId,
      rejectReason: '',
      isSign: true,
      isAccepted: true,
      accountPin,
      passwordType,
    }),
    JSON.stringify({ workflowRunId, accountInfo: { accountNumber, accountPin, passwordType } }),
  ]);
  expect(balance()).toBe(before - 25_000_000n);
  expect(pageInFront()).toBe('cartableScreen');
  expect(listed()).not.toContain(workflowRunId);
  expect(store.getState().workflow.notificationCount).toBe(12);
});

// Each case gets the account's id and makes the app do without the account in its own way: one
// hides it, the other loses the answer that lists the accounts.
test.each<[string, (accountId: number) => void]>([
  ['is hidden', (id) => display(bank).hidden.push(id)],
  ['could not be loaded', () => bank.upsets.push({ kind: 'lost', path: 'AccountList/GetAccounts' })],
])('an account that %s takes its PIN at once, or a code that can be asked for', async (_, prepare) => {
  const account = accountAt(bank, '1500410081');
  // Changes the sandbox's own account, so that the bank expects a code for it instead of the
  // default PIN.
  Object.assign(account, { passwordType: 1 });
  prepare(account.id);
  const before = balance();
  await pressOnItem(0, 'sign');
  // The field must be open before a code is requested, because the app can't know yet which kind
  // of secret the account takes.
  expect(screen.getByLabelText('Account Pin').props.editable).toBe(true);
  await press('Request');
  // The code is read after the request was pressed, as that press is what has the bank make it.
  await fill('Account Pin', latestCode(bank));
  await press('Confirm');
  expect(balance()).toBe(before - 25_000_000n);
});

// The mocked detail has a null account number, yet the execution must carry 1500410081, which can
// then come only from the list's item.
test('where the detail lacks the account, the item has it', async () => {
  const data = { isSuccessful: true, serviceName: 'Transfer', accountNumber: null };
  jest.spyOn(bankApi, 'getDashboardDetail').mockResolvedValueOnce({ data } as never);
  const before = balance();
  await sign();
  expect(sent(EXECUTION)[0]).toContain('"accountNumber":"1500410081"');
  expect(balance()).toBe(before - 25_000_000n);
});

// Password type 1 together with token type 9 gives the field its request button. A refusal there
// is told as a plain error, because no decision has been sent yet.
test('a code that the bank refuses to send is no failed decision', async () => {
  const account = { number: '1500410081', passwordType: 1, tokenTypeId: 9 };
  await act(() => store.dispatch(accountActions.setUserAccounts([account] as never)));
  await pressOnItem(0, 'sign');
  bank.upsets.push({ kind: 'refusal', path: 'Otp/Harim2' });
  await press('Request');
  expect(screen.getByText('Error')).toBeTruthy();
  expect(screen.queryByText('Operation Failed')).toBeNull();
});

// Neither fact is enough for a request button: type 3 with token 9 is a PIN, and type 1 without a
// token has its code from elsewhere.
test.each([
  ['a PIN of its own, whatever its token', { passwordType: 3, tokenTypeId: 9 }],
  ['codes that come from elsewhere', { passwordType: 1 }],
])('an account with %s gets a plain field', async (_, facts) => {
  const account = { number: '1500410081', ...facts };
  await act(() => store.dispatch(accountActions.setUserAccounts([account] as never)));
  await pressOnItem(0, 'sign');
  expect(screen.queryByText('Request')).toBeNull();
  expect(screen.getByLabelText(/^(Account Pin|Otp)$/).props.editable).toBe(true);
});

// Success needs both the flag and a code of zero, which may be the text "0". Code 51 is refused in
// spite of the flag, a false flag is refused in spite of code 0, and a null code leaves the
// outcome unknown.
test.each<[object, TextKey | undefined]>([
  [{ isSuccessful: true, errorCode: '0' }, undefined],
  [{ isSuccessful: true, errorCode: 51 }, 'Cartable.executionRefused'],
  [{ isSuccessful: false, errorCode: 0, message: '' }, 'Cartable.executionRefused'],
  [{ isSuccessful: true, errorCode: null }, 'Cartable.executionUnknown'],
])('an execution answered with %j is told as %s', async (data, text) => {
  jest.spyOn(bankApi, 'doDashboardTransaction').mockResolvedValueOnce({ data } as never);
  await sign();
  // Without a text the app is back on the list. Otherwise the confirmation page is still in front
  // while the outcome is told.
  expect(pageInFront()).toBe(text ? 'cartableConfirm' : 'cartableScreen');
  if (text) screen.getByText(resourcesI18n.t(text));
});

test('a payment that the lists can no longer show is told in a dialog', async () => {
  // The payment itself goes through; only the count asked for afterwards is lost. The customer
  // must still learn that the item was executed.
  bank.upsets.push({ kind: 'lost', path: 'Menu/GetNotificationCount' });
  await sign();
  expect(pageInFront()).toBe('cartableScreen');
  screen.getByText(resourcesI18n.t('Cartable.executed'));
});

test('a refused execution says why, and that the signature stands all the same', async () => {
  bank.upsets.push({ kind: 'refusal', path: EXECUTION, answer: { message: 'The balance is too low.' } });
  await sign();
  // The bank's own message comes first, and the app's text about the signature follows on a new
  // line.
  const text = `The balance is too low.\n${resourcesI18n.t('Cartable.executionRefused')}`;
  expect(screen.getByText(text)).toBeTruthy();
});

test.each([
  [DECISION, /has not been carried out from this phone/],
  [EXECUTION, /Your decision was recorded/],
])('a lost answer to %s says how far it has come, and nothing is repeated', async (path, text) => {
  // Held first and lost later, so the request has gone out and the app can't tell whether the bank
  // acted on it.
  const answer = hold(path);
  await sign();
  await answer.lose();
  expect(screen.getByText(resourcesI18n.t('common.outcomeUnknownTitle'))).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
  // After a lost decision no execution is sent, giving 1 and 0; after a lost execution the counts
  // are 1 and 1. A second try would raise one of them.
  expect([sent(DECISION).length, sent(EXECUTION).length]).toEqual([1, path === EXECUTION ? 1 : 0]);
  // One request is from opening the list and one from loading it again after the lost answer.
  expect(sent(PAGE)).toHaveLength(2);
});

test('a signature that comes after the customer has left sends nothing, and is no failure', async () => {
  // Replaced by the page's real listener once it subscribes, so that the test can choose when the
  // signature arrives.
  let tell: (result: SigningResult) => void = () => {};
  jest.spyOn(Dastine, 'isInstalled').mockResolvedValueOnce('INSTALLED' as never);
  jest.spyOn(Dastine, 'dastineSelectCertificateFromTokenByUI').mockResolvedValueOnce(undefined as never);
  const listening = jest.spyOn(Dastine, 'onResult').mockImplementationOnce((listener) => {
    tell = listener;
    // Unsubscribing does nothing here, so the late result still reaches the listener after the
    // page is left. The app itself has to drop it.
    return () => {};
  });
  await sign(DIGITAL_CHEQUE);
  expect(listening).toHaveBeenCalled();
  await press('Cancel');
  expect(pageInFront()).toBe('cartableScreen');
  await act(async () => tell({ result: 'late' }));
  await settle();
  expect(asked()).not.toContain(DECISION);
  expect(screen.queryByText('Operation Failed')).toBeNull();
});

test('a page asked for before a decision is dropped, and moves no offset', async () => {
  // Holds the second page on its way while the decision changes the list beneath it.
  const late = hold(PAGE);
  await reachEnd();
  await sign();
  await late.release();
  // The first page has ten items. Of 13 in all, one is signed, so 12 are left and the next end
  // adds two. Had the late page been joined, or moved the offset, one of these counts would
  // differ.
  expect(listed()).toHaveLength(10);
  await reachEnd();
  expect(listed()).toHaveLength(12);
});

test('an item that another signer settles between two pages hides none of the others', async () => {
  // Takes the first waiting run straight from the sandbox's books and settles it there, without
  // the app being told.
  const [{ receipt }] = runsOf({ bank, holder: 41 } as CustomerQuestion);
  receipt.isWaiting = false;
  await reachEnd();
  // Asking on from offset ten would skip the item that has moved up to tenth place. The list
  // therefore starts again with ten, and the next end brings the other two.
  expect(listed()).toHaveLength(10);
  await reachEnd();
  expect(listed()).toHaveLength(12);
  expect(listed()).not.toContain(receipt.id);
});

test('a bank that counts each page by itself has the list load anew, but not for ever', async () => {
  const ask = fetchMock.getMockImplementation() as typeof fetch;
  fetchMock.mockImplementation(async (url, init) => {
    const answer = await ask(url, init);
    // Other requests keep their answers untouched. A page's body can be read only once, so a new
    // response is built from what was read.
    if (!String(url).includes(PAGE)) return answer;
    const said = await answer.json();
    return Response.json({ ...said, totalCount: said.workflows.length });
  });
  // Pages of unequal length now report different totals, which looks like a changed list each
  // time. A list that kept starting over would never hold all 13, however often its end is
  // reached.
  for (let ends = 0; ends < 5; ends++) await reachEnd();
  expect(listed()).toHaveLength(13);
});

test('a page that is refused without a text is a failure, and is asked for again', async () => {
  // The null message forces the general server text, as there is nothing of the bank's to show.
  bank.upsets.push({ kind: 'refusal', path: PAGE, answer: { message: null } });
  await reachEnd();
  expect(screen.getByText(resourcesI18n.t('common.serverError'))).toBeTruthy();
  await press('Update List');
  // The loaded items have stayed, and the retry adds the rest. Starting over would leave only the
  // first page.
  expect(listed()).toHaveLength(13);
});

test('an applied filter follows the list', async () => {
  await press('Filter');
  await fill('Account Number', '0081');
  await press('Apply Filter');
  // A function, so that the screen is searched anew after the signature.
  const bills = () => screen.queryAllByText('Bill payment');
  expect(bills()).toHaveLength(1);
  // The third of the filtered items, not of the whole list.
  await sign(2);
  expect(bills()).toHaveLength(0);
});

test('one item is opened at a time, and a failure is told', async () => {
  const path = 'AccountTransferMoney/GetDashboardDetails';
  bank.upsets.push({ kind: 'refusal', path });
  const answer = hold(path);
  await pressOnItem(0, 'sign');
  // Pressed while the first item's details are still held, so it must open nothing.
  await pressOnItem(1, 'sign');
  await answer.release();
  expect(pageInFront()).toBe('cartableScreen');
  expect(screen.getByText("This can't be done right now.")).toBeTruthy();
});

test('an item that is asked for holds the list, until the back key gives it up', async () => {
  const answer = hold('AccountTransferMoney/GetDashboardDetails');
  await pressOnItem(0, 'sign');
  const wait = screen.getByLabelText(resourcesI18n.t('main.pleaseWait'));
  // Stands for the back key: it ends the wait while the request is still open.
  fireEvent(wait, 'accessibilityEscape');
  await settle();
  await pressOnItem(0, 'cancel');
  // The answer to the abandoned press arrives after another button was chosen on the same item. It
  // must not open the signing page in place of the rejection.
  await answer.release();
  expect(screen.getAllByText('Cancel Transaction')).toBeTruthy();
});

// The row's receipt is opened on top of the batch's. Two steps back, the batch's own text must be
// there and not the row's.
test("a batch's receipt stays its own after that of a row", async () => {
  await press('Cartable History');
  fireEvent.press(within(screen.getByTestId('historyList')).getAllByText('Show Details')[2]);
  await settle();
  await press('Show Detail');
  await press(resourcesI18n.t('common.options'));
  await press('Get Receipt');
  expect(await screen.findByText(/account is closed/)).toBeTruthy();
  await goBack();
  await goBack();
  expect(screen.getByText('Batch transfer was successful.')).toBeTruthy();
});

// The error code is found in the row labelled "Error Code". A receipt has failed if the flag is
// false or the code isn't zero, and the text "0" counts as zero.
test.each([
  [true, '0', false],
  [true, 51, true],
  [false, 0, true],
])('a receipt with isSuccessful %s and error code %j is failed: %s', async (isSuccessful, value, isError) => {
  const data = { isSuccessful, keyValues: [{ label: 'Error Code', value }] };
  jest.spyOn(bankApi, 'getDashboardReceipt').mockResolvedValueOnce({ data } as never);
  // Dispatched without opening a page, as only the flag in the store matters here.
  await act(() => store.dispatch(getReceipt({ transactionTypeString: 'Any', workflowId: 1 })));
  expect(store.getState().receipt.receiptDetails.isError).toBe(isError);
});
