/*
 * A slice with an empty list of owned entries and no handlers.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  list: [] as Owned[],
};

export const newCardLessCash = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['list'] });
