import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { isPersian } from '@/bank/validators';
import { useTranslation } from '@/i18n';
import { LabelledBox } from '../ui/LabelledBox';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { TextInput } from '../ui/TextInput';
import { colors } from '../ui/theme';

type Props = {
  value: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  /** Makes the text read-only; it is not called. */
  onPress?: unknown;
  /** While the field has the focus or a text. */
  suffix?: ReactNode;
  prefix?: ReactNode;
  errorText?: string;
  backgroundColor?: string;
  /** Taken for callers' sake: the field has an icon of its own, and the text itself tells its side. */
  icon?: ReactNode;
  alignment?: string;
};

const SHORT = 40;

/** For descriptions. Until it is expanded, a long text is cut short while nobody writes. */
export function TextAreaWithFloatingLabel({
  value,
  placeholder,
  onChangeText,
  onPress,
  suffix,
  prefix,
  errorText,
  backgroundColor,
}: Props) {
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const [isExpanded, setExpanded] = useState(false);

  const isFloated = isFocused || Boolean(value);
  const isGrowing = isExpanded && isFocused;
  const isWhole = isExpanded || isFocused || value.length <= SHORT;
  const color = errorText ? colors.redError : colors.grayDarkIcon;
  return (
    <LabelledBox
      text={placeholder}
      isFocused={isFocused}
      isFilled={Boolean(value)}
      top={isFloated ? -10 : 12}
      inset={45}
      errorText={errorText}
      backgroundColor={backgroundColor}
    >
      {prefix}
      {isFloated && suffix}
      <Pressable
        accessibilityLabel={t('common.showAll')}
        aria-expanded={isExpanded}
        hitSlop={15}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Picture name={isGrowing ? 'chevron-up' : 'chevron-down'} size={16} color={color} />
      </Pressable>
      <TextInput
        accessibilityLabel={placeholder}
        editable={!onPress}
        multiline
        onBlur={() => setFocused(false)}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        value={isWhole ? value : `${value.slice(0, SHORT)}...`}
        style={[
          styles.text,
          { textAlign: isPersian(value) ? 'right' : 'left' },
          isGrowing ? { marginVertical: 10 } : { maxHeight: 46 },
        ]}
      />
      <Picture name="DescriptionIcon" color={errorText || isFloated ? color : colors.disabledText} />
    </LabelledBox>
  );
}

const styles = StyleSheet.create({
  // Phones do by themselves what browsers call `fieldSizing`: the field is as high as its text.
  text: { flex: 1, minWidth: 0, lineHeight: 20, fieldSizing: 'content' } as TextStyle,
});
