/*
 * Follows a payment from the order to its outcome against the sandbox bank, and compares what the
 * app says with what the bank has booked. The first group dispatches `operate` directly and checks
 * its `end`, the stored receipt and `onDone`. The other two press the button of a `Confirmation`
 * and look at the pages and notices that follow. Upsets make a chosen path fail, and `hold` keeps
 * an answer back so that something can happen in between. An upset or a hold must be in place
 * before the order is sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appSignal } from '@/api/appSignal';
import { bankApi } from '@/api/bankApi';
import { timeoutFlag } from '@/api/timeoutFlag';
import { pages } from '@/app/navigation/pages';
import { goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { logFault } from '@/platform/faultLog';
import { PIN } from '@/sandbox/books/accounts';
import { transactions } from '@/sandbox/books/transactions';
import type { Upset } from '@/sandbox/upsets';
import { actFor, asked, bank, fetchMock, hold, login, logout, settle, store } from '@/screen/testing';
import { alertFailure } from '@/state/askBank';
import { profileActions } from '@/state/slices/profile';
import { useLogoutEvent } from '@/state/useLogoutEvent';
import { TokenManager } from '@/storage';
import { Confirmation } from './Confirmation';
import { operate, receiptOf } from './operate';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use an outer variable only if
 * the name starts with `mock`. The set contains the handlers registered at the moment, so its size
 * tells whether something more holds the back key.
 */
const mockBackKey = new Set<unknown>();
jest.mock('@/platform/backKey', () => ({
  onBackKey: (handler: unknown) => {
    mockBackKey.add(handler);
    return () => mockBackKey.delete(handler);
  },
}));

const { t } = resourcesI18n;
const PAY = 'TransferMoney/Internal/DoTransfer';
const RECEIPT = 'AccountTransferMoney/GetReceiptDetails';
/** A program error waits in it. */
const nothing = null as unknown as string;
const rows = [{ label: 'Own row', value: '50000' }];
const onDone = jest.fn();

/**
 * Nothing is sent until the result is dispatched, so a test can prepare the bank first. Each call
 * makes a new order.
 */
const pay = (accountNumber = '1209985041') =>
  operate(
    {
      type: 'transfer',
      name: 'TransferScreen.accountToAccountTransfer',
      unknownText: 'common.outcomeUnknown',
      send: () => bankApi.doInternalTransfer({ accountNumber, accountPin: PIN }, '1234567890', '50000'),
      readReceipt: receiptOf('internal'),
      ownRows: () => rows,
    },
    { onDone },
  );

function Payment() {
  // Makes the page react to the LOGOUT signal, which the last group relies on.
  useLogoutEvent();
  return <Confirmation title="Payment" rows={rows} send={() => store.dispatch(pay())} onUnknown={null} />;
}
// One place in each of the two stacks.
Object.assign(pages, { blockCard: Payment, removeAccountFromCard: Payment });

/** A fault that isn't expected fails its test. */
function expectFault() {
  // Exactly one fault is expected. Clearing the mock then keeps it from counting as an unexpected
  // one.
  expect(logFault).toHaveBeenCalledTimes(1);
  jest.mocked(logFault).mockClear();
}

let before: number;
/**
 * The books may hold transactions from the start, so payments are counted as the growth since
 * `before`.
 */
const payments = () => transactions(bank).length - before;
const stored = () => store.getState().receipt.receiptDetails;
const button = () => screen.getByRole('button', { name: t('main.confirm') });

beforeEach(async () => {
  onDone.mockClear();
  await login('company');
  before = transactions(bank).length;
});

