/*
 * Draws an icon and a short text as one pressable row. Disabling it blocks the press and greys
 * both parts together. The row is at least 44 high to be easy to hit, and the text may shrink, so
 * a long one wraps instead of pushing past the edge.
 */
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = { icon: PictureName; text: string; disabled?: boolean; onPress: () => void };

/** Stands under a field, and helps to fill it. */
export const FieldLink = ({ icon, text, disabled, onPress }: Props) => (
  <Pressable disabled={disabled} onPress={onPress}>
    <Row style={{ minHeight: 44, paddingHorizontal: 4, gap: 6 }}>
      <Picture name={icon} size={18} color={disabled ? colors.grayDark : colors.orangeTheme} />
      <Text
        size={fonts.smallFont}
        color={disabled ? colors.grayDark : colors.blueDark}
        style={{ flexShrink: 1 }}
      >
        {text}
      </Text>
    </Row>
  </Pressable>
);
