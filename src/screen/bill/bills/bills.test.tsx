/*
 * Drives the bill pages, the saved bills and the mobile bill worker against a sandbox bank, from
 * the press of a button to the request, the books and the store. Page tests open a page, fill it
 * and press through it, then check the sent body with bodyOf or the calls with asked. Failures are
 * queued in bank.upsets before the step that meets them. The last tests use the API and the store
 * directly, so they need release or settle to let the pending work finish before they assert.
 */
import { act, screen } from '@testing-library/react-native';
import { bankApi } from '@/api/bankApi';
import { release } from '@/api/testing';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { splitBarcode } from '@/bank/bills';
import { resourcesI18n } from '@/i18n';
import { PIN } from '@/sandbox/books/accounts';
import { savedBills } from '@/sandbox/books/bills';
import { PIN2 } from '@/sandbox/books/cards';
import { carryOut, waiting } from '@/sandbox/books/deeds';
import { balanceOf } from '@/sandbox/books/transactions';
import { actFor, asked, bank, bodyOf, fetchMock, hold, login, logout, settle, store } from '@/screen/testing';
import { dashboardBillActions } from './dashboardBillSlice';

const { t } = resourcesI18n;
const card = { number: '9900113109277460' };
const account = { number: '1204418530', passwordType: 3 };
const water = { billId: '7721263140111', payId: '125040120', amount: '1250000' };
/**
 * Unlike water, this bill is not among the saved ones. In both, the amount is the payment
 * identifier without its last five digits, times a thousand: 12540304 gives 125, so 125000.
 */
const unsaved = { billId: '1234567890125', payId: '12540304', amount: '125000' };

/**
 * Wraps the present mock: calls whose URL contains the path get a refusal without any message, and
 * the rest go on to the former one. That one has to be fetched first, or the wrapper would call
 * itself.
 */
const refuse = (path: string) => {
  const ask = fetchMock.getMockImplementation() as typeof fetch;
  fetchMock.mockImplementation(async (url, init) =>
    String(url).includes(path) ? Response.json({ isSuccessful: false }) : ask(url, init),
  );
};

/**
 * Fills the city form and presses confirm. The last argument pairs the label of the PIN field with
 * the PIN, since a card and an account have differently labelled fields.
 */
async function enter(item: object, { billId, payId }: typeof water, [field, pin]: string[]) {
  await openPage('billPayment', { item });
  await press(t('bill.cityServices'));
  await fill(t('Bill.billId'), billId);
  await fill(t('Bill.payId'), payId);
  await fill(field, pin);
  await press(t('addNewDestinationCardScreen.confirm'));
}

beforeEach(() => login('direct'));

// In the first row the 13 digits after the bill identifier begin with 000 and come out as ten. In
// the third they begin with 001, and all 13 come out. The second row is the first one in Persian
// digits.
test.each([
  ['45120873302280000086440123', '0086440123'],
  ['۴۵۱۲۰۸۷۳۳۰۲۲۸۰۰۰۰۰۸۶۴۴۰۱۲۳', '0086440123'],
  ['45120873302280012345640123', '0012345640123'],
])('the barcode %s keeps every digit of its amount', (code, paymentId) => {
  expect(splitBarcode(code)).toEqual({ billId: '4512087330228', paymentId });
});

