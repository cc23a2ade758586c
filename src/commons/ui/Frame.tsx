import { Dimensions, View, type ViewProps } from 'react-native';
import { SCREEN } from '../../platform/screen';

export const frameWidth = () => Math.min(Dimensions.get('window').width, SCREEN.width);

/** As wide as a phone: in a browser the app stands in the middle of the window. */
export const Frame = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ flex: 1, width: '100%', maxWidth: SCREEN.width, alignSelf: 'center' }, style]} />
);
