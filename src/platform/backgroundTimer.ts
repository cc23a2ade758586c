import { stopwatch } from './stopwatch';

/** For the time that the app spends in the background, where phones and browsers put its timers to sleep. */
export const backgroundTimer = {
  /**
   * Runs the task once, and gives the function that ends the timer. If the time passed while the app slept, ending
   * it then still runs the task.
   */
  after(delay: number, task: () => void): () => void {
    const passed = stopwatch();
    let isOpen = true;
    const finish = (isDue: boolean) => {
      if (!isOpen) return;
      isOpen = false;
      clearTimeout(timer);
      if (isDue) task();
    };
    const timer = setTimeout(() => finish(true), delay);
    return () => finish(passed() >= delay);
  },
};
