/*
 * Keeps the saved bills and whether a deletion is under way. A loaded list replaces the old one,
 * while a successful deletion takes out one bill by its id without a new request.
 */
import type { SavedBill } from '@/api/answers/bills';
import {
  CLEAR_FORM,
  DELETE_BILL_FAILURE,
  DELETE_BILL_LOADING,
  DELETE_BILL_SUCCESS,
  GET_SAVED_BILLS_SUCCESS,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  savedBills: [] as SavedBill[],
  deleteLoading: false,
};

/** The customer's saved bills. */
export const Bills = sliceReducer(
  initialState,
  {
    [GET_SAVED_BILLS_SUCCESS]: 'savedBills',
    [DELETE_BILL_LOADING]: () => ({ deleteLoading: true }),
    [DELETE_BILL_SUCCESS]: ({ savedBills }, id: number) => ({
      deleteLoading: false,
      savedBills: savedBills.filter((bill) => bill.id !== id),
    }),
    [DELETE_BILL_FAILURE]: () => ({ deleteLoading: false }),
    // Drops the list along with the flag.
    [CLEAR_FORM]: () => initialState,
  },
  { lasts: 'profile' },
);
