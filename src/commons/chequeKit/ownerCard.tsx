/*
 * Draws the pieces of a form card: a frame with a title and a close button over its border, a row
 * that shows a chosen kind, and a text field with a caption. None of them holds state: values,
 * errors and direction come in as props, and presses and typing go back through callbacks.
 * `fromLeft` has to be given to the frame and to each field, since the frame doesn't hand it on to
 * its children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps, type TextStyle, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { ErrorHint } from '../ui/ErrorHint';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { TextInput } from '../ui/TextInput';
import { colors, fonts } from '../ui/theme';

/** A card is laid out from the right, unless it says otherwise. */
type Direction = { fromLeft?: boolean };

/**
 * Without `onClose` no close button is drawn. The handler is called with no arguments, so the
 * press event doesn't reach it.
 */
type FrameProps = Direction & { title: string; onClose?: () => void; children: ReactNode };

/** The card of one person on a cheque: its title and its close button sit on the upper edge. */
export function OwnerCardFrame({ title, onClose, fromLeft, children }: FrameProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      {children}
      <View style={[styles.number, fromLeft ? { left: 16 } : { right: 16 }]}>
        <Text color="#434141">{title}</Text>
      </View>
      {onClose && (
        <Pressable
          accessibilityLabel={t('main.delete')}
          hitSlop={10}
          onPress={() => onClose()}
          style={[styles.close, fromLeft ? { right: 8 } : { left: 8 }]}
        >
          <Picture name="close" color={colors.white} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * An empty `text` counts as missing: the placeholder then shows in the paler colour. `isFixed`
 * takes away the arrow and the padding on the right, but doesn't itself stop presses.
 */
type TypeProps = { text?: string; placeholder: string; isFixed?: boolean };

/** The kind of person. Its owner makes it pressable. */
export const TypeLine = ({ text, placeholder, isFixed = false }: TypeProps) => (
  <View style={[styles.type, isFixed && { paddingRight: 0 }]}>
    {!isFixed && <Picture name="menu-down" size={16} color={colors.disabledText} />}
    <Text align="center" color={text ? colors.darkText : colors.disabledText} style={{ flex: 1 }}>
      {text || placeholder}
    </Text>
  </View>
);

/**
 * `editable` has no default here: left out, the field is drawn as plain text and `onChangeText` is
 * not called.
 */
type InputProps = Pick<TextInputProps, 'onChangeText' | 'editable' | 'keyboardType' | 'maxLength'> &
  Direction & {
    /**
     * Also names the input for screen readers, so the visible caption is hidden from them while
     * the field is editable. In the read-only form the caption is read instead.
     */
    label: string;
    value: string;
    errorText?: string;
  };

/** Its label moves to the start of the line when there is something in it. */
export const Input = ({
  label,
  value,
  onChangeText,
  errorText,
  editable,
  keyboardType,
  maxLength,
  fromLeft,
}: InputProps) => {
  // The value precedes the caption in the row, so it keeps to the left edge and the caption to the
  // right one. `fromLeft` reverses the row, and both alignments must turn with it, or the texts
  // would move away from their edges. An empty field shows its label centred in either direction.
  const valueStyle = value ? [styles.value, fromLeft && styles.toRight] : styles.hint;
  return (
    <View style={[styles.field, fromLeft && styles.mirrored]}>
      <ErrorHint message={errorText} icon="ErrorInfoIcon" iconSize={20} />
      {editable ? (
        <TextInput
          accessibilityLabel={label}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType={keyboardType}
          maxLength={maxLength}
          multiline
          // It wraps, but neither a code nor a name has lines.
          onChangeText={(text) => onChangeText?.(text.replace(/\n/g, ''))}
          placeholder={label}
          size={value ? fonts.smallFont : fonts.mediumFont}
          value={value}
          style={[styles.input, valueStyle]}
        />
      ) : (
        <Text color={value ? colors.darkText : colors.disabledText} style={valueStyle}>
          {value || label}
        </Text>
      )}
      {value !== '' && (
        <Text
          aria-hidden={editable}
          color={colors.orangeTheme}
          style={[styles.caption, fromLeft && styles.toLeft]}
        >
          {label}
        </Text>
      )}
    </View>
  );
};

const line = { borderBottomWidth: 1, borderBottomColor: '#CBC7C7' };

/**
 * The title is raised 16 over the card's upper edge and the close button 14, so the top margin of
 * 16 makes room for both. Change these numbers together.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginTop: 16,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 16,
    borderWidth: 1,
    borderColor: colors.grayDarker,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  type: { ...line, minHeight: 48, paddingRight: 16, flexDirection: 'row', alignItems: 'center' },
  field: { ...line, minHeight: 48, paddingVertical: 8, flexDirection: 'row', alignItems: 'center' },
  // Browsers need to be told that the field is as high as its text.
  input: { lineHeight: 20, fieldSizing: 'content' } as TextStyle,
  value: { width: '60%', textAlign: 'left' },
  hint: { flex: 1, textAlign: 'center' },
  caption: { flex: 1, textAlign: 'right' },
  mirrored: { flexDirection: 'row-reverse' },
  toLeft: { textAlign: 'left' },
  toRight: { textAlign: 'right' },
  number: {
    position: 'absolute',
    top: -16,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.grayDarker,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  close: {
    position: 'absolute',
    top: -14,
    padding: 2,
    borderRadius: 14,
    backgroundColor: colors.orangeTheme,
  },
});
