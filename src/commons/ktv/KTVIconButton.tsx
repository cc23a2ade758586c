import { type Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import type { PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { fontMaker, fonts, type Theme, themed } from '../ui/theme';
import { KTVIcon } from './KTVIcon';

type Colors = { enable: string; disable: string };

type Props = {
  icon?: PictureName;
  text?: string;
  onPress?: () => void;
  /** Grey, and takes no presses. */
  disable?: boolean;
  /** Without it the button takes no presses either, but keeps its colours. */
  clickable?: boolean;
  iconColor?: Colors;
  textColor?: Colors;
  BadgeCount?: number;
  largeText?: boolean;
  iconStyle?: Animated.WithAnimatedValue<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  theme?: Theme;
};

const styleConstructor = themed('stylesheet.component.commons.components.KTVIconButton', {
  textStyle: { ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium), textAlign: 'right' },
});

/** A small button with its label under the icon. */
export function KTVIconButton({
  icon,
  text = 'KTVIconButton',
  onPress,
  disable = false,
  clickable = true,
  iconColor = { enable: '#EC6B06', disable: '#A3A3A3' },
  textColor = { enable: '#707070', disable: '#A3A3A3' },
  BadgeCount = 0,
  largeText = false,
  iconStyle,
  style,
  textStyle,
  accessibilityLabel,
  theme,
}: Props) {
  const state = disable ? 'disable' : 'enable';
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      disabled={disable || !clickable}
      hitSlop={10}
      onPress={() => onPress?.()}
      style={[{ width: 70, height: 60, alignItems: 'center' }, style]}
    >
      <KTVIcon
        name={icon}
        size={30}
        color={iconColor[state]}
        style={iconStyle}
        BadgeCount={BadgeCount}
        touchable={false}
      />
      <View style={{ flex: 1 }} />
      <Text
        numberOfLines={1}
        size={largeText ? fonts.mediumFont : fonts.smallFont}
        color={textColor[state]}
        // The box is too low for the larger text, which must not be cut off at its foot.
        style={[styleConstructor(theme).textStyle, { flexShrink: 0 }, textStyle]}
      >
        {text}
      </Text>
    </Pressable>
  );
}
