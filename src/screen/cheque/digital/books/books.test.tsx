/*
 * Drives the pages of the digital cheque books against a sandbox bank, from login to the request
 * that is sent. Each test logs in as a sandbox visitor, opens a page and presses what carries a
 * given label. It then checks the body or number of the requests, the store, or the page in front.
 * Where an answer must fail or come late, the path is held before the press that asks for it, and
 * the test decides when it is lost.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { Carousel } from '@/commons/components/Carousel';
import { resourcesI18n } from '@/i18n';
import { PIN } from '@/sandbox/books/accounts';
import { status } from '@/sandbox/books/cheques/leaf';
import { leaves } from '@/sandbox/books/cheques/registry';
import { latestCode } from '@/sandbox/visitor';
import { actFor, asked, bank, bodyOf, hold, login, settle, store } from '@/screen/testing';
import { doubtLists, reloadDoubted } from '@/state/inDoubt';

const { t } = resourcesI18n;
const ORDER = 'Chakad/DigitalChequebookRequest';
const BOOKS = 'Cheque/ChequeList';
const state = () => store.getState().digitalCheque;
/**
 * Requests are counted by path, so that a test can tell a fresh read from a display of what was
 * already there.
 */
const count = (path: string) => asked().filter((one) => one === path).length;
const submit = () => screen.getByRole('button', { name: t('common.submit') });
const typePin = (pin: string) => fill(t('TransferScreen.accountPassword'), pin);

/**
 * Opens the form and picks a size of 25 and a branch, but no PIN. Each test adds the PIN or code
 * itself, as that is where the accounts differ.
 */
async function fillRequest() {
  await press(t('common.addRequest'));
  await press(t('dashboard.cheque.chequbookType'));
  await press(/۲۵/);
  await press(t('branches.branch'));
  await press(/1001|۱۰۰۱/);
}

describe('with one current account', () => {
  beforeEach(async () => {
    await login('direct');
    await openPage('digitalChequeBook');
  });

  test('a book is ordered with six digits of PIN, and entries outlast a cancel', async () => {
    await fillRequest();
    // Size and branch are already chosen, so the fifth digit, one short of the required six, is
    // the sole reason for the disabled button.
    await typePin(PIN.slice(0, 5));
    expect(submit()).toBeDisabled();
    await typePin(PIN);
    await press(t('common.cancel'));
    await press(t('common.addRequest'));
    await press(t('common.submit'));
    // Nothing was entered after the cancel, so this body proves that size, branch and PIN
    // outlasted it. The branch code is a prefix from the settings joined to the branch's own code
    // as text and then made a number; it is not a sum.
    expect(bodyOf(ORDER)).toEqual({
      pageCount: 25,
      branchCode: 1401001,
      sourceAccountInfo: { accountNumber: '1204418530', accountPin: PIN, passwordType: 3 },
    });
    expect(pageInFront()).toBe('TransactionResultModal');
    expect(state().selectedBranch).toBeNull();
  });

  test('an order without an answer is not offered again, and the books are asked for', async () => {
    await fillRequest();
    await typePin(PIN);
    const order = hold(ORDER);
    await press(t('common.submit'));
    await order.lose();
    expect(screen.getByText(t('common.outcomeUnknownTitle'))).toBeTruthy();
    expect(count(BOOKS)).toBe(1);
    // One read came from opening the page. The second comes when the dialog is confirmed, not when
    // the answer is lost.
    await press(t('main.ok'));
    expect(count(BOOKS)).toBe(2);
    await press(t('common.addRequest'));
    // A full PIN is typed so that a missing one cannot be what disables the button.
    await typePin(PIN);
    expect(submit()).toBeDisabled();
  });

  test('a failed refresh shows neither the former books nor "no book"', async () => {
    const summary = hold(BOOKS);
    await press(t('common.options'));
    await press(t('common.update'));
    await summary.lose();
    expect(screen.queryByText('۲۲۰۱')).toBeNull();
    expect(screen.queryByText(t('dashboard.cheque.chequeBookEmpty'))).toBeNull();
    expect(screen.getByText(t('main.retry'), { includeHiddenElements: true })).toBeTruthy();
  });

  test('a blank leaf offers no inquiry', async () => {
    await press(/۲۲۰۱/);
    await press(`${t('common.showAll')} ${t('dashboard.cheque.notProccessedCheqesNumber')}`);
    await press('۲۲۰۱۱۳');
    expect(screen.queryByText(t('dashboard.cheque.management.inquiry'))).toBeNull();
  });

  test('after an operation the menu offers what the leaf allows by then, or says that it is not known', async () => {
    const [draw, inquiry] = [
      t('dashboard.cheque.management.register'),
      t('dashboard.cheque.management.inquiry'),
    ];
    await press(/۲۲۰۱/);
    await press('۲۲۰۱۱۳');
    screen.getByText(draw);
    const leaf = leaves(bank).find(({ serial }) => serial === '220113');
    // The leaf changes at the bank alone; the app still holds the former status, under which
    // drawing was offered.
    Object.assign(leaf ?? {}, { status: status.waiting });

    const leaves2201 = hold('Cheque/SerieDetail');
    doubtLists();
    act(reloadDoubted);
    // While the new reading is under way the menu must already have dropped the former offer, and
    // it does so without the waiting text. After the loss it still offers nothing until a retry
    // brings the new status.
    await leaves2201.asked();
    expect(screen.queryByText(draw)).toBeNull();
    expect(screen.queryByText(t('common.checkingYourRequestPleaseWait'))).toBeNull();
    await leaves2201.lose();
    expect(screen.queryByText(draw)).toBeNull();
    await press(t('main.retry'));
    screen.getByText(inquiry);
    expect(screen.queryByText(draw)).toBeNull();
  });

  test.each([
    ['inquiry', 'Chakad/IssuerInquiry'],
    ['history', 'Cheque/GetChequeHistory'],
  ] as const)('a failed %s ends on the menu', async (entry, path) => {
    await press(/۲۲۰۱/);
    await press('۲۲۰۱۰۸');
    const answer = hold(path);
    await press(t(`dashboard.cheque.management.${entry}`));
    await answer.lose();
    expect(pageInFront()).toBe('chequeManagement');
  });

  test('deactivation closes its page', async () => {
    await openPage('digitalChequeMyProfile');
    await press(t('dashboard.cheque.activation.deActive'));
    expect(pageInFront()).toBe('digitalChequeBook');
    expect(store.getState().profile.currentCustomer.isChakadActivated).toBe(false);
  });
});

