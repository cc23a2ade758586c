/*
 * Drives the destination picker through the real page and store against a sandbox bank, covering
 * the saved destinations, corrections made in the people book, and new numbers. Each test starts
 * with a fresh login and an open picker, then presses and fills as a customer would. Failures are
 * queued in `bank.upsets` and slow answers are held by `hold`, both before the request they are
 * meant for. The results are read from the store, the screen and the list of requests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { selectGovTransferPaymentId } from '@/domain/pickers/pickerSlice';
import { resourcesI18n, type TextKey } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { destinationsOf } from '@/sandbox/books/destinations';
import { IBAN_WITHOUT_INQUIRY } from '@/sandbox/books/recipients';
import { addOrEditDestination, getPeopleDesList } from '@/screen/people/book/peopleBookActions';
import { asked, bank, bodyOf, hold, login, settle, store } from '@/screen/testing';

const CARD = '6219861234567898';
const GOVERNMENT_CARD = '6367957012345679';
/**
 * Written without its country letters, which is also how it is stored; a test that needs them puts
 * `IR` in front.
 */
const IBAN = '820540102680020817909002';

const t = (key: TextKey) => resourcesI18n.t(key);
const chosen = () => store.getState().picker.selectedTransferDestination;
/**
 * Gives the text only while the error is showing, and otherwise the falsy flag. That is why one
 * test below expects `false` and not an empty text.
 */
const alert = () => store.getState().common.showError && store.getState().common.errorText;
const loadBook = () => press(t('dashboard.smartTransfer.savedAccountDestination'));

/**
 * Only an account has to be asked about by a button. A card or an IBAN is inquired as soon as its
 * number is complete, so filling it is enough.
 */
async function inquire(tab: 'Account' | 'Card' | 'Iban', number: string) {
  await press(tab);
  await fill({ Account: 'Account number', Card: 'Card number 1', Iban: 'Iban number' }[tab], number);
  if (tab === 'Account') await press('Inquiry');
}

beforeAll(() => resourcesI18n.changeLanguage('en'));
beforeEach(async () => {
  await login('direct');
  await openPage('destinationTransferPicker');
});

describe('the saved destinations', () => {
  // The search term is part of the person and not of the number. That no own entry is left shows
  // that the list was really narrowed before the pick.
  test('are searched by their person and picked', async () => {
    await loadBook();
    await fill(/mobile, account number/, 'رضایی');
    expect(screen.queryByText(/Mine/)).toBeNull();
    await press(/1300662108/);
    expect(chosen()).toMatchObject({
      key: '1300662108',
      isMine: false,
      entity: { parent: { name: 'مریم' } },
    });
    expect(pageInFront()).not.toBe('destinationTransferPicker');
  });

  // An undefined kind queues no upset and is the case that succeeds. The path has to be spelled
  // exactly like the one requested, or the upset wouldn't strike.
  test.each([
    ['refusal', true],
    ['500', true],
    [undefined, false],
  ] as const)('after a removal with the upset %s the entry stays: %s', async (kind, stays) => {
    await loadBook();
    if (kind) bank.upsets.push({ kind, path: 'Destiantion/Delete/Account' });
    await press('Remove صاحب‌خانه');
    await press('Yes');
    expect(Boolean(alert())).toBe(stays);
    // Hidden elements are counted too, so an entry that is merely covered can't pass for a removed
    // one. `Number(stays)` makes the expected count 1 or 0.
    expect(screen.queryAllByText(/1300662108/, { includeHiddenElements: true })).toHaveLength(Number(stays));
    expect(store.getState().common.appLoading).toBe(false);
  });

  // The upset is queued after the first loading, so it meets the second. It names no path, and its
  // answer has an extended message alone, which is then what the customer reads.
  test('stay when loading them anew is refused', async () => {
    await loadBook();
    bank.upsets.push({ kind: 'refusal', answer: { extendedMessage: 'Closed tonight' } });
    await loadBook();
    expect(alert()).toBe('Closed tonight');
    await press(t('common.understood'));
    expect(screen.getByText(/1300662108/)).toBeTruthy();
  });
});

