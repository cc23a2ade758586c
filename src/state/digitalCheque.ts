import type { BankBranch } from '../api/answers/branches';
import { type CustomerType, dashboardChequeTypes } from './dashboardCheque';
import { sliceReducer } from './sliceReducer';

export type Branch = Partial<BankBranch> & { id?: number | string };

const initialState = {
  loading: false,
  branchList: [] as Branch[],
  /** The kinds of persons that may receive a cheque, as a list and by their `value`. */
  customerTypes: [] as CustomerType[],
  mappedCustomerTypes: {} as Record<string, CustomerType>,
  /** The cheque that is being registered. */
  chequeInfo: {} as { sayyadId?: string },
};

export const digitalChequeReducer = sliceReducer(
  initialState,
  {
    [dashboardChequeTypes.LOADING]: 'loading',
    [dashboardChequeTypes.GET_BRANCH_LIST]: (_, { branches }: { branches: Branch[] }) => ({
      branchList: branches,
    }),
    [dashboardChequeTypes.SET_CUSTOMER_TYPES]: 'customerTypes',
    [dashboardChequeTypes.SET_MAPPED_CUSTOMER_TYPES]: 'mappedCustomerTypes',
    [dashboardChequeTypes.SET_REGISTRATION_CHEQUE_INFO]: 'chequeInfo',
  },
  { resets: true },
);
