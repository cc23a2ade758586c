/*
 * Runs the management page against the sandbox bank and checks order, visibility and password
 * rule, also when the bank fails. Each test starts logged in with three cards, told apart by their
 * last four digits. Some read the rows on screen, others the page in front or the cards in the
 * store. Failures are queued in `bank.upsets` or made by losing a held answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { PIN } from '@/sandbox/books/accounts';
import { cards } from '@/sandbox/books/cards';
import { bank, hold, login, settle, store } from '@/screen/testing';
import { commonActions } from '@/state/slices/common';

const { t } = resourcesI18n;
const [FIRST, SECOND, THIRD] = ['7460', '1111', '2222'];
/**
 * The dots at both ends stand for the one character on each side of the number in a row's text.
 */
const row = (end: string) => new RegExp(`^.9900.*${end}.$`);
/**
 * Takes the four digits before the closing character, in the order of the rows.
 */
const shown = () => screen.getAllByText(row('')).map(({ props }) => props.children.slice(-5, -1));
const inTabs = () => store.getState().card.userCards.map(({ number }) => number.slice(-4));

beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  // The holder's own card is copied twice under other ids and numbers, before the login.
  const [own] = cards(bank).filter(({ holder }) => holder === 2);
  for (const end of [SECOND, THIRD])
    cards(bank).push({ ...own, id: Number(end), number: `990011000000${end}` });
  await login('direct');
});

async function drag(end: string, pageY: number) {
  // Looked up anew for each event, since the move and release handlers close over the drag state
  // of their own render.
  const list = () => screen.getByTestId('dragList').props;
  // No touch start is sent, so the start stays at 0 and `pageY` is the whole distance. 500 is over
  // nine rows, which the list clamps to the last place; -500 ends at the first.
  fireEvent(screen.getByText(row(end)), 'longPress');
  await act(async () => list().onResponderMove({ nativeEvent: { pageY } }));
  await act(async () => list().onResponderRelease());
  await settle();
}

test('the tabs get the new order, without the hidden card', async () => {
  await openPage('management');
  await drag(FIRST, 500);
  expect(shown()).toEqual([SECOND, THIRD, FIRST]);

  await press(row(THIRD));
  fireEvent(screen.getByLabelText('Display Card'), 'valueChange', false);
  await press('Confirm');
  await press('Return');
  expect(pageInFront()).not.toBe('management');
  // Leaving the page reloads the lists, so the store follows the new order and lacks the card just
  // hidden.
  expect(inTabs()).toEqual([SECOND, FIRST]);
});

test.each([
  ['refusal', 'Not now'],
  ['500', undefined],
] as const)('a reorder that ends in a %s is taken back, and says so', async (kind, message) => {
  await openPage('management');
  // Queued after the page has opened, so it meets the reorder. Without a message, the text
  // expected is the one for a missing connection.
  bank.upsets.push({ kind, path: 'CardList/UpdatePriority', answer: { message } });
  await drag(THIRD, -500);
  expect(screen.getByText(message ?? resourcesI18n.t('common.noInternet').trim())).toBeTruthy();
  await act(async () => void store.dispatch(commonActions.setShowError(false)));
  expect(shown()).toEqual([FIRST, SECOND, THIRD]);
});

test('a failed load is no empty list, and can be tried again', async () => {
  // Queued before the page opens, so the first load fails and the page never gets any lists.
  bank.upsets.push({ kind: '500', path: 'CardAccountDisplay/List' });
  await openPage('management');
  expect(screen.queryByText('Operation Failed')).toBeNull();
  expect(screen.queryByText('No Card Available')).toBeNull();
  await press(resourcesI18n.t('main.retry'));
  expect(shown()).toHaveLength(3);
});

test('a failed reload leaves the page all the same, under the alert', async () => {
  await openPage('management');
  // The held answer belongs to the reload that Return starts; losing it makes that reload fail.
  const answer = hold('CardList/GetCards');
  await press('Return');
  await answer.lose();
  expect(pageInFront()).not.toBe('management');
  expect(screen.getByText(/manually refresh/)).toBeTruthy();
});

test("an account's sheet opens again with its changed password rule", async () => {
  const asksPassword = () => screen.getByLabelText(t('Management.getAccountPass')).props.value;
  await openPage('management');
  await press(t('Management.account'));
  await press(/1204418530/);
  expect(asksPassword()).toBe(true);
  fireEvent(screen.getByLabelText(t('Management.getAccountPass')), 'valueChange', false);
  await settle();
  await press(/^Do not receive/);
  await fill(t('TransferScreen.accountPassword'), PIN);
  await press('Confirm');
  expect(pageInFront()).toBe('management');
  // The sheet was closed on the way to the password page. It is open again because the page's new
  // load found the same account and set it as edited.
  expect(asksPassword()).toBe(false);
});
