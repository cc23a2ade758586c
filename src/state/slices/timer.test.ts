import { createAppStore } from '../../store';
import { timerActions } from './timer';

const { store } = createAppStore();
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const shown = () => {
  const { isTimerDone, displayedTimer } = store.getState().timer;
  return isTimerDone ? `done ${displayedTimer}` : displayedTimer;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('counts down from a minute, anew with each start, and catches up after a pause', async () => {
  expect(shown()).toBe('done 01:00');
  store.dispatch(timerActions.startTimer());
  expect(shown()).toBe('01:00');
  await pass(20);
  expect(shown()).toBe('00:40');
  store.dispatch(timerActions.startTimer());
  expect(shown()).toBe('01:00');
  await pass(59);
  expect(shown()).toBe('00:01');
  await pass(1);
  expect(shown()).toBe('done 01:00');

  store.dispatch(timerActions.startTimer());
  jest.setSystemTime(Date.now() + 90_000);
  await pass(1);
  expect(shown()).toBe('done 01:00');
});
