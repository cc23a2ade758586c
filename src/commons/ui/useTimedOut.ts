import { useLayoutEffect, useState } from 'react';
import { timeoutFlag } from '@/api/timeoutFlag';

/**
 * Whether the failure that a dialog reports is a request that ran out of time. One dialog says so: asking
 * lowers the flag. It is asked for once for each `failure`, and never without one.
 */
export function useTimedOut(failure: string | undefined) {
  const [timedOut, setTimedOut] = useState(false);
  useLayoutEffect(() => {
    if (failure === undefined) return;
    setTimedOut(timeoutFlag.showtimeoutd);
    timeoutFlag.showtimeoutd = false;
  }, [failure]);
  return failure !== undefined && timedOut;
}
