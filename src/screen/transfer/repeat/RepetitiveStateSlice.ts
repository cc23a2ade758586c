import type { RepeatTransfer } from '@/api/answers/transfers';
import { replaceEntries } from '@/domain/pickers/savedEntries';
import {
  DELETE_REPETETIVE_FAILED,
  DELETE_REPETETIVE_LOADING,
  DELETE_REPETETIVE_SUCCESS,
  GET_REPETETIVE_SUCCESS,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

/** Only Satna entries have a `type`. */
export type RepeatEntry = RepeatTransfer & Owned & { type?: string };

/** Between accounts, between banks, and between cards. */
const listOfKind = { h2h: 'accTransfers', b2b: 'beyneBanki', c2c: 'cardTransfers' } as const;
export type RepeatKind = keyof typeof listOfKind;
export type RepeatLists = Record<(typeof listOfKind)[RepeatKind], RepeatEntry[]>;

const initialState = {
  accTransfers: [] as RepeatEntry[],
  beyneBanki: [] as RepeatEntry[],
  cardTransfers: [] as RepeatEntry[],
  deleteLoading: false,
};

/** The transfers that the bank offers again. */
export const RepetitiveState = sliceReducer(
  initialState,
  {
    [GET_REPETETIVE_SUCCESS]: (state, { uuid, ...lists }: RepeatLists & Owned) => ({
      accTransfers: replaceEntries(state.accTransfers, { uuid, entries: lists.accTransfers }),
      beyneBanki: replaceEntries(state.beyneBanki, { uuid, entries: lists.beyneBanki }),
      cardTransfers: replaceEntries(state.cardTransfers, { uuid, entries: lists.cardTransfers }),
    }),
    [DELETE_REPETETIVE_LOADING]: () => ({ deleteLoading: true }),
    [DELETE_REPETETIVE_SUCCESS]: (state, { type, id }: { type: RepeatKind; id: number }) => ({
      [listOfKind[type]]: state[listOfKind[type]].filter((entry) => entry.id !== id),
      deleteLoading: false,
    }),
    [DELETE_REPETETIVE_FAILED]: () => ({ deleteLoading: false }),
  },
  { lasts: 'profile', keeps: ['accTransfers', 'beyneBanki', 'cardTransfers'] },
);
