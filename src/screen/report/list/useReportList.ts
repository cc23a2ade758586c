/*
 * Couples a filter with paging for the reports. Criteria become a page loader with a fixed query,
 * and each reload, whether by refresh, applying or removing the filter, hands the paging a new
 * loader. The caller's `loadPage` does the asking and is told whether a filter is in force.
 */
import { requestDate, startOfDay, twoMonthsBack } from '@/bank/periods';
import { useFilter } from '@/commons/helpers/useFilter';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { type LoadPage, usePaging } from '@/commons/helpers/usePaging';
import type { DateRange } from '@/commons/ktv/DateRangeFields';

const PAGE_SIZE = 10;

/** "All" is a type without an id. */
export type ReportType = { id?: number; name: string };

type Criteria = DateRange & { type?: ReportType; description?: string };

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

/**
 * Turns a range into the bank's date format, filling open ends first; `{}` gives the last two
 * months up to now.
 */
export function periodOf(range: DateRange) {
  const { from, to } = rangeOf(range);
  return { fromDate: requestDate(from), toDate: requestDate(to) };
}

type Loads = {
  loadPage: (query: PageQuery, isWanted: () => boolean, haveFilter: boolean) => ReturnType<LoadPage>;
  loadTypes: () => unknown;
};

export type ReportList = ReturnType<typeof useReportList>;

/** A list that the bank filters and hands out in pages. */
export function useReportList({ loadPage, loadTypes }: Loads) {
  const filter = useFilter<Criteria>({});

  function pagesOf({ type, description, ...range }: Criteria, haveFilter: boolean): LoadPage {
    // One period for all pages: were "now" to move on, so would the rows.
    const query = { ...periodOf(range), transactionType: type?.id, description, count: PAGE_SIZE };
    // Only the start index differs from page to page; everything else was fixed when the loader
    // was made.
    return (startIndex, isWanted) => loadPage({ ...query, startIndex }, isWanted, haveFilter);
  }
  // Called anew for each refresh, so an open end moves up to the present and newer rows can
  // appear.
  const pagesUntilNow = () => pagesOf(filter.applied, filter.isApplied);
  const paging = usePaging(PAGE_SIZE, pagesUntilNow());

  useOnOpen(loadTypes);

  return {
    paging,
    refresh: () => void paging.reload(pagesUntilNow()),
    filter: {
      ...filter,
      // Asks for the types again at each opening, which makes up for an earlier failure.
      open() {
        filter.open();
        loadTypes();
      },
      sheet: {
        ...filter.sheet,
        // Passes the draft and `true` directly, since `filter.applied` and `filter.isApplied` here
        // are those of the render that made this handler.
        applyFilter() {
          filter.sheet.applyFilter();
          paging.reload(pagesOf(filter.draft, true));
        },
        removeFilter() {
          filter.sheet.removeFilter();
          paging.reload(pagesOf({}, false));
        },
      },
    },
  };
}
