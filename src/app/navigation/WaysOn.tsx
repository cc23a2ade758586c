/*
 * Lays out what stands in for a page that is still loading or can't be shown: an optional text and
 * pressable links below it, centred on the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';

/** In place of a page: why it isn't there, and the ways that lead on. */
export const WaysOn = ({ text, children }: { text?: string; children?: ReactNode }) => (
  <View style={styles.page}>
    {text && <Text align="center">{text}</Text>}
    {children}
  </View>
);

/**
 * The press event is dropped here, so a handler such as navigation.goBack is called without
 * arguments.
 */
export const Way = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable onPress={() => onPress()} style={styles.way}>
    <Text align="center" color={colors.orangeTheme}>
      {text}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 8, padding: 20, backgroundColor: colors.white },
  way: { alignSelf: 'center', padding: 12 },
});
