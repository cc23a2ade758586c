/*
 * Loads the transfers that the customer may repeat, and deletes one of them. Loading asks the
 * services behind a tab side by side and hands each list to the store with its tab, the asker's
 * identity and a mark for Satna. Deleting asks the bank first and changes the stored list only
 * through the success action.
 */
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
import { askBank, attempt } from '@/state/askBank';
import { selectUserRepetetiveBeynBankiTransactions, selectUUID } from '@/state/selectors';
import { soon } from '@/state/soon';
import type { AppThunk } from '@/store';
import type { RepeatKind } from './RepetitiveStateSlice';

/** What the bank keeps apart, by the tab that shows it. */
const services = {
  h2h: [{ name: 'account', ask: bankApi.getAccountTransferMoney }],
  b2b: [
    { name: 'satna', ask: bankApi.getSatnaTransferMoney },
    { name: 'paya', ask: bankApi.getPayaTransferMoney },
  ],
  c2c: [{ name: 'card', ask: bankApi.getCardTransferMoney }],
};

/**
 * Each answer is stored by itself, but while nothing is on show, Paya's waits for Satna's, which stands above it. It gives
 * the text of a failure.
 */
export const getRepetitiveData =
  (kind: RepeatKind): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const loads: Promise<string | undefined>[] = [];
    for (const { name, ask } of services[kind]) {
      // Empty on the first round, so the first service waits for nobody; for `b2b` the second
      // round finds Satna's promise here.
      const above = loads.at(-1);
      const load = attempt(
        [`${GET_REPETETIVE_LOADING}/${name}`, GET_REPETETIVE_SUCCESS, GET_REPETETIVE_FAILED],
        async () => {
          const answer = await ask();
          // The store is read after the answer has come, so entries that were stored in the
          // meantime count and let Paya through at once.
          if (above && !selectUserRepetetiveBeynBankiTransactions(getState()).length) await soon(above);
          return answer;
        },
        ({ list }, asker) =>
          list && { kind, isSatna: name === 'satna', uuid: selectUUID(asker), entries: list },
      );
      // The promise is kept without awaiting it, or the second request would start only after the
      // first had ended.
      loads.push(dispatch(load));
    }
    // The results keep the order of `services`, not of arrival: if Satna and Paya both fail with a
    // text, Satna's is given. With no failure text it is undefined.
    return (await Promise.all(loads)).find(Boolean);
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
      // An empty message counts as none, because `||` skips it; the general text then stands for
      // 2000 instead of 1000.
      const reason = refusal?.message;
      toastService.show(reason || resourcesI18n.t('main.opFailure'), reason ? 1000 : 2000, 'failure');
    }
  };
