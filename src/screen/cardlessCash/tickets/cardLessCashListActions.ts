import type { CardlessTicket } from '../../../api/answers/cardlessCash';
import { bankApi } from '../../../api/bankApi';
import { operate, receiptOf } from '../../../domain/operation/operate';
import { leavesTrace } from '../../../domain/operation/perform';
import {
  CANCEL_CARD_LESS_CASH_SUCCESSFUL,
  CARD_LESS_CASH_HIDE_ERROR,
  GET_CARD_LESS_CASH_LIST_FAILURE,
  GET_CARD_LESS_CASH_LIST_LOADING,
  GET_CARD_LESS_CASH_LIST_SUCCESSFUL,
} from '../../../state/actionTypes';
import { attempt, refusal, told } from '../../../state/operations';
import { selectUUID } from '../../../state/selectors';
import type { AppThunk } from '../../../store';
import { cancellationRows } from './ticketRows';

export const getCardlessCashList = (): AppThunk<Promise<void>> => (run, getState) => {
  const uuid = selectUUID(getState());
  const steps = { loading: GET_CARD_LESS_CASH_LIST_LOADING, failure: GET_CARD_LESS_CASH_LIST_FAILURE };
  return run(
    told(
      attempt(steps, async (dispatch) => {
        const answer = await bankApi.getCardLessCash();
        if (!answer.data.isSuccessful) throw refusal('getCardLessCash', answer);
        const cardItems = (answer.data.cardItems ?? []).map((ticket) => ({ ...ticket, uuid }));
        dispatch({ type: GET_CARD_LESS_CASH_LIST_SUCCESSFUL, payload: { uuid, cardItems } });
      }),
    ),
  );
};

export const cancelCardless = (ticket: CardlessTicket, pin2: string) =>
  operate(
    {
      type: 'cancelCardless',
      send: () =>
        bankApi.cancelCardless({
          cardInfo: { pan: ticket.cardNumber, pin2, cvv2: '', expirationDate: '0000', oTPPassword: '' },
          traceNumber: ticket.traceNumber,
          amount: ticket.ticketAmount,
          mobileNumber: ticket.phoneNumber,
        }),
      readReceipt: receiptOf('cancelCardless'),
      refusalHasReceipt: leavesTrace,
      ownRows: () => cancellationRows(ticket),
    },
    { receiptAction: CANCEL_CARD_LESS_CASH_SUCCESSFUL },
  );

export const hideErrorModal = () => ({ type: CARD_LESS_CASH_HIDE_ERROR });
