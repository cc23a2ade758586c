/*
 * Renders the account and card list pages on the real store with a fake bank, and checks loading,
 * filtering, balances, sharing and transfers. Navigation is a stub that records calls, and the
 * store's dispatch is spied on but still runs. Each test starts from a fresh login with both lists
 * emptied, then usually calls show, which waits for the first load to end. The last test renders a
 * single row without its page, to check which buttons its services enable.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getBalance, setAccountsList } from '@/domain/records/lists/accountsListActions';
import { getCardsList, setCardsList } from '@/domain/records/lists/cardsListActions';
import { toListAccount } from '@/domain/records/records';
import * as share from '@/platform/share';
import { actFor, asked, bank, fetchMock, login, store } from '@/screen/testing';
import type { AppNavigation } from '@/state/navigation';
import type { Action } from '@/state/sliceReducer';
import { profileActions } from '@/state/slices/profile';
import AccountListScreen from './AccountListScreen';
import CardListScreen from './CardListScreen';
import { ListItem } from './ListItem';

const dispatch = jest.spyOn(store, 'dispatch');
const navigate = jest.fn();
/**
 * The pages may subscribe to navigation events, so addListener has to return a function for
 * unsubscribing, even though no event ever comes.
 */
const navigation = { navigate, addListener: () => () => {} } as unknown as AppNavigation;

/**
 * Lets one test body serve both lists: the page to render, the path under which the bank is asked,
 * and the texts that differ between the two.
 */
const pages = {
  account: {
    page: <AccountListScreen navigation={navigation} route={{ key: '', name: 'AccountsListScreen' }} />,
    path: 'AccountList/GetAccounts',
    update: 'بروزرسانی لیست حساب ها',
    none: 'سپرده فعالی وجود ندارد',
  },
  card: {
    page: <CardListScreen navigation={navigation} route={{ key: '', name: 'CardListScreen' }} />,
    path: 'CardList/GetCards',
    update: 'به‌روزرسانی لیست کارت‌ها',
    none: 'کارت فعالی وجود ندارد',
  },
};
type Kind = keyof typeof pages;

/**
 * The update button is busy during a load, so finding it idle means that the load has ended,
 * whether it succeeded or failed.
 */
const loaded = (kind: Kind) => screen.findByRole('button', { name: pages[kind].update, busy: false });

async function show(kind: Kind) {
  render(<Provider store={store}>{pages[kind].page}</Provider>);
  await loaded(kind);
}

const rows = () => screen.queryAllByLabelText(/^نوع /);
/**
 * The label of a row ends with its number, so the last four characters identify it: 1209985041
 * gives 5041.
 */
const numbers = () => rows().map(({ props }) => props.accessibilityLabel.slice(-4));
const button = (name: string) => screen.getAllByRole('button', { name })[0];
/**
 * Waits for the button to appear and takes the first if several rows have one. The async act lets
 * promises started by the press settle before the test goes on.
 */
const press = async (name: string) => {
  const [first] = await screen.findAllByRole('button', { name });
  await act(async () => fireEvent.press(first));
};

beforeEach(async () => {
  await login('company');
  // A logout leaves the older lists as they are.
  for (const set of [setAccountsList, setCardsList]) store.dispatch(set([]));
  // Comes last, since the login and the emptying of the lists go through the spied dispatch too
  // and would otherwise be counted.
  for (const mock of [navigate, dispatch]) mock.mockClear();
});

test.each([
  { kind: 'account', own: ['5041'], company: ['0073', '0081'] },
  { kind: 'card', own: ['6100'], company: ['9475'] },
] as const)('the $kind list follows the profile', async ({ kind, own, company }) => {
  await show(kind);
  expect(numbers()).toEqual(own);
  // Switching the profile changes the owner, which makes the open page load its list again without
  // a press.
  await act(() => actFor(41));
  await loaded(kind);
  expect(numbers()).toEqual(company);
});

test('cards that are there already are not loaded again on opening, only when asked for', async () => {
  await store.dispatch(getCardsList());
  // Forgets the requests of the login and of the first load, so that asked() tells only what the
  // page itself causes.
  fetchMock.mockClear();
  await show('card');
  expect(numbers()).toEqual(['6100']);
  expect(asked()).toEqual([]);
  await press(pages.card.update);
  await loaded('card');
  // A refresh brings the user's data up to date before it asks for the list, so both requests are
  // expected, in this order.
  expect(asked()).toEqual(['SyncUserInfo', pages.card.path]);
});

