/*
 * Starts with empty account and card lists, handles no actions and names sourceList under keeps.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  sourceList: { accounts: [] as Owned[], cards: [] as Owned[] },
};

export const statement = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['sourceList'] });
