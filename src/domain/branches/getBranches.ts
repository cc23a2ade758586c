import { preLoginApi } from '../../api/preLoginApi';
import type { Envelope } from '../../api/rows';
import { GET_BRANCHES_SUCCESSFUL } from '../../state/actionTypes';
import type { AppThunk } from '../../store';

/** Needs no login. Rejects when no answer comes; the list stays as it is unless the bank sends another. */
export const getBranches = (): AppThunk<Promise<Envelope>> => async (dispatch) => {
  const { data } = await preLoginApi.getBankBranches();
  if (Array.isArray(data.branches)) dispatch({ type: GET_BRANCHES_SUCCESSFUL, payload: data.branches });
  return data;
};
