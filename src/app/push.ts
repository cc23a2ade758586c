import { preLoginApi } from '@/api/preLoginApi';
import { getAppInfo } from '@/domain/update/appUpdate';
import { hasGoogleServices } from '@/platform/device';
import { localNotification } from '@/platform/localNotification';
import { os } from '@/platform/os';
import { type PushMessage, push } from '@/platform/push';
import { secureStorage } from '@/storage';

/** Tells the bank where to send its messages. A phone that it doesn't know yet gets its identifier here. */
async function getFirebaseToken() {
  const token = await push.getToken();
  const deviceIdentifier = await secureStorage.getItem('deviceIdentifier');
  const mobileNumber = await secureStorage.getItem('mobileNumber');
  if (!token || !(deviceIdentifier || mobileNumber)) return;

  const phone = { ...(await getAppInfo()), token, mobileNumber };
  if (deviceIdentifier) {
    await preLoginApi.updateDeviceInfo({ ...phone, deviceIdentifier });
    return;
  }
  const { isSuccessful, deviceId } = (await preLoginApi.registerDevice(phone)).data;
  if (isSuccessful && deviceId) await secureStorage.setItem('deviceIdentifier', deviceId);
}

/** Registers the phone whether or not the customer allows messages to be shown. */
export async function getFirebasePermission() {
  if (!(await push.getPermission())) await push.requestPermission();
  await getFirebaseToken();
}

async function display({ title, body }: PushMessage) {
  const channelId = await localNotification.createChannel('olvana_bank_channel_id', 'olvana Channel');
  await localNotification.display({ title, body, channelId });
}

/** Without this, the phone shows no message while the app is open. */
const showNotification = () => push.onMessage((message) => display(message).catch(() => {}));

export async function initializeNotifications() {
  if (os !== 'ios' && !(await hasGoogleServices())) return;
  showNotification();
  await getFirebasePermission();
}
