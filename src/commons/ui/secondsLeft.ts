import { useEffect, useEffectEvent, useMemo, useReducer } from 'react';
import { stopwatch } from '@/platform/stopwatch';

/**
 * What is left of the `seconds` after which the bank takes another request. Draws the caller again every second.
 * `onFinished` comes a second after the 0 was shown, or at once when the time is over from the start.
 */
export function useSecondsLeft(since: number | undefined, seconds: number, onFinished?: () => void) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const finish = useEffectEvent(() => onFinished?.());
  const passed = useMemo(() => (since === undefined ? undefined : stopwatch(since)), [since]);
  useEffect(() => {
    if (!passed) return;
    if (passed() >= seconds * 1000) return finish();
    const timer = setInterval(() => {
      redraw();
      if (passed() < (seconds + 1) * 1000) return;
      clearInterval(timer);
      finish();
    }, 1000);
    return () => clearInterval(timer);
  }, [passed, seconds]);
  return Math.max(seconds - Math.floor((passed?.() ?? 0) / 1000), 0);
}
