import type { ReceiptRow } from '../../../api/answers/transfers';
import { bankApi } from '../../../api/bankApi';
import { operate, receiptOf } from '../../../domain/operation/operate';
import { hasReceipt, leavesTrace } from '../../../domain/operation/perform';
import { stringsI18n } from '../../../i18n';
import {
  DELETE_REPETITIVE_CARD_LESS_CASH_FAILURE,
  DELETE_REPETITIVE_CARD_LESS_CASH_LOADING,
  DELETE_REPETITIVE_CARD_LESS_CASH_SUCCESSFUL,
  GET_REPETITIVE_CARD_LESS_FAILURE,
  GET_REPETITIVE_CARD_LESS_LOADING,
  GET_REPETITIVE_CARD_LESS_SUCCESSFUL,
  REPETITIVE_CARD_LESS_HIDE_ERROR,
  SELECT_MOBILE_NUMBER_CARD_LESS_CASH,
  SET_CARD_BALANCE,
} from '../../../state/actionTypes';
import { attempt, refusal, told } from '../../../state/operations';
import { selectUUID } from '../../../state/selectors';
import type { AppDispatch, AppThunk } from '../../../store';

type CardlessRequest = Parameters<typeof bankApi.receiptIssuance>[0];

export const getRepetitiveList = (): AppThunk<Promise<void>> => (run, getState) => {
  const uuid = selectUUID(getState());
  const steps = { loading: GET_REPETITIVE_CARD_LESS_LOADING, failure: GET_REPETITIVE_CARD_LESS_FAILURE };
  return run(
    told(
      attempt(steps, async (dispatch) => {
        const answer = await bankApi.getRepetitiveCardLess();
        if (!answer.data.isSuccessful) throw refusal('getRepetitiveCardLess', answer);
        const list = (answer.data.list ?? []).map((item) => ({ ...item, uuid }));
        dispatch({ type: GET_REPETITIVE_CARD_LESS_SUCCESSFUL, payload: { list } });
      }),
    ),
  );
};

export const deleteRep = (id: number) =>
  told(
    attempt(
      {
        loading: DELETE_REPETITIVE_CARD_LESS_CASH_LOADING,
        failure: DELETE_REPETITIVE_CARD_LESS_CASH_FAILURE,
      },
      async (dispatch) => {
        const answer = await bankApi.deleteRepeatetive(id);
        if (!answer.data.isSuccessful) throw refusal('deleteRepeatetive', answer);
        dispatch({ type: DELETE_REPETITIVE_CARD_LESS_CASH_SUCCESSFUL, payload: id });
      },
    ),
  );

/** Never the receipt password: a receipt is passed on, and with it anybody could take the cash. */
export const issueRows = (pan: string, mobileNumber: string, amount: string): ReceiptRow[] => [
  {
    label: stringsI18n.t('CardLessCash.operationType'),
    value: stringsI18n.t('CardLessCash.cardlessCashReceiptIssuance'),
  },
  { label: stringsI18n.t('CardLessCash.sourceCard'), value: pan, type: 'CardPan' },
  { label: stringsI18n.t('CardLessCash.mobileNumber'), value: mobileNumber },
  { label: stringsI18n.t('CardLessCash.mablagh'), value: amount, type: 'Amount' },
];

export const receiptIssuance = (request: CardlessRequest) => async (dispatch: AppDispatch) => {
  const { cardInfo, mobileNumber, amount } = request;
  const outcome = await dispatch(
    operate({
      // The receipt page knows both cardless operations by this one type.
      type: 'cancelCardless',
      send: () => bankApi.receiptIssuance(request),
      readReceipt: receiptOf('receiptIssuance'),
      refusalHasReceipt: leavesTrace,
      ownRows: () => issueRows(cardInfo.pan, mobileNumber, amount),
    }),
  );
  if (outcome.end === 'done')
    dispatch({ type: SET_CARD_BALANCE, payload: { accountNumber: cardInfo.pan, balance: `-${amount}` } });
  if (hasReceipt(outcome)) dispatch(getRepetitiveList());
  return outcome;
};

export const selectMobileNumber = (mobileNumber: string) => ({
  type: SELECT_MOBILE_NUMBER_CARD_LESS_CASH,
  payload: { mobileNumber },
});

export const hideErrorModal = () => ({ type: REPETITIVE_CARD_LESS_HIDE_ERROR });