// The bank's own reason is taken from either spelling of the key, message or Message. A plain 500
// brings no reason, so the general text about the connection appears.
test.each([
  { kind: 'account', upset: { kind: 'refusal', answer: { message: 'تعطیل است' } }, reason: 'تعطیل است' },
  { kind: 'card', upset: { kind: 'refusal', answer: { Message: 'Closed' } }, reason: 'Closed' },
  { kind: 'card', upset: { kind: '500' }, reason: 'لطفا از اتصال به اینترنت مطمئن شده و دوباره تلاش کنید' },
] as const)('a failed load of the $kind list says "$reason", not that there is none', async (failed) => {
  const { kind, upset, reason } = failed;
  // The upset spoils one request: the load on opening fails, and the one after pressing update
  // brings a row again.
  bank.upsets.push({ ...upset, path: pages[kind].path });
  await show(kind);
  expect(screen.queryByText(pages[kind].none)).toBeNull();
  screen.getByText(reason);

  await press(pages[kind].update);
  await loaded(kind);
  expect(rows()).toHaveLength(1);
});

test('the cards show before the profile has come, and again under the name that it gives', async () => {
  const currentCustomer = { commercialCustomerId: null };
  // Puts the profile back to one without the customer's details, as it is before the bank has told
  // them.
  store.dispatch(profileActions.setUserProfile({ loginName: 'COMPANY', currentCustomer }));
  await show('card');
  expect(numbers()).toEqual(['6100']);
  await act(() => actFor(null));
  await loaded('card');
  expect(numbers()).toEqual(['6100']);
});

test('the filter finds numbers typed in Persian, and says when it finds none', async () => {
  await actFor(41);
  await show('account');
  // The label of the opener changes with the number of filters in force, so a second call has to
  // ask for "فیلتر 1".
  const type = async (number: string, opener = 'فیلتر') => {
    await press(opener);
    fireEvent.changeText(await screen.findByLabelText('حساب'), number);
    await press('اعمال فیلتر');
  };
  await type('۰۰۸۱');
  expect(numbers()).toEqual(['0081']);
  // While a filter is on, the button for updating the list is gone.
  expect(screen.queryByText(pages.account.update)).toBeNull();
  await type('۹۹۹', 'فیلتر 1');
  screen.getByText('نتیجه ای یافت نشد');
  await press('فیلتر 1');
  await press('پاک کردن فیلتر');
  expect(rows()).toHaveLength(2);
});

test('the filter offers the types of the own cards, whoever has loaded theirs last', async () => {
  const [card] = await store.dispatch(getCardsList());
  // Puts a card of another owner in the store, told apart by its uuid. Its type must not turn up
  // among the choices.
  store.dispatch(setCardsList([{ ...card, uuid: 'null#other', number: '1', type: 'کارت تسهیلات' }]));
  await show('card');
  await press('فیلتر');
  await press('نوع');
  expect(screen.getAllByText('کارت نقدی')).toHaveLength(2);
  expect(screen.queryByText('کارت تسهیلات')).toBeNull();
});

test('a row tells the balance, and what else the bank offers for it', async () => {
  await show('account');
  await press('نمایش موجودی');
  await screen.findByText(/۶۱,۲۰۰,۰۰۰/);
  // The refusal carries a balance of 0, which must not be shown as if it were the real one; the
  // row asks for an update instead.
  bank.upsets.push({ kind: 'refusal', path: 'Account/GetBalance', answer: { balance: 0 } });
  await press('موجودی');
  await screen.findByText('نیاز به بروزرسانی');

  await press('سایر');
  expect(screen.queryByText('پرداخت لحظه‌ای')).toBeNull();
  fireEvent.press(screen.getByText('حواله‌های منظم'));
  expect(navigate.mock.calls).toEqual([
    ['standingOrderList', { selectedAccount: expect.objectContaining({ id: 121 }) }],
  ]);
});

