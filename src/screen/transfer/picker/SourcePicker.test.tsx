/*
 * Checks which tabs a destination leaves to the payer, then drives the picker page through search,
 * balance, choice and failed loads. The page tests look for English texts, so the language is set
 * once beforehand, and a login precedes each test.
 */
import { screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { bank, login, store } from '@/screen/testing';
import { sourceLayoutFor } from './sourceRules';

beforeAll(() => resourcesI18n.changeLanguage('en'));
beforeEach(() => login('direct'));

// The same ten digits leave only accounts when untyped but admit cards as 'LO'. Sixteen digits
// admit cards too, unless the account type is 'G'. With no destination, both tabs stay.
test.each([
  ['account', { number: '1300662108' }, ['account']],
  ['account', { number: '1300662108', typeString: 'LO' }, ['account', 'card']],
  ['account', { number: '1300662108000001' }, ['account', 'card']],
  ['account', { number: '1300662108000001', accountTypeString: 'G' }, ['account']],
  ['iban', { number: '260120000000005519204471' }, ['account']],
  ['card', { number: '6104337812045597' }, ['card']],
  ['card', { number: '9900117012345678' }, ['account', 'card']],
  [null, null, ['account', 'card']],
] as const)('the %s %j is paid from %j', (type, entity, tabs) => {
  expect(sourceLayoutFor({ type, entity }).tabs).toEqual(tabs);
});

test('loads the accounts that are missing, shows the balance of a hit, and takes the choice', async () => {
  await openPage('sourceTransferPicker');
  // Persian digits must narrow the rows just as English ones do: PickerSearch converts them before
  // matching.
  await fill('Name and family name, account number', '۲۰۱۷۷۰');
  expect(screen.queryByText(/1204418530/)).toBeNull();
  await press('Show Balance');
  expect(screen.getByText(/[۰-۹],[۰-۹]{3}.* IRR/)).toBeTruthy();
  // Opening a balance inside a row must not count as choosing that row.
  expect(store.getState().picker.selectedTransferSource.entity).toBeNull();

  await press(/2017703946/);
  expect(store.getState().picker.selectedTransferSource).toMatchObject({
    key: '2017703946',
    type: 'account',
  });
  expect(pageInFront()).not.toBe('sourceTransferPicker');
});

test('a failed load is not called a missing permission', async () => {
  // Queued before the page opens, because the load on opening has to meet it; the later update
  // then succeeds.
  bank.upsets.push({
    kind: 'refusal',
    path: 'CardList/GetCards',
    answer: { extendedMessage: 'Closed tonight' },
  });
  await openPage('sourceTransferPicker', { cardsOnly: true });
  expect(screen.queryByText(/no permission/)).toBeNull();
  expect(screen.getByText('Closed tonight')).toBeTruthy();

  await press('Update List');
  expect(screen.getByText(/9900-1131-0927-7460/)).toBeTruthy();
});

test('a lost update is told under the rows that are there', async () => {
  await openPage('sourceTransferPicker');
  // Queued only after the first load, so that rows are there when the update fails.
  bank.upsets.push({ kind: '500', path: 'AccountList/GetAccounts' });
  await press('Update List');
  expect(screen.getByText(resourcesI18n.t('common.noInternet'))).toBeTruthy();
  expect(screen.getByText(/1204418530/)).toBeTruthy();
});
