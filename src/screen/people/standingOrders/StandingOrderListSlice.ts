import type {
  StandingOrder,
  StandingOrderDetails,
  StandingOrderPayment,
  StandingOrders,
} from '@/api/answers/standingOrders';
import {
  DELETE_STANDING_ORDER_FROM_STORE,
  GET_STANDING_ORDER_HISTORY_LOADING,
  GET_STANDING_ORDER_HISTORY_SUCCESS,
  GET_STANDING_ORDER_LIST_FAILURE,
  GET_STANDING_ORDER_LIST_LOADING,
  GET_STANDING_ORDER_LIST_SUCCESS,
  RESET_STANDING_ORDER_LIST,
  VIEW_STANDING_ORDER_HISTORY_LOADING,
  VIEW_STANDING_ORDER_HISTORY_SUCCESS,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  infoList: [] as (StandingOrder & Owned)[],
  /** Until the bank has sent a page, an empty list says nothing. */
  isLoaded: false,
  isLoading: false,
  showMore: false,
  totalCount: -1,
  /** Why the last load has failed: then the next page is not asked for by itself. */
  failure: '',

  standingOrderDetails: {} as Partial<StandingOrderDetails>,
  history: [] as StandingOrderPayment[],

  /** The ticket of the latest request of each kind; only its answer is stored. */
  latest: {} as Record<string, number>,
};

type State = typeof initialState;
type Page = Owned & StandingOrders & { reset: boolean };

/** An order that is stored already keeps its place. */
function merged({ infoList: stored }: State, { infoList, uuid, reset }: Page) {
  const kept = reset ? stored.filter((order) => order.uuid !== uuid) : stored;
  const known = new Set(kept.flatMap((order) => (order.uuid === uuid ? order.standingOrderCode : [])));
  const added = infoList.filter(({ standingOrderCode: code }) => code && !known.has(code) && known.add(code));
  return [...kept, ...added.map((order) => ({ ...order, uuid }))];
}

export type Kind = 'list' | 'details' | 'history';

const nextTicket = ({ latest }: State, kind: Kind) => ({
  latest: { ...latest, [kind]: (latest[kind] ?? 0) + 1 },
});

export const StandingOrderList = sliceReducer(
  initialState,
  {
    [GET_STANDING_ORDER_LIST_LOADING]: (state) => ({
      ...nextTicket(state, 'list'),
      isLoading: true,
      failure: '',
    }),
    [RESET_STANDING_ORDER_LIST]: () => ({ infoList: [], isLoaded: false, showMore: false }),
    [GET_STANDING_ORDER_LIST_SUCCESS]: (state, page: Page) => ({
      infoList: merged(state, page),
      showMore: page.showMore,
      totalCount: page.totalCount,
      isLoaded: true,
      isLoading: false,
    }),
    [GET_STANDING_ORDER_LIST_FAILURE]: (_, failure: string) => ({ failure, isLoading: false }),
    [DELETE_STANDING_ORDER_FROM_STORE]: ({ infoList }, code: string) => ({
      infoList: infoList.filter(({ standingOrderCode }) => standingOrderCode !== code),
    }),

    // Despite their names, these two belong to the details.
    [VIEW_STANDING_ORDER_HISTORY_LOADING]: (state) => ({
      ...nextTicket(state, 'details'),
      standingOrderDetails: {},
    }),
    [VIEW_STANDING_ORDER_HISTORY_SUCCESS]: 'standingOrderDetails',

    [GET_STANDING_ORDER_HISTORY_LOADING]: (state) => ({
      ...nextTicket(state, 'history'),
      history: [],
    }),
    [GET_STANDING_ORDER_HISTORY_SUCCESS]: 'history',
  },
  { lasts: 'profile', keeps: ['infoList'] },
);
