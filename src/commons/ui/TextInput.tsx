import { TextInput as PlatformTextInput, type TextInputProps } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { useCaret } from '@/platform/caret';
import { toastService } from '@/platform/toastService';
import { fontStyle, isLatinWord } from './fontStyle';
import { useStopSecondTap } from './secondTap';
import { alignText, type TextLook } from './Text';
import { colors, fonts } from './theme';

export const takesNumbers = (keyboardType?: string) =>
  /^(numeric|number-pad|phone-pad)$/.test(keyboardType ?? '');

type Props = TextInputProps &
  TextLook & {
    ref?: React.Ref<React.ComponentRef<typeof PlatformTextInput>>;
    /** Takes out of a text what counts in it; `onChangeText` gets no more than that. `undefined` refuses it. */
    reads?: (text: string) => string | undefined;
  };

/**
 * The phone's own text field. Give it an `accessibilityLabel`. With a keyboard for numbers, or with `reads`,
 * `maxLength` minds only what counts, and a longer text is refused whole: cut short, a pasted number would be
 * another one.
 */
export function TextInput({
  ref,
  size = fonts.mediumFont,
  weight = 'Medium',
  color = colors.darkText,
  align,
  style,
  maxLength,
  onChange,
  onChangeText,
  reads,
  ...props
}: Props) {
  const { t, language, isRtl } = useTranslation();
  useStopSecondTap();
  const isNumber = takesNumbers(props.keyboardType);
  const caret = useCaret(ref, props.value, isNumber);
  const isCounted = Boolean(reads) || isNumber;
  const lengthOf = (text = '') => (reads ?? digitsIn)(text)?.length ?? Number.POSITIVE_INFINITY;
  const length = lengthOf(props.value);
  // What is too long already can still be shortened. Finite, so that a text that `reads` refuses never fits.
  const limit = isCounted && maxLength !== undefined ? Math.max(maxLength, length) : Number.MAX_VALUE;
  const fits = (text: string) => lengthOf(text) <= limit;
  const isPasted = (text: string) => {
    const added = lengthOf(text) - length;
    return (Number.isFinite(added) ? added : text.length - (props.value ?? '').length) > 1;
  };

  function change(text: string) {
    if (fits(text)) onChangeText?.(reads?.(text) ?? text);
    // What was typed, one digit too many or a point, simply doesn't come.
    else if (isPasted(text))
      toastService.show(t('validations.isInvalid', { field: props.accessibilityLabel }), 2000, 'failure');
  }

  return (
    <PlatformTextInput
      allowFontScaling={false}
      placeholderTextColor={colors.extraLight}
      underlineColorAndroid="transparent"
      // In a browser a tap on a field would count as one on what holds it, too.
      onStartShouldSetResponder={() => true}
      {...props}
      ref={caret.ref}
      maxLength={isCounted ? undefined : maxLength}
      onChange={(event) => {
        caret.follow(event);
        if (fits(event.nativeEvent.text)) onChange?.(event);
      }}
      onChangeText={change}
      style={[
        { fontSize: size, color, textAlign: alignText(align, isRtl), padding: 0 },
        // In a browser: what holds the field shows its focus, by a rule of `index.html`.
        { outlineStyle: 'solid', outlineWidth: 0 },
        style,
        fontStyle(style, language === 'fa' && !isLatinWord(props.value), weight),
      ]}
    />
  );
}
