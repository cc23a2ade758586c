import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';
import { getOrders, getSpecifications, type Mode } from '../giftCardActions';

/** The orders can't be drawn without the frames. Those that are there will do, until fresh ones have come. */
const loadList =
  (type?: Mode): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!getState().gift.images.length) await dispatch(getSpecifications(type));
    await dispatch(getOrders(type));
    dispatch(getSpecifications(type)).catch(reportFault);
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
