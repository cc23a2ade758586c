/*
 * Drives the transfer workers through the shared store against a simulated bank, and checks what
 * the state keeps when answers are late, refused or lost. `hold(path)` keeps an answer back: its
 * `asked()` waits for the request, then `release()` lets the answer through or `lose()` loses it.
 * `settle()` lets the started work finish before the state is read. The imported `asked()` is
 * another thing: it lists the paths requested so far.
 */
import { openPage } from '@/app/testing';
import { transferMoneyActions as actions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { pickerActions, selectGovTransferPaymentId } from '@/domain/pickers/pickerSlice';
import { resourcesI18n } from '@/i18n';
import { asked, bank, hold, login, settle, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';

// Jest lifts this above the imports, so the modules under test load with a connection that is
// always there. Only the tests themselves lose an answer.
jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const [maryam, hossein, loan, treasury] = ['1300662108', '3070715592', '7700066210', '6367957012345679'];
const OWNER = 'TransferMoney/Internal/GetDestinationSummary';
const STATUS = 'AccountInfo/GetAccountStatus';
const CONFIGS = 'TransferMoney/Batch/GetConfigs';
/**
 * With this, `setInquiry` and its like put a question to the bank; without it, the workers use the
 * same actions to store the answer. `setLoanStatus` asks without it.
 */
const wish = { sagas: true } as const;

const { dispatch, getState } = store;
const state = () => getState().transferMoney;
const chosen = { type: 'account', identityType: 'destination', loanType: null, isLoan: false } as const;
const choose = (key: string) =>
  dispatch(pickerActions.setSelectedTransferDestination({ ...chosen, key, entity: { number: key } }));
const inquire = (value: string) => dispatch(actions.setInquiry({ type: 'account', value }, wish));
const askStatus = (selectedNumber: string) =>
  dispatch(actions.setLoanStatus({ type: 'account', selectedNumber }));
const confirm = (accountNumber: string) =>
  dispatch(actions.setConfirmTransaction({ type: 'account', model: { accountNumber } }, wish));

beforeEach(() => login('direct'));

// Each row names the path to hold, the action that asks and the place where the answer is kept.
// Three rows and two tests make six runs.
describe.each([
  ['the owner', OWNER, inquire, () => state().inquiry],
  ["the loan's status", STATUS, askStatus, () => getState().loan2.pureLoanStatusPreview],
  ['the confirmation', OWNER, confirm, () => state().confirmTransaction],
])('%s belongs to its destination', (_, path, ask, stored) => {
  test('it stays while that does, and goes with it', async () => {
    choose(loan);
    ask(loan);
    await settle();
    // The same key comes with a new `entity` object here, and the stored answer must survive that.
    choose(loan);
    expect(stored()).toMatchObject({ accountNumber: loan });
    dispatch(pickerActions.clearSelectedTransferDestination());
    expect(stored()).toEqual({});
  });

  test('a late answer is dropped, and no spinner stays', async () => {
    const answer = hold(path);
    choose(loan);
    ask(loan);
    // The request has to be out before the destination changes, or its answer wouldn't be late.
    await answer.asked();
    choose(hossein);
    // The answer is still held at this point, so it is the new choice that ends the waiting.
    expect(Object.values(state().loading)).not.toContain(true);
    await answer.release();
    expect(stored()).toEqual({});
  });
});

test('an inquiry without an answer leaves no former owner', async () => {
  inquire(maryam);
  // An owner must be in the store first, or finding it empty below would prove nothing.
  await settle();
  const answer = hold(OWNER);
  inquire(hossein);
  // The former owner goes as soon as the new question is put, not when its answer fails.
  expect(state().inquiry).toEqual({});
  expect(state().loading.inquiry).toBe(true);
  await answer.lose();
  expect(state()).toMatchObject({
    inquiryErrorMessage: resourcesI18n.t('common.noInternet'),
    loading: { inquiry: false },
  });
});

test("a refused status shows the bank's reason and leaves none of another loan", async () => {
  askStatus(loan);
  await settle();
  bank.upsets.push({ kind: 'refusal', path: STATUS, answer: { extendedMessage: 'Closed' } });
  askStatus('7700071559');
  await settle();
  // After a refusal `fetchLoanStatus` returns without writing either form of the status, so the
  // former loan's must have gone when the question was put.
  expect(getState().loan2).toEqual({ loanStatusPreview: {}, pureLoanStatusPreview: {} });
  expect(getState().common).toMatchObject({ showError: true, errorText: 'Closed' });
});

test('a form that is emptied gets no late confirmation', async () => {
  const answer = hold(OWNER);
  confirm(maryam);
  await answer.asked();
  // Without `wish` this asks nothing. It is what `cancel` dispatches, and the answer under way
  // must find no place afterwards.
  dispatch(actions.setConfirmTransaction({}));
  await answer.release();
  expect(state().confirmTransaction).toEqual({});
});

test('a government payment id counts for its own card only, and goes with it', () => {
  choose(maryam);
  dispatch(actions.setGovTransferPaymentId({ paymentId: '4711', cardNumber: treasury }));
  // The id is stored but withheld, as another destination is chosen. It shows once its own card
  // is.
  expect(selectGovTransferPaymentId(getState())).toBeNull();
  choose(treasury);
  expect(selectGovTransferPaymentId(getState())).toBe('4711');
  // Leaving the id's own card drops it for good, so coming back to that card finds null.
  choose(maryam);
  choose(treasury);
  expect(selectGovTransferPaymentId(getState())).toBeNull();
});

test('a choice inherits nothing of the former one but its tab', () => {
  const entity = { number: loan, id: -1, accountTypeString: 'LO' };
  dispatch(
    pickerActions.setSelectedTransferDestination({
      ...chosen,
      key: loan,
      entity,
      tabKey: 'account',
      isMine: true,
    }),
  );
  // `choose` sends no `tabKey`, so the one expected below is carried over. `isMine` and the former
  // entity's `id` and `accountTypeString` must be gone.
  choose(maryam);
  expect(getState().picker.selectedTransferDestination).toEqual({
    ...chosen,
    key: maryam,
    entity: { number: maryam },
    tabKey: 'account',
  });
});

test("the bank's rules are asked once and outlive a profile switch; the choice doesn't", async () => {
  dispatch(actions.setConfigs({}, wish));
  dispatch(actions.setMinAndMaxValues({}, wish));
  choose(maryam);
  await settle();
  dispatch(profileActions.setCurrentProfile({ commercialCustomerId: null, username: 'direct' }, wish));
  await settle();
  // The rules are asked for again after the switch, yet the count below allows a single request.
  dispatch(actions.setConfigs({}, wish));
  await settle();
  expect(asked().filter((path) => path.endsWith('GetConfigs'))).toHaveLength(1);
  // Compared as numbers, since as text '9' would come after '10'. Were both limits missing, this
  // would be 0 > 0 and fail.
  expect(Number(state().minSatnaAmount)).toBeGreaterThan(Number(state().minPayaAmount));
  expect(getState().picker.selectedTransferDestination.entity).toBeNull();
});

test('rules that the bank has not told are asked for again when the customer leaves the transfers', async () => {
  const leave = () => openPage('accountList');
  bank.upsets.push({ kind: '500', path: CONFIGS });
  await openPage('mainScreen');
  await openPage('transferScreen');
  // An HTTP error is an answer, so `fetchConfig` stores null and not the empty object of a
  // question under way.
  expect(state().configs).toBeNull();

  // Held before leaving, because leaving is what sends the question.
  const lost = hold(CONFIGS);
  await leave();
  // A form that opens now waits for them, but only where it needs them.
  expect(state()).toMatchObject({ configs: {}, loading: { smartPage: false, rules: true } });
  await lost.lose();
  // A lost connection brings back the former rules, and those were null as well.
  expect(state().configs).toBeNull();

  await openPage('transferScreen');
  await leave();
  expect(state().configs).toHaveProperty('noPassLimits');
  await openPage('transferScreen');
  await leave();
  // One request met the error, one was lost and one succeeded. The last opening and leaving add
  // none, as the rules are known by then.
  expect(asked().filter((path) => path === CONFIGS)).toHaveLength(3);
});
