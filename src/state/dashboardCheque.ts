/*
 * Names the actions for the cheque and branch lists and pairs the type that stores a list with the
 * one that asks for it. `setLoading` has a single type, so `{ sagas: true }` changes nothing
 * there.
 */
import { actionCreator } from './actionCreator';
import { createReduxConstant } from './createReduxConstant';

const name = createReduxConstant('DASHBOARD_CHEQUE');

/**
 * `LOADING` is written out whole because its prefix differs from the one `name` adds.
 */
export const dashboardChequeTypes = {
  LOADING: 'CHEQUE/LOADING',
  GET_CHEQUE_LIST: name('GET_CHEQUE_LIST'),
  SAGAS_GET_CHEQUE_LIST: name('SAGA_GET_CHEQUE_LIST'),
  GET_BRANCH_LIST: name('GET_BRANCH_LIST'),
  SAGAS_GET_BRANCH_LIST: name('SAGAS_GET_BRANCH_LIST'),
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
};
