/*
 * Runs the sagas of accounts and cards in the store, against a bank played by the testing helpers.
 * The tests dispatch what the pages would and then wait for the state to change. `bank.upsets`
 * spoils an answer, and `hold` keeps one back until it is released or lost, so that a test can act
 * while a request is under way. All tests share one store, and each begins with a new login.
 */
import { waitFor } from '@testing-library/react-native';
import { actFor, asked, bank, fetchMock, hold, login, logout, settle, store } from '@/screen/testing';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { profileActions } from '@/state/slices/profile';
import { accountActions, accountSlice } from './accountSlice';
import { aocLimitsActions } from './aocLimitsSlice';
import { cardActions, cardSlice } from './cardSlice';

const accounts = () => store.getState().account;
const cards = () => store.getState().card;
const numbers = () => accounts().accounts.map(({ number }) => number);

/**
 * The login begins with the personal profile; `actFor(41)` changes to the company's.
 */
const personal = ['1209985041'];
const companys = ['1500410073', '1500410081', '1500410099'];

async function load() {
  store.dispatch(accountActions.setUserAccounts([], { sagas: true }));
  store.dispatch(cardActions.setUserCards([], { sagas: true }));
  // This relies on the watchers raising both flags at once, before any code or list is fetched.
  // Otherwise the first look could take the state before the load for its end.
  await waitFor(() => expect([accounts().loading, cards().loading]).toEqual([false, false]));
}

beforeEach(() => login('company'));

test('the action types are those that other features and the watchers know', () => {
  // The order counts too, since `Object.values` follows the order of declaration. So does the
  // spelling: the lists have `SAGA_`, the renamings `SAGAS_`.
  expect([...Object.values(accountSlice.types), ...Object.values(cardSlice.types)]).toEqual([
    'DASHBOARD_ACCOUNT/GET_ACCOUNTS',
    'DASHBOARD_ACCOUNT/SAGA_GET_ACCOUNTS',
    'DASHBOARD_ACCOUNT/UPDATE_ACCOUNT_NAME',
    'DASHBOARD_ACCOUNT/SAGAS_UPDATE_ACCOUNT_NAME',
    'DASHBOARD_ACCOUNT/UPDATE_ACCOUNT_BALANCE',
    'DASHBOARD_ACCOUNT/LOADING',
    'DASHBOARD_ACCOUNT/LIST_ERROR',
    'DASHBOARD_CARD/GET_CARDS',
    'DASHBOARD_CARD/SAGA_GET_CARDS',
    'DASHBOARD_CARD/UPDATE_CARD_NAME',
    'DASHBOARD_CARD/SAGAS_UPDATE_CARD_NAME',
    'DASHBOARD_CARD/UPDATE_CARD_BALANCE',
    'DASHBOARD_CARD/LOADING',
    'DASHBOARD_CARD/LIST_ERROR',
  ]);
});

test('loads both lists without balances; a balance is kept by id until the next load', async () => {
  await load();
  expect(accounts()).toMatchObject({ accounts: [{ id: 121, balance: null }], listError: '' });
  expect(cards().userCards).toMatchObject([{ id: 221, balance: null }]);
  // The id is text here and a number in the list: '121' must still find the account 121.
  store.dispatch(accountActions.updateAccountBalanceById('121', 5));
  store.dispatch(dashboard2Actions.updateBalance({ entityId: 221, entityType: 'card' }));
  // This balance comes from the bank, while the account's 5 was put into the store directly.
  await waitFor(() => expect(cards().userCards[0].balance).toBe(61_200_000));
  expect(accounts().accounts[0].balance).toBe(5);
  await load();
  // The new lists come without balances, and `withoutBalance` sets null whatever was known before.
  expect([accounts().accounts[0].balance, cards().userCards[0].balance]).toEqual([null, null]);
});

