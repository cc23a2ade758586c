/*
 * Tests the standing orders against a simulated bank, from the store's actions up to the pages.
 * The first group covers paging, refusals and cancellation; the tests after it cover a pending
 * signature, answers that arrive out of order, and the filters. Requests can be held back or
 * upset, which makes the order of events certain.
 */
import { screen } from '@testing-library/react-native';
import { goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { standingOrders } from '@/sandbox/books/standingOrders';
import { actFor, asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { selectUserStandingOrderBills } from '@/state/selectors';
import { noOrderFilter, noPaymentFilter, orderPasses, paymentPasses } from './filters';
import { keyOf, paramsOf } from './orderRows';
import { ANEW, cancelStandingOrder, getHistory, getStandingOrderList } from './standingOrderActions';

const LIST = 'StandingOrderList/GetList';
const t = (key: Parameters<typeof resourcesI18n.t>[0]) => resourcesI18n.t(key);
/**
 * A function, so that each use reads the state as it is then.
 */
const slice = () => store.getState().StandingOrderList;
const orders = () => selectUserStandingOrderBills(store.getState());
/**
 * The `count` of each list request, in the order sent. Calls to other addresses have no match and
 * add nothing.
 */
const counts = () =>
  fetchMock.mock.calls.flatMap(([url]) => String(url).match(/GetList\?count=(\d+)/)?.[1] ?? []);

/** Makes the demo customer's 25 orders the newest of `direct`, whose own four then lie on the second page. */
function giveManyOrders() {
  const all = standingOrders(bank);
  // The copies go into the bank's own array, so its later answers contain them. They are new
  // objects, so the first holder keeps their 25.
  all.push(...all.filter(({ holder }) => holder === 1).map((order) => ({ ...order, holder: 2 })));
}

describe('the list', () => {
  beforeEach(() => login('direct'));

  test('reaches past a page that the bank repeats, one request at a time', async () => {
    giveManyOrders();
    await store.dispatch(getStandingOrderList(ANEW));
    // Both calls start before either has an answer; the second finds the list loading and sends
    // nothing.
    await Promise.all([store.dispatch(getStandingOrderList()), store.dispatch(getStandingOrderList())]);
    // The first 20 is the reload. The second brings the same page again, so 20 known plus 20 makes
    // 40, which covers all 25 + 4 orders.
    expect(counts()).toEqual(['20', '20', '40']);
    expect(orders()).toHaveLength(29);
    expect(slice().showMore).toBe(false);
  });

  test('stops when a longer page brings nothing new either', async () => {
    await store.dispatch(getStandingOrderList(ANEW));
    const answer = { isSuccessful: true, infoList: orders(), showMore: true };
    // Two upsets are needed, one for the usual page and one for the longer page asked for after
    // it.
    bank.upsets.push({ kind: 'refusal', path: LIST, answer }, { kind: 'refusal', path: LIST, answer });
    await store.dispatch(getStandingOrderList());
    // Four orders are known by then, so the longer page asks for 4 + 20.
    expect(counts()).toEqual(['20', '20', '24']);
    expect(slice().showMore).toBe(false);
  });

  test("finds an account's orders on a later page, and says meanwhile nothing of an empty list", async () => {
    giveManyOrders();
    // Both holds are set before the page opens, so neither request can be answered early.
    const [first, second] = [hold(LIST), hold(LIST)];
    await openPage('standingOrderList', { selectedAccount: { number: '1204418530' } });
    await first.release();
    // The first page has no order of this account, but a further one is still being loaded, so the
    // list may not be called empty yet.
    expect(screen.queryByText(t('StandingOrder.emptyWarning'))).toBeNull();
    await second.release();
    await settle();
    // Each card has one options button, so counting the buttons counts the cards.
    expect(screen.getAllByLabelText(t('common.options'))).toHaveLength(4);
  });

  test('tells a refusal without a text, and is not called empty', async () => {
    bank.upsets.push({ kind: 'refusal', path: LIST, answer: { message: null } });
    await openPage('standingOrderList');
    screen.getByText(t('main.connectionError').trim());
    expect(screen.queryByText(t('StandingOrder.emptyWarning'))).toBeNull();
    // A single request shows that the refused load was not repeated by itself.
    expect(counts()).toEqual(['20']);
  });

  test('loses a cancelled order', async () => {
    await openPage('standingOrderList');
    // Taken before the cancellation, since the order is gone from the store afterwards.
    const order = keyOf(paramsOf(orders()[3]));
    await press(t('common.options'));
    await press(t('StandingOrder.cancelStandingOrder'));
    await press(t('StandingOrder.iAgree'));
    await press(t('main.confirm'));
    const [, request] = fetchMock.mock.calls[asked().indexOf('CancelStandingOrder/Cancel')];
    // The body equals the key alone, so the `item` from the route was not sent along.
    expect(JSON.parse(String(request?.body))).toEqual(order);
    expect(pageInFront()).toBe('receiptScreen');
    await goBack();
    expect(screen.getAllByLabelText(t('common.options'))).toHaveLength(3);
  });

  test('tells whether an order was cancelled when the answer is lost', async () => {
    await openPage('standingOrderList');
    await press(t('common.options'));
    await press(t('StandingOrder.cancelStandingOrder'));
    await press(t('StandingOrder.iAgree'));
    // Set just before the confirmation, so that the cancellation is the request that loses its
    // answer.
    bank.upsets.push({ kind: 'lost', path: 'CancelStandingOrder/Cancel' });
    await press(t('main.confirm'));
    await press(t('main.ok'));
    await goBack();
    // Three of four cards remain: the order is gone although the first answer never came.
    expect(screen.getAllByLabelText(t('common.options'))).toHaveLength(3);
  });
});

test('an order stays while its cancellation waits for a signature', async () => {
  await login('company');
  await actFor(41);
  await store.dispatch(getStandingOrderList(ANEW));
  const lengths: number[] = [];
  // The length is noted at every change of the store. Looking only at the end would miss an order
  // that was removed and put back.
  const stop = store.subscribe(() => lengths.push(orders().length));
  const outcome = await store.dispatch(cancelStandingOrder(keyOf(paramsOf(orders()[0]))));
  await settle();
  stop();
  expect(outcome.end).toBe('waiting');
  // The set must hold 1 and nothing else, so the list was never empty, not even for a moment.
  expect(new Set(lengths)).toEqual(new Set([1]));
});

test('the history is that of the order asked for last', async () => {
  await login('direct');
  await store.dispatch(getStandingOrderList(ANEW));
  const historyOf = (place: number) => store.dispatch(getHistory(keyOf(paramsOf(orders()[place]))));
  // Leaves an answer in the store, so that the check for undefined below can show that the next
  // request clears it.
  await historyOf(2);
  const late = hold('viewStandingOrderHistory/Details');
  // Not awaited, because its answer is held back until a later request has finished.
  historyOf(3);
  expect(slice().standingOrderHistory.answer).toBeUndefined();
  await late.asked();
  // Order 1 is asked for and answered while order 3 is still waiting.
  await historyOf(1);
  await late.release();
  // The late answer for order 3 must not replace the single payment of order 1.
  expect(slice().standingOrderHistory.answer).toHaveLength(1);
});

/**
 * The time is half an hour before midnight: a shift to a later time zone would move the day from
 * 1403/02/15 to 1403/02/16, and two cases below would fail.
 */
const order = {
  standingOrderCode: '1',
  accountNumber: '1204418530',
  destinationAccountNo: '1300662108',
  amount: 500_000,
  dateOfFirstDateOfTransfer: '2024-05-04T23:30:00',
  firstDateOfTransfer: '',
};

// Each case gives the criteria, the fields changed in the order, and the verdict. "4418" is part
// of the source number but not of the destination, which shows that the two are kept apart.
test.each([
  [{ filteredAccount: '4418', filteredAccountDest: '662', amount: '500000' }, {}, true],
  [{ filteredAccountDest: '4418' }, {}, false],
  [{ amount: '50000' }, {}, false],
  [{ filteredDate: '1403/02/15' }, {}, true],
  [{ filteredDate: '1403/02/16' }, {}, false],
  [{ filteredDate: '1403/02/15' }, { dateOfFirstDateOfTransfer: 'soon' }, false],
])('the filter %j lets an order with %j pass: %p', (criteria, fields, passes) => {
  expect(orderPasses({ ...order, ...fields }, { ...noOrderFilter, ...criteria })).toBe(passes);
});

// The same day is written in Persian digits with a time, in the Gregorian calendar, and in the
// Jalali one. 2024/05/05 is a day later, and an empty date fails.
test.each([
  ['۱۴۰۳/۲/۱۵ ۰۹:۳۰', {}, true],
  ['2024/05/04', { amount: '500000', filterStatus: 'موفق' }, true],
  ['2024/05/05', {}, false],
  ['', {}, false],
  ['1403/02/15', { amount: '1' }, false],
  ['1403/02/15', { filterStatus: 'ناموفق' }, false],
])('a payment of "%s" passes its day and %j: %p', (paymentDate, criteria, passes) => {
  const payment = { paymentDate, specifiedPaymentDate: '', status: 'موفق', trackingCode: '' };
  // The day is set in every case, with the case's own criteria added. The amount is checked
  // against the order above, as the payment has none.
  expect(paymentPasses(payment, { ...noPaymentFilter, filteredDate: '1403/02/15', ...criteria }, order)).toBe(
    passes,
  );
});
