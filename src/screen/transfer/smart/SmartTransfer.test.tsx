/*
 * Plays whole transfers on the real screens and store against the sandbox bank, from login to the
 * result page. Helpers set the scene: `open` logs in and picks the first account, `from` and `to`
 * choose the ends through the store, `fillIn` types the rest and `toSheet` goes on to the
 * confirmation. Timing and failures are steered with `hold`, which keeps an answer back until it
 * is released or lost, and with `bank.upsets`, which spoils coming requests. Results are read from
 * the screen, the store, the bank's balances and the bodies that were sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { inRials } from '@/bank/amounts';
import { beginTransfer, chooseTransferSource } from '@/domain/pickers/chooseTransfer';
import { pickerActions } from '@/domain/pickers/pickerSlice';
import { selectHavaleSource } from '@/domain/pickers/selections';
import { accountActions } from '@/domain/records/accountSlice';
import { cardActions } from '@/domain/records/cardSlice';
import { resourcesI18n } from '@/i18n';
import { PIN } from '@/sandbox/books/accounts';
import { loans } from '@/sandbox/books/loans';
import { balanceOf } from '@/sandbox/books/transactions';
import { latestCode } from '@/sandbox/visitor';
import { asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { languageActions } from '@/state/language';
import { selectUserRepetetiveAccountTransactions } from '@/state/selectors';
import { profileActions } from '@/state/slices/profile';
import { chooseDestination } from '../picker/chooseDestination';

// The connection is fixed as present and `onConnected` never calls back, so only the sandbox
// decides which requests fail.
jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
const PAY = 'TransferMoney/Internal/DoTransfer';
const OWNER = 'TransferMoney/Internal/GetDestinationSummary';
const STATUS = 'AccountInfo/GetAccountStatus';
const LANDLORD = '1300662108';
/** It has no card. */
const LOAN = '7700012360';
const AMOUNT = t('TransferScreen.mablagh');

/**
 * `void` drops the result of `work`, so `act` does not wait for a promise it returns; `settle`
 * waits for what follows.
 */
const does = async (work: () => unknown) => {
  await act(async () => void work());
  await settle();
};
/** As the list of sources does. */
const from = (place: number) =>
  does(() => {
    // The entity is read at the moment of the call, so a list replaced by an earlier dispatch is
    // the one used.
    const entity = store.getState().account.accounts[place];
    const source = { key: entity.number, type: 'account', identityType: 'source', entity } as const;
    store.dispatch(pickerActions.setSelectedTransferSource({ ...source, isLoan: false, loanType: null }));
  });
/**
 * `isLoan` stays false unless a test sets it, even for `LOAN`: such a test leaves it to the bank's
 * answers to tell that the account is a loan.
 */
const to = (key: string, { type = 'account' as 'account' | 'card' | 'iban', isLoan = false } = {}) =>
  does(() =>
    store.dispatch(chooseDestination({ type, key, entity: { number: key }, isLoan, loanType: null })),
  );
const amountShown = () => screen.getByLabelText(AMOUNT).props.value;
/**
 * The sheet is recognised by its operation type label, and `queryByText` gives null instead of
 * throwing when it is closed.
 */
const isSheetOpen = () => screen.queryByText(t('transferMoney.operationType')) !== null;
/**
 * Parses the bodies in the order of the calls. The path is matched as a part of the URL, and a
 * matching call without a body would make `JSON.parse` throw.
 */
const bodiesTo = (path: string) =>
  fetchMock.mock.calls
    .filter(([url]) => String(url).includes(path))
    .map(([, init]) => JSON.parse(String(init?.body)));

/**
 * `from(0)` has to come last: the dispatch empties the account list, which must be filled again
 * before its first entry can be read.
 */
async function open(customer: 'direct' | 'company' = 'direct') {
  await login(customer);
  store.dispatch(beginTransfer('smartTransfer'));
  store.dispatch(accountActions.setUserAccounts([], { sagas: true }));
  await openPage('mainScreen');
  await openPage('transferScreen');
  await from(0);
}

/**
 * The reason field is found by the beginning of its label, so whatever follows in the label does
 * not matter.
 */
