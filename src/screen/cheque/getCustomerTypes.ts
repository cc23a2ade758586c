import { bankApi } from '@/api/bankApi';
import { GET_CUSTOMER_TYPES_SUCCESSFUL } from '@/state/actionTypes';
import { alertFailure, askBank } from '@/state/askBank';
import type { AppThunk } from '@/store';

/** Loads the kinds of persons in the current language. After a failure the known ones stay. */
export const getCustomerTypes = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { said, failure } = await askBank(() => bankApi.getCustomerTypes());
  if (!said) dispatch(alertFailure(failure));
  else if (said.objects?.length) dispatch({ type: GET_CUSTOMER_TYPES_SUCCESSFUL, payload: said.objects });
};