// With a list on show, a refusal is told in a dialog as well as in `listError`; a 500 is no
// refusal and only sets `listError`. Where the bank's message is empty, some other text must stand
// in for it, hence `/./`.
test.each([
  { kind: 'refusal', answer: { extendedMessage: 'Closed' }, listError: 'Closed', showError: true },
  {
    kind: 'refusal',
    answer: { extendedMessage: '' },
    listError: expect.stringMatching(/./),
    showError: true,
  },
  { kind: '500', listError: expect.stringContaining('اینترنت'), showError: false },
] as const)('a list that fails with $kind $answer says why and keeps the former one', async (failure) => {
  const { kind, listError, showError } = failure;
  await load();
  // An upset spoils one request: the next load fails, and the one after it succeeds and clears
  // `listError`.
  bank.upsets.push({
    kind,
    path: 'AccountList/GetAccounts',
    answer: 'answer' in failure ? failure.answer : {},
  });
  await load();
  expect(accounts()).toMatchObject({ listError, loading: false });
  expect(numbers()).toEqual(personal);
  expect(store.getState().common.showError).toBe(showError);
  await load();
  expect(accounts().listError).toBe('');
});

test('where there is no list yet, the page says in its place why, and no dialog does', async () => {
  bank.upsets.push({
    kind: 'refusal',
    path: 'AccountList/GetAccounts',
    answer: { extendedMessage: 'Closed' },
  });
  // No load has gone before, so `kept` is empty and `fetchList` leaves out the dialog that the
  // test above expects.
  await load();
  expect(accounts().listError).toBe('Closed');
  expect(store.getState().common.showError).toBe(false);
});

test.each([
  ['a load', () => accountActions.setUserAccounts([], { sagas: true }), 'AccountList/GetAccounts'],
  ['a sync', () => dashboard2Actions.syncUserInfo('account'), 'SyncUserInfo'],
  [
    'a refused renaming',
    () => accountActions.updateAccountNameById(1, 'x', { sagas: true }),
    'AccountInfo/ChangeAccountName',
  ],
])('%s that is running at the logout does nothing more', async (_, start, path) => {
  // Held before the dispatch, so that the request is surely under way when the logout comes.
  const answer = hold(path);
  store.dispatch(start());
  await answer.asked();
  logout();
  // Taken after the logout, whose own changes don't count. `toBe` compares the object itself, so
  // even a new state with equal contents would fail.
  const before = store.getState();
  await answer.release();
  expect(store.getState()).toBe(before);
  // A sync would go on to load the accounts, so that is the request which must be absent after it.
  // The other rows look for a sync, which they never start.
  expect(asked()).not.toContain(path === 'SyncUserInfo' ? 'AccountList/GetAccounts' : 'SyncUserInfo');
});

test('after a change of profile nothing of the former one shows, even when the bank refuses the new list', async () => {
  await load();
  // This request belongs to the former profile. Its answer is released last, when it could still
  // overwrite what the new profile has.
  const former = hold('AccountList/GetAccounts');
  store.dispatch(accountActions.setUserAccounts([], { sagas: true }));
  await former.asked();

  // Added only once the former request is out, so that the refusal falls on the new profile's.
  bank.upsets.push({ kind: 'refusal', path: 'AccountList/GetAccounts' });
  const answers = [hold('AccountList/GetAccounts'), hold('CardList/GetCards')];
  await actFor(41);
  store.dispatch(profileActions.runProfileSideEffects());
  await settle();
  // No answer has come yet, so the lists must have been emptied by the change itself, not by the
  // new load.
  expect([numbers(), cards().userCards]).toEqual([[], []]);
  expect(store.getState().common.appLoading).toBe(true);
  for (const answer of [...answers, former]) await answer.release();
  // Card 231 is the company's; the personal profile has 221.
  expect(cards().userCards).toMatchObject([{ id: 231 }]);
  // The new list was refused, and the personal one, which arrived after it, must not fill the gap.
  expect(numbers()).toEqual([]);
  // `startAnew` lifts the veil a second after a load has ended, hence the wait.
  await waitFor(() => expect(store.getState().common.appLoading).toBe(false));

  await load();
  expect(numbers()).toEqual(companys);
});

test('the accounts go on loading when the cards are brought up to date meanwhile', async () => {
  const answers = [hold('SyncUserInfo'), hold('SyncUserInfo')];
  store.dispatch(dashboard2Actions.syncUserInfo('account'));
  // Both actions are of one type and differ only in the payload. If a single watcher took them,
  // this one would end the accounts' sync before its load, and their flag would stay raised.
  store.dispatch(dashboard2Actions.syncUserInfo('card'));
  await settle();
  expect([accounts().loading, cards().loading]).toEqual([true, true]);
  for (const answer of answers) await answer.release();
  await waitFor(() => expect([numbers(), cards().userCards.length]).toEqual([personal, 1]));
  await waitFor(() => expect([accounts().loading, cards().loading]).toEqual([false, false]));
});

