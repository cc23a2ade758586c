import { isConnected } from '@/platform/network';
import { secureStorage, TokenManager } from '@/storage';
import { preLoginApi } from './preLoginApi';
import type { Marks } from './rows';

/**
 * Logs in again with what the last login left behind. Gives no token when the phone is offline, when the
 * bank refuses, or when the customer has logged out meanwhile.
 */
export async function getToken(route?: Marks['route']): Promise<string | undefined> {
  if (!(await isConnected())) return undefined;
  const guid = await secureStorage.getItem('guid');
  const { data } = await preLoginApi.loginToken(route);
  const isRefused = data?.isSuccessful === false || data?.IsSuccessful === false;
  if (isRefused || !data?.Token || guid !== (await secureStorage.getItem('guid'))) return undefined;
  await TokenManager.setToken(data.Token);
  return data.Token;
}

/** For the steps of a login, which go out without a token too: a 401 closes no page then. */
export const getTokenIfAny = () => getToken('direct').catch(() => undefined);
