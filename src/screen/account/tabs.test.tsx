/*
 * Renders the account and card pages in a real stack navigator, but hands them a stub for
 * navigation, so their own links are recorded while the tests move between the two pages through a
 * ref. Accounts and cards are put straight into the store with have, often while a page is open,
 * to see how it follows. The fake bank answers balance requests and can be told to fail. Tiles,
 * the position in the carousel, balances, name lines, sharing and the back key are covered.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { appSignal } from '@/api/appSignal';
import { accountActions } from '@/domain/records/accountSlice';
import { cardActions } from '@/domain/records/cardSlice';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import type { AccountDto, CardModel } from '@/domain/records/records';
import { resourcesI18n } from '@/i18n';
import * as share from '@/platform/share';
import { bank, login, store } from '@/screen/testing';
import type { AppNavigation } from '@/state/navigation';
import Accounts from './Accounts';
import Card from './Card';

/**
 * The factory of jest.mock is hoisted above the other code, and Jest lets it use outside variables
 * only if their names begin with "mock".
 */
const mockBackKey: (() => boolean)[] = [];
jest.mock('@/platform/backKey', () => ({
  onBackKey: (handler: () => boolean) => {
    // The newest handler goes to the front, so it is asked first, as with the real back key. The
    // returned function takes out that one handler when its page lets go.
    mockBackKey.unshift(handler);
    return () => mockBackKey.splice(mockBackKey.indexOf(handler), 1);
  },
}));

const dispatch = jest.spyOn(store, 'dispatch');
const navigate = jest.fn();
const navigation = { navigate, addListener: () => () => {} } as unknown as AppNavigation;
const Stack = createNativeStackNavigator();
/**
 * Moves the real stack, which makes pages gain and lose focus; the stub passed as a prop can't do
 * that.
 */
const tree = createNavigationContainerRef<Record<string, undefined>>();

