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
import { selectUUID } from '@/state/selectors';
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

/** Each answer is stored by itself. It gives the text of a failure. */
export const getRepetitiveData =
  (kind: RepeatKind): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const load = ({ name, ask }: (typeof services)[RepeatKind][number]) =>
      attempt(
        [`${GET_REPETETIVE_LOADING}/${name}`, GET_REPETETIVE_SUCCESS, GET_REPETETIVE_FAILED],
        ask,
        ({ list }, asker) =>
          list && { kind, isSatna: name === 'satna', uuid: selectUUID(asker), entries: list },
      );
    const failures = await Promise.all(services[kind].map((service) => dispatch(load(service))));
    return failures.find(Boolean);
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