test('the chosen account stays chosen when its balance comes, and gets no PIN of another', async () => {
  await login('company');
  await actFor(41);
  await openPage('digitalChequeBook');
  await press(t('common.addRequest'));
  await typePin(PIN);
  // Calls the carousel's own callback in place of a swipe. The PIN was typed for the first
  // account, so it must be gone once the second is chosen.
  await act(async () => screen.UNSAFE_getByType(Carousel).props.setIndex(1));
  await settle();
  expect(screen.queryByDisplayValue(PIN)).toBeNull();

  // Counted after the switch, because choosing another account asks for its books. The balance
  // that follows makes a new account object with the same number, which must not cause a further
  // read.
  const summaries = count('Cheque/ChequeList');
  fireEvent.press(screen.getAllByLabelText(t('listItem.showBalance'))[1]);
  await settle();
  expect(state().currentAccountInfo).toMatchObject({ number: '1500410081', balance: expect.any(Number) });
  expect(count('Cheque/ChequeList')).toBe(summaries);
});

test("an account's own PIN orders a book without a code, even if the bank names a source of codes", async () => {
  await login('cheques');
  await openPage('digitalChequeBook');
  await fillRequest();
  // No button for requesting a code may appear here, since this account is asked for its own PIN.
  expect(screen.queryByText(t('main.passwordRequest'))).toBeNull();
  await typePin(PIN);
  await press(t('common.submit'));
  expect(bodyOf(ORDER).sourceAccountInfo.accountNumber).toBe('1300662108');
  expect(pageInFront()).toBe('TransactionResultModal');
});

test('an account that asks for no PIN elsewhere orders a book with a code of six digits', async () => {
  await login('cheques');
  await openPage('digitalChequeBook');
  await act(async () => screen.UNSAFE_getByType(Carousel).props.setIndex(2));
  await settle();
  await fillRequest();
  // The field stays locked until a code has been requested, so the code is read from the sandbox
  // after that press.
  expect(screen.getByLabelText(t('TransferScreen.accountPassword')).props.editable).toBe(false);
  expect(submit()).toBeDisabled();
  await press(t('main.passwordRequest'));
  const code = latestCode(bank);
  await typePin(code);
  await press(t('common.submit'));
  // The body carries the account's own password type, 2, although the PIN field was run with type
  // 1 to obtain the code.
  expect(bodyOf(ORDER).sourceAccountInfo).toEqual({
    accountNumber: '1300662124',
    accountPin: code,
    passwordType: 2,
  });
  expect(pageInFront()).toBe('TransactionResultModal');
});
