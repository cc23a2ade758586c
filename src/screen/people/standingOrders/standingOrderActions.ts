/*
 * Reads standing orders from the bank and cancels them, leaving the results in the store. The list
 * grows by pages, although a request can only say how many orders it wants. Details and history
 * are reads of a single order. A cancellation runs through `operate`, and the order leaves the
 * stored list when `onDone` is called.
 */
import type { StandingOrders } from '@/api/answers/standingOrders';
import { bankApi } from '@/api/bankApi';
import type { StandingOrderKey } from '@/api/rows/reports';
import { operate, receiptOf } from '@/domain/operation/operate';
import {
  DELETE_STANDING_ORDER_FROM_STORE,
  GET_STANDING_ORDER_LIST_FAILURE,
  GET_STANDING_ORDER_LIST_LOADING,
  GET_STANDING_ORDER_LIST_SUCCESS,
  RESET_STANDING_ORDER_LIST,
} from '@/state/actionTypes';
import { attempt, messageOf, wordsOf } from '@/state/askBank';
import { defineRead } from '@/state/defineRead';
import { selectUserStandingOrderBills, selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';
import { cancellationRows } from './orderRows';

export const PAGE_SIZE = 20;

/** As a count: the list is emptied, and its first page asked for. */
export const ANEW = -1;

/** Without `reset` it asks for a further page, one at a time. */
export const getStandingOrderList =
  (count = PAGE_SIZE, reset = false): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const isFurtherPage = count !== ANEW && !reset;
    // Reaching the end of the list twice must not ask twice. A reload is not held back by this: it
    // starts although an earlier request is still on its way.
    if (isFurtherPage && getState().StandingOrderList.isLoading) return undefined;
    if (count === ANEW) dispatch({ type: RESET_STANDING_ORDER_LIST });
    // Read before the request, so the page is stored for the owner who was selected when it was
    // asked for.
    const uuid = selectUUID(getState());
    // A reload compares with nothing, so any order that has a code counts as new.
    const stored = isFurtherPage ? selectUserStandingOrderBills(getState()) : [];
    const known = new Set(stored.map(({ standingOrderCode }) => standingOrderCode));
    // An order without a code is no news, as the store would skip it too.
    const bringsNews = ({ infoList }: StandingOrders) =>
      Boolean(infoList?.some(({ standingOrderCode: code }) => code && !known.has(code)));

    // The request knows no offset. Where the bank repeats its first page, a longer one reaches further.
    async function ask() {
      // `ANEW` is a mark, not an amount, and is replaced by the page size before it can reach the
      // bank.
      const answer = await bankApi.getStandingOrderList(count === ANEW ? PAGE_SIZE : count);
      // A second request needs three things: success, a promise of more, and no unknown order. A
      // refusal or a final page is returned as it is.
      const isRepeated = answer.data.isSuccessful && answer.data.showMore && !bringsNews(answer.data);
      // With 20 orders known, 40 are asked for; with 4 known, 24.
      return isRepeated ? bankApi.getStandingOrderList(known.size + PAGE_SIZE) : answer;
    }

    // `showMore` also needs news; otherwise a bank that keeps promising more would be asked again
    // without end. `reset` is false for `ANEW`, whose list has been emptied beforehand. The ticket
    // tells `attempt` which request is the latest.
    return dispatch(
      attempt(
        [GET_STANDING_ORDER_LIST_LOADING, GET_STANDING_ORDER_LIST_SUCCESS, GET_STANDING_ORDER_LIST_FAILURE],
        ask,
        (page) => ({
          infoList: page.infoList ?? [],
          showMore: page.showMore && bringsNews(page),
          totalCount: page.totalCount,
          uuid,
          reset,
        }),
        messageOf,
        (state) => state.StandingOrderList.ticket,
      ),
    );
  };

export const getHistory = defineRead({
  field: 'standingOrderHistory',
  select: (state) => state.StandingOrderList.standingOrderHistory,
  ask: (order: StandingOrderKey) => bankApi.getStandingOrderHistory(order),
  // A missing history becomes an empty list, which differs from the undefined answer of a read not
  // yet done.
  pick: ({ history }) => history ?? [],
  refusalText: messageOf,
});

export const getStandingOrderDetails = defineRead({
  field: 'standingOrderDetails',
  select: (state) => state.StandingOrderList.standingOrderDetails,
  // Despite the method's name, this request brings the details; the payments come from
  // `getStandingOrderHistory`.
  ask: (order: StandingOrderKey) => bankApi.viewStandingOrderHistory(order),
  pick: (details) => details,
  refusalText: wordsOf,
});

/**
 * The payload is the bare code, as the slice's handler expects.
 */
const deleteStandingOrderFromStore = (code: string) => ({
  type: DELETE_STANDING_ORDER_FROM_STORE,
  payload: code,
});

/**
 * The order is taken out of the store in `onDone`, not when the request is sent. One whose
 * cancellation still waits for a signature therefore stays in the list.
 */
export const cancelStandingOrder = (order: StandingOrderKey) =>
  operate(
    {
      type: 'cancelStandingOrder',
      name: 'StandingOrder.cancelStandingOrder',
      unknownText: 'common.standingOrderUnknown',
      send: () => bankApi.cancelStandingOrder(order),
      readReceipt: receiptOf('cancelStandingOrder'),
      // The same rows that the customer saw when agreeing.
      ownRows: () => cancellationRows(order),
    },
    { onDone: (dispatch) => dispatch(deleteStandingOrderFromStore(order.standingOrderCode)) },
  );
