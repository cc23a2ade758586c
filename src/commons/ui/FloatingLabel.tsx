import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Picture, type PictureName } from './Picture';
import { Text } from './Text';
import { colors, fonts } from './theme';

export type FloatingLabelProps = {
  text?: string;
  /** Hides the border behind the label. */
  backgroundColor?: string;
  /** From the right side of the box to the resting label. */
  inset?: number;
  /** Jumps instead of moving. */
  isStill?: boolean;
  /** For a box that grows: the place below its upper border, taken at once. */
  top?: number;
  /** Follows the text. */
  icon?: PictureName;
};

type Props = FloatingLabelProps & { isFloated: boolean; hasError: boolean };

const LINE = fonts.mediumFont + 2;
const AnimatedText = Animated.createAnimatedComponent(Text);

/**
 * Rests where the text of the field will be, and makes way for it onto the upper border. It stands at the
 * right in both languages. Screen readers skip it: the field itself has that name.
 */
export function FloatingLabel({
  text,
  isFloated,
  hasError,
  backgroundColor = colors.grayApproxSnow,
  inset = 10,
  isStill = false,
  top,
  icon,
}: Props) {
  const progress = useRef(new Animated.Value(Number(isFloated))).current;
  const wasFloated = useRef(isFloated);
  useEffect(() => {
    if (isFloated === wasFloated.current) return;
    wasFloated.current = isFloated;
    const move = { toValue: Number(isFloated), easing: Easing.inOut(Easing.ease), useNativeDriver: false };
    Animated.timing(progress, { ...move, duration: isStill ? 0 : 300 }).start();
  }, [isFloated, isStill, progress]);
  const between = (resting: number, floated: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [resting, floated] });

  const color = isFloated ? colors.extraLight : colors.disabledText;
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[
        styles.label,
        { right: isFloated ? 7 : inset, backgroundColor },
        top === undefined ? { bottom: between(12, 45 - LINE / 2) } : { top },
      ]}
    >
      <AnimatedText
        numberOfLines={1}
        style={{
          flexShrink: 1,
          paddingHorizontal: 5,
          fontSize: between(fonts.mediumFont, fonts.mediumFont - 2),
          lineHeight: between(LINE + 6, LINE),
          textAlign: 'right',
          color: hasError ? colors.redError : color,
        }}
      >
        {text}
      </AnimatedText>
      {icon && <Picture name={icon} size={LINE} color={colors.disabledText} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', maxWidth: '90%', flexDirection: 'row-reverse', alignItems: 'center' },
});
