import { Dimensions, type ScaledSize } from 'react-native';

/** The screen's measures at the start. Whatever is laid out by the width takes `useScreenWidth`. */
export const SCREEN: ScaledSize = { ...Dimensions.get('window') };

/** The app never gets wider. */
export const MAX_WIDTH = SCREEN.width;

/** Turning the phone changes nothing, but a browser's window may change its width at any time. */
export const useScreenWidth = () => SCREEN.width;
