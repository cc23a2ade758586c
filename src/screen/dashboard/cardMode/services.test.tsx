/*
 * These tests drive the counter's voucher, bill, balance, loan and toll pages through the rendered
 * app, against a simulated bank. A test fills a form, presses through its confirmations, and then
 * compares the request body, the receipt, the history or the saved bills in the shared store.
 * Answers can be held back, released or lost, which shows what a page does while it waits and
 * after a failure. Each test starts with one saved card, which some replace by a card of another
 * bank.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { otherBanksCard, ownCard, saveCards } from '@/domain/counter/testing';
import { perform } from '@/domain/operation/perform';
import { resourcesI18n, type TextKey } from '@/i18n';
import * as permissions from '@/platform/permissions';
import { asked, bank, bodyOf, hold, store } from '@/screen/testing';
import { DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL } from '@/state/actionTypes';
import { addBillToList } from './bill/dashboardPayBillActions';
import { buyVoucher } from './charge/buyVoucher';
import { addContactDestination } from './people/dashboardPeopleSlice';

const { t } = resourcesI18n;
const MOBILE = '09121234567';
const LOAN_CARD = '9900117012345678';
/**
 * What a request should carry for the saved card once typePin has run. The CVV2 stays empty
 * because the tests that use this object never type one.
 */
const cardInfo = { pan: ownCard.cardNumber, cvv2: '', expirationDate: '1212', pin2: '12345' };

/**
 * These are functions so that each call reads the store as it is then, not as it was when the test
 * began.
 */
const receipt = () => store.getState().receipt.receiptDetails;
const history = () => store.getState().dashboardReprint.list;
const savedBills = () => store.getState().dashboardPayBill.savedBills;
const confirm = () => press(t('main.confirm'));
const typePin = (pin = '12345') => fill(t('TransferScreen.cardPassword'), pin);
/**
 * Opens the field whose label begins with the given text and presses one item of its list. Only
 * the start is anchored, so the label may go on after the field's name.
 */
const pick = async (field: TextKey, item: string | RegExp) => {
  await press(new RegExp(`^${t(field)}`));
  await press(item);
};

beforeEach(() => saveCards(store, ownCard));

