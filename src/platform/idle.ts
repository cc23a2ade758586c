/** Runs a task once the app has nothing more urgent to do, after the time limit in any case. */
export function whenIdle(task: () => void, timeLimit = 2000) {
  // Not every browser has the idle callback.
  if ('requestIdleCallback' in globalThis) requestIdleCallback(() => task(), { timeout: timeLimit });
  else setTimeout(task, 0);
}
