import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';
import { getOrders, getSpecifications, type Mode } from '../giftCardActions';

/** The orders don't wait for their frames, which show once they have come. */
const loadList =
  (type?: Mode): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(getSpecifications(type)).catch(reportFault);
    await dispatch(getOrders(type));
  };

export function useOrders(type?: Mode) {
  const dispatch = useAppDispatch();
  const { giftCards, loading, serverError } = useAppSelector(({ gift }) => gift);
  const own = usePageLoad(() => dispatch(loadList(type)));

  return {
    orders: giftCards,
    isLoading: own.isLoading || loading,
    failure: own.failure || serverError,
    load: own.load,
  };
}
