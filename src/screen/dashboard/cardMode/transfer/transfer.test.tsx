/*
 * Tests of card transfers and of the saved cards behind them, run through the app's pages against
 * a simulated bank. The transfer tests follow the whole path from picker to inquiry, confirmation
 * and receipt, and compare request bodies and balances. Others hold an answer back to change the
 * form meanwhile, save and delete cards in the book, or call the search directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { otherBanksCard, ownCard, saveCards } from '@/domain/counter/testing';
import { resourcesI18n } from '@/i18n';
import { balanceOf } from '@/sandbox/books/transactions';
import { asked, bank, bodyOf, hold, store } from '@/screen/testing';
import { addContactDestination, newPersonIn } from '../people/dashboardPeopleSlice';
import { savedCardsOf, searchCards } from './savedCards';

const [OWN, FOREIGN, LOAN] = ['9900113109277460', '6037991234567893', '9900117012345678'];
const INQUIRY = 'CardTransferMoney/VC_GetDestinationOwner2';
const TRANSFER = 'CardTransferMoney/VC_DoTransfer';

const { t } = resourcesI18n;
const confirm = () => press(t('main.confirm'));
/**
 * Pages underneath may have a confirm button too, so the last one found is taken.
 */
const confirmButton = () => screen.getAllByRole('button', { name: t('main.confirm') }).at(-1);
const people = () => store.getState().dashboardPeopleInformation.peopleList;
const switchSavingOn = () => fireEvent(screen.getByLabelText(t('Dashboard.shouldSave')), 'valueChange', true);

async function inquire(number: string) {
  await fill(t('Dashboard.cardNumber'), number);
  await press(t('Dashboard.inquiry'));
}

/**
 * Reaches the form by way of the picker and its add page; one confirm there must close both. The
 * amount is typed in Persian digits with a leading zero, 025000, and is expected in the request as
 * 25000.
 */
async function fillForm(dest: string, { pin = '12345', cvv2 = '' } = {}) {
  await openPage('dashboardCardTransfer');
  await press(t('TransferScreen.desination'));
  await press(/^(افزودن|Add)$/);
  await inquire(dest);
  await confirm();
  expect(pageInFront()).toBe('dashboardCardTransfer');
  await fill(t('TransferScreen.mablagh'), '۰۲۵۰۰۰');
  if (cvv2) await fill(/CVV2/i, cvv2);
  await fill(t('TransferScreen.cardPassword'), pin);
}

beforeEach(() => saveCards(store, ownCard));

test.each([
  ['own to own', ownCard, OWN, '', '1234567890'],
  ['own to foreign', ownCard, FOREIGN, '123', '1234567890'],
  ['foreign to own', otherBanksCard, OWN, '123', otherBanksCard.cardNumber],
])('%s: the money moves, with a CVV2 unless both cards are ours', async (_, card, dest, cvv2, account) => {
  saveCards(store, card);
  const before = balanceOf(bank, account);
  await fillForm(dest, { cvv2 });
  // The first confirm asks who owns the destination, the second sends the money.
  await confirm();
  await confirm();

  const cardInfo = { pan: card.cardNumber, cvv2, expirationDate: '1212', pin2: '12345', oTPPassword: '' };
  expect(bodyOf(INQUIRY)).toEqual({ cardInfo, destinationPan: dest, forAdd: false });
  expect(bodyOf(TRANSFER)).toMatchObject({ cardInfo, userCardId: 1, DestinationPan: dest, amount: '25000' });
  // Balances are bigints, hence 25000n.
  expect(before - balanceOf(bank, account)).toBe(25000n);
  expect(pageInFront()).toBe('receiptScreen');
  expect(store.getState().dashboardReprint.list).toMatchObject([{ transactionType: { id: 53 } }]);
  // The save switch was left off, so the new card must not enter the book.
  expect(people()).toEqual([]);
  await goBack();
  expect(screen.getByLabelText(t('TransferScreen.cardPassword')).props.value).toBe('');
});

test.each([
  ['a wrong PIN', FOREIGN, '99999', /رمز دوم|PIN/],
  ['government funds, which need a payment id,', '6367957012345679', '12345', /شناسه واریز|payment id/],
])('%s ends on a receipt without an amount', async (_, dest, pin, reason) => {
  await fillForm(dest, { pin, cvv2: '123' });
  await confirm();
  await confirm();
  const { isError, receipt } = store.getState().receipt.receiptDetails;
  // A failed transfer must not show an amount, as if money had moved. The reason stands in the
  // receipt's last row.
  expect([isError, receipt.some(({ type }) => type === 'Amount')]).toEqual([true, false]);
  expect(receipt.at(-1)?.value).toMatch(reason);
});

