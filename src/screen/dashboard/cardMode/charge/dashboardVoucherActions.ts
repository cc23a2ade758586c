/*
 * Asks the counter for the operators of vouchers and of top-ups, each through attempt with action
 * types of its own. They are given as a bare array, so their order counts: loading, success,
 * failure.
 */
import type { Envelope } from '@/api/rows';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import {
  DASHBOARD_GET_VOUCHER_TYPES_FAILURE,
  DASHBOARD_GET_VOUCHER_TYPES_LOADING,
  DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_FAILURE,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_LOADING,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_SUCCESSFUL,
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';

/**
 * The answer goes on uncut, as the slice picks its own field out of it.
 */
const whole = (answer: Envelope) => answer;

export const getVoucherTypes = () =>
  attempt(
    [
      DASHBOARD_GET_VOUCHER_TYPES_LOADING,
      DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL,
      DASHBOARD_GET_VOUCHER_TYPES_FAILURE,
    ],
    virtualCounterApi.getVoucherTypes,
    whole,
  );

export const getVoucherTypesTopUp = () =>
  attempt(
    [
      DASHBOARD_GET_VOUCHER_TYPES_TOPUP_LOADING,
      DASHBOARD_GET_VOUCHER_TYPES_TOPUP_SUCCESSFUL,
      DASHBOARD_GET_VOUCHER_TYPES_TOPUP_FAILURE,
    ],
    virtualCounterApi.getVoucherTypesTopUp,
    whole,
  );
