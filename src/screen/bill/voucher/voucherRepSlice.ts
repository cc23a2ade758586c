import type { RepeatPurchase } from '@/api/answers/vouchers';
import { type OwnEntries, replaceEntries } from '@/domain/pickers/savedEntries';
import {
  DELETE_VOUCHER_REP_FAILURE,
  DELETE_VOUCHER_REP_LOADING,
  DELETE_VOUCHER_REP_SUCCESSFUL,
  GET_VOUCHER_CARD_REP_SUCCESSFUL,
  GET_VOUCHER_DIRECT_REP_SUCCESSFUL,
} from '@/state/actionTypes';
import { firstOfEach } from '@/state/firstOfEach';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

export type VoucherRepItem = RepeatPurchase & Owned;

const initialState = {
  directRepList: [] as VoucherRepItem[],
  cardRepList: [] as VoucherRepItem[],
  deleteRepLoading: false,
};

type Fetched = OwnEntries<VoucherRepItem>;

const merged = (fetched: Fetched, held: VoucherRepItem[]) => firstOfEach(replaceEntries(held, fetched), 'id');

/** The top-ups and vouchers that the bank offers again. */
export const voucherRep = sliceReducer(
  initialState,
  {
    [GET_VOUCHER_DIRECT_REP_SUCCESSFUL]: (state, fetched: Fetched) => ({
      directRepList: merged(fetched, state.directRepList),
    }),
    [GET_VOUCHER_CARD_REP_SUCCESSFUL]: (state, fetched: Fetched) => ({
      cardRepList: merged(fetched, state.cardRepList),
    }),
    [DELETE_VOUCHER_REP_LOADING]: () => ({ deleteRepLoading: true }),
    [DELETE_VOUCHER_REP_SUCCESSFUL]: (state, { id }: { id: number }) => ({
      directRepList: state.directRepList.filter((record) => record.id !== id),
      cardRepList: state.cardRepList.filter((record) => record.id !== id),
      deleteRepLoading: false,
    }),
    [DELETE_VOUCHER_REP_FAILURE]: () => ({ deleteRepLoading: false }),
  },
  { lasts: 'profile', keeps: ['cardRepList', 'directRepList'] },
);
