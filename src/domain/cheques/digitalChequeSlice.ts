import type { BankBranch } from '../../api/answers/branches';
import type { CustomerTypes } from '../../api/answers/cheques';
import { actionCreator } from '../../state/actionCreator';
import { createReduxConstant } from '../../state/createReduxConstant';
import { sliceReducer } from '../../state/sliceReducer';

/** A kind of person; `placeHolder` names the identifier that such persons have. */
export type CustomerType = CustomerTypes['objects'][number];

const name = createReduxConstant('DASHBOARD_CHEQUE');

export const dashboardChequeTypes = {
  LOADING: 'CHEQUE/LOADING',
  GET_CHEQUE_LIST: name('GET_CHEQUE_LIST'),
  SAGAS_GET_CHEQUE_LIST: name('SAGA_GET_CHEQUE_LIST'),
  GET_BRANCH_LIST: name('GET_BRANCH_LIST'),
  SAGAS_GET_BRANCH_LIST: name('SAGAS_GET_BRANCH_LIST'),
  SET_CUSTOMER_TYPES: name('SET_CUSTOMER_TYPES'),
  SAGAS_GET_CUSTOMER_TYPES: name('SAGA_GET_CUSTOMER_TYPES'),
  SET_MAPPED_CUSTOMER_TYPES: name('SET_MAPPED_CUSTOMER_TYPES'),
  SET_REGISTRATION_CHEQUE_INFO: name('SET_REGISTRATION_CHEQUE_INFO'),
  GET_NAME_BY_NATIONAL_CODE: name('GET_NAME_BY_NATIONAL_CODE'),
  SAGAS_GET_NAME_BY_NATIONAL_CODE: name('SAGA_GET_NAME_BY_NATIONAL_CODE'),
};

/** Whose identifier it is. `callback` takes the name, and isn't called when the bank knows none. */
export type NameInquiry = {
  idCode: string;
  idType: string;
  sayyadId?: string;
  callback: (name: string) => void;
};

/** With `{ sagas: true }` a list is asked for, without it the answer is stored. */
export const dashboardChequeActions = {
  setLoading: actionCreator<boolean>(dashboardChequeTypes.LOADING),
  getChequeList: actionCreator<unknown>(
    dashboardChequeTypes.GET_CHEQUE_LIST,
    dashboardChequeTypes.SAGAS_GET_CHEQUE_LIST,
  ),
  getBranchList: actionCreator<unknown>(
    dashboardChequeTypes.GET_BRANCH_LIST,
    dashboardChequeTypes.SAGAS_GET_BRANCH_LIST,
  ),
  handleCustomerTypes: actionCreator<CustomerType[] | null>(
    dashboardChequeTypes.SET_CUSTOMER_TYPES,
    dashboardChequeTypes.SAGAS_GET_CUSTOMER_TYPES,
  ),
  setMappedCustomerTypes: actionCreator<Record<string, CustomerType>>(
    dashboardChequeTypes.SET_MAPPED_CUSTOMER_TYPES,
  ),
  setRegistrationChequeInfo: actionCreator<{ sayyadId?: string }>(
    dashboardChequeTypes.SET_REGISTRATION_CHEQUE_INFO,
  ),
  /** Does something with `{ sagas: true }` only. */
  handleInquiryNationalCode: actionCreator<NameInquiry>(
    dashboardChequeTypes.GET_NAME_BY_NATIONAL_CODE,
    dashboardChequeTypes.SAGAS_GET_NAME_BY_NATIONAL_CODE,
  ),
};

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
  { lasts: 'profile' },
);
