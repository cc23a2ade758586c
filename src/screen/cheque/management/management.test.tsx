/*
 * Drives the cheque pages through the rendered app and checks what reaches the bank and which page
 * is left in front. The holder's tests start from a cheque number, given with the route or typed
 * into the form. The drawer's tests need a leaf in the store first, put there by chooseLeaf. Each
 * test logs in anew, then presses and fills by translated label and reads the recorded requests.
 */
import { screen } from '@testing-library/react-native';
import type { Cheque } from '@/api/answers/cheques';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import type { AccountDto } from '@/domain/records/records';
import { resourcesI18n } from '@/i18n';
import { asked, bodyOf, hold, login, store } from '@/screen/testing';
import { dashboardChequeActions } from '../digitalChequeSlice';

const { t } = resourcesI18n;
/**
 * Ten fixed digits and a serial of six make the sixteen of a cheque number: '210102' gives
 * '9900000000210102'.
 */
const idOf = (serial: string) => `9900000000${serial}`;
const [DUE, LOCKED] = [idOf('210102'), idOf('210104')];
/**
 * The 24 digits that follow the country code. The tests type them without IR.
 */
const IBAN = '370990000000001204418530';
const CONTINUE = t('common.confirmAndContinue');

/**
 * Takes the last match, since a page below may hold a button of the same name. With no match it
 * gives undefined instead of throwing, so absence can be tested.
 */
const button = (name: string) => screen.queryAllByRole('button', { name }).at(-1);
/**
 * Stands in for choosing a leaf in its book. The cast lets a leaf of three fields pass as a whole
 * cheque.
 */
const chooseLeaf = (serial: string) =>
  store.dispatch(
    dashboardChequeActions.setChakadSelectedChequeSerial({
      sayyadId: idOf(serial),
      series: '2201',
      serial,
    } as Cheque),
  );

async function inquire(sayadId: string) {
  await fill(t('dashboard.cheque.sayyadId'), sayadId);
  await press(t('common.inquiry'));
}

beforeEach(() => login('direct'));

describe('a holder', () => {
  const typeIban = (text: string) => fill(t('dashboard.cheque.inquiryResultKeys.toIban'), text);

  test('cashes into a checked IBAN of ASCII digits', async () => {
    await openPage('chequeCashing', { sayadId: DUE });
    await press(CONTINUE);
    expect(button(CONTINUE)).toBeDisabled();
    // Changes the check digits alone, so the length stays right and only the IBAN's checksum can
    // refuse it.
    await typeIban(IBAN.replace('37', '38'));
    await press(CONTINUE);
    expect(screen.getByText(t('validations.isInvalid', { field: t('common.iban') }))).toBeTruthy();
    // The refusal must come before the request, not from the bank.
    expect(asked()).not.toContain('Chakad/ChequeClearing');

    // The same IBAN with its first two digits in Persian. The body below must hold them as ASCII,
    // with IR in front.
    await typeIban(IBAN.replace('37', '۳۷'));
    await press(CONTINUE);
    const body = bodyOf('Chakad/ChequeClearing');
    expect(body).toMatchObject({ sayyadId: DUE, holderIban: `IR${IBAN}`, description: '' });
    // Compared as text, so it does not matter whether the amount travels as a number or a string.
    expect(String(body.cashingAmount)).toBe('5000000');
    await press(t('common.mainPage'));
    expect(pageInFront()).toBe('login');
  });

  test('cannot cash again when the outcome is unknown', async () => {
    await openPage('chequeCashing', { sayadId: DUE });
    await press(CONTINUE);
    await typeIban(IBAN);
    // Held before the press, so that the answer can be lost after the request has gone out.
    const answer = hold('Chakad/ChequeClearing');
    await press(CONTINUE);
    await answer.lose();
    await press(t('main.ok'));
    // The cashing may have gone through, so the page must not stay open for a second try.
    expect(pageInFront()).not.toBe('chequeCashing');
  });

  test('is led from locking to unlocking with the same answer', async () => {
    await openPage('chequeLocking');
    await inquire(LOCKED);
    // A locked cheque cannot go on to locking. The way to unlocking is offered instead.
    expect(button(CONTINUE)).toBeUndefined();
    await press(t('dashboard.cheque.chequeUnLocking'));
    await press(CONTINUE);
    await press(t('dashboard.cheque.management.unlock'));
    // One inquiry serves both pages: unlocking takes over the answer that locking got.
    expect(asked().filter((path) => path === 'Chakad/HolderInquiry')).toHaveLength(1);
    expect(bodyOf('Chakad/UnlockChequeForCashing')).toEqual({
      sayyadId: LOCKED,
      cashierBranchCode: '1409999',
      holders: [expect.objectContaining({ idCode: '0452198739' })],
    });
  });

  // The choice about bouncing becomes 0 or 1 in the body. The IBAN goes out as typed, without the
  // IR that cashing puts before it.
  test.each([
    ['', 'noChequeBounce', 0],
    [IBAN, 'chequeBounce', 1],
  ] as const)('locks with the IBAN "%s" and %s', async (holderIban, choice, bounceCheque) => {
    await openPage('chequeLocking', { sayadId: DUE });
    await press(CONTINUE);
    await press(t(`dashboard.cheque.${choice}`));
    await fill(t('dashboard.cheque.destinationIbanOptional'), holderIban);
    await press(t('dashboard.cheque.management.lock'));
    expect(bodyOf('Chakad/LockChequeForCashing')).toMatchObject({ sayyadId: DUE, holderIban, bounceCheque });
    expect(pageInFront()).toBe('TransactionResultModal');
  });

  // The first page leaves an answer about another cheque behind. If it were shown for the second
  // number, the reject button would appear.
  test('is not offered to give back the cheque that was inquired last', async () => {
    await openPage('chequeCashing', { sayadId: DUE });
    await openPage('chequeRejectChakad', { sayadId: idOf('999999') });
    expect(button(t('dashboard.cheque.management.rejectCheque'))).toBeUndefined();
  });
});

