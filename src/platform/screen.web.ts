import { useSyncExternalStore } from 'react';
import type { ScaledSize } from 'react-native';

/** A phone-wide frame, however wide the window is. */
export const MAX_WIDTH = 430;

const readWidth = () => Math.min(window.innerWidth, MAX_WIDTH);

export const SCREEN: ScaledSize = {
  width: readWidth(),
  height: window.innerHeight,
  scale: window.devicePixelRatio,
  fontScale: 1,
};

// Kept here, since asking the window makes the browser lay the page out.
let width = SCREEN.width;
window.addEventListener('resize', () => (width = readWidth()));

function onResize(listener: () => void) {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
}

export const useScreenWidth = () => useSyncExternalStore(onResize, () => width);
