import { View } from 'react-native';
import { getVersion } from '@/api/baseUrl';
import { Picture } from '../ui/Picture';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/** Stands at the foot of the drawer. */
export const AppVersion = () => (
  <View
    style={{
      position: 'absolute',
      bottom: 16,
      width: '100%',
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: 4,
    }}
  >
    <Picture name="ClockIcon" />
    <Text size={fonts.smallFont} color={colors.grayDark}>
      {getVersion()}
    </Text>
  </View>
);
