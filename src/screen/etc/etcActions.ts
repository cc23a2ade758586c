import { bankApi } from '../../api/bankApi';
import type { TollTagCharge } from '../../api/requests';
import type { ChargeTransfer } from '../../api/rows/cardServices';
import { operate, receiptOf } from '../../domain/operation/operate';
import { hasReceipt, type Outcome } from '../../domain/operation/perform';
import { tagChargeRows } from '../../domain/payees/tags/tagCharge';
import { stringsI18n } from '../../i18n';
import {
  CLEAR_DEST_TAG_LIST,
  DELETE_REP_ETC_LIST_FAILURE,
  DELETE_REP_ETC_LIST_LOADING,
  DELETE_REP_ETC_LIST_SUCCESS,
  GET_DEST_ETC_LIST_FAILURE,
  GET_DEST_ETC_LIST_LOADING,
  GET_DEST_ETC_LIST_SUCCESS,
  GET_ETC_BALANCE_FAILURE,
  GET_ETC_BALANCE_LOADING,
  GET_ETC_BALANCE_SUCCESS,
  GET_ETC_LIST_FAILURE,
  GET_ETC_LIST_LOADING,
  GET_ETC_LIST_SUCCESS,
  GET_REP_ETC_LIST_FAILURE,
  GET_REP_ETC_LIST_LOADING,
  GET_REP_ETC_LIST_SUCCESS,
  HIDE_CHARGE_ETC_ERROR_MODAL,
  HIDE_DEST_ETC_LIST_ERROR_MODAL,
  HIDE_ETC_LIST_ERROR_MODAL,
  SELECT_CARD_SOURCE_FOR_CHARGE_ETC,
  SET_CARD_BALANCE,
} from '../../state/actionTypes';
import { answerOf } from '../../state/askBank';
import { attempt, refusal, told } from '../../state/operations';
import { selectUid, selectUUID } from '../../state/selectors';
import type { AppThunk } from '../../store';
import type { EtcSource } from './etcSlice';
import { serialRow, transferRows } from './tagRows';

export const getEtcList = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const uuid = selectUid(getState());
  const read = attempt({ loading: GET_ETC_LIST_LOADING, failure: GET_ETC_LIST_FAILURE }, async () => {
    const answer = await bankApi.getEtcList();
    if (!answer.data.isSuccessful) throw refusal('getEtcList', answer);
    dispatch({ type: GET_ETC_LIST_SUCCESS, payload: { uuid, list: answer.data.list ?? [] } });
  });
  return dispatch(told(read));
};

export const getEtcBalance =
  (serial: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: GET_ETC_BALANCE_LOADING, payload: serial });
    const said = await answerOf(bankApi.getEtcBalance(serial));
    if (said?.isSuccessful) {
      dispatch({ type: GET_ETC_BALANCE_SUCCESS, payload: { serial, balance: said.balance } });
    } else {
      const serverError = said?.message || stringsI18n.t('main.connectionError');
      dispatch({ type: GET_ETC_BALANCE_FAILURE, payload: { serial, serverError } });
    }
  };

export const getDestEtcList = () =>
  told(
    attempt({ loading: GET_DEST_ETC_LIST_LOADING, failure: GET_DEST_ETC_LIST_FAILURE }, async (dispatch) => {
      const answer = await bankApi.getDestEtcList();
      if (!answer.data.isSuccessful) throw refusal('getDestEtcList', answer);
      const tags = (answer.data.people ?? []).flatMap(({ name, family, items }) =>
        (items ?? []).map(({ number }) => ({ name: `${name} ${family}`, number })),
      );
      dispatch({ type: GET_DEST_ETC_LIST_SUCCESS, payload: tags });
    }),
  );

export const getRepList = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const uuid = selectUUID(getState());
  const read = attempt({ loading: GET_REP_ETC_LIST_LOADING, failure: GET_REP_ETC_LIST_FAILURE }, async () => {
    const answer = await bankApi.getEtcRepList();
    if (!answer.data.isSuccessful) throw refusal('getEtcRepList', answer);
    dispatch({ type: GET_REP_ETC_LIST_SUCCESS, payload: { uuid, list: answer.data.list ?? [] } });
  });
  return dispatch(told(read));
};

export const deleteRep = (id: number) =>
  told(
    attempt(
      { loading: DELETE_REP_ETC_LIST_LOADING, failure: DELETE_REP_ETC_LIST_FAILURE },
      async (dispatch) => {
        const answer = await bankApi.deleteRepeatetive(id);
        if (!answer.data.isSuccessful) throw refusal('deleteRepeatetive', answer);
        dispatch({ type: DELETE_REP_ETC_LIST_SUCCESS, payload: id });
      },
    ),
  );

export const chargeEtc =
  (charge: TollTagCharge): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const paid = { accountNumber: charge.cardInfo.pan, balance: `-${charge.amount}` };
    const outcome = await dispatch(
      operate(
        {
          type: 'chargeEtc',
          send: () => bankApi.chargeEtc(charge),
          readReceipt: receiptOf('etcCharge'),
          ownRows: () => tagChargeRows({ ...charge, cardNumber: charge.cardInfo.pan }),
        },
        { onDone: () => dispatch({ type: SET_CARD_BALANCE, payload: paid }) },
      ),
    );
    if (hasReceipt(outcome)) dispatch(getRepList());
    return outcome;
  };

export const transferEtcCharge = (transfer: ChargeTransfer) =>
  operate({
    type: 'transferEtcCharge',
    send: () => bankApi.transferEtcCharge(transfer),
    readReceipt: receiptOf('transferEtcCharge'),
    ownRows: () => transferRows(transfer),
  });

const stopBy = (type: 'blockEtc' | 'inactivationEtc') => (etcSerial: string) =>
  operate({
    type,
    send: () => bankApi[type]({ etcSerial, etcUserName: '', etcPassword: '', nationalCode: '' }),
    readReceipt: receiptOf(type),
    ownRows: () => [serialRow(etcSerial)],
  });

export const blockEtc = stopBy('blockEtc');
export const inactivationEtc = stopBy('inactivationEtc');

export const selectCardSource = (card: EtcSource) => ({
  type: SELECT_CARD_SOURCE_FOR_CHARGE_ETC,
  payload: card,
});

export const clearDestTagList = () => ({ type: CLEAR_DEST_TAG_LIST });
export const hideEtcListErrorModal = () => ({ type: HIDE_ETC_LIST_ERROR_MODAL });
export const hideDestEtcListErrorModal = () => ({ type: HIDE_DEST_ETC_LIST_ERROR_MODAL });
export const hideEtcChargeErrorModal = () => ({ type: HIDE_CHARGE_ETC_ERROR_MODAL });