describe('an order', () => {
  // The last column is what the bank booked, whatever the app was told. A lost answer leaves 1
  // payment and an error status 0, and since the app can't tell these apart, both end as
  // 'unknown'.
  test.each<[string, Upset[], string, number]>([
    ['is carried out', [], 'done', 1],
    ['is refused', [{ kind: 'refusal', path: PAY }], 'refused', 0],
    ['gets no answer', [{ kind: 'lost', path: PAY }], 'unknown', 1],
    ['gets an error status', [{ kind: '500', path: PAY }], 'unknown', 0],
    ['gets no verdict', [{ kind: 'refusal', path: PAY, answer: { isSuccessful: null } }], 'unknown', 0],
    [
      'is refused, with a receipt that is not found',
      [{ kind: 'refusal', path: PAY, answer: { transactionTypeString: 'AccountTransferMoney' } }],
      'refused',
      0,
    ],
  ])('that %s', async (_, upsets, end, paid) => {
    bank.upsets.push(...upsets);
    expect(await store.dispatch(pay())).toMatchObject({ end });
    expect(payments()).toBe(paid);
    // One request, also when the outcome is unknown: sending the order again could pay twice.
    expect(asked().filter((path) => path === PAY)).toHaveLength(1);
    expect(onDone).toHaveBeenCalledTimes(end === 'done' ? 1 : 0);
    expect(stored().receipt.length > 0).toBe(end === 'done');
  });

  test("whose answer is a gateway's page, or runs out of time, has an unknown outcome", async () => {
    const unknown = { end: 'unknown', text: t('common.outcomeUnknown') };
    // A `Response` has status 200 unless told otherwise, so it is the body that makes this answer
    // unreadable.
    fetchMock.mockResolvedValueOnce(new Response('<html>Busy</html>'));
    expect(await store.dispatch(pay())).toEqual(unknown);
    fetchMock.mockRejectedValueOnce(new Error('The request timed out'));
    expect(await store.dispatch(pay())).toEqual(unknown);
    // A payment that runs out of time tells its own outcome and must not raise the general timeout
    // flag as well.
    expect(timeoutFlag.showtimeoutd).toBe(false);
  });

  test('that needs another signature waits, and is not in force', async () => {
    await actFor(41);
    // The account is one that the customer acts on for company 41. The bank accepts the order but
    // books nothing, so `onDone` must not run either.
    expect(await store.dispatch(pay('1500410081'))).toMatchObject({ end: 'waiting' });
    expect(stored()).toMatchObject({ hasWorkflow: true, workflowDescription: expect.stringMatching(/\S/) });
    expect([payments(), onDone.mock.calls.length]).toEqual([0, 0]);
  });

  test('that is refused with a receipt ends on that receipt', async () => {
    // A first payment is carried out to get a transaction that has a receipt. The refusal below
    // then names its id, which turns 'refused' into 'failed'.
    await store.dispatch(pay());
    const answer = {
      transactionTypeString: 'AccountTransferMoney',
      transactionId: transactions(bank).at(-1)?.id,
    };
    bank.upsets.push({ kind: 'refusal', path: PAY, answer });
    expect(await store.dispatch(pay())).toMatchObject({ end: 'failed' });
    expect(stored().isError).toBe(true);
    // The one call belongs to the first payment; the refused one adds none.
    expect(onDone).toHaveBeenCalledTimes(1);
  });

  test.each(['refusal', 'lost', '500'] as const)(
    'stays done when its receipt is unreadable: %s',
    async (kind) => {
      bank.upsets.push({ kind, path: RECEIPT });
      expect(await store.dispatch(pay())).toMatchObject({ end: 'done' });
      expect(stored().isError).toBe(false);
      // The phone makes up the receipt from `ownRows` and the transaction's id in the answer to
      // the payment.
      expect(stored().receipt.map(({ value }) => value)).toEqual(
        expect.arrayContaining(['50000', String(transactions(bank).at(-1)?.id)]),
      );
    },
  );

  test('has a receipt of the phone after 15 seconds without that of the bank', async () => {
    const late = hold(RECEIPT);
    // The clock is replaced before the order starts, so that its time limit runs on the fake one.
    // The real clock returns before the late answer is let go.
    jest.useFakeTimers();
    const outcome = store.dispatch(pay());
    await jest.advanceTimersByTimeAsync(15_000);
    expect(await outcome).toMatchObject({ end: 'done' });
    jest.useRealTimers();
    const { receipt } = stored();
    await late.release();
    // `toBe` compares the list itself: the bank's late receipt must not replace the one already
    // stored, not even with equal rows.
    expect(stored().receipt).toBe(receipt);
  });

  // Both failures come before a request exists, so 'refused' is certain and 'unknown' would be
  // needlessly strict.
  test('that fails before it has gone out may be tried again, and a program error is reported', async () => {
    const failed = { end: 'refused', text: t('main.OPFailed') };
    jest.spyOn(TokenManager, 'getToken').mockRejectedValueOnce(new Error('The keychain is locked'));
    expect(await store.dispatch(pay())).toMatchObject(failed);
    // Calling `trim` on null throws while the argument is worked out, before `blockCard` is
    // reached.
    const send = () => bankApi.blockCard(nothing.trim());
    const order = operate({
      type: 'transfer',
      name: 'main.transfer',
      unknownText: 'common.outcomeUnknown',
      send,
    });
    expect(await store.dispatch(order)).toMatchObject(failed);
    expect(asked()).not.toContain(PAY);
    // One fault for two failures: the locked keychain is not logged, the program error is.
    expectFault();
  });

  test('that is refused without a word is not blamed on the connection', async () => {
    bank.upsets.push({ kind: 'refusal', path: PAY, answer: { message: null, extendedMessage: null } });
    expect(await store.dispatch(pay())).toMatchObject({ end: 'refused', text: t('common.serverError') });
  });

  test('stays done when the phone fails to make its receipt', async () => {
    const order = {
      type: 'transfer',
      name: 'main.transfer' as const,
      unknownText: 'common.outcomeUnknown' as const,
      send: () =>
        bankApi.doInternalTransfer({ accountNumber: '1209985041', accountPin: PIN }, '1234567890', '50000'),
      // The callback throws on the first row, when the payment has already been booked. The
      // outcome must stay 'done', or the customer might pay again.
      ownRows: () => rows.filter(() => nothing.trim()),
    };
    expect(await store.dispatch(operate(order))).toMatchObject({ end: 'done' });
    expectFault();
  });

  // The refusal decides, not `hasWorkflow`: the end is 'failed' and not 'waiting'. The bank's
  // sentence is stored unchanged, with no words about signatures added.
  test("that is refused though it speaks of signatures has failed, in the bank's words alone", async () => {
    const answer = {
      hasWorkflow: true,
      message: 'No such day',
      transactionTypeString: 'AccountTransferMoney',
    };
    bank.upsets.push(
      { kind: 'refusal', path: PAY, answer },
      { kind: 'refusal', path: RECEIPT, answer: { keyValues: rows, description: 'No such day' } },
    );
    expect(await store.dispatch(pay())).toMatchObject({ end: 'failed' });
    expect(stored()).toMatchObject({ isError: true, hasWorkflow: true, workflowDescription: 'No such day' });
    expect(onDone).not.toHaveBeenCalled();
  });

  test.each([
    ['logout', logout],
    [
      'profile switch',
      () => store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: 41 }, { sagas: true })),
    ],
  ])('stores nothing after a %s in the middle', async (_, leave) => {
    const answer = hold(PAY);
    store.dispatch(pay());
    // Waits until the bank has the request. Leaving earlier could stop the payment, and the test
    // would prove nothing.
    await answer.asked();
    await act(async () => void leave());
    await answer.release();
    // The money has moved, but the receipt belongs to a login or profile that is gone, so the list
    // stays empty.
    expect([payments(), stored().receipt]).toEqual([1, []]);
  });
});

