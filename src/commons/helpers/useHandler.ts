import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * One lasting function that runs the handler as it was drawn last. A widget under `memo` that gets it is not
 * drawn again for it, and still acts on what the page shows. For events only, not while drawing.
 */
export function useHandler<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
