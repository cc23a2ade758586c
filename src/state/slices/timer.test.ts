/*
 * Runs the countdown in a whole app store under fake timers: a test dispatches an action, lets
 * seconds pass and compares what is shown. The tests share the store, so each begins with the
 * state that the one before it has left.
 */
import { createAppStore } from '@/store';
import { timerActions } from './timer';

const { store } = createAppStore();
/**
 * The async variant also lets promise callbacks run between the timers.
 */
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
  // Moves the date but fires no timer. The next tick finds more than 60 seconds gone and ends the
  // countdown.
  jest.setSystemTime(Date.now() + 90_000);
  await pass(1);
  expect(shown()).toBe('done 01:00');
});

test('a clock that is set back holds nothing up', async () => {
  store.dispatch(timerActions.startTimer());
  await pass(20);
  // Half an hour back: 20 + 10 seconds have still passed, which leaves 30.
  jest.setSystemTime(Date.now() - 1_800_000);
  await pass(10);
  expect(shown()).toBe('00:30');
  await pass(31);
  expect(shown()).toBe('done 01:00');
});

test('a stop shows 00:00 for a second, and no older countdown goes on', async () => {
  store.dispatch(timerActions.startTimer());
  await pass(5);
  store.dispatch(timerActions.stopTimer());
  expect(shown()).toBe('done 00:00');
  await pass(3);
  expect(shown()).toBe('done 01:00');
});

test('counts from other seconds, for once or from now on', async () => {
  store.dispatch(timerActions.updateTimer(3, { sagas: true }));
  await pass(1);
  // Only `startTimer` clears the done flag, so this countdown reads as done while it runs.
  expect(shown()).toBe('done 00:02');
  store.dispatch(timerActions.setDefaultTimer(120));
  store.dispatch(timerActions.startTimer());
  await pass(1);
  expect(shown()).toBe('01:59');
  await pass(119);
  expect(shown()).toBe('done 02:00');
});
