import type { CardlessTicket } from '@/api/answers/cardlessCash';
import {
  CARD_LESS_CASH_HIDE_ERROR,
  GET_CARD_LESS_CASH_LIST_FAILURE,
  GET_CARD_LESS_CASH_LIST_SUCCESSFUL,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  cardItems: [] as (CardlessTicket & Owned)[],
  /** The last failure, until the customer has read it. */
  serverError: '',
};

type State = typeof initialState;

/** The tickets that have been issued. */
export const cardLessCash = sliceReducer(
  initialState,
  {
    [GET_CARD_LESS_CASH_LIST_SUCCESSFUL]: (state, { uuid, cardItems }: Owned & Pick<State, 'cardItems'>) => ({
      cardItems: [...cardItems, ...state.cardItems.filter((ticket) => ticket.uuid !== uuid)].filter(
        ({ traceNumber }, place, all) => all.findIndex((one) => one.traceNumber === traceNumber) === place,
      ),
    }),
    [GET_CARD_LESS_CASH_LIST_FAILURE]: 'serverError',
    [CARD_LESS_CASH_HIDE_ERROR]: () => ({ serverError: '' }),
  },
  { lasts: 'profile', keeps: ['cardItems'] },
);
