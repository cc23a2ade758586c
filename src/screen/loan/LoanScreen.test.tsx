import { screen } from '@testing-library/react-native';
import { pages } from '@/app/navigation/pages';
import { openPage, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { asked, fetchMock, hold, login, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';
import LoanScreen from './LoanScreen';

jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const { t } = resourcesI18n;

// Without the other tabs, which would ask the bank too.
pages.loanAccInfo = Object.assign((props: object) => LoanScreen(props as never), {
  load: pages.loanAccInfo.load,
});

beforeEach(() => login('direct'));

test('deletes only after a yes, and keeps a loan whose deletion the bank refuses', async () => {
  const statusList = [
    { id: 1, loanIdType: 'OthersAccount', accountType: 0, accountNumber: '7701', amount: 5 },
  ];
  fetchMock.mockImplementationOnce(async () => Response.json({ isSuccessful: true, statusList }));
  await openPage('loanAccInfo');
  await press(t('Loan.othersLoan'));
  await press(t('Loan.delete'));
  await press(t('main.no'));
  await press(t('Loan.delete'));
  await press(t('main.yes'));

  expect(asked().filter((path) => path.includes('DeleteOtherLoan'))).toHaveLength(1);
  expect(screen.queryByText(t('Loan.doYouConfirmToDelete'))).toBeNull();
  expect(screen.getByLabelText(/ 7701$/)).toBeTruthy();
});

test('tells of a load that fails', async () => {
  const answer = hold('BatchLoanStatus/GetList');
  await openPage('loanAccInfo');
  await answer.lose();
  expect(screen.getByText(t('main.OPFailed'))).toBeTruthy();
  await press(t('main.ok'));
  expect(screen.queryByText(t('main.OPFailed'))).toBeNull();
});

test('does not say that there are no loans while the profile is missing', async () => {
  store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: null, username: '' }));
  await openPage('loanAccInfo');
  expect(screen.queryByText(t('Loan.emptyWarningListFirst'))).toBeNull();
  expect(screen.getByText(t('main.connectionError'))).toBeTruthy();
});
