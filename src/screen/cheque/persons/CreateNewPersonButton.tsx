/*
 * Draws a text button with a plus sign that calls onPress without passing on the press event.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';

type Props = { title: string; onPress: () => void; disabled?: boolean };

/** Puts the person of the form above it on the list. */
export function CreateNewPersonButton({ title, onPress, disabled = false }: Props) {
  // Text and icon share one colour, so both turn grey together when the button is disabled and no
  // press gets through.
  const color = disabled ? colors.disabledText : colors.orageNew;
  return (
    <Pressable disabled={disabled} onPress={() => onPress()} style={styles.button}>
      <Text color={color}>{title}</Text>
      <Picture name="plus" size={20} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 6 },
});
