/*
 * Tests the loan lists from the bank's answer to what the customer sees, through the real store
 * and a page of the app. `load` fills the store, `open` shows one of the two lists, and the
 * presses run the cards' actions. Answers are either queued with `bankSays` or kept back with
 * `hold`, which lets a test choose the moment and the order in which they arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pages } from '@/app/navigation/pages';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { resourcesI18n } from '@/i18n';
import { fetchMock, hold, login, store } from '@/screen/testing';
import { selectUserMyLoanList, selectUserOtherLoanList } from '@/state/selectors';
import { deleteOthersLoan, getAccountInfo, getLoanList } from '../loanActions';
import { MineLoan, OtherLoan } from './Loans';

jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
/**
 * Finds a card by a label that ends in a space and the number. The space and the `$` keep a longer
 * number from matching a shorter one.
 */
const card = (number: string) => screen.queryByLabelText(new RegExp(` ${number}$`));

/**
 * The numbers grow out of the id: id 1 gives account 7701 and card 9900117000000001. Account type
 * 0 puts the loan in the first tab unless `more` overrides it.
 */
const item = (id: number, loanIdType: unknown, more = {}) => ({
  id,
  loanIdType,
  accountType: 0,
  accountNumber: `770${id}`,
  cardNumber: `990011700000000${id}`,
  firstName: 'Sara',
  familyName: 'Rad',
  amount: 5000,
  ...more,
});

/**
 * An answer serves a single request, so it has to be queued just before the action that asks for
 * it.
 */
const bankSays = (answer: object) =>
  fetchMock.mockImplementationOnce(async () => Response.json({ isSuccessful: true, ...answer }));

async function load(...statusList: object[]) {
  bankSays({ statusList });
  await act(() => store.dispatch(getLoanList()));
}

/**
 * `Lists` reads this while it renders, so `open` must set it before it opens the page.
 */
let isMine = true;
function Lists() {
  const loading = usePageLoad(() => store.dispatch(getLoanList()), true);
  if (isMine) return <MineLoan loading={loading} />;
  return <OtherLoan loading={loading} deleteItem={(one) => store.dispatch(deleteOthersLoan(one))} />;
}
// Any page will do to hold a list.
pages.pelisaCalculator = Object.assign(Lists, { load: pages.pelisaCalculator.load });

function open(list: 'mine' | 'others') {
  isMine = list === 'mine';
  return openPage('pelisaCalculator');
}

beforeEach(() => login('direct'));

// Five loans go in and four come out: 1 reads as `MyCard`, 2 as `OthersAccount` and 4 as
// `Unknown`, while null matches no kind. The two of kind `Unknown` part by `IsOtherLoan`.
test('kinds that come as numbers are read as their texts, and strange ones are dropped', async () => {
  await load(item(1, 1), item(2, 2), item(3, 4, { IsOtherLoan: true }), item(4, 'Unknown'), item(5, null));
  const kinds = (list: { loanIdType: string }[]) => list.map(({ loanIdType }) => loanIdType);
  expect(kinds(selectUserMyLoanList(store.getState()))).toEqual(['MyCard', 'Unknown']);
  expect(kinds(selectUserOtherLoanList(store.getState()))).toEqual(['OthersAccount', 'Unknown']);
});

// The place in `types` serves as the id, so the results line up with the types. The null at the
// end is expected in neither tab.
test('a loan stands in the tab of its account type, be that a number or a text', async () => {
  const types = [2, '0', '1', null];
  await load(...types.map((accountType, place) => item(place, 'MyAccount', { accountType })));
  await open('mine');
  const shown = () => types.map((_, place) => card(`770${place}`) !== null);
  expect(shown()).toEqual([true, true, false, false]);
  await press(t('Loan.juniorDeposite'));
  expect(shown()).toEqual([false, false, true, false]);
});

// The second number is the first one without its last digit, so taking numbers out by a partial
// match would fail here.
test('a look-up ends the wait of its own number only', async () => {
  const longer = hold('AccountInfo/GetAccountStatus');
  void store.dispatch(getAccountInfo('7700066210'));
  await longer.asked();
  await store.dispatch(getAccountInfo('770006621'));
  expect(store.getState().loan.lookUps).toEqual(['7700066210']);
  await longer.release();
});

test('of two loans that are looked up, the last one that was pressed opens its page', async () => {
  await load(
    item(1, 'OthersAccount', { accountNumber: '7700066210' }),
    item(2, 'OthersAccount', { accountNumber: '7700071559' }),
  );
  await open('others');
  const answers = [hold('AccountInfo/GetAccountStatus'), hold('AccountInfo/GetAccountStatus')];
  // Waiting for `asked` before the next press ties the first held answer to the first loan and the
  // second to the second.
  for (const [place, answer] of answers.entries()) {
    fireEvent.press(screen.getAllByLabelText(t('common.options'))[place]);
    await press(t('AccountsListScreen.accountInfo'));
    await answer.asked();
  }
  // The first answer comes after the second press, so it must leave the list in front. Only the
  // answer to the latest press may open a page.
  await answers[0].release();
  expect(pageInFront()).toBe('pelisaCalculator');
  await answers[1].release();
  expect(pageInFront()).toBe('loanAccInfo');
  screen.getByText(/7700071559|۷۷۰۰۰۷۱۵۵۹/);
});

test('a deleted loan leaves a filtered list', async () => {
  await load(item(1, 'OthersCard'), item(2, 'OthersAccount'));
  await open('others');
  await press('فیلتر');
  await fill(t('Loan.account'), '۷۷۰۱');
  await press(t('FilterModal.applyFilter'));
  expect(card('7702')).toBeNull();

  // The filter is still applied during the deletion, so the card can vanish only if the filtered
  // rows follow the store. The body shows that a loan of kind `OthersCard` is deleted by its card
  // number.
  bankSays({});
  await press(t('Loan.delete'));
  expect(fetchMock.mock.lastCall?.[1]?.body).toBe('{"isAccount":false,"pan":"9900117000000001"}');
  expect(card('7701')).toBeNull();
});

// A load that went well and brought nothing comes first, so the message is there to begin with.
// Once the next load is lost it must be gone, though the list is just as empty.
test('a failed load is not shown as having no loans', async () => {
  await load();
  await open('mine');
  expect(screen.getByText(t('Loan.emptyWarningListFirst'))).toBeTruthy();
  const list = hold('BatchLoanStatus/GetList');
  await press(t('Loan.updateLoanAccountsList'));
  await list.lose();
  expect(screen.queryByText(t('Loan.emptyWarningListFirst'))).toBeNull();
});

// A loan of the customer's own is paid by the number of its kind, here the card's. Somebody else's
// is paid to the account number even when its kind is a card.
test.each([
  ['mine', 'MyCard', '9900117000000001'],
  ['others', 'OthersCard', '7701'],
] as const)('in the list "%s" a loan of kind %s is paid to %s', async (list, kind, number) => {
  await load(item(1, kind));
  await open(list);
  await press(t('Loan.pay'));
  expect(pageInFront()).toBe('payLoan');
  expect(store.getState().payLoan.selectedDest).toMatchObject({ number, name: 'Sara-Rad' });
});
