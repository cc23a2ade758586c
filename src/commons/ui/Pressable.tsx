import type { ComponentRef, Ref } from 'react';
import {
  Pressable as PlatformPressable,
  type PressableProps as PlatformPressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { useOwnPress } from './secondTap';

export type PressableProps = Omit<PlatformPressableProps, 'style'> & {
  ref?: Ref<ComponentRef<typeof View>>;
  style?: StyleProp<ViewStyle>;
  /** It is pressed again and again, as a way back is: what it has brought waits for no pause between the taps. */
  repeats?: boolean;
};

/** In a browser: where presses beside it count, there is room for the ring of the keyboard's focus (`index.html`). */
const ringOutside = { dataSet: { ring: 'outside' } };

/**
 * Dims while pressed. Screen readers say the texts in it; one that holds only a picture needs an
 * `accessibilityLabel`.
 */
export function Pressable({ style, onPressIn, repeats, ...props }: PressableProps) {
  const notePress = useOwnPress(props.accessibilityLabel, props.disabled, props['aria-expanded'], repeats);
  return (
    <PlatformPressable
      role="button"
      {...props}
      {...(props.hitSlop ? ringOutside : null)}
      onPressIn={(event) => {
        notePress(event);
        onPressIn?.(event);
      }}
      style={({ pressed }) => [style, pressed && { opacity: 0.4 }]}
    />
  );
}
