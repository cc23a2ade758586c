import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  repEtcList: [] as Owned[],
  etcList: [] as Owned[],
};

export const etc = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['repEtcList', 'etcList'] });
