/*
 * Shows the result of a statement request: a chart and totals as the list's header, then the rows,
 * with filtering, paging and export. useStatementDetails supplies the rows and the actions, from
 * the request in the route. The filter state is created here and shared by the floating button,
 * the filter sheet and the search over the loaded rows. Row positions are computed, not measured,
 * so the header's height has to be known.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFilter, useFound } from '@/commons/helpers/useFilter';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DropDown } from '@/commons/ktv/DropDown';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { PagingFooter } from '@/commons/ktv/PagingFooter';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { cardShadowStyle, themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { ChartCard } from '../chart/ChartCard';
import { DetailItem, ROW_STEP } from './DetailItem';
import { StatementFailure } from './StatementFailure';
import { type Criteria, matches, StatementFilter } from './StatementFilter';
import type { StatementRequest } from './statementRequest';
import { Totals } from './Totals';
import { useStatementDetails } from './useStatementDetails';

export default function StatementDetails({
  navigation,
  route,
}: PageProps<'statementDetails', StatementRequest>) {
  const { t, isRtl } = useTranslation();
  // Without route params the request is an empty object, and useStatementDetails gets undefined as
  // serverParams.
  const request = route.params ?? {};
  const { details, chartData, canExport, exportAs, openRow, paging } = useStatementDetails(
    request.serverParams,
  );
  const isExporting = useAppSelector((state) => state.statement.exportLoading);
  const filter = useFilter<Criteria>({});
  // Filters the rows loaded so far. The totals still get the unfiltered details.
  const filteredList = useFound(details.invoiceItems, filter, matches);
  // Zero until the header is laid out, and set again when its height changes, as when the chart
  // appears. With a header of 300, row 2 starts at 300 + 2 * 144 = 588. Leaving the header out
  // would shift each computed position by its height, and the list would draw the wrong rows.
  const [headHeight, setHeadHeight] = useState(0);

  const exports = [
    { title: t('Statement.getPdf'), onPress: () => exportAs('pdf') },
    { title: t('Statement.getExcel'), onPress: () => exportAs('excel') },
  ];
  // The filter button looks at the unfiltered rows, so a filter that matches nothing can still be
  // opened and changed. Its badge is 1 for any applied filter, not the number of criteria. Keys
  // are positions, which suits rows that keep no state. The veil comes last so that it covers the
  // list and the button during an export; the header lies outside it, so going back remains
  // possible.
  return (
    <Screen>
      <BackHeader
        title={t('Reports.statement')}
        onBack={navigation.goBack}
        end={
          canExport && (
            <DropDown
              icon="download"
              size={24}
              data={exports}
              disable={isExporting}
              revert={isRtl}
              dropdownTopOffset={52}
              style={{ margin: 8 }}
            />
          )
        }
      />
      <View style={styles.page}>
        <FlatList
          testID="statementRows"
          data={filteredList}
          renderItem={({ item }) => <DetailItem row={item} onPress={openRow} />}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ index, length: ROW_STEP, offset: headHeight + index * ROW_STEP })}
          ListHeaderComponent={
            <View
              onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}
              style={{ paddingTop: 10 }}
            >
              {chartData && <ChartCard data={chartData} />}
              <Totals details={details} request={request} />
            </View>
          }
          ListEmptyComponent={<EmptyComponent text={t('TransferScreen.emptyFilterWarning')} />}
          ListFooterComponent={<PagingFooter {...paging} loading={undefined} style={cardShadowStyle} />}
          {...paging.triggers}
          onEndReachedThreshold={1}
          initialNumToRender={8}
          windowSize={7}
          contentContainerStyle={styles.list}
        />
        <FloatIcon
          disabled={!details.invoiceItems.length}
          badgeCount={filter.isApplied ? 1 : 0}
          onPress={filter.open}
        />
        <StatementFilter filter={filter} rows={details.invoiceItems} />
        {isExporting && (
          <View style={styles.veil}>
            <Spinner name={t('main.pleaseWait')} />
          </View>
        )}
      </View>
      <StatementFailure />
    </Screen>
  );
}

/**
 * The veil fills the page view, not the screen, and is partly transparent so the rows show
 * through.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.background },
  // Ends above the floating button.
  list: { paddingHorizontal: 12, paddingBottom: 70 },
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#FFFFFFB0' },
});
