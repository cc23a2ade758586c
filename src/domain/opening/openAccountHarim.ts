import { preLoginApi } from '../../api/preLoginApi';
import {
  OPEN_ACCOUNT_HARIM_LOADING,
  OPEN_ACCOUNT_HARIM_READY,
  OPEN_ACCOUNT_HARIM_WAIT_REPEAT,
} from '../../state/actionTypes';
import type { AppThunk } from '../../store';
import { askOpening } from './askOpening';

type PinOrder = {
  cardInfo: { pan: string; expirationDate: string; cvv2: string };
  amount: string | number;
  serviceName: 'CardAuthorize' | 'OpenAccountPay' | 'ChangePin2';
  mobileNumber?: string;
  AppId: number;
};

export const makeHarimReady = () => ({ type: OPEN_ACCOUNT_HARIM_READY });

/** Has the bank send a card's dynamic PIN by SMS, without a login; `harimStatus` follows. Fails with a text. */
export const openAccountHarim =
  (order: PinOrder): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: OPEN_ACCOUNT_HARIM_LOADING });
    const isAwaited = () => getState().openAccount.harimStatus === 'loading';
    try {
      await askOpening(() => preLoginApi.openAccountHarim(order));
      if (isAwaited()) dispatch({ type: OPEN_ACCOUNT_HARIM_WAIT_REPEAT });
    } catch (text) {
      if (isAwaited()) dispatch(makeHarimReady());
      throw text;
    }
  };
