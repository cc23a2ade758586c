import type { AppThunk } from '@/store';
import { getAccountList, setAccountsList } from './accountsListActions';

/** Loads the customer's accounts into the lists of both generations. */
export const getAccountSourceList = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setAccountsList(await dispatch(getAccountList())));
};
