/*
 * Drives the list of statement rows: it reads the loaded details from the store, fetches further
 * pages as paging asks for them, exports the statement and opens a single row. Both paging and
 * export reuse the parameters of the first request, changing only what differs.
 */
import { useCallback, useEffect, useState } from 'react';
import { conditionalCall, isSmsi } from '@/api/channel';
import { usePaging } from '@/commons/helpers/usePaging';
import { askPermissions } from '@/platform/permissions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { PreparedRow } from './preProcessData';
import { type ExportFormat, exportToPDF, getDetails } from './statementActions';
import { isTotal, PAGE_COUNT, type ServerParams } from './statementRequest';
import { columnsOf } from './statementTypes';

/** The first page is in the slice already when the list opens. */
export function useStatementDetails(serverParams?: ServerParams) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const details = useAppSelector((state) => state.statement.details);
  const itemType = serverParams?.transactionType;

  const [isOffline, setOffline] = useState(false);
  useEffect(() => void isSmsi().then(setOffline), []);
  // Export needs a channel other than SMS and at least one row; the chart depends on the same
  // condition.
  const canExport = !isOffline && details.invoiceItems.length > 0;

  const paging = usePaging(
    serverParams?.pageCount ?? PAGE_COUNT,
    async (startIndex, isWanted) => {
      if (!serverParams) return 0;
      // Asked anew for each page, since isOffline is only read once, on mounting.
      if (await isSmsi()) return undefined;
      return (await dispatch(getDetails({ ...serverParams, clearCache: false, startIndex }, isWanted)))
        ?.length;
    },
    { hasFirstPage: true },
  );

  async function exportAs(format: ExportFormat) {
    const fields = columnsOf(itemType);
    // A type without columns stops here, before the customer is asked for storage permission.
    if (fields.length && (await askPermissions(['storage'])))
      dispatch(exportToPDF({ ...serverParams, clearCache: false, isExport: true, fields }, format));
  }

  const openRow = useCallback(
    (detailsItem: PreparedRow) =>
      conditionalCall(() => navigation.navigate('statementTransactionDetails', { detailsItem, itemType })),
    [navigation, itemType],
  );

  // The final fallback turns false and a null chart alike into undefined.
  return {
    details,
    chartData: (canExport && isTotal(itemType) && details.chartData) || undefined,
    canExport,
    exportAs,
    openRow,
    paging,
  };
}
