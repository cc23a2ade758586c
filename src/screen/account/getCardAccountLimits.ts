import { bankApi } from '../../api/bankApi';
import {
  GET_CARD_ACCOUNT_FAILURE,
  GET_CARD_ACCOUNT_LOADING,
  GET_CARD_ACCOUNT_SUCCESSFUL,
} from '../../state/actionTypes';
import { refusal, serverErrorOf } from '../../state/operations';
import type { AppThunk } from '../../store';
import type { ShownLimits } from './cardAccountLimitsScreenSlice';

let latestCall = 0;

/** Only the latest call stores its answer: an earlier one may have asked for another account or card. */
export const getCardAccountLimits =
  (accountOrCardNumber: string, serviceType: string, isCard: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    latestCall += 1;
    const call = latestCall;
    const tell = (type: string, payload: ShownLimits | { serverError: string }) => {
      if (call === latestCall) dispatch({ type, payload });
    };
    dispatch({ type: GET_CARD_ACCOUNT_LOADING });
    try {
      const response = await bankApi.getCardAccountLimits(accountOrCardNumber, serviceType, isCard);
      if (!response.data.isSuccessful) throw refusal('getCardAccountLimits', response);
      const {
        totalTransactionCountThreshold,
        totalAllowedTransactionCount,
        transactionAmountThreshold,
        transactionTotalRemainedAmount,
      } = response.data;
      tell(GET_CARD_ACCOUNT_SUCCESSFUL, {
        totalTransactionCountThreshold,
        totalAllowedTransactionCount,
        transactionAmountThreshold,
        transactionTotalRemainedAmount,
      });
    } catch (failure) {
      tell(GET_CARD_ACCOUNT_FAILURE, { serverError: serverErrorOf(failure) || 'default' });
      throw failure;
    }
  };
