import { View } from 'react-native';
import { Picture, type PictureName } from './Picture';
import { Row } from './Row';
import { Text } from './Text';
import { colors } from './theme';

/** A short notice near the bottom of the screen. It takes no touches. */
export const ToastBar = ({ text, color, icon }: { text: string; color: string; icon?: PictureName }) => (
  <View
    role="alert"
    pointerEvents="none"
    style={{ position: 'absolute', bottom: 80, left: 24, right: 24, alignItems: 'center' }}
  >
    <Row
      style={{
        gap: 8,
        paddingVertical: 12,
        paddingHorizontal: 20,
        borderRadius: 24,
        backgroundColor: color,
      }}
    >
      {icon && <Picture name={icon} size={20} color={colors.white} />}
      <Text align="center" color={colors.white} style={{ flexShrink: 1 }}>
        {text}
      </Text>
    </Row>
  </View>
);
