/*
 * Runs one task of 200 ms through several courses of time, on Jest's fake clock. Each case waits,
 * ends the timer, and counts the runs.
 */
import { backgroundTimer } from './backgroundTimer';

beforeEach(() => jest.useFakeTimers());

/** The clock goes on, the app's timers don't. */
const sleep = (time: number) => jest.setSystemTime(Date.now() + time);

test.each([
  ['runs after its time', () => jest.advanceTimersByTime(200), 1],
  ['does not run when ended before', () => jest.advanceTimersByTime(199), 0],
  ['still runs when its time passed while the app slept', () => sleep(200), 1],
  [
    'runs after its time on a clock that was set back',
    () => {
      // The date ends only 150 ms past the start, yet the timeout has had its full 200 ms.
      sleep(-50);
      jest.advanceTimersByTime(200);
    },
    1,
  ],
])('a single task %s', (_, wait, runs) => {
  const task = jest.fn();
  const end = backgroundTimer.after(200, task);
  wait();
  end();
  // Shows that an ended timer doesn't fire later, and that a task already run isn't run twice.
  jest.advanceTimersByTime(1000);
  expect(task).toHaveBeenCalledTimes(runs);
});
