/*
 * Drives the account, payment and card pages through the whole app against a pretend bank, and
 * checks the requests it got, the store and the page in front. The helpers build on one another:
 * `choose` fills the form, `toPayment` goes on past the fees and the rules, and `pay` confirms
 * with an own card. `resumeAt` must come first, as it puts an opening at the given step. Failures
 * are queued in `bank.upsets` or made with `hold` before the press that meets them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { STEP_STATUS } from '@/bank/statuses';
import type { Opening } from '@/domain/opening/openAccountSlice';
import { resourcesI18n } from '@/i18n';
import { asked, bank, bodiesOf, hold, settle, store } from '@/screen/testing';
import { userActions } from '@/state/slices/user';
import { secureStorage } from '@/storage';
import { cardOrderOf, issuedCardOf } from '../card/cardRecords';
import { clearOpenAccount } from '../stepActions';
import { resumeAt } from '../testing';
import { costsOf } from './costs';
import { catchUp } from './unsaved';

// The rules page lies on the way to the payment, and its web view isn't needed to press its
// button.
jest.mock('@/platform/WebPage', () => ({ WebPage: () => null }));

const { t } = resourcesI18n;
const PAY = 'NewOpenAccount/PayCreateAccount';
const CARD = 'NewOpenAccount/CardIssuance';
const UPDATE = 'NewOpenAccount/UpdateTransaction';
const OWN_CARD = '9900111234567896';

const opening = () => store.getState().openAccount;
/**
 * The first step that isn't done, or undefined when none is left.
 */
const nextStep = () => opening().steps.find(({ status }) => status !== STEP_STATUS.DONE)?.id;
const confirm = () => press(t('OpenAccount.confirm'));

/** A sheet lies in the page before the page's own button. */
async function confirmSheet() {
  // The last confirm button is the one in the page's footer, so the sheet's is the last but one.
  fireEvent.press(screen.getAllByText(t('OpenAccount.confirm')).at(-2) as never);
  await settle();
}

/**
 * The default lies between the limits that the refusal tests use, 500000 and 500000000.
 */
async function choose(amount = '600000') {
  await openPage('openAccountUserAccount');
  await press(new RegExp(`^${t('OpenAccount.accountInfo')}`));
  // Its amounts are text.
  await press('قرض‌الحسنه پس‌انداز');
  await fill(t('OpenAccount.accountAmount'), amount);
}

/**
 * Passes two confirmations, the form's and the fee sheet's, before the rules are accepted.
 */
async function toPayment({ getCard = false } = {}) {
  await choose();
  fireEvent(screen.getByLabelText(t('OpenAccount.askForCard')), 'valueChange', getCard);
  await confirm();
  await confirmSheet();
  await press(t('OpenAccount.confirmRules'));
}

/**
 * An own card needs only its number and second PIN, as the sheet doesn't ask it for more.
 */
async function pay() {
  await confirm();
  await fill(t('OpenAccount.cart'), OWN_CARD);
  await fill(t('OpenAccount.pin2'), '12345');
  await confirmSheet();
}

/**
 * Imitates a new start: the opening is dropped from the store and fetched again at `state`. Then
 * `catchUp` deals with whatever an earlier update left on the phone.
 */
async function resumeAgain(state: 5 | 7) {
  await openPage('openAccountStep');
  await act(async () => void store.dispatch(clearOpenAccount()));
  await resumeAt(state);
  await act(() => store.dispatch(catchUp()));
}

it('counts a missing fee as nothing', () => {
  // 1000 + 10 + 5 = 1015. The amounts come as text and as numbers, and the fees that aren't given
  // add 0.
  const chosen = { feeAmount: '1000', getCard: true, seporde: { stampFee: '10', cardIssuanceFee: 5 } };
  expect(costsOf(chosen as Opening).total).toBe(1015n);
});

// Each amount misses its limit by a single rial, one below and one above.
it.each([
  ['499999', /500000/],
  ['500000001', /500,000,000/],
])('refuses a deposit of %s', async (amount, text) => {
  await resumeAt(5);
  await choose(amount);
  await confirm();
  expect(screen.getAllByText(text)).not.toHaveLength(0);
  // A refused deposit must not reach the sheet with the fees.
  expect(screen.queryByText(t('OpenAccount.seeAccInfo'))).toBeNull();
});

