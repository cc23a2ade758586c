import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { CounterOperation } from '@/api/answers/counter';
import { appSignal } from '@/api/appSignal';
import type { bankApi } from '@/api/bankApi';
import type { preLoginApi } from '@/api/preLoginApi';
import { cartableRows } from '@/api/rows/cartable';
import { preLoginRows } from '@/api/rows/preLogin';
import type { virtualCounterApi } from '@/api/virtualCounterApi';
import type { Outcome } from '@/domain/operation/perform';
import { useSending } from '@/domain/operation/useSending';
import {
  getBalance as getAccountBalance,
  getAccountList,
  setAccountsList,
} from '@/domain/records/lists/accountsListActions';
import { getBalance as getCardBalance, getCardsList } from '@/domain/records/lists/cardsListActions';
import { resourcesI18n } from '@/i18n';
import { cards } from '@/sandbox/books/cards';
import { receipts } from '@/sandbox/books/receipts';
import { balanceOf, balances, transactions } from '@/sandbox/books/transactions';
import { getEtcBalance, getEtcList } from '@/screen/etc/etcActions';
import {
  type Operation,
  ofCounter,
  ofCustomer,
  ofSigners,
  withoutReceipt,
} from '@/screen/operations.testing';
import { asked, bank, fetchMock, login, settle, store } from '@/screen/testing';
import { selectUserAccounts, selectUserCards } from '@/state/selectors';
import { useLogoutEvent } from '@/state/useLogoutEvent';

jest.mock('@/state/navigation', () => ({ useAppNavigation() {}, useBackKey() {} }));
// The test certificate's signature is the text itself.
jest.mock('@/domain/cheques/signInDastine', () => ({
  *signInDastine(signature: string): Generator {
    return yield Promise.resolve({ signature });
  },
}));

// Notes which of the rows that are marked `once` have not been sent yet.
jest.mock('@/api/rows', () => {
  const rows = jest.requireActual('@/api/rows');
  const untried = new Set();
  function once(row: (...values: unknown[]) => unknown) {
    const noted = (...values: unknown[]) => {
      untried.delete(noted);
      return row(...values);
    };
    // A failure shows the name.
    untried.add(Object.defineProperty(noted, 'name', { value: String(row) }));
    return rows.once(noted);
  }
  return { ...rows, once, untried };
});

const { t } = resourcesI18n;
const operations = [...ofCustomer, ...ofSigners, ...ofCounter];
const REASON = 'Not today';

/** How the bank deals with the operation, and what its customer has to read of it. */
const ends = { answer: 'accepted', refusal: 'refused', lost: 'unknown', '401': 'refused' } as const;
type End = keyof typeof ends;

/** What becomes of every later request. In the end there is always a logout. */
const sequels = {
  'a good line': undefined,
  'a dead line': () => Promise.reject(new TypeError('Offline')),
  'a 401': async () => new Response('', { status: 401 }),
  "a Wi-Fi's login page": async () => new Response('<html></html>'),
};
type Sequel = keyof typeof sequels;

function arrange(path: string, end: End, sequel: Sequel) {
  const askBank = fetchMock.getMockImplementation() as typeof fetch;
  const answerLater = sequels[sequel];
  if (answerLater)
    fetchMock.mockImplementation((...request) =>
      asked().slice(0, -1).includes(path) ? answerLater() : askBank(...request),
    );
  if (end !== 'answer')
    bank.upsets.push({ kind: end, path, answer: { message: REASON, extendedMessage: REASON } });
}

/** Every balance that a page shows, beside what the bank has. */
function shownBalances() {
  const { account, card, etc } = store.getState();
  const accountOf = (number: string) => cards(bank).find((one) => one.number === number)?.account ?? number;
  return [
    ...account.accounts,
    ...card.userCards,
    ...selectUserAccounts(store.getState()),
    ...selectUserCards(store.getState()),
    ...etc.etcList.map(({ balance, etcSerial }) => ({ balance, number: etcSerial })),
  ]
    .filter(({ balance }) => typeof balance === 'number')
    .map(({ balance, number }) => ({ number, balance, truth: Number(balanceOf(bank, accountOf(number))) }));
}

/** The customer has looked at all their balances, or at one. */
async function revealBalances(areAll: boolean) {
  const { dispatch } = store;
  const accounts = await dispatch(getAccountList());
  dispatch(setAccountsList(accounts));
  await dispatch(getAccountBalance(accounts[0].id));
  expect(shownBalances().length).toBeGreaterThan(0);
  if (!areAll) return;
  const ownCards = await dispatch(getCardsList());
  await dispatch(getEtcList());
  await Promise.allSettled([
    ...accounts.map(({ id }) => dispatch(getAccountBalance(id))),
    ...ownCards.map(({ id }) => dispatch(getCardBalance(id))),
    ...store.getState().etc.etcList.map(({ etcSerial }) => dispatch(getEtcBalance(etcSerial))),
  ]);
}

const readings = new Map([
  [t('common.acceptedTitle'), 'accepted'],
  [t('main.OPFailed'), 'refused'],
  [t('common.outcomeUnknownTitle'), 'unknown'],
]);

