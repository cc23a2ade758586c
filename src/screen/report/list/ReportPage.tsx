/*
 * Lays out a report: header, paged list, filter button and whatever sheet or dialogs the caller
 * passes as children. The caller owns the data; the page takes loading, failure and filter state
 * from `list` and draws each row through `renderRow`. Scrolling reaches the paging through its
 * `triggers`.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList, type ViewStyle } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { Screen } from '@/commons/ktv/Screen';
import { cardShadowStyle, colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import type { ReportList } from './useReportList';

type Props<Item> = {
  title: string;
  list: ReportList;
  rows: Item[];
  renderRow: (row: Item, index: number) => ReactElement;
  /**
   * Stands below the failure text, which the page itself shows, so a caller need not repeat it.
   */
  footer: ReactElement | null;
  canFilter: boolean;
  /** The filter sheet, and dialogs. */
  children: ReactNode;
};

/**
 * The `id` serves as the row's key and so must be unique within `rows`. The text for an empty list
 * waits until loading has ended without a failure; otherwise a list that merely failed would claim
 * to have no entries.
 */
export function ReportPage<Item extends { id: number }>(props: Props<Item>) {
  const { title, list, rows, renderRow, footer, canFilter, children } = props;
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Screen>
      <BackHeader title={title} onBack={navigation.goBack} />
      <FlatList
        testID="reportList"
        tabIndex={0}
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => renderRow(item, index)}
        windowSize={5}
        {...list.paging.triggers}
        onEndReachedThreshold={1}
        ListEmptyComponent={
          list.paging.loading || list.paging.hasFailed ? null : (
            <EmptyComponent text={t('Reports.emptyWarning')} />
          )
        }
        ListFooterComponent={
          <>
            {list.paging.failure ? (
              <LoadFailure text={list.paging.failure} style={{ margin: 10, marginBottom: 0 }} />
            ) : null}
            {footer}
          </>
        }
        contentContainerStyle={{ paddingBottom: 64 }}
      />
      <FloatIcon
        disabled={!canFilter}
        badgeCount={list.filter.isApplied ? '-' : 0}
        onPress={list.filter.open}
      />
      {children}
    </Screen>
  );
}

/**
 * The frame for a row's card. Its outer margins separate the cards, so the list needs no
 * separators.
 */
export const reportCard: ViewStyle = {
  ...cardShadowStyle,
  minHeight: 110,
  gap: 8,
  marginTop: 10,
  marginHorizontal: 10,
  padding: 14,
  justifyContent: 'space-between',
  backgroundColor: colors.white,
};
