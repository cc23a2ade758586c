import { bankApi } from '../../../api/bankApi';
import {
  DELETE_VOUCHER_REP_FAILURE,
  DELETE_VOUCHER_REP_LOADING,
  DELETE_VOUCHER_REP_SUCCESSFUL,
  GET_VOUCHER_CARD_REP_FAILURE,
  GET_VOUCHER_CARD_REP_LOADING,
  GET_VOUCHER_CARD_REP_SUCCESSFUL,
  GET_VOUCHER_DIRECT_REP_FAILURE,
  GET_VOUCHER_DIRECT_REP_LOADING,
  GET_VOUCHER_DIRECT_REP_SUCCESSFUL,
  VOUCHER_REP_CLOSE_ERROR,
} from '../../../state/actionTypes';
import { attempt, refusal, told } from '../../../state/operations';
import { selectUUID } from '../../../state/selectors';
import type { AppThunk } from '../../../store';

const recordsOf =
  (ask: typeof bankApi.getVoucherDirectRep): AppThunk<Promise<object[]>> =>
  async (_, getState) => {
    const uuid = selectUUID(getState());
    const answer = await ask();
    if (!answer.data.isSuccessful || !answer.data.list) throw refusal('getVoucherRep', answer);
    return answer.data.list.map((record) => ({ ...record, uuid }));
  };

export const getDirectRep = () =>
  told(
    attempt(
      { loading: GET_VOUCHER_DIRECT_REP_LOADING, failure: GET_VOUCHER_DIRECT_REP_FAILURE },
      async (dispatch) => {
        const directRepList = await dispatch(recordsOf(bankApi.getVoucherDirectRep));
        dispatch({ type: GET_VOUCHER_DIRECT_REP_SUCCESSFUL, payload: { directRepList } });
      },
    ),
  );

export const getCardRep = () =>
  told(
    attempt(
      { loading: GET_VOUCHER_CARD_REP_LOADING, failure: GET_VOUCHER_CARD_REP_FAILURE },
      async (dispatch) => {
        const cardRepList = await dispatch(recordsOf(bankApi.getVoucherCardRep));
        dispatch({ type: GET_VOUCHER_CARD_REP_SUCCESSFUL, payload: { cardRepList } });
      },
    ),
  );

export const deleteRep = (id: number) =>
  told(
    attempt(
      { loading: DELETE_VOUCHER_REP_LOADING, failure: DELETE_VOUCHER_REP_FAILURE },
      async (dispatch) => {
        const answer = await bankApi.deleteVoucherRep(id);
        if (!answer.data.isSuccessful) throw refusal('deleteVoucherRep', answer);
        dispatch({ type: DELETE_VOUCHER_REP_SUCCESSFUL, payload: { id } });
      },
    ),
  );

export const hideErrorModal = () => ({ type: VOUCHER_REP_CLOSE_ERROR });