/** What the alert over the app says, if it is open. */
function readAlert() {
  const { showError, noticeTitle, errorText } = store.getState().common;
  return showError ? [readings.get(noticeTitle) ?? errorText] : [];
}

/** What the stored receipt says, if there is one. */
function readReceipt() {
  const { receipt, transferMoney } = store.getState();
  if (transferMoney.transactionReceipt.keyValues)
    return transferMoney.transactionReceiptStatus ? 'accepted' : 'refused';
  if (receipt.receiptDetails.receipt.length === 0) return undefined;
  return receipt.receiptDetails.isError ? 'refused' : 'accepted';
}

/**
 * Taps twice, reopens the lock while the order is out, and taps again unless the bank has refused. Gives all that
 * the customer reads of the outcome: at first, and after a logout.
 */
async function confirm([, path, , prepare]: Operation, end: End, sequel: Sequel) {
  await login('demo');
  const order = await prepare();
  await revealBalances(sequel === 'a good line');
  const before = { transactions: transactions(bank).length, receipts: receipts(bank).length };
  fetchMock.mockClear();
  arrange(path, end, sequel);

  let outcome: Outcome | undefined;
  const [onReceipt, onUnknown, onLogout] = [jest.fn(), jest.fn(), jest.fn()];
  const send = async () => (outcome = await store.dispatch(order));
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
  renderHook(useLogoutEvent, { wrapper });
  appSignal.add(onLogout);
  const page = renderHook(() => useSending({ send, onUnknown, onReceipt }), { wrapper }).result;
  act(() => {
    page.current.confirm();
    page.current.confirm();
    page.current.reopen();
    page.current.confirm();
  });
  await settle();
  if (outcome?.end !== 'refused') act(() => void page.current.confirm());
  await settle();

  const moved = transactions(bank).slice(before.transactions);
  expect([...balances(bank).values()].reduce((sum, balance) => sum + balance)).toBe(0n);
  expect(receipts(bank).length - before.receipts).toBeLessThan(2);
  expect(asked().filter((one) => one === path)).toHaveLength(1);
  if (outcome) expect(shownBalances().filter(({ balance, truth }) => balance !== truth)).toEqual([]);

  const read = readAlert();
  // A logout closes the page, and with it what the page says.
  if (onLogout.mock.calls.length === 0) {
    const { isModalVisible, title } = page.current.dialog.props;
    if (isModalVisible) read.push(readings.get(title) ?? title);
    if (onReceipt.mock.calls.length === 0) expect(readReceipt()).toBeUndefined();
    else if (!withoutReceipt.test(path)) read.push(readReceipt() ?? 'an empty receipt');
    // A toast has said it, and for some a dialog too.
    else if (read.length === 0) read.push('accepted');
    act(() => appSignal.dispatch('LOGOUT'));
  }
  const atLogin = readAlert();
  act(() => page.current.dialog.props.onDismiss?.());
  expect(onUnknown).toHaveBeenCalledTimes(outcome?.end === 'unknown' ? 1 : 0);
  return { read, atLogin, rials: moved.reduce((sum, { amount }) => sum + Number(amount), 0) };
}

describe.each(operations)('%s goes out once', (...operation) => {
  const [name, , rials] = operation;
  const isAtCounter = ofCounter.some(([other]) => other === name);
  const cases = (['answer', 'refusal', 'lost'] as const).flatMap((end) =>
    (Object.keys(sequels) as Sequel[]).map((sequel) => ({ end, sequel })),
  );

  test.each([...cases, { end: '401', sequel: 'a good line' } as const])(
    'and its customer reads the true outcome, and nothing else: $end, then $sequel',
    async ({ end, sequel }) => {
      // Nobody has logged in at the counter, so there a 401 says nothing of the payment.
      const truth = end === '401' && isAtCounter ? 'unknown' : ends[end];
      expect(await confirm(operation, end, sequel)).toEqual({
        read: [truth],
        atLogin: [truth],
        rials: end === 'answer' || end === 'lost' ? rials : 0,
      });
    },
  );
});

describe('no way leads round the road:', () => {
  // After the table, whose runs it counts.
  test('every row that is marked `once` has been tried above, unless no page sends it', () => {
    const { untried } = jest.requireMock<{ untried: Set<unknown> }>('@/api/rows');
    expect(untried).toEqual(
      new Set([cartableRows.doBatchDashboardTransaction, preLoginRows.openAccountPayment]),
    );
  });

  // It is the type check that fails here.
  test('every row that answers with a transaction is marked `once`', () => {
    type Unmarked<Api> = keyof {
      [Name in keyof Api as Api[Name] extends (...values: never) => Promise<{ data: Transaction }>
        ? Name
        : never]: true;
    };
    type Transaction = Pick<CounterOperation, 'transactionId' | 'transactionType'>;
    const unmarked: Record<
      Unmarked<typeof bankApi> | Unmarked<typeof virtualCounterApi> | Unmarked<typeof preLoginApi>,
      true
    > = {};
    expect(unmarked).toEqual({});
  });
});
