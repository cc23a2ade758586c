/*
 * Drives the older transfer pages through their rendered screens against a sandbox bank whose
 * answers can be refused, lost or held back. The first group covers the list of standing order
 * destinations: deleting, searching, and staying in step with the people book. The last group
 * covers adding a destination, mainly what happens when answers come late or the number changes
 * meanwhile. Checks look at the screen, at the store and at the requests that were sent. A test
 * has to set up an upset or a hold before the step whose request it is meant to catch.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { digitsIn, toFaDigit } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';
import { destinationsOf } from '@/sandbox/books/destinations';
import { addOrEditDestination, getPeopleDesList } from '@/screen/people/book/peopleBookActions';
import { asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { getContactDestinationsList } from '../contacts/contactActions';

jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
/**
 * Finds rows whose label ends in a space and the number. The lookahead leaves out the delete
 * button, whose label ends the same way, so the length counts rows alone and is 0 for a missing
 * one.
 */
const row = (number: string) =>
  screen.queryAllByLabelText(new RegExp(`^(?!${t('main.delete')}).* ${number}$`));
const deleteButton = (number: string) => `${t('main.delete')} ${number}`;

beforeEach(() => login('direct'));

describe('the destinations of a standing order', () => {
  test("mark the customer's own, which can't be deleted", async () => {
    await openPage('selectDistHavale');
    expect(screen.queryByLabelText(deleteButton('2017703946'))).toBeNull();
    await press(/2017703946$/);
    expect(store.getState().HavaleTransfer.selectedHavaleDist).toMatchObject({ isMine: true, type: 1 });
  });

  test('lose a deleted one, also among the hits of a search', async () => {
    await openPage('selectDistHavale');
    // A left-to-right mark, Persian digits and a space: the search has to reduce this to 13006,
    // which is found in 1300662108 but not in 2017703946.
    await fill(t('main.search'), '\u200e۱۳ ۰۰۶');
    expect(row('2017703946')).toHaveLength(0);
    await press(deleteButton('1300662108'));
    await press(t('main.yes'));
    expect(row('1300662108')).toHaveLength(0);
    expect(screen.getByText(t('TransferScreen.emptyFilterWarning'))).toBeTruthy();
  });

  test('lose one that another phone was quicker to delete', async () => {
    await openPage('selectDistHavale');
    const [person] = destinationsOf({ bank, holder: 2 }).filter(({ accountList }) =>
      accountList.some(({ number }) => number === '1300662108'),
    );
    // Emptied in the bank's own books after the page has loaded, so the row is still on screen
    // while the bank no longer knows the number.
    person.accountList = [];
    await press(deleteButton('1300662108'));
    await press(t('main.yes'));
    expect(row('1300662108')).toHaveLength(0);
  });

  // The first run disturbs no request. The second loses the answer to the edit, and the old number
  // has to go all the same.
  test.each(['nothing', 'Destination/EditDestinationAccount'])(
    'lose a number that is corrected in the people book, also on a dead line; lost answer: %s',
    async (path) => {
      const chosen = () => store.getState().HavaleTransfer.selectedHavaleDist.number;
      await openPage('mainScreen');
      await openPage('selectDistHavale');
      fireEvent.press(row('1300662108')[0]);
      expect(chosen()).toBe('1300662108');

      const [{ id: peopleId, accountList }] = destinationsOf({ bank, holder: 2 });
      const corrected = { ...accountList[0], peopleId, number: '3070715592', isLoan: false };
      bank.upsets.push({ kind: 'lost', path });
      // Loading the people book by itself must leave the choice alone; the correction after it is
      // what clears the choice.
      await act(async () => {
        await store.dispatch(getPeopleDesList());
        expect(chosen()).toBe('1300662108');
        await store.dispatch(addOrEditDestination('account', corrected));
      });
      await settle();
      expect(chosen()).toBeUndefined();

      // With this answer lost, the rows can't come from a fresh list. The corrected number must be
      // gone from what was kept, while the untouched one stays.
      bank.upsets.push({ kind: 'lost', path: 'AocPicker/GetAccounts' });
      await openPage('selectDistHavale');
      expect(row('1300662108')).toHaveLength(0);
      expect(row('2017703946')).toHaveLength(1);
    },
  );

  test('keep their rows when a deletion or a reload fails', async () => {
    await openPage('selectDistHavale');
    bank.upsets.push({ kind: 'refusal', path: 'Destiantion/Delete/Account' });
    await press(deleteButton('1300662108'));
    await press(t('main.yes'));
    // Held before the press, so that the reload is surely caught and can be made to fail after the
    // refused deletion.
    const reload = hold('AocPicker/GetAccounts');
    await press(t('TransferScreen.updateList').trim());
    await reload.lose();
    expect(screen.getByText(t('main.OPFailed'))).toBeTruthy();
    await press(t('main.ok'));
    expect(row('1300662108')).toHaveLength(1);
  });
});

