/*
 * Checks the older lists of accounts and cards at two levels. The first group feeds plain actions
 * to each reducer, with no store, and runs the same tests over both listings. The second group
 * works through the real store against a test bank whose answers can be held back, so that a
 * change of profile or a logout can fall between a request and its answer. It also compares the
 * older slices with the newer ones, which must agree on balances.
 */
import { actFor, bank, hold, login, logout, settle, store } from '@/screen/testing';
import { RESET_FACTORY } from '@/state/lifetime';
import { selectUserAccounts, selectUserCards } from '@/state/selectors';
import { profileActions } from '@/state/slices/profile';
import { secureStorage } from '@/storage';
import { accountActions } from '../accountSlice';
import { balanceMoved } from '../balanceActions';
import { cardActions } from '../cardSlice';
import * as accountsListActions from './accountsListActions';
import { accountListing, accountsListScreen } from './accountsListScreenSlice';
import * as cardsListActions from './cardsListActions';
import { cardListing, cardsListScreen } from './cardsListScreenSlice';
import { getAccountSourceList } from './getAccountSourceList';
import { isBalanceRunning } from './listSlice';

const item = (id: number, number: string, uuid: string) => ({
  id,
  number,
  uuid,
  type: 'Current',
  balance: null,
});

// Each test below runs twice. It may name fields and action types only through `listing`, because
// the two slices call the same things differently.
describe.each([
  {
    kind: 'accounts',
    listing: accountListing,
    reducer: accountsListScreen,
    rename: accountActions.updateAccountNameById,
  },
  { kind: 'cards', listing: cardListing, reducer: cardsListScreen, rename: cardActions.updateCardNameById },
])('the older list of $kind', ({ listing, reducer, rename }) => {
  const { list, filtered, balances, types, ownName, on } = listing;
  // biome-ignore lint/suspicious/noExplicitAny: the two slices name their fields differently
  type State = any;
  // The explicit `undefined` makes the reducer start from its initial state. Without it, `reduce`
  // would take the first action for the state.
  const run = (...actions: { type: string; payload?: unknown }[]): State =>
    actions.reduce<State>(reducer as State, undefined);
  const set = (uuid: string, ...items: object[]) => ({
    type: on.set,
    payload: { uuid, [list]: items, [types]: ['all'] },
  });
  const numbers = (state: State) => state[list].map(({ number }: { number: string }) => number);

  // The second customer's 22 pushes out the first one's, since new items come first and the first
  // of each number stays. The last set puts 11 ahead of the kept 33 and 22, and its repeated 11
  // counts once.
  test("replaces one customer's items, and gives a shared number to whoever loaded it last", () => {
    const state = run(
      set('null#a', item(1, '11', 'null#a'), item(2, '22', 'null#a')),
      set('5#a', item(3, '33', '5#a'), item(4, '22', '5#a')),
      set('null#a', item(1, '11', 'null#a'), item(1, '11', 'null#a')),
    );
    expect(numbers(state)).toEqual(['11', '33', '22']);
    expect(state[balances]).toEqual({ 11: null, 22: null, 33: null });
  });

  // 12 is also the beginning of 123, so marks must be compared as whole entries. ",123,12" becomes
  // ",123," after the answer for 12, which comes as a text though it was asked for as a number.
  // The failure of 3 finds neither a mark nor an item and changes nothing.
  test('an answer ends the mark of its own id only', () => {
    const state = run(
      set('null#a', item(12, '11', 'null#a')),
      ...[123, 12].map((id) => ({ type: on.balanceLoading, payload: { id } })),
      { type: on.balance, payload: { id: '12', balance: 500 } },
      { type: on.balanceFailed, payload: { id: 3 } },
    );
    expect([123, 12].map((id) => isBalanceRunning(state.getBalanceLoading, id))).toEqual([true, false]);
    expect(state[balances]).toEqual({ 11: 500 });
  });

  // 70000 - 50000 leaves 20000 for 11. The balance of 22 was never told, and 99 isn't in the list
  // at all: both end as null, not as -50000.
  test('a payment moves a known balance and leaves an unknown one unknown', () => {
    const paid = (accountNumber: string) => ({
      type: on.balanceChange,
      payload: { accountNumber, balance: '-50000' },
    });
    const state = run(
      set('null#a', item(1, '11', 'null#a'), item(2, '22', 'null#a')),
      { type: on.balance, payload: { id: 1, balance: 70000 } },
      ...['11', '22', '99'].map(paid),
    );
    expect(state[balances]).toEqual({ 11: 20000, 22: null, 99: null });
  });

  // `filtered` holds its own array of items, so a rename that changed only the whole list would
  // leave the old name on a filtered page.
  test('a new name shows in the whole list and in what was found', () => {
    const own = item(1, '11', 'null#a');
    const found = { type: on.filter, payload: { [filtered]: [own] } };
    const state = run(set('null#a', own), found, rename(1, 'سفر'));
    expect([state[list][0], state[filtered][0]]).toMatchObject([{ [ownName]: 'سفر' }, { [ownName]: 'سفر' }]);
  });

  // An owner that ends in "#undefined" has no name, so its items are refused. The reset keeps the
  // list, but not `getBalanceLoading`: a mark that stayed would have no answer left to end it.
  test('takes nothing that was loaded before the customer had a name, and a logout ends what was under way', () => {
    const nameless = item(1, '11', 'null#undefined');
    const state = run(
      set('null#undefined', nameless),
      set('null#a', item(2, '22', 'null#a')),
      { type: on.balanceLoading, payload: { id: 2 } },
      { type: RESET_FACTORY },
    );
    expect(numbers(state)).toEqual(['22']);
    expect(isBalanceRunning(state.getBalanceLoading, 2)).toBe(false);
  });
});

