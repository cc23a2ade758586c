/*
 * Gives `sliceReducer` three empty lists under one key and no handlers, only how long they last
 * and what it keeps.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  havaleDists: {
    Accounts: [] as Owned[],
    TashilatiAccounts: [] as Owned[],
    TashilatiCards: [] as Owned[],
  },
};

export const HavaleTransfer = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['havaleDists'] });
