import { type Permission, PermissionsAndroid, type Rationale } from 'react-native';
import { apiLevel } from './os';
import type { PermissionName } from './permissions';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Since Android 13 images and films have their own permissions, and other files need none. */
const usesMediaPermissions = apiLevel >= 33;

const wanted: Record<PermissionName, Permission[]> = {
  camera: [PERMISSIONS.CAMERA],
  microphone: [PERMISSIONS.RECORD_AUDIO],
  location: [PERMISSIONS.ACCESS_FINE_LOCATION],
  contacts: [PERMISSIONS.READ_CONTACTS],
  phoneState: [PERMISSIONS.READ_PHONE_STATE],
  gallery: usesMediaPermissions
    ? [PERMISSIONS.READ_MEDIA_IMAGES, PERMISSIONS.READ_MEDIA_VIDEO]
    : [PERMISSIONS.READ_EXTERNAL_STORAGE],
  storage: usesMediaPermissions
    ? []
    : [PERMISSIONS.WRITE_EXTERNAL_STORAGE, PERMISSIONS.READ_EXTERNAL_STORAGE],
};

export async function askPermissions(names: PermissionName[], rationale?: Rationale): Promise<boolean> {
  try {
    const answers: string[] = [];
    for (const permission of names.flatMap((name) => wanted[name])) {
      answers.push(await PermissionsAndroid.request(permission, rationale));
    }
    return answers.every((answer) => answer === RESULTS.GRANTED);
  } catch {
    return false;
  }
}
