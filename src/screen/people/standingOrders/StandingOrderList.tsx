/*
 * Lists the customer's standing orders and lets them be filtered, refreshed and added to. Loading,
 * paging and filtering come from `useStandingOrders`; this page turns its results into fields and
 * rows. Reaching the end of the list calls for more, and the plus button leads to the transfer
 * page.
 */
import { dayOf } from '@/bank/calendar';
import { digitsIn } from '@/bank/digits';
import { FilterList } from '@/commons/components/FilterList';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { RefreshableList } from '@/commons/ktv/RefreshableList';
import { beginTransfer } from '@/domain/pickers/chooseTransfer';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { FilteredPage } from './FilteredPage';
import { StandingOrderListItem } from './StandingOrderListItem';
import { useStandingOrders } from './useStandingOrders';

export default function StandingOrderList({
  navigation,
  route,
}: PageProps<'standingOrderList', { selectedAccount: { number: string } }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // A page opened from an account passes its number on to the hook; opened without one, it passes
  // undefined. What is left after the filter and the accounts is gathered in `orders`.
  const { filter, accountsList, ...orders } = useStandingOrders(route.params?.selectedAccount?.number);
  // The picker's years are Jalali: if the current one is 1403, it runs from 1398 to 1408.
  const { year } = dayOf(new Date(), 'jalali');

  // Makes the props that both account fields share. `name` picks the criterion that is read from
  // the draft and written back to it, so the two cannot be mixed up.
  const numberField = (name: 'filteredAccount' | 'filteredAccountDest', placeholder: string) => ({
    numeric: true,
    placeholder,
    input: filter.draft[name],
    // The text is passed through `digitsIn` before it reaches the draft, as the filter compares
    // with ASCII digits.
    onChangeText: (text: string) => filter.change({ [name]: digitsIn(text) }),
  });
  // Built once because it serves either the picker or the text field, whichever is shown below.
  const source = numberField('filteredAccount', t('StandingOrder.account'));

  function addOrder() {
    // The transfer is begun in the store before the page is opened, so that the page finds it
    // there.
    dispatch(beginTransfer('monazam'));
    navigation.navigate('transferScreen', { tabIndex: 'monazam' });
  }

  // An undefined `accountsList` keeps the filter button disabled. An empty array counts as
  // present: the filter opens, and the source account is typed instead of picked.
  return (
    <FilteredPage
      title={t('StandingOrder.standingOrder')}
      filter={filter}
      canFilter={!orders.isLoading && Boolean(accountsList)}
      fields={
        <>
          {accountsList?.length ? (
            <FilterList.FilterPicker
              {...source}
              pickerTitleText={source.placeholder}
              pickerList={accountsList}
            />
          ) : (
            <FilterList.FilterTextInput {...source} />
          )}
          <FilterList.FilterTextInput
            {...numberField('filteredAccountDest', t('StandingOrder.accountOrCardDest'))}
          />
        </>
      }
      dateLabel={t('StandingOrder.standingOrderDate')}
      days={{ startYear: year - 5, endYear: year + 5 }}
    >
      <RefreshableList
        data={orders.list}
        keyOf={({ standingOrderCode }) => standingOrderCode}
        renderItem={(item) => <StandingOrderListItem item={item} />}
        isLoading={orders.isLoading}
        failure={orders.failure}
        onRefresh={orders.refresh}
        onEndReached={orders.loadMore}
        refreshText={t('TransferScreen.updateList').trim()}
        emptyText={t('StandingOrder.emptyWarning')}
        contentStyle={{ paddingBottom: 80 }}
      />
      <FloatIcon icon="plus" position="right" onPress={addOrder} />
      {orders.dialog}
    </FilteredPage>
  );
}
