import { useState } from 'react';
import { requestDate, startOfDay, twoMonthsBack } from '../../../bank/periods';
import { useOnOpen } from '../../../commons/helpers/useOnOpen';
import { type LoadPage, usePaging } from '../../../commons/helpers/usePaging';
import type { DateRange } from '../../../commons/ktv/DateRangeFields';

const PAGE_SIZE = 10;

/** "All" is a type without an id. */
export type ReportType = { id?: number; name: string };

type Filter = DateRange & { type?: ReportType; description?: string };

export type PageQuery = {
  fromDate: string;
  toDate: string;
  transactionType?: number;
  description?: string;
  startIndex: number;
  count: number;
};

/** The last two months, unless the customer has picked other days. */
export const rangeOf = ({ from, to = new Date() }: DateRange) => ({
  from: from ?? startOfDay(twoMonthsBack(new Date())),
  to,
});

export function periodOf(range: DateRange) {
  const { from, to } = rangeOf(range);
  return { fromDate: requestDate(from), toDate: requestDate(to) };
}

type Loads = {
  /** Gives the number of the page's rows, or nothing after a failure. */
  loadPage: (query: PageQuery, isWanted: () => boolean, haveFilter: boolean) => Promise<number | undefined>;
  loadTypes: () => unknown;
};

export type ReportList = ReturnType<typeof useReportList>;

/** A list that the bank filters and hands out in pages. What is chosen in the sheet counts once it is applied. */
export function useReportList({ loadPage, loadTypes }: Loads) {
  const [draft, setDraft] = useState<Filter>({});
  const [applied, setApplied] = useState<Filter>();
  const [isFilterModalVisible, setFilterModalVisible] = useState(false);

  function pagesOf(filter: Filter | undefined): LoadPage {
    // One period for all pages: were "now" to move on, so would the rows.
    const query = {
      ...periodOf(filter ?? {}),
      transactionType: filter?.type?.id,
      description: filter?.description,
    };
    return (startIndex, isWanted) =>
      loadPage({ ...query, startIndex, count: PAGE_SIZE }, isWanted, Boolean(filter));
  }
  const paging = usePaging(PAGE_SIZE, pagesOf(applied));

  useOnOpen(loadTypes);

  function show(filter: Filter | undefined) {
    setFilterModalVisible(false);
    setDraft(filter ?? {});
    setApplied(filter);
    paging.reload(pagesOf(filter));
  }

  return {
    paging,
    refresh: () => void paging.reload(pagesOf(applied)),
    haveFilter: Boolean(applied),
    draft,
    change: (part: Filter) => setDraft((former) => ({ ...former, ...part })),
    isFilterModalVisible,
    openFilter() {
      setFilterModalVisible(true);
      loadTypes();
    },
    closeFilter: () => setFilterModalVisible(false),
    applyFilter: () => show(draft),
    removeFilter: () => show(undefined),
  };
}
