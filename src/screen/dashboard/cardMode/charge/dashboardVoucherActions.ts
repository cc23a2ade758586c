import type { Envelope } from '../../../../api/rows';
import { virtualCounterApi } from '../../../../api/virtualCounterApi';
import { hear } from '../../../../domain/operation/perform';
import { stringsI18n } from '../../../../i18n';
import {
  DASHBOARD_GET_VOUCHER_TYPES_FAILURE,
  DASHBOARD_GET_VOUCHER_TYPES_LOADING,
  DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_FAILURE,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_LOADING,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_SUCCESSFUL,
  DASHBOARD_VOUCHER_CLOSE_ERROR,
} from '../../../../state/actionTypes';
import type { AppThunk } from '../../../../store';

const loadOperators =
  (ask: () => Promise<{ data: Envelope }>, [loading, success, failure]: string[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: loading });
    const answer = await hear(ask);
    if (answer?.isSuccessful) dispatch({ type: success, payload: answer });
    else dispatch({ type: failure, payload: answer?.message || stringsI18n.t('main.connectionError') });
  };

export const getVoucherTypes = () =>
  loadOperators(virtualCounterApi.getVoucherTypes, [
    DASHBOARD_GET_VOUCHER_TYPES_LOADING,
    DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL,
    DASHBOARD_GET_VOUCHER_TYPES_FAILURE,
  ]);

export const getVoucherTypesTopUp = () =>
  loadOperators(virtualCounterApi.getVoucherTypesTopUp, [
    DASHBOARD_GET_VOUCHER_TYPES_TOPUP_LOADING,
    DASHBOARD_GET_VOUCHER_TYPES_TOPUP_SUCCESSFUL,
    DASHBOARD_GET_VOUCHER_TYPES_TOPUP_FAILURE,
  ]);

export const hideModal = () => ({ type: DASHBOARD_VOUCHER_CLOSE_ERROR });
