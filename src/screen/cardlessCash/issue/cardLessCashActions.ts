import type { ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import { operate, receiptOf } from '@/domain/operation/operate';
import { hasReceipt, leavesTrace } from '@/domain/operation/perform';
import { balanceMoved } from '@/domain/records/balanceActions';
import { resourcesI18n } from '@/i18n';
import {
  DELETE_REPETITIVE_CARD_LESS_CASH_FAILURE,
  DELETE_REPETITIVE_CARD_LESS_CASH_LOADING,
  DELETE_REPETITIVE_CARD_LESS_CASH_SUCCESSFUL,
  GET_REPETITIVE_CARD_LESS_FAILURE,
  GET_REPETITIVE_CARD_LESS_LOADING,
  GET_REPETITIVE_CARD_LESS_SUCCESSFUL,
  REPETITIVE_CARD_LESS_HIDE_ERROR,
  SELECT_MOBILE_NUMBER_CARD_LESS_CASH,
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import type { AppDispatch } from '@/store';

type CardlessRequest = Parameters<typeof bankApi.receiptIssuance>[0];

export const getRepetitiveList = () =>
  attempt(
    [GET_REPETITIVE_CARD_LESS_LOADING, GET_REPETITIVE_CARD_LESS_SUCCESSFUL, GET_REPETITIVE_CARD_LESS_FAILURE],
    bankApi.getRepetitiveCardLess,
    ({ list }, state) => ({ list: (list ?? []).map((item) => ({ ...item, uuid: selectUUID(state) })) }),
  );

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

export const receiptIssuance = (request: CardlessRequest) => async (dispatch: AppDispatch) => {
  const { cardInfo, mobileNumber, amount } = request;
  const outcome = await dispatch(
    operate({
      // The receipt page knows both cardless operations by this one type.
      type: 'cancelCardless',
      unknownText: 'common.outcomeUnknown',
      send: () => bankApi.receiptIssuance(request),
      readReceipt: receiptOf('receiptIssuance'),
      refusalHasReceipt: leavesTrace,
      ownRows: () => issueRows(cardInfo.pan, mobileNumber, amount),
    }),
  );
  if (outcome.end === 'done') dispatch(balanceMoved('card', cardInfo.pan, `-${amount}`));
  if (hasReceipt(outcome)) dispatch(getRepetitiveList());
  return outcome;
};

export const selectMobileNumber = (mobileNumber: string) => ({
  type: SELECT_MOBILE_NUMBER_CARD_LESS_CASH,
  payload: { mobileNumber },
});

export const hideErrorModal = () => ({ type: REPETITIVE_CARD_LESS_HIDE_ERROR });
