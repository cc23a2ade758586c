/*
 * Draws the overlay against a real store and checks that it follows the flag both ways.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { commonActions } from '@/state/slices/common';
import { createAppStore } from '@/store';
import { AppLoading } from './AppLoading';

test('lies over the app for as long as the store says so', () => {
  const { store } = createAppStore();
  render(
    <Provider store={store}>
      <AppLoading />
    </Provider>,
  );
  // One mounted tree is given true and then false, so `seen` must be [true, false]: the second
  // step shows that the overlay also goes away.
  const seen = [true, false].map((appLoading) => {
    act(() => {
      store.dispatch(commonActions.setAppLoading(appLoading));
    });
    return screen.queryByText('لطفا منتظر باشید') !== null;
  });
  expect(seen).toEqual([true, false]);
});
