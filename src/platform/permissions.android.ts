import { Alert, type Permission, PermissionsAndroid, type Rationale } from 'react-native';
import { nativeModule } from './nativeModule';
import { apiLevel } from './os';
import type { PermissionName } from './permissions';

const { PERMISSIONS } = PermissionsAndroid;

const storage = [PERMISSIONS.WRITE_EXTERNAL_STORAGE, PERMISSIONS.READ_EXTERNAL_STORAGE];
const media = [PERMISSIONS.READ_MEDIA_IMAGES, PERMISSIONS.READ_MEDIA_VIDEO];

/** Images and films have permissions of their own since Android 13. Since 14 the customer may allow some only. */
function gallery() {
  if (apiLevel >= 34) return [media, [PERMISSIONS.READ_MEDIA_VISUAL_USER_SELECTED]];
  if (apiLevel >= 33) return [media];
  // Before Android 11 an app may not even add a picture.
  return [apiLevel >= 30 ? [PERMISSIONS.READ_EXTERNAL_STORAGE] : storage];
}

/** The phone asks for all of a row in one dialog. Any one of its lists is enough. */
const wanted: Record<PermissionName, Permission[][]> = {
  camera: [[PERMISSIONS.CAMERA]],
  microphone: [[PERMISSIONS.RECORD_AUDIO]],
  location: [[PERMISSIONS.ACCESS_FINE_LOCATION], [PERMISSIONS.ACCESS_COARSE_LOCATION]],
  contacts: [[PERMISSIONS.READ_CONTACTS]],
  phoneState: [[PERMISSIONS.READ_PHONE_STATE]],
  gallery: gallery(),
  // Since Android 13 other files need none.
  storage: apiLevel >= 33 ? [[]] : [storage],
};

const isHeld = async (list: Permission[]) =>
  (await Promise.all(list.map((one) => PermissionsAndroid.check(one)))).every(Boolean);
const isGranted = async (lists: Permission[][]) => (await Promise.all(lists.map(isHeld))).some(Boolean);

type Phone = { shouldShowRequestPermissionRationale(permission: Permission): Promise<boolean> };

/** React Native does so itself, but only for a permission that is asked for alone. */
async function explain(permission: Permission, { title, message, ...buttons }: Rationale) {
  const phone = nativeModule<Phone>('PermissionsAndroid');
  if (!(await phone?.shouldShowRequestPermissionRationale(permission))) return;
  const { buttonNeutral, buttonNegative, buttonPositive } = buttons;
  await new Promise<void>((goOn) => {
    const toButton = (text?: string) => ({ text, onPress: () => goOn() });
    Alert.alert(title, message, [buttonNeutral, buttonNegative, buttonPositive].map(toButton));
  });
}

async function ask(lists: Permission[][], rationale?: Rationale) {
  // Whoever has allowed a part would be asked for the rest each time.
  if (await isGranted(lists)) return true;
  const permissions = lists.flat();
  if (rationale) await explain(permissions[0], rationale);
  await PermissionsAndroid.requestMultiple(permissions);
  return isGranted(lists);
}

export async function askPermissions(names: PermissionName[], rationale?: Rationale): Promise<boolean> {
  try {
    const answers: boolean[] = [];
    for (const name of names) answers.push(await ask(wanted[name], rationale));
    return answers.every(Boolean);
  } catch {
    return false;
  }
}
