/*
 * Draws a pressable title bar and, beneath it, the children while `isOpen` is true. The state
 * belongs to the owner: a press only calls `handleToggle`, and the section stays as it is until
 * another `isOpen` comes in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

/**
 * Closing unmounts the children, so state held inside them is lost unless it is kept further up.
 * Left out, `isOpen` means closed.
 */
type Props = { title: string; isOpen?: boolean; handleToggle: () => void; children?: ReactNode };

/** A section that opens under its title. Its content doesn't exist while it is closed. */
export const Accordion = ({ title, isOpen = false, handleToggle, children }: Props) => (
  <View style={{ width: '100%' }}>
    <Pressable aria-expanded={isOpen} onPress={handleToggle} style={styles.title}>
      <Picture name={isOpen ? 'chevron-up' : 'chevron-down'} color={colors.white} />
      <Text weight="Bold" color={colors.grayApproxSnow} style={{ flexShrink: 1, textAlign: 'right' }}>
        {title}
      </Text>
    </Pressable>
    {isOpen && <View style={styles.content}>{children}</View>}
  </View>
);

const styles = StyleSheet.create({
  title: {
    padding: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 2,
    backgroundColor: colors.grayDarkBackground,
  },
  content: { alignItems: 'center', backgroundColor: colors.white },
});