async function fillIn(pin = PIN, amount = '50000') {
  await fill(AMOUNT, amount);
  await press(new RegExp(`^${t('transferMoney.paymentReason')}`));
  await press('اجاره');
  await fill(t('common.accountPassword'), pin);
}

/**
 * Chooses both ends and types everything anew, so it can run several times in one test. An omitted
 * `pin` reaches `fillIn` as undefined and becomes `PIN` by its default.
 */
async function toSheet(pin?: string) {
  await from(0);
  await to(LANDLORD);
  await fillIn(pin);
  await press(t('common.ok'));
}

test('an amount that changes while the owner is asked for drops the question; the next is paid once', async () => {
  await open();
  await to(LANDLORD);
  await fillIn();
  // With the owner's answer held back, the first confirmation is still waiting when the amount
  // goes from 50000 to 70000.
  const owner = hold(OWNER);
  await press(t('common.ok'));
  await fill(AMOUNT, '70000');
  await owner.release();
  // The released answer belongs to the 50000 and must not open a sheet for it.
  expect(isSheetOpen()).toBe(false);
  await press(t('common.ok'));
  screen.getByText('۷۰,۰۰۰');

  const before = balanceOf(bank, LANDLORD);
  const receipt = hold('AccountTransferMoney/GetReceiptDetails');
  // The form's button bears the same label, so the last match is the sheet's. It is pressed twice
  // with no wait between; a second payment would raise the balance by 140000 instead of 70000.
  const ok = screen.getAllByLabelText(t('common.ok')).at(-1) as never;
  fireEvent.press(ok);
  fireEvent.press(ok);
  // The receipt is still awaited at this point, so the press on close has to leave the sheet open.
  await receipt.asked();
  await press(t('common.close'));
  expect(isSheetOpen()).toBe(true);
  await receipt.release();

  expect([pageInFront(), balanceOf(bank, LANDLORD) - before]).toEqual([
    'TransactionResultModal',
    BigInt(70000),
  ]);
  await press(t('common.mainPage'));
  expect([pageInFront(), amountShown(), isSheetOpen()]).toEqual(['transferScreen', '', false]);
});

test('a source that is chosen after the answer, but before the sheet is seen, ends the question', async () => {
  await open();
  await to(LANDLORD);
  await fillIn();
  const owner = hold(OWNER);
  await press(t('common.ok'));
  // The picker lies over the form when the answer arrives. The source chosen there differs from
  // the one the question was about, so the sheet must not appear on return.
  await openPage('sourceTransferPicker');
  await owner.release();
  await press(/۲۰۱۷۷۰۳۹۴۶/);
  expect([pageInFront(), isSheetOpen()]).toEqual(['transferScreen', false]);
});

test('a transfer that is to be repeated comes onto the repeat list', async () => {
  await open();
  await toSheet();
  // Ticks the box in the open sheet; the next press on OK pays.
  await press(t('transferMoney.addToRepetitive'));
  await press(t('common.ok'));
  await press(t('common.mainPage'));
  await press(t('TransferScreen.repetitive'));
  expect(selectUserRepetetiveAccountTransactions(store.getState())).toContainEqual(
    expect.objectContaining({ amount: '50000' }),
  );
});

test('a broken connection closes the sheet, is told as unknown and empties the form', async () => {
  await open();
  await toSheet();
  const answer = hold(PAY);
  await press(t('common.ok'));
  // The request has gone out but its answer is lost, so the money may or may not have moved. The
  // single body counted below shows that it was not sent again by itself.
  await answer.lose();
  expect(isSheetOpen()).toBe(false);
  screen.getByText(t('common.outcomeUnknown'));
  await press(t('main.ok'));
  expect([amountShown(), bodiesTo(PAY).length]).toEqual(['', 1]);
});

test('a refusal empties the form, but not twice in a row', async () => {
  await open();
  // The rounds depend on each other: the first refusal leaves an empty amount, and the second one
  // directly after it keeps '50,000'.
  for (const left of ['', '50,000']) {
    await toSheet('999999');
    await press(t('common.ok'));
    await press(t('main.ok'));
    expect([amountShown(), isSheetOpen()]).toEqual([left, false]);
  }
});

