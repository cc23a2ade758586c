import { View, type ViewProps } from 'react-native';

/** As wide as a phone at most: in a browser the app stands in the middle of the window. */
export const Frame = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ flex: 1, width: '100%', maxWidth: 430, alignSelf: 'center' }, style]} />
);
