/*
 * Runs the gift card pages and actions against the sandbox bank, once for a logged-in customer and
 * once for the counter. The helpers open pages, press and fill by visible text, and inspect what
 * was sent through fetchMock. Failures are queued with refuseNext or timed with hold, and both
 * must be set up before the step that sends the request. Results are checked on the page, in the
 * store and in the sandbox's own books.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { ownCard, saveCards } from '@/domain/counter/testing';
import { resourcesI18n } from '@/i18n';
import { shareText } from '@/platform/share';
import { giftOrders } from '@/sandbox/books/giftCards';
import { balanceOf } from '@/sandbox/books/transactions';
import { latestCode } from '@/sandbox/visitor';
import { asked, bank, fetchMock, hold, keep, login, logout, settle, store } from '@/screen/testing';
import { SELECT_CARD_SOURCE } from '@/state/actionTypes';
import { getCvv2, getOrders, getSpecifications } from './giftCardActions';

// Always online, and onConnected returns an unsubscribe function that does nothing.
jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));
// Sharing resolves at once, so the steps after it run; the tests read the text from the mock's
// calls.
jest.mock('@/platform/share', () => ({ shareText: jest.fn(async () => {}), shareFile: jest.fn() }));

const { t } = resourcesI18n;
const CARD = '9900113109277460';
/**
 * Starts with the folder, so that endsWith in bodyOf can't match the counter's VC_GiftCardRequest.
 */
const ORDER = 'NewGiftCard/GiftCardRequest';
/**
 * What the finished steps hand to the payment page. The amount is the gift without its fee, and
 * the order of the keys matters, because the first test compares JSON text.
 */
const body = {
  giftCardProfileImageId: 11,
  giftCardProfileText: 'Hello',
  color: '#063F60',
  font: 'IranNastaliq',
  amount: 500_000,
  giftCardProfileAmountId: 1,
  giftCardPin: '24680',
};

/**
 * The body of the latest request whose address ends with the path. Without such a request it gives
 * the text 'undefined', not an error.
 */
const bodyOf = (path: string) =>
  String(fetchMock.mock.calls.findLast(([url]) => String(url).endsWith(path))?.[1]?.body);
/**
 * The answer's fields shape the reply: with isSuccessful: true, a test gets an accepted answer
 * that lacks something.
 */
const refuseNext = (name: string, answer = {}) =>
  bank.upsets.push({ kind: 'refusal', path: `NewGiftCard/${name}`, answer });
const confirm = () => press(t('main.confirm'));

/** The page beneath has a button of the same name. */
async function confirmSheet() {
  // Takes the first match, so the sheet has to come before the page in the rendered tree.
  fireEvent.press(screen.getAllByText(t('main.confirm'))[0]);
  await settle();
}

/**
 * Skips the earlier steps by opening the last page with a complete body.
 */
async function openPayment(type = 'login') {
  // The void drops dispatch's return value, so act treats the callback as synchronous.
  act(() => void store.dispatch({ type: SELECT_CARD_SOURCE, payload: { number: CARD } }));
  await openPage('giftCardPayment', { type, body });
}

/**
 * The first press is the page's own button, which opens the password sheet once the fee is known.
 */
async function pay(pin = '12345') {
  await press(t('TransferScreen.confirm'));
  await fill(t('TransferScreen.cardPassword'), pin);
  await confirmSheet();
}

