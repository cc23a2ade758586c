import type { OtpField } from '@/bank/accountOtpServices';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('ACCOUNT_OTP');

export const accountOtpTypes = {
  SAGAS_SEND: name('SAGA_SEND'),
  SET_LOADING: name('SET_LOADING'),
};

/** What the one-time password of an account is for. */
export type AccountOtpRequest = Partial<Record<OtpField, unknown>> & {
  serviceName: string;
  transferType?: number | null;
};

export const accountOtpActions = {
  /** Has the bank send an account's one-time password by SMS. */
  send: actionCreator<AccountOtpRequest>(accountOtpTypes.SAGAS_SEND),
  setLoading: actionCreator<boolean>(accountOtpTypes.SET_LOADING),
};

export const accountOtpReducer = sliceReducer(
  { loading: false },
  { [accountOtpTypes.SET_LOADING]: 'loading' },
  { lasts: 'profile' },
);
