import { useEffect, useState } from 'react';

/** How long typing must pause before a long list is searched. */
export const SEARCH_DELAY = 950;

/** Whether a search term has stood for the delay. An empty one needs no waiting. */
export function useIsSettled(term: string, delay: number) {
  const [settled, setSettled] = useState(term);
  useEffect(() => {
    if (!delay) return;
    const timer = setTimeout(() => setSettled(term), term ? delay : 0);
    return () => clearTimeout(timer);
  }, [term, delay]);
  return !term || !delay || term === settled;
}
