/**
 * Timers that stay true to the clock while the app is in the background, where phones and browsers put an
 * app's timers to sleep. Both give a function that ends the timer.
 */
export const backgroundTimer = {
  /** Runs the task once. If its time passed while the app slept, ending the timer then still runs it. */
  after(delay: number, task: () => void): () => void {
    const due = Date.now() + delay;
    let isOpen = true;
    const finish = (isDue: boolean) => {
      if (!isOpen) return;
      isOpen = false;
      clearTimeout(timer);
      if (isDue) task();
    };
    // Whatever the clock says by then: it may have been set back.
    const timer = setTimeout(() => finish(true), delay);
    return () => finish(Date.now() >= due);
  },

  /** Runs the task again and again, with the number of periods since the start. */
  every(period: number, task: (count: number) => void): () => void {
    const start = Date.now();
    const timer = setInterval(() => task(Math.round((Date.now() - start) / period)), period);
    return () => clearInterval(timer);
  },
};