test.each(['refusal', '500'] as const)(
  'the list loads without a word although its sync has ended with a %s',
  async (kind) => {
    // `syncUserInfo` asks for the list however the sync has ended, and doesn't look at the
    // outcome, so no error is shown.
    bank.upsets.push({ kind, path: 'SyncUserInfo' });
    store.dispatch(dashboard2Actions.syncUserInfo('card'));
    await waitFor(() => expect(cards().userCards).toHaveLength(1));
    await waitFor(() => expect(cards().loading).toBe(false));
    expect(store.getState().common.showError).toBe(false);
  },
);

test('a renaming shows once the bank has agreed', async () => {
  await load();
  const rename = async () => {
    store.dispatch(cardActions.updateCardNameById(221, 'سفر', { sagas: true }));
    await waitFor(() => expect(cards().loading).toBe(false));
    return cards().userCards[0].name;
  };
  // Spoils only the first of the two renamings: the name stays and an error shows, then the second
  // one goes through with a toast.
  bank.upsets.push({ kind: 'refusal', path: 'CardInfo/EditCardName' });
  expect(await rename()).toBe('کارت شخصی');
  expect(store.getState().common).toMatchObject({ showError: true, toast: { showToast: false } });
  expect(await rename()).toBe('سفر');
  expect(store.getState().common.toast).toMatchObject({ showToast: true, duration: 1500 });
});

test('a renaming that gets no answer says that the connection failed', async () => {
  await load();
  const answer = hold('CardInfo/EditCardName');
  store.dispatch(cardActions.updateCardNameById(221, 'سفر', { sagas: true }));
  // The request ends without any answer. The error must speak of the internet, and the flag must
  // come down all the same.
  await answer.lose();
  expect(store.getState().common).toMatchObject({
    showError: true,
    errorText: expect.stringContaining('اینترنت'),
  });
  expect(cards().loading).toBe(false);
});

// Two answers that must not pass for a balance: a refusal that carries 0, and a page of HTML that
// arrives with status 200.
test.each([
  [
    'refusal',
    () => bank.upsets.push({ kind: 'refusal', path: 'Account/GetBalance', answer: { balance: 0 } }),
  ],
  ["Wi-Fi's login page", () => fetchMock.mockResolvedValueOnce(new Response('<html>Log in</html>'))],
])(
  'a %s in place of a balance that nobody asked for leaves the known one, without a word',
  async (_, upset) => {
    await load();
    store.dispatch(accountActions.updateAccountBalanceById(121, 7));
    // Must follow the load, because `mockResolvedValueOnce` answers whichever request comes next.
    upset();
    store.dispatch(dashboard2Actions.updateBalance({ entityId: 121, entityType: 'account' }));
    // The balance should not change, so there is nothing in the store to wait for; the request
    // itself is the sign that the saga has run.
    await waitFor(() => expect(asked()).toContain('Account/GetBalance'));
    await settle();
    expect(store.getState().common.showError).toBe(false);
    expect(store.getState().dashboard2.balanceLoading).toBe(false);
    expect(accounts().accounts[0].balance).toBe(7);
  },
);

test('limits of one account never stand under another one', async () => {
  const ask = async (aocNumber: string) => {
    const answer = hold('Limits/GetAccountOrCardLimits');
    store.dispatch(
      aocLimitsActions.getAocLimits(
        { aocNumber, serviceType: 'Account_Transfer', isCard: false },
        { sagas: true },
      ),
    );
    // The answer is held to make this moment visible: the former limits are gone before the new
    // ones come.
    await waitFor(() => expect(store.getState().aocLimits).toEqual({ aocLimits: [], aocLimitLoading: true }));
    await answer.release();
    expect(store.getState().aocLimits.aocLimitLoading).toBe(false);
    return store.getState().aocLimits.aocLimits;
  };
  expect(await ask(personal[0])).toMatchObject({ totalAllowedTransactionCount: 50 });
  // No limits come for this number, and the 50 of the account before must not be left standing.
  expect(await ask('0000000000')).toEqual([]);
  expect(store.getState().common.showError).toBe(true);
});
