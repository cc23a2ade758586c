import { preLoginApi } from '../../../api/preLoginApi';
import { getAppInfo } from '../../../domain/update/appUpdate';
import { hasGoogleServices } from '../../../platform/device';
import { push } from '../../../platform/push';
import { ask } from '../../../state/workers';
import { secureStorage } from '../../../storage';

export const PushNotificationServiceProvider = {
  registerDevice: async (phone: object) => (await preLoginApi.registerDevice(phone)).data,
};

/** Gets this phone its identifier at the bank. If that fails, the next start of the app tries again. */
export function* registerDevice() {
  const hasServices = yield* ask(hasGoogleServices);
  const token = hasServices ? yield* ask(push.getToken) : '';
  if (!token) return;
  const phone = yield* ask(getAppInfo);
  const answer = yield* ask(PushNotificationServiceProvider.registerDevice, {
    ...phone,
    token,
  });
  const { isSuccessful, deviceId } = answer;
  if (isSuccessful && deviceId) yield* ask(secureStorage.setItem, 'deviceIdentifier', deviceId);
}
