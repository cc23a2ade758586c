import { useEffect, useState } from 'react';
import { useFilter } from '@/commons/helpers/useFilter';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { getAccountList } from '@/domain/records/lists/accountsListActions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUserStandingOrderBills } from '@/state/selectors';
import { noOrderFilter, orderPasses } from './filters';
import { ANEW, getStandingOrderList, PAGE_SIZE } from './standingOrderActions';

/** The orders of one account, or without its number all. */
export function useStandingOrders(accountNumber?: string) {
  const dispatch = useAppDispatch();
  const orders = useAppSelector(selectUserStandingOrderBills);
  const { isLoading, showMore, ...list } = useAppSelector((state) => state.StandingOrderList);
  const filter = useFilter(noOrderFilter);
  const [accountsList, setAccountsList] = useState<string[]>();
  const opening = useOpeningLoad(() => dispatch(getStandingOrderList(ANEW)));
  const failure = list.failure || opening.failure;

  useEffect(() => {
    dispatch(getAccountList()).then(
      (accounts) => setAccountsList(accounts.map(({ number }) => number)),
      // The filter then takes a typed number.
      () => setAccountsList([]),
    );
  }, [dispatch]);

  // A page may hold none of the wanted orders, and then leaves nothing to scroll to the next one by.
  const isNarrowed = Boolean(accountNumber || filter.isApplied);
  const canLoadMore = showMore && !failure && !opening.isLoading;
  useEffect(() => {
    if (isNarrowed && canLoadMore && !isLoading) dispatch(getStandingOrderList());
  }, [isNarrowed, canLoadMore, isLoading, dispatch]);

  return {
    list: orders.filter(
      (order) =>
        (!accountNumber || order.accountNumber === accountNumber) && orderPasses(order, filter.applied),
    ),
    isLoading: opening.isLoading || isLoading || (isNarrowed && canLoadMore),
    failure,
    refresh: () =>
      opening.failure ? opening.load() : dispatch(getStandingOrderList(PAGE_SIZE, true)).then(opening.tell),
    loadMore: canLoadMore ? () => void dispatch(getStandingOrderList()).then(opening.tell) : undefined,
    filter,
    /** Nothing while they are being asked for. */
    accountsList,
    dialog: opening.dialog,
  };
}
