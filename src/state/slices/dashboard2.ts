/*
 * Holds the state of the drawer, the balance loading flag and the rows of the transaction being
 * confirmed, together with the actions around them. Plain types reach the reducer, which puts the
 * payload into one field; the types for sagas have no handler here and change nothing in this
 * slice by themselves.
 */
import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

const name = createReduxConstant('DASHBOARD');

export const dashboard2Types = {
  SET_OPEN_DRAWER: name('SET_OPEN_DRAWER'),
  SAGAS_SYNC_USER_INFO: name('SAGAS_SYNC_USER_INFO'),
  SET_CURRENT_CONFIRM_TRANSACTION_DATA: name('SET_CURRENT_CONFIRM_TRANSACTION_DATA'),
  SAGAS_SET_CURRENT_CONFIRM_TRANSACTION_DATA: name('SAGA_SET_CURRENT_CONFIRM_TRANSACTION_DATA'),
  SET_BALANCE_LOADING: name('SET_BALANCE_LOADING'),
  SAGAS_UPDATE_BALANCE: name('SAGAS_UPDATE_BALANCE'),
};

type ConfirmationRow = { key: string; name: string; value: unknown; displayedValue: string; suffix?: string };

export const dashboard2Actions = {
  setDrawerOpen: actionCreator<boolean>(dashboard2Types.SET_OPEN_DRAWER),
  /** Has the bank bring the customer's data up to date, then loads the accounts or the cards again. */
  syncUserInfo: actionCreator<'account' | 'card'>(dashboard2Types.SAGAS_SYNC_USER_INFO),
  setCurrentConfirmTransactionData: actionCreator<ConfirmationRow[]>(
    dashboard2Types.SET_CURRENT_CONFIRM_TRANSACTION_DATA,
    dashboard2Types.SAGAS_SET_CURRENT_CONFIRM_TRANSACTION_DATA,
  ),
  updateBalance: actionCreator<{ entityId: string | number; entityType: 'card' | 'account' }>(
    dashboard2Types.SAGAS_UPDATE_BALANCE,
  ),
  setBalanceLoading: actionCreator<boolean>(dashboard2Types.SET_BALANCE_LOADING),
};

/**
 * The optional fields are missing from the initial state, so they are undefined until first set
 * and again after a reset.
 */
type State = {
  drawerOpen: boolean;
  balanceLoading?: boolean;
  currentConfirmTransactionData?: ConfirmationRow[];
};

/**
 * Each payload replaces its field whole: new confirmation rows are not merged with the former
 * ones. Nothing is kept when the profile ends.
 */
export const dashboard2Reducer = sliceReducer<State>(
  { drawerOpen: false },
  {
    [dashboard2Types.SET_OPEN_DRAWER]: 'drawerOpen',
    [dashboard2Types.SET_BALANCE_LOADING]: 'balanceLoading',
    [dashboard2Types.SET_CURRENT_CONFIRM_TRANSACTION_DATA]: 'currentConfirmTransactionData',
  },
  { lasts: 'profile' },
);
