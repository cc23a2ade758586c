import { bankApi } from '@/api/bankApi';
import { GET_CARD_ACCOUNT_LOADING, GET_CARD_ACCOUNT_SUCCESSFUL } from '@/state/actionTypes';
import { askBank, messageOf } from '@/state/askBank';
import type { AppThunk } from '@/store';

let latestCall = 0;

/**
 * Only the latest call stores its answer: an earlier one may have asked for another account or card. Gives the
 * text of a failure.
 */
export const getCardAccountLimits =
  (
    accountOrCardNumber: string,
    serviceType: string,
    isCard: boolean,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    latestCall += 1;
    const call = latestCall;
    dispatch({ type: GET_CARD_ACCOUNT_LOADING });
    const { said, failure } = await askBank(
      () => bankApi.getCardAccountLimits(accountOrCardNumber, serviceType, isCard),
      messageOf,
    );
    if (said && call === latestCall) dispatch({ type: GET_CARD_ACCOUNT_SUCCESSFUL, payload: said });
    return failure;
  };
