/*
 * Presses the copy button against a mocked clipboard and a real store, then reads the outcome from
 * the clipboard's calls and the toast in the state. `begin` makes a new store for each test, so
 * one test's toast can't show up in the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { copyText } from '@/platform/clipboard';
import { commonReducer } from '@/state/slices/common';
import { Text } from '../ui/Text';
import { CopyToClipboardText } from './CopyToClipboardText';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn() }));

const begin = () => {
  const store = createStore(combineReducers({ common: commonReducer }));
  render(
    <Provider store={store}>
      <CopyToClipboardText text="۱۲۳۴" title="شماره">
        <Text>number</Text>
      </CopyToClipboardText>
    </Provider>,
  );
  // The async `act` lets the awaited copy settle, so the icon and the toast are up to date when it
  // returns.
  const copy = () => act(async () => fireEvent.press(screen.getByRole('button')));
  return { copy, toast: () => store.getState().common.toast };
};

afterEach(() => jest.useRealTimers());

test('copies ASCII digits, says so, and takes no second press for three seconds', async () => {
  // Has to come before the press, so that the three-second timer starts on the fake clock.
  jest.useFakeTimers();
  jest.mocked(copyText).mockReset().mockResolvedValue();
  const { copy, toast } = begin();
  await copy();
  expect(toast()).toEqual({ showToast: true, duration: 1500, message: 'شماره کپی شد' });
  await copy();
  // Still one call after two presses, as no time has passed on the fake clock.
  expect(jest.mocked(copyText).mock.calls).toEqual([['1234']]);
  act(() => jest.advanceTimersByTime(3000));
  await copy();
  expect(copyText).toHaveBeenCalledTimes(2);
});

test('says nothing when the text was not copied', async () => {
  jest.mocked(copyText).mockReset().mockRejectedValue(new Error('refused'));
  const { copy, toast } = begin();
  await copy();
  expect(toast().showToast).toBe(false);
});