describe('after a login', () => {
  // The stored code is what ownersCode reads, and it reappears in the order's body.
  beforeEach(async () => {
    await login('direct');
    await keep({ nationalCode: '0452198739' });
  });

  test('the steps make one order, paid with its fee; sharing marks that very order', async () => {
    const before = balanceOf(bank, '1204418530');
    // The frame page meets the refusal itself, as no list page was opened before it; the retry
    // then has to fill it.
    refuseNext('GetSpecifications');
    await openPage('giftCardChoosingFrame', { type: 'login' });
    await press(t('main.retry'));
    await press(`${t('GiftCard.choosingCard')} 1`);
    await press(t('GiftCard.addOptionalText'));
    await fill(t('GiftCard.optionalText'), 'Hello');
    await confirm();
    await press('Hello');
    await confirm();
    // Accepts Latin or Persian digits. The start or space in front keeps 1,500,000 from matching.
    await press(/(^|\s)(500,000|۵۰۰,۰۰۰)/);
    // Typed in Persian digits, the PIN must still reach the bank as 24680.
    await fill(t('GiftCard.cardPassword'), '۲۴۶۸۰');
    // One digit off, so Confirm must stay on the password page.
    await fill(t('GiftCard.repeatCardPassword'), '24681');
    await confirm();
    expect(pageInFront()).toBe('giftCardPassword');
    await fill(t('GiftCard.repeatCardPassword'), '24680');
    await confirm();
    act(() => void store.dispatch({ type: SELECT_CARD_SOURCE, payload: { number: CARD } }));
    await pay();

    const cardInfo = { pan: CARD, cvv2: '', expirationDate: '0000', pin2: '12345', oTPPassword: '' };
    // Compared as text, so the key order counts too: the details, then the national code, then the
    // card. The amount is now 500,000 plus the fee of 5,000.
    expect(bodyOf(ORDER)).toBe(
      JSON.stringify({ ...body, amount: 505_000, nationalCode: '0452198739', cardInfo }),
    );
    // The balances are bigints, hence the n.
    expect(before - balanceOf(bank, '1204418530')).toBe(505_000n);
    // After a logged-in payment the picked card is forgotten, so the next order has to pick again.
    expect(store.getState().CardiTransfer.selectedCardSource).toEqual({});

    await press(t('common.share'));
    await press(t('common.sendText'));
    // The last order in the bank's books is the one just made; its status and card number show
    // that sharing concerned this order and no other.
    const order = giftOrders(bank).at(-1);
    expect(order?.status).toBe('Sent');
    expect(shareText).toHaveBeenLastCalledWith(expect.stringContaining(`: ${order?.pan}\n`));
    // Logging out must clear the last card and the texts, which belong to the customer.
    act(() => void logout());
    expect(store.getState().gift).toMatchObject({ result: {}, texts: [] });
  });

  // In the second case the answer counts as accepted, but Number(null) would be 0. getFee tests
  // for digits first, so it fails instead of reporting a free card.
  test.each([
    ['is refused', {}],
    ['has no number', { isSuccessful: true, feeAmount: null }],
  ])('when the fee %s, Confirm asks for it again', async (_, answer) => {
    refuseNext('GetFee', answer);
    await openPayment();
    await press(t('main.ok'));
    expect(screen.getAllByText('-')).toHaveLength(2);
    // This press only fetches the fee: the sheet stays shut, and the total of 505,000 appears.
    await press(t('TransferScreen.confirm'));
    expect(screen.queryByText(t('GiftCard.modalTitle'))).toBeNull();
    expect(screen.getByText(/505,000|۵۰۵,۰۰۰/)).toBeTruthy();
  });

  test('the sheet stays while the order runs, and a lost answer leads past it to the orders', async () => {
    await openPayment();
    // Held before paying, so that the request is still open when Close is pressed.
    const answer = hold(ORDER);
    await pay();
    await answer.asked();
    await press(t('main.close'));
    expect(screen.getByText(t('GiftCard.modalTitle'))).toBeTruthy();
    // The connection drops after the bank has received the order, so the customer can't be told
    // whether it worked.
    await answer.lose();
    await press(t('main.ok'));
    expect(pageInFront()).toBe('giftCardList');
    // Back leads to login, not to the payment page, so the same order can't be sent again by going
    // back. The single card in the store shows that the bank did make it.
    await goBack();
    expect(pageInFront()).toBe('login');
    expect(store.getState().gift.giftCards).toHaveLength(1);
  });

  test('a refusal without a reason does not repeat its title', async () => {
    await openPayment();
    // Both texts are null, so nothing from the bank can fill the message; the title must then
    // appear exactly once.
    refuseNext('GiftCardRequest', { message: null, extendedMessage: null });
    await pay();
    expect(screen.getAllByText(t('main.OPFailed'))).toHaveLength(1);
    expect(screen.getByText(t('common.noInternet'))).toBeTruthy();
  });

  test('an accepted order without its card ends on the notice', async () => {
    await openPayment();
    // Accepted with an empty result: the confirmation page opens, but offers no button that would
    // need the card.
    refuseNext('GiftCardRequest', { isSuccessful: true, result: {} });
    await pay();
    expect(pageInFront()).toBe('giftCardConfirm');
    expect(screen.queryByText(t('GiftCard.returnToClient'))).toBeNull();
  });

  test('a failed load is no empty list', async () => {
    // The empty extendedMessage makes the page fall back to message.
    refuseNext('GetOrders', { extendedMessage: '', message: 'Not now' });
    await openPage('giftCardList', { type: 'login' });
    expect(screen.getByText('Not now')).toBeTruthy();
    await press(t('main.retry'));
    expect(screen.getByText(t('GiftCard.emptyList'))).toBeTruthy();
  });

  test('a list that the bank leaves out of its offer stays as it was', async () => {
    await store.dispatch(getSpecifications('login'));
    const { images } = store.getState().gift;
    // The answer names amounts but no images: the empty list replaces the old amounts, while the
    // missing one leaves the images alone.
    refuseNext('GetSpecifications', { isSuccessful: true, amounts: [] });
    await store.dispatch(getSpecifications('login'));
    expect(store.getState().gift).toMatchObject({ images, amounts: [] });
  });

  // 862 is the order that the counter tests open under a different national code.
  test("another customer's card stays unread", () => expect(getCvv2('login', 862)).rejects.toBeTruthy());
});

