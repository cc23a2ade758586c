/*
 * Tests repeated transfers through the rendered pages and the real store, against a sandbox bank
 * whose books the tests may change. `hold` keeps an answer back until it is released or lost, and
 * an entry in `bank.upsets` replaces the answer of one path. What the app has sent is read with
 * `asked`, `bodyOf` and the calls of fetchMock. A test changes the books or holds an answer before
 * the step that asks for it, as the app would otherwise already have the old one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { accounts } from '@/sandbox/books/accounts';
import { IBAN_WITHOUT_SATNA_INQUIRY } from '@/sandbox/books/recipients';
import { repeats } from '@/sandbox/books/repeats';
import { balanceOf } from '@/sandbox/books/transactions';
import { ibanOf } from '@/sandbox/numbers';
import { asked, bank, bodyOf, fetchMock, hold, login, logout, settle, store } from '@/screen/testing';
import { selectUserRepetetiveBeynBankiTransactions } from '@/state/selectors';
import { getRepetitiveData } from './repetitiveActions';

// The network counts as connected throughout, and the listener is never called, so no reload is
// set off by a returning connection.
jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;
const INTERNAL = 'TransferMoney/Internal/DoTransfer';
const CARD = 'CardTransferMoney/DoTransfer';
/**
 * Written without its country code. Some tests put IR in front of it in an entry and expect it to
 * be sent without.
 */
const IBAN = '820540102680020817909002';

/** The entries of `direct`, by their spoken names. */
const entries = { internal: / ۱۲,۰۰۰,۰۰۰/, paya: / ۳,۵۰۰,۰۰۰/, satna: / ۵۰۰,۰۰۰,۰۰۰/, card: / ۸۰۰,۰۰۰/ };

/**
 * Gives the bank's own row and not a copy, so an assignment to it changes what the bank does next.
 */
const bankAccount = (number: string) => accounts(bank).filter((one) => one.number === number)[0];
/**
 * Finds the entry that holder 2 has for one service. Tests change it in place, which must happen
 * before the list is loaded.
 */
const keptFor = (service: string) =>
  repeats(bank).filter((entry) => entry.holder === 2 && entry.service === service)[0];
const confirm = () => press(t('ConfirmScreen.confirm'));

/**
 * Without a tab it stays on the transfers between accounts, which are selected at first.
 */
async function openTab(tab?: 'beinBanki' | 'cardToCard') {
  await openPage('mainScreen');
  await openPage('transferScreen');
  await press(t('TransferScreen.repetitive'));
  if (tab) await press(t(`TransferScreen.${tab}`));
}

async function chooseReason() {
  await press(t('transferMoney.paymentReason'));
  // This reason is sent as the code RENT, which the expected bodies contain.
  await press('اجاره');
}

async function prepareInternal(pin = '123456') {
  await openTab();
  await press(entries.internal);
  await chooseReason();
  await fill(t('TransferScreen.accountPassword'), pin);
}

/**
 * Unlike prepareInternal it confirms too, because that closes the password dialog and leads on to
 * the confirmation page. The month is typed in Persian digits and the year in Latin ones; both
 * must arrive as '1212'.
 */
async function prepareCard(pin = '12345') {
  await openTab('cardToCard');
  await press(entries.card);
  await fill(t('common.cardInformation.month'), '۱۲');
  await fill(t('common.cardInformation.year'), '12');
  await fill(t('common.cardInformation.cvv2'), '123');
  await fill(t('TransferScreen.cardPassword'), pin);
  await confirm();
}

beforeEach(() => login('direct'));

