import type { SavedBill } from '@/api/answers/bills';
import {
  CLEAR_FORM,
  DELETE_BILL_FAILURE,
  DELETE_BILL_LOADING,
  DELETE_BILL_SUCCESS,
  GET_SAVED_BILLS_FAILURE,
  GET_SAVED_BILLS_LOADING,
  GET_SAVED_BILLS_SUCCESS,
  PAY_BILL_HIDE_ERROR_MODAL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  savedBills: [] as SavedBill[],
  deleteLoading: false,
  /** Why the last load or deletion has failed. */
  error: false as false | string,
};

/** The customer's saved bills. */
export const Bills = sliceReducer(
  initialState,
  {
    [GET_SAVED_BILLS_LOADING]: () => ({ error: false as const }),
    [GET_SAVED_BILLS_SUCCESS]: 'savedBills',
    [GET_SAVED_BILLS_FAILURE]: 'error',
    [DELETE_BILL_LOADING]: () => ({ deleteLoading: true }),
    [DELETE_BILL_SUCCESS]: ({ savedBills }, id: number) => ({
      deleteLoading: false,
      savedBills: savedBills.filter((bill) => bill.id !== id),
    }),
    [DELETE_BILL_FAILURE]: (_, error: string) => ({ deleteLoading: false, error }),
    [PAY_BILL_HIDE_ERROR_MODAL]: () => ({ error: false as const }),
    [CLEAR_FORM]: () => initialState,
  },
  { lasts: 'profile' },
);

export const titleOf = (savedBills: SavedBill[], billId: string) =>
  savedBills.find((bill) => bill.billId === billId)?.title;
