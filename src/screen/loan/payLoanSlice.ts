import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  TashilatiAccounts: [] as Owned[],
  TashilatiCards: [] as Owned[],
};

export const payLoan = sliceReducer(
  initialState,
  {},
  { lasts: 'profile', keeps: ['TashilatiAccounts', 'TashilatiCards'] },
);
