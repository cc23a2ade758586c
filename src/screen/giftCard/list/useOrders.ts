/*
 * Loads orders and catalogue for one mode and gives the page the stored list with a joint loading
 * and failure state.
 */
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { soon } from '@/state/soon';
import { reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';
import { getOrders, getSpecifications, type Mode } from '../giftCardActions';

/** Without the catalogue an order has neither picture nor amount, and could be handed over like that. */
const loadList =
  (type?: Mode): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Started before the orders are awaited, so the two requests overlap. The catch keeps a failed
    // catalogue from failing the list.
    const catalogue = soon(dispatch(getSpecifications(type)).catch(reportFault));
    await dispatch(getOrders(type));
    const { giftCards, images } = getState().gift;
    // Waits only if there are orders to draw and no images in the store yet.
    if (giftCards.length && !images.length) await catalogue;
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
