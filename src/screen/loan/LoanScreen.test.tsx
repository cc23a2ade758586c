/*
 * Checks the loan screen from a list with one loan of another person through to the deletion of
 * that loan. The answers for `fetchMock` are queued in the order in which the screen asks: the
 * list at opening, the refused deletion, then the list that is loaded again. The last list decides
 * what stays on the screen, so the same refusal ends with one loan or with none.
 */
import { screen } from '@testing-library/react-native';
import { pages } from '@/app/navigation/pages';
import { openPage, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { asked, fetchMock, login } from '@/screen/testing';
import LoanScreen from './LoanScreen';

jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const { t } = resourcesI18n;

// Without the other tabs, which would ask the bank too.
pages.loanAccInfo = Object.assign((props: object) => LoanScreen(props as never), {
  load: pages.loanAccInfo.load,
});

beforeEach(() => login('direct'));

test.each([
  ['keeps a loan whose deletion the bank refuses', 1],
  ['drops one that another phone has deleted meanwhile', 0],
])('deletes only after a yes, and %s', async (_, left) => {
  const loan = { id: 1, loanIdType: 'OthersAccount', accountType: 0, accountNumber: '7701', amount: 5 };
  // `listOf(1)` answers with the loan once, and `listOf(0)` with an empty `statusList`.
  const listOf = (count: number) => async () =>
    Response.json({ isSuccessful: true, statusList: Array(count).fill(loan) });
  fetchMock.mockImplementationOnce(listOf(1));
  await openPage('loanAccInfo');
  await press(t('Loan.othersLoan'));
  await press(t('Loan.delete'));
  await press(t('main.no'));
  await press(t('Loan.delete'));
  // Queued just before the yes, as the no above must not send a request that would use these
  // answers up.
  fetchMock
    .mockImplementationOnce(async () => Response.json({ isSuccessful: false, message: 'No' }))
    .mockImplementationOnce(listOf(left));
  await press(t('main.yes'));

  expect(asked().filter((path) => path.includes('DeleteOtherLoan'))).toHaveLength(1);
  expect(screen.queryByText(t('Loan.doYouConfirmToDelete'))).toBeNull();
  expect(screen.queryAllByLabelText(/ 7701$/)).toHaveLength(left);
});
