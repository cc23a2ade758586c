import { bankApi } from '../../../api/bankApi';
import { stringsI18n } from '../../../i18n';
import { toastService } from '../../../platform/toastService';
import {
  DELETE_REPETETIVE_FAILED,
  DELETE_REPETETIVE_LOADING,
  DELETE_REPETETIVE_SUCCESS,
  GET_REPETETIVE_FAILED,
  GET_REPETETIVE_LOADING,
  GET_REPETETIVE_SUCCESS,
  REPETETIVE_HIDE_MODAL,
} from '../../../state/actionTypes';
import { answerOf } from '../../../state/askBank';
import { refusal, serverErrorOf } from '../../../state/operations';
import { selectUUID } from '../../../state/selectors';
import type { AppThunk } from '../../../store';
import type { RepeatKind, RepeatLists } from './RepetitiveStateSlice';

async function fetchLists(uuid: string): Promise<RepeatLists> {
  async function listOf(ask: typeof bankApi.getAccountTransferMoney) {
    const answer = await ask();
    if (!answer.data.isSuccessful || !answer.data.list) throw refusal('getRepetitiveData', answer);
    return answer.data.list.map((entry) => ({ ...entry, uuid }));
  }
  const accTransfers = await listOf(bankApi.getAccountTransferMoney);
  const satna = await listOf(bankApi.getSatnaTransferMoney);
  const paya = await listOf(bankApi.getPayaTransferMoney);
  const cardTransfers = await listOf(bankApi.getCardTransferMoney);
  const beyneBanki = [
    ...satna.map((entry) => ({ ...entry, type: 'satna' })),
    ...paya.filter(({ id }) => !satna.some((entry) => entry.id === id)),
  ];
  return { accTransfers, beyneBanki, cardTransfers };
}

/** Stores all lists or none. It never fails: the slice tells of a failure. */
export const getRepetitiveData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const uuid = selectUUID(getState());
  dispatch({ type: GET_REPETETIVE_LOADING });
  try {
    dispatch({ type: GET_REPETETIVE_SUCCESS, payload: { uuid, ...(await fetchLists(uuid)) } });
  } catch (failure) {
    dispatch({ type: GET_REPETETIVE_FAILED, payload: { serverError: serverErrorOf(failure) || 'default' } });
  }
};

/** Loads the lists afterwards, however it ends: an entry may be gone although no answer came. */
export const deleteRepeatitiveTransaction =
  (type: RepeatKind, id: number, done: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: DELETE_REPETETIVE_LOADING });
    const answer = await answerOf(bankApi.deleteRepeatetive(id));
    dispatch(
      answer?.isSuccessful
        ? { type: DELETE_REPETETIVE_SUCCESS, payload: { type, id } }
        : { type: DELETE_REPETETIVE_FAILED },
    );
    if (!answer?.isSuccessful) {
      const reason = answer?.message;
      toastService.show(reason || stringsI18n.t('main.opFailure'), reason ? 1000 : 2000, 'failure');
    }
    done();
    await dispatch(getRepetitiveData());
  };

export const hideModal = () => ({ type: REPETETIVE_HIDE_MODAL });
