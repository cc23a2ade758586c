import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { CounterOperation } from '@/api/answers/counter';
import { appSignal } from '@/api/appSignal';
import type { bankApi } from '@/api/bankApi';
import type { preLoginApi } from '@/api/preLoginApi';
import { cartableRows } from '@/api/rows/cartable';
import { preLoginRows } from '@/api/rows/preLogin';
import { untold } from '@/api/untold';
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
import type { Upset } from '@/sandbox/upsets';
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
    untried.add(noted);
    return rows.once(noted);
  }
  return { ...rows, once, untried };
});

const { t } = resourcesI18n;
const operations = [...ofCustomer, ...ofSigners, ...ofCounter];
const REASON = 'Not today';

/** What becomes of every request that follows the operation's own. */
const afterwards = {
  'no receipt': () => Promise.reject(new TypeError('Offline')),
  '401 for the receipt': async () => new Response('', { status: 401 }),
};
type Trouble = Upset['kind'] | keyof typeof afterwards | 'none';

function arrange(trouble: Trouble, path: string) {
  const askBank = fetchMock.getMockImplementation() as typeof fetch;
  if (trouble === 'no receipt' || trouble === '401 for the receipt')
    fetchMock.mockImplementation((...request) =>
      asked().slice(0, -1).includes(path) ? afterwards[trouble]() : askBank(...request),
    );
  else if (trouble !== 'none')
    bank.upsets.push({ kind: trouble, path, answer: { message: REASON, extendedMessage: REASON } });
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

/** The customer has looked at all their balances. */
async function revealBalances() {
  const { dispatch } = store;
  const accounts = await dispatch(getAccountList());
  dispatch(setAccountsList(accounts));
  const ownCards = await dispatch(getCardsList());
  await dispatch(getEtcList());
  const tags = store.getState().etc.etcList.map(({ etcSerial }) => dispatch(getEtcBalance(etcSerial)));
  await Promise.allSettled([
    ...accounts.map(({ id }) => dispatch(getAccountBalance(id))),
    ...ownCards.map(({ id }) => dispatch(getCardBalance(id))),
    ...tags,
  ]);
  expect(shownBalances().length).toBeGreaterThan(0);
}

/** Taps twice, reopens the lock while the order is out, and taps again unless the bank has refused. */
async function confirm([, path, , prepare]: Operation, trouble: Trouble) {
  await login('demo');
  const order = await prepare();
  await revealBalances();
  const before = { transactions: transactions(bank).length, receipts: receipts(bank).length };
  fetchMock.mockClear();
  untold.clear();
  arrange(trouble, path);

  let outcome: Outcome | undefined;
  let atLogout: string[] | undefined;
  const [onReceipt, onUnknown] = [jest.fn(), jest.fn()];
  appSignal.removeAll();
  appSignal.add(() => (atLogout ??= [...untold.values()]));
  const send = async () => (outcome = await store.dispatch(order));
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
  const lock = renderHook(() => useSending({ send, onUnknown, onReceipt }), { wrapper }).result;
  act(() => {
    lock.current.confirm();
    lock.current.confirm();
    lock.current.reopen();
    lock.current.confirm();
  });
  await settle();
  if (outcome?.end !== 'refused') act(() => void lock.current.confirm());
  await settle();

  const { receipt, transferMoney } = store.getState();
  const moved = transactions(bank).slice(before.transactions);
  expect([...balances(bank).values()].reduce((sum, balance) => sum + balance)).toBe(0n);
  expect(receipts(bank).length - before.receipts).toBeLessThan(2);
  expect(asked().filter((one) => one === path)).toHaveLength(1);
  if (outcome) expect(untold.size).toBe(0);
  if (outcome) expect(shownBalances().filter(({ balance, truth }) => balance !== truth)).toEqual([]);
  const { isModalVisible, title, message, onDismiss } = lock.current.dialog.props;
  act(() => onDismiss?.());
  expect(onUnknown).toHaveBeenCalledTimes(outcome?.end === 'unknown' ? 1 : 0);
  return {
    end: outcome?.end,
    rials: moved.reduce((sum, { amount }) => sum + Number(amount), 0),
    /** What a logout found that it had to tell. */
    atLogout,
    dialog: isModalVisible ? { title, message } : undefined,
    receiptsOpened: onReceipt.mock.calls.length,
    /** What the stored receipt says, where the operation ends on one. */
    showsSuccess: transferMoney.transactionReceipt.keyValues
      ? transferMoney.transactionReceiptStatus
      : receipt.receiptDetails.receipt.length
        ? !receipt.receiptDetails.isError
        : undefined,
  };
}

describe.each(operations)('%s goes out once', (...operation) => {
  const [name, path, rials] = operation;
  const isAtCounter = ofCounter.some(([other]) => other === name);
  const hasReceipt = !withoutReceipt.test(path);
  const noWord = { dialog: undefined, receiptsOpened: 0, showsSuccess: undefined };

  test.each(['none', 'no receipt'] as const)(
    'and is told as done, with the trouble "%s"',
    async (trouble) => {
      const told = await confirm(operation, trouble);
      expect(told).toMatchObject({ end: 'done', rials, dialog: undefined, receiptsOpened: 1 });
      if (hasReceipt) expect(told.showsSuccess).toBe(true);
    },
  );

  test('and is of unknown outcome when the answer is lost', async () => {
    const told = await confirm(operation, 'lost');
    expect(told).toMatchObject({ end: 'unknown', rials, receiptsOpened: 0 });
    expect(told.dialog?.title).toBe(t('common.outcomeUnknownTitle'));
    if (hasReceipt) expect(told.showsSuccess).toBeUndefined();
  });

  test("and is told as refused, on a receipt or in the bank's words", async () => {
    const told = await confirm(operation, 'refusal');
    expect(told).toMatchObject(
      told.end === 'failed'
        ? { rials: 0, dialog: undefined, receiptsOpened: 1, showsSuccess: false }
        : {
            end: 'refused',
            rials: 0,
            receiptsOpened: 0,
            dialog: { title: t('main.OPFailed'), message: REASON },
          },
    );
  });

  test('and a 401 ends the login, or else lets the page go', async () => {
    // The cartable's item is signed by then, which the logout has to say.
    const atLogout = path.endsWith('DoDashboardTransaction') ? ['unanswered'] : [];
    expect(await confirm(operation, '401')).toMatchObject(
      isAtCounter ? { end: 'unknown', rials: 0 } : { ...noWord, end: undefined, rials: 0, atLogout },
    );
  });

  if (hasReceipt && !isAtCounter)
    test('and a 401 for its receipt leaves the logout to say that it was accepted', async () => {
      const told = await confirm(operation, '401 for the receipt');
      expect(told).toMatchObject({ ...noWord, rials, atLogout: ['accepted'] });
    });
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
    const excused: Record<
      Unmarked<typeof bankApi> | Unmarked<typeof virtualCounterApi> | Unmarked<typeof preLoginApi>,
      string
    > = {
      registerOtp: 'A token costs nothing, and each request needs a code of its own.',
    };
    expect(Object.keys(excused)).toHaveLength(1);
  });
});
