/*
 * Draws a pressable white row with a small icon and a label, and leaves the action to its caller.
 */
import { StyleSheet } from 'react-native';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors } from '@/commons/ui/theme';

/**
 * Without a label the text stays empty but still fills the rest of the row.
 */
type Props = { icon: PictureName; iconColor?: string; label?: string; onPress: () => void };

export const GiftOptionRow = ({ icon, iconColor = colors.blue, label, onPress }: Props) => (
  <Pressable onPress={onPress}>
    <Row style={styles.row}>
      <Picture name={icon} size={16} color={iconColor} />
      <Text color="#707070" style={{ flex: 1 }}>
        {label}
      </Text>
    </Row>
  </Pressable>
);

/**
 * A minimum height, not a fixed one, so a long label can wrap and stretch the row.
 */
const styles = StyleSheet.create({
  row: {
    ...cardShadowStyle,
    minHeight: 50,
    paddingHorizontal: 14,
    gap: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
