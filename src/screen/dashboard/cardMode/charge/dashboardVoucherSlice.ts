/*
 * Keeps one list of operators for vouchers and one for top-ups, with a loading flag for each, so
 * that one load can run or fail without touching the other. Each handler returns only the fields
 * it changes.
 */
import type { TopUpOperators } from '@/api/answers/counter';
import type { VoucherOperators } from '@/api/answers/vouchers';
import { type Operator, readOperators } from '@/bank/operators';
import {
  DASHBOARD_GET_VOUCHER_TYPES_FAILURE,
  DASHBOARD_GET_VOUCHER_TYPES_LOADING,
  DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_FAILURE,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_LOADING,
  DASHBOARD_GET_VOUCHER_TYPES_TOPUP_SUCCESSFUL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  operatorList: [] as Operator[],
  operatorListTopUp: [] as Operator[],
  getVoucherTypesLoading: false,
  getVoucherTypesTopUpLoading: false,
};

/** The operators whose vouchers and top-ups the counter sells. A failed load leaves the former list. */
export const dashboardVoucher = sliceReducer(
  initialState,
  {
    [DASHBOARD_GET_VOUCHER_TYPES_LOADING]: () => ({ getVoucherTypesLoading: true }),
    // An answer without operatorVouchers empties the list, unlike a failure, which sets only the
    // flag.
    [DASHBOARD_GET_VOUCHER_TYPES_SUCCESSFUL]: (_, { operatorVouchers }: VoucherOperators) => ({
      operatorList: readOperators(operatorVouchers ?? []),
      getVoucherTypesLoading: false,
    }),
    [DASHBOARD_GET_VOUCHER_TYPES_FAILURE]: () => ({ getVoucherTypesLoading: false }),
    [DASHBOARD_GET_VOUCHER_TYPES_TOPUP_LOADING]: () => ({ getVoucherTypesTopUpLoading: true }),
    // The answer's value becomes the name: { key: 'a', value: 'b' } is stored as { name: 'b', key:
    // 'a' }. No voucherType is stored here, so useCounterCharge looks it up in operatorList by the
    // key.
    [DASHBOARD_GET_VOUCHER_TYPES_TOPUP_SUCCESSFUL]: (_, { operators }: TopUpOperators) => ({
      operatorListTopUp: (operators ?? []).map(({ key, value }) => ({ name: value, key })),
      getVoucherTypesTopUpLoading: false,
    }),
    [DASHBOARD_GET_VOUCHER_TYPES_TOPUP_FAILURE]: () => ({ getVoucherTypesTopUpLoading: false }),
  },
  { lasts: 'login' },
);
