/*
 * Shows past operations on the shared report page and opens the receipt of the one pressed.
 * `useReprint` supplies the rows, the id of the receipt being opened and the text of a failure,
 * which appears in a dialog over the list.
 */
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { useTranslation } from '@/i18n';
import { ReportFilterSheet } from '../list/ReportFilterSheet';
import { ReportPage } from '../list/ReportPage';
import { ReprintItem } from './ReprintItem';
import { useReprint } from './useReprint';

/** Past operations, each of which opens its receipt again. */
export default function Reprint() {
  const { t } = useTranslation();
  const { list, receipts, types, openingId, open, failure, dismiss } = useReprint();
  // The filter button also works while a filter is applied that leaves no rows; otherwise the
  // customer could not get back to the sheet to remove it.
  return (
    <ReportPage
      title={t('Reprint.reprintReceipt')}
      list={list}
      rows={receipts}
      renderRow={(entry) => (
        <ReprintItem entry={entry} isOpening={entry.id === openingId} onOpen={() => open(entry)} />
      )}
      footer={
        <ListFooterComponent
          text={t('TransferScreen.updateList')}
          loading={Boolean(list.paging.loading)}
          onPress={list.refresh}
        />
      }
      canFilter={list.filter.isApplied || receipts.length > 0}
    >
      <ReportFilterSheet filter={list.filter} types={types} typeLabel={t('Statement.transactionType')} />
      <FailureDialog text={failure} onDismiss={dismiss} />
    </ReportPage>
  );
}
