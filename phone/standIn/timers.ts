/** A phone's timers. `stop` ends them all: an app never ends its own. */
export function createTimers() {
  const running = new Set<NodeJS.Timeout>();
  let isStopped = false;

  const kept =
    (start: (task: () => void, delay: number) => NodeJS.Timeout) =>
    (task: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) => {
      // After `stop`, a task that starts another timer gets 0, which stands for no timer and can
      // be passed to `clearTimeout` without effect.
      if (isStopped) return 0;
      const timer = start(() => task(...args), delay);
      running.add(timer);
      // The app gets a plain number; Node's `clearTimeout` and `clearInterval` accept this id in
      // place of the timer object.
      return Number(timer);
    };
  const after = kept(setTimeout);

  return {
    globals: {
      setTimeout: after,
      setInterval: kept(setInterval),
      requestAnimationFrame: (draw: (time: number) => void) => after(() => draw(performance.now()), 16),
      clearTimeout,
      clearInterval,
      cancelAnimationFrame: clearTimeout,
      nativePerformanceNow: () => performance.now(),
    },
    modules: {
      NativeMicrotasksCxx: { queueMicrotask },
      NativeIdleCallbacksCxx: {
        requestIdleCallback: (task: () => void) => after(task),
        cancelIdleCallback: clearTimeout,
      },
    },
    stop() {
      isStopped = true;
      // In Node, `clearTimeout` ends intervals too. Timers that have already fired are still in
      // the set, and clearing them does nothing.
      for (const timer of running) clearTimeout(timer);
    },
  };
}
