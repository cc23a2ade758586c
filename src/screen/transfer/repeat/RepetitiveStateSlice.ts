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

const SATNA = 'satna';

/** Only Satna entries have this `type`. */
export type RepeatEntry = RepeatTransfer & Owned & { type?: string };

/** Between accounts, between banks, and between cards. */
const listOfKind = { h2h: 'accTransfers', b2b: 'beyneBanki', c2c: 'cardTransfers' } as const;
export type RepeatKind = keyof typeof listOfKind;

/** What one service has answered. */
type Listed = Owned & { kind: RepeatKind; isSatna: boolean; entries: RepeatTransfer[] };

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
    [GET_REPETETIVE_SUCCESS]: (state, { kind, isSatna, uuid, entries }: Listed) => {
      const list = state[listOfKind[kind]];
      const listed = entries.map((entry) => ({ ...entry, uuid, ...(isSatna && { type: SATNA }) }));
      const shown = list.filter((one) => one.uuid === uuid);
      // Satna and Paya share a list, and may come alone.
      const others = shown.filter((one) => (one.type === SATNA) !== isSatna);
      const [satna, rest] = isSatna ? [listed, others] : [others, listed];
      const all = [...satna, ...rest.filter(({ id }) => !satna.some((one) => one.id === id))];
      // What is on show keeps its place, lest a tap repeat or delete another transfer.
      const kept = shown.flatMap(({ id }) => all.filter((one) => one.id === id));
      return {
        [listOfKind[kind]]: replaceEntries(list, { uuid, entries: [...new Set([...kept, ...all])] }),
      };
    },
    [DELETE_REPETETIVE_LOADING]: () => ({ deleteLoading: true }),
    [DELETE_REPETETIVE_SUCCESS]: (state, { type, id }: { type: RepeatKind; id: number }) => ({
      [listOfKind[type]]: state[listOfKind[type]].filter((entry) => entry.id !== id),
      deleteLoading: false,
    }),
    [DELETE_REPETETIVE_FAILED]: () => ({ deleteLoading: false }),
  },
  { lasts: 'profile', keeps: ['accTransfers', 'beyneBanki', 'cardTransfers'] },
);
