/*
 * Holds the repeats, a flag for a running deletion, and the card and mobile number chosen for a
 * new ticket. The handlers return just the fields that they change, and only the list is named in
 * `keeps`.
 */
import type { RepeatTickets } from '@/api/answers/cardlessCash';
import { type OwnEntries, replaceEntries } from '@/domain/pickers/savedEntries';
import {
  DELETE_REPETITIVE_CARD_LESS_CASH_FAILURE,
  DELETE_REPETITIVE_CARD_LESS_CASH_LOADING,
  DELETE_REPETITIVE_CARD_LESS_CASH_SUCCESSFUL,
  GET_REPETITIVE_CARD_LESS_SUCCESSFUL,
  SELECT_CARD_REQ_CARD_LESS_CASH,
  SELECT_MOBILE_NUMBER_CARD_LESS_CASH,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

/**
 * The bank's entry together with the owner's mark that `getRepetitiveList` adds.
 */
export type CardlessRepeatItem = RepeatTickets['list'][number] & Owned;

const initialState = {
  list: [] as CardlessRepeatItem[],
  deleteRepLoading: false,
  selectedMobileNumber: '',
  selectedCard: {} as { number?: string },
};

type State = typeof initialState;

/** The choices for a new ticket, and the requests that the bank offers again. */
export const newCardLessCash = sliceReducer(
  initialState,
  {
    [GET_REPETITIVE_CARD_LESS_SUCCESSFUL]: (state, own: OwnEntries<CardlessRepeatItem>) => ({
      list: replaceEntries(state.list, own),
    }),
    [DELETE_REPETITIVE_CARD_LESS_CASH_LOADING]: () => ({ deleteRepLoading: true }),
    // Removes by id, so an id that is no longer in the list changes nothing but the flag.
    [DELETE_REPETITIVE_CARD_LESS_CASH_SUCCESSFUL]: ({ list }, id: number) => ({
      list: list.filter((item) => item.id !== id),
      deleteRepLoading: false,
    }),
    // A failed deletion leaves the list as it was.
    [DELETE_REPETITIVE_CARD_LESS_CASH_FAILURE]: () => ({ deleteRepLoading: false }),
    [SELECT_MOBILE_NUMBER_CARD_LESS_CASH]: (_, { mobileNumber }: { mobileNumber: string }) => ({
      selectedMobileNumber: mobileNumber,
    }),
    // An empty card object clears the choice, which is why `number` is optional.
    [SELECT_CARD_REQ_CARD_LESS_CASH]: (_, { card }: { card: State['selectedCard'] }) => ({
      selectedCard: card,
    }),
  },
  { lasts: 'profile', keeps: ['list'] },
);
