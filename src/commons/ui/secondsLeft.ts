import { useEffect, useEffectEvent, useReducer } from 'react';

const SECONDS = 60;

const secondsSince = (time: number) => Math.floor((Date.now() - time) / 1000);

/** Of the minute after which the bank takes another request. */
const secondsLeft = (since: number) => Math.min(Math.max(SECONDS - secondsSince(since), 0), SECONDS);

/**
 * Draws the caller again every second of that minute. `onFinished` comes a second after the 0 was shown, or
 * at once when the time is over from the start.
 */
export function useSecondsLeft(since: number | undefined, onFinished?: () => void) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const finish = useEffectEvent(() => onFinished?.());
  useEffect(() => {
    if (since === undefined) return;
    if (secondsSince(since) >= SECONDS) return finish();
    const timer = setInterval(() => {
      redraw();
      if (secondsSince(since) <= SECONDS) return;
      clearInterval(timer);
      finish();
    }, 1000);
    return () => clearInterval(timer);
  }, [since]);
  return since === undefined ? SECONDS : secondsLeft(since);
}
