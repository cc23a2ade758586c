import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';

/** A remark on sand-coloured ground. */
export const Remark = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View
    style={[{ padding: 16, borderRadius: 6, justifyContent: 'center', backgroundColor: '#EEDCB2' }, style]}
  >
    <Text weight="Bold" color={colors.blueDark} align="center">
      {text}
    </Text>
  </View>
);
