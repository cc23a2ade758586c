/*
 * Builds a reducer that starts with two empty lists, both named under `keeps` beside `lasts:
 * 'profile'`.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  cardRepList: [] as Owned[],
  directRepList: [] as Owned[],
};

export const voucherRep = sliceReducer(
  initialState,
  {},
  { lasts: 'profile', keeps: ['cardRepList', 'directRepList'] },
);