describe('mobile credit', () => {
  // The top-up amount is typed in Persian digits, while the request is expected to hold '50000',
  // so the conversion is tested along the way. A voucher has no typed amount: its card type
  // supplies 500000.
  async function fillForm(tab: 'topUp' | 'voucher', mobile = MOBILE) {
    await openPage('dashBoardVoucher');
    await press(t(`Voucher.${tab}`));
    await fill(t('Voucher.mobileNumber'), mobile);
    await pick('Voucher.operator', 'رایتل');
    if (tab === 'topUp') await fill(t('Voucher.mablagh'), '۵۰۰۰۰');
    else await pick('Voucher.cardType', /۵۰۰,۰۰۰/);
  }

  test('operators that did not come say so in their place, without a dialog', async () => {
    // The store is emptied of voucher types and a single refusal is queued. The first load
    // therefore shows the notice, and the retry gets through and fills the operator list.
    store.dispatch({ type: DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL, payload: {} });
    bank.upsets.push({ kind: 'refusal', path: 'PurchaseVoucher/VC_GetVoucherTypes' });
    await openPage('dashBoardVoucher');
    expect(screen.getByText(t('common.listNotLoaded'))).toBeTruthy();
    expect(screen.queryByText(t('main.OPFailed'))).toBeNull();
    await press(t('main.retry'));
    expect(screen.queryByText(t('common.listNotLoaded'))).toBeNull();
    await press(t('Voucher.voucher'));
    await pick('Voucher.operator', 'رایتل');
  });

  test('a top-up asks for the contacts as it opens, and says why', async () => {
    const ask = jest.spyOn(permissions, 'askPermissions');
    // With the amounts held back, the question must already have been put while the page is still
    // loading. Releasing them then proves that the end of loading doesn't ask a second time.
    const amounts = hold('PurchaseVoucher/VC_GetTopUpValidAmounts');
    await openPage('dashBoardVoucher');
    const reason = expect.objectContaining({ message: 'KTV App needs access to contacts list' });
    expect(ask.mock.calls).toEqual([[['contacts'], reason]]);
    await amounts.release();
    expect(ask).toHaveBeenCalledTimes(1);
    ask.mockRestore();
  });

  // Both kinds share one form and one confirmation, so the table holds only what differs: the
  // path, and the fields that carry the amount.
  test.each([
    ['topUp', 'VC_TopUp', { amount: '50000' }],
    ['voucher', 'VC_PurchaseVoucher', { voucherCount: 1, voucherAmount: '500000' }],
  ] as const)('a %s is bought, enters the history and leaves an empty form', async (tab, path, fields) => {
    await fillForm(tab);
    await typePin();
    await confirm();
    expect(screen.getByText(t('Voucher.doYouConfirm'))).toBeTruthy();
    await confirm();
    expect(bodyOf(`PurchaseVoucher/${path}`)).toEqual({
      cardInfo: { ...cardInfo, otpPassword: '' },
      voucherType: 5,
      mobileNumber: MOBILE,
      ...fields,
    });
    expect(history()).toHaveLength(1);
    // A voucher's receipt has this row and a top-up's must not.
    expect(receipt().receipt.some(({ label }) => label === 'رمز')).toBe(tab === 'voucher');
    await goBack();
    // Going back must show neither the mobile number nor the PIN in a field.
    expect(screen.queryByDisplayValue(/09121234567|12345/)).toBeNull();
  });

  test("a voucher's dynamic PIN is asked for a valid number only", async () => {
    // Replaces the card from beforeEach: this form has a CVV2 to fill.
    saveCards(store, otherBanksCard);
    await fillForm('voucher', '0912');
    await fill(t('Dashboard.cvv2'), '123');
    await press(t('main.passwordRequest'));
    // The number 0912 is too short, so the press must send nothing. The same press goes through
    // once the whole number is there.
    expect(asked()).not.toContain('Otp/VC_Harim');
    await fill(t('Voucher.mobileNumber'), MOBILE);
    await press(t('main.passwordRequest'));
    // The mobile number goes out here without its leading zero, 9121234567 for 09121234567, unlike
    // in the purchase itself.
    expect(bodyOf('Otp/VC_Harim')).toEqual({
      cardInfo: { pan: otherBanksCard.cardNumber, cvv2: '123', expirationDate: '1212' },
      serviceName: 'PurchaseVoucher',
      amount: '500000',
      VoucherId: 5,
      MobileNumber: '9121234567',
    });
  });

  // A known code is passed on unchanged, and a missing one becomes 0 instead of the code of some
  // other operator.
  test.each([
    [7, 7],
    [undefined, 0],
  ])(
    'an unknown operator with the code %s is topped up as %s, never as another',
    async (voucherType, sent) => {
      const selectedOperator = { key: 'New', name: 'New', voucherType };
      const selectedCard = { number: cardInfo.pan };
      const purchase = { type: 'topUp', selectedOperator, selectedCard, amount: '10000', cardInfo } as const;
      // The payment is run directly, without a page, because the operator list on screen would not
      // offer this operator.
      await perform({ ...buyVoucher(purchase), unknownText: 'common.outcomeUnknown' });
      expect(bodyOf('PurchaseVoucher/VC_TopUp').voucherType).toBe(sent);
    },
  );
});

describe('a bill', () => {
  const bill = { billId: '1234567890125', payId: '12540304', mobile: null };

  // Without the switch the same payment is made and enters the history, but the list of saved
  // bills stays empty.
  test.each([true, false])('is saved only if the switch says so: %s', async (isShown) => {
    await openPage('dashboardBill');
    await fill(t('Bill.billId'), bill.billId);
    await fill(t('Bill.payId'), bill.payId);
    await press(t('Bill.confirm'));
    if (isShown)
      await act(() =>
        screen.getByLabelText(t('Bill.saveToList')).props.onChange({ nativeEvent: { value: true } }),
      );
    await typePin();
    await confirm();
    // Only the two ids are typed, so the kind and the amount expected here have to be worked out
    // by the app.
    const facts = { billType: 'electricity', amount: '125000', isInvalid: false, isPaid: false };
    expect(bodyOf('Bill/VC_PayCardBills')).toEqual({
      isShown,
      bills: [{ id: 1, ...bill, ...facts, isRedundant: false }],
      cardInfo,
    });
    expect(savedBills()).toEqual(isShown ? [bill] : []);
    expect(history()).toHaveLength(1);
  });

  // The switch is on here too, so the empty list shows that a bill is saved only after an answer,
  // not when the payment is sent.
  test('is not saved when no answer came', async () => {
    const answer = hold('Bill/VC_PayCardBills');
    await openPage('dashboardConfirmBillPayment', { billId: bill.billId, paymentId: bill.payId });
    fireEvent(screen.getByLabelText(t('Bill.saveToList')), 'valueChange', true);
    await typePin();
    await confirm();
    await answer.lose();
    expect(savedBills()).toEqual([]);
  });

  test('of the mobile kind that was saved without a number goes to the form', async () => {
    // The bill has a null mobile. Pressing it must open the form with its id filled in, not go
    // straight on to payment.
    store.dispatch(addBillToList({ ...bill, billId: '1234567890150' }));
    await openPage('dashboardBill');
    await press(t('Bill.goToSavedBills'));
    await press(t('Bill.mci'));
    await press(/۱۲۳۴۵۶۷۸۹۰۱۵۰/);
    expect(pageInFront()).toBe('dashboardBill');
    expect(screen.getByDisplayValue(/1234567890150|۱۲۳۴۵۶۷۸۹۰۱۵۰/)).toBeTruthy();
  });
});

