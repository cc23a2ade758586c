/*
 * Feeds the event list: it loads pages through `useReportList`, sorts the stored events and works
 * out how many are new. That number is the bank's unfiltered total less the total stored at the
 * last visit, and the stored one is updated only when the list loses focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useMemo, useRef, useState } from 'react';
import { conditionalCall } from '@/api/channel';
import { useOtherOwner } from '@/domain/asking/useOtherOwner';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUserEventReportList } from '@/state/selectors';
import { useReportList } from '../list/useReportList';
import { getEventReportList, getTransactionTypes } from './eventActions';
import type { ReportedEvent } from './reportSlice';
import {
  getEventReportNewItemsCount,
  loadEventReportSeenTotalCount,
  saveEventReportSeenTotalCount,
} from './seenCount';

/** The bank's name for a type that is none. */
const NAMELESS = '[[]]';

const byTime = (one: ReportedEvent, other: ReportedEvent) =>
  Number(one.dateTime > other.dateTime) - Number(one.dateTime < other.dateTime);

export function useEventReport() {
  const dispatch = useAppDispatch();
  const typeList = useAppSelector(({ report }) => report.typeList);
  const held = useAppSelector(selectUserEventReportList);
  // Sorts a copy, because `sort` works in place and `held` belongs to the store.
  const events = useMemo(() => [...held].sort(byTime).reverse(), [held]);

  const [newItemsCount, setNewItemsCount] = useState(0);
  /** Of the unfiltered list alone: no other total can be compared with the menu's. */
  const latestTotalCount = useRef(0);

  const list = useReportList({
    async loadPage(query, isWanted, haveFilter) {
      const [page, seen] = await Promise.all([
        dispatch(getEventReportList(query, isWanted)),
        loadEventReportSeenTotalCount(),
      ]);
      // A string is the text of a failure, and undefined means that the page is no longer wanted;
      // neither may touch the counts.
      if (typeof page === 'string') return page;
      // Only a first page sets the marks, so scrolling on leaves them alone. A total of 7 with 4
      // seen marks 3.
      if (page && query.startIndex === 0) {
        if (!haveFilter) latestTotalCount.current = page.total;
        setNewItemsCount(haveFilter ? 0 : getEventReportNewItemsCount(page.total, seen));
      }
      return page?.count;
    },
    loadTypes: () => conditionalCall(() => dispatch(getTransactionTypes())),
  });

  useOtherOwner(list.refresh);
  // The focus callback below has no dependencies, yet reaches the current `refresh` through this.
  const refresh = useEffectEvent(list.refresh);
  useFocusEffect(
    useCallback(() => {
      refresh();
      // Before any unfiltered page has come the ref is still 0, which the save ignores, so the
      // stored count survives.
      return () => void saveEventReportSeenTotalCount(latestTotalCount.current);
    }, []),
  );

  return {
    list,
    events,
    newItemsCount,
    types: typeList.filter(({ name }) => name !== NAMELESS),
  };
}