test.each(['account', 'card'] as const)(
  'after an update of the %s list no balance from before passes for a current one',
  async (kind) => {
    await show(kind);
    await press('نمایش موجودی');
    await screen.findByText(/۶۱,۲۰۰,۰۰۰/);
    await press(pages[kind].update);
    await loaded(kind);
    // The reloaded list leaves the known balance marked as old, until the next press on the
    // balance button fetches it again.
    screen.getByText('نیاز به بروزرسانی');
    await press('موجودی');
    await screen.findByText(/۶۱,۲۰۰,۰۰۰/);
  },
);

test.each([
  { kind: 'account', sources: ['SELECT_ACCOUNT_SOURCE', 'SELECT_HAVALE_SOURCE'], name: 'حساب شخصی' },
  { kind: 'card', sources: ['SELECT_CARD_SOURCE'], name: undefined },
] as const)(
  'a transfer from the $kind list begins anew, and then has its source',
  async ({ kind, sources, name }) => {
    await show(kind);
    await press('انتقال وجه');
    // Thunks pass through the same spy but have no type, so the pattern drops them along with
    // unrelated actions.
    const sent = dispatch.mock.calls
      .map(([action]) => action as Action)
      .filter(({ type }) => /SELECT|BEGUN/.test(type));
    // Just the part after the last slash is compared, which leaves out the prefix of the slice.
    expect(sent.map(({ type }) => type.split('/').at(-1))).toEqual([
      'TRANSFER_BEGUN',
      'SET_SELECTED_TRANSFER_SOURCE',
      ...sources,
    ]);
    expect(sent[1].payload).toMatchObject({ type: kind, entity: { name }, isLoan: false });
    expect(navigate).toHaveBeenCalledWith('transferScreen', { tabIndex: 'smartTransfer', type: kind });
  },
);

test.each([
  [
    'account',
    'شماره حساب : \n  1209985041 \nشبا : IR170990000000001209985041\nبه نام : سارا محمدی \nبانک اولوانا',
  ],
  ['card', 'شماره کارت : \n  9900-1152-0846-6100\nبه نام : سارا محمدی \nبانک اولوانا'],
] as const)('shares what a payment to the %s needs, once for two presses', async (kind, message) => {
  // The spy may still be in place from the case before, so its calls are cleared first. Two quick
  // presses have to end in a single call.
  const shared = jest.spyOn(share, 'shareText').mockClear().mockResolvedValue();
  await show(kind);
  await press('اشتراک‌گذاری');
  await press('اشتراک‌گذاری');
  expect(shared.mock.calls).toEqual([[message]]);
});

const sample = {
  id: 1,
  number: '1234567890',
  type: 'Current',
  category: { key: '', name: '', typeString: 'G' },
  passwordType: 2,
  tokenTypeId: 0,
  hasAccessToGetBalance: true,
  balance: null,
} as const;
/**
 * A leading "!" marks a service as disabled: "!Account_PayaTransfer" gives the key
 * Account_PayaTransfer with isEnabled false, while the name keeps the mark.
 */
const offer = (...keys: string[]) =>
  keys.map((key) => ({ key: key.replace('!', ''), name: key, isEnabled: !key.startsWith('!') }));

// The second case lists the balance twice, once disabled, and then the balance stays off. For
// transfers one enabled service is enough, even beside a disabled one. The last button needs just
// some service in the list, so it is on in every case but the first.
test.each([
  { services: offer(), enabled: [] },
  { services: offer('Account_Balance', '!Account_Balance'), enabled: ['سایر'] },
  { services: offer('Account_Transfer', '!Account_PayaTransfer'), enabled: ['انتقال وجه', 'سایر'] },
  {
    services: offer('Card_Balance', 'Card_Statement', 'Card_BillPayment'),
    enabled: ['موجودی', 'صورتحساب', 'قبض', 'سایر'],
  },
])('with $services.length services a row offers $enabled', async ({ services, enabled }) => {
  const account = toListAccount({ ...sample, services }, 'null#company');
  render(
    <Provider store={store}>
      <ListItem
        kind="account"
        item={account}
        index={0}
        navigation={navigation}
        getBalance={getBalance}
        getBalanceLoading={false}
        showServicesModal={jest.fn()}
      />
    </Provider>,
  );
  const all = ['موجودی', 'صورتحساب', 'انتقال وجه', 'قبض', 'سایر'];
  // A button without any accessibility state counts as enabled, since only an explicit true is
  // filtered out.
  expect(all.filter((name) => button(name).props.accessibilityState?.disabled !== true)).toEqual(enabled);
});
