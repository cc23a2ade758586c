/*
 * Registers the phone for push messages and stores the identifier that the bank gives it.
 */
import type { RegisteredDevice } from '@/api/answers/registration';
import { BaseAPI } from '@/api/baseApi';
import type { Answer } from '@/api/rows';
import { getAppInfo } from '@/domain/update/appUpdate';
import { hasGoogleServices } from '@/platform/device';
import { push } from '@/platform/push';
import { ask } from '@/state/workers';
import { secureStorage } from '@/storage';

const { httpService } = new BaseAPI({ suffix: 'registration/devices' });

const PushNotificationServiceProvider = {
  registerDevice: (phone: object) => httpService.post<Answer<RegisteredDevice>>('', phone),
};

/** Gets this phone its identifier at the bank. If that fails, the next start of the app tries again. */
export function* registerDevice() {
  const hasServices = yield* ask(hasGoogleServices);
  const token = hasServices ? yield* ask(push.getToken) : '';
  // Without Google services or a token the bank isn't asked, and nothing is stored.
  if (!token) return;
  // The token comes last, so it wins over a field of that name in the app's data.
  const phone = { ...(yield* ask(getAppInfo)), token };
  const { isSuccessful, deviceId } = yield* ask(PushNotificationServiceProvider.registerDevice, phone);
  // Success alone isn't enough: an answer without deviceId leaves the storage untouched.
  if (isSuccessful && deviceId) yield* ask(secureStorage.setItem, 'deviceIdentifier', deviceId);
}