describe('the lists', () => {
  test('are not called empty before the bank has said so', async () => {
    const answer = hold('RepeatTransaction/GetPayaTransferMoney');
    await openTab('beinBanki');
    expect(screen.queryByText(t('TransferScreen.emptyWarning'))).toBeNull();
    // Paya and Satna fill this tab from two services. Losing one answer must show the failure
    // together with the entries of the other, and must not make the list look empty.
    await answer.lose();
    expect(screen.queryByText(t('TransferScreen.emptyWarning'))).toBeNull();
    screen.getByText(t('common.listNotLoaded'));
    screen.getByLabelText(entries.satna);
    expect(screen.queryByLabelText(entries.paya)).toBeNull();

    await press(t('TransferScreen.updateList'));
    screen.getByLabelText(entries.paya);
    await press(t('TransferScreen.accountToAccount'));
    screen.getByLabelText(entries.internal);
  });

  test('lose what was deleted elsewhere, but nothing to a refused load', async () => {
    const held = () => store.getState().RepetitiveState.beyneBanki.map(({ type }) => type);
    await store.dispatch(getRepetitiveData('b2b'));
    // Taken straight out of the bank's books, as if deleted on another device, so the app can
    // learn of it only by loading again.
    repeats(bank).splice(repeats(bank).indexOf(keptFor('PayaTransferMoney')), 1);

    // The refusal carries an empty list, which must not be taken for the news that no Satna
    // entries are left. Paya's answer is a real one, so its deleted entry does go.
    bank.upsets.push({
      kind: 'refusal',
      path: 'RepeatTransaction/GetSatnaTransferMoney',
      answer: { list: [] },
    });
    await store.dispatch(getRepetitiveData('b2b'));
    expect(held()).toEqual(['satna']);
  });

  test("show Satna's entries first, but take what comes late below what is there", async () => {
    const load = () => store.dispatch(getRepetitiveData('b2b'));
    const shown = () => selectUserRepetetiveBeynBankiTransactions(store.getState()).map(({ type }) => type);
    // Empties the books but keeps the entries at hand, so that the store first learns of an empty
    // list and has no earlier order to keep.
    const kept = repeats(bank).splice(0);
    await load();
    repeats(bank).push(...kept);
    const answer = hold('RepeatTransaction/GetSatnaTransferMoney');
    const first = load();
    await settle();
    // Paya has answered by now, yet nothing is shown until Satna has too; otherwise Satna's entry
    // would push Paya's down under the customer's finger.
    expect(shown()).toEqual([]);
    await answer.release();
    await first;
    expect(shown()).toEqual(['satna', undefined]);

    // Now only Paya's entry is on show when Satna's returns, so the newcomer has to go below it.
    const [satna] = repeats(bank).splice(repeats(bank).indexOf(keptFor('SatnaTransferMoney')), 1);
    await load();
    repeats(bank).push(satna);
    // The second round shows that the order also outlasts a further load and doesn't fall back to
    // Satna first.
    for (const _ of ['late', 'again']) {
      await load();
      expect(shown()).toEqual([undefined, 'satna']);
    }
  });

  test('do not bring back a deleted entry with an answer that was asked for before', async () => {
    const older = hold('RepeatTransaction/GetAccountTransferMoney');
    const loading = store.dispatch(getRepetitiveData('h2h'));
    // Waits until the older request has been made while the entry still exists; its answer,
    // released after the newer one, would otherwise bring the entry back.
    await older.asked();
    repeats(bank).splice(repeats(bank).indexOf(keptFor('AccountTransferMoney')), 1);
    await store.dispatch(getRepetitiveData('h2h'));
    await older.release();
    await loading;
    expect(store.getState().RepetitiveState.accTransfers).toEqual([]);
  });

  test.each(['release', 'lose'] as const)(
    'show a deletion, whether its answer comes or not: %s',
    async (end) => {
      await openTab();
      // The last argument names the method that ends the held answer. The list has a single entry,
      // so its deletion shows as the text for an empty list.
      const answer = hold('RepeatTransaction/Delete');
      fireEvent(screen.getByLabelText(entries.internal), 'longPress');
      await press(t('main.yes'));
      await answer[end]();
      expect(screen.getByText(t('TransferScreen.emptyWarning'))).toBeTruthy();
    },
  );

  test("show a card entry's balance, and none from a refusal", async () => {
    await openTab('cardToCard');
    // The refusal comes with a balance of 0, which must not be shown as the card's. Pressing the
    // error asks again and gets the true balance.
    bank.upsets.push({ kind: 'refusal', path: 'CardList/GetCardBalance', answer: { balance: 0 } });
    await press(t('dashboard.cardAccountManagement.showBalance'));
    await press(t('listItem.invetoryError'));
    expect(screen.getByText(/۹۶,۴۵۰,۰۰۰/)).toBeTruthy();
  });

  test('hold an entry without an amount, which can only be deleted', async () => {
    // The missing amount also drops out of the spoken name, so the entry is found by the recipient
    // alone. The tap must not even start the inquiry.
    Object.assign(keptFor('AccountTransferMoney'), { amount: null });
    await openTab();
    await press('مریم رضایی');
    expect(asked()).not.toContain('TransferMoney/Internal/GetDestinationSummary');
    fireEvent(screen.getByLabelText('مریم رضایی'), 'longPress');
    screen.getByText(t('TransferScreen.doYouConfirmToDeleteThisTransfer'));
  });

  test('open no confirmation for an inquiry that outlives the login', async () => {
    await openTab();
    const answer = hold('TransferMoney/Internal/GetDestinationSummary');
    await press(entries.internal);
    // The inquiry is still open when the login ends, and its answer comes only afterwards; the
    // late answer must not open a page.
    await act(async () => void logout());
    await answer.release();
    expect(pageInFront()).not.toBe('confirmTransfer');
  });
});

