/*
 * Plays whole visits to the cardless cash pages against the sandbox bank: a new ticket, a repeat,
 * and the list with its cancelling. Each test starts from a fresh login, works the pages through
 * their labels, and then checks the requests sent, the page in front, the store or the bank's own
 * books. The rules for amounts and filters are tested directly, without a page.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { cardLessCashActions } from '@/domain/pickers/selections';
import { resourcesI18n } from '@/i18n';
import { keptTickets, tickets } from '@/sandbox/books/tickets';
import { balanceOf } from '@/sandbox/books/transactions';
import { asked, bank, fetchMock, hold, login, logout, settle, store } from '@/screen/testing';
import { amountFault, defaultConfig } from './issue/ticketRules';
import { cancelCardless } from './tickets/cardLessCashListActions';
import { noFilter, passes } from './tickets/filterTickets';

jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const { t } = resourcesI18n;
const CARD = '9900113109277460';
const ISSUE = 'Cardless/receiptIssuance';
const CANCEL = 'CancelCardless/receiptCancellation';
const REPEATS = 'Cardless/GetRepetitive';

/**
 * Gives the body of the latest request whose URL contains the path, or undefined if there was
 * none.
 */
const bodyOf = (path: string) =>
  fetchMock.mock.calls.findLast(([url]) => String(url).includes(path))?.[1]?.body;
/**
 * Reads the bank's books and not the screen, as a bigint; hence the `n` in the expected
 * differences.
 */
const balance = () => balanceOf(bank, '1204418530');
const confirm = () => press(t('main.confirm'));
const typePin = (pin = '12345') => fill(t('TransferScreen.cardPassword'), pin);
const typePassword = (password: string) => fill(t('CardLessCash.receiptPassword').trim(), password);

/**
 * The card is put into the store before the page opens, which spares the tests the picker. The
 * amount is typed in Persian digits with leading zeros and must be sent as 300000. The form is
 * left filled but not confirmed.
 */
async function fillForm({ mobile = '09121234567', pin = '12345' } = {}) {
  store.dispatch(cardLessCashActions.selectCardCardLessCash({ id: 211, number: CARD }));
  await openPage('newCardlessCash');
  await fill(t('CardLessCash.mobileNumber'), mobile);
  await fill(t('CardLessCash.mablagh'), '۰۰۳۰۰۰۰۰');
  await typePassword('۲۴۶۸۱۳');
  await typePin(pin);
}

/**
 * `place` counts the options buttons in the order drawn, from 0.
 */
async function openMenu(place: number) {
  fireEvent.press(screen.getAllByLabelText(t('common.options'))[place]);
  await settle();
}

beforeEach(() => login('direct'));

