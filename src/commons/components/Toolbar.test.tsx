/*
 * Renders the toolbar with the real reducers and a fake navigation, then checks the badges, the
 * menu button and the list of profiles. What a press does is read either from the mocked
 * navigation calls or from the state of the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import type { AppNavigation } from '@/state/navigation';
import { dashboard2Reducer } from '@/state/slices/dashboard2';
import { messagesActions, messagesReducer } from '@/state/slices/notificationCounts';
import { profileReducer } from '@/state/slices/profile';
import { workflowActions, workflowReducer } from '@/state/slices/workflow';
import { Toolbar, type ToolbarProps } from './Toolbar';

/**
 * The keys must be the names under which the selectors look up their slices.
 */
const slices = {
  dashboard2: dashboard2Reducer,
  messages: messagesReducer,
  profile: profileReducer,
  workflow: workflowReducer,
};
const navigate = jest.fn();
const toggleDrawer = jest.fn();

/**
 * Each call builds its own store, so no state passes from one test to the next.
 */
function draw(props: ToolbarProps) {
  const store = createStore(combineReducers(slices));
  let blur = () => {};
  const navigation = {
    navigate,
    toggleDrawer,
    isFocused: () => true,
    // Keeps the listener last registered, whatever event it is for, so that `leavePage` can call
    // it as if the page had lost the focus.
    addListener: (_: string, listener: () => void) => {
      blur = listener;
      return () => {};
    },
  } as unknown as AppNavigation;
  render(
    <Provider store={store}>
      <Toolbar navigation={navigation} {...props} />
    </Provider>,
  );
  return { store, leavePage: () => act(() => blur()) };
}

/**
 * `getByRole` throws when no button has exactly this name, so each press also checks the label.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The mocks are shared by all tests; without clearing, calls from an earlier one would be counted
// too.
beforeEach(() => jest.clearAllMocks());

test('a main page counts what waits for the customer, but for a count that is being renewed', () => {
  const { store } = draw({ theme: 'main' });
  // With no count yet, the label is the bare name; after the dispatch below it becomes the name, a
  // comma and 3.
  screen.getByRole('button', { name: 'کارپوشه' });
  act(() => {
    store.dispatch(workflowActions.getNotificationCount(3));
    store.dispatch(messagesActions.getNotificationCount(120));
  });
  screen.getByText('120');
  press('کارپوشه, 3');
  expect(navigate).toHaveBeenCalledWith('cartableScreen');

  // Only the `workflow` slice is loading, so its 3 disappears while the 120 of `messages` stays.
  act(() => void store.dispatch(workflowActions.setLoading(true)));
  expect(screen.queryByText('3')).toBeNull();
  screen.getByText('120');
});

// Each row gives the theme, the expected calls of `toggleDrawer` and whether the store's drawer is
// open afterwards. Only "main" uses the navigation; a missing theme acts like "noBack" here.
test.each([
  ['main', 1, false],
  ['noBack', 0, true],
  [undefined, 0, true],
] as const)('the menu button of the theme %s works the right drawer', (theme, toggles, isOpen) => {
  const { store } = draw({ theme, hasDrawer: true });
  press('منو');
  expect(toggleDrawer).toHaveBeenCalledTimes(toggles);
  expect(store.getState().dashboard2.drawerOpen).toBe(isOpen);
});

test('the list of profiles closes with its page', () => {
  const { store, leavePage } = draw({ theme: 'main' });
  press('پروفایل');
  expect(store.getState().profile.showProfiles).toBe(true);
  leavePage();
  expect(store.getState().profile.showProfiles).toBe(false);
});
