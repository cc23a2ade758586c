import { TextInput as PlatformTextInput, type TextInputProps } from 'react-native';
import { useTranslation } from '../../i18n';
import '../../platform/caret';
import { fontStyle, isLatinWord } from './fontStyle';
import { alignText, type TextLook } from './Text';
import { colors, fonts } from './theme';

/** The phone's own text field. Give it an `accessibilityLabel`. */
export function TextInput({
  size = fonts.mediumFont,
  weight = 'Medium',
  color = colors.darkText,
  align,
  style,
  ...props
}: TextInputProps & TextLook & { ref?: React.Ref<PlatformTextInput> }) {
  const { isRtl } = useTranslation();
  return (
    <PlatformTextInput
      allowFontScaling={false}
      placeholderTextColor={colors.extraLight}
      underlineColorAndroid="transparent"
      // In a browser a tap on a field would count as one on what holds it, too.
      onStartShouldSetResponder={() => true}
      {...props}
      style={[
        { fontSize: size, color, textAlign: alignText(align, isRtl), padding: 0 },
        // In a browser: what holds the field shows its focus, by a rule of `index.html`.
        { outlineStyle: 'solid', outlineWidth: 0 },
        style,
        fontStyle(style, isRtl && !isLatinWord(props.value), weight),
      ]}
    />
  );
}
