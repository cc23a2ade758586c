import { act, screen } from '@testing-library/react-native';
import { selectPayInfo } from '@/screen/loan/pay/payLoanActions';
import { type Order, ofCustomer } from '@/screen/operations.testing';
import { actFor, fetchMock, login, logout, settle, store } from '@/screen/testing';
import type { RouteName } from '@/state/routes';
import * as selectors from '@/state/selectors';
import { profileActions } from '@/state/slices/profile';
import { secureStorage } from '@/storage';
import { openPage } from './testing';

jest.mock('@/domain/cheques/signInDastine', () => ({
  *signInDastine(signature: string): Generator {
    return yield Promise.resolve({ signature });
  },
}));

/** Pages that load something of the customer's as they open. */
// biome-ignore format: a list
const pages: RouteName[] = [
  'home', 'AccountsListScreen', 'CardListScreen', 'selectSourceAccount', 'selectDistAccount', 'selectDistCard',
  'selectDistHavale', 'destinationTransferPicker', 'contactDestinationsList', 'standingOrderList', 'peopleList',
  'loanDest', 'savedBills', 'voucher', 'cardLessCash', 'newCardlessCash', 'etcList', 'etcCharge', 'giftCardList',
  'selectStatementSource', 'reprint', 'eventReportList', 'conversations', 'management', 'cartableScreen',
  'digitalChequeCartable', 'profilePage',
];

/** What the bank tells everybody alike. */
const ofBank =
  /^(branches|customerType)\.|\.(reasons|reasonCodesList|configs|bankBins|loadedBankBinsBy|(min|max)\w+Amount)$/;
/** Read by number, for the items of a list only. */
const byNumber = /\.(account|card)Balances$/;

/** All that a page could show: the selectors' results, and the store without what is tagged as another's. */
function visible(stays: RegExp) {
  const state = store.getState();
  const owners = [selectors.selectUUID(state), selectors.selectUid(state)];
  const isOwn = (item?: { uuid?: string }) => !item?.uuid || owners.includes(item.uuid);
  const fields = Object.entries(state)
    .flatMap(([slice, values]) =>
      Object.entries(values).map(([name, value]) => [`${slice}.${name}`, value] as const),
    )
    .filter(([name]) => !ofBank.test(name) && !byNumber.test(name) && !stays.test(name));
  const own = JSON.stringify(Object.fromEntries(fields), (_, value) =>
    Array.isArray(value) ? value.filter(isOwn) : value,
  );
  const lists = Object.entries(selectors).filter(
    ([name]) => name.startsWith('selectUser') && !stays.test(name),
  );
  return { ...JSON.parse(own), ...Object.fromEntries(lists.map(([name, select]) => [name, select(state)])) };
}

/** The sandbox's account PIN, second PIN and CVV2, and the new secrets that the operations choose. */
const secrets = /"(123456|12345|123|8642|97531|864209)"/;

/** From now on no answer reaches the app, until the returned function lets them all pass. */
function holdAll() {
  const askBank = fetchMock.getMockImplementation() as typeof fetch;
  const waiting: (() => void)[] = [];
  fetchMock.mockImplementation(async (...request) => {
    const answer = await askBank(...request);
    await new Promise<void>((pass) => waiting.push(pass));
    return answer;
  });
  return {
    stop: () => void fetchMock.mockImplementation(askBank),
    release: () => waiting.map((pass) => pass()).length,
  };
}

/** What the drawer's menu does, short of opening the login page. */
function endLogin() {
  logout();
  secureStorage.removeItem('guid');
}

function switchProfile() {
  actFor(41, 'demo');
  store.dispatch(profileActions.runProfileSideEffects());
}

test.each([
  { end: 'a logout', leave: endLogin, enter: () => login('empty'), stays: /^$/ },
  // Messages go to whoever has logged in, and passwords have one set of rules. `demo` has the data but no
  // company, so the bank tells the new profile nothing.
  {
    end: 'a profile switch',
    leave: switchProfile,
    enter: async () => {},
    stays: /conversation(s|List)$|allPasswordErrors$/i,
  },
])('after $end with requests under way, nothing is left to find', async ({ leave, enter, stays }) => {
  await login('demo');
  leave();
  await enter();
  await settle();
  const untouched = visible(stays);

  logout();
  await login('demo');
  for (const page of pages) await openPage(page);
  const orders: Order[] = [];
  for (const [, , , prepare] of ofCustomer) orders.push(await prepare());
  for (const order of orders) await act(() => store.dispatch(order));
  await settle();
  // This form hands its PIN to the confirmation through the store.
  const payInfo = { accountPin: '123456', cardPassword: '12345', amount: '1', oTPPassword: '' };
  act(() => void store.dispatch(selectPayInfo(payInfo)));
  expect(JSON.stringify(store.getState())).toMatch(secrets);
  const used = visible(stays);
  const filled = Object.keys(used).filter(
    (name) => JSON.stringify(used[name]) !== JSON.stringify(untouched[name]),
  );
  expect(filled.length).toBeGreaterThan(40);

  screen.unmount();
  const answers = holdAll();
  for (const page of pages) await openPage(page);
  act(() => void orders.map((order) => store.dispatch(order)));
  await settle();
  answers.stop();
  act(() => {
    leave();
    screen.unmount();
  });
  expect(JSON.stringify(store.getState())).not.toMatch(secrets);
  await enter();
  await settle();
  expect(answers.release()).toBeGreaterThan(orders.length);
  await settle();

  expect(visible(stays)).toEqual(untouched);
  expect(JSON.stringify(store.getState())).not.toMatch(secrets);
});
