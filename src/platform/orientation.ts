import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** A device that won't turn shows the page upright. */
const lock = (orientation: OrientationLock) => void lockAsync(orientation).catch(() => {});

/** Turns the app on its side, and gives what sets it upright again. */
export function holdLandscape(): () => void {
  lock(OrientationLock.LANDSCAPE_LEFT);
  return () => lock(OrientationLock.PORTRAIT_UP);
}
