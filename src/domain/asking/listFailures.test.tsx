/*
 * Opens pages of the app against a test bank whose answers can be lost, refused or held back, and
 * checks where a failure is told: on the page, in a dialog or not at all. The rule is that a
 * dialog answers a press, while a load that nobody asked for is reported on the page alone. Each
 * test logs in first, sets up the failing answers, and then moves through the pages as a customer
 * would.
 */
import { act, screen } from '@testing-library/react-native';
import { goBack, openPage, press } from '@/app/testing';
import { resourcesI18n, type TextKey } from '@/i18n';
import { bank, hold, login, settle } from '@/screen/testing';
import { doubtLists, reloadDoubted } from '@/state/inDoubt';
import type { RouteName } from '@/state/routes';

const { t } = resourcesI18n;

const leaf = { series: '1201', serial: '120111', accountNumber: '1204418530' };

/** Lists, and pages about one thing: each with the request that brings it, and the bar that asks again. */
const lists: [RouteName, string, TextKey, object?][] = [
  ['cardLessCash', 'BatchCardlessCash/GetList', 'CardLessCash.updateList'],
  ['etcList', 'ETCList/GetList', 'ETC.updateList'],
  ['standingOrderList', 'StandingOrderList/GetList', 'TransferScreen.updateList'],
  ['savedBills', 'Bill/GetBills', 'Bill.updateBillList'],
  ['peopleList', 'Destination/GetDestinations', 'PeopleInfo.updateList'],
  ['contactDestinationsList', 'Destination/GetDestinations', 'TransferScreen.updateList'],
  ['conversations', 'Chat/GetList', 'TransferScreen.updateList'],
  ['chequeHistoryScreen', 'Cheque/GetChequeHistory', 'main.updateList', leaf],
  ['etcInfo', 'Etc/GetEtcInfo', 'main.retry', { etcSerial: '1000000000021' }],
  ['cardAccountLimits', 'Limits/GetAccountOrCardLimits', 'main.retry', { accountOrCardNumber: '1204418530' }],
  [
    'detailsOfStandingOrder',
    'viewStandingOrderHistory/Details',
    'main.retry',
    { standingOrderCode: '5102000' },
  ],
  ['loanCreditCalculate', 'Account/GetInfo', 'main.retry', { number: '1204418530' }],
];

/**
 * The dialogs don't all bear the same title, so either of the two counts as one being open.
 */
const isDialogOpen = () =>
  [t('main.OPFailed'), t('common.failedProcess')].some((title) => screen.queryAllByText(title).length > 0);

beforeEach(() => login('direct'));

test.each(lists)('%s says itself that it could not load, and in a dialog only when asked', async (...row) => {
  const [page, path, update, params] = row;
  // Two answers are lost: the one to the page's opening and the one to the first press. The third
  // request, from the second press, gets through and clears the notice.
  bank.upsets.push({ kind: 'lost', path }, { kind: 'lost', path });
  await openPage(page, params);
  expect(isDialogOpen()).toBe(false);
  screen.getByText(t('common.listNotLoaded'));

  await press(t(update).trim());
  expect(isDialogOpen()).toBe(true);
  // The dialogs differ in their closing button too, so the one on the screen is pressed.
  await press(screen.queryByText(t('main.ok')) ? t('main.ok') : t('common.understood'));
  screen.getByText(t('common.listNotLoaded'));

  await press(t(update).trim());
  expect(screen.queryByText(t('common.listNotLoaded'))).toBeNull();
});

test('after an operation a list says that it may lack it, until it has loaded', async () => {
  const path = 'BatchCardlessCash/GetList';
  await openPage('cardLessCash');
  // Queued after the page has loaded, so the losses fall on the silent reload and on the first
  // press, and the last press succeeds.
  bank.upsets.push({ kind: 'lost', path }, { kind: 'lost', path });
  // The lists have to be in doubt before the reload, which asks again for those that are.
  doubtLists();
  act(reloadDoubted);
  await settle();
  // A pattern, so that the notice is found within a longer text as well.
  const notice = new RegExp(t('common.notListedYet'));
  screen.getByText(notice);
  expect(isDialogOpen()).toBe(false);
  // This failure is told in a dialog, since it was asked for; closing that leaves the notice on
  // the page, as the list still hasn't loaded.
  await press(t('CardLessCash.updateList'));
  await press(t('main.ok'));
  screen.getByText(notice);
  await press(t('CardLessCash.updateList'));
  expect(screen.queryByText(notice)).toBeNull();
});

test('a failure that came while the customer was elsewhere is not told on the return', async () => {
  await openPage('cardLessCash');
  // Held only after the page has loaded, so it is the press's request that waits. It is lost while
  // the other page is in front, and the return must not bring its dialog up.
  const slow = hold('BatchCardlessCash/GetList');
  await press(t('CardLessCash.updateList'));
  await openPage('newCardlessCash');
  await slow.lose();
  await goBack();
  expect(isDialogOpen()).toBe(false);
});

test('a failure on show follows the language', async () => {
  bank.upsets.push(
    { kind: 'refusal', path: 'ETCList/GetList' },
    { kind: 'refusal', path: 'ETCList/GetList' },
  );
  await openPage('etcList');
  screen.getByText('این درخواست اکنون انجام نمی‌شود.');
  // The text is on the screen when the language changes, so the Persian words must give way to
  // English ones without a press.
  await act(() => resourcesI18n.changeLanguage('en'));
  await settle();
  screen.getByText(/right now/);
});

test('nor is a stored one, which the pages beneath read too', async () => {
  // Held before either page opens, because no press sends this request.
  const types = hold('Statement/GetAllowedStatementTypes');
  await openPage('statement', { selectedAccount: { id: 101, number: '1204418530' } });
  await openPage('selectStatementSource');
  // The loss comes while the upper page is in front. When `goBack` uncovers the lower one, the
  // failure is already there, and so it is old.
  await types.lose();
  await goBack();
  expect(isDialogOpen()).toBe(false);
});
