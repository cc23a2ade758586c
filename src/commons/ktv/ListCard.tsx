import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '../ui/Row';
import { cardShadowStyle, colors } from '../ui/theme';

type Props = {
  /** What the entry is, line under line. */
  children: ReactNode;
  /** At the end of those lines, such as a menu. */
  side?: ReactNode;
  /** Under a rule: two things, at the two ends. */
  foot: ReactNode;
};

/** An entry of a list. */
export const ListCard = ({ children, side, foot }: Props) => (
  <View style={styles.card}>
    <Row style={styles.upper}>
      <View style={styles.lines}>{children}</View>
      {side}
    </Row>
    <Row style={styles.foot}>{foot}</Row>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardShadowStyle, paddingHorizontal: 14, borderRadius: 8, backgroundColor: colors.white },
  upper: { paddingVertical: 10, gap: 4 },
  lines: { flex: 1, gap: 4 },
  foot: {
    justifyContent: 'space-between',
    paddingVertical: 10,
    gap: 12,
    borderTopWidth: 1,
    borderTopColor: colors.grayLightReceipt,
  },
});