describe('with the bank', () => {
  const { getAccountList, setAccountsList, filterAccountList } = accountsListActions;
  const { getCardsList } = cardsListActions;
  // Functions, not values: each call reads the store as it is at that moment.
  const accounts = () => selectUserAccounts(store.getState());
  const cards = () => selectUserCards(store.getState());

  beforeEach(() => login('company'));

  // `getAccountList` fills the newer slice and returns the older items, which the caller must
  // store with `setAccountsList`; `getCardsList` does both. In the older form the customer's own
  // name for an account stands in `accountName`, in the newer one in `name`.
  test('both generations get the lists, each in its own form', async () => {
    const list = await store.dispatch(getAccountList());
    store.dispatch(setAccountsList(list));
    await store.dispatch(getCardsList());
    expect(accounts()).toMatchObject([
      { name: 'سارا محمدی ', accountName: 'حساب شخصی', typeString: 'G', balance: null },
    ]);
    expect(cards()).toMatchObject([{ name: 'کارت نقدی', cardName: 'کارت شخصی', balance: null }]);
    expect(store.getState().account.accounts).toMatchObject([{ name: 'حساب شخصی', balance: null }]);
    expect(store.getState().card.userCards).toMatchObject([{ name: 'کارت شخصی', balance: null }]);
    expect(store.getState().accountsListScreen.accountTypeList).toEqual(['همه', 'حساب جاری']);
  });

  // The reload is held halfway to show that it touches nothing in the newer slice while it runs,
  // not even the loading mark. Afterwards the slice is equal but may be a new object, hence
  // `toEqual` there and `toBe` before.
  test('a load beneath other pages leaves the tabs as they are, with their balances', async () => {
    await store.dispatch(accountsListActions.getAccountList());
    await store.dispatch(accountsListActions.getBalance(121));
    const { account } = store.getState();
    const answer = hold('AccountList/GetAccounts');
    const list = store.dispatch(accountsListActions.getAccountList());
    await answer.asked();
    expect(store.getState().account).toBe(account);
    await answer.release();
    expect(store.getState().account).toEqual(account);
    expect(await list).toMatchObject([{ balance: 61_200_000 }]);
  });

  // Both requests go out for the first profile and are answered only after the second profile has
  // loaded its own lists.
  test('an answer that comes after a change of profile leaves the new lists alone', async () => {
    const answers = [hold('AccountList/GetAccounts'), hold('CardList/GetCards')];
    const late = [store.dispatch(getAccountList()), store.dispatch(getCardsList())] as const;
    for (const answer of answers) await answer.asked();
    await actFor(41);
    store.dispatch(profileActions.runProfileSideEffects());
    await settle();
    store.dispatch(setAccountsList(await store.dispatch(getAccountList())));
    await store.dispatch(getCardsList());
    // Taken before the late answers are released, as the state they must leave unchanged.
    const companys = [accounts(), cards(), store.getState().account, store.getState().card];
    expect([accounts().length, cards().length]).toEqual([3, 1]);

    for (const answer of answers) await answer.release();
    // No owner is given here, so `setList` takes it from the first item. It differs from the
    // current customer, and the list is dropped.
    store.dispatch(setAccountsList(await late[0]));
    await late[1];
    expect([accounts(), cards(), store.getState().account, store.getState().card]).toEqual(companys);
  });

  // The same customer is known first by the typed name and then by another, so the owner text
  // differs while the item numbers are the same. If the late list were accepted, its items would
  // win by number and the current owner would be left with none.
  test('lists that were asked for under the typed name and come last take nothing away', async () => {
    await actFor(null, 'COMPANY');
    const load = () => Promise.all([store.dispatch(getAccountSourceList()), store.dispatch(getCardsList())]);
    const answers = [hold('AccountList/GetAccounts'), hold('CardList/GetCards')];
    const late = load();
    for (const answer of answers) await answer.asked();
    await actFor(null);
    await load();
    for (const answer of answers) await answer.release();
    await late;
    expect([accounts().length, cards().length]).toEqual([1, 1]);
  });

  // The stored `guid` changes between the request and its answer, which sets the two logins apart
  // although no customer has a name to compare.
  test('an answer that outlives the logout reaches nobody, even while no customer has a name yet', async () => {
    store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: null }));
    await secureStorage.setItem('guid', 'one login');
    const answer = hold('AccountList/GetAccounts');
    store.dispatch(getAccountList());
    await answer.asked();
    logout();
    await secureStorage.setItem('guid', 'another login');
    await answer.release();
    expect(store.getState().account.accounts).toEqual([]);
  });

  test('a balance reaches the pages of both generations, and a payment moves it in both', async () => {
    store.dispatch(setAccountsList(await store.dispatch(getAccountList())));
    await store.dispatch(getCardsList());
    await store.dispatch(accountsListActions.getBalance(121));
    await store.dispatch(cardsListActions.getBalance(221));
    // The same balance is kept in four places: the older and the newer slice, for the account and
    // for the card.
    const balances = () => [
      accounts()[0].balance,
      store.getState().account.accounts[0].balance,
      cards()[0].balance,
      store.getState().card.userCards[0].balance,
    ];
    expect(balances()).toEqual(Array(4).fill(61_200_000));
    // Payments name the item by its number, while `getBalance` above names it by its id.
    // 61,200,000 - 200,000 must give 61,000,000 in all four places.
    store.dispatch(balanceMoved('account', '1209985041', '-200000'));
    store.dispatch(balanceMoved('card', '9900115208466100', '-200000'));
    expect(balances()).toEqual(Array(4).fill(61_000_000));

    // The refusal carries a balance of 0, which must not be shown as a real one. `getBalance`
    // throws the bank's message and the older list falls back to null.
    bank.upsets.push({ kind: 'refusal', path: 'Account/GetBalance', answer: { balance: 0 } });
    await expect(store.dispatch(accountsListActions.getBalance(121))).rejects.toBe(
      'این درخواست اکنون انجام نمی‌شود.',
    );
    expect(accounts()[0].balance).toBeNull();
  });

  // The word for "all" filters nothing in either language, whichever is in use. A type matches by
  // a part of its text. Persian digits are turned into English ones and dashes are removed before
  // the number is compared, so "1500-4100" looks for "15004100".
  test.each([
    ['', 'all', 3],
    ['', 'همه', 3],
    ['', 'جاری', 3],
    ['', 'سپرده', 0],
    ['۰۰۸۱', '', 1],
    ['1500-4100', '', 3],
  ])('the number "%s" and the type "%s" find %i', async (number, type, count) => {
    await actFor(41);
    store.dispatch(setAccountsList(await store.dispatch(getAccountList())));
    store.dispatch(filterAccountList(accounts(), number, type));
    expect(store.getState().accountsListScreen.accountListFiltered).toHaveLength(count);
  });
});
