import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type Size = { width: number; height: number };

type Props = { style?: StyleProp<ViewStyle>; children: (size: Size) => ReactNode };

/** Tells its content how much room there is, also after the phone has turned. */
export function Measured({ style, children }: Props) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      testID="chartArea"
      // A covered page has no size in a browser, and keeps its chart.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setSize(layout)}
      style={style}
    >
      {size && <View style={StyleSheet.absoluteFill}>{children(size)}</View>}
    </View>
  );
}