describe('the payment', () => {
  beforeEach(() => resumeAt(5));

  it("sends the whole sum, and nothing that was typed for another bank's card", async () => {
    // The default deposit of 600000 and 335000 of fees, the card's among them, make the 935000
    // expected below.
    await toPayment({ getCard: true });
    await confirm();
    await fill(t('OpenAccount.cart'), '6104337812045597');
    await fill(t('OpenAccount.month'), '3');
    await fill(t('OpenAccount.year'), '05');
    await fill('cvv2', '123');
    await press(t('main.passwordRequest'));
    // The year goes before the month, and the month 3 is padded: 05 and 3 give 0503.
    expect(bodiesOf('NewOpenAccount/HarimForCard')).toMatchObject([
      { cardInfo: { expirationDate: '0503', cvv2: '123' }, amount: 935_000, serviceName: 'OpenAccountPay' },
    ]);

    // Only the number is replaced. The CVV2 and the expiry typed before are now hidden, and must
    // go out empty.
    await fill(t('OpenAccount.cart'), OWN_CARD);
    await fill(t('OpenAccount.pin2'), '12345');
    await confirmSheet();
    expect(bodiesOf(PAY)).toMatchObject([
      {
        payModel: {
          amount: 935_000,
          cardInfo: { pan: OWN_CARD, cvv2: '', expirationDate: '', pin2: '12345' },
        },
        createAccountModel: { depositAmount: 935_000, inquiryFee: 175_000, accountUsageId: 2, getCard: true },
      },
    ]);
    expect(bodiesOf(UPDATE)[0].additionalData).toMatchObject({ processState: 7, minAmount: 160_000 });
    expect(pageInFront()).toBe('openAccountReceipt');
    // A card was asked for, so the way back leaves step 7 waiting.
    await goBack();
    expect([pageInFront(), nextStep()]).toEqual(['openAccountStep', 7]);
  });

  it('asks for no SMS while the card is incomplete or its month is wrong, and pads a short year', async () => {
    await toPayment();
    await confirm();
    await fill(t('OpenAccount.cart'), '6104337812045597');
    // There is no 13th month, and the CVV2 is missing too.
    await fill(t('OpenAccount.month'), '13');
    await fill(t('OpenAccount.year'), '5');
    await press(t('main.passwordRequest'));
    expect(screen.getByText(t('OpenAccount.emptyErr'))).toBeTruthy();
    await press(t('main.ok'));

    await confirm();
    await fill(t('OpenAccount.pin2'), '12345');
    await confirmSheet();
    // The month is still 13, so neither the SMS nor the payment may have been asked for.
    expect([bodiesOf('NewOpenAccount/HarimForCard'), bodiesOf(PAY)]).toEqual([[], []]);
    await fill(t('OpenAccount.month'), '3');
    await confirmSheet();
    // Year 5 and month 3 are both padded to two digits, which gives 0503.
    expect(bodiesOf(PAY)).toMatchObject([{ payModel: { cardInfo: { expirationDate: '0503', cvv2: '' } } }]);
  });

  it('keeps the wait for another SMS when the card is taken out, and ends it with the page', async () => {
    await toPayment();
    await confirm();
    await fill(t('OpenAccount.cart'), OWN_CARD);
    await press(t('main.passwordRequest'));
    await fill(t('OpenAccount.cart'), '');
    // A number stands for a running wait. Emptying the card's number must not reset it, or the
    // next SMS could be asked for at once.
    expect(opening().harimStatus).toEqual(expect.any(Number));
    await openPage('openAccountStep');
    expect(opening().harimStatus).toBe('init');
  });

  it("shows no total and takes no card without the bank's settings", async () => {
    await toPayment();
    // Takes the settings away while the page is open. The press on confirm that follows must do
    // nothing, and the retry fetches them anew.
    await act(async () => void store.dispatch(userActions.setConfigs({})));
    await confirm();
    expect(screen.queryByText(t('OpenAccount.payingAmount'))).toBeNull();
    expect(screen.queryByText(t('OpenAccount.enterCardInfo'))).toBeNull();
    await press(t('main.retry'));
    expect(screen.getByText(t('OpenAccount.payingAmount'))).toBeTruthy();
  });

  it('stays paid when its update fails, even after a resume', async () => {
    await toPayment();
    // Two failures, one for the first update and one for the retry; the dialog is then dismissed
    // with the update still unsaved.
    bank.upsets.push({ kind: 'refusal', path: UPDATE }, { kind: '500', path: UPDATE });
    await pay();
    await press(t('main.retry'));
    await press(t('main.dismiss'));
    expect([pageInFront(), opening().haveCard]).toEqual(['openAccountReceipt', false]);
    const accountNo = opening().receipt?.createAccountRseult?.accountNo;

    await resumeAgain(5);
    expect(opening()).toMatchObject({ haveCard: false, receipt: { createAccountRseult: { accountNo } } });
    expect([nextStep(), bodiesOf(PAY).length]).toEqual([undefined, 1]);
    const [refused, ...later] = bodiesOf(UPDATE);
    // Three updates in all: the first, the retry and the one sent after the resume. They must be
    // equal, so that a repeat can't change the record, and the payment itself is sent once.
    expect(later).toEqual([refused, refused]);
  });

  it('leaves no note on the phone once a resume finds that the bank knows of it', async () => {
    await toPayment();
    // Here the update arrives and only its answer is lost, so the phone still keeps a note of it.
    const answer = hold(UPDATE);
    await pay();
    await answer.lose();
    await press(t('main.dismiss'));
    const note = `unsavedOpening${opening().id}`;
    expect(await secureStorage.getItem(note)).toMatchObject({ record: { nationalCode: '0034567895' } });
    await resumeAgain(5);
    // The resumed opening already shows the update: the note is emptied and nothing is sent a
    // second time.
    expect([await secureStorage.getItem(note), bodiesOf(UPDATE).length]).toEqual(['', 1]);
  });

  it('is not offered again without a warning when its answer was lost', async () => {
    await toPayment();
    // With the payment's answer lost, nobody here knows whether the money was taken. The sheet
    // must stay shut on this page, and after a resume a warning has to come before a second
    // payment.
    const answer = hold(PAY);
    await pay();
    await answer.lose();
    await press(t('main.ok'));
    await confirm();
    expect(screen.queryByText(t('OpenAccount.enterCardInfo'))).toBeNull();

    await resumeAgain(5);
    await toPayment();
    await confirm();
    expect(screen.getByText(t('OpenAccount.paymentSentBefore'))).toBeTruthy();
    expect(bodiesOf(PAY)).toHaveLength(1);
  });
});

