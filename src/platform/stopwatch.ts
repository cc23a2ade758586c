/**
 * Gives the function that tells the milliseconds since then. The time of the phone's clock goes on while the phone
 * sleeps; that of the app goes on when the clock is set back, as the network may do. So the longer one counts.
 */
export function stopwatch(since = Date.now()) {
  const before = Math.max(Date.now() - since, 0);
  const start = performance.now();
  return () => Math.max(Date.now() - since, before + performance.now() - start);
}
