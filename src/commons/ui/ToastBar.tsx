import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cardShadowStyle } from './theme';

type Props = { color: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The bar of a toast, near the bottom of what holds it. It takes no touches. */
export const ToastBar = ({ color, style, children }: Props) => (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.area]}>
    <View role="alert" aria-live="polite" style={[styles.bar, { backgroundColor: color }, style]}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { zIndex: 1000, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { ...cardShadowStyle, bottom: 50, zIndex: 1000, justifyContent: 'center' },
});
