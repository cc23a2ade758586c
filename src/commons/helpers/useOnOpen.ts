import { useEffect, useEffectEvent } from 'react';

/** Does something once, when the page or widget first appears. What it returns is not a clean-up. */
export function useOnOpen(work: () => unknown) {
  const start = useEffectEvent(work);
  useEffect(() => void start(), []);
}
