import { bankApi } from '@/api/bankApi';
import { GET_CUSTOMER_TYPES_SUCCESSFUL } from '@/state/actionTypes';
import { askBank } from '@/state/askBank';
import type { AppThunk } from '@/store';

/** Loads the kinds of persons in the current language. After a failure the known ones stay, so it is not told. */
export const getCustomerTypes = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { said } = await askBank(bankApi.getCustomerTypes);
  if (said?.objects?.length) dispatch({ type: GET_CUSTOMER_TYPES_SUCCESSFUL, payload: said.objects });
};
