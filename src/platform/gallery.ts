import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { os } from './os';

/** Puts an image into the phone's photo gallery. Android wants the permission "gallery" asked before. */
export async function saveToGallery(address: string): Promise<void> {
  const forWriting = true;
  if (os === 'ios') await requestPermissionsAsync(forWriting);
  await Asset.create(address);
}