// The accounts are requested once for each of the three transfer services, so the same account can
// arrive three times and has to be merged.
test('an account that three services offer is listed once', async () => {
  await openPage('selectDistAccount');
  expect(row('1300662108')).toHaveLength(1);
});

test('a source card is in the store when its opener hears of it', async () => {
  const heard: unknown[] = [];
  // Reads the store at the moment of the call. Looking after the press would also pass if the card
  // were stored too late. The one-element array further shows that the opener is told once.
  const onAction = () => heard.push(store.getState().CardiTransfer.selectedCardSource.number);
  await openPage('selectSourceCard', { onAction });
  await press(/ 9900\d{12}$/);
  expect(heard).toEqual([expect.stringMatching(/^9900/)]);
});

describe('a new destination', () => {
  // Maps each route to the label of its number field. The keys also serve as the list of routes
  // for the tests that run on all three pages.
  const pages = {
    addNewDistAccount: 'addNewDestinationAccountScreen.accountNumber',
    addNewDistCard: 'addNewDestinationCardScreen.cardNumber',
    addNewDistIban: 'addNewDestinationIbanScreen.iban',
  } as const;

  async function inquire(route: keyof typeof pages, number: string) {
    await openPage('mainScreen');
    await openPage(route);
    await fill(t(pages[route]), number);
    await press(t('addNewDestinationAccountScreen.Inquiry'));
  }
  async function save() {
    fireEvent(screen.getByLabelText(t('addNewDestinationAccountScreen.shouldSave')), 'valueChange', true);
    await settle();
    await press(t('addNewDestinationAccountScreen.confirm'));
  }
  const IBAN = '820540102680020817909002';

  // The bodies differ by route: the account is sent with `isLoan`, the card with `IsLoan`, and the
  // IBAN gains the IR that wasn't typed. `toMatchObject` lets further fields pass.
  test.each([
    ['addNewDistAccount', '3070715592', { id: null, flag: 1, isLoan: false, number: '3070715592' }],
    ['addNewDistCard', '6219861234567898', { id: null, flag: 1, IsLoan: false, number: '6219861234567898' }],
    ['addNewDistIban', IBAN, { name: `IR${IBAN}شبا `, number: `IR${IBAN}` }],
  ] as const)('%s saves it and hands it to the transfer', async (route, number, body) => {
    await inquire(route, number);
    await save();
    // The shared part of the address fits all three routes. If nothing was sent, `request` is
    // undefined and parsing the text "undefined" throws, so the test fails as it should.
    const [, request] = fetchMock.mock.calls.find(([url]) => String(url).includes('/AddDestination')) ?? [];
    expect(JSON.parse(String(request?.body))).toMatchObject(body);
    expect(pageInFront()).toBe('transferScreen');
  });

  test.each(Object.keys(pages) as (keyof typeof pages)[])(
    '%s finds it without the people book',
    async (route) => {
      // The people book is loaded ahead of the inquiry, and its failure must not stop the inquiry
      // or the confirmation.
      bank.upsets.push({ kind: '500', path: 'Destination/GetDestinations' });
      await inquire(
        route,
        { addNewDistAccount: '3070715592', addNewDistCard: '6219861234567898', addNewDistIban: IBAN }[route],
      );
      await press(t('addNewDestinationAccountScreen.confirm'));
      expect(pageInFront()).toBe('transferScreen');
    },
  );

  test('is no longer asked about once its page was left', async () => {
    // Holding the people book stops the inquiry at its first wait. The page is left there, so the
    // request for the owner must never follow.
    const book = hold('Destination/GetDestinations');
    await inquire('addNewDistAccount', '3070715592');
    await goBack();
    await book.release();
    expect(asked()).not.toContain('TransferMoney/Internal/GetDestinationSummary');
  });

  test("a company's loan, which has no family name, goes by the one name", async () => {
    // The upset is used here to put in an answer of its own. The exact text match fails if the
    // missing family name leaves anything visible beside the first name.
    const answer = { isSuccessful: true, accountNumber: '7700012345', firstName: 'آریا', familyName: null };
    bank.upsets.push({ kind: 'refusal', path: 'AccountInfo/GetAccountStatus', answer });
    await openPage('addNewDistAccount', { type: 'loanAccount' });
    await fill(t(pages.addNewDistAccount), answer.accountNumber);
    await press(t('addNewDestinationAccountScreen.Inquiry'));
    expect(screen.getByText('آریا')).toBeTruthy();
  });

  test('takes nothing of a pasted number that is too long', async () => {
    await openPage('addNewDistAccount');
    // The 23 digits are refused as a whole. Cutting them to the permitted length would leave a
    // different number that looks valid.
    await fill(t(pages.addNewDistAccount), '1'.repeat(23));
    expect(screen.queryByDisplayValue(/1/)).toBeNull();
  });

  test('loses a digit too many that is erased before the page has drawn it', async () => {
    await openPage('addNewDistAccount');
    await fill(t(pages.addNewDistAccount), '3070715592');
    const field = screen.getByDisplayValue('3070715592');
    // Both changes share one `act`, so the page isn't drawn between them. The second text equals
    // the last drawn one and still has to replace the 11 digits.
    act(() => {
      fireEvent.changeText(field, '30707155920');
      fireEvent.changeText(field, '3070715592');
    });
    expect(field.props.value).toBe('3070715592');
  });

  // In the late run the book fails during the inquiry and loads after the result is shown, so
  // `confirm` has to search it again. In the other run the book is there in time.
  test.each([false, true])('is not saved a second time, if the people book is late: %s', async (isLate) => {
    if (isLate) bank.upsets.push({ kind: '500', path: 'Destination/GetDestinations' });
    await inquire('addNewDistAccount', '1300662108');
    if (isLate) await act(async () => void (await store.dispatch(getContactDestinationsList())));
    await save();
    expect(asked()).not.toContain('Destination/AddDestinationAccount');
    expect(store.getState().HesabiTransfer.selectedAccountDist.number).toBe('1300662108');
  });

  // Typing hides the result of an account, and without a result confirming does nothing, so the
  // page stays in front.
  test("can't be confirmed once another number is typed", async () => {
    await inquire('addNewDistAccount', '3070715592');
    await fill(t(pages.addNewDistAccount), '1');
    await press(t('addNewDestinationAccountScreen.confirm'));
    expect(pageInFront()).toBe('addNewDistAccount');
  });

  test.each(['addNewDistAccount', 'addNewDistCard'] as const)(
    '%s drops the answer about a number that was corrected meanwhile',
    async (route) => {
      const [first, second, path] =
        route === 'addNewDistCard'
          ? ['6219861234567898', '6104337812045597', 'CardTransferMoney/GetDestinationOwner']
          : ['3070715592', '1300662108', 'TransferMoney/Internal/GetDestinationSummary'];
      // Looks for the last four digits in Persian writing, ۵۵۹۲ for 3070715592. The two numbers of
      // each route end differently, so a match tells which owner is shown.
      const number = (digits: string) => screen.queryByText(new RegExp(toFaDigit(digits.slice(-4))));
      await openPage('mainScreen');
      // Two holds on one path catch its requests in turn: the first inquiry, then the one about
      // the corrected number.
      const [older, newer] = [hold(path), hold(path)];
      await inquire(route, first);
      // Waits until the owner has really been asked for. Typing sooner could end the inquiry while
      // it still waits for the people book, which is another case.
      await older.asked();
      await fill(t(pages[route]), second);
      await older.release();
      expect(number(first)).toBeNull();
      // Compared by digits alone, since the field may show the number grouped or in Persian
      // digits.
      expect(digitsIn(screen.getByLabelText(t(pages[route])).props.value)).toBe(second);

      await press(t('addNewDestinationAccountScreen.Inquiry'));
      await newer.release();
      expect(number(second)).toBeTruthy();
      await press(t('addNewDestinationAccountScreen.confirm'));
      expect(store.getState().picker.selectedTransferDestination.key).toBe(second);
    },
  );

  test("can't be confirmed where the bank tells no owner", async () => {
    // Here the IBAN is typed with its IR, and an answer without an owner still counts as a result,
    // so the page must hold the confirmation back.
    await inquire('addNewDistIban', 'IR770170000000208841730005');
    expect(screen.getByText(t('addNewDestinationIbanScreen.withoutInquiry'))).toBeTruthy();
    await press(t('addNewDestinationAccountScreen.confirm'));
    expect(pageInFront()).toBe('addNewDistIban');
  });
});