describe('a confirmation', () => {
  test.each(['blockCard', 'removeAccountFromCard'] as const)(
    'in the place of %s pays once, holds the page meanwhile, and is gone behind its receipt',
    async (route) => {
      await openPage(route);
      const answer = hold(PAY);
      // Counted with the page already open, so the one handler more is there because of the
      // running payment.
      const keyHolders = mockBackKey.size;
      const confirm = button();
      // Both presses fall into one `act`, before the page is drawn again. A button that is merely
      // drawn as disabled would let the second one through.
      act(() => {
        fireEvent.press(confirm);
        fireEvent.press(confirm);
      });
      await answer.asked();
      expect(mockBackKey.size).toBe(keyHolders + 1);
      expect(screen.queryByLabelText(t('common.goBack'))).toBeNull();

      await answer.release();
      expect([pageInFront(), payments()]).toEqual(['receiptScreen', 1]);
      await goBack();
      // Going back from the receipt skips the confirmation, so the same payment can't be confirmed
      // again.
      expect(pageInFront()).toBe('login');
    },
  );

  // The upset is used up by the first press. The second goes through, which shows that a plain
  // refusal unlocks the button.
  test("opens again after a plain refusal, which it tells in the bank's words", async () => {
    await openPage('blockCard');
    bank.upsets.push({ kind: 'refusal', path: PAY, answer: { message: 'Wrong PIN' } });
    await press(t('main.confirm'));
    expect(screen.getByText('Wrong PIN')).toBeOnTheScreen();
    await press(t('main.ok'));
    await press(t('main.confirm'));
    expect([pageInFront(), payments()]).toEqual(['receiptScreen', 1]);
  });

  test('keeps the whole app still meanwhile, and whatever closes its page, the outcome is told', async () => {
    await openPage('blockCard');
    const answer = hold(PAY);
    await press(t('main.confirm'));
    expect(screen.getByRole('status', { name: t('main.pleaseWait') })).toBeOnTheScreen();
    // Takes the page away although the payment holds it. The wait covers the app until the answer
    // comes, and a notice then tells what the closed page no longer can.
    await goBack();
    await answer.release();
    expect(screen.queryByLabelText(t('main.pleaseWait'))).toBeNull();
    expect(screen.getByText(t('common.acceptedUnseen'))).toBeOnTheScreen();
  });

  test('stays shut after a lost answer, says why, and lets the customer leave', async () => {
    await openPage('blockCard');
    bank.upsets.push({ kind: 'lost', path: PAY });
    await press(t('main.confirm'));
    // Of a balance, say, that was asked for before. It would pass for the payment's.
    act(() => void store.dispatch(alertFailure(t('common.noInternet'))));
    // The alert of another request is held back while the lost payment has its own message to
    // give.
    expect(screen.queryByText(t('common.noInternet'))).toBeNull();
    await press(t('main.ok'));
    expect(screen.getByText(t('common.outcomeUnknown'))).toBeOnTheScreen();
    // The bank did book this payment. The explanation outlives the dialog and the button stays
    // disabled, for a second press could pay twice; only the way back is open.
    expect(button()).toBeDisabled();
    await press(t('common.goBack'));
    expect([pageInFront(), payments()]).toEqual(['login', 1]);
  });
});