describe('a drawer', () => {
  test.each(['chequeBlocking', 'chequeUnBlocking', 'chequeGuarantorDetermination'] as const)(
    'gets nowhere in %s without a leaf',
    async (route) => {
      await openPage(route);
      expect(screen.getByText(t('dashboard.cheque.management.noChequeChosen'))).toBeTruthy();
    },
  );

  // The slash and the Persian digits of the number must survive, while the slashes of the date
  // must go.
  test('sends the number of the letter as typed, and its date as eight digits', async () => {
    chooseLeaf('220107');
    await openPage('chequeUnBlocking');
    await fill(t('dashboard.cheque.management.courtLetterNumber'), '۱۲/الف');
    await press(t('dashboard.cheque.management.courtLetterDate'));
    // No day is picked, so the date is the one the picker starts with. That is why the body is
    // matched by a pattern and not a fixed day.
    await press(t('common.submit'));
    await press(t('dashboard.cheque.management.unBlockageCheque'));
    await press(t('common.understood'));
    expect(bodyOf('Chakad/UnblockChakad')).toEqual({
      letterNumber: '۱۲/الف',
      letterDate: expect.stringMatching(/^14\d{6}$/),
      sayyadId: idOf('220107'),
    });
  });

  test('is led out when the cheque cannot be inquired', async () => {
    chooseLeaf('220120');
    await openPage('chequeGuarantorDetermination');
    // The opened page has closed itself, which leaves the login page in front.
    expect(pageInFront()).toBe('login');
  });

  test("reads a leaf's history, and is led out when it cannot be read again", async () => {
    store.dispatch(dashboardChequeActions.getCurrentAccountInfo({ number: '1204418530' } as AccountDto));
    chooseLeaf('220101');
    await openPage('chequeHistoryManagement');
    expect(bodyOf('Cheque/GetChequeHistory')).toEqual({
      series: '2201',
      serial: '220101',
      accountInfo: { accountNumber: '1204418530' },
    });
    expect(screen.getByText('چک ثبت شده')).toBeTruthy();
    await press(t('common.goBack'));

    // The second visit is held, to look at the page before its answer comes. The text of the first
    // visit must not show by then.
    const answer = hold('Cheque/GetChequeHistory');
    await openPage('chequeHistoryManagement');
    expect(screen.queryByText('چک ثبت شده')).toBeNull();
    await answer.lose();
    expect(pageInFront()).toBe('login');
  });

  // One guarantor is registered into the list and a second is left in the form. The signing must
  // cover both, in that order.
  test("signs the listed guarantors and the form's, but not with half a person", async () => {
    const chooseType = async () => {
      await press(new RegExp(`^${t('dashboard.cheque.personType')}`));
      await press('مشتری حقیقی');
    };
    const sign = async () => {
      await press(CONTINUE);
      await press(t('common.understood'));
    };
    chooseLeaf('220101');
    await openPage('chequeGuarantorDetermination');
    await press(CONTINUE);
    // Nobody is listed or filled in yet, so there is nothing to sign.
    expect(button(CONTINUE)).toBeDisabled();
    await chooseType();
    await fill('کد ملی', '0078145627');
    await press(t('dashboard.cheque.registerNewGuarantor'));
    await press(t('common.cancel'));
    await press(CONTINUE);

    // A type without an identity code is half a person. Signing must stop before the bank is asked
    // for the data to sign, even though the list already holds someone.
    await chooseType();
    await sign();
    expect(asked()).not.toContain('Chakad/GetCmsData');
    await fill('کد ملی', '4510278365');
    await sign();
    // No name was typed for either of them, yet each must be sent with one.
    expect(bodyOf('Chakad/GetCmsData').model).toEqual({
      sayyadId: idOf('220101'),
      guarantors: ['0078145627', '4510278365'].map((idCode) => ({
        idType: '1',
        idCode,
        name: expect.any(String),
      })),
    });
  });
});
