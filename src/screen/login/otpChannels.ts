/*
 * Stores the bank's list of channels when the answer holds one. Otherwise the built-in defaults
 * are stored, but only if the bank answered or refused and no list is kept yet.
 */
import { preLoginApi } from '@/api/preLoginApi';
import { askBank } from '@/state/askBank';
import { secureStorage } from '@/storage';

/** Asks the bank how the in-app token computes its codes. */
export async function refreshOtpChannels() {
  const { said, refusal } = await askBank(preLoginApi.getChannelsInfo);
  const channels = said?.result?.channelPojoList;
  if (Array.isArray(channels)) await secureStorage.setItem('otpChannels', channels);
  else if ((said ?? refusal) && !(await secureStorage.getItem('otpChannels'))) {
    const { defaultChannels } = await import('@/domain/pin/token/tokenCodes');
    await secureStorage.setItem('otpChannels', defaultChannels);
  }
}
