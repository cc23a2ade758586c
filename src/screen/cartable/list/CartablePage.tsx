/*
 * Shows one list of workflow items together with the filter that narrows it. The parent hands in
 * the items, states, paging and press handlers, so the filter is what this page keeps for itself.
 * Each render runs the loaded items through `passes` with the applied filter, while the sheet
 * edits the draft of that same filter. During a first load or after a failure, the update control
 * takes the place of the list, and both of them call `paging.loadMore`.
 */
import { FlatList, View } from 'react-native';
import type { WorkflowItem } from '@/api/answers/cartable';
import { useFilter } from '@/commons/helpers/useFilter';
import type { usePaging } from '@/commons/helpers/usePaging';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { useTranslation } from '@/i18n';
import type { CartableStateItem } from '../cartableSlice';
import { CartableItem, type ItemPresses } from './CartableItem';
import { FilterSheet } from './FilterSheet';
import { type Filter, passes } from './filter';

type Props = {
  isHistory?: boolean;
  data: WorkflowItem[];
  states: CartableStateItem[];
  paging: ReturnType<typeof usePaging>;
  presses: ItemPresses;
};

/** One tab of the cartable. Its filter works on the phone, on the items that have been loaded. */
export function CartablePage({ isHistory = false, data, states, paging, presses }: Props) {
  const { t, language } = useTranslation();
  const filter = useFilter<Filter>({});
  // Just the first load hides the list. While a later page loads the list stays mounted, so the
  // reader keeps their place.
  const isBusy = paging.loading === 'first';
  // Built from all loaded items and not from the filtered ones, so choosing one type doesn't take
  // the others out of the picker. The set drops repeats: Paya, Paya, Bill offers two types.
  const serviceNames = [...new Set(data.map(({ serviceName }) => serviceName))];

  return (
    <View style={{ flex: 1 }}>
      {paging.failure ? <LoadFailure text={paging.failure} style={{ margin: 10, marginBottom: 0 }} /> : null}
      {paging.failure || isBusy ? (
        <ListFooterComponent text={t('main.updateList')} loading={isBusy} onPress={paging.loadMore} />
      ) : (
        <FlatList
          testID={isHistory ? 'historyList' : 'cartableList'}
          data={data.filter((item) => passes(item, filter.applied, language))}
          keyExtractor={({ workflowRunId }) => String(workflowRunId)}
          renderItem={({ item }) => <CartableItem item={item} isHistory={isHistory} {...presses} />}
          onEndReached={paging.loadMore}
          onEndReachedThreshold={2}
          ListEmptyComponent={<EmptyComponent text={t('Statement.emptyChart')} />}
          contentContainerStyle={{ padding: 16, paddingBottom: 80, gap: 12 }}
        />
      )}
      <FloatIcon
        position="right"
        disabled={!filter.isApplied && !data.length}
        badgeCount={filter.isApplied ? '-' : 0}
        onPress={filter.open}
      />
      <FilterSheet
        filter={filter}
        states={states}
        transactionTypes={serviceNames.map((name) => ({ key: name, title: name }))}
      />
    </View>
  );
}
