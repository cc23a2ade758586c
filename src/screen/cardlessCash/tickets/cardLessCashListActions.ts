/*
 * Loads the issued tickets and cancels one of them. Loading marks the tickets with their owner for
 * the slice; cancelling goes through `operate` and names the action for its receipt.
 */
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { bankApi } from '@/api/bankApi';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import {
  CANCEL_CARD_LESS_CASH_SUCCESSFUL,
  GET_CARD_LESS_CASH_LIST_FAILURE,
  GET_CARD_LESS_CASH_LIST_LOADING,
  GET_CARD_LESS_CASH_LIST_SUCCESSFUL,
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import { cancellationRows } from './ticketRows';

export const getCardlessCashList = () =>
  attempt(
    [GET_CARD_LESS_CASH_LIST_LOADING, GET_CARD_LESS_CASH_LIST_SUCCESSFUL, GET_CARD_LESS_CASH_LIST_FAILURE],
    bankApi.getCardLessCash,
    (answer, state) => {
      // The uuid also stands beside the tickets, so an empty answer still clears this owner's old
      // ones.
      const uuid = selectUUID(state);
      return { uuid, cardItems: (answer.cardItems ?? []).map((ticket) => ({ ...ticket, uuid })) };
    },
  );

export const cancelCardless = (ticket: CardlessTicket, pin2: string) =>
  operate(
    {
      type: 'cancelCardless',
      name: 'CardLessCash.cardlessCashReceiptCancellation',
      unknownText: 'common.outcomeUnknown',
      // All but the PIN and the constants is copied from the ticket.
      send: () =>
        bankApi.cancelCardless({
          cardInfo: { pan: ticket.cardNumber, pin2, cvv2: '', expirationDate: '0000', oTPPassword: '' },
          traceNumber: ticket.traceNumber,
          amount: ticket.ticketAmount,
          mobileNumber: ticket.phoneNumber,
        }),
      readReceipt: receiptOf('cancelCardless'),
      refusalHasReceipt: leavesTrace,
      // The same rows as on the cancellation page.
      ownRows: () => cancellationRows(ticket),
    },
    { receiptAction: CANCEL_CARD_LESS_CASH_SUCCESSFUL },
  );
