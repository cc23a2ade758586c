import { selectKnowsProfile } from '@/state/selectors';
import { profileActions } from '@/state/slices/profile';
import { TokenManager } from '@/storage';
import type { AppThunk } from '@/store';

/** Asks the bank for whom the customer acts, unless that is known or being asked. */
export const findCustomer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A logout too leaves nobody known, while its pages are still closing.
  const isLoggedIn = Boolean(await TokenManager.getToken());
  if (!isLoggedIn || selectKnowsProfile(getState()) || getState().profile.loading) return;
  dispatch(profileActions.getUserProfile(null, { sagas: true }));
};