describe("an account's entry", () => {
  test('is sent once reason and PIN are there', async () => {
    // Five digits are too few for this account's PIN, so the first confirmation sends nothing. The
    // second PIN is typed in Persian digits and must be sent in Latin ones.
    await prepareInternal('12345');
    await confirm();
    expect(asked()).not.toContain(INTERNAL);

    await fill(t('TransferScreen.accountPassword'), '۱۲۳۴۵۶');
    await confirm();
    expect(bodyOf(INTERNAL)).toEqual({
      SourceAccountInfo: { accountNumber: '1204418530', accountPin: '123456', passwordType: 3 },
      DestinationAccountNumber: '1300662108',
      Amount: '12000000',
      PaymentId: '',
      Description: '',
      IsRepetitive: false,
      DestinationFirstName: 'مریم',
      DestinationLastName: 'رضایی',
      DestinationOwner: 'مریم رضایی',
      ReasonCode: 'RENT',
    });
    expect(pageInFront()).toBe('receiptScreen');
    // The balance is a bigint, hence the n; toBe would fail against a plain number.
    expect(balanceOf(bank, '1204418530')).toBe(84_450_000n);
    expect(asked()).toContain('Account/GetBalance');
  });

  test('goes to its own account, even if the bank tells only whose that is', async () => {
    // Despite its kind this answer is a success. It names the owner but gives no account number,
    // so the entry's own destination has to be used.
    bank.upsets.push({
      kind: 'refusal',
      path: 'TransferMoney/Internal/GetDestinationSummary',
      answer: { isSuccessful: true, accountOwners: 'مریم رضایی' },
    });
    await prepareInternal();
    await confirm();
    expect(bodyOf(INTERNAL)).toMatchObject({ DestinationAccountNumber: '1300662108' });
  });

  // Paya's 3,500,000 stays within the limit and is sent with an empty PIN, while Satna's
  // 500,000,000 goes beyond it and needs one.
  test.each([
    ['paya', 'Paya', ''],
    ['satna', 'Satna', '123456'],
  ] as const)('of password type 2 asks its PIN above the limit only: %s', async (entry, kind, accountPin) => {
    // The IR has to be gone again from the DestinationIban that is sent.
    keptFor(`${kind}TransferMoney`).destination = `IR${IBAN}`;
    await openTab('beinBanki');
    await press(entries[entry]);
    await chooseReason();
    if (accountPin) await fill(t('TransferScreen.accountPassword'), accountPin);
    await confirm();
    expect(bodyOf(`TransferMoney/${kind}/DoTransfer`)).toMatchObject({
      SourceAccountInfo: { accountPin },
      DestinationIban: IBAN,
    });
    expect(asked()).toContain(`${kind}TransferMoney/GetReceiptDetails`);
  });

  test('by Satna tells that the bank names no owner', async () => {
    keptFor('SatnaTransferMoney').destination = IBAN_WITHOUT_SATNA_INQUIRY;
    await openTab('beinBanki');
    await press(entries.satna);
    screen.getByText(t('common.noInquiry'));
  });

  test('of an account without a password type is sent without a PIN', async () => {
    // Changed before the page is opened, so that the account already counts as one without a
    // password when its PIN field is judged.
    bankAccount('1204418530').passwordType = 0;
    await prepareInternal('');
    await confirm();
    expect(bodyOf(INTERNAL).SourceAccountInfo).toMatchObject({ accountPin: '', passwordType: 0 });
    expect(pageInFront()).toBe('receiptScreen');
  });

  test('of password type 2 is not confirmed until the bank has sent its limits', async () => {
    keptFor('SatnaTransferMoney').destination = `IR${IBAN}`;
    // The limits are asked for when the transfer page opens and again when the entry is tapped.
    // Both answers are lost, so the PIN can't be ruled out and the button stays disabled. The
    // press on the notice asks a third time, unhindered, and then the PIN field appears.
    const forms = hold('TransferMoney/Batch/GetConfigs');
    await openTab('beinBanki');
    await forms.lose();
    const rules = hold('TransferMoney/Batch/GetConfigs');
    await press(entries.satna);
    await chooseReason();
    await rules.lose();
    expect(screen.getByRole('button', { name: t('ConfirmScreen.confirm') })).toBeDisabled();
    await press(t('common.noInternet'));
    screen.getByLabelText(t('TransferScreen.accountPassword'));
  });

  test('to an own IBAN takes the fixed reason, even over one chosen meanwhile', async () => {
    keptFor('PayaTransferMoney').destination = ibanOf('1204418530');
    const answer = hold('Sayah/CheckData');
    await openTab('beinBanki');
    await press(entries.paya);
    await chooseReason();
    // Released only after another reason has been chosen, so LMAP has to replace RENT and not
    // merely fill an empty field.
    await answer.release();
    await confirm();
    expect(bodyOf('TransferMoney/Paya/DoTransfer').ReasonCode).toBe('LMAP');
  });

  test('that the bank has paid ends on a receipt even if its own is not readable', async () => {
    await prepareInternal();
    // Only the receipt fails, after the money has moved. Showing an error here could make the
    // customer pay twice, so the receipt must still give the amount and the destination.
    bank.upsets.push({ kind: '500', path: 'AccountTransferMoney/GetReceiptDetails' });
    await confirm();
    const { isError, receipt } = store.getState().receipt.receiptDetails;
    expect(isError).toBe(false);
    expect(receipt.map(({ value }) => value)).toEqual(expect.arrayContaining(['12000000', '1300662108']));
  });
});

