import { bankApi } from '@/api/bankApi';
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import {
  DELETE_REPETETIVE_FAILED,
  DELETE_REPETETIVE_LOADING,
  DELETE_REPETETIVE_SUCCESS,
  GET_REPETETIVE_FAILED,
  GET_REPETETIVE_LOADING,
  GET_REPETETIVE_SUCCESS,
} from '@/state/actionTypes';
import { answerOrThrow, askBank, attempt, messageOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';
import type { RepeatKind, RepeatLists } from './RepetitiveStateSlice';

async function fetchLists(uuid: string): Promise<RepeatLists> {
  async function listOf(ask: typeof bankApi.getAccountTransferMoney) {
    const { list } = await answerOrThrow(ask, messageOf);
    if (!list) throw undefined;
    return list.map((entry) => ({ ...entry, uuid }));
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

/** Stores all lists or none. It gives the text of a failure. */
export const getRepetitiveData = (): AppThunk<Promise<string | undefined>> => (dispatch, getState) => {
  const uuid = selectUUID(getState());
  return dispatch(
    attempt(
      [GET_REPETETIVE_LOADING, GET_REPETETIVE_SUCCESS, GET_REPETETIVE_FAILED],
      async () => ({ data: { isSuccessful: true, lists: await fetchLists(uuid) } }),
      ({ lists }) => ({ uuid, ...lists }),
    ),
  );
};

export const deleteRepeatitiveTransaction =
  (type: RepeatKind, id: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: DELETE_REPETETIVE_LOADING });
    const { said, refusal } = await askBank(() => bankApi.deleteRepeatetive(id));
    dispatch(
      said ? { type: DELETE_REPETETIVE_SUCCESS, payload: { type, id } } : { type: DELETE_REPETETIVE_FAILED },
    );
    if (!said) {
      const reason = refusal?.message;
      toastService.show(reason || resourcesI18n.t('main.opFailure'), reason ? 1000 : 2000, 'failure');
    }
  };