// Pressing the remove button just asks the question: the choice is still there before 'Yes' and
// gone after it.
test('a chosen destination that is removed from the book leaves the form', async () => {
  await loadBook();
  await press(/1300662108/);
  await openPage('destinationTransferPicker');
  await press('Remove صاحب‌خانه');
  expect(chosen().key).toBe('1300662108');
  await press('Yes');
  expect(chosen().key).toBe('');
});

describe('a payee who is corrected in the people book', () => {
  const FORMER = /1300662108/;
  // Changes the number through the action of the people book and not through this page. The new
  // number stands after the spread, so it replaces the old one while the entry keeps its other
  // data.
  const correct = () => {
    const [{ id: peopleId, accountList }] = destinationsOf({ bank, holder: 2 });
    return act(async () => {
      await store.dispatch(
        addOrEditDestination('account', {
          peopleId,
          ...accountList[0],
          number: '3070715592',
          isLoan: false,
        }),
      );
    });
  };

  // 'nothing' is a path that no request has, so that row runs undisturbed. When the answer to the
  // edit is lost, the bank has changed the number all the same and reading the book shows it. When
  // the answer with the book is lost, the new number can't be shown, but the former one must go
  // anyway.
  test.each([
    ['nothing', true],
    ['Destination/EditDestinationAccount', true],
    ['Destination/GetDestinations', false],
  ])('after a lost answer of %s loses the former number, and has the new one: %s', async (path, isNew) => {
    await loadBook();
    screen.getByText(FORMER);
    bank.upsets.push({ kind: 'lost', path });
    await correct();
    await settle();
    expect(screen.queryByText(FORMER)).toBeNull();
    expect(screen.queryByText(/3070715592/) !== null).toBe(isNew);
  });

  // The typed number is the very one that the payee is corrected to. It wasn't in the book under
  // the former number, so the correction has no reason to take it from the form.
  test.each([
    ['saved', () => press(FORMER), ''],
    ['typed', () => press('Continue'), '3070715592'],
  ])('a %s number that was chosen leaves the form only if the book had it', async (kind, choose, left) => {
    await loadBook();
    if (kind === 'typed') await inquire('Account', '3070715592');
    await choose();
    await act(() => store.dispatch(getPeopleDesList()));
    // Makes sure that something was chosen before the correction; otherwise the empty key expected
    // for a saved number would prove nothing.
    expect(chosen().key).toMatch(/^\d{10}$/);
    await correct();
    expect(chosen()).toMatchObject({ key: left, identityType: 'destination' });
  });

  // The first reading is held back until the correction has finished. Its answer still has the
  // former number and comes last, so it must not overwrite the newer list.
  test('is not brought back by an older answer', async () => {
    const older = hold('Destination/GetDestinations');
    await loadBook();
    await correct();
    screen.getByText(/3070715592/);
    await older.release();
    expect(screen.queryByText(FORMER)).toBeNull();
  });
});

