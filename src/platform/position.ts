import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { os } from './os';

export type Position = { latitude: number; longitude: number };

/** Where the phone is now. Rejects when it can't or mustn't tell. Android wants "location" asked before. */
export async function getPosition(): Promise<Position> {
  if (os === 'ios') await requestForegroundPermissionsAsync();
  const { latitude, longitude } = (await getCurrentPositionAsync()).coords;
  return { latitude, longitude };
}
