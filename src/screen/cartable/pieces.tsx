/*
 * Small building blocks for cards: a blue text link, a row with a label and its value, and the
 * frame of the card itself.
 */
import { StyleSheet } from 'react-native';
import { isolateNumbers } from '@/commons/ui/isolate';
import { PairRow } from '@/commons/ui/PairRow';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';

/**
 * The wrapper around `onPress` keeps the press event from reaching the handler, which takes no
 * arguments.
 */
export const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable onPress={() => onPress()} style={styles.link}>
    <Text color={colors.blue}>{text}</Text>
  </Pressable>
);

/** A label and its value in a card. */
export const Line = ({ label, value }: { label: string; value: string }) => (
  <PairRow
    style={styles.line}
    label={
      <Text size={fonts.smallFont} color={colors.grayZambezi}>
        {label}
      </Text>
    }
  >
    <Text size={fonts.smallFont} weight="Bold" color={colors.blueDark} align="end" style={{ flexShrink: 1 }}>
      {isolateNumbers(value)}
    </Text>
  </PairRow>
);

/**
 * A plain style object, so a card can spread it into its own styles or list it beside them.
 */
export const card = {
  borderRadius: 8,
  borderWidth: 1,
  borderColor: colors.grayLightBorder,
  backgroundColor: colors.white,
};

/**
 * Minimum heights and not fixed ones, so a row can grow when its text wraps or is enlarged.
 */
const styles = StyleSheet.create({
  link: { minHeight: 40, justifyContent: 'center' },
  line: { minHeight: 28 },
});
