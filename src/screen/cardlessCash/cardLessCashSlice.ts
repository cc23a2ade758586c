/*
 * Builds a reducer around one empty card list, named under `keeps`.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  cardItems: [] as Owned[],
};

export const cardLessCash = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['cardItems'] });
