/*
 * Lists the issued tickets and leads to their details, their cancellation and the issuing of a new
 * one. Loading writes to the store and the page reads from there; the tickets then pass the test
 * of their action code and the customer's filter before they are shown. The filter sheet works on
 * the same filter object.
 */
import { useFilter, useFound } from '@/commons/helpers/useFilter';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { RefreshableList } from '@/commons/ktv/RefreshableList';
import { Screen } from '@/commons/ktv/Screen';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { getCardsList } from '@/domain/records/lists/cardsListActions';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserCardLessCashList } from '@/state/selectors';
import { reportFault } from '@/state/workers';
import { getCardlessCashList } from './cardLessCashListActions';
import { noFilter, passes } from './filterTickets';
import { ListItem } from './ListItem';
import { TicketFilter } from './TicketFilter';

/** The tickets that the customer has issued. */
export default function CardLessCashList({ navigation }: PageProps<'cardLessCash'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Compared as text, so both 0 and '0' pass. A ticket with another code, or with none, is left
  // out before the filter sees it.
  const tickets = useAppSelector(selectUserCardLessCashList).filter(
    ({ actionCode }) => String(actionCode) === '0',
  );
  const filter = useFilter(noFilter);
  const filteredList = useFound(tickets, filter, passes);

  // Only this load drives the list's loading state, failure and dialog. A failure to load the
  // cards goes to `reportFault` instead, and the tickets show regardless.
  const { isLoading, failure, load, dialog } = useOpeningLoad(() => dispatch(getCardlessCashList()));
  // Without the cards the filter takes a typed number.
  useOnOpen(() => dispatch(getCardsList()).catch(reportFault));

  // The rows are keyed by trace number, which the slice keeps unique. The filter button is off
  // during a load and when there are no tickets, unless a filter is applied. The sheet gets the
  // tickets from before the filter, so its status choices don't shrink as the filter narrows the
  // list.
  return (
    <Screen>
      <BackHeader title={t('CardLessCash.cardLessCashReceiptList')} onBack={navigation.goBack} />
      <RefreshableList
        data={filteredList}
        keyOf={({ traceNumber }) => traceNumber}
        renderItem={(data) => (
          <ListItem
            ticket={data}
            onPressInfo={() => navigation.navigate('cardLessCashReceipt', { data })}
            onPressCancel={() => navigation.navigate('cancelReceipt', { data })}
          />
        )}
        isLoading={isLoading}
        failure={failure}
        onRefresh={load}
        refreshText={t('CardLessCash.updateList')}
        emptyText={t(filter.isApplied ? 'CardLessCash.emptyFilterWarning' : 'CardLessCash.emptyWarning')}
        // Ends above the floating buttons.
        contentStyle={{ paddingBottom: 80 }}
      />
      <FloatIcon icon="plus" position="right" onPress={() => navigation.navigate('newCardlessCash')} />
      <FloatIcon
        badgeCount={filter.isApplied ? 1 : 0}
        disabled={isLoading || !(tickets.length || filter.isApplied)}
        onPress={filter.open}
      />
      <TicketFilter filter={filter} tickets={tickets} />
      {dialog}
    </Screen>
  );
}