test("a card's code is asked for a number of rials, once all that it is bound to is typed", async () => {
  await open();
  await does(() => store.dispatch(cardActions.setUserCards([], { sagas: true })));
  await does(() => chooseTransferSource('card', store.getState().card.userCards[0], store));
  await to('6104337812045597', { type: 'card' });
  await fill(AMOUNT, '50000');
  const askSms = async () => {
    await press(t('main.passwordRequest'));
    await press('پیامک');
  };
  // CVV2 and expiry are still empty, so this ends in a message to dismiss and no request for a
  // code.
  await askSms();
  await press(t('main.ok'));
  expect(bodiesTo('Otp/Harim')).toEqual([]);

  await fill('CVV2', '123');
  await fill(t('common.cardInformation.month'), '12');
  await fill(t('common.cardInformation.year'), '12');
  await askSms();
  // The field was given the text '50000', whereas the body must hold the number 50000.
  expect(bodiesTo('Otp/Harim')).toMatchObject([{ amount: 50000 }]);
});

test('a loan without a card is paid from a card, with a code by SMS', async () => {
  await open();
  await does(() => store.dispatch(cardActions.setUserCards([], { sagas: true })));
  await does(() => chooseTransferSource('card', store.getState().card.userCards[0], store));
  await to(LOAN);
  await press(t('main.passwordRequest'));
  await press('پیامک');
  // `latestCode` is read only after the SMS has been requested, since that request makes the code.
  await fill(t('common.secondPass'), latestCode(bank));
  // The first OK opens the sheet and the second one pays.
  await press(t('common.ok'));
  await press(t('common.ok'));
  // The loan has no card, so the card number is sent as null and the account number alone names
  // it.
  expect(bodiesTo('CardInstallment/PayLoan')).toMatchObject([
    { destinationCardPan: null, destinationAccountNumber: LOAN },
  ]);
  expect(pageInFront()).toBe('TransactionResultModal');
});

test("a loan's amount is offered in an untouched field, and replaces nothing that was typed", async () => {
  await open();
  await to(LOAN);
  const offer = amountShown();
  expect(offer).toMatch(/,000$/);
  // An amount that was offered and not typed leaves together with its loan.
  await to(LANDLORD);
  expect(amountShown()).toBe('');

  // The status is held so that 130000 is typed before the loan's amount is known; the late answer
  // must not replace it.
  const status = hold(STATUS);
  await to(LOAN);
  await fill(AMOUNT, '130000');
  await status.release();
  expect(amountShown()).toBe('130,000');
  // An emptied field is not filled again for the same loan, but choosing another loan brings that
  // one's offer.
  await fill(AMOUNT, '');
  expect(amountShown()).toBe('');
  await to('7700066210');
  expect(amountShown()).toBe('3,000,000');
});

describe('arrears that were paid meanwhile', () => {
  // Takes the form up to the point of confirming with 9,150,000 on offer, then changes the loan at
  // the bank. The form still shows the old amount, while the bank now asks for 4,500,000.
  async function payElsewhere(own?: string) {
    await open();
    await to('9900117071559268', { type: 'card', isLoan: true });
    expect(amountShown()).toBe('9,150,000');
    if (own) await fill(AMOUNT, own);
    await press(new RegExp(`^${t('transferMoney.paymentReason')}`));
    await press('اجاره');
    await fill(t('common.accountPassword'), PIN);
    // The loan is changed in place, because the next status answer has to be drawn from this very
    // record.
    const [loan] = loans(bank).filter(({ account }) => account === '7700071559');
    Object.assign(loan, { repaid: loan.repaid + 9_000_000, penalty: 0 });
  }

  // The added comma leaves the number at 9,150,000, so it still counts as the offered amount. The
  // 4,000,000 is the customer's own and brings no notice.
  test.each([
    ['an offered amount', undefined, true],
    ['an offered amount with a typed comma', '9,150,000,', true],
    ['an amount of their own', '4000000', false],
  ])('customers read before paying %s %s that the loan no longer asks for it: %s', async (_, own, isTold) => {
    await payElsewhere(own);
    await press(t('common.ok'));
    expect(isSheetOpen()).toBe(true);
    const notice = t('Loan.amountAskedFor', { amount: inRials(4_500_000) });
    expect(screen.queryByText(notice) !== null).toBe(isTold);
  });

  test('are not confirmed while nobody knows how the loan stands', async () => {
    await payElsewhere();
    const status = hold('CardInfo/GetCardStatus');
    await press(t('common.ok'));
    // Losing the status must keep the sheet shut. The second OK asks again, gets its answer and
    // opens it.
    await status.lose();
    expect(isSheetOpen()).toBe(false);
    await press(t('common.understood'));
    await press(t('common.ok'));
    expect(isSheetOpen()).toBe(true);
  });
});