describe('at the counter', () => {
  // No login here; the stored code alone tells whose orders to ask for.
  beforeEach(() => keep({ activationTicket: 'registered', nationalCode: '1234567891' }));

  async function openOrder(action: string) {
    await openPage('giftCardList', { type: 'VC' });
    await press(/9218/);
    await press(action);
  }

  test('the card in view pays', async () => {
    saveCards(store, ownCard);
    // openPayment still puts CARD in the store, yet the request must carry the counter's own card.
    await openPayment('VC');
    await pay();
    const { cardInfo } = JSON.parse(bodyOf('VC_GiftCardRequest'));
    expect(cardInfo).toMatchObject({ pan: ownCard.cardNumber, expirationDate: '1212' });
    expect(pageInFront()).toBe('giftCardConfirm');
  });

  test('a phone without a code asks for no orders', async () => {
    await keep({ nationalCode: '' });
    await store.dispatch(getOrders('VC'));
    expect(asked()).not.toContain('NewGiftCard/VC_GetOrders');
  });

  // The first case points the order at ids that the catalogue lacks, the second makes the
  // catalogue fail. Either way the card must stay listed and sendable.
  test.each([
    [
      'are gone',
      () => Object.assign(giftOrders(bank)[1], { giftCardProfileImageId: 99, giftCardProfileAmountId: 99 }),
    ],
    ["can't be loaded", () => refuseNext('VC_GetSpecifications')],
  ])('a card whose frame and amount %s is sent once its CVV2 is there', async (_, lose) => {
    lose();
    // While the CVV2 is missing, Send must not mark the order at the bank; the retry fetches it.
    refuseNext('VC_GetCvv2');
    await openOrder(t('GiftCard.sendToReciever'));
    await press(t('GiftCard.send'));
    expect(asked()).not.toContain('NewGiftCard/VC_Update');
    await press(t('GiftCard.retry'));
    // A refused update keeps the page open, so the next Send can succeed.
    refuseNext('VC_Update', { extendedMessage: 'Not now' });
    await press(t('GiftCard.send'));
    expect(screen.getByText('Not now')).toBeTruthy();
    await press(t('main.ok'));
    await press(t('GiftCard.send'));
    await press(t('common.sendText'));
    expect(shareText).toHaveBeenLastCalledWith(expect.stringContaining('CVV2: 123'));
    expect(pageInFront()).toBe('giftCardList');
    expect(store.getState().gift.giftCards[0].status).toBe('Sent');
  });

  test('a card waits for its picture and amount', async () => {
    // With the catalogue held back, the list must not show the order yet.
    const catalogue = hold('NewGiftCard/VC_GetSpecifications');
    await openPage('giftCardList', { type: 'VC' });
    expect(screen.queryByText(/9218/)).toBeNull();
    await catalogue.release();
    expect(screen.getByText(/9218/)).toBeTruthy();
  });

  test('a new PIN needs the code from the SMS', async () => {
    await openOrder(t('GiftCard.pin2Again'));
    await fill(t('GiftCard.cardPassword'), '24680');
    await fill(t('GiftCard.repeatCardPassword'), '24680');
    await confirm();
    await press(t('main.passwordRequest'));
    // A wrong code is refused and the sheet stays, so the right one can be entered without asking
    // for another.
    await fill(t('GiftCard.activationCode'), '1');
    await confirmSheet();
    await press(t('main.ok'));
    const code = latestCode(bank);
    await fill(t('GiftCard.activationCode'), code);
    await confirmSheet();
    expect(bodyOf('VC_GiftCardPin')).toBe(JSON.stringify({ id: 862, pin: '24680', code }));
    expect(screen.getByText(t('GiftCard.pin2Success'))).toBeTruthy();

    // The next card's code needn't wait for this one's minute.
    expect(store.getState().openAccount.harimStatus).not.toBe('init');
    await goBack();
    expect(store.getState().openAccount.harimStatus).toBe('init');
  });
});