describe('a new ticket', () => {
  // The count stays 1 after the press, so opening the list uses what the page has already fetched.
  test('has its repeats at hand as its page opens', async () => {
    await openPage('newCardlessCash');
    expect(asked().filter((path) => path === REPEATS)).toHaveLength(1);
    await press(t('CardLessCash.repetitive'));
    expect(asked().filter((path) => path === REPEATS)).toHaveLength(1);
  });

  test('is paid, kept for another time, and leaves an empty form', async () => {
    const before = balance();
    await fillForm();
    // The first confirm only leads to the confirmation page, where the switch for keeping the
    // ticket is; the second one sends it.
    await confirm();
    fireEvent(screen.getByLabelText(t('CardLessCash.addToRepetitiveTransaction')), 'valueChange', true);
    await confirm();
    // The body is compared as text, so the order of the keys counts here and in the object below.
    const cardInfo = { cvv2: '', expirationDate: '0000', pan: CARD, pin2: '12345' };
    expect(bodyOf(ISSUE)).toBe(
      JSON.stringify({
        mobileNumber: '09121234567',
        amount: '300000',
        password: '246813',
        cardInfo,
        isrepetitive: true,
      }),
    );
    expect(pageInFront()).toBe('receiptScreen');
    expect(before - balance()).toBe(300_000n);
    await goBack();
    // The form would show the amount with a separator, so this is the text to look for.
    expect(screen.queryByDisplayValue('300,000')).toBeNull();
    await press(t('CardLessCash.repetitive'));
    expect(store.getState().newCardLessCash).toMatchObject({ selectedMobileNumber: '', list: { length: 3 } });
  });

  test('whose receipt is lost still ends on one, without its password', async () => {
    await fillForm();
    await confirm();
    // Set up between the two confirms: the second one issues the ticket and then asks for the
    // details, and that answer is the one to lose.
    const receipt = hold('Cardless/GetReceiptDetails');
    await confirm();
    await receipt.lose();
    const { receiptDetails } = store.getState().receipt;
    expect(receiptDetails.isError).toBe(false);
    expect(JSON.stringify(receiptDetails)).toContain('09121234567');
    expect(JSON.stringify(receiptDetails)).not.toContain('246813');
  });

  // Here the second confirm reaches the bank, which refuses. The details must not be asked for,
  // and the chosen card has to stay for another try.
  test('with a wrong PIN is refused at once, and keeps the form', async () => {
    await fillForm({ pin: '99999' });
    await confirm();
    await confirm();
    expect(screen.getByText('رمز دوم نادرست است.')).toBeTruthy();
    expect(asked()).not.toContain('Cardless/GetReceiptDetails');
    expect(store.getState().newCardLessCash.selectedCard.number).toBe(CARD);
  });

  // 0812 is no valid mobile number, so the first confirm stays on the form. The pick from the
  // phone book must replace both the number and its fault.
  test('goes on when a right number is picked after a wrong one', async () => {
    await fillForm({ mobile: '0812' });
    await confirm();
    expect(pageInFront()).toBe('newCardlessCash');
    await press(t('CardLessCash.phoneBookInfo'));
    await press(/مریم/);
    await confirm();
    expect(pageInFront()).toBe('cardLessCashConfirmScreen');
  });

  test('leaves no choice for the next customer', () => {
    store.dispatch(cardLessCashActions.selectCardCardLessCash({ id: 211, number: CARD }));
    logout();
    expect(store.getState().newCardLessCash.selectedCard).toEqual({});
  });

  // 150000 lies within the bounds but is no multiple of 100000. 30000 is also below the minimum,
  // yet the divider fault is the one reported. 2100000 is a multiple but above the maximum. Both
  // 100000 and the maximum itself pass.
  test.each([
    ['100000', ''],
    ['2000000', ''],
    ['150000', 'amountDivideInputError'],
    ['30000', 'amountDivideInputError'],
    ['2100000', 'amountInputError'],
  ] as const)('of %s rials: %s', (amount, key) => {
    const bounds = { min: '50000', max: '2000000', divider: '100000' };
    // An empty key stays an empty string, which stands for no fault.
    expect(amountFault(amount, defaultConfig)).toBe(key && t(`CardLessCash.${key}`, bounds));
  });
});

describe('a repeat', () => {
  // Runs after the outer login, so each test here starts with the list of repeats open.
  beforeEach(async () => {
    await openPage('newCardlessCash');
    await press(t('CardLessCash.repetitive'));
  });

  test('asks for both passwords', async () => {
    await press(/^۰۹۳۵/);
    // Five digits are too few, so nothing is sent. After the sixth a single confirm issues the
    // ticket, without the confirmation page in between.
    await typePassword('12345');
    await typePin();
    await confirm();
    expect(asked()).not.toContain(ISSUE);
    await typePassword('123456');
    await confirm();
    expect(JSON.parse(String(bodyOf(ISSUE)))).toMatchObject({
      amount: '1000000',
      password: '123456',
      isrepetitive: false,
    });
    expect(pageInFront()).toBe('receiptScreen');
  });

  // The other repeat, of 500, must still be there after the update, so exactly the pressed one was
  // deleted.
  test('is deleted by a long press', async () => {
    fireEvent(screen.getByLabelText(/^۰۹۳۵/), 'longPress');
    await press(t('main.yes'));
    await press(t('CardLessCash.updateList'));
    expect(screen.queryByLabelText(/^۰۹۳۵/)).toBeNull();
    expect(screen.getByLabelText(/^۰۹۱۲.* ۵۰۰/)).toBeTruthy();
  });

  test('that another phone has deleted goes with the refusal to delete it again', async () => {
    const kept = keptTickets(bank);
    // Empties the bank's array in place, while the page still shows the repeats it has loaded. The
    // bank then refuses the deletion, and the row must go all the same.
    kept.splice(0, kept.length);
    fireEvent(screen.getByLabelText(/^۰۹۳۵/), 'longPress');
    await press(t('main.yes'));
    await press(t('main.ok'));
    expect(screen.queryByLabelText(/^۰۹۳۵/)).toBeNull();
  });
});

