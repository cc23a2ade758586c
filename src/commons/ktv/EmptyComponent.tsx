import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../ui/Text';

type Props = { text?: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** Stands in a list that has nothing to show. */
export const EmptyComponent = ({ text, style, textStyle }: Props) => (
  <View style={[styles.box, style]}>
    <Text weight="Bold" color="#063F60" align="center" style={textStyle}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    padding: 8,
    marginTop: 40,
    marginBottom: 16,
    marginHorizontal: 20,
    justifyContent: 'center',
    backgroundColor: '#EEDCB2',
  },
});
