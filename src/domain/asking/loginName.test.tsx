/*
 * Opens each list page while the store has a login name but a null customer id, then gives the
 * profile a username and lets the page settle again. After both steps neither the failure text nor
 * the empty text of that page may be on screen.
 */
import { act, screen } from '@testing-library/react-native';
import { pages } from '@/app/navigation/pages';
import { openPage } from '@/app/testing';
import { resourcesI18n, type TextKey } from '@/i18n';
import LoanScreen from '@/screen/loan/LoanScreen';
import { login, settle, store } from '@/screen/testing';
import type { RouteName } from '@/state/routes';
import { profileActions } from '@/state/slices/profile';

// Jest's Babel transform hoists this above the imports, so the pages load with the mocked network.
jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const { t } = resourcesI18n;

// The tab with the loans, without the other tabs.
pages.loanAccInfo = Object.assign((props: object) => LoanScreen(props as never), {
  load: pages.loanAccInfo.load,
});

/** Each with the text that calls it empty. */
const lists: [RouteName, TextKey][] = [
  ['cardLessCash', 'CardLessCash.emptyWarning'],
  ['etcList', 'ETC.emptyWarning'],
  ['standingOrderList', 'StandingOrder.emptyWarning'],
  ['peopleList', 'PeopleInfo.thereIsNoRecordedPeople'],
  ['conversations', 'TransferScreen.emptyWarning'],
  ['loanDest', 'TransferScreen.emptyWarning'],
  ['loanAccInfo', 'Loan.emptyWarningListFirst'],
];

test.each(lists)(
  '%s shows to whom only the login has named, and loads again under the name that the bank gives',
  async (page, empty) => {
    // Queries with `queryAllByText`, which returns an empty array for a missing text where
    // `getByText` would throw.
    const seesIt = () =>
      [t('common.listNotLoaded'), t(empty).trim()].every((text) => screen.queryAllByText(text).length === 0);
    await login('demo');
    const currentCustomer = { commercialCustomerId: null };
    store.dispatch(profileActions.setUserProfile({ loginName: 'DEMO', currentCustomer }));
    await openPage(page);
    expect(seesIt()).toBe(true);

    // The id stays null and the username differs from 'DEMO' only in case, so the second check is
    // about a new name, not a new customer id.
    act(() => store.dispatch(profileActions.setCurrentProfile({ ...currentCustomer, username: 'demo' })));
    await settle();
    expect(seesIt()).toBe(true);
  },
);
