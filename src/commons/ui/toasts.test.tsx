/*
 * Renders both toast components beside a `Layer` that plays the dialog, and shows toasts by two
 * roads: the toast service and the `common` slice of the store. Fake timers stand in for the
 * clock, so a toast can be looked for one millisecond before its end and again at it. `show`
 * starts a toast, `pass` moves the time on, and the screen is read after each.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { moveApp } from '@/platform/appState.testing';
import { toastService } from '@/platform/toastService';
import { commonActions, commonReducer } from '@/state/slices/common';
import { Toast } from '../components/Toast';
import { Toast as OlderToast } from '../ktv/Toast';
import { Layer } from './Layer';
import { Text } from './Text';

// The components thus listen to the same app state that `moveApp` changes.
jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState.testing'));

/**
 * One store serves the whole file, so what a test leaves in it is there for the next one.
 */
const store = createStore(combineReducers({ common: commonReducer }));

const App = ({ isDialogOpen = false }) => (
  <Provider store={store}>
    <Layer isVisible={isDialogOpen} accessibilityLabel="dialog">
      <Text>a question</Text>
    </Layer>
    <OlderToast />
    <Toast />
  </Provider>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Inside `act`, so that what the timers change is drawn before the next line looks at the screen.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

const roads = [
  ['the service', (text: string) => toastService.show(text, 2000, 'failure')],
  [
    'the store',
    (message: string) =>
      store.dispatch(commonActions.setShowToast({ showToast: true, message, duration: 2000 })),
  ],
] as const;

describe.each(roads)('a toast of %s', (_, show) => {
  test('takes the place of the one before it and stays for its own full time', () => {
    render(<App />);
    act(() => void show('first'));
    pass(1500);
    act(() => void show('second'));
    expect(screen.queryByText('first')).toBeNull();
    // The first toast would have ended at 2000, only 500 after the second came. Its timer must not
    // take the second one away, which stays until 3500.
    pass(1999);
    screen.getByText('second');
    pass(1);
    expect(screen.queryByText('second')).toBeNull();
  });

  test('lies over an open dialog, also over one that opens later, and outlives it', () => {
    const { rerender } = render(<App />);
    act(() => void show('copied'));
    rerender(<App isDialogOpen />);
    within(screen.getByLabelText('dialog')).getByText('copied');
    pass(1500);
    rerender(<App />);
    screen.getByText('copied');
    // 1500 and 500 make up the 2000 counted from `show`: neither the opening nor the closing of
    // the dialog starts the time again.
    pass(500);
    expect(screen.queryByText('copied')).toBeNull();
  });
});

test('a toast of the store leaves an empty record behind, and one without a duration goes at once', () => {
  render(<App />);
  act(() => void store.dispatch(commonActions.setShowToast({ showToast: true, message: 'gone' })));
  // Without a duration the end is due at once, but still by a timer, which has to be run.
  pass(0);
  expect(store.getState().common.toast).toEqual({ showToast: false, message: '' });
});

test('a toast that comes while the customer is away is there when they return', () => {
  render(<App />);
  moveApp('background');
  act(() => toastService.show('accepted', 2000));
  // Five times the toast's duration goes by in the background, and yet the full 2000 is counted
  // from the return.
  pass(10_000);
  act(() => moveApp('active'));
  pass(1999);
  screen.getByText('accepted');
  pass(1);
  expect(screen.queryByText('accepted')).toBeNull();
});

test('the keyboard makes way for a toast, even before anything can show it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  // Nothing is rendered here, so it is the service itself that dismisses the keyboard, not a
  // component.
  toastService.show('unseen', 2000);
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('a ready-made element is shown as it is', () => {
  render(<App />);
  act(() => toastService.showToast(<Text>made elsewhere</Text>, 1000));
  screen.getByText('made elsewhere');
});
