import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { secureStorage } from '@/storage';
import { appSignal } from './appSignal';
import {
  type HttpConfig,
  type HttpFailure,
  type HttpRequest,
  type HttpResponse,
  request,
  TIMEOUT,
} from './http';
import { timeoutFlag } from './timeoutFlag';

const LOGIN_AGAIN = {
  fa: 'لطفا مجددا وارد حساب کاربری خود شوید',
  en: 'Please login in your account',
};

export type RequestConfig = HttpConfig & {
  /** Also fail on a 401 answer, for the requests of a login, where nobody is there to be logged out. */
  failOn401?: boolean;
  /** Hand the answer over even after a logout. It logs nobody out then. */
  outlivesLogin?: boolean;
  /** Hears of a 401 answer that only the logout gets, before that does. */
  on401?: () => void;
};

const logout = () => {
  toastService.show(LOGIN_AGAIN[resourcesI18n.language], 2000, 'failure');
  appSignal.dispatch('LOGOUT');
};

/** Changes with each login and each logout. */
const loginMark = () => secureStorage.changesOf('guid');

async function send<Data>({
  failOn401,
  outlivesLogin,
  on401,
  ...options
}: HttpRequest & RequestConfig): Promise<HttpResponse<Data>> {
  const login = loginMark();
  const answer = request<Data>({ ...options, timeout: TIMEOUT });
  await answer.catch(() => {});
  if (options.headers?.authorization && login !== loginMark())
    return outlivesLogin ? answer : new Promise(() => {});
  try {
    const response = await answer;
    timeoutFlag.showtimeoutd = false;
    return response;
  } catch (error) {
    const { message, response, request: sent } = error as HttpFailure;
    const timedOut = (sent?.responseText ?? message).includes('timed out');
    if (response || timedOut) timeoutFlag.showtimeoutd = timedOut;
    if (response?.status === 401) {
      if (!failOn401) on401?.();
      logout();
      if (!failOn401) return new Promise(() => {});
    }
    throw error;
  }
}

/**
 * Sends the app's requests to the bank. On a 401 answer it logs the customer out, and the caller never
 * hears of the request again, so that no failure notice covers the login page. Nor does anybody hear of what
 * was asked before a logout: a late answer neither reaches the next customer nor logs that one out.
 */
export const requestClient = {
  // biome-ignore lint/suspicious/noExplicitAny: the caller names the answer it expects
  get: <Data = any>(url: string, config?: RequestConfig) => send<Data>({ ...config, method: 'GET', url }),
  // biome-ignore lint/suspicious/noExplicitAny: the caller names the answer it expects
  post: <Data = any>(url: string, body?: unknown, config?: RequestConfig) =>
    send<Data>({ ...config, method: 'POST', url, body }),
};
