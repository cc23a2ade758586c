import type { ScaledSize } from 'react-native';

/** A phone-wide frame, however wide the window is. */
export const SCREEN: ScaledSize = {
  width: Math.min(window.innerWidth, 430),
  height: window.innerHeight,
  scale: window.devicePixelRatio,
  fontScale: 1,
};
