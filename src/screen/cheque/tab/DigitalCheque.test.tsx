/*
 * Checks that a failed profile request leads to a retry and not to the activation banner. The
 * section is mounted under the route of another page, then taken from the failure to the menu.
 */
import { screen } from '@testing-library/react-native';
import { pages } from '@/app/navigation/pages';
import { openPage, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { bank, login, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';
import { DigitalCheque } from './DigitalCheque';

const { t } = resourcesI18n;

// The section alone, in another page's place: the tab itself would bring the other tabs.
pages.chequeBook = Object.assign(() => <DigitalCheque />, { load: pages.chequeBook.load });

test('offers an activation only to a known customer, and asks again for an unknown one', async () => {
  await login('direct');
  // Makes the customer unknown, and the lost answer below keeps the load on opening from mending
  // that.
  store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: null }));
  bank.upsets.push({ kind: 'lost', path: 'Profile/GetUserProfiles' });
  await openPage('chequeBook');
  screen.getByText(t('common.listNotLoaded'));
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText(t('common.activation'))).toBeNull();
  await press(t('main.retry'));
  // The menu shows that the second request got through and that this customer is already
  // activated.
  screen.getByText(t('dashboard.cheque.myCheques'));
});
