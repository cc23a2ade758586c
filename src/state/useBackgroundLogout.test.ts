/*
 * Measures when an absence from the app ends in a logout, and what the customer is told then.
 * `moveApp` plays the phone's changes of state, fake timers pass the time, and `loggedOut` counts
 * the signals. The listener, the store and `untold` are shared by all tests here, so only the
 * count is cleared between them.
 */
import { renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { appSignal } from '@/api/appSignal';
import { resourcesI18n } from '@/i18n';
import { moveApp } from '@/platform/appState.testing';
import { toastService } from '@/platform/toastService';
import { secureStorage } from '@/storage';
import { createAppStore } from '@/store';
import { untold } from './untold';
import { useBackgroundLogout } from './useBackgroundLogout';

jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState.testing'));

const { store } = createAppStore();
const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
const loggedOut = jest.fn();
appSignal.add(loggedOut);
beforeEach(() => {
  jest.useFakeTimers();
  loggedOut.mockClear();
});

test.each([
  { duration: 5000, away: 4999, times: 0 },
  { duration: 5000, away: 5000, times: 1 },
  { duration: 0, away: 179_999, times: 0 },
  { duration: 0, away: 180_000, times: 1 },
  { duration: 5000, away: 6000, sleeps: true, times: 1 },
])('away for $away ms of $duration: $times logouts', async ({ duration, away, sleeps, times }) => {
  // A stored 0 is falsy, so the hook keeps its default of 180,000 ms: hence the rows with 179,999
  // and 180,000.
  await secureStorage.setItem('loginDuration', duration);
  renderHook(useBackgroundLogout, { wrapper });
  // Lets the hook's read of `loginDuration` finish. The timer takes the limit that is known when
  // the app goes to the back.
  await jest.advanceTimersByTimeAsync(0);
  moveApp('background');
  // A phone may put the app's timers to sleep.
  if (sleeps) jest.setSystemTime(Date.now() + away);
  else jest.advanceTimersByTime(away);
  moveApp('active');
  // After 4999 ms away, a timer that the return had not stopped would fire here. It also shows
  // that a logout comes once only.
  jest.advanceTimersByTime(200_000);
  expect(loggedOut).toHaveBeenCalledTimes(times);
});

test('ends with the page', () => {
  const { unmount } = renderHook(useBackgroundLogout, { wrapper });
  moveApp('background');
  unmount();
  // Longer than both the default and the 5000 ms that the last row above has stored.
  jest.advanceTimersByTime(200_000);
  expect(loggedOut).not.toHaveBeenCalled();
});

test('tells of a payment whose receipt came meanwhile, and speaks of no missing answer', () => {
  const show = jest.spyOn(toastService, 'show');
  renderHook(useBackgroundLogout, { wrapper });
  moveApp('background');
  // No `acceptedText` is given, so the notice falls back to `common.acceptedUnseen`.
  untold.settle({ unknownText: 'common.outcomeUnknown' }, 'accepted');
  jest.advanceTimersByTime(200_000);
  expect(show).not.toHaveBeenCalled();
  expect(store.getState().common.errorText).toBe(resourcesI18n.t('common.acceptedUnseen'));
});