// Only the first request is held, so the second one is answered and ends on the receipt. The PIN
// is typed anew before the second try.
test('a balance whose answer is lost is told on its own page, and may be asked for again', async () => {
  const answer = hold('CardList/VC_GetCardBalance');
  await openPage('dashboardBalance');
  await typePin();
  await confirm();
  await answer.lose();
  await press(t('main.ok'));
  await typePin();
  await confirm();
  // This request takes the expiry 1212 in two parts, a year and a month of two digits each.
  const card = { pan: cardInfo.pan, pin2: '12345', expirationYear: '12', expirationMonth: '12' };
  expect(bodyOf('CardList/VC_GetCardBalance')).toEqual(card);
  expect(pageInFront()).toBe('receiptScreen');
});

test("the balance of another bank's card tells at the press that the CVV2 is missing", async () => {
  saveCards(store, otherBanksCard);
  await openPage('dashboardBalance');
  await typePin();
  await confirm();
  // The query throws when nothing matches, so this line is a check in itself: the message must be
  // on the page.
  screen.getByLabelText(t('Validation.cvv2'));
  expect(asked()).not.toContain('CardList/VC_GetCardBalance');
});

describe('from the book of people', () => {
  beforeEach(() => {
    // Makes two lists of one entry each, a loan card and a toll tag, both without a name of their
    // own.
    const [loanCardList, etcList] = [LOAN_CARD, '1000000000061'].map((number) => [{ name: '', number }]);
    store.dispatch(addContactDestination({ name: 'Sara', family: 'Amini', loanCardList, etcList }));
  });

  // 'Sar' finds nobody and 'Sara' does, because a borrower is matched by a whole detail only.
  test('a loan card is found by a whole name, and its refused instalment names no card', async () => {
    await openPage('dashboardLoan');
    await press(new RegExp(`^${t('Loan.dest')}`));
    await fill(t('main.search'), 'Sar');
    await screen.findByText(t('Loan.emptyFilterWarning'));
    await fill(t('main.search'), 'Sara');
    await screen.findByText(/Sara Amini/);
    await press(/9900-1170-1234-5678/);
    await fill(t('TransferScreen.mablagh'), '100000');
    await typePin('99999');
    // The first press confirms the form and the second the confirmation that follows it.
    await confirm();
    await confirm();
    expect(bodyOf('CardInstallment/VC_PayLoan')).toEqual({
      cardInfo: { ...cardInfo, pin2: '99999' },
      destinationCardPan: LOAN_CARD,
      destinationAccountNumber: '7700012345',
      amount: '100000',
      installmentAmount: expect.anything(),
    });
    expect(receipt().isError).toBe(true);
    // The refused payment's receipt must not hold a masked card number in any row, hence the
    // search through its whole text.
    expect(JSON.stringify(receipt())).not.toContain('****');
  });

  test('a toll tag is charged, though the bounds never came', async () => {
    const bounds = hold('Etc/VC_GetChargeAmountConfigs');
    await openPage('dashboardETCCharge');
    // Losing the bounds must not block the form. The rule on multiples of 10,000 still works
    // without them: 35,000 is refused and 50,000 goes out.
    await bounds.lose();
    await press(t('Dashboard.tags'));
    await press('Sara Amini');
    await fill(t('TransferScreen.mablagh'), '35000');
    await typePin();
    await confirm();
    screen.getByLabelText(/مضربی از ۱۰,۰۰۰/);
    await fill(t('TransferScreen.mablagh'), '50000');
    // The PIN is entered again after the refused amount, before the form is confirmed once more.
    await typePin();
    await confirm();
    await confirm();
    expect(bodyOf('ETCCharge/VC_ChargeEtc')).toEqual({
      etcSerial: '1000000000061',
      cardInfo: { ...cardInfo, otpPassword: '' },
      amount: '50000',
    });
    expect(history()).toHaveLength(1);
  });
});
