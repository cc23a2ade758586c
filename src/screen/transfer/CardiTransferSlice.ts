import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  cardsList: [] as Owned[],
};

export const CardiTransfer = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['cardsList'] });
