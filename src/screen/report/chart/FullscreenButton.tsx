/*
 * Draws the button that opens a chart in full and, on the opposite side, the one that closes it;
 * the caller gives the side, label and action.
 */
import type { ViewStyle } from 'react-native';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { colors } from '@/commons/ui/theme';

type Props = { label: string; side: 'left' | 'right'; onPress: () => void };

/** Floats in an upper corner of a chart. */
export const FullscreenButton = ({ label, side, onPress }: Props) => (
  <Pressable accessibilityLabel={label} hitSlop={8} onPress={onPress} style={[box, { [side]: 4 }]}>
    <Picture name="fullscreen" size={24} color={colors.orangeTheme} />
  </Pressable>
);

/**
 * Half transparent, so that a chart beneath it still shows through.
 */
const box: ViewStyle = {
  position: 'absolute',
  top: 4,
  padding: 4,
  borderRadius: 4,
  backgroundColor: '#ffffff90',
};
