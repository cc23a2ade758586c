/*
 * Checks that a transfer takes along what it was begun with and nothing of one that was abandoned.
 * Each test walks through the app's own pages against the sandbox bank, then reads both the fields
 * on the screen and the choices in the store. Most of them leave a first transfer half done, go to
 * another page and begin again from there.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { tree } from '@/app/navigation/Page';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { beginTransfer } from '@/domain/pickers/chooseTransfer';
import { selectHavaleDist } from '@/domain/pickers/selections';
import { resourcesI18n } from '@/i18n';
import { login, settle, store } from '@/screen/testing';
import { chooseDestination } from './picker/chooseDestination';

jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  onConnected: () => () => {},
}));

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use outside variables
 * only if their names begin with `mock`. The array is read only when a handler is added, by which
 * time it exists.
 */
const mockBackKey: (() => boolean)[] = [];
jest.mock('@/platform/backKey', () => ({
  onBackKey: (handler: () => boolean) => {
    // The newest handler stands first, so that the page opened last is asked first.
    mockBackKey.unshift(handler);
    return () => mockBackKey.splice(mockBackKey.indexOf(handler), 1);
  },
}));

const { t } = resourcesI18n;
const LANDLORD = '1300662108';
const description = () => screen.getByLabelText(new RegExp(`^${t('common.description')}`)).props.value;

/**
 * Runs the work inside `act` without waiting for its promise; `settle` then lets the bank's
 * answers arrive and the pages draw them.
 */
const does = async (work: () => unknown) => {
  await act(async () => void work());
  await settle();
};

beforeEach(async () => {
  await login('direct');
  await openPage('mainScreen');
});

test('a transfer that begins under an account at one glance has nothing of the abandoned one', async () => {
  await does(() => store.dispatch(beginTransfer('smartTransfer')));
  await openPage('transferScreen');
  await does(() =>
    store.dispatch(
      chooseDestination({
        type: 'account',
        key: LANDLORD,
        entity: { number: LANDLORD },
        isLoan: false,
        loanType: null,
      }),
    ),
  );
  await fill(t('TransferScreen.mablagh'), '50000');
  await fill(new RegExp(`^${t('common.description')}`), 'اجاره آذر');

  // Leaves the form with an amount, a description and a destination in it, and begins anew from an
  // account.
  await openPage('AccountsListScreen');
  await press(t('listItem.moneyTransfer'));
  const { selectedTransferSource, selectedTransferDestination } = store.getState().picker;
  expect(pageInFront()).toBe('transferScreen');
  expect([screen.getByLabelText(t('TransferScreen.mablagh')).props.value, description()]).toEqual(['', '']);
  // Only the destination must be empty. The source is the account whose button was just pressed,
  // so its key has a digit in it.
  expect([selectedTransferSource.key, selectedTransferDestination.key]).toEqual([
    expect.stringMatching(/\d/),
    '',
  ]);
});

test('a new standing order has nothing of the abandoned one', async () => {
  await does(() => store.dispatch(beginTransfer('monazam')));
  await openPage('transferScreen');
  await does(() =>
    store.dispatch(
      selectHavaleDist({ type: 1, number: LANDLORD, name: 'x', owner: { name: 'x', family: '' } }),
    ),
  );
  await fill(t('common.description'), 'اجاره');
  await fill(t('common.count'), '12');
  await openPage('standingOrderList');
  await press('افزودن');
  expect(pageInFront()).toBe('transferScreen');
  expect([description(), screen.getByLabelText(t('common.count')).props.value]).toEqual(['', '']);
  expect(store.getState().HavaleTransfer.selectedHavaleDist).toEqual({});
});

test('the back key leads from the list of destinations and the form to the accounts', async () => {
  // A form that was open earlier must not change the way back: the first press gives the form, the
  // second the accounts.
  await openPage('transferScreen');
  await openPage('accountList');
  // The tab bar has the same word.
  fireEvent.press(screen.getAllByText(t('dashboard.account.moneyTransfer'))[0]);
  await settle();
  expect(pageInFront()).toBe('destinationTransferPicker');
  const pages = [];
  for (let presses = 0; presses < 2; presses++) {
    // Does what the platform does with the back key: `some` stops at the first handler that
    // returns true, and the tree goes back only if none does.
    await does(() => mockBackKey.some((handler) => handler()) || tree.goBack());
    pages.push(pageInFront());
  }
  expect(pages).toEqual(['transferScreen', 'accountList']);
});

test('a gift card is paid by the card under which it began, and not by one of another transfer', async () => {
  const paying = () => store.getState().CardiTransfer.selectedCardSource.number;
  await openPage('CardListScreen');
  await press(t('listItem.moneyTransfer'));
  await openPage('giftCardList', { type: 'login' });
  await press('افزودن');
  // The transfer before had chosen a card, but a gift card that begins from its own list must not
  // be paid by it.
  expect([pageInFront(), paying()]).toEqual(['giftCardChoosingFrame', undefined]);

  await openPage('CardListScreen');
  await press('سایر');
  await press('کارت هدیه');
  // Here the gift card begins from a card's own menu, so that card pays.
  expect([pageInFront(), paying()]).toEqual(['giftCardChoosingFrame', '9900113109277460']);
});
