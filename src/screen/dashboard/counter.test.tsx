/*
 * Drives the counter's pages through their visible texts and checks the store, the storage and the
 * page in front. Two saved cards are put in the store before each test, whichever group it belongs
 * to. Answers of the bank can be held and released by hand, which lets a test fix the order in
 * which they arrive; refusals, the clock and the keychain are likewise steered from here. A few
 * tests call the form's plain functions without a page.
 */
import { act, screen } from '@testing-library/react-native';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { selectSelectedCard } from '@/domain/counter/dashboardSlice';
import { otherBanksCard, ownCard, saveCards } from '@/domain/counter/testing';
import { resourcesI18n, type TextKey } from '@/i18n';
import { moveApp } from '@/platform/appState.testing';
import { keychain } from '@/platform/keychain';
import { namesOf } from '@/sandbox/books/people';
import { bank, hold, settle, store } from '@/screen/testing';
import { plainStorage } from '@/storage';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';
import { defaultCardName } from './cardNames';
import { deleteCard, fixCardList, selectCard } from './dashboardActions';
import { emptyForm, readMonth, withNumber } from './editor/cardForm';

// Jest hoists this call above the imports, so the pages already load the test module whose moveApp
// changes the app state.
jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState.testing'));

const { t } = resourcesI18n;
/**
 * getAllByRole throws when nothing matches; of several matches the last one is taken.
 */
const button = (key: TextKey) => screen.getAllByRole('button', { name: t(key) }).at(-1);
const paying = () => selectSelectedCard(store.getState());
/**
 * Positions count from 0. The void keeps act from being given the dispatched action as a return
 * value.
 */
const turnTo = (position: number) => act(() => void store.dispatch(selectCard(position)));

beforeEach(() => saveCards(store, ownCard, otherBanksCard));

describe('the home', () => {
  test('lets the card in view pay, also one that was turned to before the services came', async () => {
    // Holds the answer back before the page opens, so that the card can be turned while the
    // services are still awaited.
    const services = hold('GetPublicServices');
    await openPage('virtualCounter');
    expect(paying()).toMatchObject({ id: 1, ...ownCard });
    await turnTo(1);
    await services.release();
    expect(paying()).toMatchObject({ id: 2, ...otherBanksCard });
    expect(button('Dashboard.balance')).toBeEnabled();
    expect(button('Dashboard.investment')).toBeDisabled();

    // Position 2 lies past the two saved cards: there is nothing to pay with, yet an account can
    // still be opened.
    await turnTo(2);
    expect(paying()).toBeUndefined();
    expect(button('Dashboard.balance')).toBeDisabled();
    expect(button('Dashboard.openAccount')).toBeEnabled();
  });

  test('keeps an edited card in view with its new expiry, and no deleted one', async () => {
    await openPage('virtualCounter');
    await openPage('addNewDashboardCard', { item: paying() });
    await fill(t('Dashboard.year'), '۷');
    await press(t('main.edit'));
    // The edited card comes back under a new id, 3 after 1 and 2, and must still be the one in
    // view. The single Persian digit typed above is saved as "07".
    expect(paying()).toEqual({ ...ownCard, id: 3, expYear: '07' });
    expect(button('Dashboard.investment')).toBeEnabled();
    await act(() => void store.dispatch(deleteCard(ownCard.cardNumber)));
    expect(paying()).toBeUndefined();
  });

  test('tells a refused load, and has its tiles on after a retry', async () => {
    bank.upsets.push({ kind: 'refusal', path: 'GetPublicServices' });
    await openPage('virtualCounter');
    expect(screen.getByText(/اکنون انجام نمی‌شود|right now/)).toBeTruthy();
    await press(t('Dashboard.retry'));
    expect(button('Dashboard.balance')).toBeEnabled();
  });

  // The two rows stand on either side of the limit: after 199 seconds the page stays, at 200 the
  // login takes its place.
  test.each([
    [199, 'dashboardReprint'],
    [200, 'login'],
  ])('after %d seconds in the background shows %s', async (seconds, page) => {
    await openPage('virtualCounter');
    await openPage('dashboardReprint');
    // Freezes the clock first. The Date.now() inside the second mockReturnValue then reads the
    // frozen instant, so the absence lasts exactly the given seconds and not some milliseconds
    // more.
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
    moveApp('background');
    now.mockReturnValue(Date.now() + seconds * 1000);
    await act(async () => moveApp('active'));
    now.mockRestore();
    await settle();
    expect(pageInFront()).toBe(page);
    // Being sent to the login must not cost the customer the saved cards.
    expect(store.getState().dashboard.cardList).toHaveLength(2);
  });

  test("starts an account's opening without the former applicant's record", async () => {
    await openPage('virtualCounter');
    const { round } = store.getState().openAccount;
    await press(t('Dashboard.openAccount'));
    expect(pageInFront()).toBe('openAccount');
    expect(store.getState().openAccount.round).toBe(round + 1);
  });

  test('renames default names only, and leaves a right list untouched', () => {
    // " Bank Mellat" is the English default for this card's bank, so it counts as untyped and
    // turns Persian, while "Daily" was typed and stays.
    saveCards(store, ownCard, { ...otherBanksCard, cardName: ' Bank Mellat' });
    store.dispatch(fixCardList());
    const { cardList } = store.getState().dashboard;
    expect(cardList.map(({ cardName }) => cardName)).toEqual(['Daily', ' کارت بانک ملت']);
    // toBe compares identity: with no name left to change, the thunk dispatches nothing further
    // and the list remains the same object.
    store.dispatch(fixCardList());
    expect(store.getState().dashboard.cardList).toBe(cardList);
  });
});

