import { bankApi } from '@/api/bankApi';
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
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import type { RootState } from '@/store';

function owned(list: object[] | null | undefined, state: RootState) {
  const uuid = selectUUID(state);
  return list && { uuid, entries: list.map((record) => ({ ...record, uuid })) };
}

export const getDirectRep = () =>
  attempt(
    [GET_VOUCHER_DIRECT_REP_LOADING, GET_VOUCHER_DIRECT_REP_SUCCESSFUL, GET_VOUCHER_DIRECT_REP_FAILURE],
    bankApi.getVoucherDirectRep,
    ({ list }, state) => owned(list, state),
  );

export const getCardRep = () =>
  attempt(
    [GET_VOUCHER_CARD_REP_LOADING, GET_VOUCHER_CARD_REP_SUCCESSFUL, GET_VOUCHER_CARD_REP_FAILURE],
    bankApi.getVoucherCardRep,
    ({ list }, state) => owned(list, state),
  );

export const deleteRep = (id: number) =>
  attempt(
    [DELETE_VOUCHER_REP_LOADING, DELETE_VOUCHER_REP_SUCCESSFUL, DELETE_VOUCHER_REP_FAILURE],
    () => bankApi.deleteVoucherRep(id),
    () => ({ id }),
  );
