import { getAccountList, setAccountsList } from '../../../domain/records/lists/accountsListActions';
import type { AppThunk } from '../../../store';

/** Loads the customer's accounts into the lists of both generations. */
export const getAccountSourceList = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setAccountsList(await dispatch(getAccountList())));
};