describe('the tickets', () => {
  // The ticket at place 1 offers no cancelling; the one at place 0 does, as a later test uses it.
  test('leave out failed attempts, and only the one not taken can be cancelled', async () => {
    await openPage('cardLessCash');
    expect(screen.getAllByLabelText(t('common.options'))).toHaveLength(6);
    await openMenu(1);
    expect(screen.queryByText(t('CardLessCash.cancel'))).toBeNull();
  });

  // Zero counts as a code whether number or text, while null and an empty string do not. A bare
  // `Number()` would turn all four into 0 and list them all.
  test.each([
    [0, 1],
    ['0', 1],
    [null, 0],
    ['', 0],
  ])('of the action code %j are %i', async (actionCode, listed) => {
    const answer = { isSuccessful: true, cardItems: [{ traceNumber: '1', cardNumber: CARD, actionCode }] };
    bank.upsets.push({ kind: 'refusal', path: 'BatchCardlessCash/GetList', answer });
    await openPage('cardLessCash');
    expect(screen.queryAllByLabelText(t('common.options'))).toHaveLength(listed);
  });

  test('give their money back when cancelled, and only once', async () => {
    const before = balance();
    await openPage('cardLessCash');
    await openMenu(0);
    await press(t('CardLessCash.cancel'));
    await typePin();
    await confirm();
    // The PIN alone must not cancel; the customer has to agree first.
    expect(asked()).not.toContain(CANCEL);
    await press(t('CardLessCash.IAgreeToCancelThisReceipt'));
    await confirm();
    expect(pageInFront()).toBe('receiptScreen');
    await goBack();
    expect(pageInFront()).toBe('cardLessCash');

    // Sent straight to the store for the same ticket, past the page. The refusal and a difference
    // of 500,000 show that the money came back once.
    const again = await store.dispatch(cancelCardless(store.getState().cardLessCash.cardItems[0], '12345'));
    expect(again.end).toBe('refused');
    expect(balance() - before).toBe(500_000n);
    expect(tickets(bank).at(-1)?.status).toBe(1);
  });

  test('include the new one, though the list had failed to load when it was issued', async () => {
    // The list is held from before its page opens until the form is filled, so its failure arrives
    // while another page is in front.
    const slow = hold('BatchCardlessCash/GetList');
    await openPage('cardLessCash');
    await fillForm();
    await slow.lose();
    await confirm();
    await confirm();
    // The first step back leaves the receipt for the form, the second leaves the form for the
    // list, which then has the six earlier tickets and the new one.
    await goBack();
    await goBack();
    expect(pageInFront()).toBe('cardLessCash');
    expect(screen.queryByText(t('main.OPFailed'))).toBeNull();
    expect(screen.queryByText(t('common.listNotLoaded'))).toBeNull();
    expect(screen.getAllByLabelText(t('common.options'))).toHaveLength(7);
  });

  test("that can't be loaded are no empty list", async () => {
    const answer = hold('BatchCardlessCash/GetList');
    await openPage('cardLessCash');
    await answer.lose();
    // `getByText` throws when nothing matches, so this line is a check in itself.
    screen.getByText(t('common.listNotLoaded'));
    expect(screen.queryByText(t('CardLessCash.emptyWarning'))).toBeNull();
  });

  // Ticket c has none of the filtered fields and passes every filter, so a missing value never
  // hides a ticket. Card and amount match on a part: 7460 ends the first card number, and 1000 is
  // found in both 1000000 and 21000.
  test.each([
    [{ card: '7460', status: 'all' }, 'ac'],
    [{ mobile: '935' }, 'bc'],
    [{ amount: '1000' }, 'abc'],
    [{ amount: '21' }, 'bc'],
    [{ status: 'Voided' }, 'bc'],
  ])('are filtered by %j', (filter, found) => {
    const all = [
      {
        traceNumber: 'a',
        cardNumber: CARD,
        phoneNumber: '0912',
        ticketAmount: '1000000',
        ticketStatusDesc: 'Expired',
      },
      {
        traceNumber: 'b',
        cardNumber: '6104',
        phoneNumber: '0935',
        ticketAmount: '21000',
        ticketStatusDesc: 'Voided',
      },
      { traceNumber: 'c' },
    ] as CardlessTicket[];
    // Each case names only the fields it tests; `noFilter` supplies the others.
    const passed = all.filter((ticket) => passes(ticket, { ...noFilter, ...filter }));
    expect(passed.map(({ traceNumber }) => traceNumber).join('')).toBe(found);
  });
});