// The refusal comes on the form, before any confirmation page opens.
test('a card pays nothing to itself', async () => {
  await fillForm(ownCard.cardNumber);
  await confirm();
  expect(screen.getByText(t('TransferScreen.sameSourceDestErrorMsg'))).toBeTruthy();
  expect(pageInFront()).toBe('dashboardCardTransfer');
});

test('an amount that changes during the inquiry needs a new one; a lost answer lets nothing out again', async () => {
  await fillForm(OWN);
  const owner = hold(INQUIRY);
  await confirm();
  // The amount changes while the inquiry for 25000 is still open. Its answer must not lead on to
  // the confirmation, since it belongs to the old amount.
  await fill(t('TransferScreen.mablagh'), '9');
  expect(confirmButton()).toBeEnabled();
  await owner.release();
  expect(pageInFront()).toBe('dashboardCardTransfer');

  await confirm();
  const answer = hold(TRANSFER);
  await confirm();
  await answer.lose();
  // After a lost answer the money may have moved, so another press must not send the transfer
  // again; the count below stays at one.
  await confirm();
  expect(bodyOf(TRANSFER).amount).toBe('9');
  expect(asked().filter((path) => path === TRANSFER)).toHaveLength(1);
});

describe('a new card', () => {
  test('with too many digits is refused, not cut short', async () => {
    await openPage('dashBoardAddNewDestCard');
    // Sixteen digits and four more. Cutting them to sixteen would give a valid number that the
    // user didn't type.
    await inquire(`${OWN}1234`);
    screen.getByLabelText(t('Validation.cardNumber'));
    expect(asked()).not.toContain(INQUIRY);
  });

  test("can't be confirmed under the owner of another number", async () => {
    await openPage('dashBoardAddNewDestCard');
    await inquire(OWN);
    expect(confirmButton()).toBeEnabled();
    await fill(t('Dashboard.cardNumber'), FOREIGN);
    expect(confirmButton()).toBeDisabled();

    // The answer for one number arrives when the field already holds another, and must not make
    // the page ready.
    const late = hold(INQUIRY);
    await press(t('Dashboard.inquiry'));
    await fill(t('Dashboard.cardNumber'), OWN);
    await late.release();
    expect(confirmButton()).toBeDisabled();
  });

  test.each([
    [false, OWN, 'cardList'],
    [true, LOAN, 'loanCardList'],
  ])('(loan: %s) is saved under its holder, once', async (isLoan, number, list) => {
    // Saves the same card twice. The match below also compares array lengths, so a second person
    // or a second entry would fail it.
    for (const _ of [1, 2]) {
      await openPage('dashBoardAddNewDestCard', { isLoan });
      await inquire(number);
      switchSavingOn();
      await confirm();
    }
    // One word without spaces: the holder's full name has to be split into name and family.
    const word = expect.stringMatching(/^\S+$/);
    expect(people()).toMatchObject([{ name: word, family: word, [list]: [{ number }] }]);
  });
});

const sara = { name: 'Sara', family: 'Karimi', cardList: [{ number: OWN, name: 'Home' }] };

test('deleting a card leaves its person, and the same card of another', async () => {
  await openPage('dashboardCardDestList');
  // Both people are added while the page is open, with the same card number. Deleting one row must
  // empty one list only, and its person stays in the book.
  for (const name of ['Sara', 'Mina'])
    await act(() => void store.dispatch(addContactDestination({ ...sara, name })));
  await press(new RegExp(`^${t('main.delete')} `));
  await press(t('main.yes'));
  expect(people().map(({ cardList }) => cardList.length)).toEqual([1, 0]);
});

// The digits 3109 lie across two printed groups, 1131 and 0927, and 'ra Kar' across name and
// family. 'Home' is the saved card's own label, which isn't searched.
test.each([
  ['۳۱۰۹', false, 1],
  ['ra Kar', false, 1],
  ['Home', false, 0],
  ['Sar', true, 0],
  ['Sara', true, 1],
])('the term %s (loan: %s) finds %d', (term, isLoan, count) => {
  const person = newPersonIn([], { ...sara, loanCardList: [{ number: LOAN, name: 'Car' }] });
  expect(searchCards(savedCardsOf([person], isLoan), term, isLoan)).toHaveLength(count);
});