describe('the editor', () => {
  const INQUIRY = 'CardTransferMoney/VC_GetDestinationOwner2';

  // Fills in a card and returns once the inquiry has been sent, with its answer still held; the
  // caller has to release it. The hold must come before the typing, because a full number starts
  // the inquiry by itself after a short delay.
  async function type(cardNumber: string) {
    const answer = hold(INQUIRY);
    await fill(t('Dashboard.cardNumber'), cardNumber);
    await fill(t('Dashboard.month'), '1');
    await fill(t('Dashboard.year'), '12');
    await answer.asked();
    return answer;
  }

  beforeEach(async () => {
    await openPage('addNewDashboardCard');
    await press(t('Dashboard.enterManually'));
  });

  test('saves the owner of the number shown, whichever answer comes last', async () => {
    const earlier = await type('9900113109277460');
    // The second number, typed in Persian digits, is answered first and the earlier one after it.
    // If late answers counted, the card would be saved with the wrong owner.
    await (await type('۹۹۰۰۱۱۲۰۴۵۱۸۸۳۳۶')).release();
    await earlier.release();
    await press(t('main.confirm'));
    const { fullName } = namesOf(bank, 1);
    expect(paying()).toMatchObject({ cardNumber: '9900112045188336', owner: fullName, expMonth: '01' });
  });

  test('shows an owner of whom the bank tells the whole name only', async () => {
    // With both name parts null, the editor has to fall back on fullName.
    const data = { isSuccessful: true, firstName: null, lastName: null, fullName: 'Sara Amini' };
    const inquiry = jest.spyOn(virtualCounterApi, 'getCardDestinationSummary');
    inquiry.mockResolvedValueOnce({ data } as never);
    await fill(t('Dashboard.cardNumber'), '9900112045188336');
    expect(await screen.findByText('Sara Amini')).toBeTruthy();
    inquiry.mockRestore();
  });

  // This table is built while the tests are being collected, before any beforeEach has run. The
  // loan card and the duplicate are turned down on saving; for the last number the inquiry itself
  // fails, so there is no owner and confirming saves nothing.
  test.each([
    ['9900117012345678', t('Dashboard.loanCardError')],
    [ownCard.cardNumber, 'این کارت تکراری است'],
    ['9900110000000001', 'کارتی با این شماره یافت نشد.'],
  ])('refuses %s', async (cardNumber, reason) => {
    await (await type(cardNumber)).release();
    await press(t('main.confirm'));
    expect(screen.getByText(reason)).toBeTruthy();
    expect(store.getState().dashboard.cardList).toHaveLength(2);
  });
});

