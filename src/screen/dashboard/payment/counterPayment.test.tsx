/*
 * Runs a bill payment, a balance request and two date helpers of the history, and reads the
 * outcome from the shared test store. `payBill` renders the hook under a provider of that same
 * store, so what the hook dispatches is what `history` and `values` read back. The receipt and the
 * history are checked apart, because a request can fill one and leave the other empty. The two
 * tables at the end call plain functions and need no store.
 */
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { ownCard, saveCards } from '@/domain/counter/testing';
import { hold, logout, store } from '@/screen/testing';
import { PHONE_CHANGED_HANDS } from '@/state/lifetime';
import { plainStorage } from '@/storage';
import type { LocalTransaction } from '../history/dashboardReprintSlice';
import { filterHistory } from '../history/historyFilter';
import { jalaliMoment } from '../history/jalaliMoment';
import { useCounterPayment } from './counterPayment';
import { getCardBalance } from './getCardBalance';
import { cardRow, dateRow, errorRows } from './receiptRows';

const pan = ownCard.cardNumber;
const history = () => store.getState().dashboardReprint.list;
/**
 * Values without their labels, so the tests compare the order of the rows as well as their
 * content.
 */
const values = () => store.getState().receipt.receiptDetails.receipt.map(({ value }) => value);

function payBill(pin2: string) {
  const { result } = renderHook(useCounterPayment, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const body = {
    bills: [{ billId: '1234567890125', payId: '12540304', amount: '125000' }],
    cardInfo: { pan, pin2 },
  };
  return result.current({
    type: 'bill',
    name: 'Bill.cardBill',
    historyType: 'bill',
    send: () => virtualCounterApi.payBillByCard(body as never),
    // A refusal gives four rows here: date, card, code and message. The title that the first test
    // expects above them is added by `operate`.
    rows: (answer) => [dateRow(answer), cardRow('کارت', 'Card', pan), ...errorRows(answer)],
  });
}

// The logout test ends by expecting an empty card list, which would prove nothing if no card had
// been saved first.
beforeEach(() => saveCards(store, ownCard));

test('a refusal has a receipt with time and code, and stays out of the history', async () => {
  expect(await payBill('99999')).toMatchObject({ end: 'failed' });
  expect(values()).toEqual([
    'پرداخت قبض کارتی',
    expect.stringMatching(/\d\d:\d\d/),
    '9900-11**-****-7896',
    '117',
    'رمز دوم نادرست است.',
  ]);
  expect(history()).toEqual([]);
});

test('a payment that is answered after the logout enters the history, without its PIN, until the phone changes hands', async () => {
  const answer = hold('Bill/VC_PayCardBills');
  const paying = payBill('12345');
  // The logout must fall between the request and its answer. Without this wait it could come
  // before anything was sent.
  await answer.asked();
  logout();
  await answer.release();
  await paying;
  expect(history()).toMatchObject([{ transactionType: { name: 'CardBillPayment' } }]);
  // The receipt is stored inside the thunk and is gone after the logout. The history entry is
  // dispatched by the hook itself and still arrives.
  expect(values()).toEqual([]);
  // The quotes make this look for a whole string: the bill id 1234567890125 begins with the same
  // digits and could match a bare 12345.
  expect(JSON.stringify(store.getState())).not.toContain('"12345"');

  store.dispatch({ type: PHONE_CHANGED_HANDS });
  expect([history(), store.getState().dashboard.cardList]).toEqual([[], []]);
});

test('a balance of 0 is shown, beside the masked card, and is no payment', async () => {
  const card = { pan: '9900114100000000', pin2: '12345', expirationYear: '12', expirationMonth: '12' };
  await store.dispatch(getCardBalance(card));
  // Skips the title, the date and the reference number. The balance is the text '0', since `row`
  // turns a numeric 0 into an empty value, which is then filtered out.
  expect(values().slice(3)).toEqual(['0', '9900-11**-****-0000']);
  expect(history()).toEqual([]);
  expect(await plainStorage.getItem('untoldOperation')).toBeNull();
});

// 20 March 2024 is the first day of 1403. A Jalali time only has its digits converted, and for a
// text that is no date just the shape of the result is checked.
test.each([
  ['2024/03/20 00:10', '1403/01/01 00:10'],
  ['۱۴۰۳/۰۱/۰۱ ۲۳:۵۹', '1403/01/01 23:59'],
  ['soon', expect.stringMatching(/^14\d\d\/\d\d\/\d\d \d\d:\d\d$/)],
])('the time %s is kept in the Jalali calendar', (told, kept) => expect(jalaliMoment(told)).toEqual(kept));

// The reference is compared as a whole number, in Persian digits too: '۲۲' finds 22, but '2' finds
// nothing. Type 55 fits entries 1 and 3, and the day leaves only 1.
test.each([
  [{}, [1, 22]],
  [{ reference: '۲۲' }, [22]],
  [{ reference: '2' }, []],
  [{ type: { name: 'TopUp', id: 55 } }, [1]],
])('the history of one whole day, filtered by %j', (filter, found) => {
  const entries: [number, string, number][] = [
    [1, '1403/01/01 00:00', 55],
    [22, '1403/01/01 23:59', 57],
    [3, '1403/01/02 00:00', 55],
  ];
  const list = entries.map(
    ([retrievalReferenceNumber, executionDate, id]) =>
      ({ retrievalReferenceNumber, executionDate, transactionType: { id } }) as LocalTransaction,
  );
  // Months count from 0, so 2 is March and this is 1403/01/01. Both bounds are noon, yet 00:00 and
  // 23:59 must be found: the filter has to widen them to the whole day.
  const noon = new Date(2024, 2, 20, 12);
  const shown = filterHistory(list, { from: noon, to: noon, reference: '', ...filter });
  expect(shown.map((entry) => entry.retrievalReferenceNumber)).toEqual(found);
});
