import { View } from 'react-native';
import { colors } from './theme';

/** The bank's sign: a leaf in a ring, with a little room around it. */
export const Logo = ({ size, color }: { size: number; color?: string }) => (
  <View
    style={{
      width: size * 0.92,
      height: size * 0.92,
      margin: size * 0.04,
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: color ?? colors.orangeTheme,
      borderRadius: size / 2,
      borderWidth: size * 0.14,
    }}
  >
    <View
      style={{
        width: size * 0.38,
        height: size * 0.38,
        backgroundColor: color ?? colors.green,
        borderTopLeftRadius: size * 0.38,
        borderBottomRightRadius: size * 0.38,
      }}
    />
  </View>
);
