import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { os } from './os';

/** Moves an image into the phone's photo gallery. Android wants the permission "gallery" asked before. */
export async function saveToGallery(address: string): Promise<void> {
  const forWriting = true;
  if (os === 'ios') await requestPermissionsAsync(forWriting);
  await Asset.create(address);
  new File(address).delete();
}
