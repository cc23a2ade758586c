/*
 * Drives the payment form through rendered pages against the sandbox bank, and checks both what
 * the customer sees and the bodies of the requests. `choose`, `fillByAccount` and `pay` press and
 * fill by visible labels; `bodyOf` and `asked` then look at what was sent, and `form` at what the
 * store holds. Several tests hold an answer back with `hold` in order to change something before
 * it arrives. The last ones turn to the saved lists, the pickers and the way the form opens.
 */
import { act, screen } from '@testing-library/react-native';
import { bankApi } from '@/api/bankApi';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { inRials } from '@/bank/amounts';
import { isOwnEntry } from '@/domain/pickers/savedEntries';
import { savedList } from '@/domain/pickers/savedList';
import { selectDest } from '@/domain/pickers/selections';
import { resourcesI18n } from '@/i18n';
import { loans } from '@/sandbox/books/loans';
import { asked, bank, bodyOf, hold, login, settle, store } from '@/screen/testing';
import { ADD_OR_EDIT_DES_PEOPLE_SUCCESS, DELETE_DESTINATION_SUCCESSFUL } from '@/state/actionTypes';
import { loanAccounts } from './payLoanActions';

// The app counts as connected, and `onConnected` returns an empty unsubscribe function. Jest's
// Babel plugin lifts this call above the imports, so it works although it stands below them.
jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
/**
 * Finds an entry by a label that ends in a space and the number. The lookahead skips labels that
 * begin with the word for deletion, since an entry's delete button may end in the same number.
 */
const row = (number: string) => new RegExp(`^(?!${t('main.delete')}).* ${number}$`);
const form = () => store.getState().payLoan;

/**
 * Picks an end as a customer would. The field is matched by the start of its label, so it is also
 * found if more text follows, as when a source is chosen a second time. A 16-digit number is a
 * card and needs the switch to the cards first; the 10-digit account numbers are offered at once.
 */
async function choose(end: 'source' | 'dest', number: string) {
  await press(new RegExp(`^${t(`Loan.${end}`)}`));
  if (number.length === 16) await press(t(end === 'source' ? 'Loan.card' : 'Loan.loanCard'));
  await press(row(number));
}

/**
 * Types no amount, since choosing the loan brings the offered one. The reason comes after the
 * source, because its field depends on the kind of source.
 */
async function fillByAccount(pin = '123456') {
  await openPage('payLoan');
  await choose('source', '1204418530');
  await choose('dest', '7700066210');
  await press(t('TransferScreen.reason'));
  await press('پرداخت بدهی');
  await fill(t('TransferScreen.accountPassword'), pin);
}

/**
 * Both pages have a button with the same label. The check between the presses makes sure that the
 * second one lands on the confirmation page and not on the form again.
 */
async function pay() {
  await press(t('main.confirm'));
  expect(pageInFront()).toBe('loanConfirmScreen');
  await press(t('main.confirm'));
}

beforeEach(() => login('direct'));

test('an account pays the instalment, and no PIN stays behind', async () => {
  await fillByAccount();
  await pay();
  // `amount` goes out as a string and `installmentAmount` as a number. The owner has to be two
  // non-empty parts around a single hyphen.
  expect(bodyOf('AccountInstallment/PayLoan')).toEqual({
    sourceAccountInfo: { accountNumber: '1204418530', accountPin: '123456', passwordType: 3 },
    destinationCardPan: '9900117066210372',
    destinationAccountNumber: '7700066210',
    isDestinationCard: false,
    amount: '3000000',
    installmentAmount: 3000000,
    addToInstallmentList: false,
    loanType: 70,
    owner: expect.stringMatching(/^[^-]+-[^-]+$/),
    reasonCode: expect.any(String),
  });
  expect(pageInFront()).toBe('receiptScreen');
  // `payInfo` held the PIN, so it must be null again along with both choices.
  expect(form()).toMatchObject({ selectedSource: null, selectedDest: null, payInfo: null });
});

