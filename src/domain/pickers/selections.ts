import type { Id } from '../../api/rows';
import { type ActionOptions, actionCreator } from '../../state/actionCreator';
import {
  CHANGE_TAB_INDEX,
  SELECT_ACCOUNT_SOURCE,
  SELECT_CARD_REQ_CARD_LESS_CASH,
  SELECT_CARD_SOURCE,
  SELECT_HAVALE_SOURCE,
  SELECT_VOUCHER_CARD,
} from '../../state/actionTypes';
import { createReduxConstant } from '../../state/createReduxConstant';

// What a page chooses on behalf of another feature before it opens that one's page.

const name = createReduxConstant('DASHBOARD_PICKER');

export const pickerTypes = {
  SET_SELECTED_TRANSFER_SOURCE: name('SET_SELECTED_TRANSFER_SOURCE'),
  SAGAS_SET_SELECTED_TRANSFER_SOURCE: name('SAGAS_SET_SELECTED_TRANSFER_SOURCE'),
  CLEAR_SELECTED_TRANSFER_DESTINATION: name('CLEAR_SELECTED_TRANSFER_DESTINATION'),
  SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION: name('SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION'),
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
    pickerTypes.SET_SELECTED_TRANSFER_SOURCE,
    pickerTypes.SAGAS_SET_SELECTED_TRANSFER_SOURCE,
  ),
  clearSelectedTransferDestination: (options?: ActionOptions) => ({
    type: options?.sagas
      ? pickerTypes.SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION
      : pickerTypes.CLEAR_SELECTED_TRANSFER_DESTINATION,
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