async function show() {
  render(
    <Provider store={store}>
      <NavigationContainer ref={tree}>
        <Stack.Navigator>
          <Stack.Screen name="accountList">
            {() => <Accounts navigation={navigation} route={{ key: '', name: 'accountList' }} />}
          </Stack.Screen>
          <Stack.Screen name="cardListScreen">
            {() => <Card navigation={navigation} route={{ key: '', name: 'cardListScreen' }} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // An empty async act lets the effects and promises of the first render settle before a test
  // looks at the page.
  await act(async () => {});
}

/**
 * A leading "!" makes the service disabled; the name keeps the mark, so tests can look for tiles
 * by it.
 */
const offer = (...keys: string[]) =>
  keys.map((key) => ({ key: key.replace('!', ''), name: key, isEnabled: !key.startsWith('!') }));

const account = (fields: Partial<AccountDto> = {}): AccountDto => ({
  id: 101,
  number: '1234567890',
  type: 'Current',
  category: { key: '', name: '', typeString: 'G' },
  passwordType: 2,
  tokenTypeId: 0,
  services: offer('Account_Balance'),
  hasAccessToGetBalance: true,
  balance: null,
  ...fields,
});
const card = (fields: Partial<CardModel> = {}): CardModel => ({
  id: 201,
  number: '9900111234567896',
  type: 'Debit',
  owner: '',
  passwordType: 2,
  category: { key: '', name: '', typeString: 'D' },
  services: offer('Card_Balance'),
  balance: null,
  ...fields,
});

/**
 * Replaces both lists at once: without a second argument the cards are emptied. The act wrapper
 * lets an open page render the change before the next line runs.
 */
const have = (accounts: AccountDto[], cards: CardModel[] = []) =>
  act(() => {
    store.dispatch(accountActions.setUserAccounts(accounts));
    store.dispatch(cardActions.setUserCards(cards));
  });

beforeEach(async () => {
  navigate.mockClear();
  await login('direct');
});
// The language is shared by all tests, so one that switches to English would otherwise change the
// texts that later ones look for.
afterEach(() => act(() => resourcesI18n.changeLanguage('fa')));

/**
 * Gives the payloads of the matching actions in the order they were sent. Thunks have no type and
 * are skipped.
 */
const chosen = (type: RegExp) =>
  dispatch.mock.calls
    .map(([action]) => action as { type?: string; payload?: unknown })
    .filter((action) => action.type && type.test(action.type))
    .map(({ payload }) => payload);

// The number of a tab depends on the language: the same tab is 2 in Persian and 0 in English, and
// monazam is the other way round.
test.each([
  { language: 'fa', bill: 'پرداخت قبض', transfer: 'انتقال وجه', smart: 2, monazam: 0 },
  { language: 'en', bill: 'Bill', transfer: 'Transfer', smart: 0, monazam: 2 },
] as const)('in $language an account has a tile for what the bank has enabled', async (texts) => {
  const { language, bill, transfer, smart, monazam } = texts;
  await resourcesI18n.changeLanguage(language);
  const services = offer(
    '!Account_BillPayment',
    'Account_RegisterStandingOrder',
    'Account_Installment',
    'pol',
    '!Account_Iban',
    'GetAccountChequeStatus',
    'Something_New',
  );
  const mine = account({ services });
  have([mine]);
  await show();
  // Forgets what the login and the first render sent, so chosen sees only what the presses cause.
  dispatch.mockClear();

  for (const name of ['!Account_Iban', 'GetAccountChequeStatus', 'Something_New'])
    expect(screen.queryByText(name)).toBeNull();
  for (const name of [bill, transfer, 'Account_RegisterStandingOrder', 'Account_Installment', 'pol'])
    fireEvent.press(screen.getAllByText(name)[0]);
  // Five presses give four calls, because the bill payment is disabled and leads nowhere.
  expect(navigate.mock.calls).toEqual([
    ['transferScreen', { tabIndex: 'smartTransfer', type: 'account', transferIntent: expect.any(Number) }],
    ['transferScreen', { tabIndex: 'monazam' }],
    ['payLoan', { selectedAccount: { ...mine, isCard: false } }],
    ['transferScreen', { tabIndex: 'smartTransfer', type: 'account' }],
  ]);
  // Three of the presses begin a transfer: the transfer tile, the standing order and pol, in that
  // order.
  expect(chosen(/TRANSFER_BEGUN/)).toEqual([smart, monazam, smart]);
  expect(chosen(/SET_SELECTED_TRANSFER_SOURCE/)[0]).toMatchObject({
    type: 'account',
    key: '1234567890',
    entity: mine,
    loanType: null,
    isLoan: false,
  });
});

/**
 * The event is sent to the horizontal scroll view directly, as nothing really scrolls in a test.
 * In the Persian layout of these tests an offset of 0 is the end of the row, where the last
 * account stands.
 */
function swipeToLast() {
  const carousel = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.horizontal);
  fireEvent.scroll(carousel as never, {
    nativeEvent: { contentOffset: { x: 0, y: 0 }, layoutMeasurement: { width: 390 } },
  });
}

test('whoever looks at an account stays there when others are hidden or shown', async () => {
  const [first, second] = [account(), account({ id: 102 })];
  // Of the three it alone has this service, so seeing its tile proves which account is in view.
  const last = account({ id: 103, services: offer('Account_Iban') });
  have([first, second, last]);
  await show();
  swipeToLast();
  // The account in view moves from the third place to the second, then the first, then the second
  // again, so a page that remembered a position instead of an account would fail.
  for (const accounts of [
    [second, last],
    [last, second],
    [first, last, second],
  ]) {
    have(accounts);
    screen.getByText('Account_Iban');
  }
});

test('whoever was looking at an account that is gone looks at the first one', async () => {
  have([account(), account({ id: 102, services: offer('Account_Iban') })]);
  await show();
  swipeToLast();
  screen.getByText('Account_Iban');

  // The account in view, 102, is gone and 101 is left. The id in the navigation below shows that
  // the page has really moved to it.
  have([account({ passwordType: 3 })]);
  expect(screen.queryByText('Account_Iban')).toBeNull();
  fireEvent.press(screen.getByText('گزینه‌ها'));
  fireEvent.press(screen.getByText('تغییر رمز حساب'));
  expect(navigate).toHaveBeenCalledWith('changeAccPassword', { accountId: 101 });
});

test.each([
  { answer: { extendedMessage: 'تعطیل است' }, text: 'تعطیل است' },
  { answer: undefined, text: 'سپرده فعالی وجود ندارد' },
])('an empty list reads "$text"', async ({ answer, text }) => {
  // With a refusal the bank's reason is shown; otherwise the login is one without accounts, and
  // the general text appears.
  if (answer) bank.upsets.push({ kind: 'refusal', path: 'AccountList/GetAccounts', answer });
  else await login('empty');
  await show();
  await screen.findByText(text);
});

// A refusal means that the stored 5000 no longer counts, so an update is asked for. After a 500
// the old 5,000 stays in view.
test.each([
  { upset: undefined, stored: null, shown: '96,450,000' },
  { upset: 'refusal', stored: 5000, shown: 'نیازمند به‌روزرسانی' },
  { upset: '500', stored: 5000, shown: '5,000' },
] as const)('the balance shows as "$shown"', async (balance) => {
  const { upset, stored, shown } = balance;
  if (upset) bank.upsets.push({ kind: upset, path: 'Account/GetBalance', answer: { balance: 0 } });
  have([account({ id: 111, balance: stored })]);
  await show();
  fireEvent.press(screen.getByText('نمایش موجودی'));
  await screen.findByText(shown);
});

test('a balance is hidden, and not called old, when another page has loaded the accounts', async () => {
  have([account({ id: 111 })]);
  await show();
  fireEvent.press(screen.getByText('نمایش موجودی'));
  await screen.findByText('96,450,000');
  // Stands for another page that loads the accounts: the new list replaces the one whose balance
  // was shown.
  await act(() => store.dispatch(getAccountSourceList()));
  expect(screen.queryByText('نیازمند به‌روزرسانی')).toBeNull();
  expect(screen.getAllByText('نمایش موجودی')).not.toHaveLength(0);
});

// Long names are cut after 20 visible characters. The family emoji consists of several code points
// but counts as one and is never split. "Salary Account" has 14 and keeps 10. A name that already
// holds the account number gets no line.
test.each([
  ['حساب (1234567890)', null],
  ['Rent and savings 12👨‍👩‍👧 fund', ' (Rent and savings 12👨‍👩‍👧...)'],
  ['Salary Account', ' (Salary Acc...)'],
  ['سپرده بلندمدت برای خرید خانه', ' (سپرده بلندمدت برای خ...)'],
])('the account "%s" has the name line %p', async (name, line) => {
  have([account({ name })]);
  await show();
  // Just the shortened line ends in "...)"; when there is none, the missing match becomes null, as
  // the first case expects.
  expect(screen.queryByText(/\.\.\.\)$/)?.props.children ?? null).toBe(line);
});

