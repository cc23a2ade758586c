import type { Id } from '../api/rows';
import { type ActionOptions, actionCreator } from './actionCreator';
import {
  CHANGE_TAB_INDEX,
  SELECT_ACCOUNT_SOURCE,
  SELECT_CARD_REQ_CARD_LESS_CASH,
  SELECT_CARD_SOURCE,
  SELECT_HAVALE_SOURCE,
  SELECT_VOUCHER_CARD,
} from './actionTypes';
import { createReduxConstant } from './createReduxConstant';

// What a page chooses on behalf of another feature before it opens that one's page.

const pickerName = createReduxConstant('DASHBOARD_PICKER');
const replicaName = createReduxConstant('DASHBOARD_CARD_REPLICA');

export const selectionTypes = {
  SET_SELECTED_TRANSFER_SOURCE: pickerName('SET_SELECTED_TRANSFER_SOURCE'),
  SAGAS_SET_SELECTED_TRANSFER_SOURCE: pickerName('SAGAS_SET_SELECTED_TRANSFER_SOURCE'),
  CLEAR_SELECTED_TRANSFER_DESTINATION: pickerName('CLEAR_SELECTED_TRANSFER_DESTINATION'),
  SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION: pickerName('SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION'),
  HANDLE_REPLICA_REASONS: replicaName('HANDLE_REPLICA_REASONS'),
  SAGAS_HANDLE_REPLICA_REASONS: replicaName('SAGA_HANDLE_REPLICA_REASONS'),
};

/** An own account or card. */
type Own = { id: Id; number: string };

export type TransferSource = {
  type: 'account' | 'card';
  tabKey: 'account' | 'card';
  /** The number of the account or card. */
  key: string;
  title?: string;
  entity: Own;
  identityType: 'source';
  loanType: 'loanAccount' | 'loanCard' | null;
  isLoan: boolean;
};

export const pickerActions = {
  /** With `{ sagas: true }` the choice of destinations is fitted to the source, too. */
  setSelectedTransferSource: actionCreator<TransferSource>(
    selectionTypes.SET_SELECTED_TRANSFER_SOURCE,
    selectionTypes.SAGAS_SET_SELECTED_TRANSFER_SOURCE,
  ),
  clearSelectedTransferDestination: (options?: ActionOptions) => ({
    type: options?.sagas
      ? selectionTypes.SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION
      : selectionTypes.CLEAR_SELECTED_TRANSFER_DESTINATION,
  }),
};

/** Which tab the transfer page shows: its place, counted from the left. */
export const changeTabIndex = actionCreator<number>(CHANGE_TAB_INDEX);

// The sources of the standing order and of the older transfers.
export const selectHavaleSource = actionCreator<Own>(SELECT_HAVALE_SOURCE);
export const selectAccountSource = actionCreator<Own>(SELECT_ACCOUNT_SOURCE);
export const cardiTransferActions = { selectCardSource: actionCreator<Own>(SELECT_CARD_SOURCE) };

const selectCardBy = (type: string) => (card: Own) => ({ type, payload: { card } });
export const voucherActions = { selectCard: selectCardBy(SELECT_VOUCHER_CARD) };
export const cardLessCashActions = {
  selectCardCardLessCash: selectCardBy(SELECT_CARD_REQ_CARD_LESS_CASH),
};

export const cardReplicaActions = {
  /** With `{ sagas: true }` the reasons for replacing a card are loaded, whatever is given. */
  handleReplicaReasons: actionCreator<{ code: string; title: string }[]>(
    selectionTypes.HANDLE_REPLICA_REASONS,
    selectionTypes.SAGAS_HANDLE_REPLICA_REASONS,
  ),
};