describe("a card's entry", () => {
  test('to another bank goes with the printed data and the inquiry', async () => {
    await prepareCard();
    await chooseReason();
    await confirm();
    expect(bodyOf(CARD)).toMatchObject({
      cardInfo: {
        pan: '9900113109277460',
        cvv2: '123',
        expirationDate: '1212',
        pin2: '12345',
        oTPPassword: '',
      },
      destinationPan: '6104337812045597',
      amount: '800000',
      isrepetitive: false,
      reasonCode: 'RENT',
    });
    expect(pageInFront()).toBe('receiptScreen');
    // The card's balance is asked for after the transfer, since the payment has changed it.
    expect(fetchMock.mock.calls.join()).toContain('GetCardBalance?userCardId=211');
  });

  test("that waits for signatures asks its receipt without a batch, and keeps the answer's words", async () => {
    await prepareCard();
    await chooseReason();
    // A batchId of 0 means there is no batch, and the receipt is asked for with null in its place.
    // The receipt brings its own workflowDescription, '-', which must not replace 'One more'.
    const waiting = { isSuccessful: true, hasWorkflow: true, batchId: 0, workflowDescription: 'One more' };
    const receipt = { isSuccessful: true, keyValues: [{ label: 'a', value: 'b' }], workflowDescription: '-' };
    bank.upsets.push(
      { kind: 'refusal', path: CARD, answer: waiting },
      { kind: 'refusal', path: 'CardTransferMoney/GetReceiptDetails', answer: receipt },
    );
    await confirm();
    expect(fetchMock.mock.calls.join()).toContain('hasWorkflow=true&batchId=null');
    expect(store.getState().receipt.receiptDetails.workflowDescription).toBe('One more');
  });

  test.each([
    ['Cancel', () => press(t('ConfirmScreen.edit'))],
    ['the way back', () => fireEvent(screen.getByText(t('ConfirmScreen.edit')), 'accessibilityEscape')],
  ])('within the bank asks the second PIN alone, and forgets it on %s', async (_, leave) => {
    // With both cards in the bank, the dialog leaves out the printed data and asks for the PIN
    // alone.
    keptFor('CardTransferMoney').destination = '9900117233905185';
    await openTab('cardToCard');
    await press(entries.card);
    expect(screen.queryByLabelText(t('common.cardInformation.cvv2'))).toBeNull();
    await fill(t('TransferScreen.cardPassword'), '12345');
    await leave();
    expect(screen.queryByText(t('ConfirmScreen.edit'))).toBeNull();
    await press(entries.card);
    // The PIN isn't typed again before this press. If the dialog still remembered it, the inquiry
    // for the owner would go out.
    await confirm();
    expect(asked()).not.toContain('CardTransferMoney/GetDestinationOwner');
  });

  test('leaves the printed data for the bank to judge', async () => {
    // Only the PIN is filled in; the month, the year and the CVV2 stay empty, and the inquiry is
    // still sent.
    await openTab('cardToCard');
    await press(entries.card);
    await fill(t('TransferScreen.cardPassword'), '12345');
    await confirm();
    expect(asked()).toContain('CardTransferMoney/GetDestinationOwner');
  });

  test('tells why its owner is not known', async () => {
    // Differs from the usual destination in the last digit only, 0 instead of 7, and the bank
    // knows no such card. The customer gets the bank's words and stays on the list.
    keptFor('CardTransferMoney').destination = '6104337812045590';
    await prepareCard();
    expect(screen.getByText('کارتی با این شماره یافت نشد.')).toBeTruthy();
    expect(pageInFront()).toBe('transferScreen');
  });
});

