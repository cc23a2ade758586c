import type { RepeatPurchase } from '../../../api/answers/vouchers';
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
  VOUCHER_REP_CLOSE_ERROR,
} from '../../../state/actionTypes';
import type { Owned } from '../../../state/selectors';
import { sliceReducer } from '../../../state/sliceReducer';

export type VoucherRepItem = RepeatPurchase & Owned;

const initialState = {
  directRepList: [] as VoucherRepItem[],
  cardRepList: [] as VoucherRepItem[],
  getDirectLoading: false,
  getCardLoading: false,
  /** Whether the bank has sent this profile's list. Until then an empty one says nothing. */
  isDirectLoaded: false,
  isCardLoaded: false,
  deleteRepLoading: false,
  /** The last failure, until the customer has read it. */
  serverError: '',
};

type State = typeof initialState;

const merged = (fetched: VoucherRepItem[], held: VoucherRepItem[]) =>
  [...fetched, ...held].filter(({ id }, place, all) => all.findIndex((one) => one.id === id) === place);

const failing =
  (flag: 'getDirectLoading' | 'getCardLoading' | 'deleteRepLoading') =>
  (_: State, { serverError }: Pick<State, 'serverError'>) => ({ [flag]: false, serverError });

/** The top-ups and vouchers that the bank offers again. */
export const voucherRep = sliceReducer(
  initialState,
  {
    [GET_VOUCHER_DIRECT_REP_LOADING]: () => ({ getDirectLoading: true }),
    [GET_VOUCHER_DIRECT_REP_SUCCESSFUL]: (state, { directRepList }: Pick<State, 'directRepList'>) => ({
      directRepList: merged(directRepList, state.directRepList),
      getDirectLoading: false,
      isDirectLoaded: true,
    }),
    [GET_VOUCHER_DIRECT_REP_FAILURE]: failing('getDirectLoading'),
    [GET_VOUCHER_CARD_REP_LOADING]: () => ({ getCardLoading: true }),
    [GET_VOUCHER_CARD_REP_SUCCESSFUL]: (state, { cardRepList }: Pick<State, 'cardRepList'>) => ({
      cardRepList: merged(cardRepList, state.cardRepList),
      getCardLoading: false,
      isCardLoaded: true,
    }),
    [GET_VOUCHER_CARD_REP_FAILURE]: failing('getCardLoading'),
    [DELETE_VOUCHER_REP_LOADING]: () => ({ deleteRepLoading: true }),
    [DELETE_VOUCHER_REP_SUCCESSFUL]: (state, { id }: { id: number }) => ({
      directRepList: state.directRepList.filter((record) => record.id !== id),
      cardRepList: state.cardRepList.filter((record) => record.id !== id),
      deleteRepLoading: false,
    }),
    [DELETE_VOUCHER_REP_FAILURE]: failing('deleteRepLoading'),
    [VOUCHER_REP_CLOSE_ERROR]: () => ({ serverError: '' }),
  },
  { lasts: 'profile', keeps: ['cardRepList', 'directRepList'] },
);
