/*
 * Fills one store state with items of several owners in each listed slice list, then checks which
 * of them the selectors let through for a given customer. The tables `ofProfile` and `ofLogin`
 * drive it: `used` is built from their paths, `shown` calls the selectors by their names, and
 * `owned` derives the expected result from the same tables. The last tests cover what the tables
 * can't: fallbacks, balances, memoizing and the filter for branches.
 */
import { type RootState, rootReducer } from '@/store/rootReducer';
import * as selectors from './selectors';

/**
 * By selector, the state paths of the lists it reads. The order within an entry counts, since the
 * found items are compared as an array in the order of the result's fields.
 */
const ofProfile = {
  selectUserAccounts: ['accountsListScreen.accountsList'],
  selectUserFilteredAccounts: ['accountsListScreen.accountListFiltered'],
  selectUserCards: ['cardsListScreen.cardsList'],
  selectUserFilteredCards: ['cardsListScreen.cardListFiltered'],
  selectUserHesabiSourceAccounts: ['HesabiTransfer.accountSourceList'],
  selectUserHesabiDistList: ['HesabiTransfer.accountDistList'],
  selectUserCardDestList: ['CardiTransfer.cardsList'],
  selectUserHavaleDestList: [
    'HavaleTransfer.havaleDists.Accounts',
    'HavaleTransfer.havaleDists.TashilatiAccounts',
    'HavaleTransfer.havaleDists.TashilatiCards',
  ],
  selectUserRepetetiveAccountTransactions: ['RepetitiveState.accTransfers'],
  selectUserRepetetiveBeynBankiTransactions: ['RepetitiveState.beyneBanki'],
  selectUserRepetetiveCardTransactions: ['RepetitiveState.cardTransfers'],
  selectUserMyLoanList: ['loan.myLoanList'],
  selectUserOtherLoanList: ['loan.othersLoanList'],
  selectUserPayLoanDestTashilatiAccounts: ['payLoan.TashilatiAccounts'],
  selectUserPayLoanDestTashilatiCards: ['payLoan.TashilatiCards'],
  selectUserCardLessCashRepetetive: ['newCardLessCash.list'],
  selectUserCardLessCashBills: ['cardLessCash.cardItems'],
  selectUserCardLessCashList: ['cardLessCash.cardItems'],
  selectUserStandingOrderBills: ['StandingOrderList.infoList'],
  selectUserEtcRepeatetiveList: ['etc.repEtcList'],
  selectUserVoucherRepeatetiveCardList: ['voucherRep.cardRepList'],
  selectUserVoucherRepeatetiveDirectList: ['voucherRep.directRepList'],
  selectUserEventReportList: ['report.list'],
  selectUserStatementSourceList: ['statement.sourceList.accounts', 'statement.sourceList.cards'],
};
/**
 * Matched by the bare username, so these items stay the same when sara acts for company 77.
 */
const ofLogin = {
  selectUserEtcList: ['etc.etcList'],
  selectUserPeopleList: ['peopleInformation.peopleList'],
  selectUserConversationList: ['conversations.conversations'],
};

/** The last two are what a request of a moment without a profile might have left behind. */
const owners = ['null#sara', '77#sara', 'null#omid', 'sara', 'omid', 'null#undefined', undefined];

// biome-ignore lint/suspicious/noExplicitAny: a state is reached by the path of a list
const put = (state: any, [field, ...rest]: string[], value: unknown): any => ({
  ...state,
  [field]: rest.length > 0 ? put(state[field], rest, value) : value,
});

const initial = rootReducer(undefined, { type: '' });
/**
 * Each list gets one item per entry of `owners`, labelled with its own path, so a selector that
 * reads the wrong list fails as surely as one that shows a stranger's item.
 */
const used: RootState = Object.values({ ...ofProfile, ...ofLogin })
  .flat()
  .reduce(
    (state, list) =>
      put(
        state,
        list.split('.'),
        owners.map((uuid) => ({ uuid, list })),
      ),
    initial,
  );

