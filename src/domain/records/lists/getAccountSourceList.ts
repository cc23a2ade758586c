import { selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';
import { getAccountList, setAccountsList } from './accountsListActions';

/** Loads the customer's accounts into the lists of both generations. */
export const getAccountSourceList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const owner = selectUUID(getState());
  dispatch(setAccountsList(await dispatch(getAccountList()), owner));
};
