import { useEffect, useRef, useState } from 'react';

/**
 * Asks for the page at `startIndex` and stores it if it `isWanted()` still. Gives the number of its rows,
 * or nothing after a failure, which it reports itself.
 */
export type LoadPage = (startIndex: number, isWanted: () => boolean) => Promise<number | undefined>;

type Run = { load?: LoadPage; next: number; isBusy: boolean; isAtEnd: boolean };

/**
 * The pages of a list, one at a time and in order, until one comes back empty. Whatever was asked before a
 * `reload` or before leaving is no longer wanted. `PagingFooter` belongs at the list's end.
 */
export function usePaging(pageSize: number, load: LoadPage, { hasFirstPage = false } = {}) {
  const run = useRef<Run>({ next: hasFirstPage ? pageSize : 0, isBusy: false, isAtEnd: false });
  const [loading, setLoading] = useState<'first' | 'more'>();
  const [hasFailed, setFailed] = useState(false);
  useEffect(
    () => () => {
      run.current = { ...run.current, isBusy: false };
    },
    [],
  );

  async function loadMore() {
    const own = run.current;
    if (own.isBusy || own.isAtEnd) return;
    const isWanted = () => run.current === own;
    own.isBusy = true;
    setLoading(own.next ? 'more' : 'first');
    let count: number | undefined;
    try {
      count = await (own.load ?? load)(own.next, isWanted);
      if (count) own.next += pageSize;
      own.isAtEnd = count === 0;
    } finally {
      own.isBusy = false;
      if (isWanted()) {
        setLoading(undefined);
        setFailed(count === undefined);
      }
    }
  }

  /** Begins at the first page. With `loadAnew` (a new filter), that one loads all pages until the next reload. */
  function reload(loadAnew?: LoadPage) {
    run.current = { load: loadAnew, next: 0, isBusy: false, isAtEnd: false };
    return loadMore();
  }

  return {
    loading,
    hasFailed,
    loadMore,
    reload,
    /**
     * For the list. It reports its end once for each length, and so never again after a failed page: that is
     * asked for when the customer next scrolls.
     */
    triggers: hasFailed ? { onScrollBeginDrag: loadMore } : { onEndReached: loadMore },
  };
}
