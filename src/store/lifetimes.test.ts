import { PROFILE_SWITCHED, RESET_FACTORY } from '../state/lifetime';
import { type RootState, rootReducer } from './rootReducer';

type Fields = { [Slice in keyof RootState]?: (keyof RootState[Slice])[] };

/** These last as long as the app, or as the phone has its owner. */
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

/** What the other slices keep beyond a logout. A field that is missing here is lost; one too many waits for the next customer. */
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

const USED = Symbol('used');

/** Which fields the action leaves of a store where all are in use, also one that no slice begins with. */
function leftBy(type: string) {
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
    drawerMenu: ['profileDetails', 'getProfileDetailsLoading'],
    workflow: ['notificationCount'],
  });
  const left = leftBy(PROFILE_SWITCHED);
  expect(left).toEqual(expect.arrayContaining([...named(kept), ...ofLogin]));
  expect(left.filter((field) => ofProfile.includes(field))).toEqual([]);
});