test("a loan's own amount can be confirmed after a refusal", async () => {
  await open();
  await to(LOAN);
  await press(new RegExp(`^${t('transferMoney.paymentReason')}`));
  await press('اجاره');
  await fill(t('common.accountPassword'), PIN);
  // Queued after the destination was chosen, so the refusal meets the confirmation and not the
  // form's first inquiry.
  bank.upsets.push({ kind: 'refusal', path: OWNER });
  await press(t('common.ok'));
  await press(t('common.understood'));
  // On the second try the status is held as well: the sheet has to wait for it and open only on
  // release.
  const status = hold(STATUS);
  await press(t('common.ok'));
  expect(isSheetOpen()).toBe(false);
  await status.release();
  expect(isSheetOpen()).toBe(true);
});

test('an account that only the confirmation calls a loan is paid as one', async () => {
  await open();
  // Queued before `to`, so the form's own inquiry is lost and nothing has yet told it that this is
  // a loan.
  bank.upsets.push({ kind: 'lost', path: OWNER });
  await to(LOAN);
  await fillIn();
  const owner = hold(OWNER);
  await press(t('common.ok'));
  expect(isSheetOpen()).toBe(false);
  await owner.release();
  // The answer turns the transfer into a loan payment, so the sheet stays shut and the customer
  // has to press OK again.
  expect(isSheetOpen()).toBe(false);

  await press(t('common.ok'));
  screen.getByText(t('loan.payLoan'));
  await press(t('common.ok'));
  // The ordinary transfer must not be called at all; the 50000 goes to the loan service.
  expect(asked()).not.toContain(PAY);
  expect(bodiesTo('AccountInstallment/PayLoan')).toMatchObject([
    { destinationAccountNumber: LOAN, amount: 50000 },
  ]);
});

test('a plain account whose inquiry has failed is confirmed with the next answer', async () => {
  await open();
  // One upset spoils one request: the inquiry on choosing the destination is lost, and the one
  // made by OK succeeds.
  bank.upsets.push({ kind: 'lost', path: OWNER });
  await toSheet();
  expect(isSheetOpen()).toBe(true);
});

test('a confirmation for which the bank tells nothing says so', async () => {
  await open();
  await to(LANDLORD);
  await fillIn();
  // The answer reports success but names no owner, which has to end in an error and not in a sheet
  // with a blank name.
  bank.upsets.push({ kind: 'refusal', path: OWNER, answer: { isSuccessful: true } });
  await press(t('common.ok'));
  expect(isSheetOpen()).toBe(false);
  expect(store.getState().common).toMatchObject({ showError: true, errorText: t('common.noInquiry') });
});

test.each([
  ['has named the owner', 'لیلا جعفری'],
  ['has failed', t('common.noInquiry')],
])(
  "an IBAN that Satna can't inquire about is paid where the form's own inquiry %s",
  async (outcome, named) => {
    await open();
    await from(1);
    // It must be queued before the IBAN is chosen, because that choice starts the inquiry.
    if (outcome === 'has failed')
      bank.upsets.push({ kind: 'lost', path: 'TransferMoney/Satna/GetIbanSummary' });
    await to('260120000000005519204471', { type: 'iban' });
    await fillIn(PIN, '160000000');
    await press(t('common.ok'));
    // Closing the sheet and confirming once more checks that the second sheet still shows the
    // owner's name, or the text for a failed inquiry.
    await press(t('common.close'));
    await press(t('common.ok'));
    screen.getByText(named);
    await press(t('common.ok'));
    expect(bodiesTo('TransferMoney/Satna/DoTransfer')).toMatchObject([{ IsWithoutInquiry: true }]);
    expect(pageInFront()).toBe('TransactionResultModal');
  },
);

