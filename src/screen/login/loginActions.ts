import type { Login } from '@/api/answers/login';
import { isSmsi } from '@/api/channel';
import type { HttpFailure, HttpResponse } from '@/api/http';
import { preLoginApi } from '@/api/preLoginApi';
import { resourcesI18n, type TextKey } from '@/i18n';
import { toastService } from '@/platform/toastService';
import {
  LOGIN,
  LOGIN_OTP_FAILED,
  LOGIN_OTP_LOADING,
  LOGIN_OTP_SUCCESSFUL,
  RESEND_OTP_FAILED,
  RESEND_OTP_LOADING,
  RESEND_OTP_SUCCESSFUL,
  SET_LOGIN_USERNAME,
} from '@/state/actionTypes';
import { LOGGED_IN } from '@/state/lifetime';
import { rootActions } from '@/state/root';
import { selectUid } from '@/state/selectors';
import { clearDrawerData } from '@/state/slices/drawerMenu';
import { userActions } from '@/state/slices/user';
import { secureStorage, TokenManager } from '@/storage';
import type { AppDispatch, RootState } from '@/store';

type GetState = () => RootState;

/** How a login, its second step or a resend fails when the bank has answered. */
const refusal = (res: HttpResponse<Login>) => ({ msg: 'mobileLoginResponse request failure', res });

export const isRefusal = (failure: unknown) => 'res' in (failure as object);

/** The text for the customer, and the bank's code; -1 without an answer, which then has its own text. */
export function readLoginFailure(failure: unknown, unanswered: TextKey = 'main.connectionError') {
  const { res } = failure as Partial<ReturnType<typeof refusal>>;
  return {
    message: res?.data.Message || resourcesI18n.t(res ? 'main.connectionError' : unanswered),
    errorCode: Number(res?.data.ErrorCode ?? -1),
  };
}

/** A 401 is the bank's word too. */
async function answerOf(request: Promise<HttpResponse<Login>>) {
  try {
    return await request;
  } catch (error) {
    const { response } = error as HttpFailure;
    throw response?.status === 401 ? refusal(response) : error;
  }
}

/** A bank that gives a ticket lets nobody in by the code alone. Bodies leave out what is undefined. */
export const ticketOf = ({ Ticket, ticket }: Login) => Ticket || ticket || undefined;

const getDeviceId = async (): Promise<string | null> =>
  (await secureStorage.getItem('deviceIdentifier')) || null;

/** Lets the customer in, and clears away what belongs to whoever was in before. */
async function finishLogin(
  response: HttpResponse<Login>,
  username: string,
  dispatch: AppDispatch,
  getState: GetState,
) {
  const { IsSuccessful, LoginGuid, Token = '' } = response.data;
  if (!IsSuccessful) throw refusal(response);

  const { loginScreen, profile, user } = getState();
  if (selectUid(getState()) || profile.loading) {
    dispatch(rootActions.resetFactory());
    dispatch({ type: LOGIN, payload: { loginStatus: loginScreen.loginStatus } });
    dispatch(userActions.setConfigs(user.configs));
    dispatch(userActions.login({ username: user.username }));
  }
  dispatch({ type: LOGGED_IN });
  // All of it holds at once: a phone that fails to keep it must not keep the customer out.
  if (LoginGuid) secureStorage.setItem('guid', String(LoginGuid)).catch(() => {});
  secureStorage.setItem('cId', '').catch(() => {});
  if ((await secureStorage.getItem('username')) !== username) dispatch(clearDrawerData());
  await TokenManager.setToken(Token).catch(() => {});
  dispatch({ type: SET_LOGIN_USERNAME, payload: username });
}

/** The password step. Where it resolves with `goToOTPPasswordPage`, the code sent by SMS comes next. */
export const login =
  (username: string, password: string) => async (dispatch: AppDispatch, getState: GetState) => {
    const deviceId = await getDeviceId();
    if (await isSmsi()) throw new Error('The phone is offline');
    const response = await answerOf(preLoginApi.login(username, password, deviceId));
    toastService.show(resourcesI18n.t('LoginScreen.loginSuccessfulMsg'), 2000, 'success', 'tick');
    const { LoginStatus: loginStatus, GoToOTPPasswordPage: goToOTPPasswordPage } = response.data;
    dispatch({ type: LOGIN, payload: { loginStatus } });
    dispatch(userActions.login({ username, password }));
    await finishLogin(response, username, dispatch, getState);
    return { loginStatus, goToOTPPasswordPage, ticket: ticketOf(response.data) };
  };

/** The second step, with the code sent by SMS. */
export const loginByOtp =
  (username: string, otp: string, ticket?: string) => async (dispatch: AppDispatch, getState: GetState) => {
    dispatch({ type: LOGIN_OTP_LOADING });
    const guid = secureStorage.changesOf('guid');
    try {
      const deviceId = await getDeviceId();
      const { bankApi } = await import('@/api/bankApi');
      const response = await answerOf(bankApi.loginByOtp(username, otp, deviceId, ticket));
      // Whoever has gone back meanwhile is not let in. The HTTP wrapper sees to that only where there was a token.
      if (guid !== secureStorage.changesOf('guid')) return new Promise<never>(() => {});
      await finishLogin(response, username, dispatch, getState);
      dispatch({ type: LOGIN_OTP_SUCCESSFUL });
    } catch (failure) {
      dispatch({ type: LOGIN_OTP_FAILED });
      throw failure;
    }
  };

export const resendOtpCode =
  (username: string, password: string, ticket?: string) => async (dispatch: AppDispatch) => {
    dispatch({ type: RESEND_OTP_LOADING });
    try {
      const deviceId = await getDeviceId();
      const { bankApi } = await import('@/api/bankApi');
      const response = await answerOf(bankApi.resendOtpCode(username, password, deviceId, ticket));
      if (!response.data.IsSuccessful) throw refusal(response);
      dispatch({ type: RESEND_OTP_SUCCESSFUL });
      return response;
    } catch (failure) {
      dispatch({ type: RESEND_OTP_FAILED });
      throw failure;
    }
  };

export const getConfig = userActions.getProjectConfigs;
