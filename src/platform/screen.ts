import { Dimensions, type ScaledSize, useWindowDimensions } from 'react-native';

/** The screen's measures at the start. Whatever is laid out by the width takes `useScreenWidth`. */
export const SCREEN: ScaledSize = { ...Dimensions.get('window') };

/** On phones the app is as wide as its window. */
export const MAX_WIDTH = Number.POSITIVE_INFINITY;

/** Follows a phone that is folded or shows two apps. Turning it changes nothing. */
export function useScreenWidth() {
  const { width, height } = useWindowDimensions();
  return Math.min(width, height);
}
