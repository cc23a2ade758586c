import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  hasDynPin?: boolean;
  onHasDynPinPress?: (hasDynPin: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** The place of the choice between a static and a dynamic PIN, which isn't offered: all PINs are dynamic. */
export const PinTypeSelector = (_: Props) => null;
