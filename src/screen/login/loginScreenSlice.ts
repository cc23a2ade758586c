import { type Language, resourcesI18n } from '@/i18n';
import {
  LOGIN,
  LOGIN_OTP_FAILED,
  LOGIN_OTP_LOADING,
  LOGIN_OTP_SUCCESSFUL,
  RESEND_OTP_FAILED,
  RESEND_OTP_LOADING,
  RESEND_OTP_SUCCESSFUL,
  SET_LOCAL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  /** What the bank said of the last password; it decides which page follows the login. */
  loginStatus: 0 as number | undefined,
  /** Kept beyond the end of the app. */
  locale: 'fa' as Language,
  isOTPResendLoading: false,
  isOTPLoginLoading: false,
};

export const loginScreen = sliceReducer(
  initialState,
  {
    // A code that the customer has gone back from may never have had an answer.
    [LOGIN]: (_, { loginStatus }: { loginStatus?: number }) => ({
      loginStatus,
      isOTPResendLoading: false,
      isOTPLoginLoading: false,
    }),
    [SET_LOCAL]: () => ({ locale: resourcesI18n.language }),
    [RESEND_OTP_LOADING]: () => ({ isOTPResendLoading: true }),
    [RESEND_OTP_SUCCESSFUL]: () => ({ isOTPResendLoading: false }),
    [RESEND_OTP_FAILED]: () => ({ isOTPResendLoading: false }),
    [LOGIN_OTP_LOADING]: () => ({ isOTPLoginLoading: true }),
    [LOGIN_OTP_SUCCESSFUL]: () => ({ isOTPLoginLoading: false }),
    [LOGIN_OTP_FAILED]: () => ({ isOTPLoginLoading: false }),
  },
  { lasts: 'login', keeps: ['locale'] },
);
