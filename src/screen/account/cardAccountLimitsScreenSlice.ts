import type { Limits } from '../../api/answers/accounts';
import {
  GET_CARD_ACCOUNT_FAILURE,
  GET_CARD_ACCOUNT_LOADING,
  GET_CARD_ACCOUNT_SUCCESSFUL,
} from '../../state/actionTypes';
import { sliceReducer } from '../../state/sliceReducer';

export type ShownLimits = Pick<
  Limits,
  | 'totalTransactionCountThreshold'
  | 'totalAllowedTransactionCount'
  | 'transactionAmountThreshold'
  | 'transactionTotalRemainedAmount'
>;

const initialState = {
  gerCardAccountLimitsLoading: false,
  /** "default" when the bank gave no reason. */
  serverError: null as string | null,
  /** Empty while they are being asked for, so that nobody else's show. */
  limits: {} as Partial<ShownLimits>,
};

export const cardAccountLimitsScreen = sliceReducer(
  initialState,
  {
    [GET_CARD_ACCOUNT_LOADING]: () => ({ gerCardAccountLimitsLoading: true, limits: {} }),
    [GET_CARD_ACCOUNT_SUCCESSFUL]: (_, limits: ShownLimits) => ({
      gerCardAccountLimitsLoading: false,
      limits,
    }),
    [GET_CARD_ACCOUNT_FAILURE]: (_, { serverError }: { serverError: string }) => ({
      gerCardAccountLimitsLoading: false,
      serverError,
    }),
  },
  { lasts: 'profile' },
);
