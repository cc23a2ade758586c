import { call } from 'redux-saga/effects';
import type { RegisteredDevice } from '../../../api/answers/registration';
import { BaseAPI } from '../../../api/baseApi';
import type { Answer } from '../../../api/rows';
import { getAppInfo } from '../../../domain/update/appUpdate';
import { hasGoogleServices } from '../../../platform/device';
import { push } from '../../../platform/push';
import { secureStorage } from '../../../storage';

const { httpService } = new BaseAPI({ suffix: 'registration/devices' });

export const PushNotificationServiceProvider = {
  registerDevice: (phone: object) => httpService.post<Answer<RegisteredDevice>>('', phone),
};

/** Gets this phone its identifier at the bank. If that fails, the next start of the app tries again. */
export function* registerDevice() {
  const hasServices: boolean = yield call(hasGoogleServices);
  const token: string = hasServices ? yield call(push.getToken) : '';
  if (!token) return;
  const phone: object = yield call(getAppInfo);
  const answer: Answer<RegisteredDevice> = yield call(PushNotificationServiceProvider.registerDevice, {
    ...phone,
    token,
  });
  const { isSuccessful, deviceId } = answer;
  if (isSuccessful && deviceId) yield call(secureStorage.setItem, 'deviceIdentifier', deviceId);
}