test('without the status of a loan nothing is confirmed', async () => {
  await open();
  // Two separate refusals are needed, one for the status asked on choosing and one for that asked
  // on confirming.
  const refusal = { kind: 'refusal', path: STATUS } as const;
  bank.upsets.push({ ...refusal }, { ...refusal });
  await to(LANDLORD, { isLoan: true });
  expect(amountShown()).toBe('');
  await fillIn();
  // Counted before OK is pressed: an equal count afterwards shows that the confirmation stopped
  // before asking for the owner.
  const questions = bodiesTo(OWNER).length;
  await press(t('common.ok'));
  expect([isSheetOpen(), bodiesTo(OWNER).length]).toEqual([false, questions]);
});

describe('without one of the limits of Satna', () => {
  async function fillInWithout(limit: string) {
    const path = `TransferMoney/Satna/${limit}`;
    // Nine upsets keep the limit failing through repeated requests, until a test empties the list.
    for (let times = 0; times < 9; times++) bank.upsets.push({ kind: '500', path });
    await open();
    await from(1);
    await to('820540102680020817909002', { type: 'iban' });
    await fillIn(PIN, '160000000');
    // With a limit of Satna unknown, the form settles on Paya for 160000000.
    screen.getByRole('radio', { name: t('transferMoney.paya'), checked: true });
  }
  const pay = async () => {
    await press(t('common.ok'));
    await press(t('common.ok'));
    return asked().filter((path) => path.endsWith('DoTransfer'));
  };

  test.each(['GetMinAmount', 'GetMaxAmount'])('%s is asked for before the way is fixed', async (limit) => {
    await fillInWithout(limit);
    bank.upsets = [];
    // The form draws the new way before the network can answer for the former one.
    const ownerByPaya = hold('TransferMoney/Satna/GetIbanSummary');
    // Now that the limit can be had, OK fetches it first and the way changes to Satna, although
    // Paya's inquiry is still held.
    expect(await pay()).toEqual(['TransferMoney/Satna/DoTransfer']);
    await ownerByPaya.release();
  });

  test('the customer chooses the way, and no limit that comes late changes that', async () => {
    await fillInWithout('GetMinAmount');
    // The two presses end on Paya, where the form already stood, but now by hand. In the test
    // before, the same late limit moved the transfer to Satna; here it must not.
    await press(t('transferMoney.satna'));
    await press(t('transferMoney.paya'));
    bank.upsets = [];
    expect(await pay()).toEqual(['TransferMoney/Paya/DoTransfer']);
  });
});

test('the kind chosen by hand is the one sent, and the rules keep what was typed', async () => {
  await open();
  await to('260120000000005519204471', { type: 'iban' });
  await fillIn();
  await fill(AMOUNT, '600000000');
  screen.getByRole('radio', { name: t('transferMoney.satna'), checked: true });
  // The amount of 600000000 had selected Satna, and the press overrules it. The visit to the rules
  // must lose neither this choice nor the amount.
  await press(t('transferMoney.paya'));
  await press(t('transferMoney.rules'));
  await goBack();
  await press(t('common.ok'));
  screen.getByText(t('transferMoney.payaTransfer'));
  await press(t('common.ok'));
  expect(asked().filter((path) => path.endsWith('DoTransfer'))).toEqual(['TransferMoney/Paya/DoTransfer']);
});

test('an account of password type 2 is asked for its PIN above the limit only', async () => {
  await open();
  await from(1);
  await to(LANDLORD);
  // The limit itself still passes: 5000000 needs no PIN, one rial more does.
  for (const [amount, isAsked] of [
    ['5000000', false],
    ['5000001', true],
  ] as const) {
    await fill(AMOUNT, amount);
    expect(screen.queryByLabelText(t('common.accountPassword')) !== null).toBe(isAsked);
  }
});