describe('a city bill', () => {
  test('is paid by card, saved under its title, and leaves an empty form', async () => {
    // Read before paying, because the test asserts the difference: 125000 must have left the
    // account behind the card.
    const before = balanceOf(bank, account.number);
    await enter(card, unsaved, [t('Bill.secondPass'), PIN2]);
    // The switch gets its native change event by hand, and act lets the form render again before
    // the title is filled in.
    await act(async () =>
      screen.getByLabelText(t('Bill.saveToList')).props.onChange({ nativeEvent: { value: true } }),
    );
    await fill(t('Bill.optionalName'), 'Villa');
    await press(t('main.confirm'));

    expect(bodyOf('PayCardBills')).toEqual({
      isShown: true,
      bills: [{ id: 1, ...unsaved, mobile: null, isRedundant: false, title: 'Villa' }],
      cardInfo: { pan: card.number, cvv2: '', expirationDate: '0000', pin2: PIN2, oTPPassword: '' },
    });
    expect(pageInFront()).toBe('receiptScreen');
    expect(before - balanceOf(bank, account.number)).toBe(125_000n);
    expect(store.getState().Bills.savedBills.at(-1)?.title).toBe('Villa');
    // Going back uncovers the form beneath, which the completed payment has to have emptied.
    await goBack();
    expect(screen.queryByDisplayValue(unsaved.billId)).toBeNull();
  });

  // One failure of either source must not lose the title: the saved list and the redundancy
  // question can stand in for one another.
  test.each([
    ['', undefined],
    [', also if the list had failed', 'Bill/GetBills'],
    [', also if the bank does not say so', 'Bill/IsBillRedundant'],
  ] as const)('that is saved goes out from an account with its title%s', async (_, path) => {
    // Queued before the page opens, since opening it already asks for the list.
    if (path) bank.upsets.push({ kind: '500', path });
    await enter(account, water, [t('Bill.accountPassword'), PIN]);
    expect(screen.queryByLabelText(t('Bill.saveToList'))).toBeNull();
    await press(t('main.confirm'));
    expect(bodyOf('PayAccountBills')).toEqual({
      isShown: true,
      bills: [{ id: 1, ...water, mobile: null, isRedundant: true, title: 'خانه' }],
      sourceAccountInfo: { accountNumber: account.number, accountPin: PIN, passwordType: 3 },
    });
    // Paying a saved bill must not add a second row for it: holder 2 has four.
    expect(savedBills(bank).filter(({ holder }) => holder === 2)).toHaveLength(4);
  });

  test('that is saved is paid, and keeps its title, while nobody can tell that it is', async () => {
    const fail = { kind: '500', path: 'Bill/GetBills' } as const;
    // Every source of the answer fails here: the list three times over, and the redundancy
    // question by refusal.
    bank.upsets.push(fail, fail, fail, { kind: 'refusal', path: 'Bill/IsBillRedundant' });
    await enter(account, water, [t('Bill.accountPassword'), PIN]);
    expect(screen.queryByLabelText(t('Bill.saveToList'))).toBeNull();
    await press(t('main.confirm'));
    // With isShown false the payment does not ask to save the bill, so the title in the bank's
    // books stays as it was.
    expect(bodyOf('PayAccountBills')).toMatchObject({ isShown: false });
    expect(savedBills(bank).some(({ holder, title }) => holder === 2 && title === 'خانه')).toBe(true);
  });

  // Each case changes the last digit of one identifier, such as 7721263140111 to 7721263140112.
  // The form must then stay in front without sending the redundancy question.
  test.each([{ billId: '7721263140112' }, { payId: '125040121' }])('with %j asks nothing', async (wrong) => {
    await enter(card, { ...water, ...wrong }, [t('Bill.secondPass'), PIN2]);
    expect(pageInFront()).toBe('billPayment');
    expect(asked()).not.toContain('Bill/IsBillRedundant');
  });

  test('with a wrong PIN tells the bank’s reason and asks for no receipt', async () => {
    await enter(account, water, [t('Bill.accountPassword'), '000000']);
    await press(t('main.confirm'));
    // getByText throws when the text is missing, so this line is itself an assertion.
    screen.getByText('رمز حساب نادرست است.');
    expect(asked()).not.toContain('AccountBillPayment/GetReceiptDetails');
  });
});

// The first number has ten digits, one too few, and must not reach the bank. The second is asked
// for and turns out to be paid, so isPaid also tells whether a request is expected.
test.each([
  ['0912000000', false],
  ['09120000002', true],
])('the mobile number %s leads to no confirmation', async (mobile, isPaid) => {
  await openPage('billPayment', { item: card });
  await fill(t('Bill.phone'), mobile);
  await press(t('Bill.confirm'));
  expect(pageInFront()).toBe('billPayment');
  expect(asked().includes('Bill/GetPayAndBillIdFromMobile')).toBe(isPaid);
  expect(Boolean(screen.queryByText(t('Bill.isPaidError')))).toBe(isPaid);
});

