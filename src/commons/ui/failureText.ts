import { useLayoutEffect, useState } from 'react';
import { timeoutFlag } from '../../api/timeoutFlag';

/** A failure's own text, or `noInternet` where it only says that there was no connection. */
export const failureText = (message: string, isFailure: boolean, noInternet: string) =>
  message === 'default' || (isFailure && /Network Error|اتصال به اینترنت/.test(message))
    ? noInternet
    : message;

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
