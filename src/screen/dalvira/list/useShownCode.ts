import { useEffect, useState } from 'react';
import { codeOf } from '@/domain/pin/token/tokenCodes';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';

const MINUTE = 60_000;

/** A token's code, renewed at each whole minute of the clock, and how much of that minute is left. */
export function useShownCode(token: DalviraTokenRecord) {
  const [now, setNow] = useState(Date.now);
  const [otp, setOtp] = useState('');
  const minute = Math.floor(now / MINUTE);

  // Each tick reads the clock: timers come late, and sleep while the app does.
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the code depends on the clock
  useEffect(() => void codeOf(token).then(setOtp), [token, minute]);

  const secondsLeft = Math.floor((MINUTE - (now % MINUTE)) / 1000);
  return { otp, percent: (secondsLeft / 60) * 100 };
}
