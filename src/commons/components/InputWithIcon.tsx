/*
 * Draws a search box with an optional icon on either side of its input. The parent owns the text:
 * it comes in as `value`, is shown with Persian digits and goes back out through `onChangeText`,
 * while its presence alone sets the colours of the border and the suffix.
 */
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { boxStyle } from '../ui/LabelledBox';
import { TextInput } from '../ui/TextInput';
import { colors } from '../ui/theme';
import type { SvgIcon } from './svgIcons';

type Props = Pick<TextInputProps, 'value' | 'onChangeText' | 'placeholder' | 'keyboardType'> & {
  /** At the right end in both languages. */
  Icon?: SvgIcon;
  /**
   * Drawn before the input, and darker once there is a text, unlike `Icon`, whose colour stays.
   */
  Suffix?: SvgIcon;
};

/** A search field. It shows Persian digits and hands over the text as it stands: those digits included. */
export function InputWithIcon({ value = '', onChangeText, placeholder, keyboardType, Icon, Suffix }: Props) {
  return (
    <View style={[styles.box, { borderColor: value ? colors.extraXLight : 'rgba(0, 0, 0, 0.21)' }]}>
      {Suffix && <Suffix color={value ? colors.grayDarkIcon : colors.disabledText} />}
      <TextInput
        accessibilityLabel={placeholder}
        keyboardType={keyboardType}
        onChangeText={onChangeText}
        placeholder={placeholder}
        value={toPersian(value)}
        style={styles.input}
      />
      {Icon && <Icon color={colors.disabledText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...boxStyle, height: 48, backgroundColor: colors.white },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    color: colors.black,
    opacity: 0.87,
    textAlign: 'right',
  },
});
