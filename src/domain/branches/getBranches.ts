import { preLoginApi } from '../../api/preLoginApi';
import { GET_BRANCHES_SUCCESSFUL } from '../../state/actionTypes';
import type { AppThunk } from '../../store';

/** Needs no login. Rejects when no answer comes; the list stays as it is unless the bank sends another. */
export const getBranches = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { branches } = (await preLoginApi.getBankBranches()).data;
  if (Array.isArray(branches)) dispatch({ type: GET_BRANCHES_SUCCESSFUL, payload: branches });
};
