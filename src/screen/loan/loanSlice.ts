import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  myLoanList: [] as Owned[],
  othersLoanList: [] as Owned[],
};

export const loan = sliceReducer(
  initialState,
  {},
  { lasts: 'profile', keeps: ['myLoanList', 'othersLoanList'] },
);
