import type { Ref } from 'react';
import {
  Pressable as PlatformPressable,
  type PressableProps as PlatformPressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

export type PressableProps = Omit<PlatformPressableProps, 'style'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
};

/**
 * Dims while pressed. Screen readers say the texts in it; one that holds only a picture needs an
 * `accessibilityLabel`.
 */
export const Pressable = ({ style, ...props }: PressableProps) => (
  <PlatformPressable role="button" {...props} style={({ pressed }) => [style, pressed && { opacity: 0.4 }]} />
);
