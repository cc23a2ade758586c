import type { BankBranch } from '@/api/answers/branches';
import { GET_BRANCHES_SUCCESSFUL, SET_LOCAL } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  list: [] as BankBranch[],
  /** Whether the list is one that the bank has sent, if only an empty one. */
  isLoaded: false,
};

/** The bank's branches, cash machines and kiosks: the same for every customer. */
export const branches = sliceReducer(
  initialState,
  {
    [GET_BRANCHES_SUCCESSFUL]: (_, list: BankBranch[]) => ({ list, isLoaded: true }),
    // The bank names them in the language of the request.
    [SET_LOCAL]: () => initialState,
  },
  { lasts: 'app' },
);
