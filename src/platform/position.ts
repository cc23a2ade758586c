import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

export type Position = { latitude: number; longitude: number };

/** Where the phone is now. Rejects when it can't or mustn't tell. */
export async function getPosition(): Promise<Position> {
  await requestForegroundPermissionsAsync();
  const { latitude, longitude } = (await getCurrentPositionAsync()).coords;
  return { latitude, longitude };
}
