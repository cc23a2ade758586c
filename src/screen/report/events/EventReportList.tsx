/*
 * Joins the event data of `useEventReport` to the shared report page and filter sheet. The hook
 * supplies sorted rows, paging and the number of new events; the description field writes into the
 * same filter draft as the sheet's other fields.
 */
import { FilterList } from '@/commons/components/FilterList';
import { PagingFooter } from '@/commons/ktv/PagingFooter';
import { useTranslation } from '@/i18n';
import { ReportFilterSheet } from '../list/ReportFilterSheet';
import { ReportPage } from '../list/ReportPage';
import { EventReportItem } from './EventReportItem';
import { useEventReport } from './useEventReport';

/** What the bank has noted of the customer's doings, the newest first. */
export default function EventReportList() {
  // Rows come newest first, so the new ones are simply the first: with `newItemsCount` 3, rows 0,
  // 1 and 2 get the badge.
  const { t } = useTranslation();
  const { list, events, newItemsCount, types } = useEventReport();
  return (
    <ReportPage
      title={t('Reports.eventsReport')}
      list={list}
      rows={events}
      renderRow={(event, index) => <EventReportItem event={event} isNew={index < newItemsCount} />}
      footer={<PagingFooter {...list.paging} />}
      canFilter={!list.paging.loading}
    >
      <ReportFilterSheet
        filter={list.filter}
        types={types}
        typeLabel={t('Reports.operationType')}
        showsPeriod
      >
        <FilterList.FilterTextInput
          input={list.filter.draft.description ?? ''}
          onChangeText={(description) => list.filter.change({ description })}
          placeholder={t('Reports.description')}
        />
      </ReportFilterSheet>
    </ReportPage>
  );
}
