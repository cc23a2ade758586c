/*
 * Draws a red-bordered box with a title and, below it, whichever details of a saved person are
 * known.
 */
import { StyleSheet, View } from 'react-native';
import type { DestinationPerson } from '@/api/answers/destinations';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';

type Props = { title: string; item: DestinationPerson };

/** The saved person who holds a number already. */
export function ExistingItem({ title, item: { name, family, mobileNumber, email } }: Props) {
  // Two missing names join to a single space, which trim empties; the filter then drops it like an
  // absent number or email, so no blank line appears.
  const lines = [[name, family].join(' ').trim(), mobileNumber, email].filter(Boolean);
  return (
    <View style={styles.box}>
      <Text color={colors.redError}>{title}</Text>
      {lines.map((line) => (
        <Text key={line} color={colors.grayDarker}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 10, gap: 2, borderWidth: 1, borderColor: colors.redError, borderRadius: 4 },
});
