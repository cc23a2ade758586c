/*
 * Drives the statement pages through their controls against a sandbox bank, and looks at the
 * screen, the store and the list of calls. The bank's failures are queued in bank.upsets by path,
 * and hold keeps an answer back until it is released, which lets a test choose the order in which
 * answers come. Most of the cases are about answers that fail, come late or lack their lists.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { move } from '@/sandbox/books/transactions';
import { actFor, asked, bank, hold, login, settle, store } from '@/screen/testing';
import { selectUserStatementSourceList } from '@/state/selectors';
import { getDetails, getSourceList } from './statementActions';
import { emptyForm, statementRequest } from './statementRequest';

const PAGE = 'Statement/GetFilteredStatement';
const account = { id: 111, number: '1204418530' };
/**
 * Read from the store afresh at each call, since the list grows between the checks.
 */
const rows = () => store.getState().statement.details.invoiceItems;

/**
 * The amounts run from 1 to count, so that a row can be told by its amount and title, and the sum
 * is known: 19 payments make 190.
 */
function pay(count: number, service = 'AccountTransferMoney') {
  for (let amount = 1; amount <= count; amount++)
    move(bank, {
      from: account.number,
      to: 'shops',
      amount: BigInt(amount),
      service,
      title: { fa: 'خرید', en: `Paid ${amount}` },
    });
}

/**
 * Needs the statement page in front with its source chosen. The count must be one that the sheet
 * offers.
 */
async function askFor(type: string, count = '20') {
  await press(/^Choose Statement Type/);
  await press(type);
  await press('Number of Recent Transactions');
  await press('Number');
  await press(count);
  await press('Send');
}

/**
 * The list renders no real scrolling here, so its event is fired by hand, and settle lets the
 * answer arrive.
 */
async function reachEnd() {
  fireEvent(screen.getByTestId('statementRows'), 'endReached');
  await settle();
}

// English is set first because the tests find controls by their English labels.
beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  await login('direct');
  await openPage('statement', { selectedAccount: account });
});

test('types that did not come are asked for again as their sheet opens, without a dialog', async () => {
  // The page is already open from beforeEach, so it is left and opened again to meet the failures.
  // The lost answer meets the opening of the page, the refusal that of the sheet, and the retry
  // then succeeds.
  await goBack();
  for (const kind of ['lost', 'refusal'] as const)
    bank.upsets.push({ kind, path: 'Statement/GetAllowedStatementTypes' });
  await openPage('statement', { selectedAccount: account });
  expect(screen.queryByText('Operation Failed')).toBeNull();
  await press(/^Choose Statement Type/);
  expect(screen.getByText("This can't be done right now.")).toBeTruthy();
  await press(resourcesI18n.t('main.retry'));
  await press('Account Total Statement');
  expect(screen.getByLabelText(/Choose Statement Type: Account Total Statement/)).toBeTruthy();
});

test('takes one page at a time, asks for a failed one again, and stops at an empty one', async () => {
  // With a count of 20 and pages of 8, the rows come as 8, 16 and 20.
  pay(19);
  await askFor('Account Total Statement');
  // Too late for this statement, which would lack a row if its further pages counted it.
  pay(1);
  bank.upsets.push({ kind: 'refusal', path: PAGE });
  await reachEnd();
  expect(screen.getAllByText("This can't be done right now.", { includeHiddenElements: true })).toHaveLength(
    1,
  );
  await press(resourcesI18n.t('main.ok'));
  // The list has told of this end already, and won't again.
  expect(screen.getByTestId('statementRows').props.onEndReached).toBeUndefined();
  bank.upsets.push({ kind: 'lost', path: PAGE });
  await press('Update List');
  await press(resourcesI18n.t('main.ok'));
  // Neither the refusal nor the lost answer may take away the first page.
  expect(rows()).toHaveLength(8);
  // As the end isn't told of twice, a new drag is what asks for the page again.
  fireEvent(screen.getByTestId('statementRows'), 'scrollBeginDrag');
  await settle();
  expect(rows()).toHaveLength(16);

  // The end is reached twice while the third page is held, which must not ask for that page twice.
  const third = hold(PAGE);
  await reachEnd();
  await reachEnd();
  await third.release();
  for (let more = 0; more < 4; more++) await reachEnd();
  expect(rows().map(({ rowNumber }) => rowNumber)).toEqual(Array.from({ length: 20 }, (_, at) => at + 1));
  // The 19 payments sum to 190. The one made after the request would make it 191 if it had slipped
  // in.
  expect(rows().at(-1)?.balanceAfterTransaction).toBe(96_450_000 - 190);
  // Six calls: the first page, the refused and the lost try for the second, the second itself, the
  // third, and the empty one that ends the list.
  expect(asked().filter((path) => path === PAGE)).toHaveLength(6);
  // The chart belongs to the first page only.
  expect(asked().filter((path) => path === 'Statement/Chart')).toHaveLength(1);
});

