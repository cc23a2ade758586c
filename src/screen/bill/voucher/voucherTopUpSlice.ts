import type { VoucherOperators } from '@/api/answers/vouchers';
import { type Operator, readOperators } from '@/bank/operators';
import {
  GET_TOPUP_VOUCHER_TYPES_SUCCESSFUL,
  GET_VOUCHER_TYPES_LOADING,
  GET_VOUCHER_TYPES_SUCCESSFUL,
  SELECT_MOBILE_NUMBER,
  SELECT_OPERATOR,
  SELECT_OPERATOR_TOP_UP,
  SELECT_VOUCHER_CARD,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  selectedOperatorTopUp: undefined as Operator | undefined,
  selectedOperator: undefined as Operator | undefined,
  /** Of both forms. */
  selectedMobileNumber: '',
  selectedCard: { number: '' },
  operatorList: [] as Operator[],
  topupOperatorList: [] as Operator[],
  getVoucherTypesLoading: false,
};

/** The mobile operators, and what the two forms have chosen. */
export const voucherTopUp = sliceReducer(
  initialState,
  {
    [SELECT_VOUCHER_CARD]: (_, { card }: { card: { number: string } }) => ({ selectedCard: card }),
    [SELECT_OPERATOR]: (_, { operator }: { operator?: Operator }) => ({ selectedOperator: operator }),
    [SELECT_OPERATOR_TOP_UP]: (_, { operator }: { operator?: Operator }) => ({
      selectedOperatorTopUp: operator,
    }),
    [SELECT_MOBILE_NUMBER]: (_, { mobileNumber }: { mobileNumber: string }) => ({
      selectedMobileNumber: mobileNumber,
    }),
    [GET_VOUCHER_TYPES_LOADING]: () => ({ getVoucherTypesLoading: true }),
    [GET_VOUCHER_TYPES_SUCCESSFUL]: (_, { operatorVouchers }: VoucherOperators) => ({
      operatorList: readOperators(operatorVouchers),
      getVoucherTypesLoading: false,
    }),
    [GET_TOPUP_VOUCHER_TYPES_SUCCESSFUL]: (_, { operatorVouchers }: VoucherOperators) => ({
      topupOperatorList: readOperators(operatorVouchers),
      getVoucherTypesLoading: false,
    }),
  },
  { lasts: 'profile' },
);
