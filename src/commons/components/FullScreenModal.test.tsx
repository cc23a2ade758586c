/*
 * Draws the page over a store with the dashboard slice, with a plain text as its menu, and presses
 * its controls by role and accessible name. One test follows the tabs and the add button, the
 * other the drawer.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import type { AppNavigation } from '@/state/navigation';
import { dashboard2Reducer } from '@/state/slices/dashboard2';
import { Text } from '../ui/Text';
import { DrawerContent } from './drawerContent';
import { FullScreenModal } from './FullScreenModal';

/**
 * The store needs `dashboard2`, since the menu button dispatches the drawer's open state there.
 */
const show = (props: ComponentProps<typeof FullScreenModal>) =>
  render(
    <Provider store={createStore(combineReducers({ dashboard2: dashboard2Reducer }))}>
      <DrawerContent value={() => <Text>the menu</Text>}>
        <FullScreenModal {...props} />
      </DrawerContent>
    </Provider>,
  );

const press = (name: string, role: 'button' | 'tab' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

test('shows one tab at a time, draws it on its first visit and keeps what was done in it', () => {
  const routes = ['Cards', 'Accounts'].map((title, index) => ({ key: title, title, index }));
  const renderScene = ({ route }: { route: (typeof routes)[number] }) => <Text>all {route.key}</Text>;
  const onTabPress = jest.fn();
  const onFabClick = jest.fn();
  show({ tabOption: { routes, renderScene, onTabPress }, visibleFab: true, onFabClick });
  // Counts hidden elements too, which tells a tab that was never drawn from one that is drawn but
  // out of sight.
  const drawn = (text: string) => screen.queryByText(text, { includeHiddenElements: true });

  expect(drawn('all Accounts')).toBeNull();
  press('Cards', 'tab');
  press('Accounts', 'tab');
  // Pressing the tab already shown is reported as well, hence two calls, each with the whole
  // route.
  expect(onTabPress.mock.calls).toEqual([[routes[0]], [routes[1]]]);
  screen.getByText('all Accounts');
  expect(screen.queryByText('all Cards')).toBeNull();
  // Still mounted though no longer visible; that is how a tab keeps its state.
  expect(drawn('all Cards')).not.toBeNull();
  press('افزودن');
  // The button acts on the tab shown now, not on the first one.
  expect(onFabClick).toHaveBeenCalledWith(routes[1]);
});

test('the drawer button opens the menu over the page, and a press beside it closes it', () => {
  show({ hasDrawer: true, navigation: {} as AppNavigation });
  expect(screen.queryByText('the menu')).toBeNull();
  press('منو');
  screen.getByText('the menu');
  press('بستن');
  expect(screen.queryByText('the menu')).toBeNull();
});
