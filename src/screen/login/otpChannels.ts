import { preLoginApi } from '../../api/preLoginApi';
import { secureStorage } from '../../storage';

/** Asks the bank how the in-app token computes its codes. */
export async function refreshOtpChannels() {
  const { isSuccessful, result } = (await preLoginApi.getChannelsInfo()).data;
  const channels = isSuccessful && result?.channelPojoList;
  if (Array.isArray(channels)) await secureStorage.setItem('otpChannels', channels);
  else if (!(await secureStorage.getItem('otpChannels'))) {
    const { defaultChannels } = await import('../../domain/pin/token/tokenCodes');
    await secureStorage.setItem('otpChannels', defaultChannels);
  }
}