test('shares what others need for a payment, in Persian', async () => {
  const shared = jest.spyOn(share, 'shareText').mockResolvedValue();
  await resourcesI18n.changeLanguage('en');
  const owners = ['نگار', 'آرش'].map((fullName, id) => ({ id, fullName, image: '' }));
  // Two owners are joined by a dash. The card has an empty owner, so its message has no line for a
  // name.
  have([account({ iban: 'IR12', owners })], [card()]);
  await show();
  fireEvent.press(screen.getByText('Options'));
  fireEvent.press(screen.getByText('Share'));
  act(() => tree.navigate('cardListScreen'));
  fireEvent.press(await screen.findByText('Options'));
  fireEvent.press(screen.getAllByText('Share').at(-1) as never);
  expect(shared.mock.calls).toEqual([
    ['شماره حساب : 1234567890\nشبا : IR12\nبه نام : نگار - آرش \nBank Olvana'],
    ['شماره کارت : 9900111234567896\nBank Olvana'],
  ]);
});

test('the back key logs out when it is pressed twice, unless the page was left in between', async () => {
  const loggedOut = jest.fn();
  appSignal.add(loggedOut);
  // Asks the handlers from the newest on and stops at the first that returns true, so an older
  // page doesn't see a press that was already handled.
  const pressBack = () => act(() => mockBackKey.some((handler) => handler()));
  have([account()], [card()]);
  await show();
  pressBack();
  expect(store.getState().common.toast.message).toContain('خروج');
  // Going to the other page and back makes the first press count no longer. The next one therefore
  // just warns again, and the third press logs out.
  await act(async () => tree.navigate('cardListScreen'));
  await act(async () => tree.goBack());
  pressBack();
  expect(loggedOut).not.toHaveBeenCalled();
  pressBack();
  expect(loggedOut).toHaveBeenCalledWith('LOGOUT');
});
