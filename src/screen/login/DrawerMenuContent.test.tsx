/*
 * Renders the drawer menu with the real store and storage but with a mocked navigation, and checks
 * what it shows and where its items lead. Without isVirtualCounter it is the menu of the logged-in
 * part, with it the one of the counter. The store is shared by the tests, so a test that depends
 * on the profile or on the drawer flag sets it first.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resourcesI18n } from '@/i18n';
import { shareText } from '@/platform/share';
import { asked, keep, store } from '@/screen/testing';
import { type AppNavigation, toLogin } from '@/state/navigation';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { type CurrentCustomer, profileActions } from '@/state/slices/profile';
import { secureStorage } from '@/storage';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';
import { DrawerMenuContent } from './DrawerMenuContent';

// Must return a promise, because the menu calls catch on the result.
jest.mock('@/platform/share', () => ({ shareText: jest.fn(async () => {}) }));

const navigate = jest.fn();
const reset = jest.fn();

/** Unless told, the drawer is the one over a page of the logged-in part. */
async function open({ isVirtualCounter }: { isVirtualCounter?: boolean } = {}) {
  render(
    <Provider store={store}>
      <DrawerMenuContent
        navigation={{ navigate, reset } as unknown as AppNavigation}
        isVirtualCounter={isVirtualCounter}
      />
    </Provider>,
  );
  // Lets the promises started by the effects settle, such as the look for a stored password,
  // before a test goes on.
  await act(async () => {});
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(async () => {
  // Clears the recorded calls only; the implementation given to shareText stays.
  jest.clearAllMocks();
  await resourcesI18n.changeLanguage('en');
});

const company = { commercialCustomerId: 42, username: 'ali1', title: '' };

// A full name of 16 characters is shown whole, one of 17 is cut to 16 and gets three dots. Digits
// in the user name and in the company's title come out as Persian ones.
test.each<[string, CurrentCustomer, string[]]>([
  [
    'a person',
    { commercialCustomerId: null, username: 'ali1', fullName: 'Sixteen letters.', title: 'Ali' },
    ['Sixteen letters.', 'Private Profile', 'ali۱'],
  ],
  [
    'a company',
    { ...company, fullName: 'Seventeen letters', title: 'Nur 7' },
    ['Seventeen letter...', 'Company Profile\nNur ۷', 'ali۱'],
  ],
  ['a company without a name', { ...company, fullName: '' }, ['Company Profile', 'ali۱']],
])('names %s', async (_, currentCustomer, texts) => {
  store.dispatch(profileActions.setCurrentProfile(currentCustomer));
  await open();
  // getByText throws when the text is missing, so no expect is needed.
  for (const text of texts) screen.getByText(text);
});

test('a drawer over a page loads no profile', async () => {
  await keep({ userToken: 'token' });
  store.dispatch(profileActions.setCurrentProfile({ commercialCustomerId: null }));
  await open();
  // A stored token and a profile without a name would give reason to load one, yet no request may
  // go out.
  expect(asked()).toEqual([]);
});

test('its words follow the language', async () => {
  await open({ isVirtualCounter: true });
  screen.getByText('Card Services');
  // Nothing is rendered anew by hand: the change of language alone has to reach the menu.
  await act(() => resourcesI18n.changeLanguage('fa'));
  screen.getByText('پیشخوان');
  screen.getByText('دعوت از دوستان');
});

test('the logout of the counter leaves whoever has logged in alone', async () => {
  await keep({ userToken: 'token', guid: 'guid' });
  store.dispatch(profileActions.setCurrentProfile(company));
  store.dispatch(dashboard2Actions.setDrawerOpen(true));
  await open({ isVirtualCounter: true });
  press('Logout');
  expect(reset).toHaveBeenCalledWith(toLogin);
  expect(store.getState().dashboard2.drawerOpen).toBe(false);
  // Profile and token must both survive, since leaving the counter is no logout from the bank.
  expect(store.getState().profile.currentCustomer).toEqual(company);
  expect(await secureStorage.getItem('userToken')).toBe('token');
});

test('the counter asks for a password before it offers to change it', async () => {
  await open({ isVirtualCounter: true });
  press('Change password');
  expect(navigate.mock.lastCall?.[0]).toBe('dashboardPassword');
  // The menu looks for the password only when it mounts, so it has to be opened again to notice
  // the new one.
  screen.unmount();

  await dashboardPasswordStore.set('12345');
  await open({ isVirtualCounter: true });
  // The press is repeated, because until the stored password has been found the item still leads
  // to dashboardPassword.
  await waitFor(() => {
    press('Change password');
    expect(navigate.mock.lastCall?.[0]).toBe('dashBoardChangePassword');
  });
});

test('the drawer is closed on the way back from a page that it opened', async () => {
  store.dispatch(dashboard2Actions.setDrawerOpen(true));
  await open();
  press('Settings');
  // This navigation has no closeDrawer, so the flag can only have been cleared by closeMenu.
  expect(store.getState().dashboard2.drawerOpen).toBe(false);
});

test('an invitation says where to find the app', async () => {
  await open({ isVirtualCounter: true });
  press('Invite Friends');
  // The address has to be the last thing in the text, after a blank or a line break; the s flag
  // lets the dot match line breaks too.
  expect(shareText).toHaveBeenCalledWith(expect.stringMatching(/^Download .*\s+https:\S+$/s));
});
