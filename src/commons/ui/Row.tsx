import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '@/i18n';

/** Lays its children out in reading order: from the right in Persian, from the left in English. */
export function Row({ style, ...props }: ViewProps) {
  const { isRtl } = useTranslation();
  return <View {...props} style={[isRtl ? styles.fromRight : styles.fromLeft, style]} />;
}

/**
 * Keeps the places of its children, given from left to right, in both languages. A browser's keyboard goes
 * through them in reading order nevertheless.
 */
export function FixedRow({ children, ...props }: ViewProps) {
  const { isRtl } = useTranslation();
  const fromLeft = Children.toArray(children);
  return <Row {...props}>{isRtl ? fromLeft.reverse() : fromLeft}</Row>;
}

const styles = StyleSheet.create({
  fromLeft: { flexDirection: 'row', alignItems: 'center' },
  fromRight: { flexDirection: 'row-reverse', alignItems: 'center' },
});
