/*
 * Runs the pop-over on the real profile reducer in a small store, with navigation mocked. The
 * helper fills the store, renders, and only then opens the list through showProfiles; it hands
 * back the recorded switch requests and a reader of the open flag. No saga is running, so a switch
 * shows up only as an action.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import type { AppNavigation } from '@/state/navigation';
import { profileActions, profileReducer, profileTypes } from '@/state/slices/profile';
import { UserProfilesPopOver } from './UserProfilesPopOver';

const profile = { username: 'maryam', fullName: 'مریم', isChakadActivated: false };
/**
 * The two differ in commercialCustomerId, null against 17, which is what the component compares to
 * decide on a switch.
 */
const person = { ...profile, commercialCustomerId: null, title: 'مریم' };
const company = { ...profile, commercialCustomerId: 17, title: 'شرکت نور' };

const navigate = jest.fn();
beforeEach(() => jest.clearAllMocks());

function draw({ isFocused = true } = {}) {
  const switches: unknown[] = [];
  const slices = combineReducers({ profile: profileReducer });
  const store = createStore(
    (state: ReturnType<typeof slices> | undefined, action: { type: string; payload?: unknown }) => {
      // The root reducer sees every dispatched action, so it can note a request that changes
      // nothing in the slices here.
      if (action.type === profileTypes.SAGAS_SET_CURRENT_CUSTOMER_PROFILE) switches.push(action.payload);
      return slices(state, action);
    },
  );
  store.dispatch(profileActions.setUserProfile({ customers: [person, company], currentCustomer: person }));
  const navigation = { navigate, isFocused: () => isFocused } as unknown as AppNavigation;
  render(
    <Provider store={store}>
      <UserProfilesPopOver navigation={navigation} />
    </Provider>,
  );
  act(() => void store.dispatch(profileActions.changeShowProfile(true)));
  return { switches, isOpen: () => store.getState().profile.showProfiles };
}

test.each([
  ['switches to a company', company, [company]],
  ['keeps the current profile', person, []],
])('%s and shows the accounts', (_, { title }, expected) => {
  const { switches, isOpen } = draw();
  fireEvent.press(screen.getByText(title));
  expect(switches).toEqual(expected);
  expect(isOpen()).toBe(false);
  expect(navigate).toHaveBeenCalledWith('accountList');
  expect(screen.queryByText(title)).toBeNull();
});

// The store still says that the list is open, so the missing focus alone has to hide it.
test('stays hidden on a page that lies beneath another one', () => {
  draw({ isFocused: false });
  expect(screen.queryByText(company.title)).toBeNull();
});