test('a card pays the arrears, with nothing of the account that was chosen before', async () => {
  await fillByAccount();
  await choose('source', '9900113109277460');
  await choose('dest', '9900117071559268');
  await fill(t('TransferScreen.cardPassword'), '12345');
  await press(t('main.confirm'));
  // The reason picked for the account is still in the form's local state, but mustn't reach the
  // summary of a card payment.
  expect(screen.queryByText('پرداخت بدهی')).toBeNull();
  await press(t('main.confirm'));
  // The offer can exceed one instalment: 9,150,000 is paid here where the instalment is 4,500,000.
  // `toEqual` also fails on an additional `sourceAccountInfo` or `reasonCode`.
  expect(bodyOf('CardInstallment/PayLoan')).toEqual({
    cardInfo: { pan: '9900113109277460', pin2: '12345', oTPPassword: '' },
    destinationCardPan: '9900117071559268',
    destinationAccountNumber: '7700071559',
    amount: '9150000',
    installmentAmount: 4500000,
    addToInstallmentList: false,
  });
  expect(pageInFront()).toBe('receiptScreen');
});

const amountShown = () => screen.getByLabelText(t('TransferScreen.mablagh')).props.value;

test('an offered amount goes with its loan, also if a page chooses one that it adds; a typed one stays', async () => {
  await openPage('payLoan');
  await choose('source', '1204418530');
  await choose('dest', '9900117071559268');
  expect(amountShown()).toBe('9,150,000');
  // Chooses a loan as a page that adds one does, straight in the store. The entry has no `isCard`,
  // so the form has to judge by the number.
  const added = (number: string) =>
    act(async () => void store.dispatch(selectDest({ name: 'Loan', number })));
  // With the answer held back, the moment in between can be seen: the 9,150,000 of the former loan
  // is gone, and nothing stands in its place yet.
  const status = hold('AccountInfo/GetAccountStatus');
  await added('7700083441');
  expect(amountShown()).toBe('');
  await status.release();
  expect(amountShown()).toBe('1,500,000');

  const late = hold('AccountInfo/GetAccountStatus');
  await added('7700071559');
  // Waits until the first request is really out. Otherwise the loan could change before it was
  // sent, and there would be no late answer to test.
  await late.asked();
  await added('7700066210');
  await settle();
  // The answer for 7700071559 comes when 7700066210 is already chosen. If it were taken, it would
  // replace the newer offer, and the field would be empty instead of showing 3,000,000.
  await late.release();
  expect(amountShown()).toBe('3,000,000');

  await fill(t('TransferScreen.mablagh'), '130000');
  await added('7700071559');
  await settle();
  expect(amountShown()).toBe('130,000');
});

// The columns are the case, whether the notice is expected, and the text typed over the offer. The
// text with a trailing comma still means 9,150,000, so it counts as the offer.
test.each([
  ['an offered amount that was paid meanwhile', true, undefined],
  ['an offered amount at which a comma was typed', true, '9,150,000,'],
  ['an amount of their own', false, '4000000'],
])('customers read before paying that a loan no longer asks for it: %s %s', async (_, isTold, own) => {
  await openPage('payLoan');
  await choose('source', '9900113109277460');
  await choose('dest', '9900117071559268');
  if (own) await fill(t('TransferScreen.mablagh'), own);
  await fill(t('TransferScreen.cardPassword'), '12345');
  const [loan] = loans(bank).filter(({ account }) => account === '7700071559');
  // Changes the bank's book after the form has its offer: 9,000,000 more repaid and no penalty, so
  // the loan now asks for 4,500,000 instead of 9,150,000.
  Object.assign(loan, { repaid: loan.repaid + 9_000_000, penalty: 0 });
  await press(t('main.confirm'));
  expect(pageInFront()).toBe('loanConfirmScreen');
  const notice = t('Loan.amountAskedFor', { amount: inRials(4_500_000) });
  // `queryByText` gives null where `getByText` would throw, so one line covers both the shown and
  // the absent notice.
  expect(screen.queryByText(notice) !== null).toBe(isTold);
});

test('a loan without a card keeps its place for one in the summary', async () => {
  await fillByAccount();
  const answer = { isSuccessful: true, accountNumber: '7700066210', firstName: 'نگار', cardNumber: null };
  // Pushed after the form is filled, so that it meets the look-up made on confirming and not the
  // one that fetched the amount.
  bank.upsets.push({ kind: 'refusal', path: 'AccountInfo/GetAccountStatus', answer });
  await press(t('main.confirm'));
  expect(pageInFront()).toBe('loanConfirmScreen');
  expect(screen.getByText(t('Loan.cardLoan'))).toBeTruthy();
});