describe('the card', () => {
  it('is issued once, though its update fails, and its CVV2 stays off the phone', async () => {
    await resumeAt(7);
    await openPage('openAccountReceipt');
    // The card is issued, but the update that would record it is refused.
    bank.upsets.push({ kind: 'refusal', path: UPDATE });
    await press(t('OpenAccount.printCard'));
    await press(t('main.dismiss'));
    const { cardNumber, cardCvv2 } = opening();
    expect(screen.getByText(`CVV2: ${cardCvv2}`)).toBeTruthy();
    // The note has to survive a restart, so it is stored with null for the CVV2, although the
    // store still holds it for the page to show.
    expect((await secureStorage.getItem('unsavedOpening700007')).record).toMatchObject({ cvv2: null });

    await resumeAgain(7);
    expect(opening()).toMatchObject({ haveCard: true, cardNumber });
    // The note alone tells the resumed opening that the card exists; asking again would issue a
    // second one.
    expect(asked().filter((path) => path === CARD)).toHaveLength(1);
  });

  it('is not drawn when none has come of the request', async () => {
    await resumeAt(7);
    // The request succeeds as such, yet its result has no card, only a text that the page must
    // show. The failure is recorded as step 8 all the same.
    const variables = { finalResult: ['12', null, 'no card'] };
    bank.upsets.push({ kind: 'refusal', path: CARD, answer: { isSuccessful: true, result: { variables } } });
    await openPage('openAccountCardReceipt');
    expect(screen.getByText('no card')).toBeTruthy();
    expect(screen.queryByText(t('OpenAccount.olvana'))).toBeNull();
    expect(bodiesOf(UPDATE)[0].additionalData).toMatchObject({
      processState: 8,
      success: false,
      expDate: '',
    });
  });

  it('is ordered with the Gregorian birth date, and counts as issued when the yes tells no more', () => {
    // The 18th of the fourth month of 1369 in the Solar Hijri calendar is 9 July 1990.
    expect(cardOrderOf({ birthDate: '1369/04/18' } as Opening).birthDate).toBe('1990-07-09');
    expect(issuedCardOf()).toMatchObject({ haveCard: true, success: true, cardNumber: '' });
  });
});

test('kinds of accounts that did not come say so in their place, and a press asks again', async () => {
  await resumeAt(5);
  // The page asks for the profiles as it opens, so the failure shows without a press. It belongs
  // in the form and not in a dialog, and the retry opens the list as soon as it has come.
  bank.upsets.push({ kind: 'lost', path: 'NewOpenAccount/GetAccountProfiles' });
  await openPage('openAccountUserAccount');
  expect(screen.getByText(t('common.listNotLoaded'))).toBeTruthy();
  expect(screen.queryByText(t('main.OPFailed'))).toBeNull();
  await press(t('main.retry'));
  await press('قرض‌الحسنه پس‌انداز');
  expect(pageInFront()).toBe('openAccountUserAccount');
  expect(screen.queryByText(t('common.listNotLoaded'))).toBeNull();
});
