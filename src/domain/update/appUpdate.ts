import type { VersionInfo } from '@/api/answers/settings';
import { preLoginApi } from '@/api/preLoginApi';
import { resourcesI18n } from '@/i18n';
import { type DeviceRecord, getDeviceRecord } from '@/platform/device';
import { installPackage, packageInstaller } from '@/platform/installer';
import { openLink } from '@/platform/openLink';
import { os } from '@/platform/os';
import { askPermissions } from '@/platform/permissions';
import { answerOrThrow, messageOf } from '@/state/askBank';
import { secureStorage } from '@/storage';

export type UpdateDetails = VersionInfo;

/** Asks the bank whether it wants this version replaced. Fails with a text. */
export async function checkForUpdate(): Promise<UpdateDetails> {
  const { isSuccessful, message, ...details } = await answerOrThrow(preLoginApi.checkForUpdate, messageOf);
  return details;
}

const rationales = {
  fa: {
    title: 'دسترسی به حافظه',
    message: 'برای دریافت نسخه جدید، برنامه به حافظه گوشی دسترسی لازم دارد.',
  },
  en: {
    title: 'Access to storage',
    message: "To download the new version, the app needs access to the phone's storage.",
  },
};

/**
 * Gets the customer a new version: by the phone's package installer, or by opening the address where there is
 * none. A failure ends it silently.
 */
export async function downloadApkAndInstallIt(address: string, version: string) {
  try {
    if (os === 'android' && !/^https:\/\//i.test(address)) return;
    const installer = packageInstaller();
    if (!installer) return await openLink(address);
    const allowed = await askPermissions(['storage'], {
      ...rationales[resourcesI18n.language],
      buttonNeutral: 'Ask Me Later',
      buttonNegative: 'Cancel',
      buttonPositive: 'OK',
    });
    if (!allowed) return;
    // The version comes from outside and must not lead out of the folder.
    const fileName = `KTV${String(version).replace(/[^\w.-]/g, '_')}.apk`;
    await installPackage(installer, {
      address,
      fileName,
      title: fileName,
      description: 'New Update Olvana APK will be installed',
      mimeType: 'application/vnd.android.package-archive',
    });
  } catch {}
}

/** What the bank keeps about the phone that it sends messages to. */
type DeviceAppInfo = { mobileNumber: string | null } & DeviceRecord;

export const getAppInfo = async (): Promise<DeviceAppInfo> => ({
  mobileNumber: await secureStorage.getItem('mobileNumber'),
  ...(await getDeviceRecord()),
});
