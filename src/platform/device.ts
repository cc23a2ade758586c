import * as Application from 'expo-application';
import { getCarrierNameAsync } from 'expo-cellular';
import * as Device from 'expo-device';
import { getApplicationIconAsync } from 'expo-intent-launcher';
import { apiLevel, os } from './os';

export type DeviceRecord = {
  buildId: string;
  brand: string;
  buildNumber: string;
  carrier: string;
  /** Of the app, in milliseconds since 1970. */
  lastUpdateTime: number;
  deviceId: string;
  systemVersion: string;
  version: string;
  /** The last two on Android only. */
  apiLevel?: number;
  baseOS?: string;
};

export async function getDeviceRecord(): Promise<DeviceRecord> {
  const isAndroid = os === 'android';
  const updated = await (isAndroid
    ? Application.getLastUpdateTimeAsync()
    : Application.getInstallationTimeAsync());
  return {
    buildId: Device.osBuildId ?? '',
    brand: Device.brand ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    // Only Android tells it, and only with a SIM card.
    carrier: (await getCarrierNameAsync().catch(() => null)) ?? '',
    lastUpdateTime: updated.getTime(),
    deviceId: (isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) ?? '',
    systemVersion: Device.osVersion ?? '',
    version: Application.nativeApplicationVersion ?? '',
    ...(isAndroid && { apiLevel, baseOS: Device.osName ?? '' }),
  };
}

export const deviceModel = () => Device.modelName ?? '';

/** Only a package that is there has an icon. Android shows the app those that `app.json` names. */
const isInstalled = (name: string) =>
  getApplicationIconAsync(name).then(
    () => true,
    () => false,
  );

/** Android phones need them for push messages and for reading SMS codes; others do without. */
export const hasGoogleServices = async () => os !== 'android' || isInstalled('com.google.android.gms');
