import type { RepeatPurchase } from '@/api/answers/vouchers';
import {
  DELETE_VOUCHER_REP_FAILURE,
  DELETE_VOUCHER_REP_LOADING,
  DELETE_VOUCHER_REP_SUCCESSFUL,
  GET_VOUCHER_CARD_REP_FAILURE,
  GET_VOUCHER_CARD_REP_SUCCESSFUL,
  GET_VOUCHER_DIRECT_REP_FAILURE,
  GET_VOUCHER_DIRECT_REP_SUCCESSFUL,
  VOUCHER_REP_CLOSE_ERROR,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

export type VoucherRepItem = RepeatPurchase & Owned;

const initialState = {
  directRepList: [] as VoucherRepItem[],
  cardRepList: [] as VoucherRepItem[],
  deleteRepLoading: false,
  /** The last failure, until the customer has read it. */
  serverError: '',
};

const merged = (fetched: VoucherRepItem[], held: VoucherRepItem[]) =>
  [...fetched, ...held].filter(({ id }, place, all) => all.findIndex((one) => one.id === id) === place);

/** The top-ups and vouchers that the bank offers again. */
export const voucherRep = sliceReducer(
  initialState,
  {
    [GET_VOUCHER_DIRECT_REP_SUCCESSFUL]: (state, fetched: VoucherRepItem[]) => ({
      directRepList: merged(fetched, state.directRepList),
    }),
    [GET_VOUCHER_DIRECT_REP_FAILURE]: 'serverError',
    [GET_VOUCHER_CARD_REP_SUCCESSFUL]: (state, fetched: VoucherRepItem[]) => ({
      cardRepList: merged(fetched, state.cardRepList),
    }),
    [GET_VOUCHER_CARD_REP_FAILURE]: 'serverError',
    [DELETE_VOUCHER_REP_LOADING]: () => ({ deleteRepLoading: true }),
    [DELETE_VOUCHER_REP_SUCCESSFUL]: (state, { id }: { id: number }) => ({
      directRepList: state.directRepList.filter((record) => record.id !== id),
      cardRepList: state.cardRepList.filter((record) => record.id !== id),
      deleteRepLoading: false,
    }),
    [DELETE_VOUCHER_REP_FAILURE]: (_, serverError: string) => ({ deleteRepLoading: false, serverError }),
    [VOUCHER_REP_CLOSE_ERROR]: () => ({ serverError: '' }),
  },
  { lasts: 'profile', keeps: ['cardRepList', 'directRepList'] },
);
