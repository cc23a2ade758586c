/*
 * Draws a pressable bar that holds either a spinner or an optional icon, a gap and the label.
 * Being disabled and being busy share one inert state, which decides the colour, the presses and
 * the keyboard focus. Looks are layered from the themed styles through the colour props to the
 * caller's own styles, and the later ones win.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Picture, type PictureName } from './Picture';
import { Pressable } from './Pressable';
import { Spinner } from './Spinner';
import { useStopSecondTap } from './secondTap';
import { Text } from './Text';
import { cardShadowStyle, fontMaker, fonts, type Theme, themed } from './theme';

export type ButtonProps = {
  /**
   * Also the accessible name, so the button can still be told by it while the spinner hides the
   * label.
   */
  buttonText?: string;
  onPress?: () => void;
  /** Grey, and takes no presses. */
  disable?: boolean;
  /** The same, with a spinner in place of the label. */
  loading?: boolean;
  color?: string;
  /**
   * A colour in `textStyle` wins over it.
   */
  buttonTextColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Applied last, so a background given here also covers the grey of an inert button.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Not drawn while loading.
   */
  icon?: PictureName;
  iconColor?: string;
  iconSize?: number;
  loadingColor?: string;
  /** Before the label, with or without an icon. */
  indent?: number;
  theme?: Theme;
};

/**
 * The background and direction of the container and the colour of the label are replaced on each
 * render by the props and the language; the other values hold unless a caller's style changes
 * them.
 */
const styleConstructor = themed('stylesheet.component.commons.components.KTVButton', {
  containerStyle: {
    height: 41,
    width: '100%',
    backgroundColor: '#058F00',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    flexDirection: 'row-reverse',
  },
  buttonTextStyle: {
    textAlign: 'center',
    ...fontMaker(fonts.primaryFontFamily, fonts.weightBold),
    fontSize: fonts.smallFont,
    color: 'white',
  },
});

/** The wide action button of both kits. */
export function Button({
  buttonText,
  onPress,
  disable = false,
  loading = false,
  color = '#058F00',
  buttonTextColor = 'white',
  textStyle,
  style,
  icon,
  iconColor = '#EC6B06',
  iconSize = 24,
  loadingColor = 'white',
  indent = 6,
  theme,
}: ButtonProps) {
  // The children stand in the order icon, gap, label; a right-to-left language reverses the row
  // instead of the children.
  const { isRtl } = useTranslation();
  const styles = styleConstructor(theme);
  // Takes the button out of the tab order as well as blocking presses.
  const inert = disable || loading;
  useStopSecondTap();
  return (
    <Pressable
      accessibilityLabel={buttonText}
      aria-busy={loading}
      disabled={inert}
      tabIndex={inert ? -1 : 0}
      hitSlop={10}
      onPress={onPress}
      style={[
        styles.containerStyle,
        cardShadowStyle,
        { backgroundColor: inert ? '#A3A3A3' : color, flexDirection: isRtl ? 'row-reverse' : 'row' },
        style,
      ]}
    >
      {loading ? (
        <Spinner silent size="small" color={loadingColor} style={{ flex: 1 }} />
      ) : (
        <>
          {icon && <Picture name={icon} size={iconSize} color={iconColor} style={{ margin: 7 }} />}
          <View style={{ width: indent }} />
          <Text style={[styles.buttonTextStyle, { flexShrink: 1, color: buttonTextColor }, textStyle]}>
            {buttonText}
          </Text>
        </>
      )}
    </Pressable>
  );
}
