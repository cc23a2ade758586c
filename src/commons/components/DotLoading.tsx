/*
 * Draws a strip whose text is followed by zero to three dots, changed by an interval that runs
 * while it is mounted.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

/** Says that something is under way. */
export function DotLoading({ text }: { text: string }) {
  const [dots, setDots] = useState(1);

  useEffect(() => {
    // From 1 the count goes to 2, 3, 0 and back to 1, a round of 1.2 seconds.
    const timer = setInterval(() => setDots((count) => (count + 1) % 4), 300);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={{ width: '100%', padding: 10, backgroundColor: colors.blueBorder }}>
      <Text color={colors.blueDark} align="center">{`${text} ${'.'.repeat(dots)}`}</Text>
    </View>
  );
}
