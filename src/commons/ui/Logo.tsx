import { View } from 'react-native';
import { colors } from './theme';

/** The bank's sign: a leaf in a ring. */
export const Logo = ({ size, color }: { size: number; color?: string }) => (
  <View
    style={{
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: color ?? colors.orangeTheme,
      borderRadius: size / 2,
      borderWidth: size * 0.15,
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
