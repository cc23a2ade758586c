import type {
  StandingOrder,
  StandingOrderDetails,
  StandingOrderPayment,
  StandingOrders,
} from '../../../api/answers/standingOrders';
import * as types from '../../../state/actionTypes';
import type { Owned } from '../../../state/selectors';
import { sliceReducer } from '../../../state/sliceReducer';

const initialState = {
  infoList: [] as (StandingOrder & Owned)[],
  /** Until the bank has sent a page, an empty list says nothing. */
  isLoaded: false,
  isLoading: false,
  showMore: false,
  totalCount: -1,
  /** Outlasts the dialog: a page that has failed is not asked for again by itself. */
  hasFailed: false,
  error: '',

  standingOrderDetails: {} as Partial<StandingOrderDetails>,
  getStandingOrderDetailsLoading: false,
  getStandingOrderDetailsServerError: '',

  /** Nothing until the bank has sent it. */
  history: undefined as StandingOrderPayment[] | undefined,
  historyLoading: false,
  historyError: '',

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
    [types.GET_STANDING_ORDER_LIST_LOADING]: (state) => ({
      ...nextTicket(state, 'list'),
      isLoading: true,
      hasFailed: false,
    }),
    [types.RESET_STANDING_ORDER_LIST]: () => ({ infoList: [], isLoaded: false, showMore: false }),
    [types.GET_STANDING_ORDER_LIST_SUCCESS]: (state, page: Page) => ({
      infoList: merged(state, page),
      showMore: page.showMore,
      totalCount: page.totalCount,
      isLoaded: true,
      isLoading: false,
    }),
    [types.GET_STANDING_ORDER_LIST_FAILURE]: (_, error: string) => ({
      error,
      hasFailed: true,
      isLoading: false,
    }),
    [types.GET_STANDING_ORDER_LIST_HIDE_MODAL]: () => ({ error: '' }),
    [types.DELETE_STANDING_ORDER_FROM_STORE]: ({ infoList }, code: string) => ({
      infoList: infoList.filter(({ standingOrderCode }) => standingOrderCode !== code),
    }),

    // Despite their names, these four belong to the details.
    [types.VIEW_STANDING_ORDER_HISTORY_LOADING]: (state) => ({
      ...nextTicket(state, 'details'),
      standingOrderDetails: {},
      getStandingOrderDetailsLoading: true,
      getStandingOrderDetailsServerError: '',
    }),
    [types.VIEW_STANDING_ORDER_HISTORY_SUCCESS]: (_, standingOrderDetails: StandingOrderDetails) => ({
      standingOrderDetails,
      getStandingOrderDetailsLoading: false,
    }),
    [types.VIEW_STANDING_ORDER_HISTORY_FAILURE]: (_, text: string) => ({
      getStandingOrderDetailsServerError: text,
      getStandingOrderDetailsLoading: false,
    }),
    [types.VIEW_STANDING_ORDER_HISTORY_HIDE_ERROR]: () => ({ getStandingOrderDetailsServerError: '' }),

    [types.GET_STANDING_ORDER_HISTORY_LOADING]: (state) => ({
      ...nextTicket(state, 'history'),
      history: undefined,
      historyLoading: true,
      historyError: '',
    }),
    [types.GET_STANDING_ORDER_HISTORY_SUCCESS]: (_, history: StandingOrderPayment[]) => ({
      history,
      historyLoading: false,
    }),
    [types.GET_STANDING_ORDER_HISTORY_FAILURE]: (_, historyError: string) => ({
      historyError,
      historyLoading: false,
    }),
    [types.HIDE_STANDING_ORDER_HISTORY_MODAL]: () => ({ historyError: '' }),
  },
  { lasts: 'profile', keeps: ['infoList'] },
);
