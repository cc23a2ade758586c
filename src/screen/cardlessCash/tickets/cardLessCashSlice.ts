/*
 * Keeps the issued tickets of several owners in one list.
 */
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { GET_CARD_LESS_CASH_LIST_SUCCESSFUL } from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  cardItems: [] as (CardlessTicket & Owned)[],
};

type State = typeof initialState;

/** The tickets that have been issued. */
export const cardLessCash = sliceReducer(
  initialState,
  {
    // Drops the owner's old tickets and puts the new ones first. Of two with the same trace number
    // the earlier stays, so a fresh ticket wins over a kept one.
    [GET_CARD_LESS_CASH_LIST_SUCCESSFUL]: (state, { uuid, cardItems }: Owned & Pick<State, 'cardItems'>) => ({
      cardItems: [...cardItems, ...state.cardItems.filter((ticket) => ticket.uuid !== uuid)].filter(
        ({ traceNumber }, place, all) => all.findIndex((one) => one.traceNumber === traceNumber) === place,
      ),
    }),
  },
  { lasts: 'profile', keeps: ['cardItems'] },
);
