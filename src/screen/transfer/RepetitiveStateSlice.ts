/*
 * Gives `sliceReducer` three empty lists, one for each kind of transfer, with no handlers and all
 * three kept.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  accTransfers: [] as Owned[],
  beyneBanki: [] as Owned[],
  cardTransfers: [] as Owned[],
};

export const RepetitiveState = sliceReducer(
  initialState,
  {},
  { lasts: 'profile', keeps: ['accTransfers', 'beyneBanki', 'cardTransfers'] },
);
