/*
 * Pins down which state fields survive a logout and a profile switch, and that read fields have
 * distinct names. It runs the real root reducer on a state whose fields are all marked, then lists
 * as `slice.field` those that still hold the mark. A field that is to outlive a logout must
 * therefore be listed in `kept`, or its whole slice in `lasting`.
 */
import { unasked } from '@/state/defineRead';
import { PROFILE_SWITCHED, RESET_FACTORY } from '@/state/lifetime';
import { type RootState, rootReducer } from './rootReducer';

type Fields = { [Slice in keyof RootState]?: (keyof RootState[Slice])[] };

/** The slices that last as long as the app runs, or until the phone has another owner. */
const lasting: (keyof RootState)[] = [
  'branches',
  'dashboardHarim',
  'dashboardPayBill',
  'dashboardPeopleInformation',
  'dashboardReprint',
  'harim',
  'language',
  'timer',
];

/** The fields that the other slices keep after a logout, when the next customer may hold the phone. */
const kept: Fields = {
  accountsListScreen: ['accountsList', 'accountListFiltered', 'accountBalances'],
  CardiTransfer: ['cardsList'],
  cardLessCash: ['cardItems'],
  cardReplica: ['reasons'],
  cardsListScreen: ['cardsList', 'cardListFiltered', 'cardBalances'],
  conversations: ['conversations'],
  dashboard: ['cardList', 'publicServices'],
  etc: ['repEtcList'],
  HesabiTransfer: ['accountSourceList', 'accountDistList', 'reasons'],
  loan: ['myLoanList', 'othersLoanList'],
  loginScreen: ['locale'],
  newCardLessCash: ['list'],
  payLoan: ['TashilatiAccounts', 'TashilatiCards'],
  RepetitiveState: ['accTransfers', 'beyneBanki', 'cardTransfers'],
  report: ['list'],
  StandingOrderList: ['infoList'],
  statement: ['sourceList'],
  virtualCounter: ['eCounterPublicServices'],
  voucherRep: ['cardRepList', 'directRepList'],
};

/**
 * A symbol equals only itself, so no initial value can be mistaken for a field that was kept.
 */
const USED = Symbol('used');

/** The fields that keep their value at this action, even one that is not in the slice's initial state. */
function leftBy(type: string) {
  // The extra field `later` stands for one that is set only during use. A reducer that resets by
  // spreading initial values over the old state would leave it behind, and it would show up as
  // `slice.later`.
  const used = Object.entries(rootReducer(undefined, { type: 'start' })).map(([slice, fields]) => [
    slice,
    Object.fromEntries([...Object.keys(fields), 'later'].map((field) => [field, USED])),
  ]);
  return Object.entries(rootReducer(Object.fromEntries(used), { type })).flatMap(([slice, fields]) =>
    Object.entries(fields).flatMap(([field, value]) => (value === USED ? `${slice}.${field}` : [])),
  );
}

const named = (fields: Fields) =>
  Object.entries(fields).flatMap(([slice, names]) => names.map((name) => `${slice}.${String(name)}`));

test('a logout leaves the kept fields and nothing else', () => {
  // No reducer is meant to know this action, so every marked field comes back, `later` included,
  // and the lasting slices need no field lists. The dot keeps `harim` from matching a longer slice
  // name.
  const ofWholeApp = leftBy('nothing').filter((field) =>
    lasting.some((slice) => field.startsWith(`${slice}.`)),
  );
  expect(leftBy(RESET_FACTORY).sort()).toEqual([...named(kept), ...ofWholeApp].sort());
});

test('a profile switch leaves what belongs to the login, but no flag of the work that it stops', () => {
  const ofLogin = named({
    common: ['bankBins', 'loadedBankBinsBy'],
    customerType: ['objects', 'mappedCustomerTypes'],
    drawerMenu: ['notificationCount'],
    messages: ['notificationCount'],
    profile: ['customers', 'currentCustomer'],
    user: ['username', 'configs'],
  });
  const ofProfile = named({
    account: ['accounts', 'loading'],
    card: ['userCards', 'loading'],
    cardsListScreen: ['getBalanceLoading'],
    common: ['loading', 'appLoading'],
    drawerMenu: ['profileDetails'],
    workflow: ['notificationCount'],
  });
  const left = leftBy(PROFILE_SWITCHED);
  // Unlike the logout check this is no exact list: a field named in neither list may stay or go.
  expect(left).toEqual(expect.arrayContaining([...named(kept), ...ofLogin]));
  expect(left.filter((field) => ofProfile.includes(field))).toEqual([]);
});

test('no two slices have a read field of the same name: each would store the answers of both', () => {
  const slices: object[] = Object.values(rootReducer(undefined, { type: 'any' }));
  // A field counts as a read when its initial value has the same JSON text as a fresh `unasked()`.
  const isRead = (value: unknown) => JSON.stringify(value) === JSON.stringify(unasked());
  const reads = slices.flatMap((slice) =>
    Object.entries(slice ?? {}).flatMap(([field, value]) => (isRead(value) ? field : [])),
  );
  // Proves that reads are found at all; an empty list would pass the next check.
  expect(reads).toContain('history');
  expect(reads).toEqual([...new Set(reads)]);
});
