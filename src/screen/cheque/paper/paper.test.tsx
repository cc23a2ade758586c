/*
 * Drives the paper cheque pages through the rendered app against a sandbox bank, and checks three
 * things: what the customer sees, what is sent, and what stays in the store. The first group logs
 * in as a customer with books of their own and loads the accounts before each test. The last test
 * acts for a company, where a block needs a second signature. Small helpers press, fill and look
 * up by translated text, so the steps follow the customer's.
 */
import { act, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { getAccountList } from '@/domain/records/lists/accountsListActions';
import { resourcesI18n } from '@/i18n';
import { accounts, PIN } from '@/sandbox/books/accounts';
import { actFor, asked, bank, bodyOf, fetchMock, hold, login, store } from '@/screen/testing';
import { blockCheque } from './paperOperations';
import { GetChequeHistory, getChequeSerieList } from './reads';

const { t } = resourcesI18n;
const confirm = () => press(t('main.confirm'));
/**
 * Takes the last match, as more than one confirm button can be mounted when pages or dialogs lie
 * over each other.
 */
const button = () => screen.getAllByRole('button', { name: t('main.confirm') }).at(-1);
const typePin = (pin: string) => fill(t('TransferScreen.accountPassword'), pin);
/**
 * Reads the leaf from the store and not from the screen, so a filter can't hide it. It gives
 * undefined while no list is loaded.
 */
const listed = (serial: string) =>
  store.getState().chequeSerieList.cheques.answer?.find((leaf) => leaf.serial === serial);

const accountNumber = '1204418530';
const leaf = { series: '1201', serial: '120111', accountNumber, passwordType: 3 };

/**
 * Works only on the page of a series, through its filter dialog. The filter stays on afterwards,
 * which the first test relies on.
 */
async function findCheque(serial: string) {
  await press(/^فیلتر/);
  await fill(t('ChequeScreen.filterCardDialog.chequeNumber'), serial);
  await press(t('CardsListScreen.filterCardDialog.applyFilter'));
}

describe("a customer's own books", () => {
  beforeEach(async () => {
    await login('direct');
    await store.dispatch(getAccountList());
  });

  const openSeries = async () => {
    await openPage('chequeBook');
    await press(/سری چک ۱۲۰۱/);
  };

  // Covers the whole path: a refused attempt, a second one with the right PIN, the mark set on the
  // phone, and the list as the bank then tells it.
  test('a block survives a wrong PIN, and shows in the filtered series before and after a reload', async () => {
    await openSeries();
    await findCheque('۱۲۰۱۱۱');
    await press(t('common.options'));
    await press('مسدود کردن');
    await typePin('999999');
    // The PIN alone isn't enough; the terms must be agreed to as well.
    expect(button()).toBeDisabled();
    await press(t('ChequeScreen.AgreeWithThis'));
    await confirm();
    expect(pageInFront()).toBe('blockChequeScreen');
    // The refusal has left the leaf as it was, and the page is still in front for another try.
    expect(listed('120111')?.statusKey).toBe('NP');

    await press(t('main.ok'));
    await typePin(PIN);
    await confirm();
    // The serial was typed in Persian digits but goes out in Latin ones, and the PIN travels
    // inside the account's part.
    expect(bodyOf('BlockCheque/DoTransaction')).toEqual({
      series: '1201',
      serial: '120111',
      sourceAccountInfo: { accountNumber, accountPin: PIN, passwordType: 3 },
    });
    await press(t('main.return'));
    expect(pageInFront()).toBe('chequeSerieList');
    // Nothing has been loaded again yet, so this state comes from `markBlocked`.
    expect(listed('120111')).toMatchObject({ statusKey: 'TB', hasBlockPermission: false });

    await press(t('ChequeScreen.updateChequeList'));
    expect(screen.getAllByText(t('ChequeScreen.temporarilyBlocked'))).toHaveLength(1);
    // Another leaf of the series is still hidden, so the filter has outlived the reload.
    expect(screen.queryByText('۱۲۰۱۰۱')).toBeNull();
  });

  test('a cheque without a Sayad id is not asked about', async () => {
    await openSeries();
    await findCheque('120110');
    await press(t('common.options'));
    await press('استعلام');
    expect(screen.getByText(t('ChequeScreen.sayyadEmptyErr'))).toBeTruthy();
    // The text on the screen isn't proof enough; no request may have gone to the registry.
    expect(asked()).not.toContain('Pichak/IssuerInquiry');
  });

  test("a written cheque's details open once the registry has told them", async () => {
    await openSeries();
    await findCheque('120101');
    await press(t('common.options'));
    await press('استعلام');
    expect(pageInFront()).toBe('inquiryDetailsModal');
    // The details page reads this slice, so the cheque must be in it by the time the page opens.
    expect(store.getState().chequeInquiry.cheque?.sayyadId).toBe('9900000000120101');
  });

  test('a history that did not come is not called empty', async () => {
    const answer = hold('Cheque/GetChequeHistory');
    await openPage('chequeHistoryScreen', leaf);
    // The connection is lost only after the page has opened, so the failure arrives while the page
    // is waiting.
    await answer.lose();
    expect(screen.getByText(t('common.noInternet'))).toBeTruthy();
    expect(screen.queryByText(t('ChequeScreen.emptyWarning'))).toBeNull();
  });

  test('a history refused without a reason gets the connection text', async () => {
    // Answers just the next request, with a refusal that carries no message.
    fetchMock.mockResolvedValueOnce(new Response(JSON.stringify({ isSuccessful: false })));
    await store.dispatch(GetChequeHistory(leaf));
    expect(store.getState().chequeHistory.history.failure).toBe(t('main.connectionError'));
  });

  test('an amount goes out as digits, and zero is none', async () => {
    await openPage('confirmCheque', leaf);
    await typePin(PIN);
    // Three zeros are a filled field but no amount, so the button must stay disabled even with a
    // PIN typed.
    await fill(t('TransferScreen.mablagh'), '000');
    expect(button()).toBeDisabled();
    // Persian digits, a leading zero and a separator together: ۰۱۲,۰۰۰ has to leave as 12000.
    await fill(t('TransferScreen.mablagh'), '۰۱۲,۰۰۰');
    await confirm();
    expect(bodyOf('ChequeAmountConfirm/DoTransaction')).toMatchObject({ serial: '120111', amount: '12000' });
    expect(pageInFront()).toBe('receiptScreen');
  });

  // Types 0 and undefined must still ask for a PIN; of the three cases, only 2 lets the customer
  // go on without one.
  test.each([
    [0, 'a PIN'],
    [undefined, 'a PIN'],
    [2, 'none'],
  ])('with password type %s, listed by now, the account is asked for %s', async (passwordType, wanted) => {
    await openPage('blockChequeScreen', leaf);
    // The type changes at the bank after the page has opened with type 3 in its parameters. The
    // reload of accounts then brings the new type, and the page must follow the list and not its
    // own parameter.
    for (const account of accounts(bank)) account.passwordType = passwordType as never;
    await act(() => store.dispatch(getAccountList()));
    await press(t('ChequeScreen.AgreeWithThis'));
    if (wanted === 'none') return expect(button()).toBeEnabled();
    expect(button()).toBeDisabled();
    await typePin(PIN);
    await confirm();
    expect(bodyOf('BlockCheque/DoTransaction').sourceAccountInfo.accountPin).toBe(PIN);
  });

  // Both ways out of the request must end with the same empty slice, as the PIN lies in the store
  // between form and confirmation.
  test.each(['sent', 'abandoned'])('a request for a book that is %s leaves no PIN behind', async (end) => {
    await openPage('requestChequebook');
    await press(t('ChequeScreen.chequeBookType'));
    await press(/^(25|۲۵) /);
    await typePin(PIN);
    // A book type and a PIN are given, but the branch is still missing.
    expect(button()).toBeDisabled();
    await press(t('ChequeScreen.branch'));
    await press(/(1001|۱۰۰۱)/);
    await confirm();
    if (end === 'sent') {
      // The first confirm only led from the form to the confirmation; this one sends the request.
      await confirm();
      expect(bodyOf('Cheque/RequestChequeBook')).toEqual({
        accountNumber,
        passwordType: 3,
        accountPin: PIN,
        chequeBookType: '25',
        branchCode: '1001',
      });
      await press(t('main.return'));
      expect(pageInFront()).toBe('requestChequebook');
      // The form is in front again, so the PIN must be gone from its field as well as from the
      // store.
      expect(screen.queryByDisplayValue(PIN)).toBeNull();
    } else {
      // Once from the confirmation to the form, and once more to leave the form.
      await goBack();
      await goBack();
    }
    expect(store.getState().requestChequeBook).toEqual({ branch: null, requestChequeData: null });
  });
});

test('a block that waits for a second signature marks nothing', async () => {
  await login('company');
  await actFor(41);
  const shared = { accountNumber: '1500410081', accountPin: PIN, passwordType: 3 };
  // The series must be in the store first; otherwise `listed` would find nothing, and an unchanged
  // status would prove nothing.
  await store.dispatch(getChequeSerieList({ accountNumber: shared.accountNumber, serie: '1401' }));
  const { end } = await store.dispatch(blockCheque({ series: '1401', serial: '140101' }, shared));
  // The outcome is `waiting`, so the block isn't in force yet and the leaf keeps its `NP`.
  expect([end, listed('140101')?.statusKey]).toEqual(['waiting', 'NP']);
});