test('a late page of one statement does not join the next', async () => {
  pay(19);
  await askFor('Account Total Statement');
  // The next statement has no rows, so a row in the list at the end could only come from this late
  // page.
  const late = hold(PAGE);
  await reachEnd();
  await goBack();
  await askFor('Account Bill Payment', '10');
  await late.release();
  expect(pageInFront()).toBe('statementDetails');
  expect(rows()).toEqual([]);
});

test("a statement doesn't open once another source is chosen", async () => {
  // Here the first page itself is held, and the source changes before it comes.
  const former = hold(PAGE);
  await askFor('Account Total Statement');
  await press(/^Account\/Card/);
  await press(/2017703946/);
  await former.release();
  expect(pageInFront()).toBe('statement');
});

test('filters the loaded rows by kind and by an amount in Persian digits', async () => {
  pay(3);
  await askFor('Account Total Statement');
  await press('Filter');
  await press('Type');
  await press('Withdraw');
  // Persian 2, which has to match the bank's amount of 2.
  await fill('Amount', '۲');
  await press(resourcesI18n.t('FilterModal.applyFilter'));
  expect(screen.queryByText('Paid 1')).toBeNull();
  await press('Paid 2');
  expect(screen.getByText('BalanceAfterTransaction')).toBeTruthy();
  // A column whose field the row lacks would be written as this text.
  expect(screen.queryByText('Error')).toBeNull();
});

test('finds a source whatever the case, and forgets the type of the former one', async () => {
  await press('Choose Statement Type');
  await press('Paya Report');
  await press(/^Account\/Card/);
  await fill(resourcesI18n.t('main.search'), 'Short');
  expect(screen.queryByLabelText(/Current account/)).toBeNull();
  // With the new types refused, an empty list proves that the former source's types were dropped
  // and not merely replaced.
  bank.upsets.push({ kind: 'refusal', path: 'Statement/GetAllowedStatementTypes' });
  await press(/2017703946/);
  expect(screen.queryByText('Paya Report')).toBeNull();
  expect(store.getState().statement.statementTypes).toEqual([]);
});

test('where the bank lists neither order types nor banks, their fields are empty', async () => {
  await goBack();
  // GetFilters stands twice because it is asked once for Satna and once for Paya. The answers
  // succeed without their lists, so the built-in ones must not step in.
  for (const path of ['GetBankList', 'GetFilters', 'GetFilters'])
    bank.upsets.push({ kind: 'refusal', path: `SatnaPayaReport/${path}`, answer: { isSuccessful: true } });
  await openPage('statement', { selectedAccount: account });
  await press(/^Choose Statement Type/);
  await press('Paya Report');
  await press('more details');
  expect(store.getState().statement).toMatchObject({ payaTypes: [], satnaTypes: [], banks: [] });
});

test('outgoing orders are withdrawals, also when their type is written as text', async () => {
  pay(1, 'PayaTransferMoney');
  const { serverParams } = statementRequest({ ...emptyForm(), quickType: 2 }, account.number);
  // The order type is overwritten in the body to make it text; outgoing is 2.
  await act(() =>
    store.dispatch(getDetails({ ...serverParams, transactionType: 'PayaReport', orderType: '2' })),
  );
  expect(rows()).toMatchObject([{ type: 0, amount: '1' }]);
});

test('sources that did not come are not called none, and are found by a number that comes as one', async () => {
  const path = 'AocPicker/GetAccounts';
  // The number comes as a number and not as text, and the search must still find it.
  const people = [{ items: [{ id: account.id, number: Number(account.number) }] }];
  await login('company');
  bank.upsets.push({ kind: 'lost', path });
  await openPage('selectStatementSource');
  // getByText throws when nothing matches, so it checks without an expect.
  screen.getByText(/internet connection/);

  bank.upsets.push({ kind: 'refusal', path, answer: { isSuccessful: true, people } });
  await press('Update List');
  await fill(resourcesI18n.t('main.search'), '1204');
  screen.getByLabelText(new RegExp(account.number));
});

test('sources that were asked for under the typed name and come last take nothing away', async () => {
  await actFor(null, 'DIRECT');
  const answer = hold('AocPicker/GetAccounts');
  // Asked under the first spelling of the name and released after the second list has come. Its
  // answer must not shorten that list.
  const late = store.dispatch(getSourceList());
  await answer.asked();
  await actFor(null, 'direct');
  await store.dispatch(getSourceList());
  await answer.release();
  await late;
  expect(selectUserStatementSourceList(store.getState()).accounts).toHaveLength(2);
});
