import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  conversations: [] as Owned[],
};

export const conversations = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['conversations'] });