// "1" is left alone because 10, 11 or 12 may still follow, whereas no month of two digits starts
// with 5, so that one gets its zero at once.
test.each([
  ['13', undefined],
  ['00', undefined],
  ['۵', '05'],
  ['1', '1'],
  ['12', '12'],
])('the month %s is read as %s', (text, month) => expect(readMonth(text)).toBe(month));

test('a typed name lasts as long as the number has eight characters', () => {
  const typed = { ...emptyForm, cardName: 'Mine', expMonth: '05' };
  expect(withNumber(typed, '6104 337')).toMatchObject({ cardName: 'Mine', expMonth: '05' });
  // Seven characters, the blank included, drop the name and expiry that eight had kept. The
  // default name arrives only with the next call, because withNumber looks at the former name,
  // which is still "Mine" in this one.
  const cut = withNumber(typed, '6104 33');
  expect(cut).toMatchObject({ cardName: '', expMonth: '' });
  expect(withNumber(cut, '6104 33').cardName).toBe(defaultCardName('610433'));
});

describe('the password', () => {
  let refusing: jest.SpyInstance | undefined;
  const refuseWrites = () => {
    refusing = jest.spyOn(keychain, 'setItem').mockRejectedValue(new Error('locked'));
  };
  // Without this a refusing keychain would carry over into the next test; the optional call serves
  // the tests that never set it up.
  afterEach(() => refusing?.mockRestore());

  async function confirm(password: string) {
    await fill(t('Dashboard.newPassword'), password);
    await fill(t('Dashboard.confirmPassword'), password);
    await press(t('main.confirm'));
  }

  test('that the keychain refuses shuts no gate', async () => {
    await openPage('dashboardPassword');
    await press(t('Dashboard.agreeWithSetDashBoardPassword'));
    refuseWrites();
    await confirm('secret1');
    expect(screen.getByText(t('main.opFailure'))).toBeTruthy();
    expect(await plainStorage.getItem('haveDashboardPassword')).toBeNull();
    expect(pageInFront()).toBe('dashboardPassword');
  });

  test('stays the former one when the keychain refuses a change', async () => {
    await dashboardPasswordStore.set('secret1');
    await openPage('dashBoardChangePassword');
    await fill(t('Dashboard.currentPassword'), 'secret1');
    // Comes after the former password is stored, which needs a keychain that still accepts writes.
    refuseWrites();
    await confirm('secret2');
    expect(pageInFront()).toBe('dashBoardChangePassword');
    expect(await dashboardPasswordStore.verify('secret1')).toBe(true);
  });

  test('is changed once the current one is right, which was taken for the new one', async () => {
    await dashboardPasswordStore.set('secret1');
    await openPage('dashBoardChangePassword');
    // The wrong current password is the same as the new one, so comparing it with the new fields
    // instead of the stored password would let it pass.
    await fill(t('Dashboard.currentPassword'), 'secret2');
    await confirm('secret2');
    expect(await dashboardPasswordStore.verify('secret1')).toBe(true);
    // Only this field is corrected; the new password still stands in its two fields from the first
    // attempt.
    await fill(t('Dashboard.currentPassword'), 'secret1');
    await press(t('main.confirm'));
    expect(await dashboardPasswordStore.verify('secret2')).toBe(true);
  });

  test('is switched off, with the finger, only by whoever knows it', async () => {
    await dashboardPasswordStore.set('secret1');
    await openPage('dashboardActiveCurrentPassword', { vcPasswordState: false });
    // The wrong entry goes first. The check at the head of each pass thus shows the password set
    // at the start and still set after the wrong entry; only the second one may remove it.
    for (const entry of ['secret2', 'secret1']) {
      expect(await dashboardPasswordStore.isSet()).toBe(true);
      await fill(t('Dashboard.newPassword'), entry);
      await press(t('main.confirm'));
    }
    expect(await dashboardPasswordStore.isSet()).toBe(false);
    expect(await plainStorage.getItem('haveDashboardPassword')).toBe(false);
    expect(await plainStorage.getItem('dashboardFingerPrintLogin')).toBe('notWanted');
  });
});
