/*
 * Shows a pressable icon for a field's error and opens a tooltip with the full message when it is
 * pressed. The tooltip is opened through a ref, so this component keeps no open or closed state.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ErrorTooltip, type ErrorTooltipHandle } from './ErrorTooltip';
import { Picture, type PictureName } from './Picture';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { colors, fontMaker, fonts } from './theme';

type Props = {
  /** Without one there is nothing to see. */
  message?: string | null;
  /**
   * Replaces the default text style as a whole, as `boxStyle` does for the box; to change one
   * value, spread `hintStyles` into it.
   */
  textStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  icon?: PictureName;
  iconSize?: number;
};

/** The red mark of a field in error; a press on it shows the message. */
export function ErrorHint({
  message,
  textStyle = hintStyles.text,
  boxStyle = hintStyles.box,
  icon = 'errorTooltip',
  iconSize = 22,
}: Props) {
  // Stands before the early return because hooks must run on every render, whether or not there is
  // a message.
  const tooltip = useRef<ErrorTooltipHandle>(null);
  // An empty string counts as no message, like null.
  if (!message) return null;
  return (
    <ErrorTooltip
      ref={tooltip}
      containerStyle={boxStyle}
      tooltipComponent={
        <Text numberOfLines={10} style={textStyle}>
          {message}
        </Text>
      }
    >
      <Pressable
        accessibilityLabel={message}
        hitSlop={15}
        onPress={() => tooltip.current?.show()}
        style={{ paddingVertical: 7, paddingHorizontal: 4 }}
      >
        <Picture name={icon} size={iconSize} color={colors.red} />
      </Pressable>
    </ErrorTooltip>
  );
}

/**
 * The defaults above can refer to it although it comes later, since they are read only when the
 * component is drawn.
 */
export const hintStyles = StyleSheet.create({
  text: {
    ...fontMaker(fonts.primaryFontFamily, fonts.weightBold),
    fontSize: fonts.verySmallFont,
    textAlign: 'center',
    color: colors.red,
  },
  box: { borderRadius: 3, backgroundColor: '#e7cdcd', borderWidth: 2, borderColor: colors.red, padding: 5 },
});
