/*
 * A small bold blue text that can be pressed; `hitSlop` extends the touch area by 6 beyond the
 * padding on each side.
 */
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';

export const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable hitSlop={6} onPress={onPress} style={{ paddingVertical: 6, paddingHorizontal: 4 }}>
    <Text size={fonts.smallFont} weight="Bold" color={colors.blue}>
      {text}
    </Text>
  </Pressable>
);
