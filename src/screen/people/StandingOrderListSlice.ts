/*
 * Sets up a slice whose list starts empty, with no action handlers of its own.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  infoList: [] as Owned[],
};

export const StandingOrderList = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['infoList'] });
