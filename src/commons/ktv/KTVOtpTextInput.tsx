import { type ComponentRef, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { TextInput } from '../ui/TextInput';
import { colors } from '../ui/theme';

type Props = {
  numberOfInputs?: number;
  /** Of each box. */
  inputLength: number;
  /** Gets the texts of all boxes as one. */
  onChangeText?: (code: string) => void;
  /** The last box is full, or was left with the return key. */
  onSubmit?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A code in a row of boxes; the cursor moves on by itself. */
export function KTVOtpTextInput({ numberOfInputs = 1, inputLength, onChangeText, onSubmit, style }: Props) {
  const { t } = useTranslation();
  const [texts, setTexts] = useState<string[]>(Array(numberOfInputs).fill(''));
  const [isFocused, setFocused] = useState(false);
  const boxes = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);
  const erased = useRef('');

  function write(index: number, text: string) {
    const changed = texts.map((former, at) => (at === index ? text : former));
    setTexts(changed);
    onChangeText?.(changed.join(''));
  }

  const advance = (index: number) =>
    index < numberOfInputs - 1 ? boxes.current[index + 1]?.focus() : onSubmit?.();

  function change(index: number, text: string) {
    // What Backspace itself leaves of a box comes after the box was emptied.
    const isRest = text.length < erased.current.length;
    erased.current = '';
    if (isRest) return;
    write(index, text);
    if (text.length >= inputLength) advance(index);
  }

  /** Backspace empties a whole box: this one, or the one before where this one is empty. */
  function press(index: number, key: string) {
    erased.current = key === 'Backspace' ? texts[index] : '';
    if (key !== 'Backspace') return;
    if (erased.current || index === 0) return write(index, '');
    boxes.current[index - 1]?.focus();
    write(index - 1, '');
  }

  return (
    <View style={[styles.row, style]}>
      {texts.map((text, index) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
          key={index}
          ref={(box) => {
            boxes.current[index] = box;
          }}
          accessibilityLabel={`${t('LoginScreen.otp')} ${index + 1}`}
          keyboardType="numeric"
          maxLength={inputLength}
          onBlur={() => setFocused(false)}
          onChangeText={(changed) => change(index, changed)}
          onFocus={() => setFocused(true)}
          onKeyPress={({ nativeEvent }) => press(index, nativeEvent.key)}
          onSubmitEditing={() => advance(index)}
          selectTextOnFocus
          submitBehavior="submit"
          value={text}
          style={[styles.box, isFocused && { borderBottomColor: colors.orangeTheme }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  box: {
    flex: 1,
    minWidth: 0,
    marginHorizontal: 4,
    fontSize: 16,
    textAlign: 'center',
    textAlignVertical: 'top',
    color: colors.black,
    borderBottomWidth: 1,
    borderBottomColor: '#707070',
  },
});
