/*
 * Opens list pages on a simulated Android phone without a connection. Each must show the
 * connection text, neither its empty text nor the server error, and must not have sent the request
 * for its list.
 */
import { screen } from '@testing-library/react-native';
import { pages } from '@/app/navigation/pages';
import { openPage } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import LoanScreen from '@/screen/loan/LoanScreen';
import { asked, login } from '@/screen/testing';

// Replaces only `os` and keeps the rest of the real module, which other code may still need.
jest.mock('@/platform/os', () => ({ ...jest.requireActual('@/platform/os'), os: 'android' }));
jest.mock('@/platform/network', () => ({
  isConnected: async () => false,
  onConnected: () => () => {},
}));

const { t } = resourcesI18n;

// The tab with the loans, without the other tabs.
pages.loanAccInfo = Object.assign((props: object) => LoanScreen(props as never), {
  load: pages.loanAccInfo.load,
});

test.each([
  ['AccountsListScreen', 'AccountList/GetAccounts', 'AccountsListScreen.emptyWarning'],
  ['etcList', 'ETCList/GetList', 'ETC.emptyWarning'],
  ['loanAccInfo', 'BatchLoanStatus/GetList', 'Loan.emptyWarningListFirst'],
  ['cardLessCash', 'BatchCardlessCash/GetList', 'CardLessCash.emptyWarning'],
] as const)(
  'offline, the page %s asks for nothing, and says why its list is empty',
  async (page, path, empty) => {
    await login('direct');
    await openPage(page);
    // Accepts several matches, since `getByText` would throw if the text stood on the page twice.
    expect(screen.getAllByText(t('main.connectionError')).length).toBeGreaterThan(0);
    expect(screen.queryByText(t(empty))).toBeNull();
    expect(screen.queryByText(t('common.serverError'))).toBeNull();
    // Looks for the list's own path only, so requests made by the login don't disturb the check.
    expect(asked()).not.toContain(path);
  },
);
