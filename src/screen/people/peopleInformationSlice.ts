/*
 * Builds the reducer for a list that starts empty, adding no handlers of its own.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  peopleList: [] as Owned[],
};

export const peopleInformation = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['peopleList'] });