// The card's wrong PIN passes the dialog and the inquiry and is refused only by the transfer
// itself, so both cases fail at the same step.
test.each([
  ['account', () => prepareInternal('999999'), 'رمز حساب نادرست است.'],
  ['card', () => prepareCard('99999').then(chooseReason), 'رمز دوم نادرست است.'],
])("a wrong %s PIN shows the bank's reason once, and leads one step back", async (_, prepare, reason) => {
  await prepare();
  await confirm();
  expect(screen.getAllByText(reason)).toHaveLength(1);
  // No receipt may be asked for, as nothing was paid.
  expect(asked().join()).not.toContain('GetReceiptDetails');
  await press(t('main.ok'));
  expect(pageInFront()).toBe('transferScreen');
});

test("outside repeat mode the opener's reason is sent, and the transfer can be kept", async () => {
  const onComplete = jest.fn();
  const reason = { name: 'اجاره', value: 'RENT' };
  // The PIN comes along as sourcePass and the reason in the body, so the test fills in neither and
  // can confirm at once.
  const body = { source: '1204418530', sourcePass: '123456', passwordType: 3, amount: '20000', dist: IBAN };
  await openPage('confirmTransfer', {
    transferType: 'hesabi',
    body: { ...body, typeCode: 'pol', reason },
    onComplete,
  });
  await press(t('ConfirmScreen.addToRepeatetive'));
  await confirm();
  expect(bodyOf('InstantPayment/DoTransfer')).toMatchObject({ IsRepetitive: true, ReasonCode: 'RENT' });
  // The opener must hear of the end exactly once; a second call would make it finish its own work
  // twice.
  expect(onComplete).toHaveBeenCalledTimes(1);
});
