import { useEffect, useRef, useState } from 'react';

/**
 * Asks for the page at `startIndex` and stores it if it `isWanted()` still. Gives the number of its rows, the text of
 * a failure, or nothing after one that it tells itself.
 */
export type LoadPage = (startIndex: number, isWanted: () => boolean) => Promise<number | string | undefined>;

type Run = { load?: LoadPage; next: number; isBusy: boolean; isAtEnd: boolean };

/**
 * The pages of a list, one at a time and in order, until one comes back empty. Whatever was asked before a
 * `reload` or before leaving is no longer wanted. `PagingFooter` belongs at the list's end.
 */
export function usePaging(pageSize: number, load: LoadPage, { hasFirstPage = false } = {}) {
  const run = useRef<Run>({ next: hasFirstPage ? pageSize : 0, isBusy: false, isAtEnd: false });
  const [loading, setLoading] = useState<'first' | 'more'>();
  const [hasFailed, setFailed] = useState(false);
  const [failure, setFailure] = useState('');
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
    setFailure('');
    let count: Awaited<ReturnType<LoadPage>>;
    try {
      count = await (own.load ?? load)(own.next, isWanted);
      if (typeof count === 'number' && count) own.next += pageSize;
      own.isAtEnd = count === 0;
    } finally {
      own.isBusy = false;
      if (isWanted()) {
        setLoading(undefined);
        setFailed(typeof count !== 'number');
        if (typeof count === 'string') setFailure(count);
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
    /** Why, for the list to say so in its own place. */
    failure,
    loadMore,
    reload,
    /**
     * For the list. It reports its end once for each length, and so never again after a failed page: that is
     * asked for when the customer next scrolls.
     */
    triggers: hasFailed ? { onScrollBeginDrag: loadMore } : { onEndReached: loadMore },
  };
}