/**
 * Replaces the whole current customer. Without a username the selectors fall back to the
 * `loginName` of the state.
 */
const as = (state: RootState, username?: string, commercialCustomerId: number | null = null) =>
  put(state, ['profile', 'currentCustomer'], { commercialCustomerId, username }) as RootState;

/** Every item in a result as "list owner", however deep it lies. */
const itemsIn = (result: unknown): string[] => {
  // Strings end the descent here, so the empty entry of `selectUserHesabiDistList`, made of a
  // string and two empty arrays, counts as no items.
  if (typeof result !== 'object' || result === null) return [];
  if ('list' in result && 'uuid' in result) return [`${result.list} ${result.uuid}`];
  return Object.values(result).flatMap(itemsIn);
};
const byName: Record<string, (state: RootState) => unknown> = selectors;
const shown = (state: RootState, names: object) =>
  Object.fromEntries(Object.keys(names).map((name) => [name, itemsIn(byName[name](state))]));
const owned = (names: Record<string, string[]>, owner?: string) =>
  Object.fromEntries(
    Object.entries(names).map(([name, lists]) => [
      name,
      owner ? lists.map((list) => `${list} ${owner}`) : [],
    ]),
  );

// A missing company is written into the key as the word null: sara alone is "null#sara", for
// company 77 she is "77#sara".
test.each([
  { who: 'a customer', username: 'sara', company: null, profile: 'null#sara' },
  { who: 'the same customer for a company', username: 'sara', company: 77, profile: '77#sara' },
  { who: 'the next customer of this phone', username: 'omid', company: null, profile: 'null#omid' },
  { who: 'a customer without any data', username: 'reza', company: null, profile: undefined },
  { who: 'nobody, while no profile is loaded,', username: undefined, company: null, profile: undefined },
])('$who sees the own items only', ({ username, company, profile }) => {
  const state = as(used, username, company);
  expect(shown(state, ofProfile)).toEqual(owned(ofProfile, profile));
  // Reza owns nothing, so empty lists are expected. The same holds without a username, although
  // `owners` contains undefined: items lacking a `uuid` must not match a missing login.
  expect(shown(state, ofLogin)).toEqual(owned(ofLogin, owners.includes(username) ? username : undefined));
});

test('pages that show one entry get an empty one when the customer has none', () => {
  const state = as(used, 'reza');
  expect(selectors.selectUserHesabiDistList(state)).toEqual({ uuid: '', acc: [], shaba: [] });
});

test('a balance comes from the map, and only a changed store gives a new list', () => {
  // Each item carries a balance of 5 that must not show: 1 gets 700, 2 gets null, and 3, absent
  // from the map, gets undefined.
  const items = ['1', '2', '3'].map((number) => ({ uuid: 'null#sara', number, balance: 5 }));
  const cards = put(as(initial, 'sara'), ['cardsListScreen', 'cardsList'], items);
  const state = put(cards, ['cardsListScreen', 'cardBalances'], { 1: 700, 2: null });
  const list = selectors.selectUserCards(state);
  expect(list.map(({ balance }) => balance)).toEqual([700, null, undefined]);
  // A change in another slice leaves the selector's inputs identical, so the very same array
  // returns; a new balance map, even an empty one, makes a new array.
  expect(selectors.selectUserCards(put(state, ['report', 'list'], []))).toBe(list);
  expect(selectors.selectUserCards(put(state, ['cardsListScreen', 'cardBalances'], {}))).not.toBe(list);
});

test('branches are told from cash machines and kiosks', () => {
  // The ids equal the positions, so the two entries of type 1 are those at 1 and 3.
  const list = [3, 1, 2, 1].map((type, id) => ({ type, id }));
  const branches = selectors.selectBranches(put(initial, ['branches', 'list'], list));
  expect(branches).toEqual([list[1], list[3]]);
});
