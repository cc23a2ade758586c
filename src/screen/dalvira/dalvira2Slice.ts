import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('DALVIRA');

export const dalviraTypes = {
  SET_LOADING: name('SET_LOADING'),
  SAGAS_ASSIGN_TOKEN: name('SAGAS_ASSIGN_TOKEN'),
  SAGAS_SET_USER_ACCOUNT_TOKEN: name('SAGAS_SET_USER_ACCOUNT_TOKEN'),
  SAGAS_REMOVE_USER_ACCOUNT_TOKEN: name('SAGAS_REMOVE_USER_ACCOUNT_TOKEN'),
  SAGAS_SEND_OTP_ACTIVATION_CODE: name('SAGAS_SEND_OTP_ACTIVATION_CODE'),
  SEND_OTP_ACTIVATION_CODE: name('SEND_OTP_ACTIVATION_CODE'),
  SET_TOKEN_SERIAL: name('SET_TOKEN_SERIAL'),
  SET_ACTIVATION_CODE: name('SET_ACTIVATION_CODE'),
};

type AccountToken = { accountNumber: string; tokenSerial: string; callback: () => void };

export const dalviraActionCreators = {
  setLoading: actionCreator<boolean>(dalviraTypes.SET_LOADING),
  /** `phoneId` is the customer's mobile number here. */
  assignToken: actionCreator<{ phoneId: string }>(dalviraTypes.SAGAS_ASSIGN_TOKEN),
  setUserAccountToken: actionCreator<AccountToken & { NewUserAccountPasswordType: 'SFT' | 'TMP' }>(
    dalviraTypes.SAGAS_SET_USER_ACCOUNT_TOKEN,
  ),
  removeUserAccountToken: actionCreator<AccountToken>(dalviraTypes.SAGAS_REMOVE_USER_ACCOUNT_TOKEN),
  sendOtpActivation: actionCreator<{ phoneNumber: string }>(dalviraTypes.SAGAS_SEND_OTP_ACTIVATION_CODE),
  sendActivationCode: actionCreator<boolean>(dalviraTypes.SEND_OTP_ACTIVATION_CODE),
  setTokenSerial: actionCreator<string>(dalviraTypes.SET_TOKEN_SERIAL),
  setActivationCode: actionCreator<string>(dalviraTypes.SET_ACTIVATION_CODE),
};

/** The token that is being registered. Serial and activation code together are its whole key. */
const initialState = {
  loading: false,
  /** A code is on its way by SMS. */
  sendActivation: false,
  tokenSerial: '',
  activationCode: '',
};

export const dalvira2Reducer = sliceReducer(
  initialState,
  {
    [dalviraTypes.SET_LOADING]: 'loading',
    [dalviraTypes.SEND_OTP_ACTIVATION_CODE]: 'sendActivation',
    [dalviraTypes.SET_TOKEN_SERIAL]: 'tokenSerial',
    [dalviraTypes.SET_ACTIVATION_CODE]: 'activationCode',
  },
  { lasts: 'profile' },
);
