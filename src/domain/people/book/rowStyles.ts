import { StyleSheet } from 'react-native';
import { cardShadowStyle, colors } from '@/commons/ui/theme';

/** Persons and their destinations stand in boxes of one look. */
export const rowStyles = StyleSheet.create({
  box: { ...cardShadowStyle, paddingHorizontal: 12, gap: 8, borderRadius: 8, backgroundColor: colors.white },
  face: { flex: 1, paddingVertical: 14, gap: 10 },
});