describe('the saved bills', () => {
  const open = () => openPage('savedBills', { selectedAccount: card });

  test('ask for the PIN of a mobile bill', async () => {
    await open();
    await press(/خط اصلی/);
    await press(t('main.confirm'));
    // The first press comes without a PIN and must send no payment. The same button pays once the
    // PIN is filled in.
    expect(asked()).not.toContain('Bill/PayCardBills');
    await fill(t('Bill.secondPass'), PIN2);
    await press(t('main.confirm'));
    expect(bodyOf('PayCardBills').bills[0]).toMatchObject({ mobile: '09120000001', title: 'خط اصلی' });
  });

  test('are found in a closed section, by pasted Persian digits too', async () => {
    await open();
    await press('آب');
    expect(screen.queryByText(/خانه/)).toBeNull();
    // The pasted text has direction marks around it, Persian digits and a space. Normalized it is
    // 12504, the beginning of the payment identifier 125040120, and the search opens the section
    // that was closed above.
    await fill(t('Bill.searchSavedBills'), '\u200e۱۲ ۵۰۴\u200e');
    screen.getByText(/خانه/);
    expect(screen.queryByText(/دفتر کار/)).toBeNull();
  });

  test('are not called empty when the bank refuses without a word', async () => {
    refuse('GetBills');
    await open();
    screen.getByText(t('Bill.connectionError'));
  });

  test('lose a deleted one, also if the list was asked for before', async () => {
    // This page loads the list into the store, so the saved bills can show a row to delete while
    // their own request is held back.
    await openPage('billPayment', { item: card });
    const answer = hold('Bill/GetBills');
    await open();
    await answer.asked();
    await press(t('common.options'));
    await press(t('Bill.delete'));
    await press(t('main.yes'));
    // The answer to the question asked before the deletion arrives after it, and must not bring
    // the deleted bill back.
    await answer.release();
    expect(screen.queryByText(/خط اصلی/)).toBeNull();
    screen.getByText(/خانه/);
  });

  test('show that another phone has deleted one first', async () => {
    await open();
    const saved = savedBills(bank);
    // Emptied in place: giving the local variable a new array would leave the sandbox's rows as
    // they are.
    saved.splice(0, saved.length);
    await press(t('common.options'));
    await press(t('Bill.delete'));
    await press(t('main.yes'));
    await press(t('main.ok'));
    // The failed deletion loads the list again. With the bill gone from it, the question about
    // deleting must vanish as well.
    expect(screen.queryByText(/خط اصلی/)).toBeNull();
    expect(screen.queryByText(t('Bill.areYouSure'))).toBeNull();
  });

  test('go with the login', async () => {
    await open();
    act(() => void logout());
    expect(store.getState().Bills.savedBills).toEqual([]);
  });
});

test('the bank lets a bill be paid once, even while a payment of it waits for a signature', async () => {
  const bills = [{ id: 1, ...water, mobile: null, isRedundant: false }];
  // Pays the same bill by card at the virtual counter, so that it can be tried twice.
  const atCounter = async () =>
    (
      await release(
        virtualCounterApi.payBillByCard({
          isShown: false,
          bills,
          cardInfo: { pan: card.number, pin2: PIN2 },
        }),
      )
    ).data;
  await login('company');
  await actFor(41);
  const sourceAccountInfo = { accountNumber: '1500410081', accountPin: PIN, passwordType: 3 };
  // The company's payment only starts a workflow. It has to be waiting before the card pays, as
  // the last assertion carries it out too late.
  expect(
    (await release(bankApi.payBillByAccount({ isShown: false, bills, sourceAccountInfo }))).data.hasWorkflow,
  ).toBe(true);

  expect((await atCounter()).isSuccessful).toBe(true);
  expect((await atCounter()).isSuccessful).toBe(false);
  expect(() => carryOut(bank, waiting(bank).at(-1)?.deed as never)).toThrow('paid already');
});

test('the worker prepares the confirmation of the latest mobile bill', async () => {
  // Both wishes go out without a pause between them, so the state must end up with the second
  // number's bill.
  for (const mobileNumber of ['09120000003', '09120000001'])
    store.dispatch(
      dashboardBillActions.getPayAndBillIdFromMobile(
        { mobileNumber, isCard: true, aocNumber: card.number },
        { sagas: true },
      ),
    );
  await settle();
  const { dashboardBill, dashboard2 } = store.getState();
  expect(dashboardBill.currentMci).toMatchObject({ currentCard: card.number, payId: '48740139' });
  // The first row, the kind of transaction, is left out. The amount follows from the identifier:
  // 48740139 gives 487, shown as 487,000.
  expect(dashboard2.currentConfirmTransactionData?.slice(1).map((row) => row.displayedValue)).toEqual([
    '9900-11**-****-7460',
    '9120000010551',
    '48740139',
    'همراه اول',
    '487,000',
  ]);
});

test.each([
  ['refusal', true],
  ['lost', false],
] as const)('a mobile bill that ends in "%s" is told: %s', async (kind, isTold) => {
  bank.upsets.push({ kind, path: 'Bill/GetPayAndBillIdFromMobile' });
  store.dispatch(
    dashboardBillActions.getPayAndBillIdFromMobile(
      { mobileNumber: '09120000001', isCard: true, aocNumber: card.number },
      { sagas: true },
    ),
  );
  await settle();
  // Proves that the worker did ask, since silence is the expected result of the lost call.
  expect(asked()).toContain('Bill/GetPayAndBillIdFromMobile');
  expect(store.getState().common).toMatchObject({ showError: isTold, loading: false });
});