test('an account without a password type pays without a PIN', async () => {
  await open();
  const { accounts } = store.getState().account;
  const untyped = accounts.map((one) => ({ ...one, passwordType: undefined }));
  // Sent without `sagas`, the list stays as given here; `from(0)` then picks the source again, as
  // an entity without a password type.
  await does(() => store.dispatch(accountActions.setUserAccounts(untyped as never)));
  await from(0);
  await to(LANDLORD);
  expect(screen.queryByLabelText(t('common.accountPassword'))).toBeNull();
});

test('a source whose password is switched on in the settings asks for it, and shows no former balance', async () => {
  await open();
  await from(1);
  await to(LANDLORD);
  await fill(AMOUNT, '50000');
  await press(t('dashboard.cardAccountManagement.showBalance'));
  expect(screen.queryByLabelText(t('common.accountPassword'))).toBeNull();
  const { accounts } = store.getState().account;
  // The source is not chosen anew after this, so the form has to follow the changed list entry by
  // itself, both for the password and for the cleared balance.
  const listedAnew = accounts.map((one) => ({ ...one, passwordType: 3 as const, balance: null }));
  await does(() => store.dispatch(accountActions.setUserAccounts(listedAnew)));
  screen.getByLabelText(t('common.accountPassword'));
  screen.getByLabelText(t('dashboard.cardAccountManagement.showBalance'));
});

test.each(['smartTransfer', 'monazam'] as const)('%s tells that the bank refuses a balance', async (tab) => {
  await open();
  // Each of the two tabs has a source of its own, so both are set whichever tab is tested.
  await does(() => {
    store.dispatch(beginTransfer(tab));
    store.dispatch(selectHavaleSource(store.getState().account.accounts[0]));
  });
  await from(0);
  bank.upsets.push({ kind: 'refusal', path: 'Account/GetBalance' });
  await press(t('dashboard.cardAccountManagement.showBalance'));
  // Pressing the error asks again. The single upset is used up, so the error goes away.
  await press(t('listItem.invetoryError'));
  expect(screen.queryByLabelText(t('listItem.invetoryError'))).toBeNull();
});

test.each([
  ['another tab of the page', () => press(t('TransferScreen.repetitive'))],
  ['another bottom tab', () => openPage('cardListScreen')],
  [
    'another profile',
    () =>
      does(() =>
        store.dispatch(
          profileActions.setCurrentProfile(
            { commercialCustomerId: 41, username: 'company' },
            { sagas: true },
          ),
        ),
      ),
  ],
])('%s empties the form', async (_, leave) => {
  await open('company');
  await to(LANDLORD);
  await fill(AMOUNT, '50000');
  await leave();
  // Whatever way was taken out, each case comes back to the same tab before the form is read.
  await openPage('transferScreen');
  await press(t('TransferScreen.smartTransfer'));
  const { selectedTransferSource, selectedTransferDestination } = store.getState().picker;
  expect([amountShown(), selectedTransferSource.key, selectedTransferDestination.key]).toEqual(['', '', '']);
});

test('a tile opens the destination picker once for each press', async () => {
  await open();
  // A new number stands for a new press of the tile. Within one number, clearing the source and
  // choosing another must not open the picker again.
  for (const transferIntent of [1, 2]) {
    await openPage('transferScreen', { type: 'account', transferIntent });
    expect(pageInFront()).toBe('destinationTransferPicker');
    await goBack();
    await press(`${t('common.remove')} ${t('common.source')}`);
    await from(1);
    expect(pageInFront()).toBe('transferScreen');
  }
});

test('the chosen tab stays when the language changes', async () => {
  await open();
  for (const language of ['en', 'fa'] as const) {
    await does(() => store.dispatch(languageActions.changeLanguage({ language }, { sagas: true })));
    await screen.findByRole('tab', {
      name: language === 'en' ? 'Smart Transfer' : 'انتقال هوشمند',
      selected: true,
    });
    // The index of this tab depends on the language, 0 in English and 2 in Persian, so keeping the
    // tab means changing the index.
    expect(store.getState().HavaleTransfer.tabIndex).toBe(language === 'en' ? 0 : 2);
  }
});
