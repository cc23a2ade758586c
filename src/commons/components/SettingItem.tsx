/*
 * Draws a pressable menu row with a chevron at the left and the label, followed by an optional
 * icon, at the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = { label: string; icon?: ReactNode; onPress?: () => void };

/** One row of a menu. */
export const SettingItem = ({ label, icon, onPress }: Props) => (
  <Pressable onPress={onPress} style={[styles.row, styles.item]}>
    <Picture name="chevron-left" size={16} color={colors.grayDarkIcon} />
    <View style={[styles.row, { flexShrink: 1 }]}>
      <Text size={fonts.largFont} color={colors.grayDarkText} style={{ flexShrink: 1, textAlign: 'right' }}>
        {label}
      </Text>
      {icon}
    </View>
  </Pressable>
);

/**
 * `row` lays out both the whole line and the group of label and icon inside it. `space-between` in
 * `item` pushes the chevron and that group to opposite ends, while `flexShrink` lets a long label
 * wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  item: {
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 10,
    justifyContent: 'space-between',
    backgroundColor: colors.grayLightBrachItem,
  },
});
