/*
 * Stores the standing orders page by page, along with the details and payments of the order looked
 * at last. Loading, success and failure of a list request arrive as separate actions, and each
 * changes just its own fields. Orders carry the `uuid` of their owner, so those of several owners
 * can lie in one list.
 */
import type {
  StandingOrder,
  StandingOrderDetails,
  StandingOrderPayment,
  StandingOrders,
} from '@/api/answers/standingOrders';
import {
  DELETE_STANDING_ORDER_FROM_STORE,
  GET_STANDING_ORDER_LIST_FAILURE,
  GET_STANDING_ORDER_LIST_LOADING,
  GET_STANDING_ORDER_LIST_SUCCESS,
  RESET_STANDING_ORDER_LIST,
} from '@/state/actionTypes';
import { readHandlers, unasked } from '@/state/defineRead';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

/**
 * Spread into both the initial state and the handlers, so a read's field and its handlers cannot
 * drift apart. The keys match the `field` names given to `defineRead`.
 */
const ofOneOrder = {
  standingOrderDetails: unasked<Partial<StandingOrderDetails>>(),
  standingOrderHistory: unasked<StandingOrderPayment[]>(),
};

/**
 * `totalCount` is -1 until a page has been stored.
 */
const initialState = {
  ...ofOneOrder,
  infoList: [] as (StandingOrder & Owned)[],
  isLoading: false,
  showMore: false,
  totalCount: -1,
  /** Why the last load has failed: then the next page is not asked for by itself. */
  failure: '',
  /** Counts the requests: only the answer to the latest is stored. */
  ticket: 0,
};

type State = typeof initialState;
/**
 * What the success action carries. `reset` says whether the page replaces its owner's orders or
 * joins them.
 */
type Page = Owned & StandingOrders & { reset: boolean };

/** An order that is stored already keeps its place. */
function merged({ infoList: stored }: State, { infoList, uuid, reset }: Page) {
  // A reset drops the orders of this owner alone and leaves the others'.
  const kept = reset ? stored.filter((order) => order.uuid !== uuid) : stored;
  // Codes are gathered for this owner only: another owner's order with the same code does not hide
  // a new one.
  const known = new Set(kept.flatMap((order) => (order.uuid === uuid ? order.standingOrderCode : [])));
  // `add` returns the set, which is truthy, so a code also counts as known for the rest of the
  // page. With A and B stored, a page of B, C, C adds one C; an order without a code is skipped.
  const added = infoList.filter(({ standingOrderCode: code }) => code && !known.has(code) && known.add(code));
  return [...kept, ...added.map((order) => ({ ...order, uuid }))];
}

export const StandingOrderList = sliceReducer(
  initialState,
  {
    ...readHandlers(ofOneOrder),
    [GET_STANDING_ORDER_LIST_LOADING]: ({ ticket }) => ({ ticket: ticket + 1, isLoading: true, failure: '' }),
    // Empties the list for all owners, unlike a page with `reset`.
    [RESET_STANDING_ORDER_LIST]: () => ({ infoList: [], showMore: false }),
    [GET_STANDING_ORDER_LIST_SUCCESS]: (state, page: Page) => ({
      infoList: merged(state, page),
      showMore: page.showMore,
      totalCount: page.totalCount,
      isLoading: false,
    }),
    // The orders loaded so far stay, and so does `showMore`.
    [GET_STANDING_ORDER_LIST_FAILURE]: (_, failure: string) => ({ failure, isLoading: false }),
    [DELETE_STANDING_ORDER_FROM_STORE]: ({ infoList }, code: string) => ({
      infoList: infoList.filter(({ standingOrderCode }) => standingOrderCode !== code),
    }),
  },
  { lasts: 'profile', keeps: ['infoList'] },
);
