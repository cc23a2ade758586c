import { Dimensions, type ScaledSize } from 'react-native';

/** The screen's measures, read once: turning the phone later changes nothing. */
export const SCREEN: ScaledSize = { ...Dimensions.get('window') };
