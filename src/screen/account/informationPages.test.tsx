/*
 * Renders the limits page and the account information page with the shared test store and checks
 * what the customer reads. The limits page asks for its data when it opens, so its answer is
 * prepared before it is rendered. The information page reads the account from the store, so its
 * test changes the store and looks at the same rendered page again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { accountActions } from '@/domain/records/accountSlice';
import type { AccountDto } from '@/domain/records/records';
import { resourcesI18n } from '@/i18n';
import * as clipboard from '@/platform/clipboard';
import { fetchMock, login, store } from '@/screen/testing';
import type { AppNavigation } from '@/state/navigation';
import AccountInfo from './AccountInfo';
import CardAccountLimitsScreen from './CardAccountLimitsScreen';

/**
 * Has `navigate` alone, hence the double cast: a page that calls another method of it here would
 * throw.
 */
const navigation = { navigate: jest.fn() } as unknown as AppNavigation;

beforeEach(() => login('direct'));

const showLimits = (accountOrCardNumber: string) => {
  const params = {
    accountOrCardNumber,
    isCard: false,
    transferType: 'قبض',
    transferMode: 'Account_BillPayment',
  };
  return render(
    <Provider store={store}>
      <CardAccountLimitsScreen
        navigation={navigation}
        route={{ key: '', name: 'cardAccountLimits', params }}
      />
    </Provider>,
  );
};

test('a limit that is used up shows as 0, one that the bank has not told as an error', async () => {
  // Two of the four limits are told as 0 and two are left out, which gives two zeros and two
  // errors. The currency stands beside the one amount that is told.
  const answer = { isSuccessful: true, totalAllowedTransactionCount: 0, transactionTotalRemainedAmount: 0 };
  fetchMock.mockResolvedValueOnce(Response.json(answer));
  showLimits('1204418530');
  // One character may stand on either side of the zero, such as an invisible direction mark.
  expect(await screen.findAllByText(/^.?۰.?$/)).toHaveLength(2);
  expect(screen.getAllByText('ریال')).toHaveLength(1);
  expect(screen.getAllByText('خطا')).toHaveLength(2);
});

test("a refusal says why, and shows no other account's limits", async () => {
  // This page is gone before its answer is awaited, so its limits may still be on their way when
  // the next page asks.
  showLimits('1204418530').unmount();
  showLimits('1');
  await screen.findByText('این حساب در فهرست حساب‌های شما نیست.');
  expect(screen.queryByText(resourcesI18n.t('CardAccountLimits.totalAllowedTransactionCount'))).toBeNull();
});

test('account information follows the store, and copies the IBAN without its letters', async () => {
  const copied = jest.spyOn(clipboard, 'copyText').mockResolvedValue();
  const account = { id: 5, number: '12', iban: 'IR47', type: '', name: 'Old', balance: null } as AccountDto;
  store.dispatch(accountActions.setUserAccounts([account]));
  render(
    <Provider store={store}>
      <AccountInfo
        navigation={navigation}
        route={{ key: '', name: 'accountInfo', params: { accountId: 5 } }}
      />
    </Provider>,
  );
  // The account's type is empty, so even the label of that row is missing.
  expect(screen.queryByText('نوع حساب')).toBeNull();
  act(() => {
    store.dispatch(accountActions.updateAccountNameById(5, 'New'));
  });
  screen.getByText('New');
  // The IBAN shows with Persian digits but is copied with Latin ones: 'IR47' reads 'IR۴۷' and
  // gives '47'.
  await act(async () => fireEvent.press(screen.getByText('IR۴۷')));
  expect(copied).toHaveBeenCalledWith('47');

  act(() => {
    store.dispatch(accountActions.setUserAccounts([]));
  });
  // The account has left the store while its page is open; the page must bear that and drop the
  // name.
  expect(screen.queryByText('New')).toBeNull();
});
