import { View, type ViewProps } from 'react-native';

/** Gestures need no root in a browser, and the app starts without their library. */
export const GestureRoot = ({ style = { flex: 1 }, ...props }: ViewProps) => (
  <View style={style} {...props} />
);