describe('a logout', () => {
  // Lists which of the three notices are on the screen, so comparing with a list of one also rules
  // out the other two.
  const notices = () =>
    (['common.acceptedUnseen', 'common.refusedUnseen', 'common.outcomeUnknown'] as const).filter((key) =>
      screen.queryByText(t(key)),
    );

  // The same 401 means opposite things. On the payment itself nothing was booked; on the receipt
  // the payment had already been accepted.
  test.each([
    ['for a 401 of the operation itself says that it was not carried out', PAY, 0, ['common.refusedUnseen']],
    ['for a 401 of its receipt says that it was accepted', RECEIPT, 1, ['common.acceptedUnseen']],
  ])('%s', async (_, path, paid, told) => {
    await openPage('blockCard');
    bank.upsets.push({ kind: '401', path });
    await press(t('main.confirm'));
    expect([pageInFront(), payments(), notices()]).toEqual(['login', paid, told]);
  });

  test('while the answer is awaited says that the outcome is unknown, and the next one does not', async () => {
    await openPage('blockCard');
    const answer = hold(PAY);
    await press(t('main.confirm'));
    act(() => appSignal.dispatch('LOGOUT'));
    await answer.release();
    // The bank booked the payment, but the login ended before its answer arrived, so the notice
    // claims neither success nor refusal.
    expect([pageInFront(), payments(), notices()]).toEqual(['login', 1, ['common.outcomeUnknown']]);

    await press(t('common.understood'));
    await login('demo');
    await openPage('blockCard');
    // No payment is under way this time. A notice here would be left over from the earlier login;
    // `settle` gives it time to appear before its absence is checked.
    act(() => appSignal.dispatch('LOGOUT'));
    await settle();
    expect([pageInFront(), notices()]).toEqual(['login', []]);
  });
});
