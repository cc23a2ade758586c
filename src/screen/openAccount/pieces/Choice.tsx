import { StyleSheet } from 'react-native';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors } from '@/commons/ui/theme';

type Props = { icon: PictureName; text: string; onPress: () => void };

/** One of the ways to go on. */
export const Choice = ({ icon, text, onPress }: Props) => (
  <Pressable accessibilityLabel={text} onPress={onPress} style={[cardShadowStyle, styles.box]}>
    <Row style={styles.line}>
      <Picture name={icon} size={32} color={colors.orangeTheme} />
      <Text weight="Bold" style={styles.text}>
        {text}
      </Text>
    </Row>
  </Pressable>
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.grayBorder, borderRadius: 6, backgroundColor: colors.white },
  line: { padding: 16, gap: 12 },
  text: { flex: 1 },
});
