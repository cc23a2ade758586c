import { preLoginApi } from '@/api/preLoginApi';
import type { Envelope } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import {
  OPEN_ACCOUNT_HARIM_LOADING,
  OPEN_ACCOUNT_HARIM_READY,
  OPEN_ACCOUNT_HARIM_WAIT_REPEAT,
} from '@/state/actionTypes';
import { answerOrThrow, wordsOf } from '@/state/askBank';
import type { AppThunk } from '@/store';

type PinOrder = {
  cardInfo: { pan: string; expirationDate: string; cvv2: string };
  amount: string | number;
  serviceName: 'CardAuthorize' | 'OpenAccountPay' | 'ChangePin2';
  mobileNumber?: string;
  AppId: number;
};

/** A refusal without words is a failed operation here. */
export const orFailed = (words: typeof wordsOf) => (said?: Envelope) =>
  said && (words(said) || resourcesI18n.t('main.OPFailed'));

export const makeHarimReady = () => ({ type: OPEN_ACCOUNT_HARIM_READY });

/** Has the bank send a card's dynamic PIN by SMS, without a login; `harimStatus` follows. Fails with a text. */
export const openAccountHarim =
  (order: PinOrder): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: OPEN_ACCOUNT_HARIM_LOADING });
    const isAwaited = () => getState().openAccount.harimStatus === 'loading';
    try {
      await answerOrThrow(() => preLoginApi.openAccountHarim(order), orFailed(wordsOf));
      if (isAwaited()) dispatch({ type: OPEN_ACCOUNT_HARIM_WAIT_REPEAT });
    } catch (text) {
      if (isAwaited()) dispatch(makeHarimReady());
      throw text;
    }
  };