test("an account without a PIN doesn't send another account's", async () => {
  await fillByAccount();
  // The PIN typed for the first account must be dropped with it. Otherwise 123456 would be sent
  // along with 2017703946.
  await choose('source', '2017703946');
  await pay();
  expect(bodyOf('AccountInstallment/PayLoan').sourceAccountInfo).toMatchObject({ accountPin: '' });
});

test('a wrong PIN is refused without asking for a receipt', async () => {
  await fillByAccount('999999');
  await pay();
  expect(pageInFront()).toBe('loanConfirmScreen');
  expect(screen.getByText(t('main.OPFailed'))).toBeTruthy();
  expect(asked().join()).not.toContain('GetReceiptDetails');
});

test('a form that was left opens no confirmation', async () => {
  await fillByAccount();
  // Held once the form is filled, so it catches the look-up of the confirm press. The answer then
  // arrives after the page was left, and may neither navigate nor store the PINs.
  const status = hold('AccountInfo/GetAccountStatus');
  await press(t('main.confirm'));
  await goBack();
  await status.release();
  expect(pageInFront()).not.toBe('loanConfirmScreen');
  expect(form().payInfo).toBeNull();
});

test('a loan that was deleted in another picker is no longer offered', async () => {
  const offered = () => loanAccounts.select(store.getState()).filter(({ number }) => number === '7700066210');
  // A list with a store key of its own, which shares nothing with `loanAccounts` but the deletion
  // request. Removing the loan through it shows that the payment form's list hears of deletions
  // made elsewhere.
  const another = savedList({
    requests: [],
    askDeletion: bankApi.deleteDesAccount,
    storedBy: 'ANOTHER_LIST',
    select: () => [],
  });
  await store.dispatch(loanAccounts.load());
  await store.dispatch(another.remove(offered()[0]));
  // The second load matters because the list keeps entries that the bank doesn't list. A loan that
  // had stayed in the store would still be offered after it.
  await store.dispatch(loanAccounts.load());
  expect(offered()).toEqual([]);
});

test.each([
  ['its person is deleted', false, DELETE_DESTINATION_SUCCESSFUL, (id: number) => id],
  [
    'its person loses it',
    false,
    ADD_OR_EDIT_DES_PEOPLE_SUCCESS,
    (id: number) => ({ id, loanAccountList: [] }),
  ],
  ['another person changes', true, ADD_OR_EDIT_DES_PEOPLE_SUCCESS, (id: number) => ({ id: id + 1 })],
  [
    'its person keeps it',
    true,
    ADD_OR_EDIT_DES_PEOPLE_SUCCESS,
    (id: number, number: string) => ({ id, loanAccountList: [{ number }] }),
  ],
])('when in the people book %s, a loan is still offered: %s', async (_, stays, type, payloadOf) => {
  await store.dispatch(loanAccounts.load());
  // Takes the first loan that isn't the customer's own, since the payloads below are built from
  // the id of its person.
  const [{ owner, number }] = loanAccounts.select(store.getState()).filter((one) => !isOwnEntry(one));
  store.dispatch({ type, payload: payloadOf(owner.id, number) });
  expect(loanAccounts.select(store.getState()).some((one) => one.number === number)).toBe(stays);
});

test.each([
  ['loanDest', 'AocPicker/GetAccounts', 'Loan.loanCard', '9900117071559268'],
  ['loanSource', 'AccountList/GetAccounts', 'Loan.card', '9900113109277460'],
] as const)('on %s the cards are offered while %s fails', async (page, path, cards, number) => {
  // Just the request for the accounts fails. The message must show on the accounts and disappear
  // with the switch to the cards, whose list loads on its own.
  bank.upsets.push({ kind: '500', path });
  await openPage(page);
  screen.getByText(t('common.listNotLoaded'));
  await press(t(cards));
  screen.getByLabelText(row(number));
  expect(screen.queryByText(t('common.listNotLoaded'))).toBeNull();
});

test.each([
  [{}, undefined],
  [{ destSelected: true }, '7700066210'],
])('a form opened with %j begins with the loan %s', async (params, number) => {
  // The loan is already in the store when the form opens. Without `destSelected` the form clears
  // it; with it the choice survives.
  act(() => void store.dispatch(selectDest({ name: 'Maryam', number: '7700066210' })));
  await openPage('payLoan', params);
  expect(form().selectedDest?.number).toBe(number);
});
