import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

/** Says at the top of a page what to do on it. Its child stands at the end of the line. */
export const HintBand = ({ text, children }: { text: string; children?: ReactNode }) => (
  <Row style={styles.band}>
    <Text color={colors.blueDark} style={styles.text}>
      {text}
    </Text>
    {children}
  </Row>
);

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 12, gap: 8, backgroundColor: '#EEDCB2' },
  text: { flex: 1 },
});