describe('a new destination', () => {
  // The typed forms differ from the saved ones on purpose: Persian digits, dashes and the `IR`
  // prefix all have to be gone from the request. The second card is saved as a loan with its
  // owner's name, the first as an ordinary card. For the IBAN the pattern asks for a name of at
  // least two words.
  test.each([
    ['Account', '۳۰۷۰۷۱۵۵۹۲', '3070715592', { isLoan: false, id: null, name: 'حسین مرادی', flag: 1 }],
    ['Card', '6219-8612-3456-7898', CARD, { isLoan: false, id: null, flag: 1 }],
    [
      'Card',
      '9900117012345678',
      '9900117012345678',
      { isLoan: true, name: 'احمدی', nameFamily: 'نگار احمدی' },
    ],
    ['Iban', `IR${IBAN}`, IBAN, { name: expect.stringMatching(/\S \S/) }],
  ] as const)('%s %s is chosen and saved', async (tab, typed, number, body) => {
    await inquire(tab, typed);
    await press(t('common.saveAndConfirm'));
    expect(chosen()).toMatchObject({ key: number, isMine: false, entity: { number } });
    expect(bodyOf(`Destination/AddDestination${tab}`)).toMatchObject({ number, ...body });
    expect(JSON.stringify(store.getState().picker.pickers)).toContain(number);
  });

  test('is a loan if the bank says so of the account', async () => {
    await inquire('Account', '7700083441');
    await press('Continue');
    expect(chosen()).toMatchObject({ key: '7700083441', isLoan: true, loanType: 'loanAccount' });
  });

  // The account has nine digits where the others here have ten. Card and IBAN keep their full
  // length and differ from the valid ones in the last digit, so a check of the length alone
  // wouldn't catch them.
  test.each([
    ['Account', '123456789', 'Account number is invalid'],
    ['Card', '6219861234567890', 'Card number is invalid'],
    ['Iban', `${IBAN.slice(0, 23)}3`, 'Iban is invalid'],
  ] as const)('%s %s is not asked about', async (tab, typed, error) => {
    await inquire(tab, typed);
    expect(screen.getByText(error)).toBeTruthy();
    // A number that fails the check doesn't even cause the book to be read.
    expect(asked()).not.toContain('Destination/GetDestinations');
  });

  // The reason is shown twice: in the form after the inquiry, and as an alert when the customer
  // tries to go on. Nothing is chosen.
  test('of a bank that tells no owner is refused for that reason', async () => {
    await inquire('Iban', IBAN_WITHOUT_INQUIRY);
    expect(screen.getByText('No inquiry')).toBeTruthy();
    await press('Continue');
    expect(alert()).toBe('No inquiry');
    expect(chosen().key).toBe('');
  });

  // Without its first digit the card has 15 digits: too many for one box and too few for a whole
  // card. The boxes therefore stay as they were, and the toast explains why.
  test('keeps its card, and says so, when a wrong number is pasted over it', async () => {
    const show = jest.spyOn(toastService, 'show').mockImplementation();
    await inquire('Card', CARD);
    await fill('Card number 1', CARD.slice(1));
    expect(show.mock.calls).toEqual([['Card number is invalid', 2000, 'failure']]);
    expect(screen.getByLabelText('Card number 1').props.value).toBe(CARD.slice(0, 4));
    show.mockRestore();
  });

  // `asked()` waits until the request is out, so the escape gesture meets a running inquiry. The
  // answer released afterwards must not bring the owner back, and a second inquiry must work as
  // usual.
  test('whose inquiry takes long can be given up, and asked about again', async () => {
    const answer = hold('TransferMoney/Internal/GetDestinationSummary');
    await inquire('Account', '3070715592');
    await answer.asked();
    fireEvent(screen.getByLabelText(t('main.pleaseWait')), 'accessibilityEscape');
    await settle();
    await answer.release();
    expect(screen.queryByText(/حسین مرادی/)).toBeNull();
    await press('Inquiry');
    expect(screen.getByText(/حسین مرادی/)).toBeTruthy();
  });

  // An owner belongs to the number that was asked about. After the edit there is none, so going on
  // is refused until the new number has been inquired.
  test('loses its owner when the number is edited', async () => {
    await inquire('Account', '3070715592');
    expect(screen.getByText(/حسین مرادی - Olvana/)).toBeTruthy();
    await fill('Account number', '2080834417');
    expect(screen.queryByText(/حسین مرادی/)).toBeNull();
    await press('Continue');
    expect(alert()).toBe(t('common.pleaseEnterAccountInfo'));
    expect(chosen().key).toBe('');
  });

  // The number is already in the book, which the form shows after the inquiry; saving it again
  // alerts and chooses nothing.
  test('is not saved twice', async () => {
    await inquire('Account', '1300662108');
    expect(screen.getByText('09120000006')).toBeTruthy();
    await press(t('common.saveAndConfirm'));
    expect(alert()).toBe(t('common.thisAccountSaved'));
    expect(chosen().key).toBe('');
  });

  // The order counts: the book is read after the attempt to save, so that it shows what the bank
  // really did.
  test('whose saving is refused may be in the book all the same, so that is read again', async () => {
    bank.upsets.push({ kind: 'refusal', path: 'Destination/AddDestinationAccount' });
    await inquire('Account', '3070715592');
    await press(t('common.saveAndConfirm'));
    expect(asked().slice(-2)).toEqual(['Destination/AddDestinationAccount', 'Destination/GetDestinations']);
  });

  test('tells that its inquiry has not been answered', async () => {
    bank.upsets.push({ kind: 'lost', path: 'TransferMoney/Internal/GetDestinationSummary' });
    await inquire('Account', '3070715592');
    expect(alert()).toBe(t('common.noInternet'));
    expect(store.getState().common.appLoading).toBe(false);
  });

  // The book is read once with success, then one failure is queued for each of the two inquiries.
  // The saved entry is still recognised from the earlier reading, and the unknown number can be
  // chosen without an alert.
  test.each(['500', 'refusal'] as const)(
    'is paid though the book fails by %s, which counts as it was read last',
    async (kind) => {
      await loadBook();
      const failure = { kind, path: 'Destination/GetDestinations' } as const;
      bank.upsets.push({ ...failure }, { ...failure });
      await inquire('Account', '1300662108');
      screen.getByText('09120000006');
      await inquire('Account', '3070715592');
      await press('Continue');
      expect([chosen().key, alert()]).toEqual(['3070715592', false]);
    },
  );

  // With both messages present, `message` wins over the extended one.
  test("that the bank doesn't know is refused in the words meant for the customer", async () => {
    const answer = { message: 'No such account', extendedMessage: 'Host error 14' };
    bank.upsets.push({ kind: 'refusal', path: 'TransferMoney/Internal/GetDestinationSummary', answer });
    await inquire('Account', '3070715592');
    expect(alert()).toBe('No such account');
  });

  // The choice doesn't depend on the saving: the alert tells of the failure, and the card can
  // still be paid.
  test('stays chosen when saving it fails', async () => {
    await inquire('Card', CARD);
    bank.upsets.push({ kind: 'refusal', path: 'Destination/AddDestinationCard' });
    await press(t('common.saveAndConfirm'));
    expect(alert()).toBeTruthy();
    expect(chosen().key).toBe(CARD);
  });

  // The source has to be picked first, because the refusal depends on it. It comes as a toast and
  // not as an alert.
  test('cannot be an ordinary card when an account pays', async () => {
    await goBack();
    await openPage('sourceTransferPicker');
    await press(/1204418530/);
    await openPage('destinationTransferPicker');
    await inquire('Card', CARD);
    await press('Continue');
    expect(store.getState().common.toast.message).toMatch(/not possible to select non-loan/);
    expect(chosen().key).toBe('');
  });

  // This card isn't inquired when its number is complete, since the payment id has to go along. An
  // invisible direction mark, spaces and Persian digits are cleaned away, giving '1234'. Changing
  // the id to '99' makes the inquiry stale, so saving is disabled until it is repeated.
  test('a government-funds card keeps the payment id that it was inquired and chosen with', async () => {
    await inquire('Card', GOVERNMENT_CARD);
    expect(asked()).not.toContain('CardTransferMoney/GetDestinationOwner');
    await fill(t('transferMoney.paymentId'), '\u200e۱۲ ۳۴ ');
    await press('Inquiry');
    expect(bodyOf('CardTransferMoney/GetDestinationOwner').paymentId).toBe('1234');
    await fill(t('transferMoney.paymentId'), '99');
    expect(screen.getByLabelText(t('common.saveAndConfirm'))).toBeDisabled();
    await press('Inquiry');
    await press('Continue');
    expect(selectGovTransferPaymentId(store.getState())).toBe('99');

    // Asking about another card leaves the chosen payment id alone. Only choosing that card clears
    // it, so giving up the picker halfway wouldn't spoil the earlier choice.
    await openPage('destinationTransferPicker');
    await inquire('Card', CARD);
    expect(selectGovTransferPaymentId(store.getState())).toBe('99');
    await press('Continue');
    expect(selectGovTransferPaymentId(store.getState())).toBeNull();
  });
});
