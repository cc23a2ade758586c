import { Dimensions, View, type ViewProps, type ViewStyle } from 'react-native';
import { os } from '@/platform/os';
import { MAX_WIDTH } from '@/platform/screen';
import { SecondTapSquare, tapListeners } from './secondTap';

export const frameWidth = () => Math.min(Dimensions.get('window').width, MAX_WIDTH);

/** As wide as a phone: in a browser the app stands in the middle of the window, and nothing sticks out. */
export const Frame = ({ style, children, ...props }: ViewProps) => (
  <View {...tapListeners} {...props} style={[frame, style]}>
    {children}
    <SecondTapSquare />
  </View>
);

const frame: ViewStyle = {
  flex: 1,
  width: '100%',
  // A phone on its side is wider than it was at the start.
  maxWidth: os === 'web' ? MAX_WIDTH : undefined,
  alignSelf: 'center',
  // In a browser, what is hidden can still be scrolled to: the closed drawer, say, by a press near the edge.
  overflow: os === 'web' ? ('clip' as 'hidden') : 'hidden',
};
