import { preLoginApi } from '@/api/preLoginApi';
import { GET_BRANCHES_SUCCESSFUL } from '@/state/actionTypes';
import { askBank } from '@/state/askBank';
import type { AppDispatch } from '@/store';

/** Needs no login. It never fails; the list stays as it is unless the bank sends another. */
export const getBranches = () => async (dispatch: AppDispatch) => {
  const heard = await askBank(preLoginApi.getBankBranches);
  // The list counts whatever the bank says beside it.
  const branches = (heard.said ?? heard.refusal)?.branches;
  if (Array.isArray(branches)) dispatch({ type: GET_BRANCHES_SUCCESSFUL, payload: branches });
  return heard;
};
