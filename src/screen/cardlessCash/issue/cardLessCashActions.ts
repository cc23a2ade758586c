/*
 * Makes the store actions that load and delete repeats, issue a ticket and record the chosen
 * mobile number. The list actions go through `attempt`, with three action types for loading,
 * success and failure and a function that makes the payload. Issuing goes through `operate`, which
 * gets the request, the receipt reader and the page's own rows.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import { balanceMoved } from '@/domain/records/balanceActions';
import { resourcesI18n } from '@/i18n';
import {
  DELETE_REPETITIVE_CARD_LESS_CASH_FAILURE,
  DELETE_REPETITIVE_CARD_LESS_CASH_LOADING,
  DELETE_REPETITIVE_CARD_LESS_CASH_SUCCESSFUL,
  GET_REPETITIVE_CARD_LESS_FAILURE,
  GET_REPETITIVE_CARD_LESS_LOADING,
  GET_REPETITIVE_CARD_LESS_SUCCESSFUL,
  SELECT_MOBILE_NUMBER_CARD_LESS_CASH,
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';

type CardlessRequest = Parameters<typeof bankApi.receiptIssuance>[0];

export const getRepetitiveList = () =>
  attempt(
    [GET_REPETITIVE_CARD_LESS_LOADING, GET_REPETITIVE_CARD_LESS_SUCCESSFUL, GET_REPETITIVE_CARD_LESS_FAILURE],
    bankApi.getRepetitiveCardLess,
    ({ list }, state) => {
      // The owner's uuid goes on each entry and also beside them, so that an empty answer still
      // tells the slice whose entries to replace. An answer without a list counts as empty.
      const uuid = selectUUID(state);
      return { uuid, entries: (list ?? []).map((item) => ({ ...item, uuid })) };
    },
  );

/**
 * The payload is the id that was asked for, not the bank's answer, because the slice finds the row
 * to remove by it.
 */
export const deleteRep = (id: number) =>
  attempt(
    [
      DELETE_REPETITIVE_CARD_LESS_CASH_LOADING,
      DELETE_REPETITIVE_CARD_LESS_CASH_SUCCESSFUL,
      DELETE_REPETITIVE_CARD_LESS_CASH_FAILURE,
    ],
    () => bankApi.deleteRepeatetive(id),
    () => id,
  );

/** Never the receipt password: a receipt is passed on, and with it anybody could take the cash. */
export const issueRows = (pan: string, mobileNumber: string, amount: string): ReceiptRow[] => [
  {
    label: resourcesI18n.t('CardLessCash.operationType'),
    value: resourcesI18n.t('CardLessCash.cardlessCashReceiptIssuance'),
  },
  { label: resourcesI18n.t('CardLessCash.sourceCard'), value: pan, type: 'CardPan' },
  { label: resourcesI18n.t('CardLessCash.mobileNumber'), value: mobileNumber },
  { label: resourcesI18n.t('CardLessCash.mablagh'), value: amount, type: 'Amount' },
];

/**
 * The amount has to be plain unsigned text: for '500000' `onDone` reports a change of '-500000' on
 * the paying card. The rows are built by the same function as those on the confirmation page.
 */
export function receiptIssuance(request: CardlessRequest) {
  const { cardInfo, mobileNumber, amount } = request;
  return operate(
    {
      // The receipt page knows both cardless operations by this one type.
      type: 'cancelCardless',
      name: 'CardLessCash.cardlessCashReceiptIssuance',
      unknownText: 'common.outcomeUnknown',
      send: () => bankApi.receiptIssuance(request),
      readReceipt: receiptOf('receiptIssuance'),
      refusalHasReceipt: leavesTrace,
      ownRows: () => issueRows(cardInfo.pan, mobileNumber, amount),
    },
    { onDone: (dispatch) => dispatch(balanceMoved('card', cardInfo.pan, `-${amount}`)) },
  );
}

/**
 * The form also dispatches this with the empty text, to clear the choice.
 */
export const selectMobileNumber = (mobileNumber: string) => ({
  type: SELECT_MOBILE_NUMBER_CARD_LESS_CASH,
  payload: { mobileNumber },
});
