import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Row } from './Row';

type Props = { label: ReactNode; children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * A label and its value, at the two ends of a line. A value for which there is no room beside its label goes
 * under it, so that an IBAN stays whole on a narrow phone. Texts that may be longer than a line must shrink.
 */
export const PairRow = ({ label, children, style }: Props) => (
  <Row style={[styles.pair, style]}>
    <Row style={[styles.half, styles.label]}>{label}</Row>
    <Row style={styles.half}>{children}</Row>
  </Row>
);

const styles = StyleSheet.create({
  pair: { flexWrap: 'wrap', alignContent: 'center', justifyContent: 'flex-end', columnGap: 8, rowGap: 2 },
  half: { maxWidth: '100%', gap: 8 },
  label: { flexGrow: 1 },
});
