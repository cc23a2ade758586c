/*
 * Draws a bar that reports a press to its caller and shows a turning icon while something loads.
 * The caller owns `loading`, which drives the spin, the background and `aria-busy`. It doesn't
 * stop presses: that is the work of `disabled`, so a caller that wants none during a load sets
 * both.
 */
import { Animated, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Picture } from './Picture';
import { Pressable } from './Pressable';
import { Row } from './Row';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { useSpin } from './useSpin';

type Props = {
  text?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** The turning icon and the text take turns, instead of standing side by side. */
  alternates?: boolean;
  loadingColor: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** At the end of a list: a press loads it again. */
export function ReloadBar({
  text,
  onPress,
  loading = false,
  disabled,
  alternates = false,
  loadingColor,
  iconColor = colors.orangeTheme,
  style,
  textStyle,
}: Props) {
  // Called whether or not the icon is drawn, as hooks must be. With `alternates` the two
  // conditions below are opposites: the icon alone while loading, the text alone otherwise.
  // Without it both stand there all the time.
  const turning = useSpin(loading);
  return (
    <Pressable
      accessibilityLabel={text}
      aria-busy={loading}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onPress?.()}
      style={[
        {
          height: 50,
          borderRadius: 3,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: loading ? loadingColor : colors.white,
        },
        style,
      ]}
    >
      <Row style={{ gap: 8 }}>
        {(loading || !alternates) && (
          <Animated.View style={turning}>
            <Picture name="refresh" color={iconColor} />
          </Animated.View>
        )}
        {!(loading && alternates) && (
          <Text size={fonts.smallFont} color={colors.orangeTheme} align="center" style={textStyle}>
            {text}
          </Text>
        )}
      </Row>
    </Pressable>
  );
}
