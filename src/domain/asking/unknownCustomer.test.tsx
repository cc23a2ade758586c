/*
 * Starts each list page with no customer id and follows it through a lost question for the
 * profiles, a second one that is kept waiting, and its answer. The failure text may stand only
 * after the loss, and the empty text at no point.
 */
import { screen } from '@testing-library/react-native';
import { openPage, press } from '@/app/testing';
import { resourcesI18n, type TextKey } from '@/i18n';
import { asked, bank, hold, login, store } from '@/screen/testing';
import type { RouteName } from '@/state/routes';
import { profileActions } from '@/state/slices/profile';

jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const { t } = resourcesI18n;
const PROFILES = 'Profile/GetUserProfiles';

/** Each with the text that calls it empty, and the bar that asks again. */
const lists: [RouteName, TextKey, TextKey][] = [
  ['cardLessCash', 'CardLessCash.emptyWarning', 'CardLessCash.updateList'],
  ['etcList', 'ETC.emptyWarning', 'ETC.updateList'],
  ['standingOrderList', 'StandingOrder.emptyWarning', 'TransferScreen.updateList'],
  ['peopleList', 'PeopleInfo.thereIsNoRecordedPeople', 'PeopleInfo.updateList'],
  ['conversations', 'TransferScreen.emptyWarning', 'TransferScreen.updateList'],
  ['loanDest', 'TransferScreen.emptyWarning', 'Loan.updateList'],
];

// The profile is overwritten after the login, so each row begins with nobody known.
beforeEach(async () => {
  await login('direct');
  store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: null }));
});

test.each(lists)(
  '%s is not called empty while nobody is known, and loads with the customer',
  async (...row) => {
    const [page, empty, update] = row;
    const isEmpty = () => screen.queryAllByText(t(empty).trim()).length > 0;
    // Has to be queued before the page opens, because opening it already asks for the profiles.
    bank.upsets.push({ kind: 'lost', path: PROFILES });
    await openPage(page);
    screen.getByText(t('common.listNotLoaded'));
    expect(isEmpty()).toBe(false);

    // Holding the answer makes the wait observable: the checks between the press and the release
    // see a page that is still asking.
    const late = hold(PROFILES);
    await press(t(update).trim());
    expect(screen.queryByText(t('common.listNotLoaded'))).toBeNull();
    expect(isEmpty()).toBe(false);
    await late.release();
    expect(screen.queryByText(t('common.listNotLoaded'))).toBeNull();
    expect(isEmpty()).toBe(false);
    // One question at the opening and one from the bar. `findCustomer` sends none while another is
    // running or the customer is known, so a third would show that this guard no longer works.
    expect(asked().filter((path) => path === PROFILES)).toHaveLength(2);
  },
);
